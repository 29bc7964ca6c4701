/**
 * Sorts a flat catalogue into groups of choices and marks the entries whose codes are in the
 * chosen set. The wording comes from the caller's functions, so the grouping needs no more of an
 * entry than its code and group code.
 */
export interface CatalogueChoice {
  readonly code: string
  readonly label: string
  readonly selected: boolean
  readonly featured: boolean
}

export interface CatalogueChoiceGroup {
  readonly code: string
  readonly label: string
  readonly description: string
  readonly items: readonly CatalogueChoice[]
}

interface GroupedEntry {
  readonly code: string
  readonly groupCode: string
}

interface ChoiceTexts<Entry> {
  label(entry: Entry): string
  groupLabel(groupCode: string): string
  groupDescription(groupCode: string): string
}

/** The entries of a catalogue to choose from, in its order, by their groups. What the person has comes first. */
export function catalogueChoices<Entry extends GroupedEntry>(
  entries: readonly Entry[],
  chosen: ReadonlySet<string>,
  texts: ChoiceTexts<Entry>,
): CatalogueChoiceGroup[] {
  // A Map keeps insertion order, so groups appear in the order of their first entries, and the
  // entries of one group need not be adjacent.
  const groups = new Map<string, CatalogueChoice[]>()
  for (const entry of entries) {
    const isChosen = chosen.has(entry.code)
    const items = groups.get(entry.groupCode) ?? []
    items.push({ code: entry.code, label: texts.label(entry), selected: isChosen, featured: isChosen })
    groups.set(entry.groupCode, items)
  }
  return [...groups].map(([code, items]) => ({
    code,
    label: texts.groupLabel(code),
    description: texts.groupDescription(code),
    items,
  }))
}
