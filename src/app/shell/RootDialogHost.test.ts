// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { h, ref } from 'vue'
import { CompanionStoreKey } from '@/core/store/companionStoreKey'
import { firstPaint } from '@/foundation/timing/firstPaint'
import { mountWithApp } from '@tests/support/mountWithApp'
import RootDialogHost from './RootDialogHost.vue'

it('loads a dialog when it is first needed, and keeps it so that it can close itself', async () => {
  const needed = ref(false)
  // Resolves to the shape of an imported module, with the component as its default export.
  const load = vi.fn(async () => ({ __esModule: true, default: () => h('p', 'Well done') }))
  const host = mountWithApp(RootDialogHost, {
    props: { dialog: { load, when: () => needed.value } },
    provide: { [CompanionStoreKey]: {} },
  })
  await flushPromises()
  expect(load).not.toHaveBeenCalled()

  // The second round withdraws the condition and expects the same text: a dialog unmounted at that
  // moment could not finish closing.
  for (const value of [true, false]) {
    needed.value = value
    // Loading and mounting take several asynchronous steps, so both waits come before the text is
    // read.
    await firstPaint()
    await flushPromises()
    expect(host.text()).toBe('Well done')
  }
})
