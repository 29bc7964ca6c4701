import type { Locator, Page } from 'playwright-core'
import { expect } from 'vitest'
import { PlanItemKind, PlanItemStatus } from '@/contract/records/vocabulary'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { demoUsername } from '../../service/demo/people'
import { planItemKind } from '../../service/plans/plans'
import type { Service } from '../../service/service'

export interface Meal {
  id: string
  title: string
}

/** What the demo person's plan says for today, with nothing of it eaten yet. */
export function mealsOfToday(service: Service): [Meal, Meal, ...Meal[]] {
  const workspace = service.workspace(service.accounts.idOf(demoUsername) ?? 0)
  const { timezone } = workspace.person()
  const today = formatZonedDate(workspace.now, timezone)
  const meals = workspace
    .list(planItemKind)
    .filter(({ at, body }) => body.kind === PlanItemKind.Meal && formatZonedDate(at, timezone) === today)
  for (const { id, body } of meals) {
    const { outcomeRecordIds: _, ...item } = body
    workspace.save(planItemKind, id, { ...item, status: PlanItemStatus.Pending, completedAt: null })
  }
  const [first, second, ...others] = meals.map(({ id, body: { title } }) => ({ id: String(id), title }))
  if (!first || !second) throw new Error('The demo person plans fewer than two meals a day.')
  return [first, second, ...others]
}

/** The button that takes a meal back, which is there as long as it counts as eaten. */
export const eaten = (page: Page, { title }: Meal): Locator =>
  page.getByRole('button', { name: `Mark as still to do: ${title}` })

export const uneaten = (page: Page, { title }: Meal): Locator =>
  page.getByRole('button', { name: `Mark as done: ${title}` })

/** Waits until it is on the home screen, and unfolds the lists of the day to find it. */
export async function find(entry: Locator): Promise<void> {
  const folded = entry.page().locator('.plan-items:not([open]) > summary')
  const isThere = async () => {
    if (!(await entry.isVisible()) && (await folded.count()) > 0) await folded.first().click()
    // A row that lingers is about to move into a folded list.
    const staying = entry.and(entry.page().locator(':not([data-lingering], [data-lingering] *)'))
    return staying.isVisible()
  }
  await expect.poll(isThere).toBe(true)
}

export async function tick(button: Locator): Promise<void> {
  await find(button)
  await button.click()
}
