// @vitest-environment happy-dom
import { expect, test } from 'vitest'
import { mountWithApp } from '@tests/support/mountWithApp'
import WorkspaceDisclosure from './WorkspaceDisclosure.vue'

test('a lazy body is built when first opened, and kept', async () => {
  const disclosure = mountWithApp(WorkspaceDisclosure, {
    props: { title: 'Lentil soup', summary: ' Lentil soup ', lazy: true },
    slots: { default: '<p>480 kcal</p>' },
  })
  // The summary differs from the title only by outer spaces, so the preview stays empty instead of
  // repeating it.
  expect(disclosure.get('.preview').text()).toBe('')
  expect(disclosure.find('p').exists()).toBe(false)
  const details = disclosure.get('details')
  details.element.open = true
  // The toggle event is sent by hand after open is set, so the test does not depend on the
  // environment sending it.
  await details.trigger('toggle')
  expect(disclosure.get('p').text()).toBe('480 kcal')
  details.element.open = false
  await details.trigger('toggle')
  expect(disclosure.find('p').exists()).toBe(true)
})
