/*
 * Lists planned items of chosen kinds within a period as one compact piece of evidence. The week
 * ahead and the meals of a day both pass through the same function, which shares a fixed number of
 * places among the kinds in the order given. The lists of kinds therefore also set priorities.
 */
import { assistantToolNames as tools } from '@/contract/assistant/tools'
import { PlanItemKind, PlanItemStatus } from '@/contract/records/vocabulary'
import { addDays } from '@/foundation/dates/dayKeys'
import { groupBy } from '@/foundation/numbers/groupBy'
import { planItemKind } from '../plans/plans'
import type { Workspace } from '../storage/workspace'
import { type Evidence, evidence, lastDays, type Period, spanOf } from './evidence'

const mostPlanned = 50

const { Training, Recovery, Care, General, Shopping, Preparation, Meal } = PlanItemKind
export const movementPlans: readonly PlanItemKind[] = [Training, Recovery]
export const foodPlans: readonly PlanItemKind[] = [Shopping, Preparation, Meal]

export const kindOfPlanItem = (workspace: Workspace, planItemId: number | undefined): PlanItemKind | undefined =>
  planItemId === undefined ? undefined : workspace.get(planItemKind, planItemId)?.body.kind

/**
 * By kind and day, short enough for a full week. Where there is no room for all, the kinds that stand first stay: nobody
 * should plan over a training.
 */
function planned(workspace: Workspace, period: Period, kinds: readonly PlanItemKind[]): Evidence {
  // Items of kinds that weren't asked for are dropped here and don't count as left out.
  const byKind = groupBy(workspace.list(planItemKind, spanOf(workspace, period)), ({ body }) => body.kind)
  const shown: Partial<Record<PlanItemKind, object>> = {}
  const leftOut: string[] = []
  let room = mostPlanned
  for (const kind of kinds) {
    const items = byKind.get(kind) ?? []
    // Earlier kinds use up the room. With 30 trainings and 25 recoveries, all trainings fit, 20
    // recoveries take the rest, and 5 are reported as left out. At zero room the slice is empty,
    // so a later kind is only counted.
    const fitting = items.slice(0, room)
    room -= fitting.length
    const days = [...groupBy(fitting, ({ at }) => workspace.dayOf(at))].map(([date, own]) => [
      date,
      own.map(({ id, body: { title, status } }) => [id, title, ...(status === PlanItemStatus.Pending ? [] : [status])]),
    ])
    if (fitting.length > 0) shown[kind] = Object.fromEntries(days)
    if (items.length > fitting.length) leftOut.push(`${items.length - fitting.length} ${kind}`)
  }
  const rest = leftOut.length > 0 ? ` Left out: ${leftOut.join(', ')}; ${tools.getPlan} has them.` : ''
  return evidence(tools.getPlan, { ...period, kinds }, shown, `[planItemId, title, status unless pending].${rest}`)
}

/**
 * Seven days that end six days from today, so today is the first of them.
 */
export const comingWeek = (
  workspace: Workspace,
  kinds: readonly PlanItemKind[] = [...movementPlans, Care, General, ...foodPlans],
): Evidence => planned(workspace, lastDays(workspace, 7, addDays(workspace.dayOf(), 6)), kinds)

export const plannedMeals = (workspace: Workspace, day: string): Evidence =>
  planned(workspace, { fromDate: day, toDate: day }, [Meal])
