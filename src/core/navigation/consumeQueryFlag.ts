import { watch } from 'vue'
import { useRoute, useRouter } from 'vue-router'
import { paths } from '@/contract/sync/paths'

/** Runs an action that a link to the movement page asks for, once, and takes the request out of the address. */
export function consumeQueryFlag(flag: string, condition: () => boolean, action: () => void): void {
  const route = useRoute()
  const router = useRouter()
  watch(
    [() => route.fullPath, condition],
    async () => {
      if (route.path !== paths.movement || route.query[flag] !== '1' || !condition()) return
      const { [flag]: _asked, ...query } = route.query
      await router.replace({ path: route.path, query, hash: route.hash })
      action()
    },
    { immediate: true, flush: 'post' },
  )
}
