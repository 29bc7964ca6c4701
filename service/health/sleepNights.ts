/*
 * Turns stored sleep recordings into at most one night per calendar day. Recordings first go
 * through countedSleeps, where the order of sources matters, and joinedSleeps makes sleeps of the
 * resulting parts. toSleepPeriod then sums up each sleep, and the periods are grouped by the day
 * on which they end. The longest period of a day that is no nap becomes its night, and its parts
 * alone supply the heart rate. Stages of single recordings stay cached between calls.
 */
import type { SleepPeriod } from '@/contract/reads/sleep'
import { SleepIssue, type SleepStage } from '@/contract/reads/sleepVocabulary'
import type { HeartRateSummary } from '@/contract/sync/sleepRecord'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { sleepTimingOf } from '@/foundation/health/sleepNight'
import { sleepScoreConstants } from '@/foundation/health/sleepScore'
import { isAsleepStage, isKnownSleepStage } from '@/foundation/health/sleepStages'
import { sleepStageSweep, stageMinutes } from '@/foundation/health/sleepSweep'
import { groupBy } from '@/foundation/numbers/groupBy'
import { clamp, sum } from '@/foundation/numbers/statistics'
import { countedSleeps, joinedSleeps, type RecordedSleep, type Sleep } from './countedSleep'
import type { Observation } from './observations'
import { minutesFromStartToEnd, recordedDuration, type SleepRecording, toSleepSession } from './sleepRecording'
import type { SourcesByUse } from './sourceUse'

export const sleepMetric = 'sleep_duration'

export interface SleepNight {
  /** The day on which it ended. */
  readonly date: string
  readonly main: SleepPeriod
  /** Naps, and whatever else ended on that day. */
  readonly additional: readonly SleepPeriod[]
  /** During the main period. */
  readonly heartRate: HeartRateSummary | null
}

const longPeriodMinutes = 16 * 60
/** What a source reports may differ from its stages by this much. */
const toleratedMismatchMinutes = 30
/**
 * In minutes after midnight by the clock, so 540 to 1200. The upper limit is exclusive: a sleep
 * that begins at 20:00 sharp is no nap.
 */
const nap = { longestMinutes: 180, from: 9 * 60, until: 20 * 60 }
/**
 * Applied after parts with the same record id are merged, so a recording that was split takes one
 * place.
 */
const mostSessions = 500

/**
 * Observations without sleep details, such as a bare duration, are dropped here and never make a
 * night.
 */
export const recordedSleeps = (observations: readonly Observation[]): RecordedSleep[] =>
  observations.flatMap(({ id, body }) => {
    const recording = body.data.details?.sleep
    return recording ? [{ id, recording }] : []
  })

const minutesIn = (stages: SleepPeriod['stages'], counts: (stage: SleepStage) => boolean) =>
  sum(stages.map(({ stage, minutes }) => (counts(stage) ? minutes : 0)))

/** Most nights have one recording, which is the same object in every read. */
const stagesOfOne = new WeakMap<SleepRecording, SleepPeriod['stages']>()

/**
 * The cache goes by object identity, so a recording must not be changed in place after its first
 * use, or its old stages would come back. Joined sleeps are swept again on each call.
 */
function stagesOf(recordings: readonly SleepRecording[]): SleepPeriod['stages'] {
  const only = recordings.length === 1 ? recordings[0] : undefined
  const stages = (only && stagesOfOne.get(only)) ?? stageMinutes(sleepStageSweep(recordings.map(toSleepSession)))
  if (only) stagesOfOne.set(only, stages)
  return stages
}

