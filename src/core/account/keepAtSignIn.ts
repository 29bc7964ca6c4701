import type { Router } from 'vue-router'
import { paths } from '@/contract/sync/paths'

/** For a page that nobody is signed in to, which has nothing else to show. Signing in reloads it. */
export async function keepAtSignIn(router: Router): Promise<void> {
  router.beforeEach(({ path }) => path === paths.signIn || { path: paths.signIn, replace: true })
  await router.replace(paths.signIn)
}
