import { mount } from '@vue/test-utils'
import { nextTick } from 'vue'
import { expect, it, vi } from 'vitest'
import ActionDisclosure from './ActionDisclosure.vue'

// @vitest-environment happy-dom
HTMLElement.prototype.showPopover = () => undefined

it('stays open while its trigger keeps its place, and closes once the person scrolls on', async () => {
  const menu = mount(ActionDisclosure, { props: { label: 'More' }, attachTo: document.body })
  const trigger = menu.get('summary')
  const place = vi.spyOn(trigger.element, 'getBoundingClientRect')
  const standAt = (top: number) => place.mockReturnValue(new DOMRect(300, top, 44, 44))
  const isOpen = () => menu.get('details').element.open
  const scroll = async (by = 0) => {
    document.documentElement.scrollTop += by
    window.dispatchEvent(new Event('scroll'))
    await nextTick()
  }

  standAt(200)
  await trigger.trigger('click')
  await scroll()
  expect(isOpen()).toBe(true)

  // Something above it has grown.
  standAt(230)
  await scroll()
  expect(isOpen()).toBe(true)
  standAt(200)
  await scroll(30)
  expect(isOpen()).toBe(true)

  standAt(160)
  await scroll(40)
  expect(isOpen()).toBe(false)
})
