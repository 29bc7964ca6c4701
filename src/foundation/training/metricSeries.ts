/*
 * Turns an exercise history into chartable series, one for each numeric field with values. The
 * history is first put in the order of time, which everything after relies on, as no later step
 * sorts again. A field's rows become items, the items are grouped by day or session or left single
 * as the chart policy says, and each group becomes a point. Fields whose profile has a setup kind
 * stay at one point per effort, and those points are then split by setup for comparison. Series
 * and comparisons are built on first reading and kept.
 */
import type { ExerciseField } from '@/contract/exercises/exerciseDefinition'
import { FieldAggregation, FieldScope, FieldValueKind } from '@/contract/exercises/exerciseFields'
import { formatZonedDate } from '../dates/dayKeys'
import { inTimeOrder, parseInstant } from '../dates/instants'
import type { ExerciseHistory, ExerciseOccurrence, OccurrenceValue, RecordReference } from '../history/exerciseHistory'
import {
  completeRowsByOccurrence,
  type Coverage,
  finiteFieldValue,
  optionOf,
  rowTotal,
  valueRowsForField,
} from './fieldValues'
import { groupBy } from '../numbers/groupBy'
import { isPositiveNumber } from '../numbers/statistics'
import { addedLoadOf, hasAddedLoad, isLoadedRepetitionFields } from './addedLoad'
import { aggregatePoints, type ChartPolicy, fieldChartPolicy, type WeightedValue } from './chartPolicy'
import { exerciseProgressProfile, type ExerciseProgressProfile } from './exerciseProgressProfile'
import { observationSetup, type ObservationSetup, type SetupKind } from './observationSetup'

export interface MetricPoint {
  readonly id: string
  readonly value: number
  /** A day key for the points of a day. */
  readonly occurredAt: string
  readonly sessionIds: readonly ExerciseOccurrence['sessionId'][]
  /**
   * Counts the rows that had a value, which on a day can be fewer than the records listed.
   */
  readonly observations: number
  /** The recorded sets behind it. */
  readonly records: readonly RecordReference[]
  /** Of its first observation. */
  readonly weight: number | null
  readonly coverage?: Coverage
  readonly setup?: ObservationSetup
}

export interface SetupComparison {
  readonly setup: ObservationSetup
  readonly policy: ChartPolicy
  /**
   * Points of whole sessions or single efforts; the policy beside them always matches, since both
   * come from one decision.
   */
  readonly points: readonly MetricPoint[]
}

export interface MetricSeries {
  readonly field: ExerciseField
  readonly policy: ChartPolicy
  /** Oldest first; never empty. */
  readonly points: readonly MetricPoint[]
  readonly comparisons?: readonly SetupComparison[]
  readonly coverage?: Coverage
}

/** One row of an occurrence, as a field sees it. */
interface Item extends WeightedValue {
  /**
   * The day key, the session id or, for single efforts, an id unique to the row; it ends up as the
   * id of the point or as its prefix.
   */
  readonly group: string
  readonly occurrenceIndex: number
  readonly occurredAt: string
  readonly record: RecordReference
  readonly setup: ObservationSetup | undefined
}

/**
 * Aggregation and weighting stay as they were; only the period and the chart change.
 */
const perEffort = (policy: ChartPolicy): ChartPolicy => ({ ...policy, period: 'entry', chart: 'points' })

/**
 * A hangboard exercise has setups for every field, other profiles only for fields recorded per
 * entry. Carries are compared as holds. Without a kind the field keeps its own policy and gets no
 * comparisons.
 */
function setupKindOf(profile: ExerciseProgressProfile, { scope }: ExerciseField): SetupKind | undefined {
  if (profile === 'hangboard') return profile
  if (scope !== FieldScope.Entry) return undefined
  if (profile === 'strength') return profile
  return profile === 'hold' || profile === 'carry' ? 'hold' : undefined
}

/** Of a long history a chart shows one series and one setup at a time, so each is worked out when first looked at. */
function once<Value extends object>(build: () => Value): () => Value {
  let value: Value | undefined
  // An object is never nullish, so a finished build is not repeated; that is why Value must extend
  // object.
  return () => (value ??= build())
}

/** One point for each session of a setup; null when one of them has no value. */
function sessionPoints(efforts: readonly MetricPoint[], policy: ChartPolicy): MetricPoint[] | null {
  // An effort has exactly one session id, so the first one identifies its session.
  const sessions = [...groupBy(efforts, ({ sessionIds }) => sessionIds[0])].map(([sessionId, sets]) => {
    const [first] = sets
    const value = aggregatePoints(sets, policy)
    if (!first || value === null) return null
    const records = sets.flatMap((set) => set.records)
    // Time, weight and setup are those of the first effort. Three sets of a setup in session 7
    // give one point with 3 observations and the records of all three.
    return { ...first, id: `${sessionId}:${first.setup?.key}`, value, observations: sets.length, records }
  })
  // One session without a value rejects them all, so the caller falls back to single efforts
  // instead of silently leaving a session out.
  return sessions.every((session) => session !== null) ? sessions : null
}

