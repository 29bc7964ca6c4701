import { inject, type InjectionKey, shallowReactive } from 'vue'
import type { PersonalRecord } from '@/contract/reads/movementProgress'
import { Latest } from '@/foundation/async/latest'
import type { RecordId } from './recordedEditor'

export interface RecordCelebration {
  /** The new personal records to celebrate now. */
  readonly state: { records: readonly PersonalRecord[] }
  /** Looks for new records in a session that was just saved; each session celebrates once. */
  celebrate: (recordId: RecordId) => Promise<void>
  dismiss: () => void
}

export function createRecordCelebration(
  load: (recordId: RecordId) => Promise<{ records: readonly PersonalRecord[] }>,
): RecordCelebration {
  const state = shallowReactive<RecordCelebration['state']>({ records: [] })
  const celebrated = new Set<string>()
  const latest = new Latest()

  const dismiss = () => {
    latest.cancel()
    state.records = []
  }

  const celebrate = async (recordId: RecordId) => {
    const id = String(recordId)
    if (celebrated.has(id)) return
    celebrated.add(id)
    dismiss()
    const ticket = latest.take()
    try {
      const { records } = await load(recordId)
      if (ticket.current) state.records = records
    } catch {
      // The session is saved all the same; only the celebration is missed.
    }
  }

  return { state, celebrate, dismiss }
}

export const RecordCelebration: InjectionKey<RecordCelebration> = Symbol('RecordCelebration')

export const useRecordCelebration = (): RecordCelebration | null => inject(RecordCelebration, null)
