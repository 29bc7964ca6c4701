// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { mountWithApp } from '@tests/support/mountWithApp'
import PlanReminderTimingField from './PlanReminderTimingField.vue'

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
  for (const entry of ['0', '1441', '2.5', '']) await field.get('input').setValue(entry)
  await field.get('input').setValue('45')
  expect(offsets).toEqual([30, 0, -30, -45])
})

it('offers a quarter of an hour at first', async () => {
  const { offsets, choose } = fieldAt(0)
  await choose('before')
  expect(offsets).toEqual([-15])
})
