/*
 * Prepares what is shown of one heart measurement: summary lines, choice of source, chart data and
 * the texts around them. heartItem takes the heart metrics out of the health metrics, and
 * HeartOverview works on one such item. Its constructor settles the source first and then computes
 * the trends; the getters read these fields and word the results on demand. Daily averages are
 * used where dailyTrendSeries gives them, and otherwise the single points. The chart's readings
 * come out in the form that healthChartLayout takes.
 */
import {
  type VitalDailyPoint,
  type VitalPoint,
  type VitalSeries,
  type VitalSeriesCode,
  vitalSeriesCodes,
  type VitalSource,
} from '@/contract/reads/vitals'
import type { RecordSource } from '@/contract/records/recordSource'
import { ConnectedService } from '@/contract/records/vocabulary'
import { dotted } from '@/foundation/formatting/dotted'
import type { Formatter } from '@/foundation/formatting/formatter'
import { ValueRangeLabel } from '@/foundation/formatting/valueRangeLabel'
import {
  type DailyHeartTrend,
  dailyTrendSeries,
  type HeartTrend,
  heartTrendSeries,
} from '@/foundation/health/heartTrend'
import { type RecordOrigin, recordSourceInfo } from '@/foundation/kit/icons/recordSourceInfo'
import type { HealthChartReading } from '../chart/healthChartLayout'
import { metricRow } from '../groups/metricRow'
import type { HealthMetric } from '../healthValues'

export interface HeartItem {
  readonly code: VitalSeriesCode
  readonly label: string
  readonly latestValue: string
  readonly observedAt: string
  readonly source: RecordSource | null
  readonly history?: VitalSeries | undefined
}

/** None for a metric that is not of the heart. */
export function heartItem(metric: HealthMetric, formatting: Formatter): HeartItem[] {
  const { label, value: latestValue, recordedAt: observedAt, source } = metricRow(metric, formatting)
  // Going through the known codes gives the item's code the type VitalSeriesCode without a cast.
  return vitalSeriesCodes
    .filter((code) => code === metric.code)
    .map((code) => ({ code, label, latestValue, observedAt, source, history: metric.heartHistory }))
}

/**
 * A service outside the known vocabulary becomes undefined, and so do names that are null.
 */
const originOf = ({ label, connectedService, dataOriginPackageName }: VitalSource): RecordOrigin => ({
  connectedService: Object.values(ConnectedService).find((service) => service === connectedService),
  dataOriginPackageName: dataOriginPackageName ?? undefined,
  label: label ?? undefined,
})

/**
 * Days put at noon UTC lie exactly 24 hours apart, the longest pause over which healthChartLayout
 * still joins the trend.
 */
const noon = (day: string) => `${day}T12:00:00Z`
/**
 * One of the three numbers is enough, and zero counts.
 */
const isRecorded = (point: VitalPoint | null | undefined) =>
  (point?.value ?? point?.lower ?? point?.upper ?? null) !== null

/** One heart measurement over the last weeks, from one source or from all. */
export class HeartOverview {
  /** Empty for all sources. */
  readonly sourceKey: string
  /**
   * The whole history, or one source's points within the same days.
   */
  private readonly viewed: VitalSeries | undefined
  /**
   * The same object as overallTrend unless a source is chosen.
   */
  private readonly viewedTrend: HeartTrend | undefined
  private readonly overallTrend: HeartTrend | undefined
  private readonly dailyTrend: DailyHeartTrend | null

  constructor(
    readonly item: HeartItem,
    private readonly weeks: number,
    sourceKey: string,
    private readonly formatting: Formatter,
    private readonly timeZone: string,
  ) {
    const { history } = item
    const series = history?.series?.find(({ source }) => source.key === sourceKey)
    // A key that no series has, such as that of a source that is gone, falls back to all sources.
    this.sourceKey = series ? sourceKey : ''
    // A series brings its own source and points but takes the days from the history, so that a
    // change of source keeps the same span.
    this.viewed = history && series ? { fromOn: history.fromOn, throughOn: history.throughOn, ...series } : history
    this.overallTrend = history && heartTrendSeries(history, weeks)
    this.viewedTrend = series && this.viewed ? heartTrendSeries(this.viewed, weeks) : this.overallTrend
    // Uses the settled key and not the argument, so it must come after the fallback above.
    this.dailyTrend = history ? dailyTrendSeries(history, weeks, this.sourceKey) : null
  }

  private get text() {
    return this.formatting.text
  }

  private get unit(): string {
    return this.item.code === 'heart_rate_variability' ? 'ms' : 'bpm'
  }

  /** Single recordings of rest and of exercise make no trend and no average. */
  private get isHeartRate(): boolean {
    return this.item.code === 'heart_rate'
  }

