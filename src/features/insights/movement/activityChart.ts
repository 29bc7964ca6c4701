/*
 * Prepares a chart of activity by minutes, energy or number of sessions. The constructor cuts the
 * range into periods and makes a bar of each; scale is then derived from the bars and the target,
 * and plot turns both into percentages of that scale. The readout and the session list go back to
 * a bar by its index. Bars and headline come from the same method, so their figures follow the
 * same rules.
 */
import type { MovementActivity, MovementProgress } from '@/contract/reads/movementProgress'
import { ThresholdOperator } from '@/contract/records/target'
import { addDays } from '@/foundation/dates/dayKeys'
import type { BoundedValue } from '@/foundation/estimates/boundedValue'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { Column } from '@/foundation/kit/charts/columnShapes'
import { type AxisLabel, type Percent, percentOf, type Readout, type Span } from '@/foundation/kit/charts/plot'
import { sum } from '@/foundation/numbers/statistics'
import { shownActivityTargets } from '@/foundation/targets/shownActivityTargets'
import { MovementSessionPeriods } from '@/foundation/training/movementSessionPeriods'
import { formatMetricValue, type MetricValue } from '@/foundation/units/formatMetricValue'

/**
 * The type below follows this list. Unit and target treat a measure that they do not name as
 * energy, so a new entry needs its own branch there.
 */
export const activityMetrics = ['minutes', 'energy', 'sessions'] as const
export type ActivityMetric = (typeof activityMetrics)[number]

type Session = MovementActivity['sessions'][number]
type Amount = Pick<BoundedValue, 'value' | 'lower' | 'upper' | 'estimated' | 'partial'>
type ActivityRead = Pick<
  MovementProgress,
  'activity' | 'fromOn' | 'throughOn' | 'dailyActivityTargets' | 'scalarTargets'
>

/** The average over the days that have a session. With a session unmeasured, only its lower bound is known. */
export function recordedDayAverage(
  sessions: readonly Pick<Session, 'date' | 'minutes' | 'energy'>[],
  key: 'minutes' | 'energy',
) {
  // Days with nothing but unmeasured sessions count too, which is why the average can only be a
  // lower bound when some are unmeasured.
  const days = new Set(sessions.map(({ date }) => date)).size
  const known = sessions.flatMap((session) => session[key] ?? [])
  if (known.length === 0) return null
  const partial = known.length < sessions.length
  // An amount without bounds stands in with its value. Energies of 301 and 100 on one day average
  // 401; a further session without energy on another day makes it 401 / 2 = 200.5, marked partial
  // and without an upper bound.
  const average = (bound: 'value' | 'lower' | 'upper') =>
    sum(known.map((amount) => amount[bound] ?? amount.value)) / days
  return {
    value: average(partial ? 'lower' : 'value'),
    lower: average('lower'),
    upper: partial ? null : average('upper'),
    partial,
    estimated: known.some(({ estimated, lower, upper }) => estimated || lower !== null || upper !== null),
    days,
    measured: known.length,
    sessions: sessions.length,
  }
}

export function firstActivityMetric({ weeks }: MovementActivity): ActivityMetric {
  // Minutes win over energy as soon as one week has them; sessions remain when no week has either.
  return (['minutes', 'energy'] as const).find((metric) => weeks.some((week) => week[metric])) ?? 'sessions'
}

const periods = new MovementSessionPeriods()

/** How much a person moved, period by period, by one measure. */
export class ActivityChart {
  readonly bars: readonly ReturnType<ActivityChart['barOf']>[]

  constructor(
    private readonly read: ActivityRead,
    private readonly metric: ActivityMetric,
    private readonly formatting: Formatter,
  ) {
    const { activity, fromOn, throughOn } = read
    // Only the first and last day of a period are used. The bar filters the sessions anew.
    const spans = metric === 'minutes' ? periods.sevenDayPeriods(activity.sessions, fromOn, throughOn) : activity.weeks
    this.bars = spans.map(({ startsOn, endsOn }) => this.barOf(startsOn, endsOn))
  }

  /** Of the last seven days. */
  get headline(): string {
    // Computed apart from the bars, as the last seven days need not coincide with a week of the
    // read.
    return this.valueText(this.barOf(addDays(this.read.throughOn, -6), this.read.throughOn))
  }

  get target() {
    const { dailyActivityTargets, scalarTargets } = this.read
    if (this.metric === 'sessions') return undefined
    // The period has to fit what a bar shows: an energy bar is an average per day, so a weekly
    // energy target must not be drawn over it.
    const [code, period] = this.metric === 'minutes' ? ['active_minutes', 'week'] : ['active_energy', 'day']
    const targets = dailyActivityTargets ? shownActivityTargets(dailyActivityTargets) : scalarTargets
    const target = targets.find((candidate) => candidate.metricCode === code && candidate.period === period)
    if (!target) return undefined
    // Any operator but a range gives the same number twice, which plot draws as a line instead of
    // a band. A range with one end missing gives no target.
    const [from, to] =
      target.operator === ThresholdOperator.Range
        ? [target.lowerValue, target.upperValue]
        : [target.value, target.value]
    if (from === null || to === null) return undefined
    return {
      from,
      to,
      text: `${this.formatting.text('energyOverview.target')} · ${this.formatting.target(target, true)}`,
    }
  }

