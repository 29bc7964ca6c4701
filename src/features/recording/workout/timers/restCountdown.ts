import { restReference } from '@/contract/workouts/workoutRest'
import type { WorkoutRest, WorkoutSession } from '@/contract/workouts/workoutSession'
import type { GuidedCue } from '@/foundation/timing/guidedCuePlayer'

export const longestRestSeconds = 3600
const tickingSeconds = 3

/** The session's rest with a new end, still following the same set. */
export function restEndingIn(session: WorkoutSession, seconds: number | null, now: number): WorkoutRest | null {
  if (seconds === null) return null
  return { ...session.rest, endsAt: new Date(restReference(session, now) + seconds * 1000).toISOString() }
}

/** Ticks through the last seconds of a rest. A rest that ran out unseen ends silently. */
export class RestCountdownCue {
  private deadline: string | null = null
  private remaining = 0
  private ended = true

  constructor(private readonly cue: (cue: GuidedCue) => void) {}

  update(deadline: string | null, remaining: number): void {
    const before = this.remaining
    const isWatched = deadline !== null && deadline === this.deadline
    if (isWatched && this.ended) return
    this.deadline = deadline
    this.remaining = remaining
    this.ended = remaining <= 0
    if (!isWatched || remaining >= before) return
    if (!this.ended && remaining <= tickingSeconds) this.cue('tick')
    if (this.ended && before <= tickingSeconds) this.cue('restOver')
  }
}
