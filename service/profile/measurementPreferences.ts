/*
 * Reads and saves the units and grade scales that a person prefers. Both ways go through the same
 * normalising, so a reader gets a full set even before anything was saved. A save is checked
 * against the scales on offer, then laid over what is stored.
 */
import {
  type MeasurementOptions,
  type MeasurementPreferences,
  type MeasurementPreferencesUpdate,
  normaliseMeasurementPreferences,
} from '@/contract/exercises/measurementPreferences'
import { scaleFamily, type ScaleFamilyCode } from '../catalogue/scaleFamilies'
import { Refusal } from '../http/refusal'
import { measurementPreferencesKind } from './measurementPreferencesKind'
import type { Workspace } from '../storage/workspace'

function measurementOptions(workspace: Workspace): MeasurementOptions {
  const { locale } = workspace.person()
  // The labels come in the person's language, while the codes are what is stored and compared.
  const scalesOf = (family: ScaleFamilyCode) =>
    scaleFamily(family, locale).scales.map(({ scaleCode, label }) => ({ code: scaleCode, label }))
  return { routeScales: scalesOf('route_grade'), boulderScales: scalesOf('boulder_grade') }
}

export const readMeasurementPreferences = (workspace: Workspace) => ({
  preferences: normaliseMeasurementPreferences(workspace.setting(measurementPreferencesKind)),
  options: measurementOptions(workspace),
})

export function saveMeasurementPreferences(
  workspace: Workspace,
  { preferences: update }: { preferences: MeasurementPreferencesUpdate },
): MeasurementPreferences {
  const { routeScales, boulderScales } = measurementOptions(workspace)
  // A missing or null code passes, since no scale has to be chosen. Each code is held against its
  // own family only.
  const isOffered = (code: string | null | undefined, scales: MeasurementOptions['routeScales']) =>
    !code || scales.some((scale) => scale.code === code)
  // Both scales are checked before anything is written, so a refused update leaves the stored
  // preferences as they were.
  if (!isOffered(update.routeGradeScale, routeScales) || !isOffered(update.boulderGradeScale, boulderScales)) {
    throw new Refusal(422, 'Choose one of the grade scales on offer.')
  }
  // The update is spread last and wins; a field that it doesn't contain keeps its stored value.
  const saved = normaliseMeasurementPreferences({ ...workspace.setting(measurementPreferencesKind), ...update })
  workspace.saveSetting(measurementPreferencesKind, saved)
  return saved
}
