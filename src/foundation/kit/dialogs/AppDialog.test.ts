// @vitest-environment happy-dom
import { mount } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { nextTick } from 'vue'
import AppDialog from './AppDialog.vue'

it('builds its content just before it first opens, and keeps it with what was typed', async () => {
  const wrapper = mount(AppDialog, { slots: { default: '<input />' }, attachTo: document.body })
  const field = () => document.querySelector('input')
  expect(field()).toBeNull()

  // The stub stands in for a single showModal call and notes the field at that moment, so the test
  // fails if the content is rendered only after the dialog is shown.
  const showModal = vi.spyOn(HTMLDialogElement.prototype, 'showModal')
  let whenShown: Element | null = null
  showModal.mockImplementationOnce(() => void (whenShown = field()))
  wrapper.vm.open()
  expect(whenShown).not.toBeNull()

  wrapper.vm.close()
  await nextTick()
  // Compares identity, not equality: a rebuilt input would have lost the typed text.
  expect(field()).toBe(whenShown)
  wrapper.unmount()
})
