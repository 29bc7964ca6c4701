/*
 * Sums up training sessions for each exercise and variant, as totals, weekly counts, numeric
 * fields and grades. exerciseCohorts groups the occurrences and ranks the groups, and cohortOf
 * turns a group into a history from which the statistics and the weeks are both drawn. Weeks
 * follow the person's time zone, and those without training are absent, not zero. The sessions
 * must arrive oldest first, as the grouping keeps their order.
 */
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import type { ExerciseCohort, SportsProgress } from '@/contract/reads/sportsProgress'
import { SetRole } from '@/contract/workouts/setEntry'
import { formatZonedDate, weekStart } from '@/foundation/dates/dayKeys'
import { scaleFamilyLabels } from '@/foundation/formatting/orderedScale'
import type { ExerciseHistory, ExerciseOccurrence } from '@/foundation/history/exerciseHistory'
import { optionOf, rowTotal } from '@/foundation/training/fieldValues'
import { groupBy } from '@/foundation/numbers/groupBy'
import { sumOfKnown } from '@/foundation/numbers/statistics'
import { exerciseCohortView, exerciseIdentity } from '@/foundation/training/exerciseProgressProfile'
import { FieldObservations } from '@/foundation/training/fieldObservations'
import {
  type NumericFieldStatistics,
  scaledFieldStatistics,
  type ScaledFieldStatistics,
} from '@/foundation/training/fieldStatistics'
import { historyStatistics } from '@/foundation/training/historyStatistics'
import { occurrencesOf } from './exerciseEvidence'
import type { SessionContext } from './movementSession'
import type { Training } from './trainings'

const mostCohorts = 40

/**
 * The local day decides the week: an occurrence at 23:30 UTC on Sunday 10 March 2024 is already
 * Monday the 11th in Zurich, and counts for the new week.
 */
const byWeek = ({ occurrences, timeZone }: ExerciseHistory) => [
  ...groupBy(occurrences, ({ occurredAt }) => weekStart(formatZonedDate(occurredAt, timeZone))),
]
/**
 * An exercise can occur more than once in a session, so ids are counted once.
 */
const sessionCount = (occurrences: readonly ExerciseOccurrence[]) =>
  new Set(occurrences.map(({ sessionId }) => sessionId)).size

function weeksOf(history: ExerciseHistory): ExerciseCohort['weeks'] {
  // Without a role field, working sets are null, meaning unknown, and no set counts as
  // unclassified. With one, a warm-up, a set of another role and a set without a role give 1
  // working and 1 unclassified.
  const hasRoles = history.fields.some(({ code }) => code === 'set_role')
  return byWeek(history).map(([startsOn, occurrences]) => {
    const sets = occurrences.flatMap(({ entries }) => entries.map(({ values }) => values))
    const roles = hasRoles ? sets.map((values) => optionOf(values, 'set_role')) : []
    return {
      startsOn,
      sessions: sessionCount(occurrences),
      entries: sets.length,
      workingSets: hasRoles ? roles.filter((role) => role && role !== SetRole.Warmup).length : null,
      unclassifiedSets: roles.filter((role) => !role).length,
      repetitions: sumOfKnown(sets.flatMap((values) => rowTotal(values, 'repetitions') ?? [])),
    }
  })
}

function numericOf({
  field,
  total,
  average,
  minimum,
  maximum,
  observations,
  weeks,
}: NumericFieldStatistics): ExerciseCohort['numeric'][number] {
  const { code: fieldCode, label, unitCode, aggregation } = field
  // The field's own aggregation picks the figure to show, and the maximum serves where it has
  // none. Values of 5, 8 and 5 show as 18 for a sum and as 8 for a maximum. A missing total reads
  // as 0.
  const value = { sum: total ?? 0, average, minimum, maximum }[aggregation ?? 'maximum']
  return { fieldCode, label, unit: unitCode ?? null, aggregation, value, observations, weeks: [...weeks] }
}

