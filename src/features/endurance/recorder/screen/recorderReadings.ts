/*
 * Turns the summary of a track and the progress of a guided workout into labelled texts for the
 * recorder's screen. The live and the review readings are built from the same figures, so their
 * labels and formats agree; they differ in selection and order, and the review rounds its numbers
 * first. The texts of a guided step are made separately. Nothing is kept between calls.
 */
import { type EnduranceSportDefinition, SpeedDisplay } from '@/contract/endurance/sports'
import { formatDistance, paceLabelKey } from '@/foundation/formatting/activityFormats'
import type { Formatter } from '@/foundation/formatting/formatter'
import { formatClock } from '@/foundation/timing/formatClock'
import { averageSpeed, type TrackSummary } from '@/foundation/tracking/track'
import { toDecimetres } from '@/foundation/tracking/trackSeries'
import { type ActivityFigure, figureOf } from '@/features/endurance/activity/activityTexts'
import { formatSportSpeed } from '@/features/endurance/training/formatSportSpeed'
import { RunningStepFormatter } from '@/features/endurance/training/runningStepFormatter'
import type { GuidedStepProgress } from '../stepProgress'

function figuresOf(sport: EnduranceSportDefinition, summary: TrackSummary, formatting: Formatter) {
  const { text } = formatting
  const speed = (kind: 'average' | 'current', metresPerSecond: number | null) =>
    figureOf(text(paceLabelKey(sport, kind)), formatSportSpeed(sport, metresPerSecond, formatting))
  return {
    time: figureOf(text('endurance.time'), formatClock(summary.activeMilliseconds / 1000)),
    distance: figureOf(text('endurance.distance'), formatDistance(summary.distanceMetres, formatting, undefined, 2)),
    average: speed('average', averageSpeed(summary)),
    current: speed('current', summary.currentSpeed),
  }
}

export function liveReadings(
  sport: EnduranceSportDefinition,
  { summary, status, recordsRoute }: { summary: TrackSummary; status: string; recordsRoute: boolean },
  formatting: Formatter,
): { main: ActivityFigure; others: ActivityFigure[] } {
  const { time, distance, average, current } = figuresOf(sport, summary, formatting)
  // Without a route there is neither distance nor speed, so the time stands alone.
  if (!recordsRoute) return { main: time, others: [] }
  // While not recording, as in a pause, there is no current speed to show, and the time leads for
  // every sport.
  if (status !== 'recording') return { main: time, others: [distance, average] }
  // Sports that are told in speed have the current speed as the main figure; for the others it
  // comes last.
  return sport.speedDisplay === SpeedDisplay.Speed
    ? { main: current, others: [time, distance, average] }
    : { main: time, others: [distance, average, current] }
}

export function reviewReadings(
  sport: EnduranceSportDefinition,
  summary: TrackSummary,
  hasRoute: boolean,
  formatting: Formatter,
): ActivityFigure[] {
  // As they are saved, or the finished activity would tell other figures than its review.
  const activeMilliseconds = Math.round(summary.activeMilliseconds / 1000) * 1000
  const distanceMetres = toDecimetres(summary.distanceMetres)
  // The average is given the rounded figures as well: 90,400 ms count as 90,000.
  const { time, distance, average } = figuresOf(sport, { ...summary, activeMilliseconds, distanceMetres }, formatting)
  if (!hasRoute) return [time]
  // Both null and 0 pass through unchanged. Null means that no climb is known and drops the figure
  // below, whereas 0 is shown as 0 m.
  const gain = summary.elevationGainMetres && toDecimetres(summary.elevationGainMetres)
  if (gain === null) return [distance, time, average]
  const climb = {
    label: formatting.text('endurance.elevationGain'),
    value: formatting.number(Math.round(gain)),
    unit: 'm',
  }
  return [distance, time, average, climb]
}

export function stepTexts({ sport }: EnduranceSportDefinition, progress: GuidedStepProgress, formatting: Formatter) {
  const { text } = formatting
  const { steps, index, remaining, complete } = progress
  // On the last step there is no next one, and `next` in the result stays undefined.
  const [step, next] = [steps[index]?.step, steps[index + 1]?.step]
  // Without steps, or with an index past the last one, there is nothing to describe, so a caller
  // must expect undefined.
  if (!step) return undefined
  const words = new RunningStepFormatter(text, formatting.locale(), sport, formatting.measurements().distanceUnit)
  // What remains is either seconds or metres, or nothing. Seconds are rounded up: 0.4 s still
  // shows as one second, and zero appears only when the time is used up.
  const left =
    remaining &&
    ('seconds' in remaining
      ? formatClock(Math.ceil(remaining.seconds))
      : formatDistance(remaining.metres, formatting, undefined, 2))
  // A repeated step shows its count, such as ` · 2/5` for the second of five. In `standing`,
  // completion goes before whatever remains.
  return {
    label: words.stepLabel(step) + (step.repetition ? ` · ${step.repetition}/${step.repetitions}` : ''),
    standing: complete ? text('endurance.record.complete') : left && text('endurance.record.left', { value: left }),
    target: words.stepTarget(step),
    next: next && text('endurance.record.next', { step: words.stepLabel(next) }),
  }
}
