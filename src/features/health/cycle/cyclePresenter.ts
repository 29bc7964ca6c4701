/*
 * Puts the cycle data into words and labelled facts for display. Each getter derives its answer
 * afresh from `data` and `formatting`, with nothing cached, so a presenter shows exactly the
 * reading it was made with. Null means there is nothing to show, and `facts` drops such rows from
 * the lists. The status of a single day and the CSV text are worked out elsewhere and only given
 * their data and wording here.
 */
import {
  type CycleDay,
  type CycleGap,
  type CyclePeriod,
  type CycleRead,
  MenstrualFlow,
  PeriodDateUncertainty,
} from '@/contract/records/cycle'
import { addDays, daysBetween } from '@/foundation/dates/dayKeys'
import { dotted } from '@/foundation/formatting/dotted'
import type { Formatter } from '@/foundation/formatting/formatter'
import {
  cycleFlowLabelKeys,
  cycleMoodLabelKeys,
  cycleMucusLabelKeys,
  cycleReasonLabelKeys,
  cycleSymptomLabelKeys,
  cycleTestLabelKeys,
} from '@/foundation/health/labelKeys'
import type { MessageKey } from '@/messages/messageKey'
import { cycleCsv } from './cycleCsv'
import { cycleDayStatus } from './cycleDayStatus'

interface Fact {
  readonly label: string
  readonly value: string
}

/** An ordinary cycle of up to 38 days and a week. */
const longestUnremarkable = 45

export const isExactPeriod = ({ uncertaintyKind }: CyclePeriod): boolean =>
  uncertaintyKind === PeriodDateUncertainty.Exact

export class CyclePresenter {
  constructor(
    readonly data: CycleRead,
    readonly formatting: Formatter,
  ) {}

  get text() {
    return this.formatting.text
  }

  /**
   * A pregnancy programme takes precedence over the cycle day, and without either the plain title
   * is used.
   */
  get heading(): string {
    const { pregnancyProgram, cycleDay: day } = this.data
    if (pregnancyProgram) return this.text('cycle.pregnancyProgram')
    return day === null ? this.text('cycle.title') : this.text('cycle.cycleDay', { day })
  }

  get estimate(): string | null {
    const window = this.data.prediction?.startWindow
    const date = (day: string) => this.formatting.date(day, { day: 'numeric', month: 'short' })
    return window ? this.formatting.range(date(window.from), date(window.through)) : null
  }

  /**
   * Bleeding after menopause comes before whatever reason the prediction gives.
   */
  get reason(): string | null {
    const { predictionReason, bleedingAfterMenopause } = this.data
    if (bleedingAfterMenopause) return this.text('cycle.bleedingAfterMenopause')
    return predictionReason && this.text(cycleReasonLabelKeys[predictionReason])
  }

  /** No new period has begun where one was to be expected. Nothing is said while something else pauses the cycle. */
  get isLate(): boolean {
    const { predictionReason: reason, lastPeriod, today } = this.data
    if (reason === 'outdated_history') return true
    // These reasons alone don't show that a period is late, so the time since the last one
    // decides. With a start on 1 March, 15 April is 45 days on and not yet late; 16 April is.
    const hasNoDate = reason === 'insufficient_history' || reason === 'variable_cycles' || reason === 'uncertain_dates'
    return hasNoDate && lastPeriod !== null && daysBetween(lastPeriod.startedOn, today) > longestUnremarkable
  }

  /** What to ask about the latest gap in which a period seems to be missing. */
  get openGap(): (CycleGap & { readonly question: string; readonly likelyStart: string }) | null {
    // Only the first gap is asked about, so the order of `openGaps` decides which one it is.
    const [gap] = this.data.openGaps ?? []
    if (!gap) return null
    // The missing period is assumed halfway, rounded to a whole day. A gap of 61 days from 1 March
    // runs through 1 May, and 61 / 2 = 30.5 rounds to 31, which suggests 1 April.
    const { startedOn, days } = gap
    const from = this.formatting.date(startedOn)
    const through = this.formatting.date(addDays(startedOn, days))
    return {
      ...gap,
      question: this.text('cycle.gap', { days, from, through }),
      likelyStart: addDays(startedOn, Math.round(days / 2)),
    }
  }

  /**
   * Needs both the programme and a date; a due date alone isn't shown.
   */
  get dueDate(): string | null {
    const { pregnancyProgram, dueDate } = this.data
    return pregnancyProgram && dueDate ? this.text('cycle.dueDate', { date: this.formatting.date(dueDate) }) : null
  }

