// @vitest-environment happy-dom
import { expect, it, onTestFinished, vi } from 'vitest'
import { nextTick, shallowRef } from 'vue'
import { setUpWithApp } from '@tests/support/mountWithApp'
import { useBarHeight } from './useBarHeight'

/** Measures at once, as a browser does before the next paint. */
class FirstMeasurement {
  constructor(private readonly tell: (entries: { borderBoxSize: { blockSize: number }[] }[]) => void) {}
  observe({ offsetHeight }: HTMLElement): void {
    // The callback runs inside observe, so a height is told as soon as a bar is observed.
    this.tell([{ borderBoxSize: [{ blockSize: offsetHeight }] }])
  }
  disconnect(): void {}
}

it('keeps the page clear of the bar that still stands when another in its place goes', async () => {
  vi.stubGlobal('ResizeObserver', FirstMeasurement)
  onTestFinished(() => void vi.unstubAllGlobals())
  const covered = () => document.documentElement.style.getPropertyValue('--receipt-height')
  // Each bar belongs to its own component, so one can go alone, and both share one variable. They
  // are appended to the body because useBarHeight ignores a bar that isn't connected.
  const [low, high] = [48, 70].map((height) => {
    const element = document.body.appendChild(document.createElement('div'))
    vi.spyOn(element, 'offsetHeight', 'get').mockReturnValue(height)
    const bar = shallowRef<HTMLElement | null>(element)
    return setUpWithApp(() => useBarHeight(bar, '--receipt-height'))
  })
  await nextTick()
  expect(covered()).toBe('70px')
  // Unmounting disposes the scope, which tells a height of 0 and drops this bar; the highest one
  // left is 48.
  high?.unmount()
  expect(covered()).toBe('48px')
  low?.unmount()
  expect(covered()).toBe('')
})
