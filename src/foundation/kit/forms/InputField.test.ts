// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { mountWithApp } from '@tests/support/mountWithApp'
import InputField from './InputField.vue'

/**
 * `clearable` stays out of the props unless a test passes it, which is how the first test tells
 * "not given" from `false`.
 */
const build = (props: { modelValue: string; clearable?: boolean }) =>
  mountWithApp(InputField, {
    props: { label: 'Title', clearLabel: 'Clear', ...props },
    attrs: { placeholder: 'Legs', class: 'wide' },
  })

// Without `clearable` the button follows the value. `false` hides it even beside text, and `true`
// shows it even in an empty field.
it('offers to clear only what is there, unless told otherwise', async () => {
  const field = build({ modelValue: '' })
  expect(field.find('button').exists()).toBe(false)
  await field.setProps({ modelValue: 'Legs' })
  expect(field.find('button').attributes('aria-label')).toBe('Clear')
  await field.setProps({ clearable: false })
  expect(field.find('button').exists()).toBe(false)
  await field.setProps({ modelValue: '', clearable: true })
  expect(field.find('button').exists()).toBe(true)
})

it('clears, says so, and stays in the field', async () => {
  const field = build({ modelValue: 'Legs' })
  await field.find('button').trigger('click')
  // One update that carries the empty string, and one `clear` without arguments.
  expect(field.emitted()).toMatchObject({ 'update:modelValue': [['']], clear: [[]] })
  expect(document.activeElement).toBe(field.find('input').element)
})

it('ties its label to the input and passes its attributes on', () => {
  const field = build({ modelValue: '' })
  const input = field.find('input')
  expect(field.find('label').attributes('for')).toBe(input.attributes('id'))
  // The placeholder lands on the input, while the class stays on the outer element: the input's
  // own class list must be empty.
  expect([input.attributes('placeholder'), input.classes(), field.classes()]).toEqual([
    'Legs',
    [],
    expect.arrayContaining(['wide']),
  ])
})
