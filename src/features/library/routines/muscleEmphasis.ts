/*
 * Turns a routine's planned sets into emphasis for a body model, a ranking and lists of labels.
 * `muscleEmphasis` gives each muscle its level, and both the model's regions and the ranking are
 * built on it, so the two agree. The labels go by role alone and use no levels.
 */
import { muscleLabel } from '@/body3d/viewer/muscles/muscleCatalogue'
import { highlightOpacityLevels } from '@/body3d/viewer/muscles/muscleHighlight'
import { BodyAreaRole } from '@/contract/exercises/guidance'
import { muscleRegionIds } from '@/contract/records/muscles'
import type { RoutineCoverage } from '@/contract/workouts/routine'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { exerciseGuideLabels } from '@/messages/codes/exerciseGuideLabels'

type Muscles = readonly Pick<RoutineCoverage['muscles'][number], 'code' | 'role' | 'plannedSets'>[]

/**
 * A supporting muscle counts half, so 6 supporting sets weigh as much as 3 primary ones. Missing
 * sets count as none.
 */
const weightedSets = ({ role, plannedSets }: Muscles[number]) =>
  (plannedSets ?? 0) * (role === BodyAreaRole.Primary ? 1 : 0.5)

/** A level from 0 to 3 for each muscle, measured against the most worked one. */
export function muscleEmphasis(muscles: Muscles): Record<string, number> {
  // At least 1, so that an empty list or one without sets does not divide by zero. Weights of 6,
  // 3, 1 and 0 give the levels 3, 2, 1 and 0: rounding up keeps every trained muscle visible.
  const reference = Math.max(1, ...muscles.map(weightedSets))
  // Divided first, a rounding error would add a level.
  return Object.fromEntries(muscles.map((muscle) => [muscle.code, Math.ceil((3 * weightedSets(muscle)) / reference)]))
}

export function emphasisRegionLevels(muscles: Muscles): Record<string, number> {
  const regions: Record<string, number> = {}
  for (const [code, level] of Object.entries(muscleEmphasis(muscles))) {
    for (const region of muscleRegionIds[code] ?? []) {
      // Where muscles share a region, the strongest opacity holds; they are not added up.
      regions[region] = Math.max(regions[region] ?? 0, highlightOpacityLevels[level] ?? 0)
    }
  }
  return regions
}

export function rankedMuscles(muscles: Muscles): (Muscles[number] & { level: number })[] {
  const levels = muscleEmphasis(muscles)
  // At equal levels the plain number of sets decides: primary muscles with 10 and 9 sets both
  // reach level 3, and the one with 10 comes first. The mapped copy is sorted, not the caller's
  // list.
  return muscles
    .map((muscle) => ({ ...muscle, level: levels[muscle.code] ?? 0 }))
    .sort((a, b) => b.level - a.level || (b.plannedSets ?? 0) - (a.plannedSets ?? 0))
}

export function coverageAreaLabels(coverage: RoutineCoverage | undefined, text: TextFunction) {
  function labelsOf(role: BodyAreaRole): string[] {
    const muscles = coverage?.muscles.filter((muscle) => muscle.role === role) ?? []
    // A body area is named only if no listed muscle of the same role lies in it, which avoids
    // naming the area beside its own muscles. Without coverage both lists are empty.
    const areas =
      coverage?.bodyAreas.filter(
        (area) => area.role === role && !muscles.some(({ bodyArea }) => bodyArea === area.code),
      ) ?? []
    return [
      ...muscles.map(({ code }) => muscleLabel(code, text)),
      ...areas.map(({ code }) => text(exerciseGuideLabels.bodyAreas[code])),
    ]
  }
  return { primary: labelsOf(BodyAreaRole.Primary), supporting: labelsOf(BodyAreaRole.Supporting) }
}
