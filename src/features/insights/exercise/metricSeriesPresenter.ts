/*
 * Words one metric series for the screen: values, dates, explanations, setups and the chart.
 * Label, tone and scale are settled in the constructor, and the rest is derived on read from the
 * series, which is not changed. Choosing a setup or thinning the points therefore gives another
 * presenter, or this one when nothing differs. Values pass through `describe`, which prefers the
 * ordered scale to a plain amount, and dates are read in the exercise's time zone.
 */
import { FieldAggregation } from '@/contract/exercises/exerciseFields'
import { isGradeFamily } from '@/contract/exercises/measurementPreferences'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import type { FieldDisplay } from '@/foundation/formatting/fieldDisplay'
import type { Formatter } from '@/foundation/formatting/formatter'
import { fieldScale, type OrderedScale, type Scale } from '@/foundation/formatting/orderedScale'
import type { ExerciseHistory } from '@/foundation/history/exerciseHistory'
import type { Readout } from '@/foundation/kit/charts/plot'
import type { MetricPoint, MetricSeries } from '@/foundation/training/metricSeries'
import { isRecorded, type ObservationSetup } from '@/foundation/training/observationSetup'
import {
  amountText,
  dayWithYear,
  displayOf,
  metricCoverageNote,
  type MetricTone,
  metricToneFor,
  optionText,
} from './fieldTexts'
import { withFewerMarks } from './fewerMarks'
import { seriesChart, type SeriesChart } from './seriesChart'

/** One metric of an exercise in the person's words and units. */
export class MetricSeriesPresenter {
  readonly fieldCode: string
  readonly label: string
  readonly metricTone: MetricTone
  /**
   * Undefined for a field without a scale; its values are then written as amounts with a unit.
   */
  readonly orderedScale: OrderedScale | undefined

  constructor(
    readonly series: MetricSeries,
    readonly formatting: Formatter,
    readonly exercise: ExerciseHistory,
    readonly selectedSetup: ObservationSetup | null = null,
  ) {
    const { field } = series
    this.fieldCode = field.code
    this.label = formatting.metricLabel(field.code, field.label)
    this.metricTone = metricToneFor(field.scaleFamilyCode)
    this.orderedScale = fieldScale(exercise, field)
  }

  /** The series of one setup. A key that names none, such as the empty one, stands for all setups. */
  comparison(setupKey: string): MetricSeriesPresenter {
    const { field, comparisons, coverage } = this.series
    const chosen = comparisons?.find(({ setup }) => setup.key === setupKey)
    if (!chosen) return this
    // Points and policy become those of the setup, while the comparisons stay, so that the new
    // presenter can still list and choose the others. Coverage remains that of the whole series.
    const series = { field, comparisons, coverage, policy: chosen.policy, points: chosen.points }
    return new MetricSeriesPresenter(series, this.formatting, this.exercise, chosen.setup)
  }

  /** As a chart draws it: a point that a thousand others would cover is left out. */
  get drawn(): MetricSeriesPresenter {
    const series = withFewerMarks(this.series, this.exercise.timeZone)
    // `withFewerMarks` hands back the same object when it leaves nothing out, so comparing
    // identity is enough to keep this presenter. Otherwise the selected setup must go along, or
    // `comparisonNote` would ask for one again.
    return series === this.series
      ? this
      : new MetricSeriesPresenter(series, this.formatting, this.exercise, this.selectedSetup)
  }

  get comparisonOptions(): { key: string; label: string }[] {
    return this.series.comparisons?.map(({ setup }) => ({ key: setup.key, label: this.setupLabel(setup) })) ?? []
  }

  get comparisonNote(): string | null {
    // Silent when there is nothing to compare or the chosen setup is complete. With no setup
    // chosen the note asks for one; with an incomplete one it says so.
    if (!this.series.comparisons?.length || this.selectedSetup?.complete) return null
    return this.formatting.text(
      this.selectedSetup ? 'exercise.progress.incompleteSetup' : 'exercise.progress.chooseSetup',
    )
  }

