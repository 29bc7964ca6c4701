// @vitest-environment happy-dom
import { mount } from '@vue/test-utils'
import { afterEach, expect, test, vi } from 'vitest'
import { defineComponent, h, nextTick } from 'vue'
import { useGrowingCards } from './useGrowingCards'

// The spy sits on `Element.prototype` and the stubs are global, so they would reach into the next
// case if they stayed.
afterEach(() => {
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
})

test.each([
  { top: 700, atFirst: 'abc' },
  { top: 900, atFirst: 'ab' },
])('a third tall card at $top px: $atFirst before the first paint, and then all', async ({ top, atFirst }) => {
  vi.stubGlobal('screen', { height: 844 })
  vi.stubGlobal('innerHeight', 844)
  // Each element reports the same top. In a window 844 high, the third card is therefore in sight
  // at 700 and out of sight at 900.
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockReturnValue(new DOMRect(0, top))
  const cards = ['a', 'b', 'c', 'd', 'e']
  const Page = defineComponent(() => {
    const isBuilt = useGrowingCards(() => cards.length, { areTall: true })
    // A place shows its code only once it is built, so the text of the page tells which cards
    // exist.
    const placeOf = (code: string, place: number) => h('p', { 'data-overview-card': code }, isBuilt(place) ? code : '')
    return () => h('div', cards.map(placeOf))
  })
  const page = mount(Page, { attachTo: document.body })
  await nextTick()
  // One tick is enough for the card that `onMounted` releases; the remaining ones come later and
  // are polled for.
  expect(page.text()).toBe(atFirst)
  await expect.poll(() => page.text()).toBe('abcde')
  page.unmount()
})
