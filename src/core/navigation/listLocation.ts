/*
 * Matches detail pages to the lists they belong to by path alone, and turns a list's address into
 * a text key for comparing two visits. For the nutrition list the key fills in the defaults first,
 * so a bare address and one that spells them out are equal.
 */
import type { RouteLocationNormalized } from 'vue-router'
import type { NutritionWindowCode } from '@/contract/reads/nutrition'
import { paths } from '@/contract/sync/paths'

export const isNutrientDetailPath = (path: string): boolean => /^\/nutrients\/[^/]+$/.test(path)
export const isListDetailPath = (path: string): boolean => /^\/(?:exercises|mindfulness\/practices)\/[^/]+$/.test(path)

/** Whether the detail page is reached from, and left for, the list. */
export function listDetailReturn(detailPath: string, listPath: string): boolean {
  if (listPath === paths.nutrition) return isNutrientDetailPath(detailPath)
  return (listPath === paths.movement || listPath === paths.mindfulness) && isListDetailPath(detailPath)
}

type Place = Pick<RouteLocationNormalized, 'path' | 'query' | 'hash'>

export function nutritionWindowQuery({ query }: Pick<Place, 'query'>): NutritionWindowCode {
  return query.window === '30d' || query.window === 'phase' ? query.window : '7d'
}

/** Equal for two visits of a list that show the same. */
export function listLocationKey(place: Place): string {
  const { path, query, hash } = place
  const shown =
    path === paths.nutrition
      ? { ...query, window: nutritionWindowQuery(place), section: query.section ?? 'overview' }
      : query
  // Sorted by name, so the order in the address has no effect: ?b=1&a=2 and ?a=2&b=1 both give a
  // before b.
  const entries = Object.entries(shown).sort(([a], [b]) => (a < b ? -1 : 1))
  return JSON.stringify([path, entries, hash])
}
