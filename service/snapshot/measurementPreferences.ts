/*
 * Defines the record kind under which measurement preferences are stored.
 */
import type { MeasurementPreferences } from '@/contract/exercises/measurementPreferences'
import { kind } from '../workspace'

export const measurementPreferencesKind = kind<MeasurementPreferences>('measurement_preferences')
