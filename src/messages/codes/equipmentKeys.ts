/*
 * Gives the message keys for equipment types, their groups and the texts of the equipment filter.
 */
import { equipmentGroupCodes, equipmentTypeCodes, noEquipmentCode } from '@/contract/exercises/equipment'
import { type CodeKeys, codeKeys } from './codeKeys'

/**
 * The target has no prototype, so a code such as `constructor` finds no label. Object.assign
 * copies into it, so that survives.
 */
export const exerciseEquipmentLabels: CodeKeys = Object.freeze(
  Object.assign(
    Object.create(null),
    { [noEquipmentCode]: 'exerciseEquipment.noEquipment' },
    codeKeys('exerciseEquipment.types', equipmentTypeCodes),
  ),
)

export const equipmentGroupLabels = codeKeys('exerciseEquipment.groups', equipmentGroupCodes)

export const equipmentFilterLabels = {
  label: 'exerciseGuide.equipment',
  search: 'exerciseEquipment.search',
  noMatches: 'exerciseEquipment.noMatches',
  clear: 'catalogueFilters.clear',
  count: 'catalogueFilters.activeCount',
} as const
