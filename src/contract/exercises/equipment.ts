/*
 * Holds the vocabulary of equipment and the functions that check, reduce, collect and filter
 * equipment lists. One frozen table maps each type to its group; the type union, the code list and
 * the zod enum are derived from it, so a key added there reaches them all. The functions share a
 * convention: an empty list means that no equipment is needed, while null or undefined means that
 * nothing is stated.
 */
import { z } from 'zod'

export const EquipmentGroup = {
  FreeWeights: 'free_weights',
  Machines: 'machines',
  Supports: 'supports',
  Accessories: 'accessories',
  Cardio: 'cardio',
  Sport: 'sport',
} as const
export type EquipmentGroup = (typeof EquipmentGroup)[keyof typeof EquipmentGroup]
export const equipmentGroupCodes = Object.freeze(Object.values(EquipmentGroup))

/**
 * The order of the keys matters, because `equipmentInUse` returns its codes in this order.
 */
export const equipmentTypeGroups = Object.freeze({
  barbell: EquipmentGroup.FreeWeights,
  dumbbell: EquipmentGroup.FreeWeights,
  kettlebell: EquipmentGroup.FreeWeights,
  ez_bar: EquipmentGroup.FreeWeights,
  trap_bar: EquipmentGroup.FreeWeights,
  weight_plate: EquipmentGroup.FreeWeights,
  cable_machine: EquipmentGroup.Machines,
  smith_machine: EquipmentGroup.Machines,
  leg_press: EquipmentGroup.Machines,
  leg_curl: EquipmentGroup.Machines,
  leg_extension: EquipmentGroup.Machines,
  hack_squat: EquipmentGroup.Machines,
  lat_pulldown: EquipmentGroup.Machines,
  bench: EquipmentGroup.Supports,
  squat_rack: EquipmentGroup.Supports,
  pull_up_bar: EquipmentGroup.Supports,
  parallel_bars: EquipmentGroup.Supports,
  gym_rings: EquipmentGroup.Supports,
  box: EquipmentGroup.Supports,
  wall: EquipmentGroup.Supports,
  back_extension_bench: EquipmentGroup.Supports,
  nordic_bench: EquipmentGroup.Supports,
  resistance_band: EquipmentGroup.Accessories,
  suspension_trainer: EquipmentGroup.Accessories,
  battle_rope: EquipmentGroup.Accessories,
  stability_ball: EquipmentGroup.Accessories,
  ab_wheel: EquipmentGroup.Accessories,
  foam_roller: EquipmentGroup.Accessories,
  sled: EquipmentGroup.Accessories,
  jump_rope: EquipmentGroup.Accessories,
  rowing_machine: EquipmentGroup.Cardio,
  air_bike: EquipmentGroup.Cardio,
  stair_climber: EquipmentGroup.Cardio,
  elliptical: EquipmentGroup.Cardio,
  ski_erg: EquipmentGroup.Cardio,
  bicycle: EquipmentGroup.Sport,
  indoor_trainer: EquipmentGroup.Sport,
  climbing_wall: EquipmentGroup.Sport,
  hangboard: EquipmentGroup.Sport,
  campus_board: EquipmentGroup.Sport,
  grip_block: EquipmentGroup.Sport,
  climbing_rope_kit: EquipmentGroup.Sport,
  pull_buoy: EquipmentGroup.Sport,
  flotation_belt: EquipmentGroup.Sport,
})
export type EquipmentType = keyof typeof equipmentTypeGroups
/**
 * `Object.keys` is typed as a list of strings, hence the cast.
 */
export const equipmentTypeCodes = Object.freeze(Object.keys(equipmentTypeGroups) as EquipmentType[])
export const EquipmentTypeSchema = z.enum(equipmentTypeCodes)

export const noEquipmentCode = 'no_equipment'
export type EquipmentCode = typeof noEquipmentCode | EquipmentType
export const equipmentCodes: readonly EquipmentCode[] = Object.freeze([noEquipmentCode, ...equipmentTypeCodes])

type EquipmentGroups = readonly (readonly EquipmentType[])[]
interface EquipmentNeed {
  equipment?: readonly EquipmentType[] | null | undefined
}

/**
 * Returns the message for the first rule broken, or undefined when the alternatives fit the list.
 */
export function equipmentAlternativesIssue(
  equipment: readonly EquipmentType[] | null | undefined,
  alternatives: EquipmentGroups | undefined,
): string | undefined {
  if (!alternatives) return undefined
  if (equipment === undefined || (equipment === null && alternatives.length > 0)) {
    return 'Supply the complete equipment list when specifying alternatives.'
  }
  const types = alternatives.flat()
  // Flattening the groups lets one comparison of sizes find repeats within a group and across
  // groups: barbell, dumbbell and dumbbell, kettlebell make four items but three distinct types.
  // The length test is still needed, since a group of one has no repeat.
  if (alternatives.some((group) => group.length < 2) || new Set(types).size < types.length) {
    return 'Each alternative group needs at least two distinct types; each type may belong to only one group.'
  }
  if (types.some((type) => !equipment?.includes(type))) {
    return 'Every alternative must be in the complete equipment list.'
  }
  return undefined
}

export function excludeEquipment(equipment: readonly EquipmentType[], groups: EquipmentGroups = []): EquipmentType[] {
  // What remains are the types without an alternative: bench, barbell and dumbbell with barbell
  // and dumbbell grouped leave bench.
  const excluded = new Set(groups.flat())
  return equipment.filter((type) => !excluded.has(type))
}

export function equipmentInUse(guidances: readonly (EquipmentNeed | null | undefined)[]): EquipmentCode[] {
  const used = new Set<EquipmentCode>()
  for (const equipment of guidances.map((guidance) => guidance?.equipment)) {
    // Null and undefined fail this comparison and add nothing in the loop below either.
    if (equipment?.length === 0) used.add(noEquipmentCode)
    for (const type of equipment ?? []) used.add(type)
  }
  // Filtering the full code list, instead of spreading the set, gives a fixed order with
  // `no_equipment` first.
  return equipmentCodes.filter((code) => used.has(code))
}

export function matchesEquipmentFilter(
  guidance: EquipmentNeed | null | undefined,
  selected: readonly string[],
): boolean {
  // This has to come before the test for missing equipment, or exercises that state none would
  // vanish from an unfiltered list.
  if (selected.length === 0) return true
  const equipment = guidance?.equipment
  if (!equipment) return false
  // One shared type is enough: barbell and bench pass a filter of bench and sled.
  return equipment.length === 0 ? selected.includes(noEquipmentCode) : equipment.some((type) => selected.includes(type))
}
