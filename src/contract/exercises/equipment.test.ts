/*
 * Pins the rules for equipment lists: which alternative groups are refused and with which message,
 * the fixed order of the output, and how the filter treats missing and empty equipment.
 */
import { expect, it } from 'vitest'
import {
  equipmentAlternativesIssue,
  equipmentInUse,
  excludeEquipment,
  matchesEquipmentFilter,
  type EquipmentType,
} from './equipment'

const incomplete = 'Supply the complete equipment list when specifying alternatives.'
const ungrouped = 'Each alternative group needs at least two distinct types; each type may belong to only one group.'

// A missing list is refused even with no groups, null only once there is a group. Barbell listed
// twice makes two items but one distinct type, so it fails like the dumbbell that sits in two
// groups.
it.each<[EquipmentType[] | null | undefined, EquipmentType[][] | undefined, string | undefined]>([
  [undefined, undefined, undefined],
  [undefined, [], incomplete],
  [null, [], undefined],
  [null, [['barbell', 'dumbbell']], incomplete],
  [['barbell'], [['barbell']], ungrouped],
  [['barbell'], [['barbell', 'barbell']], ungrouped],
  [
    ['barbell', 'dumbbell', 'kettlebell'],
    [
      ['barbell', 'dumbbell'],
      ['dumbbell', 'kettlebell'],
    ],
    ungrouped,
  ],
  [['barbell'], [['barbell', 'dumbbell']], 'Every alternative must be in the complete equipment list.'],
  [['bench', 'barbell', 'dumbbell'], [['barbell', 'dumbbell']], undefined],
])('equipment %j with the alternatives %j: %s', (equipment, alternatives, issue) => {
  expect(equipmentAlternativesIssue(equipment, alternatives)).toBe(issue)
})

it('lists equipment in one order, whatever the order of the exercises', () => {
  expect(excludeEquipment(['bench', 'barbell', 'dumbbell'], [['barbell', 'dumbbell']])).toEqual(['bench'])
  // The null guidance and the null equipment add nothing, and the empty list adds `no_equipment`.
  // Barbell comes out before sled, as in the table of types, although it was given after it.
  expect(equipmentInUse([null, { equipment: null }, { equipment: ['sled', 'barbell'] }, { equipment: [] }])).toEqual([
    'no_equipment',
    'barbell',
    'sled',
  ])
})

it.each<[EquipmentType[] | null, string[], boolean]>([
  [null, [], true],
  [null, ['no_equipment'], false],
  [[], ['barbell'], false],
  [[], ['no_equipment'], true],
  [['barbell', 'bench'], ['bench', 'sled'], true],
  [['barbell'], ['no_equipment'], false],
])('equipment %j passes the filter %j: %s', (equipment, selected, passes) => {
  expect(matchesEquipmentFilter({ equipment }, selected)).toBe(passes)
})
