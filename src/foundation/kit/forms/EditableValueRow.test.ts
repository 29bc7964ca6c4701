// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { mountWithApp } from '@tests/support/mountWithApp'
import EditableValueRow from './EditableValueRow.vue'

it('is a button only with an edit label, and never edits while disabled', async () => {
  const row = mountWithApp(EditableValueRow, { props: { label: 'Height', value: '178 cm', editLabel: 'Edit' } })
  expect(row.attributes('aria-label')).toBe('Edit: Height')
  // An `aria-label` replaces the content as the button's name, so the value has to reach a screen
  // reader as its description.
  expect(row.get(`#${row.attributes('aria-describedby')}`).text()).toBe('178 cm')
  await row.trigger('click')
  await row.setProps({ disabled: true })
  await row.trigger('click')
  expect(row.emitted('edit')).toHaveLength(1)

  // Enabled again, so that the missing edit label alone has to explain why the count stays at one.
  await row.setProps({ disabled: false, editLabel: undefined })
  await row.trigger('click')
  expect(row.element.tagName).toBe('DIV')
  expect(row.emitted('edit')).toHaveLength(1)
})
