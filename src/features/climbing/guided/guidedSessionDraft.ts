import { shallowReactive } from 'vue'
import { z } from 'zod'
import {
  type GuidedPlanLink,
  GuidedPlanLinkSchema,
  type GuidedSessionRequest,
  GuidedSessionRequestSchema,
  type GuidedSessionSubmission,
} from '@/contract/workouts/guidedSession'
import { GuidedSessionError } from '@/contract/workouts/refusals'
import { isRefusal } from '@/foundation/async/refusal'
import type { StorageSource } from '@/foundation/storage/deviceStorage'
import { type StoredValue, storedValue } from '@/foundation/storage/storedValue'

export type SaveGuidedSession = (request: GuidedSessionRequest, plan?: GuidedPlanLink) => Promise<object>
export type SaveFailure = 'rejected' | 'uncertain'

type DraftState =
  | { readonly kind: 'empty' }
  | { readonly kind: 'review'; readonly request: GuidedSessionRequest; readonly errorCode?: 'invalid' | 'rejected' }
  | { readonly kind: 'submitting' | 'uncertain'; readonly request: GuidedSessionRequest }
  | { readonly kind: 'saved'; readonly request: GuidedSessionRequest; readonly acknowledgement: object }

const StoredDraftSchema = z.object({
  draft: GuidedSessionRequestSchema,
  locked: z.boolean(),
  /** For when the app sends it without the page that knows its plan. */
  plan: GuidedPlanLinkSchema.optional(),
  /** The person chose to discard it when it may have arrived already: only they send it again. */
  left: z.boolean().optional(),
})
type StoredDraft = z.infer<typeof StoredDraftSchema>

const isWaiting = ({ locked, left }: StoredDraft) => locked && !left

/**
 * A finished session until its save is confirmed; it outlives the app’s end. Once it may have reached the server it is
 * locked, and goes out again unchanged and under the same id.
 */
export class GuidedSessionDraft {
  state: DraftState = { kind: 'empty' }
  private readonly stored: StoredValue<StoredDraft>

  constructor(
    private readonly save: SaveGuidedSession,
    private readonly storageKey: string,
    private readonly storage: StorageSource,
    private readonly planOf: (request: GuidedSessionRequest) => GuidedPlanLink | undefined = () => undefined,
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
    const plan = this.kept?.plan ?? this.planOf(request)
    this.keep({ kind: 'submitting', request }, plan)
    try {
      this.state = { kind: 'saved', request, acknowledgement: await this.save(request, plan) }
      this.forget()
      return true
    } catch (error) {
      const isRefused = error instanceof GuidedSessionError
      if (isRefused) this.keep({ kind: 'review', request, errorCode: 'rejected' })
      else this.keep({ kind: 'uncertain', request }, plan)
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
    this.forget()
    this.state = { kind: 'empty' }
  }

  /** The person has discarded it before: nothing but their own tap sends it again. */
  get isLeft(): boolean {
    return this.kept?.left === true
  }

  /** For a session that is locked. */
  leave(): void {
    const { kept } = this
    if (kept) this.stored.write({ ...kept, left: true })
  }

  /** Another window may have stored a session of its own. */
  private get kept(): StoredDraft | undefined {
    const kept = this.stored.read()
    return kept?.draft.sessionId === this.request?.sessionId ? kept : undefined
  }

  private forget(): void {
    if (this.kept) this.stored.remove()
  }

  private keep(state: Exclude<DraftState, { kind: 'empty' }>, plan?: GuidedPlanLink): void {
    this.state = state
    const others = this.kept ? undefined : this.stored.read()
    if (others && isWaiting(others)) {
      // Under a key of its own it is still sent with the next connection.
      storedValue(`${this.storageKey}:${others.draft.sessionId}`, StoredDraftSchema, this.storage).write(others)
    }
    this.stored.write({ draft: state.request, locked: this.locked, plan })
  }
}

/** Sends a session that may not have reached the server before the app was closed. Never fails. */
export async function sendKeptSession(
  storageKey: string,
  save: (submission: GuidedSessionSubmission) => Promise<unknown>,
): Promise<void> {
  const stored = storedValue(storageKey, StoredDraftSchema)
  const kept = stored.read()
  if (!kept || !isWaiting(kept)) return
  const { draft: request, plan } = kept
  /** Its own page may be open, and have saved it or shown it to the person meanwhile. */
  const current = () => {
    const now = stored.read()
    return now?.draft.sessionId === request.sessionId ? now : undefined
  }
  const stillWaits = () => {
    const now = current()
    return now !== undefined && isWaiting(now)
  }
  try {
    await save({ request, plan }).catch((error: unknown) => {
      // A plan that has changed meanwhile must not cost the session.
      if (!plan || !isRefusal(error) || !stillWaits()) throw error
      return save({ request })
    })
    if (current()) stored.remove()
  } catch (error) {
    // Refused, it waits for the person to correct it; without an answer, for the next connection.
    if (isRefusal(error) && stillWaits()) stored.write({ draft: request, locked: false })
  }
}