  setupLabel({ variantCode, variantLabel, values, complete }: ObservationSetup): string {
    const { formatting } = this
    // A hold has no name but its code: its board, its edge and the fingers say which one it was.
    const named = values.filter(isRecorded).filter(({ field }) => !field.code.startsWith('hangboard_hold_'))
    const details = named.map(({ field, value, optionCode }) => {
      // An option is shown by its label, a number with its unit.
      const shown = optionCode
        ? optionText(field, optionCode, formatting)
        : amountText(displayOf(field, formatting), value, formatting)
      return `${formatting.metricLabel(field.code, field.label)}: ${shown}`
    })
    // Variant first, then the recorded values, then a mark if the setup is incomplete. The parts
    // are joined by dots, as in "variant · label: value".
    return [
      variantCode ? (variantLabel ?? variantCode) : formatting.text('exercise.progress.baseVariant'),
      ...details,
      ...(complete ? [] : [formatting.text('exercise.progress.incompleteSetupLabel')]),
    ].join(' · ')
  }

  get display(): FieldDisplay {
    return displayOf(this.series.field, this.formatting, this.series.policy)
  }

  /**
   * The scale's name comes before any unit. For repetitions the metric's own label stands in, and
   * attempts have a text of their own.
   */
  get unitSymbol(): string {
    if (this.orderedScale) return this.orderedScale.scale.label
    if (this.display.unit === 'rep') return this.label
    return this.fieldCode === 'attempts' ? this.formatting.text('exercise.climbing.projectAttempts') : this.display.unit
  }

  get scaleCode(): string | null {
    return this.orderedScale?.scaleCode ?? null
  }

  /** Grades follow the measurement preferences instead. */
  get scaleOptions(): readonly Scale[] {
    // Empty without a scale, and empty for grade families, so no choice is offered for them here.
    const family = this.orderedScale?.family
    return family && !isGradeFamily(family.familyCode) ? family.scales : []
  }

  /**
   * The order matters: null is a dash, attempts are a counted text, then the scale's label is
   * tried, and a plain amount comes last.
   */
  describe(value: number | null): string {
    if (value === null) return '-'
    if (this.fieldCode === 'attempts') return this.formatting.text('movement.summary.attemptCount', { count: value })
    return this.orderedScale?.label(value) ?? amountText(this.display, value, this.formatting)
  }

  get hasObservations(): boolean {
    return this.series.points.length > 0
  }

  get latestValue(): number | null {
    return this.series.points.at(-1)?.value ?? null
  }

  get latestDescription(): string {
    return this.describe(this.latestValue)
  }

  get latestContext(): string {
    const { policy, points } = this.series
    const last = points.at(-1)
    return last
      ? this.formatting.text(`exercise.progress.latest.${policy.period}`, { date: this.pointDate(last.occurredAt) })
      : ''
  }

  get aggregationDescription(): string {
    const { period, aggregation, weighted } = this.series.policy
    // Entries are not aggregated, so this case leaves before a word is chosen for the aggregation.
    if (period === 'entry') return this.formatting.text('exercise.progress.perEntry')
    const plain = aggregation === FieldAggregation.Sum ? 'total' : aggregation
    // Weighting matters for an average alone. A weighted average by day ends in the key
    // `exercise.progress.daily.weightedAverage`.
    const word = plain === FieldAggregation.Average && weighted ? 'weightedAverage' : plain
    return this.formatting.text(period === 'day' ? `exercise.progress.daily.${word}` : `exercise.progress.${word}`)
  }

  get headlineExplanation(): string | null {
    const { period, aggregation } = this.series.policy
    // A daily total gets no explanation; every other way of aggregating is spelled out.
    return period === 'day' && aggregation === FieldAggregation.Sum ? null : this.aggregationDescription
  }

