/*
 * Checks the way from typed texts to recorded values: trimming, number parsing, the role a set
 * receives, and which entries are kept. It also covers the rule that ties weight to repetitions,
 * and how roles are displayed.
 */
import { expect, it } from 'vitest'
import { entriesFromForm, fieldValuesFromForm, hasOtherFieldInput, requireWeightWithRepetitions } from './recordingForm'
import { isNonDefaultSetRole, setRoleDisplay } from './setRole'

/**
 * The overrides are spread last, so they replace the defaults of an optional decimal field.
 */
const field = (fieldCode: string, change = {}) => ({
  fieldCode,
  valueKind: 'decimal' as const,
  scaleFamilyCode: null,
  required: false,
  ...change,
})
const weight = field('weight')
const grip = field('grip_type', { valueKind: 'categorical' })
const grade = field('route_grade', { scaleFamilyCode: 'route_grade' })
const role = field('set_role', { valueKind: 'categorical' })

it('turns what was typed into values, and gives a set that holds anything its role', () => {
  // The comma is read as a decimal point, and repetitions is ignored because no such field is
  // passed.
  const texts = { grip_type: ' open ', route_grade: 'french:7a', weight: '62,5', set_role: ' ', repetitions: '8' }
  // Values follow the order of the fields, but the role is blank here and is added at the end as
  // working.
  expect(fieldValuesFromForm([weight, role, grip, grade], texts)).toEqual([
    { fieldCode: 'weight', value: 62.5 },
    { fieldCode: 'grip_type', value: 'open' },
    { fieldCode: 'route_grade', value: 'french:7a' },
    { fieldCode: 'set_role', value: 'working' },
  ])
  // A role is not added to a set without other values, or an empty set would look filled.
  expect(fieldValuesFromForm([weight, role], { weight: ' ', set_role: '' })).toEqual([])
  expect(fieldValuesFromForm([weight], { weight: 'heavy' })).toEqual([])
})

it('keeps the entries that hold anything', () => {
  const entries = [
    { values: { weight: '60' }, notes: ' slow ', label: '', externalUrl: null },
    { values: { weight: ' ' }, notes: '  ' },
    { values: {}, project: { projectId: 4 } },
  ]
  // Blank notes, labels and links are left out of the result. The second entry holds nothing and
  // disappears, while a project alone keeps the third.
  expect(entriesFromForm([weight], entries)).toEqual([
    { values: [{ fieldCode: 'weight', value: 60 }], notes: 'slow' },
    { values: [], project: { projectId: 4 } },
  ])
  expect(hasOtherFieldInput({ weight: '60', repetitions: ' ' }, 'weight')).toBe(false)
  expect(hasOtherFieldInput({ weight: '60', repetitions: '8' }, 'weight')).toBe(true)
})

it('asks for the weight where repetitions have to be told', () => {
  const required = (repetitions: boolean) =>
    requireWeightWithRepetitions([field('repetitions', { required: repetitions }), weight, grip]).map(
      (each) => each.required,
    )
  // Weight becomes required only along with repetitions; grip_type is unaffected.
  expect(required(true)).toEqual([true, true, false])
  expect(required(false)).toEqual([false, false, false])
})

it('names the roles that it knows, and shows any other as it is', () => {
  const text = (key: string) => key
  expect(setRoleDisplay(' ', text)).toEqual({
    code: 'working',
    mark: 'exercise.recording.typeMarks.working',
    label: 'exercise.edit.types.working',
  })
  expect(setRoleDisplay('cluster', text)).toEqual({ code: 'cluster', mark: '–', label: 'cluster' })
  // True for the weight field too: only the role field holding the default gives false here.
  expect([weight, role].map(({ fieldCode }) => isNonDefaultSetRole({ fieldCode, value: 'working' }))).toEqual([
    true,
    false,
  ])
})
