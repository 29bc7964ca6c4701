/*
 * Turns recorded weeks or months, and the plan where it applies, into bars with one scale and the
 * words around them. The constructor does the main work: it picks the display unit, decides
 * whether the plan is compared, builds a period for each record and each coming plan week, then
 * sets the scale from the largest bar. Amounts are compared with the plan in the server's units
 * and converted for display, while bars hold display units throughout. The getters add totals,
 * labels and notes from the same input. To change the metric or grouping, build a new presenter.
 */
import type { EnduranceRange } from '@/contract/endurance/endurancePrescription'
import { type EnduranceSportDefinition, EnduranceSport, SpeedDisplay } from '@/contract/endurance/sports'
import type {
  EnduranceActivitySummary,
  EnduranceProgress,
  EnduranceWeekSummary,
  RunningPlan,
} from '@/contract/reads/enduranceProgress'
import { formatScaledNumber } from '@/features/insights/status/trainingStatusCards'
import { addDays, daysBetween } from '@/foundation/dates/dayKeys'
import { formatDistance, formatHoursMinutes, paceLabelKey } from '@/foundation/formatting/activityFormats'
import { dotted } from '@/foundation/formatting/dotted'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { NavigationIconName } from '@/foundation/kit/icons/navigationIcons'
import { sum } from '@/foundation/numbers/statistics'
import { MeasurementDisplay } from '@/foundation/units/measurementDisplay'
import { unitTable } from '@/foundation/units/unit'
import type { KeyIn } from '@/messages/messageKey'
import { formatSportSpeed } from '../training/formatSportSpeed'

/**
 * The order here is the order of the options offered, and the metric type is derived from the same
 * list.
 */
const metrics = ['distance', 'longest', 'time', 'elevation', 'load', 'zones'] as const
export type ProgressMetric = (typeof metrics)[number]
export type ProgressGrouping = 'week' | 'month'
export type ProgressWindow = Pick<EnduranceProgress, 'progress' | 'fromOn' | 'throughOn'>
export type ProgressSport = Pick<EnduranceSportDefinition, 'sport' | 'speedDisplay'>

type PlanWeek = RunningPlan['weeks'][number]

export interface ProgressPeriod {
  readonly startsOn: string
  readonly endsOn: string
  /** A month that the window cuts. */
  readonly partial: boolean
  readonly isCurrent: boolean
  /** In display units, as all of the bar is. */
  readonly value: number | null
  readonly zones: readonly { zone: number; seconds: number; value: number }[]
  readonly bar: ReturnType<typeof periodBar>
  /** What the plan asks of the week, in the server's units. */
  readonly prescription: EnduranceRange | null
  /** The recorded amount in words, and what else is known of the period. */
  readonly recorded: string
  readonly facts: readonly string[]
  readonly summary: string
  readonly comparison: string | null
  readonly description: string
  readonly dateLabel: string
  readonly missing: boolean
  readonly coverageNote: string | null
}

export interface TotalMeasurement {
  readonly key: 'distance' | 'time' | 'pace'
  readonly icon: NavigationIconName
  readonly label: string
  readonly value: string
  /** The activities that carry the measurement. */
  readonly recordIds: readonly number[]
  readonly coverage: string
  readonly partial: boolean
}

/** The server counts minutes times effort; people read hours times effort. */
const loadScale = 60
/**
 * In display units, so it is compared after conversion: 0.1 means 100 m when distances show in
 * kilometres.
 */
const smallestDifference = 0.1
const hours = MeasurementDisplay.physical(unitTable.s, unitTable.h)

/** The fields of a plan week that hold what is planned for a metric, and what is left of it. */
const plannedFields = {
  distance: ['distanceMeters', 'upcomingDistanceMeters'],
  longest: ['longestRunMeters', 'upcomingLongestRunMeters'],
  time: ['durationSeconds', 'upcomingDurationSeconds'],
  elevation: undefined,
  load: undefined,
  zones: undefined,
} as const

/** What is still planned stacks on a total, and tops a maximum up. */
export function periodBar(
  recorded: number | null,
  stillPlanned: number | null,
  planMinimum: number | null,
  mode: 'total' | 'maximum',
) {
  // The base of 0 is for the arithmetic; the bar keeps null, so nothing recorded stays distinct
  // from a recorded zero.
  const base = recorded ?? 0
  const extension = stillPlanned !== null && mode === 'maximum' ? Math.max(0, stillPlanned - base) : stillPlanned
  // The extent also covers the planned minimum, so that it fits on the scale: 6 recorded and 3
  // still planned against a minimum of 10 give 10, not 9.
  return { recorded, extension, planMinimum, extent: Math.max(base + (extension ?? 0), planMinimum ?? 0) }
}

