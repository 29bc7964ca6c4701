import { computed, inject, type WritableComputedRef } from 'vue'
import { type LocationQueryRaw, matchedRouteKey, type Router, useRouter } from 'vue-router'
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

/**
 * One value of the address's query. The schema gets the text, and names by `default` or `optional` what holds when
 * it is missing or nonsense; that value is left out of the address. With `push`, going back undoes a change.
 */
export function useQueryParam<Value extends string | number | undefined>(
  name: string,
  schema: z.ZodType<Value>,
  { push = false } = {},
): WritableComputedRef<Value> {
  const router = useRouter()
  const fallback = schema.parse(undefined)

  // A view that is kept alive, or on its way out, must neither follow nor change the query of the next page.
  const page = inject(matchedRouteKey, undefined)
  const ownView = page?.value?.components?.default
  const isShown = () => page?.value?.components?.default === ownView

  function inAddress(): Value {
    const [text] = [router.currentRoute.value.query[name]].flat()
    return schema.safeParse(text ?? undefined).data ?? fallback
  }

  let value = inAddress()
  return computed({
    get() {
      if (isShown()) value = inAddress()
      return value
    },
    set(next) {
      if (isShown()) void changeQuery(router, { [name]: next === fallback ? undefined : next }, !push)
    },
  })
}
