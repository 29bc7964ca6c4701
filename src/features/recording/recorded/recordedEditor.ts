import { shallowReactive } from 'vue'
import type { RecordedEditResult } from '@/contract/reads/recordedEdits'
import { Latest } from '@/foundation/async/latest'
import { isRefusal, refusalReason } from '@/foundation/async/refusal'
import { RequestIds } from '@/foundation/async/requestIds'

export type RecordId = number | string

/** Followed by the page that shows the record: a save can give it another id. */
export interface RecordLocation {
  readonly from: RecordId
  readonly to: RecordId
}

export interface RecordedEditCommand<Edit> {
  readonly recordId: number
  /** Kept while the same edit is tried again, so that the server applies it once. */
  readonly mutationId: string
  /** The draft's, so that an edit is refused that would change another food or set than the one it was made for. */
  readonly expectedVersion?: string | undefined
  readonly edit: Edit
}

interface EditDraft {
  readonly recordId: number
  readonly version?: string | undefined
}

export interface RecordedEditPort<Draft, Edit, Details extends unknown[]> {
  load: (recordId: RecordId, ...details: Details) => Promise<Draft>
  save: (command: RecordedEditCommand<Edit>) => Promise<RecordedEditResult>
  undo: (activityId: RecordId) => Promise<unknown>
}

export interface RecordedEditorState<Draft> {
  open: boolean
  loading: boolean
  saving: boolean
  failed: boolean
  /** Why the last save failed. */
  rejection: string | null
  /** The last save was neither confirmed nor refused, so the record may no longer be as the draft has it. */
  unconfirmed: boolean
  draft: Draft | null
  /** Stands until it is undone, dismissed or replaced. */
  saved: (RecordedEditResult & { readonly name: string }) | null
  /** Why the undo can't succeed, so that it is no longer offered. */
  undoRefusal: string | null
  recordLocation: RecordLocation | null
}

/** Changes an entry that is already recorded: loads its draft, saves the edit, and offers to undo it. */
export class RecordedEditor<Draft extends EditDraft, Edit, Details extends unknown[] = []> {
  readonly state: RecordedEditorState<Draft> = shallowReactive<RecordedEditorState<Draft>>({
    open: false,
    loading: false,
    saving: false,
    failed: false,
    rejection: null,
    unconfirmed: false,
    draft: null,
    saved: null,
    undoRefusal: null,
    recordLocation: null,
  })
  private readonly loads = new Latest()
  private details: Details | null = null
  private readonly requestIds = new RequestIds()

  constructor(private readonly port: RecordedEditPort<Draft, Edit, Details>) {}

  async open(recordId: RecordId, ...details: Details): Promise<void> {
    if (this.state.saving) return
    this.loads.cancel()
    this.details = details
    this.requestIds.forget()
    this.state.open = true
    this.state.failed = false
    this.state.rejection = null
    this.state.unconfirmed = false
    this.state.draft = null
    await this.load(recordId, details)
  }

  close(): void {
    if (this.state.saving) return
    this.loads.cancel()
    this.state.loading = false
    this.state.failed = false
    this.end()
  }

  /**
   * The form stays as it was sent. After an edit that may have arrived, only the same one can follow: another was made
   * for a record that may be gone, and would add the same foods and sets again.
   */
  get holds(): boolean {
    return this.state.saving || this.state.unconfirmed
  }

  /** The receipt speaks of the record by its `name`. */
  async save(edit: Edit, name = ''): Promise<void> {
    const { state } = this
    if (state.saving || state.loading || !state.draft) return
    if (state.unconfirmed && !this.requestIds.isLast(edit)) return
    const { recordId, version: expectedVersion } = state.draft
    const command = { recordId, mutationId: this.requestIds.idFor(edit), expectedVersion, edit }
    await this.write(async () => {
      state.rejection = null
      try {
        const saved = await this.port.save(command)
        state.unconfirmed = false
        state.saved = { ...saved, name }
        state.undoRefusal = null
        state.recordLocation = { from: command.recordId, to: saved.recordId }
        this.end()
      } catch (error) {
        state.rejection = error instanceof Error ? error.message : null
        state.unconfirmed = !isRefusal(error)
        throw error
      }
    })
  }

  /** Another recording has given the edited record a new id. */
  async relocate(recordId: number): Promise<void> {
    const { state, details } = this
    if (!state.draft || !details) return
    state.recordLocation = { from: state.draft.recordId, to: recordId }
    state.draft = { ...state.draft, recordId }
    state.saved = null
    state.failed = false
    this.requestIds.forget()
    await this.load(recordId, details)
  }

  dismissReceipt(): void {
    this.state.saved = null
  }

  async undo(): Promise<void> {
    const { state } = this
    const { saved } = state
    if (state.saving || !saved) return
    await this.write(async () => {
      try {
        await this.port.undo(saved.activityId)
      } catch (error) {
        state.undoRefusal = isRefusal(error) ? (refusalReason(error) ?? '') : null
        throw error
      }
      if (state.recordLocation) {
        const { from, to } = state.recordLocation
        state.recordLocation = { from: to, to: from }
      }
      state.saved = null
    })
  }

  private end(): void {
    this.state.open = false
    this.state.draft = null
  }

  private async load(recordId: RecordId, details: Details): Promise<void> {
    const { state } = this
    const ticket = this.loads.take()
    state.loading = true
    const draft = await this.port.load(recordId, ...details).catch(() => null)
    if (!ticket.current) return
    state.draft = draft
    state.failed = draft === null
    state.loading = false
  }

  private async write(work: () => Promise<void>): Promise<void> {
    this.state.saving = true
    this.state.failed = false
    try {
      await work()
    } catch {
      this.state.failed = true
    } finally {
      this.state.saving = false
    }
  }
}

export const createRecordedEditor = <Draft extends EditDraft, Edit, Details extends unknown[]>(
  port: RecordedEditPort<Draft, Edit, Details>,
): RecordedEditor<Draft, Edit, Details> => new RecordedEditor(port)