/**
 * Rounds up to a multiple of half a power of ten, with a tenth of headroom: 30 gives a step of 5,
 * and 33 becomes 35. The input must be above 0, since the logarithm of 0 would make the step 0 and
 * the result NaN.
 */
function scaleTop(largest: number): number {
  const step = 10 ** Math.floor(Math.log10(largest)) / 2
  // Multiplying by 11 and dividing by 10 times the step keeps round values exact. With a factor of
  // 1.1, 50 would become slightly more than 55 and be rounded up to 60.
  return Math.ceil((largest * 11) / (step * 10)) * step
}

/**
 * The position in the list is the zone number, so zones are numbered before the empty ones drop
 * out: [0, 1800, 0, 3600] gives zone 1 with 0.5 hours and zone 3 with 1 hour.
 */
const zonesWithTime = (zoneSeconds: readonly number[] | null | undefined) =>
  (zoneSeconds ?? []).flatMap((seconds, zone) => (seconds > 0 ? { zone, seconds, value: hours.number(seconds) } : []))

/** A pace per kilometre as the sport says it. */
export const sportPaceText = (sport: ProgressSport, secondsPerKm: number | null, formatting: Formatter): string =>
  formatSportSpeed(sport, secondsPerKm ? 1000 / secondsPerKm : null, formatting)

/** Elsewhere an average leaves the pauses out. */
export const elapsedPaceLabel = (sport: ProgressSport, text: TextFunction): string =>
  sport.speedDisplay === SpeedDisplay.Speed
    ? dotted(text(paceLabelKey(sport, 'average')), text('endurance.withPauses'))
    : text('movement.insights.elapsedPace')

/** One sport's progress as bars of one metric, with totals and the words for both. */
export class EnduranceProgressPresenter {
  readonly display: MeasurementDisplay
  readonly comparePlan: boolean
  readonly periods: readonly ProgressPeriod[]
  /** The top of the scale, in display units. */
  readonly maximum: number

  constructor(
    readonly insights: ProgressWindow,
    readonly format: Formatter,
    readonly metric: ProgressMetric,
    readonly grouping: ProgressGrouping,
    readonly sport: ProgressSport = { sport: EnduranceSport.Running, speedDisplay: SpeedDisplay.Pace },
  ) {
    const { weeks, months = [], plan } = insights.progress
    const planWeeks = plan?.weeks ?? []
    // Set the display and comparePlan before building periods, because period reads both.
    this.display = this.metricDisplay()
    // Plans are compared by week, for metrics that have planned fields. Time also needs at least
    // one plan week with a duration above 0, otherwise there would be nothing to compare.
    this.comparePlan =
      grouping === 'week' &&
      plannedFields[metric] !== undefined &&
      Boolean(plan?.blocks.length) &&
      (metric !== 'time' || planWeeks.some(({ durationSeconds }) => durationSeconds))

    // A record and its plan week meet on an equal start day, and adding 6 days gives the last day
    // of the week. Without a match, the period is built with no plan.
    const week = (startsOn: string, record?: EnduranceWeekSummary) =>
      this.period(
        startsOn,
        addDays(startsOn, 6),
        false,
        record,
        planWeeks.find((each) => each.startsOn === startsOn),
      )
    const recorded =
      grouping === 'week'
        ? weeks.map((record) => week(record.startsOn, record))
        : months.map((month) => this.period(month.startsOn, month.endsOn, month.partial, month))
    // Weeks that have a record already carry their plan through the lookup above, so adding them
    // here would show them twice. A plan week with no upcoming sessions is left out as well.
    const coming = (this.comparePlan ? planWeeks : [])
      .filter(
        ({ startsOn, upcomingSessions }) => upcomingSessions > 0 && !weeks.some((each) => each.startsOn === startsOn),
      )
      .map(({ startsOn }) => week(startsOn))
    this.periods = [...recorded, ...coming].sort((first, second) => first.startsOn.localeCompare(second.startsOn))
    // The 1 keeps the scale usable when there are no periods or each bar is empty, as scaleTop
    // needs a value above 0.
    this.maximum = scaleTop(Math.max(1, ...this.periods.map(({ bar }) => bar.extent)))
  }

