/*
 * Turns the stage spans of several, possibly overlapping sleep recordings into one unbroken line
 * of intervals with a total per stage, and can redraw that line in coarser bins. The sweep walks
 * the moments at which something starts or ends, keeps running counts of recordings and stages,
 * and decides from them what held between two such moments. Binning takes the finished intervals,
 * splits them into runs of classified time and picks one stage per bin. Both write through the
 * same append step, which keeps touching neighbours of equal stage merged. Totals come from the
 * sweep, so the bin size does not affect them.
 */
import { SleepStage } from '@/contract/reads/sleepVocabulary'
import type { SleepSession } from '@/contract/sync/sleepRecord'
import { collapseAwakeStage, isAsleepStage, isKnownSleepStage } from './sleepStages'

/** In milliseconds since the epoch. */
export interface SleepInterval {
  readonly start: number
  readonly end: number
  /** Null between two recordings. */
  readonly stage: SleepStage | null
}

export interface SleepSweep {
  /** One after the other, from the first start to the last end. */
  readonly intervals: readonly SleepInterval[]
  /** Milliseconds of each stage; gaps are in none. */
  readonly totals: ReadonlyMap<SleepStage, number>
}

type Recording = Pick<SleepSession, 'startedAt' | 'endedAt' | 'stages'>

/** How many recordings are running, and how many of them say each stage. */
type Counts = Map<number | 'recordings', number>

const add = <Key>(amounts: Map<Key, number>, key: Key, amount: number) =>
  amounts.set(key, (amounts.get(key) ?? 0) + amount)

/**
 * Expects intervals in time order. An empty span is dropped, and a span that touches the last one
 * with the same stage lengthens it. The last interval is replaced by a copy because binSleepStages
 * puts its caller's own interval objects into the list, and those must stay as they are.
 */
function append(intervals: SleepInterval[], next: SleepInterval): void {
  if (next.end <= next.start) return
  const last = intervals.at(-1)
  if (last?.end === next.start && last.stage === next.stage) intervals.splice(-1, 1, { ...last, end: next.end })
  else intervals.push(next)
}

/**
 * Books each start as +1 and each end as -1 at its moment and sums what falls on the same moment.
 * Where one recording stops just as another starts, the two cancel out to 0, so no gap arises
 * between them.
 */
function changesInTimeOrder(recordings: readonly Recording[]): [time: number, changes: Counts][] {
  const changes = new Map<number, Counts>()
  const note = (instant: string, what: number | 'recordings', change: number) => {
    const time = Date.parse(instant)
    changes.set(time, add(changes.get(time) ?? new Map(), what, change))
  }
  for (const recording of recordings) {
    // The recording itself is booked like a stage, under 'recordings'. That count later tells time
    // without a stage from time outside all recordings.
    for (const { startedAt, endedAt, stage } of [{ ...recording, stage: 'recordings' as const }, ...recording.stages]) {
      note(startedAt, stage, 1)
      note(endedAt, stage, -1)
    }
  }
  return [...changes].sort(([a], [b]) => a - b)
}

/** What the running recordings agree on; where one says asleep and another awake, nothing is known. */
function agreedStage(running: Counts): SleepStage {
  // A stage that has ended stays in the map with a count of 0, hence the test of the count. The
  // key 'recordings' passes through here too and has to drop out together with the unknown codes.
  const [first, ...others] = [...running].flatMap(([stage, count]) =>
    count > 0 && isKnownSleepStage(stage) ? stage : [],
  )
  if (first === undefined || others.some((stage) => isAsleepStage(stage) !== isAsleepStage(first))) {
    return SleepStage.Unknown
  }
  // Map keys are distinct, so nothing is left in others when the recordings name the same stage.
  // Deep against Rem gives Sleeping, the part on which both agree.
  if (others.length === 0) return first
  return isAsleepStage(first) ? SleepStage.Sleeping : SleepStage.Awake
}

