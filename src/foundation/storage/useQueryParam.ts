import { computed, type ComputedRef, inject, type WritableComputedRef } from 'vue'
import { type LocationQuery, type LocationQueryRaw, matchedRouteKey, type Router, useRouter } from 'vue-router'
import type { z } from 'zod'

/** Changes that the address does not show yet: without them, the second of two changes would undo the first. */
const underWay = new WeakMap<Router, LocationQueryRaw>()

async function changeQuery(router: Router, change: LocationQueryRaw, replace: boolean): Promise<void> {
  const changes = { ...underWay.get(router), ...change }
  underWay.set(router, changes)
  const { path, query, hash } = router.currentRoute.value
  try {
    await router.push({ path, query: { ...query, ...changes }, hash, replace })
  } finally {
    if (underWay.get(router) === changes) underWay.delete(router)
  }
}

/** The query of the page that the component belongs to, and a way to change some of its keys. */
export function usePageQuery(): {
  readonly query: ComputedRef<LocationQuery>
  change(changes: LocationQueryRaw, options?: { push?: boolean }): Promise<void>
} {
  const router = useRouter()

  // A view that is kept alive, or on its way out, must neither follow nor change the query of the next page.
  const page = inject(matchedRouteKey, undefined)
  const ownView = page?.value?.components?.default
  const isShown = () => page?.value?.components?.default === ownView

  let lastShown = router.currentRoute.value.query
  return {
    query: computed(() => (lastShown = isShown() ? router.currentRoute.value.query : lastShown)),
    async change(changes, { push = false } = {}) {
      if (isShown()) await changeQuery(router, changes, !push)
    },
  }
}

/**
 * One value of the address's query. The schema gets the text, and names by `default` or `optional` what holds when
 * it is missing or nonsense; that value is left out of the address. With `push`, going back undoes a change.
 */
export function useQueryParam<Value extends string | number | undefined>(
  name: string,
  schema: z.ZodType<Value>,
  { push = false } = {},
): WritableComputedRef<Value> {
  const { query, change } = usePageQuery()
  const fallback = schema.parse(undefined)
  return computed({
    get() {
      const [text] = [query.value[name]].flat()
      return schema.safeParse(text ?? undefined).data ?? fallback
    },
    set: (next) => void change({ [name]: next === fallback ? undefined : next }, { push }),
  })
}
