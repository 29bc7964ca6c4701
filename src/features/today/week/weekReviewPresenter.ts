/*
 * Turns one week's review into texts, bar heights and marks that are ready to draw. The getters
 * derive their parts from the `review` given to the constructor and store nothing, so reading one
 * twice computes it twice; `plannedTally`, `highlight` and `details` build on other getters. Bars
 * come from steps and sleep, scaled to percent of a row, while activities, meals and assistant
 * clients become one mark per day of `review.days`. Texts and dates are looked up through the
 * injected formatter, durations written by the shared unit functions. Steps, sleep, meals and the
 * assistant are `undefined` when the week has none.
 */
import type { StepsEstimate, WeekReview } from '@/contract/reads/weekReview'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { dotted } from '@/foundation/formatting/dotted'
import {
  PlanSessionStatus,
  planSessionGlyph,
  planSessionStatusClass,
  planSessionStatusOf,
  plansTextKey,
} from '@/features/today/plans/planSessionStatus'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { Readout } from '@/foundation/kit/charts/plot'
import type { Bounds } from '@/foundation/kit/charts/rangeLayers'
import type { NavigationIconName } from '@/foundation/kit/icons/navigationIcons'
import { recordSourceInfo } from '@/foundation/kit/icons/recordSourceInfo'
import { planItemDomain, toneClass, ToneDomain } from '@/foundation/kit/layout/toneDomain'
import { inSixties } from '@/foundation/timing/inSixties'
import { formatMinutes } from '@/foundation/units/formatMinutes'
import type { KeyIn } from '@/messages/messageKey'

/**
 * `lower` and `upper` of a steps bar use the same percent scale as `height`; sleep bars leave them
 * out.
 */
export interface WeekBar extends Bounds {
  /** In percent of the row; nothing for a day without data. */
  readonly height: number | null
  /** Short enough to stand above the bar. */
  readonly valueLabel?: string
  readonly readout: Readout
  readonly description: string
}

/** One row of seven days, drawn as bars or as marks. */
export interface WeekRow {
  readonly key: string
  readonly label?: string
  /** The recording client whose logo stands before the label. */
  readonly logo?: string
  readonly total?: string | undefined
  readonly totalLabel?: string
  readonly description: string
  readonly bars?: readonly WeekBar[]
  readonly marks?: readonly boolean[]
}

export interface WeekActivityRow extends WeekRow {
  readonly label: string
  readonly marks: readonly boolean[]
}

const shortDate: Intl.DateTimeFormatOptions = { day: 'numeric', month: 'short' }
/**
 * In minutes: the least scale of the sleep bars, so a week of short nights doesn't fill the row.
 */
const fullNight = 480

type Estimate = StepsEstimate | null | undefined
type PlannedItem = WeekReview['planned'][number]
type ItemKind = Parameters<typeof planItemDomain>[0]

/**
 * Typed by `ItemKind`, so a wrong entry fails to compile, but a kind newly added to that union
 * does not; it would take the tone of `general` until listed here.
 */
const itemKinds: ReadonlySet<string> = new Set<ItemKind>([
  'meal',
  'training',
  'preparation',
  'shopping',
  'care',
  'recovery',
  'general',
])
const isItemKind = (kind: string): kind is ItemKind => itemKinds.has(kind)

/** The next number with one leading digit, so that bars compare with a round amount. */
export function niceScale(values: readonly number[]): number {
  // The floor of 1 keeps `log10` from minus infinity when all values are zero or none are given.
  // For 9,500 the power is 1,000 and 9.5 rounds up to 10, giving 10,000.
  const largest = Math.max(1, ...values)
  const power = 10 ** Math.floor(Math.log10(largest))
  return Math.ceil(largest / power) * power
}

/** The past week as texts, bars and marks. */
export class WeekReviewPresenter {
  constructor(
    private readonly review: WeekReview,
    private readonly formatting: Formatter,
  ) {}

  text(key: KeyIn<'notificationCenter.weekReview'>, parameters?: Record<string, unknown>): string {
    return this.formatting.text(`notificationCenter.weekReview.${key}`, parameters)
  }

