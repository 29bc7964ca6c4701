/*
 * Sets the planned sessions of one sport against what was recorded. planProgress finds the plans
 * that touch the period, loads their items in full and has sessionOf compare each with its
 * records. The resulting sessions are used twice: those inside the period are grouped into weeks,
 * and all of them are counted per plan as blocks. The recorded weeks come from the caller and are
 * matched by their Monday.
 */
import type { EnduranceRange } from '@/contract/endurance/endurancePrescription'
import { type EnduranceTotals, enduranceTotals } from '@/contract/endurance/enduranceSteps'
import type { EnduranceSport } from '@/contract/endurance/sports'
import type { EnduranceWeekSummary, RunningPlan } from '@/contract/reads/enduranceProgress'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import { addDays, formatZonedDate, weekStart } from '@/foundation/dates/dayKeys'
import { spanOfDays } from '@/foundation/dates/wallClock'
import { groupBy } from '@/foundation/numbers/groupBy'
import { sum } from '@/foundation/numbers/statistics'
import { planItemKind, planItemsByPlan, planKind, type StoredPlanItem } from '../plans/plans'
import type { Stored, Workspace } from '../storage/workspace'
import { othersOf } from '../movement/sessions'
import { planItemsBySport, plannedActivities, recordedFor } from './training/plannedSessions'

/**
 * The day is required here, because sorting, filtering and grouping all depend on it.
 */
type Session = RunningPlan['sessions'][number] & { scheduledOn: string }
/**
 * Null marks an amount that the plan leaves open. It stays in the list, so that sessionOf can tell
 * a complete total from a partial one.
 */
type Ranges = readonly (EnduranceRange | null)[]

export interface ProgressPeriod {
  readonly fromOn: string
  readonly today: string
  readonly timezone: string
}

const weeksAhead = 4
/**
 * Each plan costs reads of its own, which this limits; morePlansAvailable tells when some were
 * left out.
 */
const mostPlans = 20

/**
 * Lower and upper bounds are combined separately, over the known ranges only: 5 to 6 and 8 to 10
 * make a total of 13 to 16 and a longest of 8 to 10. With no known range the result is null, not
 * zero.
 */
function combined(ranges: Ranges, combine: (bounds: number[]) => number): EnduranceRange | null {
  const known = ranges.filter((range) => range !== null)
  if (known.length === 0) return null
  return { lower: combine(known.map(({ lower }) => lower)), upper: combine(known.map(({ upper }) => upper)) }
}
const total = (ranges: Ranges) => combined(ranges, sum)
const longest = (ranges: Ranges) => combined(ranges, (bounds) => Math.max(...bounds))

function sessionOf(
  workspace: Workspace,
  { id, at, body }: Stored<StoredPlanItem>,
  sport: EnduranceSport,
  { today, timezone }: ProgressPeriod,
): Session {
  const planned = plannedActivities(body, sport)
  const amounts = (measure: keyof EnduranceTotals) =>
    planned.map(({ prescription, repeatCount }) => {
      const range = enduranceTotals(prescription)[measure]
      // A range of 1000 to 1200 repeated three times becomes 3000 to 3600. Without an upper bound
      // the amount counts as unknown, even if there is a lower one.
      return range?.upper ? { lower: range.lower * repeatCount, upper: range.upper * repeatCount } : null
    })
  const distances = amounts('distanceMetres')
  const durations = amounts('durationSeconds')
  const { recordIds, activities } = recordedFor(workspace, body, sport)
  const scheduledOn = formatZonedDate(at, timezone)
  const isOpen = body.status === PlanItemStatus.Pending
  // With two activities planned and one recorded, one occurrence is matched but the session isn't.
  // Extra activities don't raise the number above what was planned. A session is substituted when
  // it has records but none of them holds the sport. Only a pending session can be overdue or
  // upcoming, and today still counts as upcoming. The totals cover what is known, and the two
  // complete flags say whether that was everything.
  return {
    planId: body.planId,
    planItemId: id,
    title: body.title,
    scheduledOn,
    status: body.status,
    occurrences: planned.length,
    matchedOccurrences: Math.min(activities, planned.length),
    matched: activities >= planned.length,
    substituted: recordIds.length > 0 && activities === 0,
    completedWithoutRecord: body.status === PlanItemStatus.Completed && recordIds.length === 0,
    overdue: isOpen && scheduledOn < today,
    upcoming: isOpen && scheduledOn >= today,
    distanceMeters: total(distances),
    durationSeconds: total(durations),
    distanceComplete: !distances.includes(null),
    durationComplete: !durations.includes(null),
    recordIds,
  }
}

const count = (sessions: readonly Session[], holds: (session: Session) => boolean) => sessions.filter(holds).length

/**
 * Shared by weeks and blocks, so that both count an outcome by the same rule.
 */
const outcomesOf = (sessions: readonly Session[]) => ({
  plannedSessions: sessions.length,
  matchedSessions: count(sessions, ({ matched }) => matched),
  overdueSessions: count(sessions, ({ overdue }) => overdue),
  completedWithoutRecord: count(sessions, ({ completedWithoutRecord }) => completedWithoutRecord),
  skippedSessions: count(sessions, ({ status }) => status === PlanItemStatus.Skipped),
})

