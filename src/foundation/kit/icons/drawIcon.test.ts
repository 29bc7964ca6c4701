// @vitest-environment happy-dom
import { mount } from '@vue/test-utils'
import { expect, it } from 'vitest'
import { h, type VNode } from 'vue'
import { actionIcons } from './actionIcons'
import { drawIcon } from './drawIcon'
import { navigationIcons } from './navigationIcons'

/**
 * Compares only the view box and the shapes; class and size may differ from the library.
 */
function pictureOf(icon: VNode) {
  const { element } = mount(() => icon)
  return [element.getAttribute('viewBox'), element.innerHTML]
}

// `drawIcon` reaches into the library's components, so a change in them shows up here.
it('draws every icon as the library does', () => {
  const icons = [...Object.values(actionIcons), ...Object.values(navigationIcons)]
  expect(icons.map((icon) => pictureOf(drawIcon(icon, '')))).toEqual(icons.map((icon) => pictureOf(h(icon))))
})
