import type { EnergyHistory } from '@/contract/reads/energyHistory'
import { formatZonedDate, windowStart } from '@/foundation/dates/dayKeys'
import { startOfDay } from '@/foundation/dates/wallClock'
import { keepingTodaysCheckIn } from '@/foundation/health/readinessFromEvidence'
import { recoveryCheck } from '@/foundation/health/recoveryCheck'
import { recentTrainings } from '../movement/movementRead'
import { muscleLoad } from '../movement/muscleLoad'
import { personContext } from '../movement/personContext'
import { trainingStatus } from '../movement/trainingStatus'
import { kind, type Workspace } from '../storage/workspace'
import { heartHistory } from './heartHistory'
import { sleepOverview } from './sleepReads'

/** The first readiness estimate of a day, dated by when it was made. Older ones lack the zone. */
type StoredEnergy = Pick<EnergyHistory['days'][number], 'model' | 'score' | 'profile' | 'comparisonKey'> & {
  timezone?: string
}
export const dailyEnergyKind = kind<StoredEnergy>('daily_energy')

const daysInView = 60

/** From the very reads that the app estimates by, so that a saved day compares with a live one. */
function currentEstimate(workspace: Workspace, timezone: string) {
  const trainings = recentTrainings(workspace)
  const context = personContext(workspace)
  const evidence = {
    asOf: workspace.now.toISOString(),
    timezone,
    heart: {
      heart_rate_variability: heartHistory(workspace, 'heart_rate_variability'),
      resting_heart_rate: heartHistory(workspace, 'resting_heart_rate'),
    },
    training: trainingStatus(workspace, trainings, muscleLoad(workspace, trainings, context), context),
    sleep: sleepOverview(workspace),
    muscles: null,
  }
  return recoveryCheck(keepingTodaysCheckIn(evidence)).estimate
}

/** Keeps today's estimate, unless one is kept already or there is none to make. */
export function keepTodaysEstimate(workspace: Workspace): void {
  const { timezone } = workspace.person()
  const from = startOfDay(formatZonedDate(workspace.now, timezone), timezone)
  if (workspace.count(dailyEnergyKind, { from }) > 0) return
  const { model, score, profile, comparisonKey } = currentEstimate(workspace, timezone)
  if (score === null || !profile || !comparisonKey) return
  workspace.add(dailyEnergyKind, workspace.now, { model, score, profile, comparisonKey, timezone })
}

export function energyHistory(workspace: Workspace): EnergyHistory {
  const person = workspace.person()
  const from = startOfDay(windowStart(formatZonedDate(workspace.now, person.timezone), daysInView), person.timezone)
  return {
    days: workspace.list(dailyEnergyKind, { from }).map(({ at, body }) => {
      const timezone = body.timezone ?? person.timezone
      return { ...body, date: formatZonedDate(at, timezone), asOf: at, timezone }
    }),
  }
}
