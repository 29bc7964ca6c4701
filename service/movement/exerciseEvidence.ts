import type { ExerciseEvidence } from '@/contract/reads/exerciseEvidence'
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import { personExercises } from '../catalogue/personExercises'
import type { Workspace } from '../storage/workspace'
import { instanceIdOf, trainings, trainingsByExercise } from './trainings'

const toValue = ({ fieldCode, value }: FieldValue) => ({
  code: fieldCode,
  value: typeof value === 'number' ? value : null,
  option: typeof value === 'string' ? value : null,
})

/** Everything that was ever recorded of an exercise, newest first. */
export function exerciseEvidence(workspace: Workspace, exerciseCode: string): ExerciseEvidence {
  const variants = personExercises(workspace).get(exerciseCode)?.variants ?? []
  return {
    occurrences: trainings
      .list(workspace, { where: [trainingsByExercise.is(exerciseCode)], newestFirst: true })
      .flatMap(({ id, at, body }) =>
        body.data.details.exercises
          .filter((exercise) => exercise.exerciseCode === exerciseCode)
          .map((exercise) => ({
            instanceId: instanceIdOf(id, exercise),
            sessionId: id,
            variantCode: exercise.variant ?? null,
            variantLabel: variants.find(({ code }) => code === exercise.variant)?.label ?? null,
            occurredAt: at,
            durationMinutes: body.data.durationMinutes,
            values: exercise.values.map(toValue),
            entries: exercise.entries.map(({ values }) => ({ values: values.map(toValue) })),
          })),
      ),
    projects: [],
  }
}
