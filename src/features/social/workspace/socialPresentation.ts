/*
 * Turns shared sessions, targets, bests and day series into display text in one language. Codes
 * are looked up in the message catalogue first, and the label that came with the data stands in
 * when there is no entry. Numbers with a unit mostly pass through one value method, so that
 * durations and measurements read alike in sessions, charts and records. The instance holds only
 * its locale and text function, so its methods can be called in any order.
 */
import { enduranceSportForExercise } from '@/contract/endurance/sports'
import { type ContentLanguage, contentLanguages } from '@/contract/exercises/contentLanguage'
import { sharedDomains, type ShareScope } from '@/contract/social/shareScope'
import type { SharedBest, SharedSession, SharedTarget, SharedValue, SocialPerson } from '@/contract/social/socialReads'
import { cachedDateTimeFormat } from '@/foundation/dates/formatterCache'
import { paceLabelKey } from '@/foundation/formatting/activityFormats'
import { textForCode, type TextFunction } from '@/foundation/formatting/textFunction'
import { formatClock } from '@/foundation/timing/formatClock'
import { formatMetricValue, formatTargetText } from '@/foundation/units/formatMetricValue'
import { formatMinutes } from '@/foundation/units/formatMinutes'
import { formatNumber } from '@/foundation/units/formatNumber'
import type { MessageKey } from '@/messages/messageKey'
import type { SocialAnswer } from '../host/socialSession'

export type SharedExercise = SharedSession['exercises'][number]
export type ActivityMeasure = 'recordings' | 'duration' | 'distance'

/**
 * A null value marks a day with nothing to show; its label still says so in words.
 */
export interface WeekPoint {
  readonly date: string
  readonly value: number | null
  readonly lower: number | null
  readonly upper: number | null
  readonly label: string
  readonly partial?: boolean
}

const labelPrefixes = {
  exercise: 'exercise.names',
  category: 'exercise.categoryNames',
  field: 'exercise.fieldNames',
  metric: 'metrics',
  variant: 'exercise.variantNames',
} as const

/**
 * A period without an entry here adds no words to a target.
 */
const periodKeys: Partial<Record<SharedTarget['period'], MessageKey>> = {
  day: 'common.perDay',
  week: 'common.perWeek',
  month: 'movement.insights.period.month',
  year: 'movement.insights.period.year',
  phase: 'movement.insights.period.phase',
}
const unitKeys: Partial<Record<string, MessageKey>> = {
  sessions: 'exercise.insights.sessions',
  active_days: 'common.days',
}

/**
 * Rounds first, because paces come from divisions and are seldom whole seconds.
 */
const clock = (seconds: number) => formatClock(Math.round(seconds))

/** The words for what other people share. */
export class SocialPresentation {
  constructor(
    readonly locale: ContentLanguage,
    readonly text: TextFunction,
  ) {}

  /**
   * Ten characters mean a plain day such as 2026-03-02. It is set to noon UTC and also formatted
   * in UTC, so the device's time zone can't move it to a neighbouring day. A longer value is read
   * as an instant and shown by its UTC day.
   */
  date(value: string, weekday = false): string {
    const instant = new Date(value.length === 10 ? `${value}T12:00:00Z` : value)
    const parts = weekday ? ({ weekday: 'short' } as const) : ({ day: 'numeric', month: 'short' } as const)
    return this.dates({ ...parts, timeZone: 'UTC' }).format(instant)
  }

  /**
   * Names no time zone, so unlike date it shows the instant in the device's own zone.
   */
  moment(instant: string): string {
    return this.dates({ day: 'numeric', month: 'short', hour: '2-digit', minute: '2-digit' }).format(new Date(instant))
  }

  number(value: number, maximumFractionDigits = 1): string {
    return formatNumber(this.locale, value, { maximumFractionDigits })
  }

  /**
   * Joins the prefix and the code into a message key, so exercise and push_up give
   * exercise.names.push_up. Without a fallback, an unknown code is shown as it is.
   */
  catalogueLabel(kind: keyof typeof labelPrefixes, code: string, fallback = code): string {
    return textForCode(this.text, `${labelPrefixes[kind]}.${code}`) ?? fallback
  }

  exerciseLabel({ exerciseCode, label }: Pick<SharedExercise, 'exerciseCode' | 'label'>): string {
    return this.catalogueLabel('exercise', exerciseCode, label)
  }