  get accessibleLabel(): string {
    return `${this.label} · ${this.aggregationDescription}`
  }

  /** Only between sessions that can be compared. */
  get changeDescription(): string | null {
    const { policy, points } = this.series
    // A series with a single point has the same first and latest value, so it reports no change,
    // just like an empty one.
    const first = points[0]?.value
    const latest = this.latestValue
    if (
      policy.period === 'day' ||
      policy.chart === 'points' ||
      first === undefined ||
      latest === null ||
      first === latest
    )
      return null
    // Places on a scale are shown as from and to, because the difference of two places is not
    // itself a grade.
    if (this.orderedScale) return `${this.describe(first)} → ${this.describe(latest)}`
    const { display } = this
    const change = latest - first
    // A change that would be shown as zero is left out. With one digit, 0.04 rounds to 0.0 and
    // gives null.
    if (Number(display.number(change).toFixed(display.digits)) === 0) return null
    return this.formatting.text('exercise.progress.change', {
      value: `${change > 0 ? '+' : ''}${this.describe(change)}`,
    })
  }

  get coverageDescription(): string | null {
    return metricCoverageNote(this.series.coverage, this.exercise, this.label, this.formatting)
  }

  pointCoverageDescription(index: number): string | null {
    // An index outside the series has no coverage and so gives null.
    return metricCoverageNote(this.series.points[index]?.coverage, this.exercise, this.label, this.formatting)
  }

  pointDate(instant: string): string {
    // A point that stands for a day has no time of its own; others show hour and minute.
    const time = this.series.policy.period === 'day' ? {} : ({ hour: '2-digit', minute: '2-digit' } as const)
    return this.formatting.date(instant, { ...dayWithYear, ...time, timeZone: this.exercise.timeZone })
  }

  date(instant: string): string {
    return this.formatting.date(instant, { month: 'short', day: 'numeric', timeZone: this.exercise.timeZone })
  }

  get firstDateLabel(): string {
    return this.endLabel(this.series.points[0])
  }

  get latestDateLabel(): string {
    return this.endLabel(this.series.points.at(-1))
  }

  /** From one December to another it may be a year, or five. */
  private endLabel(end: MetricPoint | undefined): string {
    if (!end) return ''
    const { points } = this.series
    const { timeZone } = this.exercise
    // The years of both ends, in the exercise's time zone. December and the January after it make
    // two, so each end shows its year; March and November of one year make one, and the year is
    // dropped.
    const years = new Set(
      [points[0], points.at(-1)].map((point = end) => formatZonedDate(point.occurredAt, timeZone).slice(0, 4)),
    )
    return years.size > 1
      ? this.formatting.date(end.occurredAt, { ...dayWithYear, timeZone })
      : this.date(end.occurredAt)
  }

  pointReadout(index: number): Readout {
    const point = this.series.points[index]
    // An index without a point gives an empty title and no description, which `pointLabel` turns
    // into an empty text.
    if (!point) return { title: '' }
    const title = this.pointDate(point.occurredAt)
    const value = this.describe(point.value)
    // The setup and the coverage note are both optional; `flatMap` drops whichever is missing.
    const context = [point.setup && this.setupLabel(point.setup), this.pointCoverageDescription(index)].flatMap(
      (line) => line || [],
    )
    return { title, value, context, description: [title, value, ...context].join(' · ') }
  }

  pointLabel(index: number): string {
    return this.pointReadout(index).description ?? ''
  }

  get chart(): SeriesChart {
    const { display, formatting } = this
    return seriesChart(this.series, {
      scale: this.orderedScale,
      digits: display.digits,
      // Brings values into the shown unit, so that axis and points agree with the texts. The chart
      // skips this step when there is a scale.
      convert: (value) => display.number(value),
      write: (value, maximumFractionDigits) => formatting.number(value, { maximumFractionDigits }),
    })
  }
}
