/*
 * Works out what one calendar date holds by testing it against the covered days of recorded
 * periods, the entries made for that date and the predicted windows. The flags are independent,
 * except that a recorded period rules out `predicted`.
 */
import {
  type CycleDay,
  type CyclePeriod,
  type CycleRead,
  type DateWindow,
  MenstrualFlow,
} from '@/contract/records/cycle'
import { coveredDays, isWithin } from '@/foundation/health/cycleEntries'

export interface CycleDayStatus {
  readonly periods: readonly CyclePeriod[]
  readonly details: CycleDay | null
  readonly entries: readonly CycleDay[]
  /**
   * A period whose flow was not recorded still counts; one of mere spotting doesn't.
   */
  readonly recorded: boolean
  readonly spotting: boolean
  /**
   * Uses the window of the whole period, or else that of its start.
   */
  readonly predicted: boolean
  readonly fertile: boolean
}

export function cycleDayStatus(data: CycleRead, date: string): CycleDayStatus {
  const holds = (window: DateWindow | null | undefined) => Boolean(window && isWithin(date, window))
  const periods = data.periods.filter((period) => holds(coveredDays(period)))
  const entries = data.days.filter((entry) => entry.date === date)
  const { prediction } = data
  return {
    periods,
    details: entries[0] ?? null,
    entries,
    recorded: periods.some(({ flow }) => flow !== MenstrualFlow.Spotting),
    spotting: [...entries, ...periods].some(({ flow }) => flow === MenstrualFlow.Spotting),
    predicted: periods.length === 0 && holds(prediction?.periodWindow ?? prediction?.startWindow),
    fertile: holds(prediction?.fertileWindow),
  }
}
