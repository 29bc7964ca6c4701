import { SleepStage } from '@/contract/reads/sleepVocabulary'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { inTimeOrder } from '@/foundation/dates/instants'
import { isKnownSleepStage } from '@/foundation/health/sleepStages'
import { groupBy } from '@/foundation/numbers/groupBy'
import { sum } from '@/foundation/numbers/statistics'
import { minutesFromStartToEnd, type SleepRecording } from './sleepRecording'
import type { SourcesByUse } from './sourceUse'

export interface RecordedSleep {
  readonly id: number
  readonly recording: SleepRecording
}

/** Recordings that overlap or follow each other closely; `last` is the one that ends last. */
export interface Sleep {
  readonly first: RecordedSleep
  last: RecordedSleep
  readonly parts: RecordedSleep[]
}

/** After a longer time without a recording, another sleep begins. */
const longestBreakMinutes = 120
/** By so much more does another source have to tell to take the place of the usual one. */
const clearlyMoreMinutes = 60
/** Nobody lies awake for longer before or after a night. */
const longestAwakeInBed = 90

export function joinedSleeps(recordings: readonly RecordedSleep[]): Sleep[] {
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

/** What a recording tells of the time between two instants. */
function between(recording: SleepRecording, from: number, to: number): SleepRecording[] {
  const [start, end] = [Date.parse(recording.startedAt), Date.parse(recording.endedAt)]
  if (from <= start && to >= end) return [recording]
  if (Math.max(start, from) >= Math.min(end, to)) return []
  let cursor = start
  const stages = recording.stages.flatMap(([stage, minutes]): SleepRecording['stages'] => {
    const begin = Math.max(cursor, from)
    cursor += minutes * 60_000
    const length = Math.min(cursor, to) - begin
    return length > 0 ? [[stage, length / 60_000]] : []
  })
  // These two are known of the whole recording only.
  const { reportedAsleepMinutes: _, ...part } = { ...recording, heartRate: null, stages }
  const instant = (time: number) => new Date(time).toISOString()
  return [{ ...part, startedAt: instant(Math.max(start, from)), endedAt: instant(Math.min(end, to)) }]
}

/** Of recordings that come in the order of their importance, each adds what those before it don't cover. */
function eachTimeOnce(recordings: readonly RecordedSleep[]): RecordedSleep[] {
  const counted: RecordedSleep[] = []
  for (const { id, recording } of recordings) {
    const rest = counted.reduce(
      (parts, { recording: { startedAt, endedAt } }) =>
        parts.flatMap((part) => [
          ...between(part, -Infinity, Date.parse(startedAt)),
          ...between(part, Date.parse(endedAt), Infinity),
        ]),
      [recording],
    )
    // What is mostly covered tells of the same sleep, and its ends of the time in bed: they would only make the night
    // longer. More than that is sleep which the others missed, as when a battery has died.
    const isMostlyCovered = sum(rest.map(minutesFromStartToEnd)) < minutesFromStartToEnd(recording) / 2
    const missed = isMostlyCovered ? rest.filter((part) => minutesFromStartToEnd(part) > longestAwakeInBed) : rest
    counted.push(...missed.map((part) => ({ id, recording: part })))
  }
  return counted
}

/** Minutes of which a recording tells more than that one slept. */
const detailOf = ({ recording }: RecordedSleep): number =>
  sum(
    recording.stages.map(([stage, minutes]) =>
      isKnownSleepStage(stage) && stage !== SleepStage.Sleeping ? minutes : 0,
    ),
  )

const mostTellingFirst = (a: RecordedSleep, b: RecordedSleep) =>
  detailOf(b) - detailOf(a) || minutesFromStartToEnd(b.recording) - minutesFromStartToEnd(a.recording)

function countedParts({ parts, last }: Sleep, byUse: SourcesByUse): RecordedSleep[] {
  const ofSources = groupBy(parts, ({ recording }) => recording.service as string)
  const sources = byUse(ofSources.keys(), formatZonedDate(last.recording.endedAt, 'UTC')).map((service) => {
    const own = eachTimeOnce(ofSources.get(service)?.toSorted(mostTellingFirst) ?? [])
    return { own, detail: sum(own.map(detailOf)) }
  })
  const [usual] = sources
  const better = sources
    .filter(({ detail }) => usual && detail > usual.detail + clearlyMoreMinutes)
    .sort((a, b) => b.detail - a.detail)
  return eachTimeOnce([...new Set([...better.slice(0, 1), ...sources])].flatMap(({ own }) => own))
}

/**
 * Every time asleep as one source recorded it. Where several did, that is the usual one, unless another tells clearly
 * more. What the others recorded at other times counts too.
 */
export const countedSleeps = (recordings: readonly RecordedSleep[], byUse: SourcesByUse): RecordedSleep[] =>
  joinedSleeps(recordings).flatMap((sleep) => (sleep.parts.length === 1 ? sleep.parts : countedParts(sleep, byUse)))
