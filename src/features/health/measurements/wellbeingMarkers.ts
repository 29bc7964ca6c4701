/*
 * Turns recorded wellbeing scores into what a marker shows: a worded value, lit segments, an
 * average and a daily trend. One class picks and orders the markers and wraps each in a presenter,
 * whose getters work out their texts on each access from the marker and the formatter. A missing
 * latest score is null throughout, and each getter has its own answer for it.
 */
import type { WellbeingScore } from '@/contract/reads/workspaceReads'
import { WellbeingScoreKind } from '@/contract/records/vocabulary'
import type { Formatter } from '@/foundation/formatting/formatter'
import { dailyScoreSeries } from '@/foundation/health/sleepScore'
import type { Percent } from '@/foundation/kit/charts/plot'
import type { MessageKey } from '@/messages/messageKey'

/**
 * The top of the scale: it sets the number of segments and the full height of a bar, and has to
 * match the length of the lists of keys below.
 */
const bestScore = 5

/** By the score, from one on. */
const valueKeys: Readonly<Record<WellbeingScoreKind, readonly MessageKey[]>> = {
  sleep: [
    'wellbeing.sleep.veryRestless',
    'wellbeing.sleep.restless',
    'wellbeing.sleep.mixed',
    'wellbeing.sleep.restful',
    'wellbeing.sleep.veryRestful',
  ],
  stress: [
    'wellbeing.stress.veryLow',
    'wellbeing.stress.low',
    'wellbeing.stress.moderate',
    'wellbeing.stress.high',
    'wellbeing.stress.veryHigh',
  ],
}

/**
 * Without a year, as in "4 Mar".
 */
const shortDate = { month: 'short', day: 'numeric' } as const

/** A missing day has no bar: the chart marks it as unknown. */
export const wellbeingBarHeight = (score: number | null): Percent | null =>
  score === null ? null : (score / bestScore) * 100

/**
 * A metric without a latest value still counts as having data if its series has entries.
 */
export const hasMetricData = ({ latest, series }: { latest: unknown; series: readonly unknown[] }): boolean =>
  Boolean(latest) || series.length > 0

export interface TrendDay {
  readonly date: string
  readonly score: number | null
  readonly label: string
  readonly height: Percent | null
}

/** How well the person slept, or how stressed they felt, as they told it. */
export class WellbeingMarkerPresenter {
  constructor(
    private readonly marker: WellbeingScore,
    private readonly formatting: Formatter,
  ) {}

  get code(): WellbeingScoreKind {
    return this.marker.code
  }

  get label(): string {
    return this.formatting.text(`wellbeing.markers.${this.code}`)
  }

  get hasValue(): boolean {
    return this.marker.latest !== null
  }

  get score(): number | null {
    return this.marker.latest?.score ?? null
  }

  get valueLabel(): string {
    if (this.score === null) return this.formatting.text('common.notRecorded')
    // Scores start at one but the list at zero, so a sleep score of 4 reads index 3, the restful
    // one. A score outside one to five finds no key and is shown as a number instead.
    const key = valueKeys[this.code][this.score - 1]
    return key ? this.formatting.text(key) : this.scoreText(this.score)
  }

  get scoreDescription(): string {
    return this.score === null ? this.formatting.text('common.missing') : this.scoreText(this.score)
  }

  /**
   * Without a score the number is left out, since the value label already says that nothing was
   * recorded.
   */
  get scaleDescription(): string {
    const score = this.score === null ? '' : `, ${this.scoreDescription}`
    return `${this.label}: ${this.valueLabel}${score}`
  }

  /**
   * A score of 4 lights the first four of five segments. A missing score counts as zero and lights
   * none, one above five lights them all.
   */
  get activeSegments(): readonly boolean[] {
    return Array.from({ length: bestScore }, (_, index) => index < (this.score ?? 0))
  }

  /**
   * An average without any day behind it is treated like a missing one.
   */
  get averageDescription(): string {
    const { average7d, daysWithData7d: count } = this.marker
    if (average7d === null || count === 0) return this.formatting.text('wellbeing.noRecentValues')
    const average = this.formatting.number(average7d, { maximumFractionDigits: 1 })
    return this.formatting.text('wellbeing.average', { average, count })
  }

  get recordedDescription(): string {
    const { latest } = this.marker
    return latest ? this.formatting.date(latest.recordedAt, shortDate) : this.formatting.text('wellbeing.noSource')
  }

  /**
   * The trend ends on the day of the latest score, not on today. Without a latest score there is
   * no day to end on, so the list is empty even if the series has entries.
   */
  get trendDays(): readonly TrendDay[] {
    const { latest, series } = this.marker
    if (!latest) return []
    return dailyScoreSeries(series, latest.recordedAt).map(({ date, score }) => {
      // A day without a score keeps its place and its label, so that the gap can be read out
      // although it has no bar.
      const value = score === null ? this.formatting.text('common.notRecorded') : this.scoreText(score)
      const label = this.formatting.text('wellbeing.trendPoint', { date: this.formatting.date(date, shortDate), value })
      return { date, score, label, height: wellbeingBarHeight(score) }
    })
  }

  private scoreText(score: number): string {
    return this.formatting.text('wellbeing.score', { score })
  }
}

/** Sleep first, whether it was recorded or not; stress only once it was. */
export class WellbeingMarkersPresenter {
  readonly markers: readonly WellbeingMarkerPresenter[]

  constructor(markers: readonly WellbeingScore[], formatting: Formatter) {
    const sleep = markers.filter(({ code }) => code === WellbeingScoreKind.Sleep)
    const stress = markers.filter((marker) => marker.code === WellbeingScoreKind.Stress && hasMetricData(marker))
    this.markers = [...sleep, ...stress].map((marker) => new WellbeingMarkerPresenter(marker, formatting))
  }
}