function weekOf(
  startsOn: string,
  sessions: readonly Session[],
  recorded: EnduranceWeekSummary | undefined,
  isLinked: (recordId: number) => boolean,
): RunningPlan['weeks'][number] {
  const upcoming = sessions.filter((session) => session.upcoming)
  const distances = (list: readonly Session[]) => list.map(({ distanceMeters }) => distanceMeters)
  const durations = (list: readonly Session[]) => list.map(({ durationSeconds }) => durationSeconds)
  // A week ahead has no recorded counterpart and gets a null distance and zero sessions. Extra
  // sessions are records of the week that no planned session accounts for; the test for that is
  // passed in because it looks beyond this week.
  return {
    startsOn,
    ...outcomesOf(sessions),
    partialSessions: count(sessions, ({ matched, matchedOccurrences }) => !matched && matchedOccurrences > 0),
    substitutedSessions: count(sessions, ({ substituted }) => substituted),
    upcomingSessions: upcoming.length,
    distanceMeters: total(distances(sessions)),
    durationSeconds: total(durations(sessions)),
    longestRunMeters: longest(distances(sessions)),
    upcomingDistanceMeters: total(distances(upcoming)),
    upcomingDurationSeconds: total(durations(upcoming)),
    upcomingLongestRunMeters: longest(distances(upcoming)),
    sessionsWithDistance: count(sessions, ({ distanceComplete }) => distanceComplete),
    sessionsWithDuration: count(sessions, ({ durationComplete }) => durationComplete),
    recordedDistanceMeters: recorded?.recordedDistanceMeters ?? null,
    recordedSessions: recorded?.sessions ?? 0,
    extraRecordedSessions: recorded?.recordIds.filter((recordId) => !isLinked(recordId)).length ?? 0,
  }
}

/** What was planned for a sport in a period and the weeks after it, against what was recorded. */
export function planProgress(
  workspace: Workspace,
  sport: EnduranceSport,
  period: ProgressPeriod,
  recordedWeeks: readonly EnduranceWeekSummary[],
): RunningPlan {
  const { fromOn, today, timezone } = period
  // The Sunday of the last week ahead: 5 * 7 - 1 = 34 days after this week's Monday.
  const throughOn = addDays(weekStart(today), (weeksAhead + 1) * 7 - 1)
  const ofSport = planItemsBySport.is(sport)
  // Applied to both reads below, so a cancelled item neither brings in a plan nor counts within
  // one.
  const counts = ({ body }: Stored<StoredPlanItem>) => body.status !== PlanItemStatus.Cancelled
  const inPeriod = workspace
    .list(planItemKind, { where: [ofSport], ...spanOfDays(fromOn, addDays(throughOn, 1), timezone) })
    .filter(counts)
  // Each plan once, with the highest id first, so the limit below drops the lowest ids.
  const planIds = [...new Set(inPeriod.map(({ body }) => body.planId))].sort((a, b) => b - a)

  const plans = planIds.slice(0, mostPlans).flatMap((planId) => {
    // Read again without dates, so that a block covers the whole plan and not just the part inside
    // the period.
    const items = workspace.list(planItemKind, { where: [planItemsByPlan.is(planId), ofSport] }).filter(counts)
    const title = workspace.get(planKind, planId)?.body.title
    // A plan that can't be found or has no title is left out together with its sessions.
    return title ? { planId, title, sessions: items.map((item) => sessionOf(workspace, item, sport, period)) } : []
  })
  const everySession = plans.flatMap((plan) => plan.sessions)
  // Taken from the sessions of whole plans, so a record in the period that belongs to an item
  // outside it isn't taken for an extra one.
  const linked = new Set(everySession.flatMap(({ recordIds }) => recordIds))
  // A record also counts as linked when one of its others is. These are only looked up if the
  // record itself isn't in the set.
  const isLinked = (recordId: number) =>
    linked.has(recordId) || othersOf(workspace, recordId).some(({ id }) => linked.has(id))
  // Both ends are included, and the sessions are put in order of their day before they are
  // grouped. A week without a planned session gets no entry among the weeks.
  const sessions = everySession
    .filter(({ scheduledOn }) => scheduledOn >= fromOn && scheduledOn <= throughOn)
    .sort((first, second) => first.scheduledOn.localeCompare(second.scheduledOn))

  return {
    throughOn,
    sessions,
    weeks: [...groupBy(sessions, ({ scheduledOn }) => weekStart(scheduledOn))].map(([monday, planned]) =>
      weekOf(
        monday,
        planned,
        recordedWeeks.find(({ startsOn }) => startsOn === monday),
        isLinked,
      ),
    ),
    blocks: plans.map(({ planId, title, sessions: planned }) => {
      // A session still pending today isn't due yet, while one completed or skipped today is.
      // Sessions after today are never due, whatever their status.
      const due = planned.filter(({ scheduledOn, upcoming }) => scheduledOn <= today && !upcoming)
      // The first and last day rest on the order in which the items were read, as only the
      // sessions of the period are sorted.
      return {
        planId,
        title,
        startsOn: planned[0]?.scheduledOn ?? null,
        endsOn: planned.at(-1)?.scheduledOn ?? null,
        ...outcomesOf(planned),
        dueSessions: due.length,
        matchedDueSessions: count(due, ({ matched }) => matched),
      }
    }),
    morePlansAvailable: planIds.length > mostPlans,
  }
}
