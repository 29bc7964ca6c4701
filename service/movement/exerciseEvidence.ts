/*
 * Gathers what was recorded of one exercise: its occurrences across sessions and, for climbs that
 * name a project, the observations under that project. exerciseEvidence lists the sessions once
 * and hands them to occurrencesOf and climbsByProject, which both flatten them through instancesOf
 * and so read the same cleaned values. Occurrences keep the listing's order, newest first, while
 * the climbs take it reversed. Projects come from a query of their own and pick up their climbs by
 * id.
 */
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import type { ExerciseEvidence } from '@/contract/reads/exerciseEvidence'
import type { ExerciseOccurrence } from '@/foundation/history/exerciseHistory'
import { groupBy } from '@/foundation/numbers/groupBy'
import type { ProjectObservation } from '@/foundation/training/projectProgress'
import { occurrenceValue } from '@/foundation/training/setRecordValues'
import { personExercises } from '../catalogue/personExercises'
import type { Workspace } from '../storage/workspace'
import { withoutSlips } from './fieldNumbers'
import { projectGradeField, projectKind, projectsByExercise } from './projects'
import { minutesWithin } from './sessionParts'
import { listSessions } from './sessions'
import { instanceIdOf, type Training, trainingsByExercise } from './trainings'

/**
 * Yields one element per matching exercise entry, so a session that lists the exercise twice gives
 * two instances that share one training. Implausible distances are dropped here, before either
 * caller maps the values.
 */
const instancesOf = (sessions: readonly Training[], exerciseCode: string) =>
  sessions.flatMap((training) =>
    training.body.data.details.exercises
      .filter((exercise) => exercise.exerciseCode === exerciseCode)
      .map((exercise) => ({ training, exercise: withoutSlips(exercise) })),
  )

/** Of a session; all of its time where nobody can tell that of the other exercises. */
function minutesOf({ data }: Training['body'], exerciseCode: string): number | null {
  // All matching entries are measured together, so two occurrences from one session report the
  // same minutes.
  const own = data.details.exercises.filter((exercise) => exercise.exerciseCode === exerciseCode)
  return minutesWithin(data, own) ?? data.durationMinutes
}

export const occurrencesOf = (
  sessions: readonly Training[],
  exerciseCode: string,
  variants: ExerciseDefinition['variants'],
): ExerciseOccurrence[] =>
  instancesOf(sessions, exerciseCode).map(({ training: { id, at, body }, exercise }) => ({
    instanceId: instanceIdOf(id, exercise),
    sessionId: id,
    variantCode: exercise.variant ?? null,
    variantLabel: variants?.find(({ code }) => code === exercise.variant)?.label ?? null,
    occurredAt: at,
    durationMinutes: minutesOf(body, exerciseCode),
    values: exercise.values.map(occurrenceValue),
    entries: exercise.entries.map(({ values }) => ({ values: values.map(occurrenceValue) })),
  }))

/** The climbs of an exercise by the project that they name. */
export function climbsByProject(
  sessions: readonly Training[],
  exerciseCode: string,
): Map<number, ProjectObservation[]> {
  const climbs = instancesOf(sessions, exerciseCode).flatMap(({ training, exercise }) =>
    exercise.entries.flatMap(({ project, values }) => {
      // The empty array makes flatMap skip an entry without a project, so such climbs show up only
      // among the occurrences.
      if (!project) return []
      const { id, at, body } = training
      const session = { recordId: id, occurredAt: at, sessionTitle: body.data.title, sessionExternalUrl: null }
      return [
        {
          ...project,
          observation: { instanceId: instanceIdOf(id, exercise), ...session, values: values.map(occurrenceValue) },
        },
      ]
    }),
  )
  // The project's fields were needed only as the grouping key; the map keeps the bare observations
  // in the order of the climbs.
  return new Map(
    [...groupBy(climbs, ({ projectId }) => projectId)].map(([id, own]) => [
      id,
      own.map(({ observation }) => observation),
    ]),
  )
}

/** Everything that counts of what was ever recorded of an exercise, newest first. */
export function exerciseEvidence(workspace: Workspace, exerciseCode: string): ExerciseEvidence {
  // An unknown code gives undefined, which the optional chaining below tolerates: the occurrences
  // keep their variant code and get a null label.
  const exercise = personExercises(workspace).get(exerciseCode)
  const gradeCode = projectGradeField(exercise)?.code
  const sessions = listSessions(workspace, { where: [trainingsByExercise.is(exerciseCode)], newestFirst: true })
  // Sessions of the same minute count in the order in which they were recorded: a try, then its send.
  const climbs = climbsByProject(sessions.toReversed(), exerciseCode)
  // A project that no session names still appears, with an empty list of observations. Its grade
  // becomes an identity value only when the exercise has a grade field and the project has a
  // grade.
  return {
    occurrences: occurrencesOf(sessions, exerciseCode, exercise?.variants),
    projects: workspace
      .list(projectKind, { where: [projectsByExercise.is(exerciseCode)], newestFirst: true })
      .map(({ id, body: { grade, label, location, section, externalUrl, notes, setAside } }) => ({
        projectId: id,
        label,
        location,
        section,
        externalUrl,
        notes,
        setAside,
        identityValues: gradeCode && grade !== null ? [{ code: gradeCode, value: grade, option: null }] : [],
        observations: climbs.get(id) ?? [],
      })),
  }
}
