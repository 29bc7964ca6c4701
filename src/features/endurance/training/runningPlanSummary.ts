/*
 * Turns planned steps into short texts of time and distance. The totals arrive as ranges, or as
 * null when unknown, and the two bounds of a range are formatted separately before they are
 * joined. The one-line summary first checks that a plan is pure running, then sends all its steps
 * through the same totals as one workout.
 */
import type { EndurancePrescription, EnduranceRange } from '@/contract/endurance/endurancePrescription'
import { enduranceTotals } from '@/contract/endurance/enduranceSteps'
import { isRunningExercise } from '@/contract/endurance/sports'
import type { Prescription } from '@/contract/exercises/prescription'
import { formatDistance } from '@/foundation/formatting/activityFormats'
import { dotted } from '@/foundation/formatting/dotted'
import type { Formatter } from '@/foundation/formatting/formatter'

/** "1 min 30 s"; empty for nothing. */
export function runningDurationText(seconds: number, formatting: Formatter): string {
  const minutes = Math.trunc(seconds / 60)
  const rest = seconds - minutes * 60
  // For 90.5 the parts are 1 and 30.5; for 45 the minutes are 0, which is falsy and filtered out.
  return [
    minutes && formatting.text('running.minutes', { count: formatting.number(minutes) }),
    rest && formatting.text('running.seconds', { count: formatting.number(rest, { maximumFractionDigits: 1 }) }),
  ]
    .filter(Boolean)
    .join(' ')
}

interface PlannedRun {
  readonly blocks: readonly {
    readonly repeatCount: number
    readonly exercises: readonly { readonly exerciseCode: string; readonly prescription?: Prescription | null }[]
  }[]
}

export const distanceRangeText = ({ lower, upper }: EnduranceRange, formatting: Formatter): string =>
  formatting.range(formatDistance(lower, formatting), formatDistance(upper, formatting))

/** How long and how far a workout goes; null for what one of its steps leaves open. */
export function totalTexts(prescription: Pick<EndurancePrescription, 'steps'>, formatting: Formatter) {
  // A null total passes through && unchanged, so the caller can leave that part out.
  const { durationSeconds: seconds, distanceMetres: metres } = enduranceTotals(prescription)
  return {
    duration:
      seconds &&
      formatting.range(runningDurationText(seconds.lower, formatting), runningDurationText(seconds.upper, formatting)),
    distance: metres && distanceRangeText(metres, formatting),
  }
}

/** One line for a planned workout that is nothing but running. */
export function runningPlanSummary({ blocks }: PlannedRun, formatting: Formatter): string | undefined {
  const exercises = blocks.flatMap((block) => block.exercises)
  const runs = exercises.flatMap(({ exerciseCode, prescription }) =>
    isRunningExercise(exerciseCode) && prescription?.endurance ? prescription.endurance : [],
  )
  // Steps are added up once, so a block with another repeat count would give a wrong total. Fewer
  // runs than exercises means that some exercise is not running or has no endurance prescription.
  if (runs.length === 0 || runs.length < exercises.length || blocks.some(({ repeatCount }) => repeatCount !== 1)) {
    return undefined
  }
  const { distance, duration } = totalTexts({ steps: runs.flatMap(({ steps }) => steps) }, formatting)
  return dotted(formatting.text('running.title'), distance, duration)
}
