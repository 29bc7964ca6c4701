import { shallowReactive } from 'vue'

/** By group: the chosen options, or null for all of them; a group that is missing counts as all. */
export type OverviewSelection = Readonly<Record<string, readonly string[] | null | undefined>>

export interface OverviewSelectionGroup {
  readonly code: string
  readonly label: string
  readonly searchLabel?: string
  readonly options: readonly { readonly code: string; readonly label: string }[]
}

/** What the person ticks in an open dialog, handed over once the dialog closes. */
export class PendingOverviewSelection {
  active = false
  readonly values = shallowReactive<Record<string, readonly string[] | null>>({})

  open(groups: readonly OverviewSelectionGroup[], selection: OverviewSelection): void {
    for (const { code } of groups) {
      const chosen = selection[code]
      this.values[code] = chosen ? [...chosen] : null
    }
    this.active = true
  }

  all(group: string, ticked: boolean): void {
    this.values[group] = ticked ? null : []
  }

  toggle(group: string, option: string): void {
    const chosen = this.values[group]
    if (!chosen) return
    this.values[group] = chosen.includes(option) ? chosen.filter((code) => code !== option) : [...chosen, option]
  }

  close(): Record<string, string[] | null> | undefined {
    if (!this.active) return undefined
    this.active = false
    return Object.fromEntries(Object.entries(this.values).map(([code, chosen]) => [code, chosen && [...chosen]]))
  }
}
