/*
 * Draws the stages of one or more sessions as bars in lanes, positioned in percent between the
 * first and the last recorded moment. The sweep merges the sessions into intervals, and these are
 * binned to steady the picture; wakings are taken from the intervals before binning. Bars, steps,
 * labels and the readout share the same start and end.
 */
import { SleepStage } from '@/contract/reads/sleepVocabulary'
import type { SleepSession } from '@/contract/sync/sleepRecord'
import { inTimeOrder } from '@/foundation/dates/instants'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { collapseAwakeStage, isAwakeStage } from '@/foundation/health/sleepStages'
import { binSleepStages, type SleepInterval, sleepStageSweep } from '@/foundation/health/sleepSweep'
import type { LaneBar } from '@/foundation/kit/charts/laneShapes'
import { percentOf, type Readout } from '@/foundation/kit/charts/plot'
import type { SleepFormatter } from './sleepFormatter'
import { sleepStageColor, sleepStageLabelKey } from './sleepLabels'

const usualLanes = [SleepStage.Awake, SleepStage.Rem, SleepStage.Light, SleepStage.Deep]
const lanesIfNeeded = [SleepStage.Sleeping, SleepStage.Unknown]

/**
 * Gaps and wakings break the chain: a bar is joined to the one before only if both are stages of
 * sleep. The first bin has no predecessor, so undefined counts as not joinable.
 */
const isJoinable = (bin: SleepInterval | undefined) =>
  bin !== undefined && bin.stage !== null && !isAwakeStage(bin.stage)

/** The course of a night as lanes; null without recorded time. */
export function stageTimeline(
  sessions: readonly SleepSession[],
  intervalMinutes: number,
  formatter: SleepFormatter,
  text: TextFunction,
) {
  const { intervals } = sleepStageSweep(sessions)
  const bins = binSleepStages(intervals, intervalMinutes)
  const start = bins[0]?.start
  const end = bins.at(-1)?.end
  if (start === undefined || end === undefined) return null

  // The sessions may come in any order, and the one that starts first need not be the one that
  // ends last, so each offset is looked up separately. Null leaves the choice to the formatter's
  // time zone.
  const startOffset = inTimeOrder(sessions, ({ startedAt }) => startedAt)[0]?.startZoneOffsetSeconds ?? null
  const endOffset = inTimeOrder(sessions, ({ endedAt }) => endedAt).at(-1)?.endZoneOffsetSeconds ?? null
  // Only the very end is read in the end offset; every moment before it uses the offset of the
  // start.
  const clock = (time: number) => formatter.time(time, time === end ? endOffset : startOffset)
  const spanOf = (bin: SleepInterval) => ({
    from: percentOf(bin.start, start, end),
    to: percentOf(bin.end, start, end),
  })

  // The position in this array is the lane number used by the bars. The usual lanes stay even when
  // empty, so that nights can be compared.
  const stages = [...usualLanes, ...lanesIfNeeded.filter((stage) => bins.some((bin) => bin.stage === stage))]
  const barOf = (bin: SleepInterval): LaneBar => ({
    ...spanOf(bin),
    lane: bin.stage === null ? null : stages.findIndex((stage) => stage === collapseAwakeStage(bin.stage)),
  })
  // Waking bins are dropped here because `wakings` draws them at their exact times; keeping both
  // would draw them twice.
  const binned = bins.flatMap((bin, index) =>
    isAwakeStage(bin.stage) ? [] : { ...barOf(bin), joined: isJoinable(bin) && isJoinable(bins[index - 1]) },
  )
  // Binning would swallow the short wakings, which are what people look for.
  const wakings = intervals.filter(({ stage }) => isAwakeStage(stage)).map(barOf)

  // The index counts `bins`, and so matches `steps` and not `bars`, which lack the waking bins and
  // have the wakings appended. An index outside gives an empty title.
  function readout(index: number): Readout {
    const bin = bins[index]
    if (!bin) return { title: '' }
    const title = text(bin.stage === null ? 'sleep.timeline.gap' : sleepStageLabelKey(bin.stage))
    const value = `${clock(bin.start)} ${text('common.rangeJoin')} ${clock(bin.end)}`
    return { title, value, description: `${title} · ${value}` }
  }

  return {
    lanes: stages.map((stage) => ({ label: text(sleepStageLabelKey(stage)), color: sleepStageColor(stage) })),
    bars: [...binned, ...wakings],
    steps: bins.map(spanOf),
    labels: [start, (start + end) / 2, end].map((time) => ({ at: percentOf(time, start, end), label: clock(time) })),
    readout,
  }
}
