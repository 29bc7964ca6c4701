import { inject, type InjectionKey, shallowReactive } from 'vue'
import type { ExerciseEditCommand, SessionEditCommand } from '@/contract/exercises/exerciseRecords'
import type { ExerciseEditDraft, MealEditDraft, SessionEditDraft } from '@/contract/reads/recordedEdits'
import type { MealEdit } from '@/contract/records/nutritionLog'
import { jsonEqual } from '@/foundation/storage/json'
import { createRecordedEditor, RecordedEditor, type RecordedEditPort, type RecordId } from './recordedEditor'

type ExerciseEdit = ExerciseEditCommand['edit']
type SessionEdit = SessionEditCommand['edit']

export type RecordedExerciseEditor = RecordedEditor<ExerciseEditDraft, ExerciseEdit, [instanceId: RecordId]>
export type RecordedMealEditor = RecordedEditor<MealEditDraft, MealEdit>

/** Title and duration are left out: an added exercise changes them, and the form follows. */
const isContinued = (before: SessionEditDraft, now: SessionEditDraft) =>
  jsonEqual([now.occurredAt, now.sessionNotes ?? null], [before.occurredAt, before.sessionNotes ?? null]) &&
  now.exercises.every((exercise) => {
    const { recordId, instanceId } = exercise
    const known = before.exercises.find((each) => each.instanceId === instanceId)
    return !known || jsonEqual({ ...known, recordId }, exercise)
  })

/** Edits a whole session, or only its name. */
export class RecordedSessionEditController extends RecordedEditor<SessionEditDraft, SessionEdit, [rename?: boolean]> {
  readonly mode = shallowReactive({ rename: false })

  override open(recordId: RecordId, rename = false): Promise<void> {
    if (!this.state.saving) this.mode.rename = rename
    return super.open(recordId, rename)
  }

  /**
   * The form keeps what was typed when an exercise is added from within it, and that belongs to the draft it began with.
   * If the rest has changed elsewhere meanwhile, the save is to be refused as it would have been without the addition.
   */
  override async relocate(recordId: number): Promise<void> {
    const before = this.state.draft
    await super.relocate(recordId)
    const { draft } = this.state
    if (before && draft && !isContinued(before, draft)) this.state.draft = { ...draft, version: before.version }
  }
}
export type RecordedSessionEditor = RecordedSessionEditController

export const createRecordedExerciseEditor = (
  port: RecordedEditPort<ExerciseEditDraft, ExerciseEdit, [instanceId: RecordId]>,
): RecordedExerciseEditor => createRecordedEditor(port)

export const createRecordedSessionEditor = (
  port: RecordedEditPort<SessionEditDraft, SessionEdit, [rename?: boolean]>,
): RecordedSessionEditor => new RecordedSessionEditController(port)

export const createRecordedMealEditor = (port: RecordedEditPort<MealEditDraft, MealEdit, []>): RecordedMealEditor =>
  createRecordedEditor(port)

export const RecordedExerciseEditor: InjectionKey<RecordedExerciseEditor> = Symbol('RecordedExerciseEditor')
export const RecordedSessionEditor: InjectionKey<RecordedSessionEditor> = Symbol('RecordedSessionEditor')
export const RecordedMealEditor: InjectionKey<RecordedMealEditor> = Symbol('RecordedMealEditor')

/** Without an editor the callers hide their edit actions. */
export const useRecordedExerciseEditor = (): RecordedExerciseEditor | null => inject(RecordedExerciseEditor, null)
export const useRecordedSessionEditor = (): RecordedSessionEditor | null => inject(RecordedSessionEditor, null)
export const useRecordedMealEditor = (): RecordedMealEditor | null => inject(RecordedMealEditor, null)