  /**
   * Variant names are nested under their exercise in the catalogue. A null label means there is no
   * variant to name, and is returned before any lookup.
   */
  variantLabel({ exerciseCode, variantCode, variantLabel }: SharedExercise): string | null {
    return variantLabel && this.catalogueLabel('variant', `${exerciseCode}.${variantCode}`, variantLabel)
  }

  /**
   * A display value sent with the data wins over formatting the number here.
   */
  measurement({ field, label, value, unit, displayValue }: SharedValue): { label: string; value: string } {
    return { label: this.catalogueLabel('field', field, label), value: displayValue ?? this.value(value, unit) }
  }

  /**
   * Names at most two exercises and counts the others: three exercises give two names and a count
   * of 1, while two give no count.
   */
  sessionTitle({ exercises }: SharedSession): string {
    const named = exercises.slice(0, 2).map((exercise) => this.exerciseLabel(exercise))
    const count = exercises.length - named.length
    return named.join(', ') + (count > 0 ? ` ${this.text('social.moreExercises', { count })}` : '')
  }

  value(value: SharedValue['value'], unit: string | null): string {
    if (typeof value !== 'number') return String(value)
    if (unit === 'score') return this.number(value)
    // From two minutes on, seconds are written as time: 5580 is exactly 93 minutes and goes to the
    // minutes format, while 150 leaves a remainder and becomes 2:30. Shorter times, such as 45,
    // keep their unit through the metric format.
    if (unit === 's' && value >= 120) return value % 60 === 0 ? formatMinutes(value / 60) : clock(value)
    return formatMetricValue(this.locale, { value, unit }) ?? this.text('social.notRecorded')
  }

  activityStats({ activity, exerciseCode }: SharedExercise): { label: string; value: string; unit?: string }[] {
    const sport = enduranceSportForExercise(exerciseCode)
    // Without a recorded activity, or for an exercise that is no endurance sport, there are no
    // figures at all.
    if (!activity || !sport) return []
    const { distanceMeters: metres, elevationGainMeters: gain } = activity
    // Elapsed time stands in only when moving time is missing; a moving time of 0 is kept.
    const seconds = activity.movingSeconds ?? activity.elapsedSeconds
    const stats: ReturnType<SocialPresentation['activityStats']> = []
    const add = (key: MessageKey, value: string, unit?: string) => stats.push({ label: this.text(key), value, unit })
    if (metres !== null) add('endurance.distance', this.number(metres / 1000, 2), 'km')
    // Both must be above zero here, since each is a divisor in one of the branches. This is why a
    // distance of 0 is listed above but gets no pace.
    if (metres && seconds) {
      const key = paceLabelKey(sport)
      // Metres per second times 3.6 gives km/h: 10,000 m in 1500 s is 24. Paces turn the division
      // round, and any display other than speed or pace counts per 100 m, as for swimming.
      if (sport.speedDisplay === 'speed') add(key, this.number((metres / seconds) * 3.6), 'km/h')
      else if (sport.speedDisplay === 'pace') add(key, clock((seconds / metres) * 1000), '/km')
      else add(key, clock((seconds / metres) * 100), '/100 m')
    }
    if (seconds !== null) add('endurance.time', clock(seconds))
    // Skips a gain of 0 as well as a missing one, unlike distance and time, which show 0.
    if (gain) add('endurance.elevationGain', this.number(gain, 0), 'm')
    return stats
  }

  best(best: SharedBest, exercise: SharedExercise): string {
    return this.text('social.best', { record: this.record(best, exercise) })
  }

  commentsLabel(count = 0): string {
    return count > 0 ? this.text('social.commentsCount', { count }) : this.text('social.addComment')
  }

  domainLabel(domain: keyof ShareScope): string {
    return this.text(`common.${domain}`)
  }

  domains(scope: ShareScope): (keyof ShareScope)[] {
    return sharedDomains(scope)
  }

  personDescription({ scope }: SocialPerson): string {
    return this.scopeDescription(scope)
  }

  scopeDescription(scope: ShareScope): string {
    return this.domains(scope)
      .map((domain) => this.domainLabel(domain))
      .join(' · ')
  }

