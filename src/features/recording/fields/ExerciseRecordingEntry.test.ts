// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest'
import { text } from '@/core/locale/textAccess'
import { mountWithApp } from '@tests/support/mountWithApp'
import { recordingField, strengthFields } from '@tests/support/recordingFields'
import ExerciseRecordingEntry from './ExerciseRecordingEntry.vue'
import type { FormValues } from './recordingForm'

/**
 * Mounts one set and plays the parent: each change of the values is passed back as a prop, so
 * several steps in a test build on each other.
 */
function row(values: FormValues, fields = strengthFields) {
  const onEnter = vi.fn()
  const wrapper = mountWithApp(ExerciseRecordingEntry, {
    props: {
      fields,
      values,
      text,
      onEnter,
      entryKind: 'set',
      label: 'Set 1',
      detailsOpen: true,
      'onUpdate:values': (changed: FormValues): Promise<void> => wrapper.setProps({ values: changed }),
    },
  })
  return {
    wrapper,
    onEnter,
    // A function, because each update puts a new object in the prop.
    values: () => wrapper.props('values'),
    // The hyphen and the end of the id make the match exact: `repetitions` does not find
    // `repetitions_left`.
    input: (code: string) => wrapper.get<HTMLInputElement>(`input[id$="-${code}"]`),
  }
}

it('goes to the missing value on Enter, and confirms a complete set', async () => {
  // The weight is missing, so the first Enter moves the focus there and must not confirm. The
  // second finds both values, with a decimal comma accepted in 62,5.
  const { input, onEnter } = row({ repetitions: '5' })
  await input('repetitions').trigger('keydown', { key: 'Enter' })
  expect(document.activeElement).toBe(input('weight').element)
  expect(onEnter).not.toHaveBeenCalled()
  await input('weight').setValue('62,5')
  await input('weight').trigger('keydown', { key: 'Enter' })
  expect(onEnter).toHaveBeenCalledOnce()
})

it('says nothing under a likely set, and what an unlikely one counts as', async () => {
  const { wrapper, input } = row({ repetitions: '5', weight: '60' })
  const notices = () => wrapper.findAll('[aria-live]').map((notice) => notice.text())
  expect(notices().join('')).toBe('')
  await input('repetitions').setValue('5000')
  // Leaving the field is part of the case: the notice is expected after focusout, not during
  // typing.
  await input('repetitions').trigger('focusout')
  expect(notices()).toContain(text('components.slip', { value: '5000 reps' }))
})

it('loses nothing when the sides are separated and joined again', async () => {
  const { wrapper, input, values } = row({ repetitions: '10' })
  // Ticking the box separates the sides. Each state keeps its own entries: the 10 leaves the
  // values while the sides are apart and returns when they are joined, and the 8 on the left does
  // the same the other way round.
  const box = wrapper.get('input[type=checkbox]')
  await box.setValue(true)
  expect(values()).toEqual({})
  await input('repetitions_left').setValue('8')
  await box.setValue(false)
  expect(values()).toEqual({ repetitions: '10' })
  await box.setValue(true)
  expect(values()).toEqual({ repetitions_left: '8' })
})

it('takes no attempts as none, typed or stepped', async () => {
  const { wrapper, input, values } = row({ attempts: '1' }, [recordingField('attempts', { valueKind: 'integer' })])
  // One step down from 1 gives an empty value and not '0', and a typed 0 is cleared as well.
  await wrapper.get(`[aria-label="${text('exercise.input.decrease')}: attempts"]`).trigger('click')
  expect(values()).toEqual({ attempts: '' })
  await input('attempts').setValue('0')
  expect(input('attempts').element.value).toBe('')
})

it('objects to a duration of nothing', async () => {
  const { input, values } = row({}, [recordingField('duration', { unitCode: 'min' })])
  await input('duration').setValue('0')
  expect(input('duration').element.validationMessage).toBe(text('exercise.input.positiveDuration'))
  // The box takes seconds while the value is kept in the unit of the field: 90 / 60 = 1.5 min. The
  // valid entry also has to clear the earlier message.
  await input('duration').setValue('90')
  expect(values()).toEqual({ duration: '1.5' })
  expect(input('duration').element.validationMessage).toBe('')
})

it('shows a load that was filled in, and moves no field while somebody types in it', async () => {
  const codes = ['repetitions', 'resistance_mode', 'added_load', 'perceived_exertion']
  // Only the repetitions are required, so with the details open they alone stand in the row,
  // although a load is filled in.
  const fields = codes.map((code) => recordingField(code, { required: code === 'repetitions' }))
  const filledIn = { repetitions: '8', resistance_mode: 'added_load', added_load: '10' }
  const { wrapper, input, values } = row(filledIn, fields)
  // Cuts each id after its last hyphen. The codes contain underscores only and stay whole.
  const inRow = () => wrapper.findAll('.values input').map(({ element }) => element.id.replace(/.*-/, ''))
  expect(inRow()).toEqual(['repetitions'])
  await input('perceived_exertion').setValue('8')
  expect(inRow()).toEqual(['repetitions'])

  // Closing the details brings the filled-in fields into the row. From then on, emptying one must
  // not take it away under the person's hands.
  await wrapper.setProps({ detailsOpen: false })
  expect(inRow()).toEqual(['added_load', 'repetitions', 'perceived_exertion'])
  await input('added_load').setValue('')
  expect(inRow()).toEqual(['added_load', 'repetitions', 'perceived_exertion'])
  // Or the set would count as one with an unknown weight.
  expect(values()).toMatchObject({ added_load: '', resistance_mode: '' })
})
