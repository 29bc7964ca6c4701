/*
 * Sums up which muscles, body areas and equipment a routine uses. One pass over the exercises
 * folds each muscle and area into a map through `used`, which decides whether an exercise adds to,
 * replaces or leaves the earlier count. Equipment is worked out separately, because a choice
 * between alternatives depends on the needs of all the exercises.
 */
import { equipmentTypeCodes, excludeEquipment, type EquipmentType } from '@/contract/exercises/equipment'
import { BodyAreaRole, bodyAreaCodes, type ExerciseGuidance } from '@/contract/exercises/guidance'
import type { Prescription } from '@/contract/exercises/prescription'
import type { RoutineCoverage } from '@/contract/workouts/routine'

export interface CoveredExercise {
  guidance: ExerciseGuidance | null
  prescription: Prescription
}

interface Use {
  role: BodyAreaRole
  exerciseCount: number
  /**
   * Null as long as no counted exercise has told its sets.
   */
  plannedSets: number | null
}

/** Muscles and body areas count the exercises and sets of the stronger role that they have in the routine. */
export function routineCoverage(exercises: readonly CoveredExercise[]): RoutineCoverage {
  const muscles = new Map<string, Use & Pick<RoutineCoverage['muscles'][number], 'code' | 'bodyArea'>>()
  const areas = new Map<string, Use>()
  for (const { guidance, prescription } of exercises) {
    const sets = prescription.entries?.length ?? null
    for (const { code, bodyArea, role } of guidance?.muscles ?? []) {
      muscles.set(code, { code, bodyArea, ...used(muscles.get(code), role, sets) })
    }
    for (const { code, role } of guidance?.bodyAreas ?? []) areas.set(code, used(areas.get(code), role, sets))
  }
  return {
    muscles: [...muscles.values()],
    bodyAreas: bodyAreaCodes.flatMap((code) => {
      // Walking the fixed code list gives areas a stable order and leaves out unused ones; muscles
      // stay in the order they were first met.
      const use = areas.get(code)
      return use ? [{ code, ...use }] : []
    }),
    unmappedExerciseCount: exercises.filter(({ guidance }) => !guidance?.muscles.length).length,
    equipment: neededEquipment(exercises.map(({ guidance }) => guidance)),
  }
}

function used(before: Use | undefined, role: BodyAreaRole, sets: number | null): Use {
  // A primary use discards what was counted for another role: secondary with 2 exercises, then
  // primary with 3 sets, gives primary, 1 exercise, 3 sets.
  if (!before || (before.role !== role && role === BodyAreaRole.Primary)) {
    return { role, exerciseCount: 1, plannedSets: sets }
  }
  // Reached when a weaker role follows a primary one, which then stays as it is.
  if (before.role !== role) return before
  return {
    role,
    exerciseCount: before.exerciseCount + 1,
    plannedSets: sets === null ? before.plannedSets : (before.plannedSets ?? 0) + sets,
  }
}

/** Null where an exercise needs something unknown; of alternatives, one that is there anyway, else the first. */
function neededEquipment(guidances: readonly (ExerciseGuidance | null)[]): EquipmentType[] | null {
  const needed = new Set<EquipmentType>()
  for (const guidance of guidances) {
    if (!guidance?.equipment) return null
    // This loop has to finish before alternatives are chosen, as a later exercise may need one of
    // them anyway.
    excludeEquipment(guidance.equipment, guidance.equipmentAlternatives).forEach((type) => needed.add(type))
  }
  for (const group of guidances.flatMap((guidance) => guidance?.equipmentAlternatives ?? [])) {
    const [first] = group
    // Each pick counts for the groups after it, so a later group that contains it adds nothing.
    if (first && !group.some((type) => needed.has(type))) needed.add(first)
  }
  return equipmentTypeCodes.filter((type) => needed.has(type))
}
