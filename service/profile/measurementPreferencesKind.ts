/*
 * Declares the kind under which measurement preferences are stored, for each module that reads
 * them.
 */
import type { MeasurementPreferences } from '@/contract/exercises/measurementPreferences'
import { kind } from '../storage/workspace'

export const measurementPreferencesKind = kind<MeasurementPreferences>('measurement_preferences')
