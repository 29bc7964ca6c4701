import type { EnergyHistory } from '@/contract/reads/energyHistory'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { startOfDay } from '@/foundation/dates/wallClock'
import { kind, type Workspace } from '../storage/workspace'

/** The first estimate of a day's energy, dated by when it was made. */
export type StoredEnergy = Pick<EnergyHistory['days'][number], 'model' | 'score' | 'profile' | 'comparisonKey'>
export const dailyEnergyKind = kind<StoredEnergy>('daily_energy')

const daysInView = 60

export function energyHistory(workspace: Workspace): EnergyHistory {
  const { timezone } = workspace.person()
  const from = startOfDay(addDays(formatZonedDate(workspace.now, timezone), 1 - daysInView), timezone)
  return {
    days: workspace
      .list(dailyEnergyKind, { from })
      .map(({ at, body }) => ({ ...body, date: formatZonedDate(at, timezone), asOf: at, timezone })),
  }
}
