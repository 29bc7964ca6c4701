/*
 * Builds the one line that sums up a recorded session, along with its explanation links and
 * whether it fits beside the heading. A session of a single exercise is told by the fields of that
 * exercise's progress profile; a mixed one by the session's duration and distance and the number
 * of exercises. Fields are collected from the exercises, brought to one unit and then formatted as
 * quantities or grades. A step that can't give a correct figure returns null, and the line leaves
 * that part out or turns to another source.
 */
import { formatGrade, type GradeDisplay } from '@/contract/exercises/measurementPreferences'
import { fieldTotalValue } from '@/foundation/estimates/fieldTotalValue'
import { preferRecordedEnergy, type SessionEnergy } from '@/foundation/estimates/recordedEnergy'
import { FieldDisplay, fieldDisplayStyle } from '@/foundation/formatting/fieldDisplay'
import type { Formatter } from '@/foundation/formatting/formatter'
import {
  explanationLinks,
  type ExplanationLinkTarget,
  type ExplanationTopic,
} from '@/foundation/kit/explanations/explanationTopics'
import { finiteNumber } from '@/foundation/numbers/finiteNumber'
import { sum } from '@/foundation/numbers/statistics'
import {
  type ExerciseIdentity,
  exerciseProgressProfile,
  type ExerciseProgressProfile,
} from '@/foundation/training/exerciseProgressProfile'
import { formatMinutes } from '@/foundation/units/formatMinutes'
import { isUnitCode, unitTable } from '@/foundation/units/unit'
import type { MessageKey } from '@/messages/messageKey'

export interface Quantity {
  readonly value: number | null
  readonly lower?: number | null
  readonly upper?: number | null
  readonly unit: string
  readonly estimated?: boolean | null
  readonly explanations?: readonly ExplanationTopic[]
}

interface SummaryValue {
  readonly code: string
  readonly value: number | null
  readonly unit?: string | null
  readonly gradeDisplay?: GradeDisplay
}

interface SummaryExercise extends ExerciseIdentity {
  readonly values: readonly SummaryValue[]
  readonly entries: readonly { readonly values: readonly SummaryValue[] }[]
  readonly energy: Quantity | null
}

export interface SessionSummaryInput {
  readonly exercises: readonly SummaryExercise[]
  readonly metrics: readonly { readonly code: string; readonly quantity: Quantity }[]
  readonly elapsedMinutes?: number
  readonly energy: (Quantity & SessionEnergy) | null
  readonly explanations?: readonly ExplanationTopic[]
}

interface SummaryPart {
  readonly text: string
  readonly range: boolean
  readonly explanations?: readonly ExplanationTopic[]
}

export interface SessionSummary {
  readonly text: string
  readonly explanations?: readonly ExplanationLinkTarget[]
  /** Whether it fits on the heading's line. */
  readonly layout: 'inline' | 'below'
}

interface SummaryField {
  readonly code: string
  readonly aggregation: 'sum' | 'range'
  /** Wraps a value that would not say what it is. */
  readonly label?: MessageKey
}

const total = (code: string): SummaryField => ({ code, aggregation: 'sum' })
const spread = (code: string): SummaryField => ({ code, aggregation: 'range' })
/**
 * The message key is built from the code, so a further code here needs a message of the same name.
 */
const labelled = (
  code: 'added_load' | 'assistance_load' | 'hang_duration' | 'boulder_grade' | 'route_grade',
): SummaryField => ({ ...spread(code), label: `movement.summary.${code}` })

/**
 * The order of the fields is their order in the line. `elapsed` asks for the time and `sets` for
 * the number of sets, both placed before the fields.
 */
const profiles: Readonly<
  Record<ExerciseProgressProfile, { fields: SummaryField[]; elapsed?: boolean; sets?: boolean; layout?: 'below' }>