  get statistics(): Fact[] {
    const { typicalCycleDays, typicalPeriodDays, cycleRange } = this.data
    const number = (days: number) => this.formatting.number(days, { maximumFractionDigits: 1 })
    const length = (days: number) =>
      days === 1 ? this.text('cycle.oneDay') : this.text('cycle.days', { count: number(days) })
    // The range is formatted first and then stands in for the count, so the sentence about days
    // holds something like 26–31.
    const spread = cycleRange && this.formatting.range(number(cycleRange.min), number(cycleRange.max))
    return this.facts([
      ['cycle.typicalCycle', typicalCycleDays === null ? null : length(typicalCycleDays)],
      ['cycle.typicalPeriod', typicalPeriodDays === null ? null : length(typicalPeriodDays)],
      ['cycle.lengthVariation', spread && this.text('cycle.days', { count: spread })],
    ])
  }

  get frequentSymptoms(): Fact[] {
    return this.data.symptomCounts.map(({ symptom, days }) => ({
      label: this.text(cycleSymptomLabelKeys[symptom]),
      value: this.text('cycle.symptomDays', { count: days }),
    }))
  }

  /**
   * The order is that of reading: the method, what this prediction rests on, how fertile days are
   * found, and the limits. The basis is left out while there is no prediction, but the limits are
   * stated even when the fertile window is turned off.
   */
  get explanation(): string[] {
    const { prediction, preferences } = this.data
    const basis =
      prediction?.basis === 'history'
        ? this.text('cycle.historyBasis', { count: prediction.cyclesUsed })
        : this.text('cycle.enteredBasis')
    return [
      this.text('cycle.method'),
      ...(prediction ? [basis] : []),
      ...(preferences.fertileWindow ? [this.text('cycle.fertilityMethod')] : []),
      this.text('cycle.fertilityLimit'),
    ]
  }

  get csv(): string {
    return cycleCsv(this.data, this.text)
  }

  /**
   * A period without an end is described by its start alone.
   */
  periodRange({ startedOn, endedOn }: CyclePeriod): string {
    const date = this.formatting.date(startedOn)
    return endedOn
      ? this.formatting.range(date, this.formatting.date(endedOn))
      : this.text('cycle.periodStarted', { date })
  }

  periodFlow({ flow }: CyclePeriod): string | null {
    return flow === MenstrualFlow.NotRecorded ? null : this.text(cycleFlowLabelKeys[flow])
  }

  /** Its source, and whether its dates can be relied on. */
  periodRemarks(period: CyclePeriod): string {
    return dotted(period.sourceLabel, !isExactPeriod(period) && this.text('cycle.estimatedDates'))
  }

  /**
   * Temperature and sexual activity are compared with null because 0 and `false` are answers too;
   * with `&&` they would pass through as they are instead of becoming text.
   */
  entryFacts({ flow, mood, ovulationTest, basalTemperatureC, cervicalMucus, sexualActivity }: CycleDay): Fact[] {
    const degrees = (value: number) => `${this.formatting.number(value, { maximumFractionDigits: 2 })} °C`
    return this.facts([
      ['cycle.flow', flow && this.text(cycleFlowLabelKeys[flow])],
      ['cycle.mood', mood && this.text(cycleMoodLabelKeys[mood])],
      ['cycle.ovulationTest', ovulationTest && this.text(cycleTestLabelKeys[ovulationTest])],
      ['cycle.temperature', basalTemperatureC === null ? null : degrees(basalTemperatureC)],
      ['cycle.mucus', cervicalMucus && this.text(cycleMucusLabelKeys[cervicalMucus])],
      ['cycle.sexualActivity', sexualActivity === null ? null : this.text(sexualActivity ? 'cycle.yes' : 'cycle.no')],
    ])
  }

  /** What a screen reader says of a day in the calendar. */
  dayLabel(date: string): string {
    const status = cycleDayStatus(this.data, date)
    // The order here is the order in which the marks are read out. `every` holds for an empty
    // list, so a day without a recorded period isn't called estimated.
    const marks: [boolean, MessageKey][] = [
      [status.recorded, 'cycle.recorded'],
      [!status.periods.every(isExactPeriod), 'cycle.estimatedDates'],
      [status.predicted, 'cycle.predicted'],
      [status.fertile, 'cycle.fertile'],
      [status.spotting, 'cycle.flowValue.spotting'],
      [status.details !== null, 'cycle.dayDetails'],
    ]
    const words = marks.flatMap(([holds, key]) => (holds ? this.text(key) : []))
    return [this.formatting.date(date, { dateStyle: 'full' }), ...words].join(', ')
  }

  /**
   * Only null removes a row; an empty string would stay as a fact without a value.
   */
  private facts(rows: readonly [MessageKey, string | null][]): Fact[] {
    return rows.flatMap(([key, value]) => (value === null ? [] : { label: this.text(key), value }))
  }
}
