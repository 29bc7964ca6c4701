/*
 * Mounts the disclosure in the document and drives it with synthetic events: scrolls under a
 * mocked trigger position, then clicks that carry a tap count. Both cases judge it from outside,
 * by the open state of `details` or by a listener on another button.
 */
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
  // 230 back to 200 while the page scrolls by 30: the trigger stands where it was opened.
  await scroll(30)
  expect(isOpen()).toBe(true)

  // Now it stands 40 above that place, moved by the person's scroll.
  standAt(160)
  await scroll(40)
  expect(isOpen()).toBe(false)
})

it('lets nothing that lay under it have the second tap of a double tap on an entry', async () => {
  const menu = mount(ActionDisclosure, { props: { label: 'More' }, attachTo: document.body })
  const under = document.body.appendChild(document.createElement('button'))
  const pressed = vi.fn<() => void>()
  under.addEventListener('click', pressed)
  // `detail` is the browser's count of successive clicks, so 2 stands for the second tap and 1 for
  // a fresh one.
  const tap = (detail: number) => under.dispatchEvent(new MouseEvent('click', { bubbles: true, detail }))

  await menu.get('summary').trigger('click')
  menu.vm.close()
  tap(2)
  expect(pressed).not.toHaveBeenCalled()
  tap(1)
  expect(pressed).toHaveBeenCalledOnce()
})
