import {
  type CycleFactorCode,
  type CycleGap,
  type CyclePeriod,
  type CyclePredictionReason,
  type CyclePreferences,
  type CycleRead,
  MenstrualFlow,
  PeriodDateUncertainty,
} from '@/contract/records/cycle'
import { addDays, daysBetween } from '@/foundation/dates/dayKeys'
import { median, medianOfKnown } from '@/foundation/numbers/statistics'

export const sixMonthsInDays = 183
const mostCycles = 6
const fewestCycles = 3
/** Bleeding so soon after a start belongs to the same period. */
const periodSpanDays = 10
const marginDays = 2
/** Beyond this the window for the start would cover most of a cycle. */
const widestSpread = 14
/** No cycle of an ordinary length is taken for a gap. */
const longestOrdinary = 38
/** From so many times the usual length on, a missing entry or a pregnancy is likelier than one cycle. */
const gapRatio = 1.75
const daysAfterOvulation = 14
const fertileDaysBefore = 5
const fertileDaysAfter = 1
const pausingFactors = ['pregnancy', 'breastfeeding', 'hormonal_contraception', 'menopause'] as const

type Period = Pick<CyclePeriod, 'startedOn' | 'endedOn' | 'flow' | 'uncertaintyKind'>

export interface CycleFacts {
  readonly today: string
  /** Newest first. */
  readonly periods: readonly Period[]
  readonly preferences: CyclePreferences
  readonly factors: readonly CycleFactorCode[]
}

type Estimate = Pick<
  CycleRead,
  | 'typicalCycleDays'
  | 'typicalPeriodDays'
  | 'cycleDay'
  | 'completedCycles'
  | 'cycleRange'
  | 'openGaps'
  | 'prediction'
  | 'predictionReason'
>
type Prediction = NonNullable<CycleRead['prediction']>

const isExact = ({ uncertaintyKind }: Period) => uncertaintyKind === PeriodDateUncertainty.Exact

/** Spotting begins no cycle. */
export const beginsCycle = ({ flow }: Period): boolean => flow !== MenstrualFlow.Spotting

/** A period that was entered day by day is one period. Newest first, as they come. */
function wholePeriods(entries: readonly Period[]): Period[] {
  const whole: Period[] = []
  for (const entry of entries.filter(beginsCycle).toReversed()) {
    const [before] = whole
    const continues =
      before &&
      (daysBetween(before.startedOn, entry.startedOn) < periodSpanDays ||
        (before.endedOn !== null && daysBetween(before.endedOn, entry.startedOn) <= 1))
    if (continues) whole[0] = { ...before, endedOn: entry.endedOn }
    else whole.unshift(entry)
  }
  return whole
}

/**
 * Those between two exact starts that ended since the given day, newest first.
 * More than six months between two starts is a break, such as a pregnancy or a time without recording.
 */
const cyclesSince = (since: string, starts: readonly Period[]): CycleGap[] =>
  starts
    .flatMap((next, index) => {
      const period = starts[index + 1]
      if (!period || !isExact(period) || !isExact(next) || next.startedOn < since) return []
      return { startedOn: period.startedOn, days: daysBetween(period.startedOn, next.startedOn) }
    })
    .filter(({ days }) => days <= sixMonthsInDays)

/** Against the lower median of the others, so that a second gap among few cycles doesn't hide the first. */
function looksLikeGap({ days }: CycleGap, others: readonly CycleGap[]): boolean {
  const sorted = others.map((other) => other.days).sort((a, b) => a - b)
  const usual = sorted[Math.floor((sorted.length - 1) / 2)]
  return usual !== undefined && days > longestOrdinary && days >= gapRatio * usual
}

