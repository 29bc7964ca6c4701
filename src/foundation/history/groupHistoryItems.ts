export interface HistoryGroup<Item> {
  readonly key: string
  readonly label: string
  readonly fullLabel: string
  readonly items: readonly Item[]
}

export interface HistoryLabels {
  label(key: string): string
  fullLabel(key: string): string
}

/** Groups come in the order of their first items; the items keep their order. */
export function groupHistoryItems<Item>(
  items: readonly Item[],
  keyOf: (item: Item) => string,
  labels: HistoryLabels,
): HistoryGroup<Item>[] {
  const groups = new Map<string, Item[]>()
  for (const item of items) {
    const key = keyOf(item)
    const group = groups.get(key)
    if (group) group.push(item)
    else groups.set(key, [item])
  }
  return [...groups].map(([key, members]) => ({
    key,
    // Written only when shown: a long history has thousands of days, and most of them stay closed.
    get label() {
      return labels.label(key)
    },
    get fullLabel() {
      return labels.fullLabel(key)
    },
    items: members,
  }))
}
