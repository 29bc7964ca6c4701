/*
 * Decides whether a routine passes the chosen filters, as separate predicates that a caller can
 * combine. An empty choice means the filter is off and lets everything through. Coverage may be
 * missing, and then a chosen muscle or area finds nothing.
 */
import { matchesEquipmentFilter } from '@/contract/exercises/equipment'
import { BodyAreaRole } from '@/contract/exercises/guidance'
import type { RoutineCoverage } from '@/contract/workouts/routine'

export interface CoverageFilter {
  readonly muscles: readonly string[]
  /** Supporting muscles count too. */
  readonly supporting: boolean
  readonly areas: readonly string[]
  readonly equipment: readonly string[]
}

type Coverage = RoutineCoverage | null | undefined

/**
 * A supporting muscle counts only on request. For hamstrings in a supporting role, choosing them
 * fails by default and passes with the third argument true.
 */
export const matchesMuscleFilter = (coverage: Coverage, muscles: readonly string[], supporting = false): boolean =>
  muscles.length === 0 ||
  (coverage?.muscles ?? []).some(
    ({ code, role }) => muscles.includes(code) && (supporting || role === BodyAreaRole.Primary),
  )

/**
 * The role of a body area is not looked at, so the supporting option affects muscles only.
 */
export const matchesCoverageFilter = (
  coverage: Coverage,
  { muscles, supporting, areas, equipment }: CoverageFilter,
): boolean =>
  matchesMuscleFilter(coverage, muscles, supporting) &&
  (areas.length === 0 || (coverage?.bodyAreas ?? []).some(({ code }) => areas.includes(code))) &&
  matchesEquipmentFilter(coverage, equipment)

/** Unlike the other filters, this one asks for all of its values. */
export const routineHasExercises = (
  routine: { readonly exercises: readonly { readonly exerciseCode: string }[] },
  codes: readonly string[],
): boolean => codes.every((code) => routine.exercises.some(({ exerciseCode }) => exerciseCode === code))

/**
 * One fitting value per list is enough, but both lists must agree.
 */
export const matchesRoutineMetadata = (
  { metadata }: { readonly metadata: { readonly goal: string; readonly experience: string } },
  goals: readonly string[],
  difficulty: readonly string[],
): boolean =>
  (goals.length === 0 || goals.includes(metadata.goal)) &&
  (difficulty.length === 0 || difficulty.includes(metadata.experience))
