// @vitest-environment happy-dom
import { beforeEach, expect, it, vi } from 'vitest'
import { setUpWithApp } from '@tests/support/mountWithApp'
import { useCheckedItems } from './useCheckedItems'

const key = 'corvane-shopping:12:3'
/**
 * Each call mounts the composable anew with its own state; only localStorage is shared.
 */
const openWindow = () => setUpWithApp(() => useCheckedItems(() => key)).result
const ticked = ({ checked }: ReturnType<typeof openWindow>) => [...checked.value].toSorted()

beforeEach(() => localStorage.clear())

it('keeps the ticks of two windows, and shows those of the other', () => {
  const [first, second] = [openWindow(), openWindow()]
  first.toggle('oats')
  second.toggle('milk')
  first.toggle('jam')
  // Browsers send this event to other windows only, so it is dispatched by hand. Until then
  // `second` hasn't seen `jam`.
  window.dispatchEvent(new Event('storage'))
  expect([first, second, openWindow()].map(ticked)).toEqual(Array(3).fill(['jam', 'milk', 'oats']))
  second.toggle('oats')
  expect(ticked(openWindow())).toEqual(['jam', 'milk'])
})

it('shows a tick for this visit that the device can’t keep, and ignores what is no list of ids', () => {
  // Only `oats` is a string; the other two entries are dropped on reading.
  localStorage.setItem(key, '["oats", 7, null]')
  const list = openWindow()
  const write = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('full')
  })
  list.toggle('milk')
  list.toggle('jam')
  // Must not trigger a read: the device holds just `oats`, and reading it would lose both new
  // ticks.
  window.dispatchEvent(new Event('storage'))
  write.mockRestore()
  expect(ticked(list)).toEqual(['jam', 'milk', 'oats'])
})
