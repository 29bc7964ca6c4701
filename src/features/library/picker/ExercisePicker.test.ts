// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { mountWithApp } from '@tests/support/mountWithApp'
import ExercisePicker from './ExercisePicker.vue'
import { listPlacement, pickerEntries } from './exercisePickerList'

const options = [
  { exerciseCode: 'deadlift', label: 'Deadlift' },
  { exerciseCode: 'squat', label: 'Squat' },
  { exerciseCode: 'squat', variantCode: 'paused', label: 'Squat · Paused' },
]

it('lifts favourites without their variants, and keeps them in their place too', () => {
  // The favourite appears under both headings, its variant only in its usual place. The last
  // heading is undefined because that entry continues the group 'All'.
  const entries = pickerEntries(options, 'squats', { favorites: 'Mine', others: 'All', codes: new Set(['squat']) })
  expect(entries.map(({ heading, option }) => [heading, option.label])).toEqual([
    ['Mine', 'Squat'],
    ['All', 'Squat'],
    [undefined, 'Squat · Paused'],
  ])
})

it('drops to the side that has room', () => {
  // Below the field remain 760 - 552 - 8 = 200, less than the 240 wanted, and above it 508 - 8 =
  // 500. The list opens upwards, capped at 288.
  expect(listPlacement({ top: 508, bottom: 552 }, { offsetTop: 0, height: 760 })).toEqual({
    upwards: true,
    maxHeight: 288,
  })
  // There are 30 below and 20 above. Both are tight, but above is no better, so it stays below and
  // gets the least height of 44.
  expect(listPlacement({ top: 28, bottom: 72 }, { offsetTop: 0, height: 110 })).toEqual({
    upwards: false,
    maxHeight: 44,
  })
})

it('is chosen from by keys, and keeps Escape from a dialog around it', async () => {
  const picker = mountWithApp(ExercisePicker, { props: { options, label: 'Exercise', emptyLabel: 'None' } })
  const field = picker.get('[role=combobox]')
  await field.setValue('pau')
  for (const key of ['Enter', 'ArrowUp', 'Enter']) {
    await field.trigger('keydown', { key })
    await flushPromises()
  }
  // Over the whole run the value is first cleared and then set to the paused variant, the one
  // option that 'pau' finds.
  expect(picker.emitted('update:modelValue')).toEqual([[null], [options[2]]])

  // Stands in for a dialog that listens further out; it would close as well if the key reached it.
  const around = vi.fn()
  document.addEventListener('keydown', around, { once: true })
  await field.trigger('click')
  // Once a choice is made, the earlier search no longer narrows the list.
  expect(picker.findAll('[role=option]')).toHaveLength(3)
  await field.trigger('keydown', { key: 'Escape' })
  expect(field.attributes('aria-expanded')).toBe('false')
  expect(around).not.toHaveBeenCalled()
})

// A disabled field cannot hold the focus, so it has to wait until the field is enabled.
it('takes the focus once it can be used, where it was opened for that, and no second time', async () => {
  const props = { options, label: 'Exercise', emptyLabel: 'None', takesFocus: true, disabled: true }
  const picker = mountWithApp(ExercisePicker, { props })
  const field = picker.get<HTMLInputElement>('[role=combobox]').element
  await picker.setProps({ disabled: false })
  expect(document.activeElement).toBe(field)
  // The person has moved on; enabling the field a second time must not pull the focus back.
  field.blur()
  await picker.setProps({ disabled: true })
  await picker.setProps({ disabled: false })
  expect(document.activeElement).not.toBe(field)
})
