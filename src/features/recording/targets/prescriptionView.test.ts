/*
 * Checks the planned-target table, the edits behind it, the choice of editable fields and the
 * hangboard wording. The edits are mostly read back through the table, so these cases cover both
 * modules together. A stub stands in for the translations and default preferences give the units.
 */
import { expect, it } from 'vitest'
import { normaliseMeasurementPreferences } from '@/contract/exercises/measurementPreferences'
import type { Prescription } from '@/contract/exercises/prescription'
import { fieldValues, recordingField, strengthFields } from '@tests/support/recordingFields'
import { hangboardSetupFacts, hangboardTimingSummary } from './hangboardTexts'
import { withBound, withEntryAdded, withEntryRemoved, withRangeToggled, withValue } from './prescriptionEdits'
import { editableFields, targetTable, prescribedTargetText } from './prescriptionView'

/**
 * Answers the last part of a key, so 'common.rangeJoin' reads "rangeJoin" in the expected texts.
 */
const text = (key: string) => key.split('.').at(-1) ?? ''
const set = (repetitions: number) => ({ values: fieldValues({ repetitions, weight: 60 }) })
const table = (prescription: Prescription) =>
  targetTable(prescription, strengthFields, (field, entry) =>
    prescribedTargetText(field, entry, { text }, normaliseMeasurementPreferences()),
  )

it('folds only neighbours that read the same', () => {
  const { rows } = table({ entries: [set(8), set(8), set(8), set(6), set(8)] })
  // The last set of 8 stays apart from the first three because the 6 lies between them.
  expect(rows.map(({ count, cells }) => `${count}: ${cells.join(', ')}`)).toEqual([
    '3: 8, 60 kg',
    '1: 6, 60 kg',
    '1: 8, 60 kg',
  ])
  // A set role alone makes no column when no repetition field is planned.
  expect(table({ entries: [{ values: fieldValues({ set_role: 'warmup' }) }] }).columns).toEqual([])
})

it('turns a value into a range and back, on copies', () => {
  const planned = { entries: [set(8)] }
  const ranged = withRangeToggled(planned, 0, 'repetitions')
  // The added entry repeats the range 8 to 8, and only its upper bound then becomes 12.
  const wider = withBound(withEntryAdded(ranged), 1, 'repetitions', 'upper', 12)
  expect(table(wider).rows.map(({ cells }) => cells[0])).toEqual(['8', '8 rangeJoin 12'])
  // Toggling back removes the range and does not restore the 8, so only the weight is left.
  expect(withRangeToggled(ranged, 0, 'repetitions').entries).toEqual([
    { values: fieldValues({ weight: 60 }), ranges: [] },
  ])
  expect(withEntryRemoved(planned, 0)).toEqual({})
  expect(withValue({}, null, recordingField('sets'), '3')).toEqual({ values: fieldValues({ sets: 3 }) })
  // The starting plan must come through all the edits above unchanged.
  expect(planned).toEqual({ entries: [set(8)] })
})

it('shows at first the usual fields and those that are planned', () => {
  const { collapsed, hasHidden } = editableFields(
    { entries: [{ values: fieldValues({ perceived_exertion: 7 }) }] },
    'set',
    strengthFields,
  )
  // Exertion is not among the usual fields; it shows because an entry plans it.
  expect(collapsed.entry.map(({ fieldCode }) => fieldCode)).toEqual(['repetitions', 'weight', 'perceived_exertion'])
  expect(hasHidden).toBe(true)
})

it('words a hangboard protocol and its hands', () => {
  const protocol = { prepare: 10, hang: 7, rest: 3, setRest: 180, repetitions: 6, sets: 3 }
  expect(hangboardTimingSummary(protocol, text)).toBe('sets: 3 · 6 × 7 s · rest 0:03 · betweenSets 3:00')
  // A single repetition drops the set count and takes the rest from `setRest`.
  expect(hangboardTimingSummary({ ...protocol, repetitions: 1 }, text)).toBe('3 × 7 s · rest 3:00')
  const facts = hangboardSetupFacts({ arms: 'one_arm_left', edgeMm: 20, resistance: 'assisted', loadKg: 5 }, text)
  // One active hand gives one fact; the empty text in the middle is the grip, which this context
  // lacks.
  expect(facts.map(({ value }) => value)).toEqual(['20 mm', '', 'assistance: 5 kg'])
})
