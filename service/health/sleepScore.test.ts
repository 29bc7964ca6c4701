import { expect, it } from 'vitest'
import { SleepStage } from '@/contract/reads/sleep'
import { ConnectedService } from '@/contract/records/vocabulary'
import { addDays } from '@/foundation/dates/dayKeys'
import type { SleepNight } from './sleepNights'
import { sleepScore } from './sleepScore'

interface Night {
  asleep?: number
  awake?: number
  /** Minutes later than the others. */
  late?: number
  pulse?: number
}

const nightOn = (date: string, { asleep = 480, awake = 20, late = 0, pulse = 55 }: Night = {}): SleepNight => {
  const minutes = asleep + awake
  const start = Date.parse(`${addDays(date, -1)}T22:00:00Z`) + late * 60_000
  return {
    date,
    main: {
      id: 1,
      recording: {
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
      },
    },
    additional: [],
  }
}

/** The last night after a number of usual ones. */
function scoreAfter(usualNights: number, last: Night, isMinor = false) {
  const nights = Array.from({ length: usualNights }, (_, index) => nightOn(addDays('2026-03-01', index)))
  const night = nightOn(addDays('2026-03-01', usualNights), last)
  return sleepScore(night, [...nights, night], isMinor)
}

it('scores duration, share asleep and regular times of a night', () => {
  expect(scoreAfter(3, {})).toMatchObject({
    score: 93,
    recordedNights: 4,
    components: { duration: 88.89, continuity: 96, regularity: 100, shortNight: 0 },
  })
})

it.each([
  ['too few nights', 2, {}, false, 'insufficient_history'],
  ['a child', 6, {}, true, 'unsupported_age'],
])('gives no score to %s', (_, nights, last, isMinor, reason) => {
  expect(scoreAfter(nights, last, isMinor)).toMatchObject({ score: null, reason, components: null })
})

it('takes points off for a short, an unusually late and a restless night', () => {
  const usual = scoreAfter(6, {}).score ?? 0
  // Half of seven hours: the share asleep and the times count half.
  expect(scoreAfter(6, { asleep: 210, awake: 0 })).toMatchObject({ components: { duration: 38.89, continuity: 100 } })
  expect(scoreAfter(6, { asleep: 210, awake: 0 }).components?.shortNight).toBeGreaterThan(25)
  expect(scoreAfter(6, { late: 120 }).score).toBeLessThan(usual)
  expect(scoreAfter(6, { awake: 120 }).score).toBeLessThan(usual - 5)
})

it('compares the heart rate with seven earlier nights, and never rewards a low one', () => {
  expect(scoreAfter(6, { pulse: 70 }).heartRate).toMatchObject({ status: 'building_baseline', penalty: null })
  expect(scoreAfter(7, { pulse: 64 }).heartRate).toMatchObject({ status: 'used', baselineBpm: 55, penalty: 4 })
  expect(scoreAfter(7, { pulse: 90 }).heartRate?.penalty).toBe(10)
  expect(scoreAfter(7, { pulse: 45 }).heartRate?.penalty).toBe(0)
})
