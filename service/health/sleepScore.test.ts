/*
 * Checks nights and their scores together, from raw recordings through sleepNights to sleepScore.
 * A helper lays down a run of identical nights and puts the night under test after them, so that a
 * difference in the result comes from the fields that a case overrides. The expected numbers
 * depend on the values in sleepScoreConstants and change with them.
 */
import { expect, it } from 'vitest'
import { SleepStage } from '@/contract/reads/sleepVocabulary'
import { ConnectedService } from '@/contract/records/vocabulary'
import { addDays } from '@/foundation/dates/dayKeys'
import { sleepNights } from './sleepNights'
import type { SleepRecording } from './sleepRecording'
import { sleepScore } from './sleepScore'

interface Night extends Partial<SleepRecording> {
  asleep?: number
  awake?: number
  /** Minutes later than the others. */
  late?: number
  pulse?: number
}

/** Begins at 23:00 by the clock of the evening before. */
const sleepOn = (date: string, night: Night = {}): SleepRecording => {
  // The defaults make 500 minutes, from 23:00 to 07:20 in Berlin. Whatever is in `more` replaces
  // finished fields at the end, so a case can swap the stages while start and end still follow
  // from `asleep` and `awake`.
  const { asleep = 480, awake = 20, late = 0, pulse = 55, ...more } = night
  const minutes = asleep + awake
  const start = Date.parse(`${addDays(date, -1)}T22:00:00Z`) + late * 60_000
  return {
    startedAt: new Date(start).toISOString(),
    endedAt: new Date(start + minutes * 60_000).toISOString(),
    startZoneOffsetSeconds: 3600,
    endZoneOffsetSeconds: 3600,
    service: ConnectedService.Polar,
    device: 'Watch',
    stages: [
      [SleepStage.Light, asleep],
      [SleepStage.Awake, awake],
    ],
    heartRate: {
      averageBpm: pulse,
      minimumBpm: pulse - 5,
      maximumBpm: pulse + 5,
      sampleCount: minutes,
      sampledMinutes: minutes,
      coveredFiveMinuteBins: Math.floor(minutes / 5),
    },
    ...more,
  }
}

const timezone = 'Europe/Berlin'

/** The last night, of one or more recordings, after a number of usual ones. */
function nightAfter(usualNights: number, last: readonly Night[], isMinor = false) {
  const recordings = [
    ...Array.from({ length: usualNights }, (_, index) => sleepOn(addDays('2026-03-01', index))),
    ...last.map((part) => sleepOn(addDays('2026-03-01', usualNights), part)),
  ]
  // Leaves the sources in the order given, so no record of use is needed here.
  const nights = sleepNights(
    recordings.map((recording, index) => ({ id: index + 1, recording })),
    timezone,
    (sources) => [...sources],
  )
  // Each usual night fills one place, so this index is the night under test. It is undefined if
  // the last recordings made no night.
  const night = nights[usualNights]
  return night && { ...night, score: sleepScore(night, nights, { timezone, isMinor }) }
}

function scoreAfter(usualNights: number, last: Night, isMinor = false) {
  const night = nightAfter(usualNights, [last], isMinor)
  if (!night) throw new Error('The recording made no night')
  return night.score
}

it('scores duration, share asleep and regular times of a night', () => {
  // Duration is 480 of 540 minutes, or 88.89, and continuity 480 of 500, or 96. The times are all
  // alike, which gives full regularity, and the fourth recorded night is the scored one itself.
  expect(scoreAfter(3, {})).toMatchObject({
    score: 93,
    recordedNights: 4,
    components: { duration: 88.89, continuity: 96, regularity: 100, shortNight: 0 },
  })
})

// Two usual nights and the last make three, one fewer than the case above gets by with. The child
// has enough nights, so age alone withholds the score.
it.each([
  ['too few nights', 2, {}, false, 'insufficient_history'],
  ['a child', 6, {}, true, 'unsupported_age'],
])('gives no score to %s', (_, nights, last, isMinor, reason) => {
  expect(scoreAfter(nights, last, isMinor)).toMatchObject({ score: null, reason, components: null })
})

it('takes points off for a short, an unusually late and a restless night', () => {
  // Should the usual night have no score, the 0 makes the comparisons below fail, as no score is
  // lower.
  const usual = scoreAfter(6, {}).score ?? 0
  // Half of seven hours: the share asleep and the times count half.
  expect(scoreAfter(6, { asleep: 210, awake: 0 })).toMatchObject({ components: { duration: 38.89, continuity: 100 } })
  // At 210 of 420 minutes half the quality is taken off, so more than 25 means that the quality
  // was above 50.
  expect(scoreAfter(6, { asleep: 210, awake: 0 }).components?.shortNight).toBeGreaterThan(25)
  // Only the times move here; length and share asleep stay the same.
  expect(scoreAfter(6, { late: 120 }).score).toBeLessThan(usual)
  // The share asleep falls from 96 to 80 percent, and the later end costs regularity as well.
  expect(scoreAfter(6, { awake: 120 }).score).toBeLessThan(usual - 5)
})

