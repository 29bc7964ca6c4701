/*
 * Checks the limits of the prescription schema, the planned numbers that ranges turn into, and the
 * upgrade of older field values. The first table looks only at whether parsing succeeds, while
 * most later tests compare whole results, so a surplus value or a changed order fails them.
 * `value`, `entry`, `drag` and `reading` are shared between cases, so a function that wrote to its
 * input could disturb the cases after it.
 */
import { describe, expect, it } from 'vitest'
import { entryPlannedValues, migratePrescription, PrescriptionSchema } from './prescription'

const value = { fieldCode: 'repetitions', value: 5 }
const entry = { values: [value] }

// Limits are tried in pairs, such as 100 and 101 entries or 40 and 41 values, so a bound moved by
// one fails a case. `climbing` with only an order is refused because its attempt rest is required.
// A range from 12 down to 8 passes, since the schema does not compare the two bounds.
it.each([
  [{}, true],
  [{ entries: [] }, false],
  [{ entries: Array(100).fill(entry) }, true],
  [{ entries: Array(101).fill(entry) }, false],
  [{ values: Array(40).fill(value) }, true],
  [{ values: Array(41).fill(value) }, false],
  [{ entries: [{ values: Array(41).fill(value) }] }, false],
  [{ restSeconds: 86_400 }, true],
  [{ restSeconds: 86_401 }, false],
  [{ restSeconds: 2.5 }, false],
  [{ climbing: { order: 'rounds' } }, false],
  [{ entries: [{ values: [], ranges: [{ fieldCode: 'weight', lower: 12, upper: 8 }] }] }, true],
])('prescription %#', (prescription, valid) => {
  expect(PrescriptionSchema.safeParse(prescription).success).toBe(valid)
})

it('plans the middle of a repetitions range unless a value is given', () => {
  const ranges = [
    { fieldCode: 'repetitions', lower: 8, upper: 11 },
    { fieldCode: 'repetitions_in_reserve', lower: 1, upper: 3 },
    { fieldCode: 'weight', lower: 20, upper: 30 },
  ]
  // (8 + 11) / 2 is 9.5 and rounds to 10; (1 + 3) / 2 is 2. Weight gets no planned value because
  // its code does not start with `repetitions`.
  expect(entryPlannedValues({ values: [], ranges })).toEqual([
    { fieldCode: 'repetitions', value: 10 },
    { fieldCode: 'repetitions_in_reserve', value: 2 },
  ])
  const planned = entryPlannedValues({ values: [value], ranges: ranges.slice(0, 1) })
  expect(planned).toEqual([value])
  // Equal but not the same object, so changing a planned value leaves the prescription alone.
  expect(planned[0]).not.toBe(value)
})

describe('an older prescription', () => {
  const drag = { fieldCode: 'grip_type', value: 'three_finger_drag' }
  const reading = { fieldCode: 'machine_reading', value: 4 }

  it.each([
    ['one_arm_left', ['finger_count_left']],
    ['one_arm_right', ['finger_count_right']],
    ['two_arm', ['finger_count_left', 'finger_count_right']],
  ])('turns its three-finger drag with %s into an open hand', (arms, fingerCounts) => {
    const values = [drag, { fieldCode: 'arm_configuration', value: arms }, reading]
    expect(migratePrescription({ values })).toEqual({
      values: [
        { fieldCode: 'grip_type', value: 'open_hand' },
        { fieldCode: 'arm_configuration', value: arms },
        ...fingerCounts.map((fieldCode) => ({ fieldCode, value: 3 })),
      ],
    })
    // The grip is rewritten in place during migration, so this holds only while the values are
    // copied first.
    expect(drag.value).toBe('three_finger_drag')
  })

  it('keeps a finger count that it has and loses machine readings everywhere', () => {
    const count = { fieldCode: 'finger_count_left', value: 2 }
    // No arms are given here, so both sides count as used: the left keeps its 2 and only the right
    // would be filled in.
    expect(migratePrescription({ values: [drag, count] }).values).toContainEqual(count)
    const ranges = [{ fieldCode: 'machine_reading', lower: 1, upper: 2 }]
    // A range list that loses its last range stays as an empty list and does not disappear.
    expect(migratePrescription({ restSeconds: 60, entries: [{ values: [reading, value], ranges }] })).toEqual({
      restSeconds: 60,
      entries: [{ values: [value], ranges: [] }],
    })
  })
})
