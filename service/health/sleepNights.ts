import type { SleepPeriod } from '@/contract/reads/sleep'
import { SleepIssue, SleepStage } from '@/contract/reads/sleepVocabulary'
import type { HeartRateSummary, SleepSession } from '@/contract/sync/sleepRecord'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { inTimeOrder } from '@/foundation/dates/instants'
import { sleepTimingOf } from '@/foundation/health/sleepNight'
import { sleepScoreConstants } from '@/foundation/health/sleepScore'
import { isAsleepStage, isKnownSleepStage } from '@/foundation/health/sleepStages'
import { sleepStageSweep, stageMinutes } from '@/foundation/health/sleepSweep'
import { groupBy } from '@/foundation/numbers/groupBy'
import { clamp, sum } from '@/foundation/numbers/statistics'
import type { Observation } from './observations'
import { minutesFromStartToEnd, recordedDuration, type SleepRecording, toSleepSession } from './sleepRecording'

export const sleepMetric = 'sleep_duration'

export interface RecordedSleep {
  readonly id: number
  readonly recording: SleepRecording
}

export interface SleepNight {
  /** The day on which it ended. */
  readonly date: string
  readonly main: SleepPeriod
  /** Naps, and whatever else ended on that day. */
  readonly additional: readonly SleepPeriod[]
  /** During the main period. */
  readonly heartRate: HeartRateSummary | null
}

/** After a longer time without a recording, another sleep begins. */
const longestBreakMinutes = 120
const longPeriodMinutes = 16 * 60
/** Recordings may differ by this much: on when one slept, and on how long. */
const toleratedConflictMinutes = 5
const toleratedMismatchMinutes = 30
const nap = { longestMinutes: 180, from: 9 * 60, until: 20 * 60 }
const mostSessions = 500

export const recordedSleeps = (observations: readonly Observation[]): RecordedSleep[] =>
  observations.flatMap(({ id, body }) => {
    const recording = body.data.details?.sleep
    return recording ? [{ id, recording }] : []
  })

/** Recordings that overlap or follow each other closely; `last` is the one that ends last. */
interface Sleep {
  readonly first: RecordedSleep
  last: RecordedSleep
  readonly parts: RecordedSleep[]
}

function joinedSleeps(recordings: readonly RecordedSleep[]): Sleep[] {
  const sleeps: Sleep[] = []
  for (const part of inTimeOrder(recordings, ({ recording }) => recording.startedAt)) {
    const open = sleeps.at(-1)
    const end = open ? Date.parse(open.last.recording.endedAt) : -Infinity
    if (!open || Date.parse(part.recording.startedAt) - end > longestBreakMinutes * 60_000) {
      sleeps.push({ first: part, last: part, parts: [part] })
      continue
    }
    open.parts.push(part)
    if (Date.parse(part.recording.endedAt) > end) open.last = part
  }
  return sleeps
}

const minutesIn = (stages: SleepPeriod['stages'], counts: (stage: SleepStage) => boolean) =>
  sum(stages.map(({ stage, minutes }) => (counts(stage) ? minutes : 0)))

/** The time of which any recording tells a stage, whether or not they agree on it. */
function stagedMinutes(sessions: readonly SleepSession[]): number {
  const alike = sessions.map((session) => ({
    ...session,
    stages: session.stages.flatMap((span) =>
      isKnownSleepStage(span.stage) ? { ...span, stage: SleepStage.Light } : [],
    ),
  }))
  return minutesIn(stageMinutes(sleepStageSweep(alike)), isKnownSleepStage)
}

function toSleepPeriod({ first, last, parts }: Sleep): SleepPeriod {
  const { startedAt, startZoneOffsetSeconds } = first.recording
  const { endedAt, endZoneOffsetSeconds } = last.recording
  const recordings = parts.map(({ recording }) => recording)
  const sessions = recordings.map(toSleepSession)
  const stages = stageMinutes(sleepStageSweep(sessions))
  const length = minutesFromStartToEnd({ startedAt, endedAt })
  const recordedMinutes = minutesIn(stages, () => true)
  const known = minutesIn(stages, isKnownSleepStage)
  const asleep = minutesIn(stages, isAsleepStage)
  const isStaged = known >= sleepScoreConstants.minimumStageCoverage * recordedMinutes
  const reported = parts.length === 1 ? first.recording.reportedAsleepMinutes : undefined
  const issues: Record<SleepIssue, boolean> = {
    incomplete_stages: !isStaged,
    conflicting_stages: parts.length > 1 && stagedMinutes(sessions) - known > toleratedConflictMinutes,
    duration_mismatch: isStaged && Math.abs((reported ?? asleep) - asleep) > toleratedMismatchMinutes,
    mixed_devices: new Set(recordings.map(({ service, device }) => `${service} ${device}`)).size > 1,
    long_period: length > longPeriodMinutes,
  }
  // Sums of fractions of minutes are not exact, and a trace must not read as a gap.
  const beyond = (more: number, less: number) => Math.max(0, Math.round((more - less) * 60) / 60)
  return {
    recordId: first.id,
    startedAt,
    endedAt,
    startZoneOffsetSeconds,
    endZoneOffsetSeconds,
    asleepMinutes: known > 0 ? asleep : null,
    recordedMinutes,
    gapMinutes: beyond(length, recordedMinutes),
    overlapMinutes: beyond(sum(recordings.map(minutesFromStartToEnd)), recordedMinutes),
    stages,
    issues: Object.values(SleepIssue).filter((issue) => issues[issue]),
    sessions: parts.slice(0, mostSessions).map(({ id, recording }) => ({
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

function isNap(period: SleepPeriod, timezone: string): boolean {
  const { start } = sleepTimingOf(period, timezone)
  return period.recordedMinutes < nap.longestMinutes && start >= nap.from && start < nap.until
}

/** Over all recordings; of overlapping ones, which would count the same beats twice, the one that measured longest. */
function heartRateOf({ parts }: Sleep, { overlapMinutes }: SleepPeriod): HeartRateSummary | null {
  const all = parts
    .flatMap(({ recording }) => recording.heartRate ?? [])
    .sort((a, b) => b.sampledMinutes - a.sampledMinutes)
  if (all.length < 2 || overlapMinutes > 0) return all[0] ?? null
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
export function sleepNights(recordings: readonly RecordedSleep[], timezone: string): SleepNight[] {
  const sleeps = joinedSleeps(recordings).map((sleep) => ({ sleep, period: toSleepPeriod(sleep) }))
  const days = groupBy(sleeps, ({ period }) => formatZonedDate(period.endedAt, timezone))
  return [...days].flatMap(([date, own]) => {
    const [night] = own
      .filter(({ period }) => !isNap(period, timezone))
      .sort((a, b) => b.period.recordedMinutes - a.period.recordedMinutes)
    if (!night) return []
    const additional = own.filter((other) => other !== night).map(({ period }) => period)
    return { date, main: night.period, additional, heartRate: heartRateOf(night.sleep, night.period) }
  })
}
