import { shallowReactive } from 'vue'
import { z } from 'zod'
import { type GuidedSessionRequest, GuidedSessionRequestSchema } from '@/contract/workouts/guidedSession'
import { GuidedSessionError } from '@/contract/workouts/refusals'
import type { StorageSource } from '@/foundation/storage/deviceStorage'
import { type StoredValue, storedValue } from '@/foundation/storage/storedValue'

export type SaveGuidedSession = (request: GuidedSessionRequest) => Promise<object>
export type SaveFailure = 'rejected' | 'uncertain'

type DraftState =
  | { readonly kind: 'empty' }
  | { readonly kind: 'review'; readonly request: GuidedSessionRequest; readonly errorCode?: 'invalid' | 'rejected' }
  | { readonly kind: 'submitting' | 'uncertain'; readonly request: GuidedSessionRequest }
  | { readonly kind: 'saved'; readonly request: GuidedSessionRequest; readonly acknowledgement: object }

const StoredDraftSchema = z.object({ draft: GuidedSessionRequestSchema, locked: z.boolean() })

/**
 * A finished session until its save is confirmed; it outlives the app’s end. Once it may have reached the server it is
 * locked, and goes out again unchanged and under the same id.
 */
export class GuidedSessionDraft {
  state: DraftState = { kind: 'empty' }
  private readonly stored: StoredValue<z.infer<typeof StoredDraftSchema>>

  constructor(
    private readonly save: SaveGuidedSession,
    storageKey: string,
    storage: StorageSource,
  ) {
    this.stored = storedValue(storageKey, StoredDraftSchema, storage)
    return shallowReactive(this)
  }

  get request(): GuidedSessionRequest | undefined {
    return this.state.kind === 'empty' ? undefined : this.state.request
  }
  get acknowledgement(): object | undefined {
    return this.state.kind === 'saved' ? this.state.acknowledgement : undefined
  }
  get busy(): boolean {
    return this.state.kind === 'submitting'
  }
  get locked(): boolean {
    return this.state.kind !== 'empty' && this.state.kind !== 'review'
  }
  get invalid(): boolean {
    return this.state.kind === 'review' && this.state.errorCode === 'invalid'
  }
  get failure(): SaveFailure | undefined {
    if (this.state.kind === 'uncertain') return 'uncertain'
    return this.state.kind === 'review' && this.state.errorCode === 'rejected' ? 'rejected' : undefined
  }

  open(request: GuidedSessionRequest): void {
    this.keep({ kind: 'review', request })
  }

  change(request: GuidedSessionRequest): void {
    if (this.state.kind === 'review') this.open({ ...request, sessionId: this.state.request.sessionId })
  }

  async confirm(): Promise<boolean> {
    const { state } = this
    if (state.kind !== 'review' && state.kind !== 'uncertain') return false
    const { data: request } = GuidedSessionRequestSchema.safeParse(state.request)
    if (!request) {
      this.state = { kind: 'review', request: state.request, errorCode: 'invalid' }
      return false
    }
    this.keep({ kind: 'submitting', request })
    try {
      this.state = { kind: 'saved', request, acknowledgement: await this.save(request) }
      this.stored.remove()
      return true
    } catch (error) {
      const isRefused = error instanceof GuidedSessionError
      this.keep(isRefused ? { kind: 'review', request, errorCode: 'rejected' } : { kind: 'uncertain', request })
      return false
    }
  }

  restore(code: string): boolean {
    const kept = this.stored.read()
    if (kept?.draft.exerciseCode !== code) return false
    this.state = { kind: kept.locked ? 'uncertain' : 'review', request: kept.draft }
    return true
  }

  discard(): void {
    if (this.busy) return
    this.stored.remove()
    this.state = { kind: 'empty' }
  }

  private keep(state: Exclude<DraftState, { kind: 'empty' }>): void {
    this.state = state
    this.stored.write({ draft: state.request, locked: this.locked })
  }
}
