/*
 * Keeps two reads side by side: the page's insights, which the inherited loader fetches through
 * `load`, and a single workout in a loader of its own. Opening a workout clears the former one,
 * stores the id and then reloads; that order matters, because the loader's callback takes the id
 * from the field. Disposal has to reach both loaders.
 */
import type { EnduranceActivityDetail } from '@/contract/endurance/activities'
import type { MovementProgress } from '@/contract/reads/movementProgress'
import { InsightsLoader } from '@/foundation/async/insightsLoader'
import { Loader } from '@/foundation/async/loader'

export interface MovementInsightsPorts {
  load(weeks: number): Promise<MovementProgress>
  workout(instanceId: number): Promise<EnduranceActivityDetail>
}

/** The movement page's read, and the one endurance workout that is open on it. */
export class MovementInsightsStore extends InsightsLoader<MovementProgress> {
  private instanceId = 0
  private readonly opened = new Loader(() => this.ports.workout(this.instanceId))

  constructor(readonly ports: MovementInsightsPorts) {
    super(ports.load)
  }

  get workout(): EnduranceActivityDetail | null {
    return this.opened.data ?? null
  }

  get workoutLoading(): boolean {
    return this.opened.loading
  }

  get workoutFailed(): boolean {
    return this.opened.failed
  }

  async openWorkout(instanceId: number): Promise<void> {
    if (!this.active) return
    // Without this the getter could go on giving the former workout while the next one loads.
    this.closeWorkout()
    this.instanceId = instanceId
    await this.opened.reload()
  }

  closeWorkout(): void {
    this.opened.set(undefined)
  }

  override dispose(): void {
    super.dispose()
    this.opened.dispose()
  }
}