/** A complete setup is compared session by session; any other keeps its single efforts. */
export function setupComparisons(
  points: readonly MetricPoint[],
  entryPolicy: ChartPolicy,
  fieldPolicy: ChartPolicy,
  keepPerEntry: boolean,
): SetupComparison[] {
  const chart = fieldPolicy.aggregation === FieldAggregation.Sum ? 'bars' : 'line'
  const policy: ChartPolicy = { ...fieldPolicy, period: 'session', chart }
  // Points without a setup share the undefined key and are dropped as one group below.
  return [...groupBy(points, ({ setup }) => setup?.key).values()].flatMap((efforts) => {
    const setup = efforts[0]?.setup
    if (!setup) return []
    const asRecorded = { policy: entryPolicy, points: efforts }
    // Both getters read this one result, so the policy can't say session while the points are
    // single efforts.
    const compared = once(() => {
      const sessions = keepPerEntry || !setup.complete ? null : sessionPoints(efforts, policy)
      return sessions ? { policy, points: sessions } : asRecorded
    })
    return [
      {
        setup,
        get policy() {
          return compared().policy
        },
        get points() {
          return compared().points
        },
      },
    ]
  })
}

function effortPoint(id: string, { value, occurredAt, record, weight, setup }: Item): MetricPoint | null {
  // The caller filters the nulls out, so a row without a value leaves no gap or zero in the chart.
  if (value === null) return null
  return { id, value, occurredAt, sessionIds: [record.sessionId], observations: 1, records: [record], weight, setup }
}

function groupPoint(id: string, items: readonly Item[], policy: ChartPolicy): MetricPoint | null {
  const [first] = items
  const value = aggregatePoints(items, policy)
  if (!first || value === null) return null
  const isDay = policy.period === 'day'
  const measured = items.filter((item) => item.value !== null)
  // A day lists all its rows, also those without a value, as its coverage is worked out from the
  // same items; a session lists only the measured ones. If rows of 10, null and 20 can be
  // aggregated, both have 2 observations, but the day has 3 records and the session 2.
  const records = (isDay ? items : measured).map(({ record }) => record)
  return {
    id,
    value,
    occurredAt: isDay ? first.group : first.occurredAt,
    sessionIds: [...new Set(records.map(({ sessionId }) => sessionId))],
    observations: measured.length,
    records,
    weight: first.weight,
    coverage: isDay ? completeRowsByOccurrence(items) : undefined,
    setup: first.setup,
  }
}

/** The occurrences of `history` are in the order of time. */
function fieldSeries(
  history: ExerciseHistory,
  field: ExerciseField,
  readValue: (row: OccurrenceValue[]) => number | null,
): MetricSeries {
  const { schemaCode, fields, timeZone } = history
  const kind = setupKindOf(exerciseProgressProfile(history), field)
  const fieldPolicy = fieldChartPolicy(history, field)
  // With a setup kind the grouping has to wait until the efforts are split by setup. The untouched
  // fieldPolicy is kept for that later step.
  const planned = kind ? perEffort(fieldPolicy) : fieldPolicy
  // Only sums over a day or session need the total of each row; a single effort is charted as it
  // was recorded.
  const addsUp = planned.aggregation === FieldAggregation.Sum && planned.period !== 'entry'
  const isEntryField = field.scope === FieldScope.Entry

  // In years of training, most sets were done like one before them.
  const setups = new Map<string, ObservationSetup>()
  function setupOf(setupKind: SetupKind, occurrence: ExerciseOccurrence, row: OccurrenceValue[]): ObservationSetup {
    const { variantCode, variantLabel, values } = occurrence
    // Covers all that differs between the rows of one call; kind, schema and fields are the same
    // throughout. The variant label is part of it because the setup carries the label too.
    const recorded = JSON.stringify([variantCode, variantLabel, values, row])
    const setup = setups.get(recorded) ?? observationSetup(setupKind, schemaCode, fields, field, occurrence, row)
    setups.set(recorded, setup)
    return setup
  }

  const items: Item[] = []
  history.occurrences.forEach((occurrence, occurrenceIndex) => {
    const { sessionId, instanceId, occurredAt, entries } = occurrence
    // Days are those of the history's time zone: 23:30 UTC on 3 March belongs to 4 March in
    // Berlin.
    const shared = planned.period === 'day' ? formatZonedDate(occurredAt, timeZone) : String(sessionId)
    valueRowsForField([occurrence], field).forEach((row, entryIndex) => {
      // Skipping here, not by filtering the rows beforehand, leaves entryIndex of the following
      // rows at their true position.
      if (isAssistedLoad(field, row)) return
      const raw = readValue(row)
      const duration = planned.weighted ? rowTotal(row, 'duration') : null
      // A row without a usable value is still pushed, since coverage has to see it. A raw value
      // can also turn into null here when its row total is unknown. A duration of zero counts as
      // no weight. The record names an entry only where the field is recorded per entry and
      // entries exist, and a setup is only worked out for rows that will become points.
      items.push({
        value: addsUp && raw !== null ? rowTotal(row, field.code) : raw,
        weight: isPositiveNumber(duration) ? duration : null,
        group: planned.period === 'entry' ? `${sessionId}:${instanceId}:${entryIndex}` : shared,
        occurrenceIndex,
        occurredAt,
        record: isEntryField && entries.length > 0 ? { sessionId, instanceId, entryIndex } : { sessionId, instanceId },
        setup: kind && raw !== null ? setupOf(kind, occurrence, isEntryField ? row : []) : undefined,
      })
    })
  })

  // Stays empty for single efforts, which also makes the check for missing weights below come out
  // false.
  const groups = planned.period === 'entry' ? [] : [...groupBy(items, ({ group }) => group)]
  // A time-weighted mean can't be had where a duration is missing; the values are then shown one by one.
  const lacksWeights =
    planned.weighted &&
    groups.some(([, group]) => group.some(({ value }) => value !== null) && aggregatePoints(group, planned) === null)
  // One group without a mean switches the whole series, so a chart never mixes means with single
  // values.
  const policy = lacksWeights ? perEffort(planned) : planned
  const points = (
    planned.period === 'entry'
      ? items.map((item) => effortPoint(item.group, item))
      : groups.flatMap(([id, group]) =>
          lacksWeights
            ? group.map((item, position) => effortPoint(`${id}:${position}`, item))
            : groupPoint(id, group, policy),
        )
  ).filter((point) => point !== null)
  // The comparisons get fieldPolicy, not the policy of the points, because session points need the
  // field's original aggregation. Holds keep their single efforts even when the setup is complete.
  return {
    field,
    policy,
    points,
    comparisons: kind && setupComparisons(points, policy, fieldPolicy, kind === 'hold'),
    coverage: planned.period === 'day' ? completeRowsByOccurrence(items) : undefined,
  }
}

