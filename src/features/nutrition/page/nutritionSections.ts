/*
 * Decides which section of the nutrition page an address opens, and builds the links that switch
 * between them. Both work from one list, whose order is the order of the links and whose codes
 * form the section type.
 */
import type { LocationQuery } from 'vue-router'
import { paths } from '@/contract/sync/paths'
import type { TextFunction } from '@/foundation/formatting/textFunction'

const sections = [
  { code: 'overview', icon: 'body' },
  { code: 'meals', icon: 'nutrition' },
  { code: 'nutrients', icon: 'calendar' },
] as const
export type NutritionSection = (typeof sections)[number]['code']

/** A link to a meal or to a place on the page counts before the section that the address names. */
export function nutritionSectionFor(query: LocationQuery, hash: string): NutritionSection {
  // A bare `?meal` counts too, since its value is null and not undefined.
  if (query.record !== undefined || query.meal !== undefined || hash === '#nutrition-meal-history') return 'meals'
  if (hash === '#nutrition-daily-totals') return 'nutrients'
  // A missing, unknown or repeated `section` matches no code and falls back to the overview.
  return sections.find(({ code }) => code === query.section)?.code ?? 'overview'
}

/**
 * The other query values are kept, but `record` and `meal` must go: either would make
 * nutritionSectionFor answer 'meals' whatever section the link names.
 */
export const nutritionSectionLinks = (current: NutritionSection, query: LocationQuery, text: TextFunction) =>
  sections.map(({ code, icon }) => ({
    icon,
    label: text(`nutrition.tabs.${code}`),
    current: code === current,
    to: { path: paths.nutrition, query: { ...query, section: code, record: undefined, meal: undefined } },
  }))
