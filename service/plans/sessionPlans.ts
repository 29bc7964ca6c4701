/*
 * Turns planner commands into stored plan items and keeps the plan record in step with them.
 * savePlan checks the revision and then rewrites either one open session or the whole plan. Both
 * ways write the items first and then let savePlanAroundItems read them back to set the plan's
 * first and last day, so that order matters. Removing, calling off and prolonging a series rest on
 * the same helpers. The command kept in the plan's planning field is what later sessions of an
 * endless series are made from.
 */
import { randomUUID } from 'node:crypto'
import { TimelineChangeAction, TimelineEntityType } from '@/contract/records/timelineEntity'
import { PlanItemKind, PlanItemStatus } from '@/contract/records/vocabulary'
import { brandLabel } from '@/contract/sync/brand'
import { paths } from '@/contract/sync/paths'
import { type PlanCommand, type PlanDeleteCommand, PlanDeleteScope } from '@/contract/workouts/planCommand'
import { expandRecurrence, type RecurrenceWindow, type ScheduledFor } from '@/contract/workouts/recurrence'
import { addDays } from '@/foundation/dates/dayKeys'
import { startOfDay } from '@/foundation/dates/wallClock'
import { Refusal } from '../http/refusal'
import { linkToPlanItem } from '../movement/trainings'
import { savedRoutine } from '../routines/savedRoutines'
import type { Stored, Workspace } from '../storage/workspace'
import { inKeptYears, requestedInstant } from '../storage/years'
import { addChange } from '../timeline/changes'
import { refusalFor } from '../wording/refusalFor'
import { type SessionContent, workoutFields } from './plannedWorkouts'
import { planItemKind, planItemsByPlan, planKind, plansByYear, type StoredPlan, type StoredPlanItem } from './plans'

type Items = readonly Stored<StoredPlanItem>[]

interface DatedSession {
  readonly scheduledFor: ScheduledFor
  /**
   * Content not yet tied to an item: of(id) gives what is stored for one item, so the sessions of
   * a repeated plan can share it.
   */
  readonly fields: ReturnType<typeof workoutFields>
}

/** A series has its sessions for a year ahead, and gets more when half of them have passed. */
const daysAhead = 366
/**
 * Compared with the JSON length of all sessions together. Repeated content of 10,000 characters in
 * 366 sessions makes 3,660,000 and passes; 11,000 characters make 4,026,000 and are refused.
 */
const mostBytesOfSessions = 4_000_000

/**
 * A pending session that already has a record attached does not count as open, so rewriting or
 * ending a series leaves it in place.
 */
const isOpen = ({ body }: Items[number]) => body.status === PlanItemStatus.Pending && !body.outcomeRecordIds?.length

export const itemsOfPlan = (workspace: Workspace, planId: number): Items =>
  workspace.list(planItemKind, { where: [planItemsByPlan.is(planId)] })

/**
 * The caller's revision has to equal the stored one, and a missing revision is refused too. This
 * keeps an edit begun on an older state from overwriting a newer one.
 */
export function currentPlan(
  workspace: Workspace,
  planId: number,
  expectedRevision: number | undefined,
): Stored<StoredPlan> {
  const plan = workspace.get(planKind, planId)
  if (!plan) {
    throw refusalFor(workspace, 409, {
      en: 'This plan no longer exists.',
      de: 'Diesen Plan gibt es nicht mehr.',
    })
  }
  if (plan.body.revision !== expectedRevision) {
    throw refusalFor(workspace, 409, {
      en: 'This plan was changed elsewhere. Open it again to change it.',
      de: 'Dieser Plan wurde an anderer Stelle geändert. Öffne ihn erneut, um ihn zu ändern.',
    })
  }
  return plan
}

/**
 * With a routine, the exercises come from the routine as it is saved now, not from the command,
 * and the saved version is noted beside them.
 */
function contentOf(workspace: Workspace, { title, notes, exercises, routine }: PlanCommand): SessionContent {
  if (!routine) return { title, notes, exercises }
  const saved = savedRoutine(workspace, routine.routineId)
  if (!saved) {
    throw refusalFor(workspace, 409, {
      en: 'This routine no longer exists.',
      de: 'Diese Routine gibt es nicht mehr.',
    })
  }
  return { title, notes, exercises: saved.exercises, routine: { routineId: saved.routineId, version: saved.version } }
}

