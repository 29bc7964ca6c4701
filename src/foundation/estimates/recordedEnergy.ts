/*
 * Chooses between two sources of energy for a session and returns one of them whole, never a mix.
 * A session figure is copied, and marked as an estimate where it counts as one; an exercise total
 * passes through untouched.
 */
import { MeasurementOrigin, UncertaintyKind } from '@/contract/records/vocabulary'
import type { BoundedValue } from './boundedValue'

export interface SessionEnergy {
  readonly value?: number | null
  readonly lower?: number | null
  readonly upper?: number | null
  readonly unit?: string
  readonly estimated?: boolean | null
  readonly recordingMethod?: string | null
  readonly uncertaintyKind?: UncertaintyKind | null
}

/** The energy of a recorded session: the figures of its exercises where they are complete, else its own. */
export function preferRecordedEnergy<Total extends BoundedValue, Session extends SessionEnergy>(
  exerciseTotal: Total | null,
  session: Session | null,
): Total | (Session & { readonly estimated?: boolean | null }) | null {
  if (exerciseTotal && !exerciseTotal.partial) return exerciseTotal
  // A partial total of 200 survives a session without a number, but gives way to a session value
  // of 280.
  if (!session || (exerciseTotal && typeof session.value !== 'number')) return exerciseTotal
  const isGuess =
    session.recordingMethod === MeasurementOrigin.Derived && session.uncertaintyKind === UncertaintyKind.Unknown
  // An explicit false must win over the guess, hence ?? and not ||.
  return (session.estimated ?? isGuess) ? { ...session, estimated: true } : { ...session }
}
