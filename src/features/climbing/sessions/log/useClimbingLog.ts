/*
 * Connects the climbs of one exercise to the screen that edits them. The climbs are read from the
 * inputs and each change is sent to the owner, who has to write it back into the inputs before the
 * next one can build on it; the only state held directly here is the selected key. Edits of one
 * climb go through change, which also moves the selection and asks for a rest. Changes to the list
 * go through replaceAll, which enforces the limit and asks for no rest.
 */
import { computed, ref } from 'vue'
import type { ScaleFamily } from '@/contract/exercises/exerciseDefinition'
import type { EntryKind } from '@/contract/exercises/exerciseFields'
import type { WorkoutExercise, WorkoutSet } from '@/contract/workouts/workoutSession'
import type { FormValues, RecordingField } from '@/features/recording/fields/recordingForm'
import { textForCode, type TextFunction } from '@/foundation/formatting/textFunction'
import { dropRestOfDoubleTap } from '@/foundation/kit/dialogs/doubleTap'
import { useListEditor } from '@/foundation/kit/forms/useListEditor'
import { climbingOutcomeValues, entryScopedFields } from '../climbingEntry'
import { climbPlanProgress, climbTarget, isClimbDone, type Planned } from '../climbPlan'
import {
  attemptChange,
  changeClimb,
  type ClimbChange,
  climbFormTexts,
  gradeFieldOf,
  type LinkedProject,
  mostClimbs,
  newClimb,
  shownClimbValues,
  typedClimbValues,
  withProject,
} from './climbChanges'

export interface ClimbingLogInputs {
  exercise: WorkoutExercise
  definition: { readonly entryKind: EntryKind; readonly fields: readonly RecordingField[] }
  origin?: Planned
  scales?: readonly ScaleFamily[]
  now: number
  disabled?: boolean
  text: TextFunction
}

interface ClimbingLogOwner {
  /**
   * Immediate is true for changes to the list, such as adding, removing or linking, and false for
   * edits within a climb.
   */
  update(exercise: WorkoutExercise, immediate: boolean): void
  /**
   * Called with undefined when a rest is due but no length is known for it.
   */
  rest(seconds: number | undefined): void
}

/** All that can be done to the climbs of one exercise. It keeps none of them: every change goes to the owner. */
export function useClimbingLog(inputs: Readonly<ClimbingLogInputs>, owner: ClimbingLogOwner) {
  const sets = computed(() => inputs.exercise.sets)
  const fields = computed(() =>
    entryScopedFields(inputs.definition.fields).map((field) => ({
      ...field,
      label: textForCode(inputs.text, `exercise.fieldNames.${field.fieldCode}`) ?? field.label,
    })),
  )
  const grade = computed(() => gradeFieldOf(fields.value, inputs.scales))
  const progress = computed(() => climbPlanProgress(sets.value, inputs.origin))
  const isFull = computed(() => sets.value.length >= mostClimbs)

  const selectedKey = ref<string>()
  const climbOf = (wanted: string | null | undefined) => sets.value.find(({ key }) => key === wanted)
  // The chosen climb comes first, then the one that the plan has next, then the last. A key whose
  // climb has been removed matches nothing and falls through; an empty list gives undefined.
  const current = computed(() => climbOf(selectedKey.value) ?? climbOf(progress.value.nextKey) ?? sets.value.at(-1))
  const textsOf = (climb: WorkoutSet) => climbFormTexts(shownClimbValues(climb, inputs.origin), grade.value)

  // Adding, undoing and linking all pass here, so none of them can go beyond the limit.
  function replaceAll(changed: WorkoutSet[]): void {
    // A list that is already too long may still be edited or shortened, but not grown: from 120
    // climbs, 120 and 119 pass and 121 does not.
    const overfills = changed.length > Math.max(mostClimbs, sets.value.length)
    // Once a climb is gone, the second half of a double tap could land on another one and remove
    // that too.
    if (changed.length !== sets.value.length) dropRestOfDoubleTap()
    if (!inputs.disabled && !overfills) owner.update({ ...inputs.exercise, sets: changed }, true)
  }
  const list = useListEditor(() => sets.value, replaceAll)

  function change(climb: WorkoutSet | undefined, wanted: ClimbChange): void {
    if (!climb || inputs.disabled) return
    const result = changeClimb(sets.value, climb, wanted, inputs.origin, inputs.now)
    // A change that does not move on leaves the selection as it was.
    selectedKey.value = result.selectedKey ?? selectedKey.value
    owner.update({ ...inputs.exercise, sets: result.sets }, false)
    if (result.rest) owner.rest(result.rest.seconds)
  }
  const edit = (climb: WorkoutSet, patch: Partial<WorkoutSet>) => change(climb, { patch })
  const type = (climb: WorkoutSet, texts: FormValues) =>
    edit(climb, { values: typedClimbValues(climb, fields.value, texts) })

  // A climb whose key is in the list is replaced in place, any other is added. If the limit
  // refuses it, the selected key matches no climb and current falls back to another.
  function put(climb: WorkoutSet): void {
    selectedKey.value = climb.key
    if (climbOf(climb.key)) replaceAll(sets.value.map((set) => (set.key === climb.key ? climb : set)))
    else list.add(climb)
  }

  /** Without a target the project goes to the climb that has it already, to the blank current one or to a new one. */
  function link(project: LinkedProject, target: WorkoutSet | undefined): void {
    const linked = sets.value.find((set) => set.project?.projectId === project.projectId)
    if (linked && !target) {
      selectedKey.value = linked.key
      return
    }
    const open = current.value
    // A climb that holds only a grade can still be blank. A planned one never is, so a project
    // does not take the place of a target.
    const isBlank = open && !open.completedAt && !open.project && !climbTarget(open, inputs.origin)
    // A new climb for a project takes no grade from the one before, since that grade belongs to
    // another climb.
    put(withProject(target ?? (isBlank ? open : newClimb()), project, grade.value))
  }

  return {
    fields,
    grade,
    progress,
    isFull,
    selectedKey,
    current,
    removal: list.removal,
    climbOf,
    textsOf,
    edit,
    type,
    link,
    remove: list.remove,
    // The grade comes from the last climb of the list, whichever one is selected.
    add: () => put(newClimb(sets.value.at(-1), grade.value)),
    markSent(climb: WorkoutSet, sent: boolean): void {
      dropRestOfDoubleTap()
      // Starting from the shown values keeps the planned attempts out: a send on an untried climb
      // counts 1 attempt, not the target.
      edit(climb, { values: climbingOutcomeValues(shownClimbValues(climb, inputs.origin), sent) })
    },
    attempt(sent: boolean): void {
      const climb = current.value
      // A climb that is done takes no more attempts, so further taps neither count nor start a
      // rest.
      if (climb && !isClimbDone(climb, inputs.origin)) change(climb, attemptChange(climb, sent, inputs.origin))
    },
    moveOn: () =>
      change(current.value, {
        patch: { finishedAt: new Date(inputs.now).toISOString() },
        restSeconds: inputs.origin?.prescription?.restSeconds,
      }),
  }
}