it('compares the heart rate with seven earlier nights, and never rewards a low one', () => {
  // Six earlier nights are one too few for a baseline.
  expect(scoreAfter(6, { pulse: 70 }).heartRate).toMatchObject({ status: 'building_baseline', penalty: null })
  // 64 is 9 above the usual 55. As the earlier nights don't vary, the fixed tolerance of 5 applies
  // and 4 remain.
  expect(scoreAfter(7, { pulse: 64 }).heartRate).toMatchObject({ status: 'used', baselineBpm: 55, penalty: 4 })
  // 90 would give 30 after the tolerance, but the penalty stops at 10.
  expect(scoreAfter(7, { pulse: 90 }).heartRate?.penalty).toBe(10)
  expect(scoreAfter(7, { pulse: 45 }).heartRate?.penalty).toBe(0)
  // The seven earlier nights come from another service and don't count towards this one's
  // baseline.
  const ofRing = { pulse: 90, service: ConnectedService.Oura }
  expect(scoreAfter(7, ofRing).heartRate).toMatchObject({ status: 'building_baseline', penalty: null })
})

/**
 * Starts fifteen hours after 23:00, so at 14:00, and is short enough for a nap.
 */
const nap = { asleep: 30, awake: 0, late: 15 * 60 }

it('joins the recordings of an interrupted night, and keeps a nap apart', () => {
  // The parts run from 23:00 to 02:20 and from 02:50 to 07:00: 450 minutes recorded, 440 of them
  // asleep, and 30 between. The nap stands in the middle of the list to show that the order of
  // input doesn't matter.
  const night = nightAfter(6, [{ asleep: 200, awake: 0 }, nap, { asleep: 240, awake: 10, late: 230 }])
  expect(night).toMatchObject({
    main: { asleepMinutes: 440, recordedMinutes: 450, gapMinutes: 30, issues: [], sessions: [{}, {}] },
    additional: [{ asleepMinutes: 30 }],
    score: { reason: 'scored', asleepMinutes: 440, heartRate: { coveragePercent: 100 } },
  })
  expect(nightAfter(6, [nap])).toBeUndefined()
})

it('counts shared time once', () => {
  // Both recordings cover the same 500 minutes, so adding them up would give 950 asleep.
  expect(nightAfter(6, [{}, { asleep: 470, awake: 30 }])?.main).toMatchObject({ asleepMinutes: 480, issues: [] })
})

// With 300 of 500 minutes staged, nine tenths of the other 200 are added: 300 + 180 = 480. A bare
// recording gives 450. A reported time is taken as it is and not marked as estimated.
it.each<[string, Night, number, true | undefined]>([
  ['nine tenths of the time without stages', { stages: [[SleepStage.Light, 300]] }, 480, true],
  ['nine tenths of a bare recording', { stages: [] }, 450, true],
  ['what the source reports', { stages: [], reportedAsleepMinutes: 430 }, 430, undefined],
])('scores %s as sleep', (_, last, asleepMinutes, estimated) => {
  const score = scoreAfter(6, last)
  expect([score.reason, score.asleepMinutes, score.estimated]).toEqual(['scored', asleepMinutes, estimated])
})

// 300 reported against 480 staged is more than 30 apart, and 1000 + 20 minutes is more than
// sixteen hours. The doubtful night isn't counted itself, hence six recorded nights.
it.each<[string, Night[]]>([
  ['duration_mismatch', [{ reportedAsleepMinutes: 300 }]],
  ['long_period', [{ asleep: 1000 }]],
])('gives no score to a night with %s', (issue, last) => {
  expect(nightAfter(6, last)).toMatchObject({
    main: { issues: [issue] },
    score: { score: null, reason: 'incomplete_stages', recordedNights: 6 },
  })
})

// An hour later at offset 0 is again 23:00 by the clock. Over the change, 440 minutes end at 05:20
// UTC, which two hours ahead is the usual 07:20. Without offsets the time zone passed in decides.
it.each<[string, Night]>([
  ['in another zone', { late: 60, startZoneOffsetSeconds: 0, endZoneOffsetSeconds: 0 }],
  ['over a change of the clocks', { asleep: 420, endZoneOffsetSeconds: 7200 }],
  ['without offsets', { startZoneOffsetSeconds: null, endZoneOffsetSeconds: null }],
])('finds the same times by the clock regular %s', (_, last) => {
  expect(scoreAfter(6, last).timingVariationMinutes).toBe(0)
})