  get range(): string {
    return `${this.date(this.review.from)} ${this.formatting.text('common.rangeJoin')} ${this.date(this.review.to)}`
  }

  get weekdays() {
    return this.review.days.map(({ date }) => ({
      date,
      weekday: this.formatting.date(date, { weekday: 'narrow' }),
      day: String(Number(date.slice(-2))),
    }))
  }

  get milestones() {
    return this.review.milestones.map((milestone) => ({ ...milestone, dateLabel: this.date(milestone.date) }))
  }

  get steps() {
    const { days, stepsAverage, stepsRecordedDays } = this.review
    // The upper bound, where there is one, sets the scale, so that a range stays within the row. A
    // day of 9,800 steps with an upper bound of 10,400 needs a scale of 20,000; the value alone
    // would give 10,000 and put the bound at 104 percent.
    const recorded = days.flatMap(({ steps }) => (steps ? [steps.upper ?? steps.value] : []))
    if (recorded.length === 0) return undefined
    const scale = niceScale(recorded)
    // Tests the type and not truthiness, so zero steps give a bar of height 0 and a missing amount
    // gives null.
    const percent = (amount?: number | null) => (typeof amount === 'number' ? (amount / scale) * 100 : null)
    const average = this.quantity(stepsAverage)
    const bars = days.map(({ date, steps }): WeekBar => ({
      height: percent(steps?.value),
      lower: percent(steps?.lower),
      upper: percent(steps?.upper),
      valueLabel: steps ? this.formatting.number(steps.value, { maximumFractionDigits: 0 }) : undefined,
      ...this.dayTexts(date, this.stepsText(steps)),
    }))
    return {
      average,
      coverage: this.text('averageCoverage', { count: stepsRecordedDays }),
      bars,
      row: {
        ...this.barRow('steps', bars),
        label: this.text('steps'),
        total: average,
        totalLabel: this.text('dailyAverage'),
      },
    }
  }

  get movement(): WeekActivityRow[] {
    return this.activityRows(SessionDomain.Movement)
  }

  get mindfulness(): WeekActivityRow[] {
    return this.activityRows(SessionDomain.Mindfulness)
  }

  get hasTraining(): boolean {
    return this.movement.length > 0
  }

  get hasPartialDuration(): boolean {
    return this.review.activities.some(({ minutes }) => minutes?.partial)
  }

  get meals() {
    const { mealDays } = this.review
    if (mealDays.length === 0) return undefined
    return {
      key: 'meals',
      label: this.text('meals'),
      total: this.text('recordedDays', { count: mealDays.length }),
      marks: this.marks(mealDays),
      description: `${this.text('meals')}: ${this.recordedDates(mealDays)}`,
    }
  }

  get sleep() {
    const { sleep } = this.review
    if (!sleep) return undefined
    // A longest night of 600 minutes becomes the scale, and 480 minutes then reach 80 percent;
    // without a night above 480 the scale stays 480.
    const scale = Math.max(fullNight, ...sleep.nights.map(({ minutes }) => minutes ?? 0))
    // A night of null has neither height nor value label and reads as not recorded; 0 minutes
    // would be a bar of height 0.
    const bars = sleep.nights.map(({ date, minutes }): WeekBar =>
      minutes === null
        ? { height: null, ...this.dayTexts(date, this.text('notRecorded')) }
        : {
            height: (minutes / scale) * 100,
            valueLabel: inSixties(Math.round(minutes)),
            ...this.dayTexts(date, formatMinutes(minutes)),
          },
    )
    return {
      average: formatMinutes(sleep.averageMinutes),
      comparison: this.sleepComparison(sleep.averageMinutes, sleep.previousAverageMinutes),
      bars,
      row: this.barRow('sleep', bars),
    }
  }