> = {
  walking: { fields: [total('distance')], elapsed: true },
  endurance: { fields: [total('distance')], elapsed: true },
  practice: { fields: [], elapsed: true },
  strength: { fields: [spread('weight'), labelled('added_load'), labelled('assistance_load')], sets: true },
  hangboard: {
    fields: [labelled('hang_duration'), labelled('added_load'), labelled('assistance_load')],
    layout: 'below',
  },
  climbing: { fields: [labelled('boulder_grade'), labelled('route_grade'), total('attempts')], layout: 'below' },
  carry: { fields: [total('distance'), spread('weight')] },
  hold: { fields: [spread('duration'), spread('weight'), labelled('added_load')] },
  intervals: { fields: [total('distance'), total('intervals')], elapsed: true },
  timedActivity: { fields: [total('distance')], elapsed: true },
  general: { fields: [], elapsed: true },
}

/** What the summary of a session of this one exercise tells. */
export function sessionSummaryProfile(exercise: ExerciseIdentity) {
  const profile = exerciseProgressProfile(exercise)
  // The defaults come before the spread, so a profile states only where it differs. Strength, for
  // example, gets `sets: true` and keeps `elapsed: false`.
  return { profile, elapsed: false, sets: false, layout: 'inline' as const, ...profiles[profile] }
}

/**
 * One bound alone doesn't make a range.
 */
const hasBounds = ({ lower, upper }: Quantity) => Number.isFinite(lower) && Number.isFinite(upper)

/**
 * A quantity without a value still counts if it has both bounds.
 */
export const hasQuantityValue = (quantity: Quantity | null | undefined): quantity is Quantity =>
  Boolean(quantity && (Number.isFinite(quantity.value) || hasBounds(quantity)))

/** Null unless all are known and in one unit. With a range among them the sum is a range. */
export function sumQuantities(quantities: readonly (Quantity | null)[]): Quantity | null {
  const unit = quantities[0]?.unit
  const known = quantities.filter(hasQuantityValue).filter((quantity) => quantity.unit === unit)
  // An empty list, or a first entry that is null, has no unit and ends here as well. A partial sum
  // would understate the total, so one unknown entry is enough for null.
  if (unit === undefined || known.length < quantities.length) return null
  // An exact quantity adds its value to both ends: 100 together with a range of 180 to 220 gives
  // 280 to 320.
  const sumOf = (end: 'value' | 'lower' | 'upper') => sum(known.map((quantity) => quantity[end] ?? quantity.value ?? 0))
  return {
    ...(known.some(hasBounds)
      ? { value: null, lower: sumOf('lower'), upper: sumOf('upper') }
      : { value: sumOf('value'), lower: null, upper: null }),
    unit,
    estimated: known.some(({ estimated }) => estimated),
    explanations: known.flatMap(({ explanations = [] }) => explanations),
  }
}

/**
 * In characters of the finished text, separators included.
 */
const longestInline = 36

/** The one line that says what a recorded session was. */
export class MovementSessionSummary {
  constructor(
    private readonly input: SessionSummaryInput,
    private readonly formatting: Formatter,
  ) {}

  get summary(): SessionSummary {
    const { exercises, explanations: own = [] } = this.input
    const [first] = exercises
    // Falsy for a session without exercises and for one with different exercises. The same
    // exercise recorded several times still counts as one.
    const single =
      first &&
      exercises.every(({ exerciseCode }) => exerciseCode === first.exerciseCode) &&
      sessionSummaryProfile(first)
    // The order here is the order in the line. Parts that came back null are removed before
    // joining, so no separator is left over.
    const parts = [
      ...(single
        ? this.partsOfOne(single)
        : [this.metric('duration') ?? this.sessionElapsed(), this.metric('distance')]),
      this.energy(),
      !single && exercises.length > 1 ? this.count('movement.exerciseCount', exercises.length) : null,
    ].filter((part) => part !== null)

    const text = parts.map((part) => part.text).join(' · ')
    // An empty line gets no links, even if the session has topics of its own.
    const topics = text ? [...own, ...parts.flatMap(({ explanations = [] }) => explanations)] : []
    // Any one of these is enough: `2 sets · 60 to 80 kg` is short but holds a range, so it goes
    // below.
    const isLong = parts.length > 2 || parts.some(({ range }) => range) || text.length > longestInline
    return {
      text,
      ...(topics.length > 0 && { explanations: explanationLinks(topics, this.formatting.text) }),
      layout: isLong || (single && single.layout === 'below') ? 'below' : 'inline',
    }
  }

