import { nextTick, type Ref, ref, watch } from 'vue'
import { type RecordedSessionTarget, revealRecordedSession } from '@/foundation/history/revealRecordedSession'

export interface RecordedTarget {
  /** The recorded instance that the history list must show. */
  readonly target: Readonly<Ref<string | undefined>>
  reveal(records: RecordedSessionTarget): Promise<void>
  /** The list calls this once it shows the target. */
  resolved(): void
}

/** Brings a recorded exercise into view in its history: the one that the route names, or the one behind a chart's point. */
export function useRecordedTarget(
  named: () => string | null | undefined,
  container: () => ParentNode | null | undefined,
  fallback: () => unknown,
  prepare?: () => unknown,
): RecordedTarget {
  const target = ref<string>()
  let pending: RecordedSessionTarget | undefined

  watch(
    named,
    (instanceId) => {
      pending = undefined
      target.value = instanceId ?? undefined
    },
    { immediate: true },
  )

  async function reveal(records: RecordedSessionTarget): Promise<void> {
    const instanceId = records.records.find((record) => record.instanceId)?.instanceId
    if (!instanceId) return
    await prepare?.()
    pending = records
    // Passing through no target makes the list show one that was its target already.
    target.value = undefined
    await nextTick()
    target.value = String(instanceId)
  }

  function resolved(): void {
    if (pending) revealRecordedSession(pending, container())
    else fallback()
    pending = undefined
  }

  return { target, reveal, resolved }
}