  /**
   * The outcome decides an item's glyph, class and label. One still open gets the `reviewOutcome`
   * text in place of a status name, and a kind missing from `itemKinds` is toned as `general`.
   */
  get planned() {
    return this.review.planned.map((item) => {
      const outcome = this.outcomeOf(item)
      const open = outcome === PlanSessionStatus.Planned
      return {
        planItemId: item.planItemId,
        title: item.title,
        weekday: this.formatting.date(item.date, { weekday: 'short' }),
        mark: planSessionGlyph(outcome),
        statusClass: planSessionStatusClass(outcome),
        toneClass: toneClass(planItemDomain(isItemKind(item.kind) ? item.kind : 'general', item.planType)),
        outcomeLabel: open ? this.text('reviewOutcome') : this.formatting.text(plansTextKey(outcome)),
        open,
      }
    })
  }

  get plannedTally() {
    const { planned } = this
    // The list fixes the order of the tally; items whose class isn't in it are not counted.
    return ['status-completed', 'status-skipped', 'status-cancelled', 'status-pending'].flatMap((statusClass) => {
      const items = planned.filter((item) => item.statusClass === statusClass)
      const [first] = items
      if (!first) return []
      // Completed and recorded items share one class, so the first item's label could say
      // recorded; the group is named completed whichever comes first.
      const label = statusClass === 'status-completed' ? this.formatting.text('plans.completed') : first.outcomeLabel
      return [{ statusClass, label, count: items.length }]
    })
  }

  get goals() {
    return this.review.goals.map((goal) => ({ ...goal, checkInLabel: this.text('checkIns', { count: goal.checkIns }) }))
  }

  /**
   * Names a client by the known label of its source, or by its own name if there is none, and
   * leaves out kinds of change with a count of zero.
   */
  get assistant() {
    const { assistant } = this.review
    if (!assistant) return undefined
    const { plans, goals, targets, sources } = assistant.changes
    const changes: readonly {
      icon: NavigationIconName
      label: KeyIn<'notificationCenter.weekReview'>
      count: number
    }[] = [
      { icon: 'plans', label: 'changedPlans', count: plans },
      { icon: 'goals', label: 'changedGoals', count: goals },
      { icon: 'tracked', label: 'changedTargets', count: targets },
      { icon: 'sources', label: 'changedSources', count: sources },
    ]
    return {
      clients: assistant.clients.map(({ name, days }) => {
        const label = recordSourceInfo({ recordingClient: name })?.label ?? name
        return {
          name,
          label,
          marks: this.marks(days),
          total: this.text('recordedDays', { count: days.length }),
          description: `${label}: ${this.recordedDates(days)}`,
        }
      }),
      changes: changes
        .filter(({ count }) => count > 0)
        .map((change) => ({ ...change, label: this.text(change.label, { count: change.count }) })),
    }
  }

  /**
   * The flags are turned round: true means that next week lacks it. With both present there is
   * nothing to say and the result is undefined.
   */
  get next() {
    const { plansAhead, activeGoal } = this.review.next
    return plansAhead && activeGoal ? undefined : { plan: !plansAhead, goal: !activeGoal }
  }

  /** What the week is remembered by: a milestone, or else the activity done on the most days. */
  get highlight() {
    const [milestone] = this.milestones
    if (milestone) return { kind: 'milestone', title: milestone.title, dateLabel: milestone.dateLabel } as const
    const daysOf = (row: WeekActivityRow) => row.marks.filter(Boolean).length
    // Movement goes first and only a strictly greater count replaces the best, so a tie goes to
    // movement, and within a domain to the earlier row.
    const [first, ...others] = [...this.movement, ...this.mindfulness]
    if (!first) return undefined
    return {
      kind: 'activity',
      row: others.reduce((best, row) => (daysOf(row) > daysOf(best) ? row : best), first),
    } as const
  }

  get details() {
    const { days, activities, mealDays, sleep } = this.review
    // Read once before the loop, since the getter rebuilds all bars. With steps in the week, a day
    // without them says so; in a week without any, the line is left out.
    const hasSteps = this.steps !== undefined
    return days.map(({ date, steps }) => {
      // Undefined without an entry for the date, null for a night not recorded; the `typeof` below
      // lets neither through but would show 0.
      const night = sleep?.nights.find((entry) => entry.date === date)?.minutes
      return {
        date,
        label: this.date(date),
        lines: [
          ...(hasSteps ? [this.stepsText(steps)] : []),
          ...activities.flatMap((activity) => {
            const day = activity.days.find((entry) => entry.date === date)
            return day ? [dotted(this.activityLabel(activity), this.duration(day.minutes))] : []
          }),
          ...(mealDays.includes(date) ? [this.text('mealsRecorded')] : []),
          ...(typeof night === 'number' ? [this.text('sleepValue', { value: formatMinutes(night) })] : []),
        ],
      }
    })
  }

