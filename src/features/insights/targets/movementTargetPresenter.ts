/*
 * Words one commitment for display: its state, value, requirement, time window, bar, caveats and
 * linked sessions. The constructor has goalProgress reduce the commitment to one common shape, and
 * nearly all getters read that result instead of the raw commitment. Values and requirements share
 * one display, so both appear in the same unit. Data that is missing leads to a fallback text, an
 * empty string or null, depending on the getter.
 */
import type { Commitment } from '@/contract/reads/commitment'
import type { IndicatorResult } from '@/contract/records/goal'
import { ThresholdOperator } from '@/contract/records/target'
import type { QuantityKind } from '@/contract/records/vocabulary'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { dotted } from '@/foundation/formatting/dotted'
import type { Formatter } from '@/foundation/formatting/formatter'
import { textForCode, type TextFunction } from '@/foundation/formatting/textFunction'
import { clamp } from '@/foundation/numbers/statistics'
import { goalProgress, type GoalProgress, goalQuantityKind } from '@/foundation/targets/goalProgress'
import type { MeasurementDisplay } from '@/foundation/units/measurementDisplay'
import type { MessageKey } from '@/messages/messageKey'
import { metricQuantityDisplay } from './metricQuantityDisplay'

export interface NamedSession {
  /**
   * The key that recordLabels uses to match a session to a counted record.
   */
  readonly recordId: number
  readonly date: string
  readonly title?: string
}

/**
 * Limits the links, not the count: sessions beyond the twelfth still contribute to the value.
 */
const linkedRecords = 12

const bases: Readonly<Record<GoalProgress['kind'], MessageKey>> = {
  plan: 'mindfulnessProgress.planBasis',
  metric: 'movement.insights.metricBasis',
  structured: 'movement.insights.recordedBasis',
  scalar: 'movement.insights.recordedBasis',
  reported: 'movement.insights.reportedBasis',
}

/** The words for one commitment. */
export class MovementTargetPresenter {
  readonly progress: GoalProgress
  private readonly text: TextFunction

  constructor(
    readonly commitment: Commitment,
    private readonly formatting: Formatter,
    private readonly distanceUnit = formatting.measurements().distanceUnit,
  ) {
    // Computed once, so a changed commitment needs a new presenter.
    this.progress = goalProgress(commitment)
    this.text = formatting.text
  }

  /**
   * A pause outranks the evaluation, so a paused commitment whose target is met still reads as
   * paused.
   */
  get state(): IndicatorResult | 'paused' {
    return this.commitment.status === 'paused' ? 'paused' : this.progress.evaluation
  }

  get label(): string {
    const { kind, metricCode } = this.progress
    // The metric's own name is used for scalar progress alone. Other kinds, and codes without a
    // text, fall back to the label of the commitment.
    return (kind === 'scalar' && textForCode(this.text, `metrics.${metricCode}`)) || this.commitment.label
  }

  get display(): MeasurementDisplay {
    return this.displayOf(this.progress.unitCode, this.progress.quantityKind)
  }

  get valueText(): string {
    return this.display.value(this.formatting.locale(), this.progress) ?? this.text('movement.insights.noData')
  }

  /**
   * Buckets come first because a grade pyramid has no single number to state. Without buckets and
   * without a threshold, the goal counts as reported.
   */
  get requirement(): string {
    const { buckets, threshold } = this.progress
    if (buckets.length > 0) return this.text('movement.insights.gradePyramid')
    if (!threshold) return this.text('movement.insights.reported')
    return this.display.target(this.formatting.locale(), threshold, { rangeJoin: this.text('common.rangeJoin') })
  }

  get dailyMinimumText(): string | null {
    const { rule, dailyMinimumUnitCode } = this.commitment
    const value = rule?.evidence.minimumDailyQuantity
    // Both the quantity and its unit are needed, as a number without a unit could not be
    // displayed. The unit is the daily minimum's own and may differ from that of the progress.
    if (value === undefined || dailyMinimumUnitCode === undefined) return null
    const display = this.displayOf(dailyMinimumUnitCode, goalQuantityKind(rule, null))
    return this.text('movement.insights.qualifyingDay', {
      quantity: display.value(this.formatting.locale(), { value }, 2),
    })
  }

