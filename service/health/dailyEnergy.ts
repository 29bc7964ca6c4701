import type { EnergyHistory } from '@/contract/reads/energyHistory'
import { addDays, dayOf, startOfDay } from '../days'
import { kind, type Workspace } from '../storage/workspace'

/** The first estimate of a day's energy, dated by when it was made. */
export type StoredEnergy = Pick<EnergyHistory['days'][number], 'model' | 'score' | 'profile' | 'comparisonKey'>
export const dailyEnergyKind = kind<StoredEnergy>('daily_energy')

const daysInView = 60

export function energyHistory(workspace: Workspace): EnergyHistory {
  const { timezone } = workspace.person()
  const from = startOfDay(addDays(dayOf(workspace.now, timezone), 1 - daysInView), timezone)
  return {
    days: workspace
      .list(dailyEnergyKind, { from })
      .map(({ at, body }) => ({ ...body, date: dayOf(at, timezone), asOf: at, timezone })),
  }
}
