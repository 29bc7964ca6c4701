// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { mountWithApp } from '@tests/support/mountWithApp'
import PlanReminderTimingField from './PlanReminderTimingField.vue'

/**
 * Mounts the field with an offset in minutes, negative for before, and plays the parent: each
 * emitted value is recorded and then set as the new prop. `offsets` therefore lacks the initial
 * value.
 */
function fieldAt(offset: number) {
  const offsets: number[] = []
  const field = mountWithApp(PlanReminderTimingField, {
    props: {
      modelValue: offset,
      text: (key: string) => key,
      'onUpdate:modelValue': async (chosen: number) => {
        offsets.push(chosen)
        await field.setProps({ modelValue: chosen })
      },
    },
  })
  return { offsets, field, choose: (timing: string) => field.get('select').setValue(timing) }
}

it('remembers the minutes while the person tries the other choices', async () => {
  const { offsets, field, choose } = fieldAt(-30)
  expect([field.get('select').element.value, field.get('input').element.value]).toEqual(['before', '30'])
  await choose('after')
  await choose('at')
  expect(field.find('input').exists()).toBe(false)
  await choose('before')
  // The 30 outlasts 'at', whose offset of 0 holds no minutes, and comes back negated for 'before'.
  expect(offsets).toEqual([30, 0, -30])
})

it('takes whole minutes of at most a day, and only once the field is left', async () => {
  const { offsets, field } = fieldAt(-30)
  const input = field.get('input')
  // Typing alone must emit nothing, not even for the valid steps 2, 20 and 200.
  for (const entry of ['2', '20', '200', '2000']) await input.setValue(entry)
  // Refused even after leaving the field: 2000 exceeds a day's 1440 minutes, and the others are
  // zero, a fraction and nothing.
  for (const entry of ['2000', '0', '2.5', '']) {
    await input.setValue(entry)
    await input.trigger('blur')
  }
  expect(offsets).toEqual([])
  // The comma is read as a thousands separator, and the field then shows the plain number.
  await input.setValue('1,200')
  await input.trigger('blur')
  expect([offsets, input.element.value]).toEqual([[-1200], '1200'])
})

it('offers a quarter of an hour at first', async () => {
  const { offsets, choose } = fieldAt(0)
  await choose('before')
  // An offset of 0 leaves no minutes to remember, so 15 is used.
  expect(offsets).toEqual([-15])
})
