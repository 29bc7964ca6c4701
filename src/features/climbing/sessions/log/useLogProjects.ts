/*
 * Loads the projects of the logged exercise on request and offers the active ones for linking.
 * Projects created from the log are kept beside those that were read, so they can be offered at
 * once without another read. Loading and failure are held as state for the screen, whereas an
 * error while saving goes to the caller. Prefilling a new project from a climb and its place needs
 * none of this and works on its own.
 */
import { computed, inject, reactive, shallowRef } from 'vue'
import type { Place } from '@/contract/records/place'
import type { WorkoutSet } from '@/contract/workouts/workoutSession'
import { type ClimbingProject, ClimbingProjects } from '@/features/insights/projects/climbingProjects'
import type { ChangeProject } from '@/features/insights/projects/projectContext'
import type { ProjectPrefill } from '@/features/insights/projects/projectForm'
import { exerciseProjects } from '@/features/insights/projects/projectService'
import { ExerciseProjectStatus } from '@/features/insights/projects/projectStatus'
import { useExerciseFormatting } from '@/features/library/exercises/useExerciseFormatting'
import { parseScaleValue } from '@/foundation/formatting/orderedScale'
import { climbingFieldValue } from '../climbingEntry'
import type { GradeField } from './climbChanges'
import type { ClimbingLogInputs } from './useClimbingLog'

export type OfferedProject = Pick<
  ClimbingProject,
  'projectId' | 'name' | 'label' | 'grade' | 'gradeValue' | 'location' | 'status'
>

/**
 * An empty place label counts as none and gives way to the coordinates, written with five decimals
 * as in "47.10000, 8.25000". Without either the location is undefined.
 */
export function projectPrefill(climb?: WorkoutSet, place?: Place, grade?: GradeField): ProjectPrefill {
  const point = place?.coordinates && [place.coordinates.latitude, place.coordinates.longitude]
  return {
    label: climb?.label,
    notes: climb?.notes,
    externalUrl: climb?.externalUrl,
    grade: climb && grade && parseScaleValue(grade.family, climbingFieldValue(climb.values, grade.fieldCode)),
    location: place?.label || point?.map((degrees) => degrees.toFixed(5)).join(', '),
  }
}

/** The projects that a log can link its climbs to; nothing where the app offers none. */
export function useLogProjects(inputs: Readonly<ClimbingLogInputs>) {
  // Checked before anything else is set up, so callers have to expect undefined and do without
  // projects.
  const service = inject(exerciseProjects, null)
  if (!service) return undefined
  const formatting = useExerciseFormatting()
  const presenter = shallowRef<ClimbingProjects>()
  const created = shallowRef<readonly OfferedProject[]>([])
  const state = reactive({ loading: false, failed: false })

  const known = computed((): OfferedProject[] => {
    const read = presenter.value?.projects ?? []
    // Once a read brings a created project along, the read one is shown and the local copy left
    // out, so the same project does not appear twice.
    return [...read, ...created.value.filter((own) => !read.some(({ projectId }) => projectId === own.projectId))]
  })

  const load = async (): Promise<void> => {
    // A second call during a read does nothing. A later one clears the failure first, so a retry
    // starts without the old message.
    if (state.loading) return
    Object.assign(state, { loading: true, failed: false })
    try {
      const { input, projects } = await service.read(inputs.exercise.exerciseCode)
      // Replaced only when the read succeeds, so a failed reload leaves the earlier projects in
      // place.
      presenter.value = new ClimbingProjects(input, projects, inputs.now, formatting)
    } catch {
      state.failed = true
    } finally {
      state.loading = false
    }
  }

  const change: ChangeProject = async (command) => {
    // If this fails, the error reaches the caller and nothing is added to the list.
    const answer = await service.change(command)
    // A project that was made without an answer is saved again as an update.
    if (!('label' in command)) return answer
    const { label = null, grade = null, location = null } = command
    const project = {
      projectId: answer.projectId,
      name: label ?? inputs.text('exercise.climbing.unnamedProject'),
      label,
      grade: presenter.value?.grades.find(({ value }) => value === grade)?.label ?? null,
      gradeValue: grade,
      location,
      status: ExerciseProjectStatus.Active,
    }
    // A shallowRef notices only a new array, so pushing onto the old one would not update the
    // offered projects.
    created.value = [...created.value, project]
    return answer
  }

  return {
    formatting,
    state,
    grades: computed(() => presenter.value?.grades),
    offered: computed(() => known.value.filter(({ status }) => status === ExerciseProjectStatus.Active)),
    // Searches all known projects, not only the active ones, so a climb keeps the label of a
    // project that is no longer offered.
    labelOf: ({ project }: WorkoutSet) => known.value.find(({ projectId }) => projectId === project?.projectId)?.label,
    load,
    change,
  }
}

export type LogProjects = NonNullable<ReturnType<typeof useLogProjects>>