  get windowWeeks(): number {
    // Counts weeks begun: 6 days between the two ends give 1 week, and 7 days give 2.
    return Math.floor(daysBetween(this.insights.fromOn, this.insights.throughOn) / 7) + 1
  }

  get sessions(): number | null {
    const { totals, weeks } = this.insights.progress
    // Totals win over the sum of the weeks. With neither, the answer is null rather than 0, so
    // that unknown is not shown as no sessions.
    return totals?.sessions ?? (weeks.length > 0 ? sum(weeks.map(({ sessions }) => sessions)) : null)
  }

  get totalMeasurements(): TotalMeasurement[] {
    const { format, sport } = this
    const { totals, activities } = this.insights.progress
    if (!totals) return []
    // Links a total to the activities it rests on. Coverage is partial if fewer activities count
    // than there are sessions, or if a counted one lists a relevant field as incomplete: 3 of 3
    // can therefore still be partial.
    const coverageOf = (fields: readonly string[], counts: (activity: EnduranceActivitySummary) => boolean) => {
      const counted = activities.filter(counts)
      const incomplete = counted.some(({ incompleteFields }) =>
        incompleteFields.some((field) => fields.includes(field)),
      )
      const numbers = { measured: counted.length, total: totals.sessions }
      return {
        recordIds: counted.map(({ recordId }) => recordId),
        coverage: format.text(`endurance.progress.${incomplete ? 'coveragePartial' : 'coverage'}`, numbers),
        partial: incomplete || counted.length < totals.sessions,
      }
    }
    // Pace rests on both distance and duration, so a gap in either makes it partial, and an
    // activity counts for it only with a pace and a distance above 0.
    return [
      {
        key: 'distance',
        icon: 'distance',
        label: this.say('totalDistance'),
        value: formatDistance(totals.recordedDistanceMeters, format),
        ...coverageOf(['distance'], ({ distanceMeters }) => distanceMeters !== null),
      },
      {
        key: 'time',
        icon: 'duration',
        label: this.say('recordedTime'),
        value: formatHoursMinutes(totals.recordedElapsedSeconds, format),
        ...coverageOf(['duration'], ({ elapsedSeconds }) => elapsedSeconds !== null),
      },
      {
        key: 'pace',
        icon: 'speed',
        label: elapsedPaceLabel(sport, format.text),
        value: sportPaceText(sport, totals.elapsedPaceSecondsPerKm, format),
        ...coverageOf(
          ['distance', 'duration'],
          (activity) => activity.elapsedPaceSecondsPerKm !== null && activity.elapsedPaceDistanceMeters > 0,
        ),
      },
    ]
  }

  get maximumLabel(): string {
    return `${this.format.number(this.maximum, { maximumFractionDigits: 1 })} ${this.display.unit}`
  }

  get periodLabel(): string {
    return this.say(this.grouping === 'week' ? 'eachWeek' : 'eachMonth')
  }

  get currentPeriodLabel(): string {
    return this.say(this.grouping === 'week' ? 'thisWeek' : 'thisMonth')
  }

  get measureLabel(): string {
    return this.groupedLabel(this.metric)
  }

  metricLabel(metric: ProgressMetric): string {
    return metric === 'longest' && this.sport.sport !== EnduranceSport.Running
      ? this.format.text('endurance.progress.longestActivity')
      : this.say(`runningMetric.${metric}`)
  }

  get metricOptions(): { value: ProgressMetric; label: string }[] {
    // The zones option stays while it is the chosen metric, even if no activity has zones, so that
    // the current choice remains in the list.
    const hasZones = this.metric === 'zones' || this.insights.progress.activities.some(({ zoneSeconds }) => zoneSeconds)
    return metrics
      .filter((metric) => metric !== 'zones' || hasZones)
      .map((value) => ({ value, label: this.groupedLabel(value) }))
  }

  get hasEstimatedZones(): boolean {
    return this.metric === 'zones' && this.insights.progress.activities.some(({ zonesEstimated }) => zonesEstimated)
  }

  get planLegend(): string {
    // Bars use the lower end of what is planned, so one real range is enough to call the mark a
    // minimum; with exact targets it is simply what is planned.
    const hasRanges = this.periods.some(({ prescription }) => prescription && prescription.lower !== prescription.upper)
    return this.say(hasRanges ? 'plan.minimum' : 'plan.planned')
  }