  componentLabel(domain: keyof ShareScope, component: 'history' | 'targets'): string {
    // Only the history of nutrition has wording of its own; the other pairs share one key for each
    // component.
    return this.text(
      component === 'history' && domain === 'nutrition' ? 'social.nutritionHistory' : `social.${component}`,
    )
  }

  target(target: SharedTarget): string {
    const unitKey = unitKeys[target.unit ?? '']
    const periodKey = periodKeys[target.period]
    const words = { rangeJoin: this.text('common.rangeJoin') }
    const bounds = formatTargetText(this.locale, target, { words, unitLabel: unitKey && this.text(unitKey) })
    // The filter drops the period when it has no words, so no space is left at the end.
    return [bounds, periodKey && this.text(periodKey)].filter(Boolean).join(' ')
  }

  targetLabel({ metricCode, label, exerciseCodes = [] }: SharedTarget, isMetric: boolean): string {
    if (isMetric) return this.catalogueLabel('metric', metricCode, label)
    // Each code without a catalogue name falls back to the target's label. An empty list joins to
    // an empty string, which also gives way to that label.
    return exerciseCodes.map((code) => this.catalogueLabel('exercise', code, label)).join(', ') || label
  }

  nutritionPoints({ days, unit, metricCode }: SocialAnswer<'nutrition'>['metrics'][number]): WeekPoint[] {
    const options = { rangeJoin: this.text('common.rangeJoin') }
    return days.map((day) => ({
      ...day,
      label: formatMetricValue(this.locale, { ...day, unit, metricCode }, options) ?? this.text('social.notRecorded'),
    }))
  }

  /**
   * Picks value, coverage and unit for one measure, then labels each day. An exercise count of 0
   * becomes null and reads as not recorded, but a duration of 0 stays 0. Seconds become minutes,
   * so 5400 gives 90. Recordings count as complete, so they are not marked partial.
   */
  activityPoints({ days }: SocialAnswer<'activity'>, measure: ActivityMeasure = 'recordings'): WeekPoint[] {
    return days.map((day) => {
      const [value, coverage, unit] = {
        recordings: [day.exerciseCount || null, 'complete', null] as const,
        duration: [day.durationSeconds && day.durationSeconds / 60, day.durationCoverage, 'min'] as const,
        distance: [day.distanceMeters, day.distanceCoverage, 'm'] as const,
      }[measure]
      const partial = coverage === 'partial'
      const label = value === null ? this.text('social.notRecorded') : this.amount(value, unit)
      const marked = partial ? `${label} · ${this.text('social.partial')}` : label
      return { date: day.date, value, lower: null, upper: null, partial, label: marked }
    })
  }

  /**
   * A missing unit means a count of recordings, which has separate wording for exactly one.
   */
  private amount(value: number, unit: string | null): string {
    if (unit) return this.value(value, unit)
    return value === 1
      ? this.text('social.recordedOne')
      : this.text('social.recordedCount', { value: this.number(value) })
  }

  private record({ kind, value }: SharedBest, { values, entries }: SharedExercise): string {
    switch (kind) {
      case 'distance': {
        // Metres turn into kilometres from 1000 on: 5000 is written as 5 km, 400 stays in metres.
        const distance = value >= 1000 ? this.value(value / 1000, 'km') : this.value(value, 'm')
        return this.text('social.fastestDistance', { distance })
      }
      case 'hardestSend': {
        // The best holds only a number, so its grade is looked up among the exercise's own values
        // and then those of its entries. The first equal value with a display text gives the
        // grade; without one the number is shown.
        const all = [...values, ...entries.flatMap((entry) => entry.values)]
        const grade = all.find((shown) => shown.displayValue && shown.value === value)?.displayValue
        return `${this.text('movement.records.hardestSend')} ${grade ?? this.number(value)}`
      }
      default: {
        // Only an estimated maximum is rounded to a whole number. Repetitions are written without
        // a unit, and the remaining kinds in kilograms.
        const amount = kind === 'estimatedMax' ? Math.round(value) : value
        return `${this.text(`exercise.strength.${kind}`)} ${kind === 'mostReps' ? this.number(amount) : this.value(amount, 'kg')}`
      }
    }
  }

  private dates(options: Intl.DateTimeFormatOptions): Intl.DateTimeFormat {
    return cachedDateTimeFormat(contentLanguages[this.locale].languageTag, options)
  }
}
