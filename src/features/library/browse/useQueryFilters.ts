import { computed, type ComputedRef, type MaybeRefOrGetter, shallowRef, toValue, type WritableComputedRef } from 'vue'
import type { LocationQuery } from 'vue-router'
import { steadyComputed } from '@/foundation/async/steadyComputed'
import { usePageQuery } from '@/foundation/storage/useQueryParam'

type QueryChanges = Readonly<Record<string, string | string[] | undefined>>
type Tags<Code> = WritableComputedRef<Code[], readonly string[]>

export interface QueryFilters<Code extends string = string> {
  /** The search text. */
  readonly query: WritableComputedRef<string>
  /** The keys under the prefix, without it. */
  readonly values: ComputedRef<LocationQuery>
  readonly selectedTags: Tags<Code>
  tags<Other extends string>(allowed: MaybeRefOrGetter<readonly Other[]>, key: string): Tags<Other>
  /** A key without a value is removed. */
  update(changes: QueryChanges): void
}

/** The allowed codes among those of one key, once each and in the order of the allowed list. */
export function codesInQuery<Code extends string>(allowed: readonly Code[], value: unknown): Code[] {
  const named = new Set([value].flat())
  return allowed.filter((code) => named.has(code))
}

/** A list's filters, kept in the address. A change shows at once, and is taken back if the router refuses it. */
export function useQueryFilters<Code extends string>(
  allowed: MaybeRefOrGetter<readonly Code[]>,
  key = 'tag',
  prefix = '',
): QueryFilters<Code> {
  const page = usePageQuery()
  const underWay = shallowRef<QueryChanges>()

  // When the address catches up with a change, the list has nothing to do again.
  const values = steadyComputed<LocationQuery>(() =>
    Object.fromEntries(
      Object.entries({ ...page.query.value, ...underWay.value }).flatMap(([name, value]) =>
        name.startsWith(prefix) && value !== undefined ? [[name.slice(prefix.length), value]] : [],
      ),
    ),
  )

  function update(changes: QueryChanges): void {
    const prefixed = Object.fromEntries(Object.entries(changes).map(([name, value]) => [prefix + name, value]))
    const written = { ...underWay.value, ...prefixed }
    underWay.value = written
    void page.change(written).finally(() => {
      if (underWay.value === written) underWay.value = undefined
    })
  }

  const tags: QueryFilters['tags'] = (codes, name) =>
    computed({
      get: () => codesInQuery(toValue(codes), values.value[name]),
      set(chosen: readonly string[]) {
        const kept = codesInQuery(toValue(codes), chosen)
        update({ [name]: kept.length > 0 ? kept : undefined })
      },
    })

  const query = computed({
    get: () => (typeof values.value.q === 'string' ? values.value.q : ''),
    set: (typed) => update({ q: typed || undefined }),
  })
  return { query, values, selectedTags: tags(allowed, key), tags, update }
}