function toSleepPeriod({ first, last, parts }: Sleep): SleepPeriod {
  const { startedAt, startZoneOffsetSeconds } = first.recording
  const { endedAt, endZoneOffsetSeconds } = last.recording
  const recordings = parts.map(({ recording }) => recording)
  const stages = stagesOf(recordings)
  // Runs from the first start to the last end, breaks included, while recordedMinutes has only
  // what the stages cover. Parts of 200 and 250 minutes with half an hour between them give a
  // length of 480, 450 recorded and a gap of 30.
  const length = minutesFromStartToEnd({ startedAt, endedAt })
  const recordedMinutes = minutesIn(stages, () => true)
  const known = minutesIn(stages, isKnownSleepStage)
  const asleep = minutesIn(stages, isAsleepStage)
  const isStaged = known >= sleepScoreConstants.minimumStageCoverage * recordedMinutes
  // A reported time belongs to one whole recording, so it isn't held against the stages of several
  // parts. Without one the difference below is 0 and no mismatch arises; 300 reported against 480
  // in the stages is 180 apart and does raise it.
  const reported = parts.length === 1 ? first.recording.reportedAsleepMinutes : undefined
  const isMismatched = isStaged && Math.abs((reported ?? asleep) - asleep) > toleratedMismatchMinutes
  return {
    recordId: first.id,
    startedAt,
    endedAt,
    startZoneOffsetSeconds,
    endZoneOffsetSeconds,
    asleepMinutes: known > 0 ? asleep : null,
    recordedMinutes,
    // Sums of fractions of minutes are not exact, and a trace must not read as a gap.
    gapMinutes: Math.max(0, Math.round((length - recordedMinutes) * 60) / 60),
    overlapMinutes: 0,
    stages,
    issues: [
      ...(isStaged ? [] : [SleepIssue.IncompleteStages]),
      ...(isMismatched ? [SleepIssue.DurationMismatch] : []),
      ...(length > longPeriodMinutes ? [SleepIssue.LongPeriod] : []),
    ],
    sessions: [...new Map(parts.map((part) => [part.id, part])).values()]
      .slice(0, mostSessions)
      .map(({ id, recording }) => ({
        recordId: id,
        service: recording.service,
        startedAt: recording.startedAt,
        endedAt: recording.endedAt,
        startZoneOffsetSeconds: recording.startZoneOffsetSeconds,
        endZoneOffsetSeconds: recording.endZoneOffsetSeconds,
        ...recordedDuration(recording),
      })),
  }
}

/**
 * Both conditions must hold: half an hour from 14:00 is a nap, but the same from 02:00 can still
 * be the night, and so can three full hours in the afternoon.
 */
function isNap(period: SleepPeriod, timezone: string): boolean {
  const { start } = sleepTimingOf(period, timezone)
  return period.recordedMinutes < nap.longestMinutes && start >= nap.from && start < nap.until
}

function heartRateOf({ parts }: Sleep): HeartRateSummary | null {
  const all = parts.flatMap(({ recording }) => recording.heartRate ?? [])
  // A lone summary is passed on as it is, and no summary at all gives null.
  if (all.length < 2) return all[0] ?? null
  // The average is weighted by sampled minutes: 50 bpm over 300 minutes and 60 over 100 make 52.5,
  // not 55. The clamp keeps inexact division from putting it outside the extremes.
  const total = (amountOf: (part: HeartRateSummary) => number) => sum(all.map(amountOf))
  const sampledMinutes = total((part) => part.sampledMinutes)
  const minimumBpm = Math.min(...all.map((part) => part.minimumBpm))
  const maximumBpm = Math.max(...all.map((part) => part.maximumBpm))
  return {
    averageBpm: clamp(total((part) => part.averageBpm * part.sampledMinutes) / sampledMinutes, minimumBpm, maximumBpm),
    minimumBpm,
    maximumBpm,
    sampledMinutes,
    sampleCount: total((part) => part.sampleCount),
    coveredFiveMinuteBins: total((part) => part.coveredFiveMinuteBins),
  }
}

/** Oldest first. The longest sleep of a day is its night; a day with nothing but naps has none. */
export function sleepNights(recordings: readonly RecordedSleep[], timezone: string, byUse: SourcesByUse): SleepNight[] {
  const sleeps = joinedSleeps(countedSleeps(recordings, byUse)).map((sleep) => ({
    sleep,
    period: toSleepPeriod(sleep),
  }))
  const days = groupBy(sleeps, ({ period }) => formatZonedDate(period.endedAt, timezone))
  return [...days].flatMap(([date, own]) => {
    // The filter makes a new array, so sorting leaves the order of `own` alone. Of equally long
    // sleeps the earlier in the group wins, as the sort is stable.
    const [night] = own
      .filter(({ period }) => !isNap(period, timezone))
      .sort((a, b) => b.period.recordedMinutes - a.period.recordedMinutes)
    if (!night) return []
    const additional = own.filter((other) => other !== night).map(({ period }) => period)
    return { date, main: night.period, additional, heartRate: heartRateOf(night.sleep) }
  })
}
