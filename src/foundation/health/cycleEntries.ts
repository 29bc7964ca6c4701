import type { CycleCommand, CyclePeriod, CycleRead, DateWindow } from '@/contract/records/cycle'
import { daysBetween } from '@/foundation/dates/dayKeys'

type WithoutRequestId<Command> = Command extends { kind: infer Kind; data: infer Data }
  ? { kind: Kind; data: Omit<Data, 'requestId'> }
  : never

/** A command as a form makes it. */
export type CycleChange = WithoutRequestId<CycleCommand>

export const isWithin = (date: string, { from, through }: DateWindow): boolean => date >= from && date <= through

/** A period whose end is not recorded covers its first day only. */
export const coveredDays = ({ startedOn, endedOn }: Pick<CyclePeriod, 'startedOn' | 'endedOn'>): DateWindow => ({
  from: startedOn,
  through: endedOn ?? startedOn,
})

/** The same on a later day, with no period begun since. */
export function cycleOnDay(data: CycleRead, day: string): CycleRead {
  if (day <= data.today) return data
  const { today, cycleDay, prediction } = data
  return {
    ...data,
    today: day,
    cycleDay: cycleDay && cycleDay + daysBetween(today, day),
    ...(prediction &&
      prediction.startWindow.through < day && { prediction: null, predictionReason: 'outdated_history' }),
  }
}

export const hasCycleData = (data: CycleRead | null | undefined): boolean =>
  Boolean(data && (data.periods.length + data.days.length + data.factors.length > 0 || data.pregnancyProgram))

/** Imports may bring entries that collide. These stay editable as long as their dates are left alone. */
export function cycleConflict(
  { periods, days }: Pick<CycleRead, 'periods' | 'days'>,
  { kind, data }: CycleChange,
): 'cycle.overlap' | 'cycle.dayExists' | null {
  if (kind === 'period') {
    const stored = periods.find(({ recordId }) => recordId === data.recordId)
    if (stored?.startedOn === data.startedOn && stored.endedOn === data.endedOn) return null
    const own = coveredDays(data)
    const others = periods.filter((period) => period !== stored).map(coveredDays)
    return others.some(({ from, through }) => from <= own.through && own.from <= through) ? 'cycle.overlap' : null
  }
  if (kind !== 'day') return null
  const sameDay = days.filter(({ date }) => date === data.details.date)
  return sameDay.length > 0 && sameDay.every(({ recordId }) => recordId !== data.recordId) ? 'cycle.dayExists' : null
}
