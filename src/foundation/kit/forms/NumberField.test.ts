// @vitest-environment happy-dom
import { expect, it, onTestFinished, vi } from 'vitest'
import { mountWithApp } from '@tests/support/mountWithApp'
import NumberField from './NumberField.vue'
import TypedNumberInput from './TypedNumberInput.vue'

function inGerman(): void {
  document.documentElement.lang = 'de'
  // The language belongs to the document that the tests share. It is reset even when a test fails,
  // or later ones would read their numbers as German.
  onTestFinished(() => void (document.documentElement.lang = ''))
}

/**
 * Mounts the field with an owner that hands each update straight back as a prop, as `v-model`
 * does. The handler names `field` before it is assigned, so it relies on no update being sent
 * during mounting.
 */
function numberField(modelValue: number | null, props: { integer?: boolean; max?: number; notice?: string } = {}) {
  const field = mountWithApp(NumberField, {
    props: {
      label: 'Weight',
      modelValue,
      ...props,
      'onUpdate:modelValue': (value: number | null) => void field.setProps({ modelValue: value }),
    },
  })
  const input = field.get('input')
  // Types an entry and leaves the field, then gives the text that is shown and the number that the
  // owner holds.
  const enter = async (entry: string) => {
    await input.setValue(entry)
    await input.trigger('blur')
    return [input.element.value, field.props('modelValue')]
  }
  return { field, input, enter }
}

// In English the comma in "1,800" groups thousands, and the text is rewritten only when the field
// is left. The comma in "72,5" can only be a decimal sign, so that text stays as typed.
it('shows how it understood what was typed, once it is left', async () => {
  const { input, enter } = numberField(null)
  await input.setValue('1,800')
  expect(input.element.value).toBe('1,800')
  expect(await enter('1,800')).toEqual(['1800', 1800])
  expect(await enter('72,5')).toEqual(['72,5', 72.5])
})

// In German "1,800" may be 1.8 or a grouped 1800. The owner gets null and loses the 1.125 it held,
// so that an old number doesn't pass for the new entry, and the invalid input holds its form back.
it('asks which number is meant, keeps what was typed, and holds none until it is answered', async () => {
  inGerman()
  const { field, input, enter } = numberField(1.125)
  expect(await enter('1,800')).toEqual(['1,800', null])
  expect([field.get('[role=alert]').text(), input.element.checkValidity()]).toEqual([
    '1800 or 1,8? Enter the one you mean.',
    false,
  ])
  expect(await enter('1,8')).toEqual(['1,8', 1.8])
  expect([field.find('[role=alert]').exists(), input.element.checkValidity()]).toEqual([false, true])
})

// Typed by a person, "1,125" would have the same doubtful shape in German as "1,800" above. As the
// text is exactly what the field filled in, it keeps its known number.
it('knows what it filled in itself, in either language', async () => {
  const english = numberField(1.125)
  expect(await english.enter(english.input.element.value)).toEqual(['1.125', 1.125])
  inGerman()
  const german = numberField(1.125)
  expect(await german.enter(german.input.element.value)).toEqual(['1,125', 1.125])
})

// The entries fail for different reasons: a unit, a fraction where `integer` is set, a negative
// number although no minimum is passed, and one more than the maximum.
it.each([
  ['90 g', 'Enter just the number.'],
  ['1,5', 'Enter a whole number.'],
  ['-1', 'Enter 0 or more.'],
  ['1441', 'Enter 1440 or less.'],
])('says in words what is wrong with “%s”', async (entry, words) => {
  const { field, enter } = numberField(null, { integer: true, max: 1440 })
  await enter(entry)
  expect(field.get('[role=alert]').text()).toBe(words)
})

it('lets somebody type on before it complains or gives notice', async () => {
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  const { field, input } = numberField(null, { max: 1440, notice: '' })
  await input.setValue('2000')
  await field.setProps({ notice: 'Is that right?' })
  expect([field.find('[role=alert]').exists(), field.get('[aria-live]').text()]).toEqual([false, ''])
  // Longer than the 800 ms pause of `useSettled`.
  await vi.advanceTimersByTimeAsync(1000)
  // The error comes first: while 2000 is over the maximum, the notice is held back. It appears
  // below once 200 has settled as a valid number.
  expect([field.find('[role=alert]').exists(), field.get('[aria-live]').text()]).toEqual([true, ''])
  await input.setValue('200')
  await vi.advanceTimersByTimeAsync(1000)
  expect([field.find('[role=alert]').exists(), field.get('[aria-live]').text()]).toEqual([false, 'Is that right?'])
})

it('gives an owner that reads text the plain text, or none and the question while there is a doubt', async () => {
  inGerman()
  const owned = mountWithApp(TypedNumberInput, { props: { modelValue: '1.125' } })
  const input = owned.get('input')
  expect(input.element.value).toBe('1,125')
  // In German the point in "1.800" groups thousands, which gives "1800". "1,800" is in doubt and
  // gives an empty text with the question, and "1/2" is no number and passes as it is, which
  // withdraws the question.
  for (const entry of ['1.800', '1,800', '1/2']) await input.setValue(entry)
  expect(owned.emitted('update:modelValue')).toEqual([['1800'], [''], ['1/2']])
  expect(owned.emitted('question')).toEqual([['1800 or 1,8? Enter the one you mean.'], ['']])
})

// "135" is selected from 0 to 3 when the focus arrives by itself, without a pointer.
it('is selected when a key enters it, but leaves the cursor where it was when somebody comes back to the page', async () => {
  const { input } = numberField(135)
  const { element } = input
  element.focus()
  expect([element.selectionStart, element.selectionEnd]).toEqual([0, 3])
  element.setSelectionRange(1, 1)
  // The browser tells it so, and the field stays the active element.
  await input.trigger('blur')
  // The blur was only dispatched, so the input was still the active element, which
  // `selectingEntry` takes as the page being away. This focus must then keep the cursor at 1 and
  // not select everything again.
  await input.trigger('focus')
  expect([element.selectionStart, element.selectionEnd]).toEqual([1, 1])
})