function sessionsOf(workspace: Workspace, command: PlanCommand, window?: RecurrenceWindow): DatedSession[] {
  // Sessions listed one by one bring their own dates and content, so the window does not limit
  // them.
  if (command.sessions) {
    return command.sessions.map((session) => ({
      scheduledFor: session.scheduledFor,
      fields: workoutFields(workspace, session),
    }))
  }
  // Looked up once and shared, since only the date differs between the sessions of a repetition.
  const fields = workoutFields(workspace, contentOf(workspace, command))
  return expandRecurrence(command.scheduledFor, command.recurrence, window).map((scheduledFor) => ({
    scheduledFor,
    fields,
  }))
}

function writeSession(
  workspace: Workspace,
  planId: number,
  { scheduledFor, fields }: DatedSession,
  replaced?: Items[number],
): void {
  const at = requestedInstant(workspace, scheduledFor)
  // An edited session becomes pending again with its stateVersion raised by one, say from 4 to 5.
  // A new session begins at 0.
  const item = {
    planId,
    kind: PlanItemKind.Training,
    activeEnergy: null,
    status: PlanItemStatus.Pending,
    completedAt: null,
    stateVersion: replaced ? replaced.body.stateVersion + 1 : 0,
    confirmationEligible: true,
  }
  // The content is made for a particular id, so a new item is added first to obtain one and then
  // saved in full. A replaced item keeps the id it has.
  const id = replaced?.id ?? workspace.add(planItemKind, at, { ...item, title: '', summary: '' })
  workspace.save(planItemKind, id, { ...item, ...fields.of(id) }, at)
}

/** A plan holds from its first session to its last, and goes with the last one that it has. */
function savePlanAroundItems(workspace: Workspace, planId: number, plan: StoredPlan): void {
  const where = [planItemsByPlan.is(planId)]
  const [first] = workspace.list(planItemKind, { where, limit: 1 })
  const [last] = workspace.list(planItemKind, { where, limit: 1, newestFirst: true })
  if (!first || !last) return workspace.remove(planKind, planId)
  const days = { validFrom: workspace.dayOf(first.at), validThrough: workspace.dayOf(last.at) }
  // The plan is stored at the start of its first day, so moving the earliest session also moves
  // the plan in time.
  workspace.save(planKind, planId, { ...plan, ...days }, startOfDay(days.validFrom, workspace.person().timezone))
}

const noLongerOpen = (workspace: Workspace) =>
  refusalFor(workspace, 409, { en: 'This session is no longer open.', de: 'Diese Einheit ist nicht mehr offen.' })

function saveOccurrence(
  workspace: Workspace,
  plan: Stored<StoredPlan>,
  planItemId: number,
  command: PlanCommand,
): void {
  // The item id comes with the command, so it must also be shown to belong to this plan, whose
  // revision is the one that was checked.
  const item = workspace.get(planItemKind, planItemId)
  if (item?.body.planId !== plan.id || !isOpen(item)) throw noLongerOpen(workspace)
  const fields = workoutFields(workspace, contentOf(workspace, command))
  writeSession(workspace, plan.id, { scheduledFor: command.scheduledFor, fields }, item)
  // The planning field is carried over unchanged: the edit touches this one session, and later
  // ones still follow the series command.
  savePlanAroundItems(workspace, plan.id, { ...plan.body, revision: plan.body.revision + 1 })
}

/**
 * The planner edits a series from one of its sessions, and sends that session's date. Unless the person chose another
 * date or rhythm, the series keeps its own start, and with it the sessions before that one.
 */
function withSeriesStart(
  workspace: Workspace,
  command: PlanCommand,
  before: PlanCommand | undefined,
  items: Items,
): PlanCommand {
  const { date, time } = command.scheduledFor
  // A weekly series from 1 March, edited from its session on 15 March, gets 1 March back as its
  // start but takes the new time. If 16 March is sent and no session lies on that day, the date
  // counts as chosen and becomes the new start.
  const keepsStart =
    before?.recurrence &&
    before.recurrence.frequency === command.recurrence?.frequency &&
    before.scheduledFor.date < date &&
    items.some(({ at }) => workspace.dayOf(at) === date)
  return keepsStart ? { ...command, scheduledFor: { date: before.scheduledFor.date, time } } : command
}