/** A gap counts as a cycle only if the person said that it was one. */
function withoutGaps(
  cycles: readonly CycleGap[],
  { answeredGaps = [] }: CyclePreferences,
): Pick<Estimate, 'completedCycles' | 'openGaps'> {
  const gaps = cycles.filter((cycle, index) => looksLikeGap(cycle, cycles.toSpliced(index, 1)))
  const answerTo = (gap: CycleGap) => answeredGaps.find(({ startedOn }) => startedOn === gap.startedOn)
  return {
    completedCycles: cycles.filter((cycle) => !gaps.includes(cycle) || answerTo(cycle)?.isCycle).slice(0, mostCycles),
    openGaps: gaps.filter((gap) => !answerTo(gap)),
  }
}

function predict(
  { today, preferences, factors }: CycleFacts,
  last: Period | undefined,
  recorded: readonly number[],
  typicalPeriodDays: number | null,
): Prediction | CyclePredictionReason {
  if (!preferences.periodPredictions) return 'disabled'
  const pause = pausingFactors.find((factor) => factors.includes(factor))
  if (pause) return pause
  if (!last) return 'insufficient_history'
  if (!isExact(last)) return 'uncertain_dates'
  if (daysBetween(last.startedOn, today) > sixMonthsInDays) return 'outdated_history'
  const fromHistory = recorded.length >= fewestCycles
  const lengths = fromHistory ? recorded : preferences.initialCycleDays ? [preferences.initialCycleDays] : []
  if (lengths.length === 0) return 'insufficient_history'
  const [shortest, longest] = [Math.min(...lengths), Math.max(...lengths)]
  if (longest - shortest > widestSpread) return 'variable_cycles'

  const from = addDays(last.startedOn, Math.max(1, shortest - marginDays))
  const through = addDays(last.startedOn, longest + marginDays)
  if (through < today) return 'outdated_history'
  const expectedOn = addDays(last.startedOn, Math.round(median(lengths)))
  const periodDays = typicalPeriodDays ?? preferences.initialPeriodDays
  const ovulation = (start: string) => addDays(start, -daysAfterOvulation)
  const fertileFrom = addDays(ovulation(from), -fertileDaysBefore)
  return {
    expectedOn,
    startWindow: { from, through },
    periodWindow: periodDays === null ? null : { from, through: addDays(through, Math.round(periodDays) - 1) },
    fertileWindow: preferences.fertileWindow
      ? {
          from: fertileFrom > last.startedOn ? fertileFrom : last.startedOn,
          through: addDays(ovulation(through), fertileDaysAfter),
        }
      : null,
    basis: fromHistory ? 'history' : 'entered_length',
    cyclesUsed: fromHistory ? recorded.length : 0,
  }
}

export function cycleEstimate(facts: CycleFacts): Estimate {
  const since = addDays(facts.today, -sixMonthsInDays)
  const starts = wholePeriods(facts.periods)
  const [last] = starts
  const { completedCycles, openGaps } = withoutGaps(cyclesSince(since, starts), facts.preferences)
  const lengths = completedCycles.map(({ days }) => days)
  const typicalPeriodDays = medianOfKnown(
    starts
      .filter((period) => isExact(period) && period.startedOn >= since)
      .flatMap(({ startedOn, endedOn }) => (endedOn === null ? [] : daysBetween(startedOn, endedOn) + 1)),
  )
  const predicted = predict(facts, last, lengths, typicalPeriodDays)
  const hasCycle = !facts.factors.includes('pregnancy') && !facts.factors.includes('menopause')
  const countsDays = last && isExact(last) && last.startedOn >= since && hasCycle
  return {
    typicalCycleDays: medianOfKnown(lengths),
    typicalPeriodDays,
    cycleDay: countsDays ? daysBetween(last.startedOn, facts.today) + 1 : null,
    completedCycles,
    cycleRange: lengths.length > 1 ? { min: Math.min(...lengths), max: Math.max(...lengths) } : null,
    openGaps,
    prediction: typeof predicted === 'string' ? null : predicted,
    predictionReason: typeof predicted === 'string' ? predicted : null,
  }
}
