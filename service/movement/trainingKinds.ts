import { TrainingStatusKind } from '@/contract/reads/loadVocabulary'
import type { SessionContext } from './movementSession'
import type { RecordedExercise, Training } from './trainings'

const kindOfForm: Readonly<Record<string, TrainingStatusKind>> = {
  endurance: TrainingStatusKind.Endurance,
  interval_activity: TrainingStatusKind.Endurance,
  strength_set: TrainingStatusKind.Strength,
  bodyweight_set: TrainingStatusKind.Strength,
  timed_hold: TrainingStatusKind.Strength,
  loaded_distance: TrainingStatusKind.Strength,
  route_climbing_session: TrainingStatusKind.Climbing,
  bouldering_session: TrainingStatusKind.Climbing,
  hangboard_repeater_set: TrainingStatusKind.Hangboard,
  hangboard_maximum: TrainingStatusKind.Hangboard,
}

export const trainingKindOf = (exerciseCode: string, { exercises }: SessionContext): TrainingStatusKind | undefined =>
  kindOfForm[exercises.get(exerciseCode)?.schema?.code ?? '']

export interface KindSession {
  readonly training: Training
  /** The session's exercises of this kind. */
  readonly exercises: readonly RecordedExercise[]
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
    return exercises.length > 0 ? [{ training, exercises }] : []
  })