  /**
   * `fieldCode` decides how the quantity is written and can differ from the code under which the
   * metric is found.
   */
  metric(code: string, fieldCode = code): SummaryPart | null {
    const quantity = this.input.metrics.find((metric) => metric.code === code)?.quantity
    return hasQuantityValue(quantity) ? this.quantity(quantity, fieldCode) : null
  }

  /**
   * Goes from the session's own figures to the exercises' recorded durations and stops at the
   * first that exists, so that times from different sources are never added.
   */
  elapsed(): SummaryPart | null {
    return (
      this.metric('duration') ??
      this.sessionElapsed() ??
      this.field(total('duration')) ??
      this.field(total('practice_duration'))
    )
  }

  sessionElapsed(): SummaryPart | null {
    // A missing time becomes zero, and zero gives no part, which lets `elapsed` go on to the next
    // source.
    const value = finiteNumber(this.input.elapsedMinutes) ?? 0
    return value > 0 ? this.quantity({ value, unit: 'min' }, 'duration') : null
  }

  quantity(quantity: Quantity, code: string, exercise?: ExerciseIdentity): SummaryPart {
    const { value, lower, upper, unit, explanations } = quantity
    // Bounds win over a value: with both present the quantity is written as a range, and the exact
    // forms below are skipped.
    const exact = hasBounds(quantity) ? null : value
    if (exact !== null && code === 'attempts') return this.count('movement.summary.attemptCount', exact)
    if (exact !== null && code === 'intervals') return this.count('movement.summary.intervalCount', exact)

    const { text, locale, measurements } = this.formatting
    // Session metrics belong to no exercise and use a fixed style; fields take the style of their
    // exercise.
    const style = exercise ? fieldDisplayStyle(exercise, code) : ({ time: 'minutes', distance: 'long' } as const)
    const field = new FieldDisplay(unit, code, measurements(), style)
    // `formatMinutes` takes a single number, so a range in minutes continues to the general
    // display.
    if (exact !== null && field.unit === 'min')
      return { text: formatMinutes(field.number(exact)), range: false, explanations }
    const options = { maximumFractionDigits: field.digits, rangeJoin: text('common.rangeJoin') }
    return {
      text: field.display.value(locale(), { value, lower, upper, metricCode: code }, options) ?? '',
      range: hasBounds(quantity) && lower !== upper,
      explanations,
    }
  }

  field({ code, aggregation, label }: SummaryField): SummaryPart | null {
    // One list for each place where the field could be recorded. An exercise that has the field
    // among its own values gives that one list, otherwise each entry gives one. Taking both could
    // count the same amount twice.
    const lists = this.input.exercises.flatMap(({ values, entries }) =>
      entries.length === 0 || values.some((value) => value.code === code)
        ? [values]
        : entries.map((entry) => entry.values),
    )
    const found = lists.flatMap((values) => {
      const recorded = values.find((value) => value.code === code && Number.isFinite(value.value))
      if (!recorded) return []
      const amounts = values.map(({ code: fieldCode, value }) => ({ fieldCode, value }))
      // A sum hands the whole list to `fieldTotalValue`, not just the one field, and a null from
      // it drops the list. A range uses the recorded number as it is.
      const value = aggregation === 'sum' ? fieldTotalValue(amounts, code) : recorded.value
      return value === null ? [] : { ...recorded, value }
    })
    // One grade is enough to choose this way; `grades` then rejects the set if another value has
    // none.
    const part = found.some(({ gradeDisplay }) => gradeDisplay)
      ? this.grades(found)
      : this.amounts(found, code, aggregation)
    if (!part) return null
    const { text } = this.formatting
    const value = label ? text(label, { value: part.text }) : part.text
    // Fewer values than lists means that some are missing: 60 kg in one of two sets reads `60 kg
    // recorded`, so that it isn't taken for the whole session.
    return { ...part, text: found.length < lists.length ? text('movement.summary.recordedValue', { value }) : value }
  }