  get zoneLegend(): { zone: number; label: string }[] {
    const zones = this.metric === 'zones' ? zonesWithTime(this.insights.progress.totals?.zoneSeconds) : []
    return zones.map(({ zone }) => ({ zone, label: this.zoneLabel(zone) }))
  }

  get loadComparison(): { text: string; coverage: string } | null {
    const load = this.insights.progress.loadComparison
    // A missing load for this week hides the comparison, while a missing average just changes the
    // wording. A load of 0 is a real value and is kept.
    if (this.metric !== 'load' || !load || load.thisWeekLoad === null) return null
    const points = (amount: number) => `${formatScaledNumber(amount / loadScale, this.format)} ${this.display.unit}`
    const current = points(load.thisWeekLoad)
    return {
      text:
        load.averageLoad === null
          ? this.say('loadComparison.noAverage', { current })
          : this.say('loadComparison.average', {
              current,
              weeks: load.averageWeeks,
              average: points(load.averageLoad),
            }),
      coverage: this.say('loadComparison.coverage', { measured: load.sessionsWithLoad, total: load.sessions }),
    }
  }

  get note(): string {
    if (this.metric === 'load' || this.metric === 'zones') return this.say(`${this.metric}Help`)
    if (this.comparePlan) return this.say('plan.chartHelp')
    return this.say(this.grouping === 'month' ? 'monthHelp' : 'volumeHelp')
  }

  /** The metric's value in the server's units, and how many sessions it rests on. */
  measurement(record: EnduranceWeekSummary | undefined): { value: number | null; measured: number } {
    // A period without sessions has no value, even if its record carries a 0, so it reads as no
    // data.
    if (!record?.sessions) return { value: null, measured: 0 }
    switch (this.metric) {
      case 'distance':
        return { value: record.recordedDistanceMeters, measured: record.sessionsWithDistance }
      case 'longest':
        return { value: record.longestRunMeters, measured: record.sessionsWithDistance }
      case 'time':
        return { value: record.recordedElapsedSeconds, measured: record.sessionsWithElapsedTime ?? 0 }
      case 'elevation':
        return { value: record.recordedElevationGainMeters, measured: record.sessionsWithElevation }
      case 'load':
        // Load is the exception: it is divided here, as its display is made from a label with no
        // units to convert between. A recorded 90 becomes 1.5, and null or 0 passes through
        // unchanged.
        return { value: record.recordedLoad && record.recordedLoad / loadScale, measured: record.sessionsWithLoad }
      case 'zones':
        return { value: record.zoneSeconds ? sum(record.zoneSeconds) : null, measured: record.sessionsWithZones ?? 0 }
    }
  }

  period(
    startsOn: string,
    endsOn: string,
    partial: boolean,
    record?: EnduranceWeekSummary,
    planWeek?: PlanWeek,
  ): ProgressPeriod {
    const { format, metric } = this
    const { value, measured } = this.measurement(record)
    const total = record?.sessions ?? 0
    // Both ends belong to the period, and day keys compare correctly as text.
    const isCurrent = startsOn <= this.insights.throughOn && this.insights.throughOn <= endsOn
    const fields = this.comparePlan ? plannedFields[metric] : undefined
    // The order follows plannedFields: first the whole plan, then what is left of it. Both end up
    // empty when plans aren't compared or no plan week matches.
    const [prescription = null, stillPlanned = null] = fields?.map((field) => planWeek?.[field]) ?? []
    // Tests the type instead of truth, so that a 0 is converted and drawn rather than treated as
    // absent.
    const shown = (amount: number | null | undefined) =>
      typeof amount === 'number' ? this.display.number(amount) : null
    const zones = metric === 'zones' ? zonesWithTime(record?.zoneSeconds) : []

    const recorded = this.quantity(value)
    const facts = zones.map(({ zone, seconds }) => `${this.zoneLabel(zone)}: ${formatHoursMinutes(seconds, format)}`)
    if (metric === 'zones' && total > 0) facts.push(this.say('heartRateCoverage', { measured, total }))
    if (prescription) facts.push(`${this.say('plan.planned')}: ${this.range(prescription)}`)
    if (stillPlanned) facts.push(`${this.say('plan.stillPlanned')}: ${this.range(stillPlanned)}`)
    // Zones have reported their coverage two lines up, so they are left out here to avoid saying
    // it twice.
    if (metric !== 'zones' && measured < total) facts.push(this.say('measuredSessions', { measured, total }))
    const summary = [`${format.date(startsOn)}: ${this.say('plan.recorded')}: ${recorded}`, ...facts].join(' · ')
    const comparison =
      prescription && planWeek ? this.comparison(value, measured < total, prescription, planWeek, isCurrent) : null
    // A longest activity is not a sum, so what is still planned can raise it but must not be added
    // to it.
    const mode = metric === 'longest' ? 'maximum' : 'total'
    // The bar takes the lower ends of the planned ranges. The coverage note appears only without a
    // comparison, because the comparison itself tells of sessions that lack a measurement.
    return {
      startsOn,
      endsOn,
      partial,
      isCurrent,
      value: shown(value),
      zones,
      bar: periodBar(shown(value), shown(stillPlanned?.lower), shown(prescription?.lower), mode),
      prescription,
      recorded,
      facts,
      summary,
      comparison,
      description: comparison ? `${summary} · ${comparison}` : summary,
      dateLabel: format.date(startsOn, { month: 'short', [this.grouping === 'month' ? 'year' : 'day']: 'numeric' }),
      missing: value === null && !stillPlanned,
      coverageNote: measured < total && !comparison ? this.say('coverageHelp') : null,
    }
  }

