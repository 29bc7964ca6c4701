export type WorkspaceTab = 'activities' | 'workouts' | 'progress'

/** Names under which links of other pages and of older versions know the tabs. */
export const workspaceViewAliases: Readonly<Record<string, WorkspaceTab>> = {
  train: 'activities',
  sessions: 'activities',
  history: 'activities',
  library: 'workouts',
}

export function shownTab(view: unknown, added: readonly WorkspaceTab[]): WorkspaceTab {
  const asked = workspaceViewAliases[String(view)] ?? view
  return added.find((tab) => tab === asked) ?? 'activities'
}

/** The recorded activity that the address opens. */
export function openedInstance({ detail, recorded }: Readonly<Record<string, unknown>>): number | null {
  const asked = detail ?? recorded
  return typeof asked === 'string' && /^[1-9]\d*$/.test(asked) ? Number(asked) : null
}
