import {
  computed,
  inject,
  onScopeDispose,
  provide,
  shallowRef,
  watch,
  type ComputedRef,
  type InjectionKey,
  type ShallowRef,
} from 'vue'

interface RowColumns {
  readonly position: number
  /** Equal signatures mean equal columns. */
  readonly signature: string
}
type SetColumns = ReadonlyMap<symbol, RowColumns>

export const recordingSetColumns: InjectionKey<ShallowRef<SetColumns>> = Symbol('recording-set-columns')

/** Lets the rows inside the calling component share one set of column labels. */
export function provideRecordingSetColumns(): void {
  provide(recordingSetColumns, shallowRef(new Map()))
}

/** Whether a row shows its own column labels: the first one does, and every row whose columns differ from it. */
export function useRecordingSetColumns(
  position: () => number | undefined,
  signature: () => string,
): ComputedRef<boolean> {
  const columns = inject(recordingSetColumns, undefined)
  if (!columns) return computed(() => true)

  const row = Symbol('row')
  const update = (entry?: RowColumns) => {
    const changed = new Map(columns.value)
    if (entry) changed.set(row, entry)
    else changed.delete(row)
    columns.value = changed
  }
  watch(
    () => [position(), signature()] as const,
    ([at, fields]) => update(at === undefined ? undefined : { position: at, signature: fields }),
    { immediate: true },
  )
  onScopeDispose(() => update())

  return computed(() => {
    const at = position()
    if (at === undefined) return true
    const [first] = [...columns.value].sort(([, a], [, b]) => a.position - b.position)
    return !first || first[0] === row || first[1].signature !== signature()
  })
}
