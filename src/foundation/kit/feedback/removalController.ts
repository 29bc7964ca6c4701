import { shallowReactive } from 'vue'

/** How long a removal can be taken back, and how long a delayed one waits before it asks. */
export const undoOfferMilliseconds = 8000

export interface RemovalPlan {
  readonly reversible: boolean
}

export interface RemovalGateway<Target, Plan extends RemovalPlan> {
  plan(target: Target): Promise<Plan>
  remove(target: Target): Promise<unknown>
  describeFailure?(error: unknown): string | null | undefined
}

export interface PendingRemoval<Target, Plan extends RemovalPlan> {
  readonly target: Target
  readonly plan: Plan
  /** What the person sees named in the confirmation. */
  readonly subject: string
}

export interface RemovalState<Target, Plan extends RemovalPlan> {
  pending: PendingRemoval<Target, Plan> | null
  undoWindow: { readonly target: Target; readonly subject: string } | null
  canUndo: boolean
  busy: boolean
  failure: { readonly detail: string | null } | null
}

/** Whole records and recorded exercises are always confirmed, even when they could be restored. */
export function removalNeedsConfirmation(target: { readonly kind: string }): boolean {
  return target.kind === 'record' || target.kind === 'exercise'
}

/** Removes at once what can be restored, and holds everything else until the person confirms it. */
export class RemovalController<Target, Plan extends RemovalPlan = RemovalPlan> {
  readonly state: RemovalState<Target, Plan> = shallowReactive<RemovalState<Target, Plan>>({
    pending: null,
    undoWindow: null,
    canUndo: false,
    busy: false,
    failure: null,
  })
  private closeWindow: (() => void) | undefined

  constructor(
    private readonly gateway: RemovalGateway<Target, Plan>,
    private readonly confirmTarget: (target: Target) => boolean = () => false,
  ) {}

  /** True when the target was removed or now waits for confirmation, false when there is no plan for it. */
  async request(target: Target, subject: string): Promise<boolean> {
    this.state.failure = null
    this.state.busy = true
    let plan: Plan | undefined
    try {
      plan = await this.gateway.plan(target)
      if (!plan.reversible || this.confirmTarget(target)) this.state.pending = { target, plan, subject }
      else await this.gateway.remove(target)
      return true
    } catch (error) {
      this.fail(error)
      if (!plan) return false
      // The dialog opens with the failure in it, so that the person can try again.
      this.state.pending = { target, plan, subject }
      return true
    } finally {
      this.state.busy = false
    }
  }

  /** The same after an undo window; false when undone, or while another removal is under way. */
  async requestSoon(target: Target, subject: string, delay = undoOfferMilliseconds): Promise<boolean> {
    if (this.state.busy || this.state.pending) return false
    this.state.undoWindow = { target, subject }
    this.state.canUndo = true
    this.state.busy = true
    this.state.failure = null
    const undone = await new Promise<boolean>((resolve) => {
      const end = (undo: boolean) => {
        clearTimeout(timer)
        this.closeWindow = undefined
        this.state.canUndo = false
        if (undo) {
          this.state.undoWindow = null
          this.state.busy = false
        }
        resolve(undo)
      }
      const timer = setTimeout(() => end(false), delay)
      this.closeWindow = () => end(true)
    })
    if (undone) return false
    try {
      return await this.request(target, subject)
    } finally {
      this.state.undoWindow = null
    }
  }

  undo(): void {
    this.closeWindow?.()
  }

  async confirm(): Promise<void> {
    const pending = this.state.pending
    if (!pending || this.state.busy) return
    this.state.busy = true
    this.state.failure = null
    this.state.pending = null
    try {
      await this.gateway.remove(pending.target)
    } catch (error) {
      this.fail(error)
      this.state.pending = pending
    } finally {
      this.state.busy = false
    }
  }

  cancel(): void {
    this.state.pending = null
    this.state.failure = null
  }

  private fail(error: unknown): void {
    this.state.failure = { detail: this.gateway.describeFailure?.(error) ?? null }
  }
}