  convert(value: number, from: string | null | undefined, to: string): number | null {
    // Equal codes pass before the table is consulted, so values that share a unit work even if
    // `isUnitCode` doesn't know it.
    if (from === to) return value
    if (!isUnitCode(from) || !isUnitCode(to)) return null
    const [source, target] = [unitTable[from], unitTable[to]]
    // Units of different dimensions, such as a weight and a duration, give null instead of a
    // number without meaning.
    return source.definition.dimension === target.definition.dimension ? source.convert(value, target) : null
  }

  private partsOfOne({
    profile,
    fields,
    elapsed,
    sets,
  }: ReturnType<typeof sessionSummaryProfile>): (SummaryPart | null)[] {
    // A set is an entry with a finite number of repetitions. An exercise's own values aren't
    // counted.
    const setCount = this.input.exercises
      .flatMap(({ entries }) => entries)
      .filter(({ values }) => values.some(({ code, value }) => code === 'repetitions' && Number.isFinite(value))).length
    // The session's distance goes before the exercises' own, which are summed only when it is
    // missing.
    const measured = fields.map(
      (field) => (field.code === 'distance' ? this.metric('distance') : null) ?? this.field(field),
    )
    const parts = [
      sets && setCount > 0 ? this.count('movement.summary.setCount', setCount) : null,
      elapsed ? this.elapsed() : null,
      ...measured,
      profile === 'strength' && !measured.some(Boolean) ? this.field(spread('repetitions')) : null,
    ]
    // When the profile finds nothing, the time is tried even for profiles that don't normally tell
    // it.
    return parts.some(Boolean) ? parts : [this.elapsed()]
  }

  private energy(): SummaryPart | null {
    const { exercises, energy: own } = this.input
    // The exercises' sum goes first. If one of them lacks energy or has another unit, it is null
    // and the session's own figure is used.
    const energy =
      sumQuantities(exercises.map((exercise) => exercise.energy)) ??
      preferRecordedEnergy<never, Quantity & SessionEnergy>(null, own)
    if (!hasQuantityValue(energy)) return null
    const part = this.quantity(energy, 'active_energy')
    return energy.estimated
      ? { ...part, text: this.formatting.text('movement.summary.estimatedEnergy', { value: part.text }) }
      : part
  }

  private grades(values: readonly (SummaryValue & { value: number })[]): SummaryPart | null {
    // Sorted by the number behind the grade, since labels have no order to rely on. `toSorted`
    // leaves the given list as it is.
    const grades = values.toSorted((a, b) => a.value - b.value).map(({ gradeDisplay }) => gradeDisplay)
    const [lowest, highest] = [grades[0], grades.at(-1)]
    // Grades of different families can't form one range, and a value without a grade fails the
    // same comparison.
    if (!lowest || !highest || grades.some((grade) => grade?.familyCode !== lowest.familyCode)) return null
    const preferences = this.formatting.measurements()
    const [from, to] = [formatGrade(lowest, preferences), formatGrade(highest, preferences)]
    // Two values can share a label in the preferred scale; that is then no range.
    return { text: this.formatting.range(from, to), range: from !== to }
  }

  private amounts(
    values: readonly (SummaryValue & { value: number })[],
    code: string,
    aggregation: SummaryField['aggregation'],
  ): SummaryPart | null {
    const unit = values[0]?.unit
    // This also catches an empty list, for which the minimum and maximum below would be infinite.
    if (!unit) return null
    const amounts = values.flatMap((value) => this.convert(value.value, value.unit, unit) ?? [])
    // A value that can't be converted was dropped above. The shorter list gives null, so no figure
    // is built on part of the values.
    if (amounts.length < values.length) return null
    const [lower, upper] = [Math.min(...amounts), Math.max(...amounts)]
    // Sets of 60 and 80 get bounds; equal values, or a single one, stay exact.
    const quantity =
      aggregation === 'sum' ? { value: sum(amounts) } : { value: lower, ...(lower < upper && { lower, upper }) }
    return this.quantity({ ...quantity, unit }, code, this.input.exercises[0])
  }

  private count(key: MessageKey, count: number): SummaryPart {
    return { text: this.formatting.text(key, { count }), range: false }
  }
}
