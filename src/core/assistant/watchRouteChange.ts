import { inject, watch } from 'vue'
import { routerKey } from 'vue-router'

/** Calls back when the path, query or hash changes; never without a router. */
export function watchRouteChange(callback: () => void): void {
  const router = inject(routerKey, null)
  if (router) watch(() => router.currentRoute.value.fullPath, callback)
}