  /**
   * A code that isn't among the mindfulness rows gets the movement tone, an unknown one too.
   */
  activityTone(code: string): string {
    return toneClass(this.mindfulness.some(({ key }) => key === code) ? ToneDomain.Mindfulness : ToneDomain.Movement)
  }

  private date(dayKey: string): string {
    return this.formatting.date(dayKey, shortDate)
  }

  private dayTexts(dayKey: string, value: string): Pick<WeekBar, 'readout' | 'description'> {
    const title = this.formatting.date(dayKey, { weekday: 'long', ...shortDate })
    return { readout: { title, value }, description: `${this.date(dayKey)} · ${value}` }
  }

  private barRow(key: 'steps' | 'sleep', bars: readonly WeekBar[]): WeekRow {
    return { key, bars, description: `${this.text(key)}: ${bars.map(({ description }) => description).join(', ')}` }
  }

  private marks(dates: readonly string[]): boolean[] {
    return this.review.days.map(({ date }) => dates.includes(date))
  }

  private recordedDates(dates: readonly string[]): string {
    return dates.map((date) => this.date(date)).join(', ')
  }

  private quantity(
    estimate: Estimate,
    write = (value: number) => this.formatting.number(value, { maximumFractionDigits: 0 }),
  ) {
    if (!estimate) return undefined
    const { value, lower, upper } = estimate
    // The set compares the written texts, not the numbers: step bounds of 11,999.6 and 12,000.2
    // both read 12,000, so one entry remains and the plain value is written. A missing bound leads
    // there too.
    const bounds = lower === null || upper === null ? [] : [...new Set([write(lower), write(upper)])]
    return bounds.length === 2 ? bounds.join(` ${this.formatting.text('common.rangeJoin')} `) : write(value)
  }

  private duration(estimate: Estimate): string | undefined {
    return this.quantity(estimate, formatMinutes)
  }

  private stepsText(steps: Estimate): string {
    return steps ? this.text('stepsValue', { value: this.quantity(steps) }) : this.text('notRecorded')
  }

  private activityLabel({ code, label }: WeekReview['activities'][number]): string {
    // The code `movement` has a text of its own; others are looked up by code, with the review's
    // label as fallback.
    if (code === 'movement') return this.text('movement')
    return this.formatting.label(`exercise.categoryNames.${code}`, label)
  }

  private activityRows(domain: SessionDomain): WeekActivityRow[] {
    return this.review.activities
      .filter((activity) => activity.domain === domain)
      .map((activity) => {
        const label = this.activityLabel(activity)
        const dates = activity.days.map(({ date }) => date)
        return {
          key: activity.code,
          label,
          total: this.duration(activity.minutes),
          marks: this.marks(dates),
          description: `${label}: ${this.recordedDates(dates)}`,
        }
      })
  }

  private outcomeOf({ status, recorded }: PlannedItem): PlanSessionStatus {
    return planSessionStatusOf({ status, hasRecording: recorded, substituted: false })
  }

  private sleepComparison(average: number, previous: number | null) {
    if (previous === null) return undefined
    // Rounds before comparing, so 420.2 against 420 counts as the same. For 440 against 420 the
    // difference is 20 and the direction up; the direction carries the sign, and the duration is
    // written without it.
    const difference = Math.round(average - previous)
    if (difference === 0) return { text: this.text('sleepSame') }
    const duration = formatMinutes(Math.abs(difference))
    return difference > 0
      ? { direction: 'up' as const, text: this.text('sleepMore', { duration }) }
      : { direction: 'down' as const, text: this.text('sleepLess', { duration }) }
  }
}