  get periodText(): string {
    return this.progress.period ? this.text(`movement.insights.period.${this.progress.period}`) : ''
  }

  get windowText(): string {
    const { startOn, periodEndOn } = this.progress.window ?? {}
    if (!startOn || !periodEndOn) return ''
    const day = { month: 'short', day: 'numeric' } as const
    const withYear = { ...day, year: 'numeric' } as const
    // The end always carries the year, the start just when the years differ or when both are the
    // same day. In the latter case the two texts must be equal for the range to show a single
    // date.
    const needsYear = startOn === periodEndOn || startOn.slice(0, 4) !== periodEndOn.slice(0, 4)
    return this.formatting.range(
      this.formatting.date(startOn, needsYear ? withYear : day),
      this.formatting.date(periodEndOn, withYear),
    )
  }

  get timeText(): string {
    // With 0 days left the second part is dropped, and the window stands alone.
    const count = this.progress.daysRemaining
    return dotted(this.windowText, count && this.text('movement.insights.daysLeft', { count }))
  }

  get barPercent(): number | null {
    const { value, threshold } = this.progress
    // A range has no single value, so its lower bound serves as the reference. Without either it
    // is 0, which the next line turns into null rather than dividing by it.
    const reference = threshold?.value ?? threshold?.lowerValue ?? 0
    // 24,140.16 of 16,093.44 would be 150 percent and is cut to 100.
    return value !== null && reference > 0 ? clamp((value / reference) * 100, 0, 100) : null
  }

  /**
   * Stricter than barPercent: a range has a percentage too, but filling up towards a goal makes
   * sense for a minimum alone, and a pyramid has no single bar.
   */
  get showBar(): boolean {
    const { threshold, buckets } = this.progress
    return this.barPercent !== null && threshold?.operator === ThresholdOperator.Minimum && buckets.length === 0
  }

  get basis(): string {
    return this.text(bases[this.progress.kind])
  }

  /** What limits the figure, a sentence each. */
  get caveats(): string[] {
    const { text } = this
    const { coverage, allowedShortfall, issues } = this.progress
    // The order is the reading order. A commitment without coverage, shortfall or issues gives an
    // empty list.
    return [
      ...(coverage ? [text('movement.insights.measuredSessions', { ...coverage })] : []),
      ...(coverage?.partial ? [text('movement.insights.partialTargetPeriod')] : []),
      ...(allowedShortfall > 0 ? [text('movement.insights.allowedShortfall', { count: allowedShortfall })] : []),
      ...issues.map(({ code, count }) => text(`movement.insights.issue.${code}`, { count })),
    ]
  }

  /** The first of the sessions that count. */
  recordLabels(sessions: readonly NamedSession[]): { recordId: number; title: string; date: string | null }[] {
    // Cut before the lookup, so the order and the choice of sessions are those of the progress
    // records, not those of the list passed in.
    return this.progress.records.slice(0, linkedRecords).map(({ recordId, occurredAt }) => {
      const session = sessions.find((candidate) => candidate.recordId === recordId)
      // The named session's date wins. Otherwise the day is taken from the instant in the
      // commitment's time zone, so a session close to midnight falls on the day that holds there.
      // Without an instant there is no date.
      const day = session?.date ?? (occurredAt && formatZonedDate(occurredAt, this.commitment.timezone))
      return {
        recordId,
        title: session?.title ?? this.text('movement.insights.recordedSession'),
        date: day && this.formatting.date(day),
      }
    })
  }

  private displayOf(unitCode: string | null, kind: QuantityKind): MeasurementDisplay {
    return metricQuantityDisplay(unitCode, kind, this.distanceUnit, this.formatting.measurements())
  }
}
