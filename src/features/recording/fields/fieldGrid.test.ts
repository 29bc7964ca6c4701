/*
 * Checks how the fields of a set or climb are chosen and ordered, when a set counts as complete,
 * and how durations and grades are converted. The fields come from shared support data, and the
 * text function returns its key, so no translations are needed. Expected lists hold field codes in
 * display order, so a change of sorting fails here as well as a change of selection.
 */
import { expect, it } from 'vitest'
import { nearestScaleLabel, parseScaleValue } from '@/foundation/formatting/orderedScale'
import { boulderGrades, recordingField, strengthFields } from '@tests/support/recordingFields'
import { joinDuration, splitDuration } from './durationParts'
import { visibleEntryFields } from './entryRules'
import { arrangeFields } from './fieldGrid'
import { gradeToneForLabel } from './grades'
import { isRecordingComplete } from './recordingForm'

const codes = (fields: readonly { fieldCode: string }[]) => fields.map(({ fieldCode }) => fieldCode)
const setup = { entryKind: 'set', text: (key: string) => key } as const

it('shows what is required, or else the first three fields', () => {
  const row = (separate: boolean) => arrangeFields({ ...setup, fields: strengthFields, compact: true }, separate)
  expect(codes(row(false).prominent)).toEqual(['weight', 'repetitions'])
  expect(codes(row(false).optional)).toEqual(['perceived_exertion'])
  expect(codes(row(true).prominent)).toEqual(['weight', 'repetitions_right', 'repetitions_left'])
  // None of these is required, so the first three in the given order lead, with set_role passed
  // over.
  const fields = ['set_role', 'a', 'b', 'c', 'd'].map((code) => recordingField(code))
  expect(codes(arrangeFields({ ...setup, fields }, false).prominent)).toEqual(['a', 'b', 'c'])
})

it('hides the fields of a set from a climb unless they hold something', () => {
  const fields = ['set_role', 'repetitions', 'attempts', 'climbing_setting', 'duration'].map((code) =>
    recordingField(code),
  )
  // The blank set_role is trimmed to nothing and drops out, while the typed repetitions stay.
  // Fields without a leading rank tie, so they keep their given order behind duration and
  // climbing_setting.
  expect(codes(visibleEntryFields('problem', fields, [{ repetitions: '2', set_role: ' ' }]))).toEqual([
    'duration',
    'climbing_setting',
    'repetitions',
    'attempts',
  ])
})

// One side is enough for repetitions, and a weight of 0 counts as told. 2.5 fails because
// repetitions must be whole.
it.each([
  [{ repetitions: '5', weight: '0' }, true],
  [{ repetitions_left: '5', weight: '60' }, true],
  [{ repetitions: '5' }, false],
  [{ repetitions: '2.5', weight: '60' }, false],
  [{ repetitions: '5', weight: '-5' }, false],
])('%j is a complete set: %s', (values, complete) => {
  expect(isRecordingComplete(strengthFields, values)).toBe(complete)
})

it('splits a duration into the parts that are shown', () => {
  expect(splitDuration(5700, 'h')).toEqual({ hours: 1, minutes: 35, seconds: 0 })
  expect(splitDuration(5700, 'min')).toEqual({ hours: null, minutes: 95, seconds: 0 })
  // Seconds keep their fraction, but 12.5 split into minutes and seconds comes back as 13.
  expect([splitDuration(12.5, 's'), splitDuration(12.5, 'min'), splitDuration(null, 'h')].map(joinDuration)).toEqual([
    12.5,
    13,
    null,
  ])
})

it('reads a grade in each of its forms, and colours it', () => {
  // Numbers, and text such as 4.5, are positions on the scale. 6A does not belong to v_boulder, so
  // that pairing gives undefined.
  const forms = [4, '6A', 'v_boulder:V6', '4.5', 'v_boulder:6A', '', 'hard']
  expect(forms.map((form) => parseScaleValue(boulderGrades, form))).toEqual([
    4,
    4,
    6,
    4.5,
    undefined,
    undefined,
    undefined,
  ])
  expect(nearestScaleLabel(boulderGrades.scales[0], 5)).toBe('6A')
  // 8a+ and 8C share a degree but not a colour; V3 has no leading digit.
  expect(['4', '5', '6c', '7b', '8a+', '8C', '9a', 'V3'].map(gradeToneForLabel).join(' ')).toBe(
    'yellow orange blue red black white white unknown',
  )
})
