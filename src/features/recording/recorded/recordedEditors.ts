import { inject, type InjectionKey, shallowReactive } from 'vue'
import type { ExerciseEditCommand, SessionEditCommand } from '@/contract/exercises/exerciseRecords'
import type { ExerciseEditDraft, MealEditDraft, SessionEditDraft } from '@/contract/reads/recordedEdits'
import type { MealEdit } from '@/contract/records/nutritionLog'
import { createRecordedEditor, RecordedEditor, type RecordedEditPort, type RecordId } from './recordedEditor'

type ExerciseEdit = ExerciseEditCommand['edit']
type SessionEdit = SessionEditCommand['edit']

export type RecordedExerciseEditor = RecordedEditor<ExerciseEditDraft, ExerciseEdit, [instanceId: RecordId]>
export type RecordedMealEditor = RecordedEditor<MealEditDraft, MealEdit>

/** Edits a whole session, or only its name. */
export class RecordedSessionEditController extends RecordedEditor<SessionEditDraft, SessionEdit, [rename?: boolean]> {
  readonly mode = shallowReactive({ rename: false })

  override open(recordId: RecordId, rename = false): Promise<void> {
    if (!this.state.saving) this.mode.rename = rename
    return super.open(recordId, rename)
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
