import type { EnduranceRange } from '@/contract/endurance/endurancePrescription'
import { enduranceTotals } from '@/contract/endurance/enduranceSteps'
import { isRunningExercise } from '@/contract/endurance/sports'
import type { Prescription } from '@/contract/exercises/prescription'
import { formatDistance } from '@/foundation/formatting/activityFormats'
import type { Formatter } from '@/foundation/formatting/formatter'
import { runningDurationText } from './runningDurationText'

interface PlannedRun {
  readonly blocks: readonly {
    readonly repeatCount: number
    readonly exercises: readonly { readonly exerciseCode: string; readonly prescription?: Prescription | null }[]
  }[]
}

/** One line for a planned workout that is nothing but running. */
export function runningPlanSummary({ blocks }: PlannedRun, formatting: Formatter): string | undefined {
  const exercises = blocks.flatMap((block) => block.exercises)
  const runs = exercises.flatMap(({ exerciseCode, prescription }) =>
    isRunningExercise(exerciseCode) && prescription?.endurance ? prescription.endurance : [],
  )
  if (runs.length === 0 || runs.length < exercises.length || blocks.some(({ repeatCount }) => repeatCount !== 1)) {
    return undefined
  }
  const { distanceMetres, durationSeconds } = enduranceTotals({ steps: runs.flatMap(({ steps }) => steps) })
  const range = ({ lower, upper }: EnduranceRange, format: (bound: number, formatting: Formatter) => string) =>
    formatting.range(format(lower, formatting), format(upper, formatting))
  return [
    formatting.text('running.title'),
    ...(distanceMetres ? [range(distanceMetres, (metres) => formatDistance(metres, formatting))] : []),
    ...(durationSeconds ? [range(durationSeconds, runningDurationText)] : []),
  ].join(' · ')
}
