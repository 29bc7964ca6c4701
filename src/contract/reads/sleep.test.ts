/*
 * Checks the stage guard, the limits of a sleep period and the separation of the two sleep models.
 * `span` holds the times that a period and its session share, and each case changes one thing in a
 * valid object.
 */
import { expect, it } from 'vitest'
import { SleepModelSchema, SleepPeriodSchema } from './sleep'
import { isSleepStageCode } from './sleepVocabulary'

it('knows the eight sleep stages by their numbers', () => {
  // The text `'7'` fails although the number 7 passes, because the guard compares without
  // converting.
  expect([0, 7, 8, '7', null].map(isSleepStageCode)).toEqual([true, true, false, false, false])
})

const span = {
  recordId: 1,
  startedAt: '2026-03-01T23:00:00+01:00',
  endedAt: '2026-03-02T07:00:00+01:00',
  startZoneOffsetSeconds: 3600,
  endZoneOffsetSeconds: 3600,
}
/**
 * From 23:00 to 07:00 at the same offset is 8 hours, hence 480 minutes.
 */
const session = { ...span, service: 'oura', durationMinutes: 480, durationKind: 'session' }
const period = {
  ...span,
  asleepMinutes: 430,
  recordedMinutes: 480,
  gapMinutes: 0,
  overlapMinutes: 0,
  stages: [{ stage: 4, minutes: 430 }],
  issues: [],
  sessions: [session],
}

it('measures a night from at least one session and the known stages', () => {
  const accepts = (change: object) => SleepPeriodSchema.safeParse({ ...period, ...change }).success
  expect(accepts({})).toBe(true)
  expect(accepts({ sessions: [] })).toBe(false)
  expect(accepts({ stages: [{ stage: 8, minutes: 1 }] })).toBe(false)
})

it('does not take an overview of the older model for the present one', () => {
  const overview = {
    model: 'lithmore_sleep_v2',
    generatedAt: '2026-03-02T08:00:00Z',
    timezone: 'Europe/Zurich',
    nights: [],
    legacyReadings: [],
  }
  expect(SleepModelSchema.safeParse(overview).success).toBe(true)
  // Only the model name changes, so the refusal comes from that literal.
  expect(SleepModelSchema.safeParse({ ...overview, model: 'lithmore_sleep_v1' }).success).toBe(false)
})
