import { type ComponentMountingOptions, mount } from '@vue/test-utils'
import { onTestFinished } from 'vitest'
import { defineComponent } from 'vue'
import { createMemoryHistory, createRouter, type Router } from 'vue-router'
import { loadLocaleMessages } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'
import { kitText } from '@/foundation/kit/kitText'

await loadLocaleMessages('en')

/** A router that knows every path and shows nothing there, arrived at `location`. */
export async function routerAt(location: string): Promise<Router> {
  const router = anywhereRouter()
  await router.push(location)
  return router
}

const anywhereRouter = () =>
  createRouter({ history: createMemoryHistory(), routes: [{ path: '/:path(.*)*', component: { render: () => null } }] })

interface AppOptions {
  /** By default one that stands at `/`; `routerAt` gives one that stands elsewhere. */
  readonly router?: Router
  /** The services that the component injects, by their keys. */
  readonly provide?: Readonly<Record<symbol, unknown>>
}

/** Mounts into the document, with a router and the English texts, until the test ends. */
export function mountWithApp<Component>(
  component: Component,
  { router = anywhereRouter(), provide, global, ...options }: ComponentMountingOptions<Component> & AppOptions = {},
): ReturnType<typeof mount<Component>> {
  const wrapper = mount(component as never, {
    attachTo: document.body,
    ...(options as object),
    global: { ...global, plugins: [router], provide: { [kitText]: text, ...provide } },
  })
  onTestFinished(() => {
    if (wrapper.exists()) wrapper.unmount()
  })
  return wrapper as ReturnType<typeof mount<Component>>
}

/** Runs a composable inside a mounted component. */
export function setUpWithApp<Result>(use: () => Result, app: AppOptions = {}): { result: Result; unmount(): void } {
  let result!: Result
  const host = defineComponent(() => {
    result = use()
    return () => null
  })
  const wrapper = mountWithApp(host, { ...app })
  return { result, unmount: () => wrapper.unmount() }
}
