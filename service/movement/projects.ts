/*
 * Stores climbing projects and carries out the commands that create, change, set aside, reopen or
 * delete them. changeProject is the entry: new and updated bodies pass through checked before they
 * are written, while an update is first merged with what is stored. Refusals are thrown before the
 * write, so a refused command leaves the project as it was.
 */
import type { ExerciseProjectCommand } from '@/contract/exercises/exerciseRecords'
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import { isGradeFamily } from '@/contract/exercises/measurementPreferences'
import { withOthersChanges } from '@/contract/sync/withOthersChanges'
import { personExercises } from '../catalogue/personExercises'
import { Refusal } from '../http/refusal'
import { recordIndex } from '../storage/recordIndex'
import { kind, type Stored, type Workspace } from '../storage/workspace'
import { changedMeanwhile, refusalFor } from '../wording/refusalFor'

/** A route or boulder that is being worked on. Whether it is sent follows from the climbs that name it. */
export interface Project {
  exerciseCode: string
  label: string | null
  /**
   * A number on the exercise's grade scale, not a label; null if the project has a name alone.
   */
  grade: number | null
  location: string | null
  section: string | null
  externalUrl: string | null
  notes: string | null
  setAside: boolean
}

export const projectKind = kind<Project>('exercise_project')
export const projectsByExercise = recordIndex(projectKind, 'exercise', ({ exerciseCode }) => [exerciseCode])

/**
 * The first field whose scale is one of grades. Undefined if there is none, which is how an
 * exercise is found to have no projects.
 */
export const projectGradeField = (exercise: ExerciseDefinition | undefined) =>
  exercise?.schema?.fields.find(({ scaleFamilyCode }) => isGradeFamily(scaleFamilyCode))

function checked(workspace: Workspace, project: Project): Project {
  const exercise = personExercises(workspace).get(project.exerciseCode)
  const family = exercise?.scaleFamilies.find(
    ({ familyCode }) => familyCode === projectGradeField(exercise)?.scaleFamilyCode,
  )
  if (!family) throw new Refusal(422, 'Only a climbing exercise has projects.')
  const { label, grade } = project
  if (label === null && grade === null)
    throw refusalFor(workspace, 422, {
      en: 'A project needs a name or a grade.',
      de: 'Ein Projekt braucht einen Namen oder einen Grad.',
    })
  // The highest value over all scales of the family, as they may end at different steps. With no
  // values at all this is -Infinity, and any grade is refused.
  const hardest = Math.max(...family.scales.flatMap(({ values }) => values.map(({ value }) => value)))
  if (grade !== null && grade > hardest) throw new Refusal(422, 'There is no such grade.')
  return project
}

/**
 * Refuses with a conflict where the project is gone, so that changing it can't bring it back.
 */
function existing(workspace: Workspace, projectId: number): Stored<Project> {
  const project = workspace.get(projectKind, projectId)
  if (!project) {
    throw refusalFor(workspace, 409, {
      en: 'This project no longer exists.',
      de: 'Dieses Projekt gibt es nicht mehr.',
    })
  }
  return project
}

function edited(
  workspace: Workspace,
  { exerciseCode, setAside, ...stored }: Project,
  command: Extract<ExerciseProjectCommand, { action: 'update' }>,
): Project {
  // Action, id and replaces steer the command and must not end up among the stored fields.
  const { action: _, projectId: __, replaces, ...sent } = command
  // Merges the sent fields with the stored ones; the callback throws where they can't be
  // reconciled, so nothing is saved then.
  const fields = withOthersChanges(stored, sent, replaces, () => {
    throw changedMeanwhile(workspace)
  })
  // The exercise and the set-aside state are taken from the stored project, as an update does not
  // change them.
  return { exerciseCode, setAside, ...fields }
}

export function changeProject(workspace: Workspace, command: ExerciseProjectCommand): number {
  if (command.action === 'create') {
    const { action: _, ...fields } = command
    return workspace.add(projectKind, workspace.now, checked(workspace, { ...fields, setAside: false }))
  }
  const { projectId } = command
  // Its climbs stay in their sessions; they then name a project that is not there, which counts as none.
  if (command.action === 'delete') workspace.remove(projectKind, projectId)
  else {
    const { body } = existing(workspace, projectId)
    // Any action left here other than set_aside clears the flag. The other fields are unchanged
    // then, so they are not checked again.
    const changed =
      command.action === 'update'
        ? checked(workspace, edited(workspace, body, command))
        : { ...body, setAside: command.action === 'set_aside' }
    workspace.save(projectKind, projectId, changed)
  }
  return projectId
}
