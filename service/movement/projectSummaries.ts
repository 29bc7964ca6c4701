/*
 * Lists a person's climbing projects with their grades and the progress made on them. Projects are
 * grouped by exercise, so that the scale, the outcomes that count as a send and the sessions are
 * looked up once per group; the climbs found are then handed out by project id. The joined list is
 * ranked and cut to a limit, with the number cut off returned beside it.
 */
import type { SportsProgress } from '@/contract/reads/sportsProgress'
import { fieldScale, scaleFamilyLabels } from '@/foundation/formatting/orderedScale'
import { outcomeFieldOf, sendCodesOf } from '@/foundation/training/fieldValues'
import { groupBy } from '@/foundation/numbers/groupBy'
import { projectProgress } from '@/foundation/training/projectProgress'
import { recordIndex } from '../storage/recordIndex'
import type { Workspace } from '../storage/workspace'
import { climbsByProject } from './exerciseEvidence'
import type { SessionContext } from './movementSession'
import { projectGradeField, projectKind } from './projects'
import { listSessions } from './sessions'
import { trainings } from './trainings'

const mostProjects = 60

/**
 * Files a session under the exercises in which some entry names a project, so that sessions
 * without one need not be read for the summaries.
 */
const trainingsWithProjects = recordIndex(trainings.kind, 'exercise_with_project', ({ data }) =>
  data.details.exercises
    .filter(({ entries }) => entries.some(({ project }) => project))
    .map(({ exerciseCode }) => exerciseCode),
)

/** Open projects before those set aside and those sent, each the last tried first. */
export function projectSummaries(
  workspace: Workspace,
  { exercises }: SessionContext,
): Pick<SportsProgress, 'projects' | 'omittedProjects'> {
  const { timezone } = workspace.person()
  const byExercise = groupBy(workspace.list(projectKind, { newestFirst: true }), ({ body }) => body.exerciseCode)
  const projects = [...byExercise].flatMap(([exerciseCode, own]) => {
    const exercise = exercises.get(exerciseCode)
    const gradeField = projectGradeField(exercise)
    // Projects of an exercise without a form or a grade field are left out entirely and do not
    // show up in omittedProjects either.
    if (!exercise?.schema || !gradeField) return []
    const scale = fieldScale(exercise, gradeField)
    const outcome = outcomeFieldOf(exercise.schema.fields)
    const completing = sendCodesOf(outcome).map((optionCode) => ({ fieldCode: outcome?.code ?? '', optionCode }))
    const climbs = climbsByProject(
      listSessions(workspace, { where: [trainingsWithProjects.is(exerciseCode)] }),
      exerciseCode,
    )
    return own.map(({ id, body: { grade, label, location, section, externalUrl, setAside } }) => ({
      projectId: id,
      exerciseCode,
      label,
      location,
      section,
      externalUrl,
      setAside,
      exerciseLabel: exercise.label,
      ...(scale && grade !== null
        ? { grade: scale.label(grade), gradeDisplay: scaleFamilyLabels(grade, scale.family) }
        : { grade: null }),
      ...projectProgress(climbs.get(id) ?? [], completing, timezone),
    }))
  })
  // A send outweighs being set aside: a project that is both ranks 2, not 1. Open ones rank 0.
  const rank = ({ completed, setAside }: (typeof projects)[number]) => (completed ? 2 : Number(setAside))
  // An untried project has no last day; the empty text sorts it behind the tried ones of its rank.
  projects.sort((a, b) => rank(a) - rank(b) || (b.lastOn ?? '').localeCompare(a.lastOn ?? ''))
  // Cut after sorting, so the lowest ranked go first: of 75 projects 60 are returned and 15
  // counted as omitted.
  return { projects: projects.slice(0, mostProjects), omittedProjects: Math.max(0, projects.length - mostProjects) }
}
