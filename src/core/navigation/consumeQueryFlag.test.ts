// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it } from 'vitest'
import { ref } from 'vue'
import { createRouter, createWebHashHistory } from 'vue-router'
import { mountWithApp } from '@tests/support/mountWithApp'
import { consumeQueryFlag } from './consumeQueryFlag'

it('acts once for each request, when it can, and on the movement page only', async () => {
  const page = { render: () => null }
  const router = createRouter({
    history: createWebHashHistory(),
    routes: [
      { path: '/movement', component: page },
      { path: '/plans', component: page },
    ],
  })
  const canAct = ref(false)
  // Each entry is the address at the moment the action runs, so the final check also proves that
  // the flag had left the query by then.
  const seen: string[] = []
  const setup = () => {
    consumeQueryFlag(
      'start',
      () => canAct.value,
      () => seen.push(router.currentRoute.value.fullPath),
    )
    return () => null
  }
  await router.push('/plans?start=1')
  mountWithApp({ setup }, { router })
  canAct.value = true
  await flushPromises()
  expect([seen, router.currentRoute.value.fullPath]).toEqual([[], '/plans?start=1'])

  // Closed before the move, so arriving with the flag is not enough; the later change of canAct
  // has to set the action off.
  canAct.value = false
  await router.push('/movement?q=run&start=1#top')
  await flushPromises()
  expect(seen).toEqual([])
  canAct.value = true
  await flushPromises()
  await router.push('/movement?start=1')
  await flushPromises()
  // Only the exact value '1' counts as a request, so this address adds no third entry.
  await router.push('/movement?start=2')
  await flushPromises()
  expect(seen).toEqual(['/movement?q=run#top', '/movement'])
})
