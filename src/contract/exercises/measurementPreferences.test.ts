/*
 * Covers the defaults of the measurement preferences, the values their schema refuses and the
 * scale in which a grade is shown. The first test also holds the schema's defaults and the
 * constant together, as they are written down separately.
 */
import { expect, it } from 'vitest'
import { defaultMeasurementPreferences, formatGrade, normaliseMeasurementPreferences } from './measurementPreferences'
import { MeasurementPreferencesSchema, MeasurementPreferencesUpdateSchema } from './measurementSchemas'

it('fills what is missing with the defaults, but never in an update', () => {
  expect(MeasurementPreferencesSchema.parse({})).toEqual(defaultMeasurementPreferences)
  expect(normaliseMeasurementPreferences()).toEqual(defaultMeasurementPreferences)
  expect(normaliseMeasurementPreferences({ weightUnit: 'lb' })).toEqual({
    weightUnit: 'lb',
    distanceUnit: 'km',
    elevationUnit: 'm',
    routeGradeScale: null,
    boulderGradeScale: null,
  })
  // The result has just the one key; filled-in defaults would overwrite units saved earlier.
  expect(MeasurementPreferencesUpdateSchema.parse({ routeGradeScale: null })).toEqual({ routeGradeScale: null })
})

it.each([{ weightUnit: 'stone' }, { routeGradeScale: '5c' }, { boulderGradeScale: 'Font' }])(
  'refuses %j',
  (preferences) => {
    expect(MeasurementPreferencesSchema.safeParse(preferences).success).toBe(false)
  },
)

const labels = { french_route: '6a', uiaa: 'VII-' }
// Without a label in the preferred `yds` the default scale steps in, and without any label a dash.
// `ice_grade` ignores the route preference and uses the field's own `uiaa`.
it.each([
  ['route_grade', null, labels, '6a'],
  ['route_grade', 'uiaa', labels, 'VII-'],
  ['route_grade', 'yds', labels, '6a'],
  ['route_grade', 'yds', {}, '-'],
  ['ice_grade', 'french_route', labels, 'VII-'],
])('a %s with the preferred scale %s among %j reads %s', (familyCode, routeGradeScale, scaleLabels, shown) => {
  const grade = { familyCode, defaultScaleCode: 'french_route', overrideScaleCode: 'uiaa', labels: scaleLabels }
  expect(formatGrade(grade, { ...defaultMeasurementPreferences, routeGradeScale })).toBe(shown)
})
