import type { EnergyBalance, EnergyBalanceDay } from '@/contract/reads/energyBalance'
import type { GoalEvaluation } from '@/contract/records/goal'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import type { SnapshotWorkspace } from '@/contract/sync/workspace'
import { daysBetween, daysEnding, formatZonedDate } from '@/foundation/dates/dayKeys'
import { cycleOnDay } from '@/foundation/health/cycleEntries'
import { pregnancyOn } from '@/foundation/health/pregnancyProgress'
import { withStandingAlerts } from './standingAlerts'

/**
 * Nothing eaten yet and nothing done. What is used at rest is the same every day; of the movement on a day that has ended
 * meanwhile, only what the server had told by then is known.
 */
function energyOnDay(energy: EnergyBalance, day: string): EnergyBalance {
  const { baseline, restingMethod, history } = energy
  const unknown = {
    consumed: null,
    baseline,
    ...(restingMethod && { restingMethod }),
    active: null,
    unestimatedSessions: [],
    foodComplete: true,
  }
  const justBegun = { ...unknown, active: energy.active && { value: 0, lower: null, upper: null } }
  const known = new Map(
    history?.map((entry) => {
      const { active, complete, date } = entry
      return [date, complete || !active ? entry : { ...entry, active: { ...active, partial: true as const } }]
    }),
  )
  return {
    ...energy,
    ...justBegun,
    ...(history && {
      history: daysEnding(day, history.length).map((date): EnergyBalanceDay => ({
        ...(date === day ? justBegun : unknown),
        ...known.get(date),
        date,
        complete: date < day,
      })),
    }),
  }
}

/** The days that it looked at stand beside it; those that are left are counted from today. */
function evaluationOnDay(evaluation: GoalEvaluation, day: string): GoalEvaluation {
  const { periodEndOn } = evaluation.window
  return { ...evaluation, daysRemaining: periodEndOn === null ? null : Math.max(0, daysBetween(day, periodEndOn)) }
}

function workspaceOnDay(workspace: SnapshotWorkspace, day: string, timeZone: string): SnapshotWorkspace {
  const { current, goals, nutrition, body } = workspace
  const { energy, pregnancy, nextCare } = current
  return {
    ...workspace,
    current: {
      ...current,
      nutritionToday: null,
      energy: energy && energyOnDay(energy, day),
      pregnancy: pregnancy && pregnancyOn(day, pregnancy.dueDate),
      nextCare: nextCare.filter(({ occurredAt }) => formatZonedDate(occurredAt, timeZone) >= day),
    },
    goals: goals.map((goal) => ({
      ...goal,
      evaluations: goal.evaluations.map((known) => evaluationOnDay(known, day)),
    })),
    nutrition: { ...nutrition, insights: nutrition.insights && { ...nutrition.insights, today: day } },
    body: { ...body, cycle: body.cycle && cycleOnDay(body.cycle, day) },
  }
}

/**
 * A snapshot of an earlier day as the server would tell it now if nothing had been recorded since: so nothing moves on
 * the screen when its answer comes. One of today stays as it is, but for the alerts that have ended.
 */
export function snapshotOfToday(snapshot: CompanionSnapshot, now: Date): CompanionSnapshot {
  const { serverTime, timezone } = snapshot
  const workspace = snapshot.workspace && withStandingAlerts(snapshot.workspace, now)
  const today = formatZonedDate(now, timezone)
  if (formatZonedDate(serverTime, timezone) >= today)
    return workspace && workspace !== snapshot.workspace ? { ...snapshot, workspace } : snapshot
  return {
    ...snapshot,
    serverTime: now.toISOString(),
    ...(workspace && { workspace: workspaceOnDay(workspace, today, timezone) }),
  }
}