  get scale(): number {
    // The floor of 1 keeps the scale above zero when there are neither values nor a target.
    const highest = Math.max(1, this.target?.to ?? 0, ...this.bars.map(({ value }) => value ?? 0))
    // Steps of 2 keep the middle tick whole: 3 sessions give a scale of 4 with ticks at 0, 2 and
    // 4. A highest value of 1 keeps the scale at 1.
    const step = this.metric === 'sessions' ? Math.min(highest, 2) : 20
    return Math.ceil(highest / step) * step
  }

  get plot(): { columns: Column[]; ticks: AxisLabel[]; target: Percent | Span | undefined } {
    const { scale, target, formatting } = this
    const at = (value: number) => percentOf(value, 0, scale)
    // Half of 1 would be written as a rounded number, so a scale of one session has no middle
    // tick.
    const marks = scale === 1 && this.metric === 'sessions' ? [0, scale] : [0, scale / 2, scale]
    // A period with sessions but no measured value stays selectable and is marked with a dash,
    // whereas one without sessions is disabled. The last bar is the current one.
    return {
      columns: this.bars.map(({ startsOn, value, average, sessions }, index) => ({
        value: value === null ? null : at(value),
        unknown: sessions.length > 0 ? 'dash' : 'none',
        partial: average?.partial,
        disabled: sessions.length === 0,
        current: index === this.bars.length - 1,
        label: formatting.date(startsOn, { month: 'short', day: 'numeric' }),
      })),
      ticks: marks.map((mark) => ({ at: at(mark), label: formatting.number(mark, { maximumFractionDigits: 0 }) })),
      target: target && (target.from === target.to ? at(target.to) : { from: at(target.from), to: at(target.to) }),
    }
  }

  readout(index: number): Readout {
    const bar = this.bars[index]
    // An index outside the bars gives an empty readout, not an error.
    if (!bar) return { title: '' }
    const { formatting } = this
    const { startsOn, endsOn, average, measured, sessions } = bar
    const day = (date: string) => formatting.date(date, { month: 'short', day: 'numeric' })
    const perDay =
      this.metric === 'energy' && average ? formatting.text('movement.insights.activity.perRecordedDay') : ''
    // Bounds are added only where the value is not exact. By sessions there is no average, and
    // measured equals the count, so the context stays empty.
    const isUncertain = average && (average.estimated || average.partial)
    return {
      title: `${day(startsOn)} – ${day(endsOn)}`,
      value: this.valueText(bar),
      context: [
        [isUncertain && this.boundsText(average), perDay].filter(Boolean).join(' '),
        measured < sessions.length
          ? formatting.text('movement.insights.measuredSessions', { measured, total: sessions.length })
          : '',
      ].filter(Boolean),
    }
  }

  /** The sessions behind a bar, the latest first. */
  sessionsOf(index: number) {
    const { metric } = this
    // The copy is reversed, so the bar keeps its own order. Latest first holds as long as the read
    // lists sessions from oldest to latest.
    return (this.bars[index]?.sessions ?? []).toReversed().map((session) => ({
      recordId: session.recordId,
      title: session.title,
      date: this.formatting.date(session.date),
      value: metric === 'sessions' ? null : this.amountText(session[metric]),
    }))
  }

  barOf(startsOn: string, endsOn: string) {
    // Day keys are compared as text, which works because year, month and day have fixed widths.
    // Both ends are included.
    const sessions = this.read.activity.sessions.filter(({ date }) => date >= startsOn && date <= endsOn)
    const bar = { startsOn, endsOn, sessions }
    // A count is never unknown: an empty period has the value 0 here, while the other measures
    // give null.
    if (this.metric === 'sessions') return { ...bar, average: null, value: sessions.length, measured: sessions.length }
    const period = periods.period(sessions, { startOn: startsOn, endOn: endsOn })
    const inMinutes = this.metric === 'minutes'
    const average: Amount | null = inMinutes ? period.minutes : recordedDayAverage(sessions, 'energy')
    return {
      ...bar,
      average,
      value: average?.value ?? null,
      measured: inMinutes ? period.sessionsWithMinutes : period.sessionsWithEnergy,
    }
  }

  private valueText({ sessions, average }: ReturnType<ActivityChart['barOf']>): string {
    if (this.metric !== 'sessions') return this.amountText(average)
    return this.formatting.text('movement.insights.activity.sessionCount', { count: sessions.length })
  }

  private amountText(amount: Amount | null): string {
    if (!amount) return this.formatting.text('movement.insights.noData')
    const { value, partial, estimated } = amount
    // A partial amount is written as a minimum, so it does not get the sign for an estimate as
    // well.
    return `${estimated && !partial ? '≈ ' : ''}${this.written({ value }, partial)}`
  }

  private boundsText({ value, lower, upper, partial }: Amount): string {
    // For a partial amount the lower bound is all that is known; otherwise both bounds are written
    // with the value.
    return partial ? this.written({ value: lower ?? value }, true) : this.written({ value, lower, upper })
  }

  private written(amount: Omit<MetricValue, 'unit'>, isLeast = false): string {
    const unit = this.metric === 'minutes' ? 'min' : 'kcal'
    return formatMetricValue(this.formatting.locale(), { ...amount, unit }, { maximumFractionDigits: 0, isLeast }) ?? ''
  }
}