function saveWholePlan(
  workspace: Workspace,
  asked: PlanCommand,
  plan: Stored<StoredPlan> | undefined,
): PlannedSessions {
  const items = plan ? itemsOfPlan(workspace, plan.id) : []
  const before = plan?.body.planning?.command
  const command = withSeriesStart(workspace, asked, before, items)
  const today = workspace.dayOf()
  // What lies behind the person in a series is its history; a single session may be moved from anywhere.
  const isSeries = Boolean(before?.recurrence ?? before?.sessions)
  // Whether it is a series depends on the stored command, not the new one. With today on 10 March,
  // an open session of 8 March stays in a series but may be rewritten in a single plan.
  const replaced = items.filter((item) => isOpen(item) && (!isSeries || workspace.dayOf(item.at) >= today))
  if (plan && !isSeries && replaced.length === 0) throw noLongerOpen(workspace)
  // Days whose session stays, such as one already completed today, get no second session from the
  // new dates.
  const takenDays = new Set(items.filter((item) => !replaced.includes(item)).map(({ at }) => workspace.dayOf(at)))
  // A series that began earlier is expanded from today on, so no new sessions appear in its past.
  const from = isSeries && command.scheduledFor.date < today ? today : command.scheduledFor.date
  const through = addDays(inKeptYears(workspace, from), daysAhead)
  const sessions = sessionsOf(workspace, command, { from, through }).filter(
    ({ scheduledFor }) => !takenDays.has(scheduledFor.date),
  )
  const [first] = sessions
  if (!first) {
    throw refusalFor(workspace, 422, {
      en: 'No session falls within these dates.',
      de: 'Auf diese Termine fällt keine Einheit.',
    })
  }
  // Repeated sessions share their content, so one is measured and multiplied. The id 0 serves for
  // measuring only and is not stored.
  const sizes = command.sessions
    ? JSON.stringify(command.sessions).length
    : JSON.stringify(first.fields.of(0)).length * sessions.length
  if (sizes > mostBytesOfSessions) {
    throw refusalFor(workspace, 422, {
      en: 'This plan is too large. Choose fewer sessions or fewer sets.',
      de: 'Dieser Plan ist zu groß. Wähle weniger Einheiten oder weniger Sätze.',
    })
  }

  const { recurrence } = command
  // Both dates are provisional, because savePlanAroundItems replaces them once the items are
  // written. In planning, continuesAfter is the last day covered so far; it is left undefined when
  // the repetition ends within the window, and continueSeries then passes the plan over.
  const body: StoredPlan = {
    revision: (plan?.body.revision ?? 0) + 1,
    type: sessions.every(({ fields }) => fields.isPractice) ? 'mindfulness' : 'training',
    title: command.title,
    summary: command.notes || first.fields.summary,
    validFrom: from,
    validThrough: from,
    freshness: 'current',
    sourceLabel: brandLabel,
    // Without it, a programme could only be removed session by session.
    recurring: recurrence !== undefined || command.programme !== undefined,
    planning: {
      command,
      continuesAfter: recurrence && (!recurrence.until || recurrence.until > through) ? through : undefined,
    },
  }
  // Items refer to their plan by id, so a new plan has to be stored before its sessions.
  const planId = plan?.id ?? workspace.add(planKind, workspace.now, body)
  // A session that stays on its day keeps its id, and so its links and its reminder.
  const byDay = new Map(replaced.map((item) => [isSeries ? workspace.dayOf(item.at) : first.scheduledFor.date, item]))
  const unused = new Set(replaced)
  for (const session of sessions) {
    // Taking the item out of unused succeeds just once. A second session on the same day therefore
    // gets a new item instead of overwriting the first.
    const earlier = byDay.get(session.scheduledFor.date)
    writeSession(workspace, planId, session, earlier && unused.delete(earlier) ? earlier : undefined)
  }
  // What is left had no counterpart among the new dates, for example the Tuesdays of a series that
  // now runs on Fridays.
  for (const { id } of unused) workspace.remove(planItemKind, id)
  savePlanAroundItems(workspace, planId, body)
  return { planId, firstDate: first.scheduledFor.date }
}

interface PlannedSessions {
  planId: number
  firstDate: string
}

/**
 * The checks come before the first write, and the timeline entry comes last because a new plan has
 * no id until it is saved.
 */
