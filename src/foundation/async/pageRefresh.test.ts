// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest'
import { defineComponent, h, KeepAlive, nextTick, ref } from 'vue'
import { mountWithApp } from '@tests/support/mountWithApp'
import { pageRefresh, PageRefreshRegistry, usePageRefresh } from './pageRefresh'

it('starts every reader at once and lets them all finish when one fails', async () => {
  const registry = new PageRefreshRegistry()
  // An empty registry resolves, because `Promise.all` of no promises does.
  await registry.refresh()

  const finished: string[] = []
  const slow = () => new Promise<void>((resolve) => setTimeout(() => resolve(void finished.push('slow')), 5))
  // It throws synchronously and is registered first, so `slow` can only start if `refresh` turns
  // the throw into a rejected promise instead of leaving its loop.
  registry.register(() => {
    throw new Error('offline')
  })
  registry.register(slow)
  const unregister = registry.register(() => finished.push('removed'))
  unregister()
  // Calling it twice is harmless, since deleting an absent reader from the set does nothing.
  unregister()
  await expect(registry.refresh()).rejects.toThrow('offline')
  // The rejection arrives before the 5 ms timer fires, so the end of `slow` has to be polled for.
  await expect.poll(() => finished).toEqual(['slow'])
})

it('reads a kept-alive view only while it is shown, and once each time', async () => {
  const registry = new PageRefreshRegistry()
  const reader = vi.fn<() => void>()
  const View = defineComponent({
    setup() {
      usePageRefresh(reader)
      return () => h('p')
    },
  })
  const shown = ref(true)
  const Host = defineComponent(() => () => h(KeepAlive, () => (shown.value ? h(View) : null)))
  const wrapper = mountWithApp(Host, { provide: { [pageRefresh]: registry } })

  const readsAfter = async (show: boolean) => {
    shown.value = show
    await nextTick()
    // Clears the calls made so far, so that the count belongs to this one refresh.
    reader.mockClear()
    await registry.refresh()
    return reader.mock.calls.length
  }
  // On the first mount both setup and the activated hook call `start`, yet the reader runs once
  // per refresh.
  expect(await readsAfter(true)).toBe(1)
  expect(await readsAfter(false)).toBe(0)
  expect(await readsAfter(true)).toBe(1)
  // Unmounting the host disposes the view's scope, which unregisters the reader for good.
  wrapper.unmount()
  reader.mockClear()
  await registry.refresh()
  expect(reader).not.toHaveBeenCalled()
})

it('does nothing where no registry is provided', () => {
  const View = defineComponent(() => {
    usePageRefresh(() => {})
    return () => h('p', 'shown')
  })
  expect(mountWithApp(View).text()).toBe('shown')
})
