/*
 * Loads who can see one recording and saves a change to it, with progress and errors kept in
 * `state` for the view. `save` needs a loaded context, since it sends that context's revision as
 * the expected one, and it ends by calling `load` to read the result back. Failures become message
 * keys in `state.error` instead of being thrown.
 */
import { shallowReactive } from 'vue'
import type { RecordingVisibility } from '@/contract/social/social'
import type { SocialReadRequest } from '@/contract/social/socialReadRequest'
import type { SocialReadResponse } from '@/contract/social/socialReads'
import { Latest } from '@/foundation/async/latest'
import { RequestIds } from '@/foundation/async/requestIds'
import type { MessageKey } from '@/messages/messageKey'
import { socialErrorKey } from '../host/socialErrorKey'
import type { SocialPort } from '../host/socialHost'

/** A saved record, or the exercises of a workout that is still going on. */
export type VisibilitySubject = Extract<SocialReadRequest, { op: 'recording_visibility' }>['subject']

interface VisibilityState {
  /**
   * Null until the first successful load and again after `dispose`. A failed load leaves the
   * earlier context standing.
   */
  context: Extract<SocialReadResponse, { kind: 'recording_visibility' }> | null
  loading: boolean
  saving: boolean
  error: MessageKey | ''
}

/** Reads and changes who can see one recording. */
export class RecordingVisibilityController {
  readonly state = shallowReactive<VisibilityState>({ context: null, loading: false, saving: false, error: '' })
  private readonly reads = new Latest()
  private readonly requestIds = new RequestIds()

  constructor(
    private readonly port: SocialPort,
    private readonly subject: VisibilitySubject,
  ) {}

  async load(): Promise<void> {
    const { state, subject } = this
    const ticket = this.reads.take()
    Object.assign(state, { loading: true, error: '' })
    try {
      const answer = await this.port.read({ op: 'recording_visibility', subject }, ticket.signal)
      if (answer.kind !== 'recording_visibility') throw new Error('Recording visibility unavailable.')
      if (ticket.current) state.context = answer
    } catch (error) {
      if (ticket.current) state.error = socialErrorKey(error)
    } finally {
      if (ticket.current) state.loading = false
    }
  }

  /** True once it is saved and has been read back. */
  async save(visibility: RecordingVisibility): Promise<boolean> {
    const { state, subject } = this
    // A workout that is still going on has no `recordId`, so this refuses it, as it does a save
    // during a load or another save.
    if (!state.context || !('recordId' in subject) || state.loading || state.saving) return false
    const ticket = this.reads.join()
    const change = { recordId: subject.recordId, visibility, expectedRevision: state.context.revision }
    Object.assign(state, { saving: true, error: '' })
    try {
      await this.port.command({ op: 'recording_visibility', ...change, idempotencyKey: this.requestIds.idFor(change) })
      if (!ticket.current) return false
      // The change has been accepted, so its key is spent. After a failure the key stays, and the
      // same change at the same revision is sent under it again.
      this.requestIds.forget()
      await this.load()
      // `load` catches its own errors, so `state.error` is the only sign of a failed reading back.
      // False can therefore also mean saved but not read again.
      return !state.error
    } catch (error) {
      if (ticket.current) state.error = socialErrorKey(error)
      return false
    } finally {
      // Needs no ticket check: `saving` lets only one save run at a time, so this cannot end
      // another one's.
      state.saving = false
    }
  }

  dispose(): void {
    this.reads.dispose()
    this.state.context = null
  }
}
