/*
 * Puts planned and recorded meals of one day into a parsed snapshot and checks which ticked meals
 * `uncountedMeals` returns. Each row names the planned meals, the times of the recorded ones and
 * the titles that should be left over. A planned meal has its title as its id, so results compare
 * as plain names.
 */
import { expect, it } from 'vitest'
import type { PlanItem } from '@/contract/sync/planItem'
import { parseCompanionSnapshot } from '@/contract/sync/snapshot'
import { snapshotFixture } from '@tests/support/snapshotFixture'
import { uncountedMeals } from './uncountedMeals'

const snapshot = parseCompanionSnapshot(snapshotFixture())
const at = (time: string) => `2026-03-05T${time}:00Z`

/** Ticked at a time, or still to come. */
function planned(title: string, time: string, ticked: string | null, outcomeRecordIds?: string[]): PlanItem {
  const [item] = snapshot.items
  if (!item) throw new Error('The fixture has an item.')
  const { workout: _, ...rest } = item
  const completedAt = ticked && at(ticked)
  const status = ticked ? 'completed' : 'pending'
  return { ...rest, id: title, title, kind: 'meal', scheduledAt: at(time), completedAt, status, outcomeRecordIds }
}
const breakfast = planned('breakfast', '07:00', '07:10')
const snack = planned('snack', '09:30', '09:30')
const lunch = planned('lunch', '12:00', '12:40')
/**
 * A recorded entry starts with its time in five characters, and the whole text is the key here.
 * Entries that are not listed get no energy at all, which differs from an energy of 0.
 */
const drinks: Readonly<Record<string, number>> = { '12:10 water': 0, '12:10 coffee': 2 }
/**
 * The server time is 20:00 on 5 March, so the known days reach back to 20:00 on 27 February, and
 * this lunch lies before them.
 */
const lastWeek = { ...lunch, scheduledAt: '2026-02-25T12:00:00Z', completedAt: '2026-02-25T12:40:00Z' }

// A record at 08:00 is 60 minutes from breakfast and 90 from the snack, so breakfast takes it.
// With records at 08:10 and 07:00, breakfast takes the exact one and leaves 08:10 to the snack, 80
// minutes away.
it.each<[string, PlanItem[], string[], string[]]>([
  ['nothing is recorded', [breakfast, lunch], [], ['breakfast', 'lunch']],
  ['a meal of that time is recorded', [breakfast, lunch], ['13:15'], ['breakfast']],
  ['one meal lies between two', [breakfast, snack], ['08:00'], ['snack']],
  ['each has its own', [breakfast, snack], ['08:00', '08:05'], []],
  ['lunch is ticked and recorded in the evening', [planned('lunch', '12:00', '19:00')], ['19:05'], []],
  ['the meal recorded is the next one', [lunch, planned('cake', '14:00', null)], ['13:50'], ['lunch']],
  [
    'breakfast is ticked together with lunch, which is recorded then',
    [planned('breakfast', '07:00', '12:30'), planned('lunch', '12:00', '12:32')],
    ['12:30'],
    ['breakfast'],
  ],
  ['the earlier meal has only one to stand for', [breakfast, snack], ['08:10', '07:00'], []],
  ['a glass of water is recorded', [lunch], ['12:10 water'], ['lunch']],
  ['a black coffee is recorded', [lunch], ['12:10 coffee'], ['lunch']],
  ['it was eaten before the days whose meals are known', [lastWeek], [], []],
  ['the tick has brought its record', [planned('lunch', '12:00', '12:40', ['0']), snack], ['10:50'], ['snack']],
])('knows which ticked meals no figure counts: %s', (_name, items, recorded, expected) => {
  const { workspace } = snapshot
  if (!workspace) throw new Error('The fixture has a workspace.')
  // The position becomes the id, so the '0' in the last row links lunch to the 10:50 record.
  // Unlinked, that record would be near enough to cover the snack.
  const meals = recorded.map((time, id) => ({
    id: String(id),
    title: 'Meal',
    description: 'Meal',
    occurredAt: at(time.slice(0, 5)),
    revisionStatus: 'active' as const,
    energy: time in drinks ? { value: drinks[time] ?? 0, lower: null, upper: null, unit: 'kcal' } : null,
    components: [],
    assumptions: [],
    confidence: 'high' as const,
    source: null,
    nutrients: [],
    notes: [],
  }))
  const read = {
    items,
    serverTime: at('20:00'),
    workspace: { ...workspace, nutrition: { ...workspace.nutrition, meals } },
  }
  expect(uncountedMeals(read).map(({ id }) => id)).toEqual(expected)
})
