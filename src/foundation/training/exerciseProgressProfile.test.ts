/*
 * Pins which profile an exercise gets from its code, schema, category and fields, and which
 * reading traits follow from that profile.
 */
import { expect, it } from 'vitest'
import { exerciseProgressProfile, exerciseProgressTraits, type ExerciseIdentity } from './exerciseProgressProfile'

/**
 * Fields without a scale family, so that only their codes can decide the profile.
 */
const fields = (...codes: string[]) => codes.map((code) => ({ code, scaleFamilyCode: null }))

// Several cases set clues against each other. The walking code beats a `timed_hold` schema,
// telling fields make a hangboard under any schema, and an `intervals` field beats plain
// endurance. The climbing category decides only while the fields are unknown: with an empty list
// the result is `general`.
it.each<[string, ExerciseIdentity]>([
  ['walking', { exerciseCode: 'walking_session', schemaCode: 'timed_hold' }],
  ['hangboard', { exerciseCode: 'x', schemaCode: 'other', fields: fields('hang_duration', 'edge_depth', 'grip_type') }],
  ['hangboard', { exerciseCode: 'x', schemaCode: 'hangboard_hang', fields: [] }],
  ['climbing', { exerciseCode: 'x', fields: [{ code: 'grade', scaleFamilyCode: 'boulder_grade' }] }],
  ['climbing', { exerciseCode: 'x', categoryCode: 'climbing' }],
  ['general', { exerciseCode: 'x', categoryCode: 'climbing', fields: [] }],
  ['carry', { exerciseCode: 'x', schemaCode: 'loaded_distance' }],
  ['hold', { exerciseCode: 'x', schemaCode: 'timed_hold', fields: fields('repetitions', 'weight') }],
  ['intervals', { exerciseCode: 'x', schemaCode: 'endurance', fields: fields('intervals') }],
  ['strength', { exerciseCode: 'x', fields: fields('repetitions', 'added_load') }],
  ['practice', { exerciseCode: 'tai_chi', schemaCode: 'timed_activity' }],
  ['endurance', { exerciseCode: 'x', schemaCode: 'endurance' }],
  ['timedActivity', { exerciseCode: 'x', schemaCode: 'timed_activity' }],
])('is %s for %o', (profile, exercise) => {
  expect(exerciseProgressProfile(exercise)).toBe(profile)
})

// Adding an `intervals` field to an endurance exercise swaps daily volume for individual efforts,
// which moves its charts from days to single entries.
it('derives how an exercise is read from its profile', () => {
  expect(exerciseProgressTraits({ exerciseCode: 'breaststroke', schemaCode: 'endurance' })).toEqual({
    profile: 'endurance',
    individualEfforts: false,
    dailyVolume: true,
    minuteDurations: true,
    shortDistances: true,
  })
  expect(exerciseProgressTraits({ exerciseCode: 'x', schemaCode: 'endurance', fields: fields('intervals') })).toEqual({
    profile: 'intervals',
    individualEfforts: true,
    dailyVolume: false,
    minuteDurations: false,
    shortDistances: true,
  })
})
