// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { mountWithApp } from '@tests/support/mountWithApp'
import { text } from '@/core/locale/textAccess'
import ExerciseDurationInput from './ExerciseDurationInput.vue'

// 90 minutes pass while the hours are empty or 0. Beside 1 hour the value is still emitted, as 60
// + 90 = 150, but the minutes field is invalid.
it.each([
  ['', 90, true],
  ['0', 90, true],
  ['1', 150, false],
])('takes 90 minutes while no hours are given: with "%s" hours', async (hours, minutes, isValid) => {
  const field = mountWithApp(ExerciseDurationInput, { props: { unit: 'min', label: 'Duration', text } })
  const [hoursInput, minutesInput] = field.findAll('input')
  // The hours go in first, since they decide whether 90 minutes are valid.
  await hoursInput?.setValue(hours)
  await minutesInput?.setValue('90')
  expect(field.emitted('update:modelValue')?.at(-1)).toEqual([minutes])
  expect(minutesInput?.element.checkValidity()).toBe(isValid)
})

it('leaves alone what is typed, though it is no whole number of minutes', async () => {
  // The emitted value is fed back as the prop, as a parent would do. Only then could the field
  // overwrite the typed text with a rounded one.
  const field = mountWithApp(ExerciseDurationInput, {
    props: {
      unit: 's',
      label: 'Duration',
      text,
      'onUpdate:modelValue': (value: number | null) => void field.setProps({ modelValue: value }),
    },
  })
  const minutes = field.findAll('input')[1]
  // Two entries in turn, as while typing: the second digit must not be lost to a rewrite after the
  // first.
  for (const entry of ['42.1', '42.19']) {
    await minutes?.setValue(entry)
    expect([minutes?.element.value, minutes?.element.checkValidity()]).toEqual([entry, false])
  }
})
