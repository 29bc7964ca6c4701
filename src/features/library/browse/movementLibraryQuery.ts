/*
 * Carries filters from one library's address to another by keeping the query keys that the target
 * knows and dropping the rest.
 */
import type { LocationQuery } from 'vue-router'

const commonKeys = ['q', 'muscle', 'muscleRole', 'equipment', 'area'] as const
const ownKeys = {
  exercises: ['difficulty'],
  routines: ['exercise'],
  builtin: ['exercise', 'goal', 'difficulty', 'builtInCode'],
} as const
export type MovementLibrary = keyof typeof ownKeys

/** The filters that hold on in another library. */
export function movementLibraryQuery(
  query: LocationQuery,
  library: MovementLibrary,
  withLibraryKeys = true,
): LocationQuery {
  // Without the library's own keys, only the filters common to all libraries are kept.
  const keys: readonly string[] = [...commonKeys, ...(withLibraryKeys ? ownKeys[library] : [])]
  return Object.fromEntries(Object.entries(query).filter(([key, value]) => keys.includes(key) && value !== undefined))
}

export type RoutineScope = 'all' | 'mine' | 'builtin'

/**
 * The scope is in none of the key lists, so an old one is dropped and written anew. For "all" it
 * stays out of the address.
 */
export const routineLibraryQuery = (query: LocationQuery, scope: RoutineScope): LocationQuery => ({
  ...movementLibraryQuery(query, scope === 'builtin' ? 'builtin' : 'routines'),
  ...(scope !== 'all' && { scope }),
})