export function savePlan(workspace: Workspace, command: PlanCommand): PlannedSessions {
  const { planId, planItemId, routine, title } = command
  const plan = planId === undefined ? undefined : currentPlan(workspace, planId, command.expectedRevision)
  // This also refuses a series that was ended, since removePlanned clears its planning field.
  if (plan && !plan.body.planning) throw new Refusal(422, 'This plan was not made with the planner.')
  // The planner shows one version of the routine, while contentOf would plan the latest; a
  // difference is refused rather than planned unseen.
  if (routine && contentOf(workspace, command).routine?.version !== routine.version) {
    throw refusalFor(workspace, 409, {
      en: 'This routine has changed. Open it again to plan it.',
      de: 'Diese Routine wurde geändert. Öffne sie erneut, um sie zu planen.',
    })
  }
  let answer: PlannedSessions
  if (plan && planItemId !== undefined) {
    saveOccurrence(workspace, plan, planItemId, command)
    answer = { planId: plan.id, firstDate: command.scheduledFor.date }
  } else answer = saveWholePlan(workspace, command, plan)
  addChange(workspace, {
    entityType: TimelineEntityType.Plan,
    action: plan ? TimelineChangeAction.PlanChange : TimelineChangeAction.Create,
    entityId: answer.planId,
    beforeData: plan ? { title: plan.body.title } : null,
    afterData: { title },
    destination: `${paths.plans}?plan=${answer.planId}`,
  })
  return answer
}

/** Of a series, what was done or skipped stays. */
export function removePlanned(
  workspace: Workspace,
  { planId, expectedRevision, scope, planItemId }: PlanDeleteCommand,
): null {
  const { body } = currentPlan(workspace, planId, expectedRevision)
  const isSeries = scope === PlanDeleteScope.Series
  // For a series only open sessions go. A single session is chosen by id alone, so one that is
  // already done can be removed too.
  const removed = itemsOfPlan(workspace, planId).filter((item) => (isSeries ? isOpen(item) : item.id === planItemId))
  if (!isSeries && removed.length === 0)
    throw refusalFor(workspace, 404, { en: 'This session no longer exists.', de: 'Diese Einheit gibt es nicht mehr.' })
  for (const item of removed) {
    workspace.remove(planItemKind, item.id)
    // The recorded training itself stays and only loses its link to the item. Open sessions have
    // no records, so this matters for single removals.
    for (const recordId of item.body.outcomeRecordIds ?? []) linkToPlanItem(workspace, Number(recordId), undefined)
  }
  // Without planning, continueSeries adds nothing more to the sessions that remain. Removing a
  // single session leaves these fields and the revision as they are.
  const ended = { revision: body.revision + 1, recurring: false, planning: undefined }
  savePlanAroundItems(workspace, planId, { ...body, ...(isSeries && ended) })
  addChange(workspace, {
    entityType: isSeries ? TimelineEntityType.Plan : TimelineEntityType.PlanItem,
    action: TimelineChangeAction.Retract,
    entityId: isSeries ? planId : planItemId,
    beforeData: { title: isSeries ? body.title : removed[0]?.body.title },
    afterData: null,
  })
  return null
}

/** Calls off what is still to come. What was missed stays, as skipped: it was planned all the same. */
export function dropOpenSessions(workspace: Workspace, planId: number): void {
  const plan = workspace.get(planKind, planId)
  const open = itemsOfPlan(workspace, planId).filter(isOpen)
  // Both sides are ISO instants in text form, which sort in order of time.
  const missed = open.filter(({ at }) => at < workspace.now.toISOString())
  // In the same version, so that a tick made offline still arrives.
  for (const { id, body } of missed) workspace.save(planItemKind, id, { ...body, status: PlanItemStatus.Skipped })
  // The missed sessions are no longer open by now, so the removal below takes only those still
  // ahead. With none ahead there is nothing to remove.
  if (!plan || missed.length === open.length) return
  removePlanned(workspace, {
    requestId: randomUUID(),
    planId,
    expectedRevision: plan.body.revision,
    scope: PlanDeleteScope.Series,
  })
}

/** Keeps the series going that have no end in sight, for as long as the person works with their plans. */
export function continueSeries(workspace: Workspace): void {
  const today = workspace.dayOf()
  const year = Number(today.slice(0, 4))
  for (const { id, body } of workspace.list(planKind, { where: [plansByYear.is(year - 1, year)] })) {
    const { planning } = body
    // A series is prolonged once 183 days or fewer remain covered. One covered for another 200
    // days is left alone.
    if (!planning?.continuesAfter || planning.continuesAfter > addDays(today, daysAhead / 2)) continue
    // Normally the day after the last covered one. If the cover ran out before today, the gap is
    // not filled in afterwards.
    const from = planning.continuesAfter < today ? today : addDays(planning.continuesAfter, 1)
    const through = addDays(today, daysAhead)
    for (const session of sessionsOf(workspace, planning.command, { from, through }))
      writeSession(workspace, id, session)
    // The revision stays the same, so an edit that was already open is not refused because of this
    // extension.
    savePlanAroundItems(workspace, id, { ...body, planning: { ...planning, continuesAfter: through } })
  }
}
