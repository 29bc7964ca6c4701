/*
 * Builds catalogue groups from flat entries and narrows them by a search text. Labels and
 * descriptions come from functions passed in, so the search works on the text as the person sees
 * it. Groups and items keep their order throughout.
 */
import { groupBy } from '@/foundation/numbers/groupBy'

export interface CatalogueItem {
  readonly code: string
  readonly label: string
  /** In the person's own set. */
  readonly selected: boolean
  readonly featured: boolean
}

export interface CatalogueGroup {
  readonly code: string
  readonly label: string
  readonly description: string
  readonly items: readonly CatalogueItem[]
}

type Entries = readonly { readonly code: string; readonly groupCode: string }[]
type TextOf = (code: string) => string

/** Groups stand in the order of their first entry. */
export const catalogueGroups = (
  entries: Entries,
  selected: ReadonlySet<string>,
  featured: ReadonlySet<string>,
  label: TextOf,
  groupLabel: TextOf,
  groupDescription: TextOf,
): CatalogueGroup[] =>
  [...groupBy(entries, ({ groupCode }) => groupCode)].map(([groupCode, members]) => ({
    code: groupCode,
    label: groupLabel(groupCode),
    description: groupDescription(groupCode),
    items: members.map(({ code }) => ({
      code,
      label: label(code),
      selected: selected.has(code),
      featured: featured.has(code),
    })),
  }))

/** What is selected is featured too. */
export const catalogueGroupsWithFeatured = (
  entries: Entries,
  selected: ReadonlySet<string>,
  alsoFeatured: Iterable<string>,
  ...texts: [label: TextOf, groupLabel: TextOf, groupDescription: TextOf]
): CatalogueGroup[] => catalogueGroups(entries, selected, new Set([...selected, ...alsoFeatured]), ...texts)

/**
 * Splits accented letters into letter and mark, then drops the marks, so "Folsäure" becomes
 * "folsaure". The split must come first, since a composed letter holds no separate mark to remove.
 */
const comparable = (text: string) =>
  text
    .normalize('NFD')
    .replaceAll(/\p{Diacritic}/gu, '')
    .toLocaleLowerCase()

/** A match in a group's description keeps the whole group. */
export function matchingGroups(groups: readonly CatalogueGroup[], search: string): CatalogueGroup[] {
  // A blank search becomes the empty text, which every description contains, so all groups come
  // back whole.
  const query = comparable(search.trim())
  return groups.flatMap((group) => {
    if (comparable(group.description).includes(query)) return group
    // The code is searched besides the label, so "zinc" finds an item labelled "Zink". A group
    // left without items is dropped.
    const items = group.items.filter(({ code, label }) => comparable(label).includes(query) || code.includes(query))
    return items.length > 0 ? { ...group, items } : []
  })
}
