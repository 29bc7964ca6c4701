import type { EnduranceSportDefinition } from '@/contract/endurance/sports'
import type { BuiltinRoutineRead } from '@/contract/workouts/routine'

const level = ({ metadata }: BuiltinRoutineRead) => (metadata.experience === 'beginner' ? 0 : 1)

/** The routines that hold nothing but the sport: those for beginners first, then the shorter ones. */
export const routinesOfSport = (
  routines: readonly BuiltinRoutineRead[],
  { exerciseCodes }: Pick<EnduranceSportDefinition, 'exerciseCodes'>,
): BuiltinRoutineRead[] =>
  routines
    .filter(
      ({ exercises }) =>
        exercises.length > 0 && exercises.every(({ exerciseCode }) => exerciseCodes.includes(exerciseCode)),
    )
    .sort((a, b) => level(a) - level(b) || a.metadata.approximateMinutes - b.metadata.approximateMinutes)