/**
 * Both the check for values and the building of items leave these rows out; if only one did, a
 * series could be announced and then have no points.
 */
const isAssistedLoad = ({ code }: ExerciseField, row: readonly OccurrenceValue[]) =>
  code === 'added_load' && optionOf(row, 'resistance_mode') === 'assisted'

/**
 * The field can be read without building anything. Spreading or serialising the result calls the
 * getters and so builds the series at once.
 */
function onDemand(field: ExerciseField, build: () => MetricSeries): MetricSeries {
  const built = once(build)
  return {
    field,
    get policy() {
      return built().policy
    },
    get points() {
      return built().points
    },
    get comparisons() {
      return built().comparisons
    },
    get coverage() {
      return built().coverage
    },
  }
}

/** A series for every field that has values, the favoured one first. */
export function exerciseMetricSeries(recorded: ExerciseHistory): MetricSeries[] {
  // An unreadable time has no place in the order, so its occurrence is dropped. Occurrence indexes
  // inside the series therefore refer to this sorted list, not to the recorded one.
  const dated = recorded.occurrences.filter(({ occurredAt }) => !Number.isNaN(parseInstant(occurredAt).getTime()))
  const history = { ...recorded, occurrences: inTimeOrder(dated, ({ occurredAt }) => occurredAt) }
  const isLoadable = isLoadedRepetitionFields(history.fields.map(({ code }) => code))
  // When no set has an added load, the field is left out and the primary field comes first
  // instead.
  const chartsLoad = isLoadable && hasAddedLoad(history.occurrences)
  const favoured = chartsLoad ? 'added_load' : history.primaryFieldCode

  // The filter makes a new array, so the sort leaves the recorded fields as they are. It is
  // stable: with weight favoured, repetitions, weight, rest becomes weight, repetitions, rest.
  return history.fields
    .filter(
      ({ valueKind, code }) =>
        valueKind !== FieldValueKind.Categorical && (code !== 'added_load' || !isLoadable || chartsLoad),
    )
    .sort((a, b) => Number(b.code === favoured) - Number(a.code === favoured))
    .flatMap((field) => {
      // Read through addedLoadOf, a bodyweight set counts as 0 and stays on the chart, where the
      // plain field value would be missing.
      const readValue = (row: OccurrenceValue[]) =>
        chartsLoad && field.code === 'added_load' ? addedLoadOf(row) : finiteFieldValue(row, field.code)
      const hasValues = history.occurrences.some((occurrence) =>
        valueRowsForField([occurrence], field).some((row) => readValue(row) !== null && !isAssistedLoad(field, row)),
      )
      if (!hasValues) return []
      const series = onDemand(field, () => fieldSeries(history, field, readValue))
      // A total is unknown where a side or the number of intervals is missing, so a sum may have no points after all.
      const mayBeEmpty =
        field.aggregation === FieldAggregation.Sum && !setupKindOf(exerciseProgressProfile(history), field)
      // Reading the points builds the series now, so this is limited to sums without a setup kind;
      // all others stay unbuilt.
      return mayBeEmpty && series.points.length === 0 ? [] : [series]
    })
}