  get summary(): string[] {
    const { observedAt, history } = this.item
    const { weeks, averageText: value } = this
    const date = this.isHeartRate
      ? this.instantText(observedAt)
      : this.formatting.date(observedAt, { dateStyle: 'medium', timeZone: this.timeZone })
    // Compared as instants, because 07:00+01:00 and 06:00Z are the same moment written
    // differently.
    const latest = history?.points.find((point) => Date.parse(point.observedAt) === Date.parse(observedAt))
    // A line that doesn't apply is false, null or undefined here and drops out at the end. Twelve
    // weeks are given as 84 days.
    return [
      this.text('heartHistory.latest', { date }),
      this.isHeartRate && latest && this.recordingText(latest),
      value && this.text('heartHistory.average', { weeks, value }),
      history && this.text('heartHistory.coverage', { count: this.recordedDays, days: weeks * 7 }),
    ].flatMap((line) => line || [])
  }

  get sourceLabel(): string | undefined {
    return this.item.history?.source.label ?? this.item.source?.label
  }

  /** Empty unless there is a choice. */
  get sourceOptions(): { value: string; label: string }[] {
    const sources = this.item.history?.series?.map(({ source }) => source) ?? []
    // One source alone leaves nothing to choose; mixedSourcesNote relies on this too.
    if (sources.length < 2) return []
    // The source's own label comes first, then what recordSourceInfo makes of its origin, then a
    // general word.
    const labels = sources.map(
      (source) =>
        source.label ?? recordSourceInfo(originOf(source))?.label ?? this.text('recoveryOverview.recordedSource'),
    )
    // Counting up to a label's own place numbers equal ones in order: Watch, Watch, Ring become
    // Watch (1), Watch (2), Ring.
    const numbered = labels.map((label, index) => {
      const count = (among: readonly string[]) => among.filter((other) => other === label).length
      return count(labels) > 1 ? `${label} (${count(labels.slice(0, index + 1))})` : label
    })
    return [
      { value: '', label: this.text('heartHistory.allSources') },
      ...sources.map(({ key }, index) => ({ value: key, label: numbered[index] ?? key })),
    ]
  }

  get mixedSourcesNote(): string | null {
    if (this.sourceKey || this.sourceOptions.length === 0) return null
    return this.text(this.dailyTrend ? 'heartHistory.mixedDailySources' : 'heartHistory.mixedSources')
  }

  get dateRange(): string | undefined {
    const { viewedTrend: trend, formatting } = this
    return trend && formatting.range(formatting.date(trend.fromOn), formatting.date(trend.throughOn))
  }

  get chart() {
    const { viewedTrend, dailyTrend, unit } = this
    // Without daily averages recordedDays counts all sources, so the viewed trend itself has to be
    // asked whether the chosen source has values.
    if (!viewedTrend || (dailyTrend ? this.recordedDays : viewedTrend.recordedDays) === 0) return null
    const points = viewedTrend.points.map(({ date, point, trend }, index) => {
      // Matched by index, which needs both series to cover the same days in the same order.
      const day = dailyTrend?.points[index]
      if (!day) return this.singleReading(date, point, this.isHeartRate ? null : trend)
      return day.point ? this.dailyReading(day.point, day.trend) : this.dayWithoutAverage(date, point)
    })
    // Missing bounds can be undefined or null, and both must count as no range.
    const hasRanges = dailyTrend && points.some(({ lower, upper }) => (lower ?? null) !== (upper ?? null))
    // The ends lie at noon like the points, so the first and last day sit on the edges of the
    // chart.
    return {
      points,
      unit,
      domain: { from: noon(viewedTrend.fromOn), through: noon(viewedTrend.throughOn) },
      trendLabel: points.some(({ trend }) => typeof trend === 'number') ? this.text('heartHistory.trend') : undefined,
      dailyLabel: this.text(dailyTrend ? 'heartHistory.dailyAverage' : 'heartHistory.dailyValues'),
      rangeLabel: hasRanges ? this.text('heartHistory.dailyRange') : undefined,
    }
  }

  /**
   * Tells a history without values from no history at all.
   */
  get emptyText(): string {
    return this.text(this.viewed ? 'heartHistory.empty' : 'heartHistory.unavailable')
  }

  get method(): string {
    if (this.dailyTrend) return this.text('heartHistory.dailyMethod')
    return this.text(this.isHeartRate ? 'heartHistory.recordingMethod' : 'heartHistory.method')
  }

  private get recordedDays(): number {
    if (!this.dailyTrend) return this.overallTrend?.recordedDays ?? 0
    const single = this.viewedTrend?.points ?? []
    // A day counts once, be it for its average or for a single point that has no average.
    return this.dailyTrend.points.filter(({ point }, index) => point || isRecorded(single[index]?.point)).length
  }

