/*
 * Converts a person's saved routines into entries of the same shape as other workouts in a sport's
 * library. For each routine it keeps the exercises of the sport, converts them to endurance
 * prescriptions and joins their steps into one. Later code finds an entry's routine again by the
 * id built here.
 */
import { enduranceFromPrescription } from '@/contract/endurance/enduranceConversion'
import type { EndurancePrescription } from '@/contract/endurance/endurancePrescription'
import { findEnduranceRoutine } from '@/contract/endurance/programmes'
import type { EnduranceSportDefinition } from '@/contract/endurance/sports'
import type { RoutineExercise } from '@/contract/workouts/routine'

export interface EnduranceLibraryEntry {
  readonly id: string
  readonly title: string
  readonly purpose: string
  readonly group: string
  readonly suitability: string
  readonly prescription: EndurancePrescription
}

interface Routine {
  readonly routineId: number
  readonly title: string
  readonly notes?: string | null
  readonly exercises: readonly Pick<RoutineExercise, 'exerciseCode' | 'prescription'>[]
}

/** The steps of several exercises become one list, in which their ids must still differ. */
function prefixedSteps({ steps }: EndurancePrescription, position: number): EndurancePrescription['steps'] {
  // The position of the exercise goes in front, so "go" in the first two exercises becomes "0:go"
  // and "1:go".
  const prefixed = <Step extends { id: string }>(step: Step): Step => ({ ...step, id: `${position}:${step.id}` })
  // A repeat block needs the prefix on its inner steps as well as on itself.
  return steps.map((step) =>
    step.repeat === undefined ? prefixed(step) : { ...prefixed(step), steps: step.steps.map(prefixed) },
  )
}

/** The person's routines as workouts of one sport's library; exercises of other sports are left out. */
export function savedEnduranceRoutines(
  routines: readonly Routine[],
  sport: Pick<EnduranceSportDefinition, 'exerciseCodes'>,
): EnduranceLibraryEntry[] {
  return routines.flatMap(({ routineId, title, notes, exercises }) => {
    const prescriptions = exercises
      .filter(({ exerciseCode }) => sport.exerciseCodes.includes(exerciseCode))
      .map(({ exerciseCode, prescription }) => enduranceFromPrescription(exerciseCode, prescription))
    const [first] = prescriptions
    // A routine without an exercise of this sport yields no entry.
    if (!first) return []
    // Only the first kept exercise decides the group, even when several are joined.
    const template = first.templateId === undefined ? undefined : findEnduranceRoutine(first.templateId)
    // The id format must match the lookup in ShownWorkout. A single exercise keeps its other
    // prescription fields; with several, false spreads to nothing and only the steps remain, since
    // one exercise's purpose or template would not describe the whole. flatMap passes the index on
    // as the position.
    return {
      id: `saved:${routineId}`,
      title,
      purpose: notes ?? '',
      group: template?.group ?? 'easy',
      suitability: '',
      prescription: { ...(prescriptions.length === 1 && first), steps: prescriptions.flatMap(prefixedSteps) },
    }
  })
}