function gradesOf(history: ExerciseHistory, statistics: ScaledFieldStatistics): ExerciseCohort['grades'][number] {
  const { field, scale, observations, distribution } = statistics
  const grade = (value: number) => ({
    value,
    label: scale.label(value),
    gradeDisplay: scaleFamilyLabels(value, scale.family),
  })
  // The occurrence index is a position in the list the statistics were made from. That same list
  // must be passed as among, the whole history or a single week, or the record would name another
  // instance.
  const recordOf = ({ highest }: ScaledFieldStatistics, among: readonly ExerciseOccurrence[]) => ({
    ...grade(highest.value),
    recordId: Number(highest.sessionId),
    instanceId: Number(among[highest.occurrenceIndex]?.instanceId),
    date: formatZonedDate(highest.occurredAt, history.timeZone),
  })
  // The weekly highs are worked out anew from each week's observations, and a week without a grade
  // in this field adds none.
  return {
    fieldCode: field.code,
    familyCode: scale.family.familyCode,
    scaleCode: scale.scaleCode,
    scaleLabel: scale.scale.label,
    outcomeCode: null,
    outcomeLabel: null,
    observations,
    highest: recordOf(statistics, history.occurrences),
    distribution: distribution.map(({ value, count }) => ({ ...grade(value), count })),
    weeks: byWeek(history).flatMap(([startsOn, week]) =>
      scaledFieldStatistics(field, history, new FieldObservations(history.fields, week, history.timeZone)).map(
        (own) => ({
          startsOn,
          highest: recordOf(own, week),
        }),
      ),
    ),
  }
}

function cohortOf(
  exercise: ExerciseDefinition,
  occurrences: readonly ExerciseOccurrence[],
  timeZone: string,
): ExerciseCohort {
  const { code: exerciseCode, label, schema, scaleFamilies, preferredScales } = exercise
  // The occurrences of a group share a variant, so the first speaks for all of them.
  const { variantCode = null, variantLabel = null } = occurrences[0] ?? {}
  // An exercise without a schema still gets its session and entry counts, just with no fields to
  // measure.
  const form = {
    schemaCode: schema?.code ?? '',
    primaryFieldCode: schema?.primaryFieldCode ?? null,
    fields: schema?.fields ?? [],
  }
  const history = { exerciseCode, ...form, scaleFamilies, preferredScales, occurrences, timeZone }
  const { sessions, entries, numeric, scaled } = historyStatistics(history)
  return {
    key: `${exerciseCode}:${variantCode ?? ''}`,
    view: exerciseCohortView(exerciseIdentity(exercise)),
    exerciseCode,
    label,
    variantCode,
    variantLabel,
    // Setups are told apart in the app, from the exercise's evidence.
    context: [],
    allContexts: true,
    comparable: false,
    sessions,
    entries,
    weeks: weeksOf(history),
    numeric: numeric.map(numericOf),
    grades: scaled.map((statistics) => gradesOf(history, statistics)),
  }
}

/** One for each exercise and variant of these sessions, which are oldest first; the most often trained come first. */
export function exerciseCohorts(
  sessions: readonly Training[],
  timeZone: string,
  { exercises }: SessionContext,
): Pick<SportsProgress, 'cohorts' | 'omittedCohorts'> {
  // A code is taken once however many sessions contain it; otherwise its groups would be repeated.
  // Codes that the catalogue doesn't know are dropped in the next step.
  const codes = new Set(
    sessions.flatMap(({ body }) => body.data.details.exercises.map(({ exerciseCode }) => exerciseCode)),
  )
  const groups = [...codes]
    .flatMap((code) => exercises.get(code) ?? [])
    .flatMap((exercise) => {
      const byVariant = groupBy(
        occurrencesOf(sessions, exercise.code, exercise.variants),
        ({ variantCode }) => variantCode,
      )
      // The variants of an exercise are ranked separately, by occurrences and not by sessions.
      // Ties keep the order in which the exercises first appear.
      return [...byVariant.values()].map((occurrences) => ({ exercise, occurrences }))
    })
    .sort((a, b) => b.occurrences.length - a.occurrences.length)
  // The statistics are worked out after the cut, so omitted groups cost nothing more than their
  // count: 43 groups give 40 cohorts and 3 omitted.
  return {
    cohorts: groups.slice(0, mostCohorts).map(({ exercise, occurrences }) => cohortOf(exercise, occurrences, timeZone)),
    omittedCohorts: Math.max(0, groups.length - mostCohorts),
  }
}
