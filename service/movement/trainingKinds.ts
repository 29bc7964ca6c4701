/*
 * Sorts recorded exercises into the kinds of load that training status tells apart. The form in
 * which an exercise is recorded decides, except for timed activities, where the category is asked
 * first. Sessions are then picked per kind, so one session can appear under several kinds.
 */
import { TrainingStatusKind } from '@/contract/reads/loadVocabulary'
import type { SessionContext } from './movementSession'
import type { RecordedExercise, Training } from './trainings'

const kindOfForm: Readonly<Record<string, TrainingStatusKind>> = {
  endurance: TrainingStatusKind.Endurance,
  interval_activity: TrainingStatusKind.Endurance,
  timed_activity: TrainingStatusKind.Endurance,
  stair_climbing: TrainingStatusKind.Endurance,
  strength_set: TrainingStatusKind.Strength,
  bodyweight_set: TrainingStatusKind.Strength,
  timed_hold: TrainingStatusKind.Strength,
  loaded_distance: TrainingStatusKind.Strength,
  route_climbing_session: TrainingStatusKind.Climbing,
  bouldering_session: TrainingStatusKind.Climbing,
  hangboard_repeater_set: TrainingStatusKind.Hangboard,
  hangboard_maximum: TrainingStatusKind.Hangboard,
}

/** What such training is when only its time was recorded. Stretching and yoga are no load. */
const kindOfTimed: Readonly<Partial<Record<string, TrainingStatusKind | null>>> = {
  strength: TrainingStatusKind.Strength,
  calisthenics: TrainingStatusKind.Strength,
  mobility: null,
  mind_body: null,
}

export const isTimedActivity = (exerciseCode: string, { exercises }: SessionContext): boolean =>
  exercises.get(exerciseCode)?.schema?.code === 'timed_activity'

export function trainingKindOf(exerciseCode: string, context: SessionContext): TrainingStatusKind | undefined {
  const exercise = context.exercises.get(exerciseCode)
  const timed = isTimedActivity(exerciseCode, context) ? kindOfTimed[exercise?.categoryCode ?? ''] : undefined
  // Null means no load and ends the search, while undefined falls back to the form. A timed
  // activity in `strength` is Strength, one in `mobility` has no kind, and one in an unlisted
  // category becomes Endurance through `timed_activity`. An exercise recorded as `strength_set` is
  // Strength even in `mobility`.
  return timed === null ? undefined : (timed ?? kindOfForm[exercise?.schema?.code ?? ''])
}

export interface KindSession {
  readonly training: Training
  /** The session's exercises of this kind. */
  readonly exercises: readonly RecordedExercise[]
  /** Of some of them only the time was recorded, and no sets. */
  readonly isOnlyTimed: boolean
}

export const sessionsOfKind = (
  trainings: readonly Training[],
  kind: TrainingStatusKind,
  context: SessionContext,
): KindSession[] =>
  trainings.flatMap((training) => {
    const exercises = training.body.data.details.exercises.filter(
      ({ exerciseCode }) => trainingKindOf(exerciseCode, context) === kind,
    )
    // One timed exercise of this kind is enough, even beside others with sets.
    const isOnlyTimed = exercises.some(({ exerciseCode }) => isTimedActivity(exerciseCode, context))
    // The whole training goes along, so its totals also cover exercises of other kinds.
    return exercises.length > 0 ? [{ training, exercises, isOnlyTimed }] : []
  })
