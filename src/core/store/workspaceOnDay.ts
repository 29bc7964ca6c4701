import type { EnergyBalance, EnergyBalanceDay } from '@/contract/reads/energyBalance'
import type { GoalEvaluation } from '@/contract/records/goal'
import type { Workspace } from '@/contract/sync/workspace'
import { daysBetween, daysEnding, formatZonedDate } from '@/foundation/dates/dayKeys'
import { cycleOnDay } from '@/foundation/health/cycleEntries'
import { pregnancyOn } from '@/foundation/health/pregnancyProgress'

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

/**
 * The workspace on a day that began after the server told of it, as the server itself would tell of it if nothing had
 * been recorded since: so nothing moves on the screen when its answer comes.
 */
export function workspaceOnDay(workspace: Workspace, day: string, timeZone: string): Workspace {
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