  comparison(
    value: number | null,
    incomplete: boolean,
    { lower, upper }: EnduranceRange,
    planWeek: PlanWeek,
    current: boolean,
  ): string | null {
    if (value === null) return null
    // Gaps on the recorded side are reported first, then gaps in the plan. In both cases the
    // totals cover different sets of sessions, and a difference between them would mislead.
    if (incomplete) return this.say('plan.comparisonIncomplete')
    // period asks for a comparison for distance, longest and time alone, so whatever is not time
    // rests on distance.
    const stated = this.metric === 'time' ? planWeek.sessionsWithDuration : planWeek.sessionsWithDistance
    if (stated < planWeek.plannedSessions) return this.say('plan.comparisonPlanIncomplete')

    // Above 0 means outside the range. For 10 to 12, a value of 9 gives max(1, -3) = 1 and 13
    // gives max(-3, 1) = 1, while 11 gives -1. Both bounds count as inside.
    const difference = Math.max(lower - value, value - upper)
    // Also worked out for a value inside the range, where the difference is 0 or less, but then it
    // is not used.
    const amount =
      this.display.number(difference) < smallestDifference
        ? this.say('plan.lessThan', { amount: `${this.format.number(smallestDifference)} ${this.display.unit}` })
        : this.quantity(difference)
    const comparison =
      difference > 0
        ? this.say(value < lower ? 'plan.below' : 'plan.above', { amount })
        : this.say(lower === upper ? 'plan.at' : 'plan.within')
    // While the period is still running the verdict is provisional, so it is worded as the state
    // so far.
    return current ? this.say('plan.soFar', { comparison }) : comparison
  }

  quantity(value: number | null): string {
    // Where the display has no text for the value, the reader gets the words for no data.
    return this.display.value(this.format.locale(), { value }) ?? this.say('noData')
  }

  range({ lower, upper }: EnduranceRange): string {
    return this.format.range(this.quantity(lower), this.quantity(upper))
  }

  /**
   * Called from the constructor before display is set, so it may rely on the format and the metric
   * but not on display.
   */
  private metricDisplay(): MeasurementDisplay {
    const { metric, format } = this
    if (metric === 'time' || metric === 'zones') return hours
    if (metric === 'load') return MeasurementDisplay.numeric(this.say('loadUnit'))
    if (metric === 'elevation') return format.measurement('m', 'elevation_gain')
    return MeasurementDisplay.physical(unitTable.m, unitTable[format.measurements().distanceUnit])
  }

  /**
   * The longer monthly wording applies to distance alone; the other metrics keep one label for
   * both groupings.
   */
  private groupedLabel(metric: ProgressMetric): string {
    return metric === 'distance' && this.grouping === 'month' ? this.say('monthlyDistance') : this.metricLabel(metric)
  }

  private zoneLabel(zone: number): string {
    return this.format.text('movement.workoutHeartRate.zone', { zone })
  }

  private say(key: KeyIn<'movement.insights'>, parameters?: Record<string, string | number>): string {
    return this.format.text(`movement.insights.${key}`, parameters)
  }
}
