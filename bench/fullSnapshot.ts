/*
 * Builds a snapshot with its lists filled to fixed lengths out of the demo data. A service in
 * memory is prepared and its snapshot parsed, then each list is repeated until it is long enough.
 * Entries with ids get new ones by their position, so references from one list to another have to
 * be rewritten along with them. The result goes through the parser once more, as the first one
 * did.
 */
import { type CompanionSnapshot, parseCompanionSnapshot } from '@/contract/sync/snapshot'
import { demoUsername } from '../service/demo/people'
import { prepareDemo } from '../service/demo/prepareDemo'
import { Service } from '../service/service'
import { companionSnapshot } from '../service/snapshot/companionSnapshot'

/** As many entries as a list may hold, each like one of those that it has. */
function repeated<Entry>(list: readonly Entry[], limit: number): Entry[] {
  // Dividing by a length of zero would ask Array.from for an endless list, which fails with a far
  // less telling error.
  if (list.length === 0) throw new Error('The demo person has nothing to fill a list with.')
  // Whole copies come first and the cut after: 3 entries and a limit of 10 make 4 copies, 12
  // entries, of which 10 stay. A list that is longer than its limit is cut too.
  return Array.from({ length: Math.ceil(limit / list.length) }, () => list)
    .flat()
    .slice(0, limit)
}

/** The same, each with an id of its own. */
export const filled = <Entry extends { id: string }>(list: readonly Entry[], limit: number): Entry[] =>
  repeated(list, limit).map((entry, index) => ({ ...entry, id: idOf(index) }))

const idOf = (index: number) => `entry-${index}`
/**
 * Date.UTC carries surplus days into the next month: index 0 gives 2026-01-01, index 31 gives
 * 2026-02-01.
 */
const dayAt = (index: number) => new Date(Date.UTC(2026, 0, 1 + index)).toISOString().slice(0, 10)

/** The demo person's workspace with every list as long as it may be, as the server sends it. */
export function fullSnapshot(): CompanionSnapshot {
  const service = new Service({ database: ':memory:' })
  prepareDemo(service)
  const workspace = service.workspace(service.accounts.idOf(demoUsername) ?? 0)
  const snapshot = parseCompanionSnapshot(companionSnapshot(workspace, undefined))
  service.close()

  const { workspace: reads, shopping } = snapshot
  const [plan] = snapshot.plans
  if (!reads || !plan || !shopping) throw new Error('The demo person has no workspace.')
  // The ids that the items referred to are gone after filling, so each item points to the first
  // plan and the first recipe, both “entry-0”.
  const items = filled(snapshot.items, 500).map((item) => ({ ...item, planId: idOf(0), recipeId: idOf(0) }))
  // Each day takes the next 11 items: day 0 has items 0 to 10, day 44 has 484 to 494.
  return parseCompanionSnapshot({
    ...snapshot,
    plans: filled(snapshot.plans, 10),
    days: repeated(snapshot.days, 45).map((day, index) => ({
      ...day,
      date: dayAt(index),
      itemIds: items.slice(index * 11, index * 11 + 11).map(({ id }) => id),
    })),
    items,
    recipes: filled(snapshot.recipes, 100),
    shopping: { ...shopping, planId: idOf(0), revision: plan.revision, items: filled(shopping.items, 200) },
    deliveryIntents: filled(snapshot.deliveryIntents, 500).map((intent) => ({ ...intent, planItemId: null })),
    workspace: {
      ...reads,
      goals: repeated(reads.goals, 100),
      timeline: filled(reads.timeline, 1000),
      observations: filled(reads.observations, 300),
      sources: filled(reads.sources, 300),
      nutrition: { ...reads.nutrition, meals: filled(reads.nutrition.meals, 300) },
      movement: { ...reads.movement, sessions: filled(reads.movement.sessions, 300) },
      body: {
        ...reads.body,
        weight: repeated(reads.body.weight, 365),
        labs: repeated(reads.body.labs, 120).map((lab) => ({ ...lab, history: repeated(lab.history, 60) })),
      },
    },
  })
}