/** Merges the recordings of a night, which may overlap, on one time line. */
export function sleepStageSweep(recordings: readonly Recording[]): SleepSweep {
  const intervals: SleepInterval[] = []
  const totals = new Map<SleepStage, number>()
  const running: Counts = new Map()
  let start: number | undefined
  // The running counts describe the stretch that ends at this moment, so the interval is written
  // before the changes are added. The other way round, each stretch would carry the stage of the
  // one after it.
  for (const [end, changes] of changesInTimeOrder(recordings)) {
    if (start !== undefined) {
      const stage = running.get('recordings') ? agreedStage(running) : null
      if (stage !== null) add(totals, stage, end - start)
      append(intervals, { start, end, stage })
    }
    for (const [what, change] of changes) add(running, what, change)
    start = end
  }
  return { intervals, totals }
}

export const stageMinutes = ({ totals }: SleepSweep): { stage: SleepStage; minutes: number }[] =>
  [...totals].map(([stage, milliseconds]) => ({ stage, minutes: milliseconds / 60_000 }))

const isClassified = ({ stage }: SleepInterval) => isKnownSleepStage(stage)

/** Each run of classified intervals, and each other interval by itself. */
function runsOf(intervals: readonly SleepInterval[]): SleepInterval[][] {
  const runs: SleepInterval[][] = []
  for (const interval of intervals) {
    const run = runs.at(-1)
    // Looking at the first interval of a run is enough: an unclassified one is never joined by
    // another, so a run is either classified throughout or a single interval.
    if (run?.[0] && isClassified(run[0]) && isClassified(interval)) run.push(interval)
    else runs.push([interval])
  }
  return runs
}

/**
 * The longest stage within the bin wins, with waking stages added up through collapseAwakeStage. A
 * tie goes to the stage of the bin before, then to the stage at the middle, then to the first in
 * the bin. With Light 4, Rem 2 and Deep 4 minutes the middle is Rem, which is not among the
 * longest, so Light wins as the first.
 */
function prevailingStage(run: readonly SleepInterval[], start: number, end: number, before: SleepStage | null) {
  const lengths = new Map<SleepStage | null, number>()
  for (const interval of run) {
    const inside = Math.min(end, interval.end) - Math.max(start, interval.start)
    if (inside > 0) add(lengths, collapseAwakeStage(interval.stage), inside)
  }
  const longest = Math.max(...lengths.values())
  const middle = (start + end) / 2
  const inMiddle = run.find((interval) => interval.start <= middle && middle < interval.end)?.stage ?? null
  return (
    [before, collapseAwakeStage(inMiddle), ...lengths.keys()].find((stage) => lengths.get(stage) === longest) ?? null
  )
}

/** The stages at a coarser grain, for drawing. Gaps and unknown time keep their exact length. */
export function binSleepStages(intervals: readonly SleepInterval[], intervalMinutes: number): SleepInterval[] {
  // A negative size would move the start backwards in the loop below, and 0 would turn the end of
  // a bin into NaN.
  if (!Number.isInteger(intervalMinutes) || intervalMinutes < 1 || intervalMinutes > 30) {
    throw new RangeError('Invalid sleep timeline interval')
  }
  const origin = intervals[0]?.start ?? 0
  const length = intervalMinutes * 60_000
  const bins: SleepInterval[] = []
  for (const run of runsOf(intervals)) {
    const [first] = run
    const last = run.at(-1)
    if (!first || !last) continue
    if (!isClassified(first)) {
      append(bins, first)
      continue
    }
    // Reset for each run, so a tie right after a gap is not settled by the sleep before the gap.
    let stage: SleepStage | null = null
    for (let start = first.start; start < last.end;) {
      // Bins lie on a grid counted from the very first start, so the first bin after a gap may be
      // short. With ten-minute bins, a run that begins at minute 7 ends its first bin at 7 + 10 -
      // 7 = 10. Capping at the end of the run keeps a bin from reaching into a gap.
      const end = Math.min(last.end, start + length - ((start - origin) % length))
      stage = prevailingStage(run, start, end, stage)
      append(bins, { start, end, stage })
      start = end
    }
  }
  return bins
}
