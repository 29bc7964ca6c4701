import { computed } from 'vue'
import type { CycleCommand, CycleRead } from '@/contract/records/cycle'
import type { Loadable, Loader } from '@/foundation/async/loader'
import { isRefusal } from '@/foundation/async/refusal'
import { type Command, useCommand } from '@/foundation/async/useCommand'
import { useLoader } from '@/foundation/async/useLoader'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { type CycleChange, cycleConflict } from '@/foundation/health/cycleEntries'

/** Null is the answer for an account without cycle tracking. */
export interface CyclePort {
  read(): Promise<CycleRead | null>
  write(command: CycleCommand): Promise<CycleRead | null>
  /** What the device knows of the last years, for while nothing can be read. */
  kept?(): CycleRead | null | undefined
}

export interface CycleStore {
  readonly cycle: Loadable<CycleRead | null>
  readonly save: Command<CycleChange>
  /** For a question on the page itself, whose failure belongs to no form. */
  readonly answer: Command<CycleChange>
  /** Apart from `save`, because it is asked for above an open form and has its own failure to show. */
  readonly remove: Command<number>
}

/** Declined on the device; nothing was sent. */
class CycleConflictError extends Error {
  readonly refused = true
}

const withRequestId = <Change extends CycleChange>(change: Change, requestId: string) =>
  ({ ...change, data: { ...change.data, requestId } }) as CycleCommand

/**
 * Every write answers with the whole cycle, which outdates each read that is still under way.
 * `version` changes when the cycle has changed elsewhere or a new day has begun.
 */
export function useCycleStore(port: CyclePort, text: TextFunction, version?: () => unknown): CycleStore {
  const onSaved = (answer: CycleRead | null) => cycle.set(answer)
  const save = useCommand(
    async (change: CycleChange, requestId) => {
      const problem = cycle.data && cycleConflict(cycle.data, change)
      if (problem) throw new CycleConflictError(text(problem))
      try {
        return await port.write(withRequestId(change, requestId))
      } catch (error) {
        // It may have changed elsewhere, and the person is asked to open it again.
        if (isRefusal(error)) void cycle.reload()
        throw error
      }
    },
    { onSaved },
  )
  const answer = useCommand((change: CycleChange, requestId) => port.write(withRequestId(change, requestId)), {
    onSaved,
  })
  const remove = useCommand(
    (recordId: number, requestId) => port.write({ kind: 'remove', data: { recordId, requestId } }),
    { onSaved },
  )
  // Read while its outcome is open, a saved entry would conflict with its own second attempt.
  const settledVersion = computed((before) => (save.busy || save.failure ? before : version?.()))
  const cycle: Loader<CycleRead | null> = useLoader(() => port.read(), {
    version: () => settledVersion.value,
    onError: () => (cycle.data ??= port.kept?.()),
  })
  return { cycle, save, answer, remove }
}