  private get averageText(): string | null {
    // With daily averages even heart rate gets an average. If that is null, the single points
    // aren't asked instead.
    if (this.dailyTrend) return this.dailyTrend.average === null ? null : this.withUnit(this.dailyTrend.average)
    const average = this.overallTrend?.average
    return average && !this.isHeartRate ? this.valueText(average) : null
  }

  private dailyReading(day: VitalDailyPoint, trend: number | null): HealthChartReading {
    const { minimum, maximum, recordings, samples, sources } = day
    // One recording, or several of the same value, has no range worth naming.
    const hasRange = minimum < maximum
    const [date, value] = [this.formatting.date(day.date), this.withUnit(day.value)]
    const context = dotted(
      this.text('heartHistory.dailyCount', { count: recordings }),
      samples > recordings && this.text('heartHistory.dailySampleCount', { count: samples }),
      hasRange && this.text('heartHistory.dailyRangeValue', { range: this.rangeText(minimum, maximum) }),
      sources.length > 1 && this.text('heartHistory.dailySourceCount', { count: sources.length }),
      this.trendText(trend),
    )
    // The bounds are left out when there is no range. A day with several sources names none, since
    // one of them can't stand for the whole day.
    return {
      date: noon(day.date),
      value: day.value,
      ...(hasRange && { lower: minimum, upper: maximum }),
      trend,
      source: sources.length === 1 && sources[0] ? originOf(sources[0]) : null,
      detail: { date, value, context },
      description: dotted(date, value, context),
    }
  }

  private dayWithoutAverage(day: string, point: VitalPoint | null): HealthChartReading {
    // The null keeps the day among the chart's readings but gives it no point.
    const gap = { date: noon(day), value: null, description: this.text('common.notRecorded') }
    if (!point) return gap
    const description = dotted(this.formatting.date(day), this.valueText(point), this.text('heartHistory.dailyLatest'))
    // A range hands over its bounds and so gets a place in the chart. A single value appears in
    // the description alone and isn't drawn among the averages.
    return { ...gap, ...(point.value === null && { lower: point.lower, upper: point.upper }), description }
  }

  private singleReading(day: string, point: VitalPoint | null, trend: number | null): HealthChartReading {
    if (!point) return this.dayWithoutAverage(day, null)
    const [date, value] = [this.formatting.date(day), this.valueText(point)]
    const meaning = this.isHeartRate ? this.recordingText(point) : this.text('heartHistory.dailyLatest')
    // A point without a source of its own takes that of the viewed series.
    const source = point.source ?? this.viewed?.source
    // The detail names the trend or, without one, the meaning; the description holds both.
    return {
      date: noon(day),
      value: point.value,
      lower: point.lower,
      upper: point.upper,
      trend,
      source: source && originOf(source),
      detail: { date, value, context: this.trendText(trend) ?? meaning },
      description: dotted(date, value, meaning, this.trendText(trend)),
    }
  }

  private number(value: number): string {
    return this.formatting.number(value, { maximumFractionDigits: 1 })
  }

  private withUnit(value: number): string {
    return `${this.number(value)} ${this.unit}`
  }

  private rangeText(lower: number, upper: number): string {
    return `${this.formatting.range(this.number(lower), this.number(upper))} ${this.unit}`
  }

  private valueText({ value, lower, upper }: Pick<VitalPoint, 'value' | 'lower' | 'upper'>): string {
    // With both bounds and no value the range is written plainly; other mixes, such as one open
    // bound, go to ValueRangeLabel.
    if (value === null && lower !== null && upper !== null) return this.rangeText(lower, upper)
    return new ValueRangeLabel(this.formatting, value, lower, upper, this.unit).intervalDescription()
  }

  /**
   * The null lets dotted leave the part out and singleReading fall back to its other text.
   */
  private trendText(trend: number | null): string | null {
    return trend === null ? null : this.text('heartHistory.trendValue', { value: this.withUnit(trend) })
  }

  private instantText(instant: string): string {
    return this.formatting.date(instant, { dateStyle: 'medium', timeStyle: 'short', timeZone: this.timeZone })
  }

  private recordingText({ recording, observedAt }: VitalPoint): string {
    // Without a recording there is just the moment of the point; with one, its start, end and
    // number of samples are told.
    if (!recording) return this.text('heartHistory.observed', { date: this.instantText(observedAt) })
    const [from, to] = [this.instantText(recording.startedAt), this.instantText(recording.endedAt)]
    return this.text('heartHistory.recording', { from, to, count: recording.sampleCount })
  }
}
