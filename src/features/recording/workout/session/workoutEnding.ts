import type { WorkoutSessionAppCommand } from '@/contract/workouts/workoutCommand'

type FinishCommand = Extract<WorkoutSessionAppCommand, { action: 'finish' }>

/** What the person said when they finished the workout. */
export interface AskedFinish extends Pick<FinishCommand, 'action' | 'detachPlan' | 'endurance' | 'visibility'> {
  /** By the server's clock. */
  readonly at: string
  /** The exercises that were never begun. */
  readonly leftOut: readonly string[]
  /** The update that tells everything else stands in the queue. */
  readonly isTold?: boolean
  /** The server said no, and the workout goes on. Unless the person trains on, it still ended `at` that time. */
  readonly isRefused?: boolean
}

/** How a workout ends. It goes out as the last command, whatever becomes of the page. */
export type WorkoutEnding =
  | AskedFinish
  | { readonly action: 'discard' }
  /** Its start was called off before an answer came. It may have begun all the same, and must not run on unseen. */
  | { readonly action: 'call_off'; readonly sessionId: string }

/** The part of a stored workout that tells of its end, also as earlier versions wrote it. */
export interface StoredEnding {
  readonly ending?: WorkoutEnding | null
  readonly pending?: WorkoutSessionAppCommand | null
  readonly discardPending?: boolean
  readonly finishing?: Omit<AskedFinish, 'action'> | null
  readonly calledOff?: readonly string[]
}

export function endingOf(stored: StoredEnding): WorkoutEnding | null {
  const { ending, discardPending = stored.pending?.action === 'discard', finishing, calledOff } = stored
  if (ending) return ending
  if (discardPending) return { action: 'discard' }
  if (finishing) return { ...finishing, action: 'finish' }
  // Nothing was sent before the first of them was settled.
  return calledOff?.[0] ? { action: 'call_off', sessionId: calledOff[0] } : null
}

/** The server has yet to hear of it. */
export const isUnheard = (ending: WorkoutEnding | null): ending is WorkoutEnding =>
  ending !== null && !(ending.action === 'finish' && ending.isRefused)

export const unheardFinish = (ending: WorkoutEnding | null): AskedFinish | null =>
  isUnheard(ending) && ending.action === 'finish' ? ending : null
