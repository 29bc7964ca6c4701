/*
 * Pins how the full schema and the patch schema treat absent lists and repeated values.
 */
import { expect, test } from 'vitest'
import { MovementPreferencesPatchSchema, MovementPreferencesSchema } from './movementPreferences'
import { parseIssues } from './parseIssues'

test('an absent choice reads as none, and stays absent in a patch', () => {
  expect(MovementPreferencesSchema.parse({})).toEqual({ visualizations: null, exerciseCodes: null })
  expect(MovementPreferencesPatchSchema.parse({ exerciseCodes: null })).toEqual({ exerciseCodes: null })
})

test('no list holds a value twice', () => {
  const duplicates = ['Preference selections must not contain duplicates.']
  expect(parseIssues(MovementPreferencesSchema, { visualizations: ['running', 'running'] })).toEqual(duplicates)
  // The second code is trimmed before the lists are compared, so ' squat' counts as a repeat of
  // 'squat'.
  expect(parseIssues(MovementPreferencesPatchSchema, { exerciseCodes: ['squat', ' squat'] })).toEqual(duplicates)
})
