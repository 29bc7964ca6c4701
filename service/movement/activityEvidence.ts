/*
 * Works out what the trainings of a period amount to under the rule of an activity target.
 * activityEvidence has countedIn turn each training into rows, one for a whole exercise or one for
 * each entry that qualifies, and measured then brings the rows down to one number, unless the rule
 * has buckets. A row whose field was not recorded keeps a null value until activityEvidence takes
 * it out of the contributions and reports it as missing.
 */
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import { FieldScope, type FieldValue } from '@/contract/exercises/exerciseFields'
import type { RecordedEntry } from '@/contract/exercises/exerciseRecords'
import type { Commitment } from '@/contract/reads/commitment'
import type { ActivityEvidence, ActivityTargetRule } from '@/contract/records/activityTargets'
import { BestDirection, EvidenceGap, EvidenceMeasure, VariantPolicy } from '@/contract/records/target'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { fieldTotalValue } from '@/foundation/estimates/fieldTotalValue'
import { parseScaleValue } from '@/foundation/formatting/orderedScale'
import { groupBy } from '@/foundation/numbers/groupBy'
import { sum } from '@/foundation/numbers/statistics'
import { targetMet } from '@/foundation/targets/targetEvaluation'
import { numberOf, withoutSlips } from './fieldNumbers'
import { instanceIdOf, type RecordedExercise, type Training } from './trainings'

type Evaluation = NonNullable<Commitment['movement']>
type Contribution = Evaluation['contributions'][number]

/**
 * An empty list selects every exercise. Otherwise one selector has to match the code and, unless
 * its policy is All, the variant too; an exercise recorded without a variant matches a selector
 * whose variantCode is null.
 */
function isSelected({ exercises }: ActivityEvidence, { exerciseCode, variant }: RecordedExercise): boolean {
  return (
    exercises.length === 0 ||
    exercises.some(
      (selector) =>
        selector.exerciseCode === exerciseCode &&
        (selector.variantPolicy === VariantPolicy.All || selector.variantCode === (variant ?? null)),
    )
  )
}

function qualifies(
  { numericQualifiers, optionQualifiers }: ActivityEvidence,
  scope: FieldScope,
  values: readonly FieldValue[],
): boolean {
  // Qualifiers of the other scope are passed over, which is why countedIn asks twice: for the
  // exercise's own values and for those of each entry. A number that was not recorded fails its
  // comparison; for options, one matching value is enough.
  return (
    numericQualifiers.every((qualifier) => {
      const value = numberOf(values, qualifier.fieldCode)
      return qualifier.scope !== scope || (value !== null && targetMet(value, qualifier.comparison))
    }) &&
    optionQualifiers.every(
      (qualifier) =>
        qualifier.scope !== scope ||
        values.some(
          ({ fieldCode, value }) => fieldCode === qualifier.fieldCode && qualifier.optionCodes.includes(String(value)),
        ),
    )
  )
}

/**
 * Without a definition or a schema in the catalogue no entry completes, so a rule with
 * completedOnly finds nothing in such an exercise.
 */
const completes = (definition: ExerciseDefinition | undefined, { values }: RecordedEntry) =>
  values.some(({ fieldCode, value }) =>
    definition?.schema?.fields
      .find(({ code }) => code === fieldCode)
      ?.options.some((option) => option.code === value && option.completes),
  )

/** The entries, or else the exercises, that count by a rule. Their value is null where its field was not recorded. */
function countedIn(training: Training, evidence: ActivityEvidence, catalogue: ReadonlyMap<string, ExerciseDefinition>) {
  const { measure, fieldCode, projectIds, completedOnly } = evidence
  // Any of these can be answered by single entries alone, so the exercise must not count as a
  // whole, even if it has no entries and then gives no row.
  const asksOfEntries =
    completedOnly ||
    projectIds.length > 0 ||
    measure === EvidenceMeasure.Entries ||
    measure === EvidenceMeasure.DistinctProjects ||
    [...evidence.numericQualifiers, ...evidence.optionQualifiers].some(({ scope }) => scope === FieldScope.Entry)

  return training.body.data.details.exercises
    .map(withoutSlips)
    .filter((exercise) => isSelected(evidence, exercise) && qualifies(evidence, FieldScope.Instance, exercise.values))
    .flatMap((exercise) => {
      // An entry without a project is looked up as 0, so it drops out as soon as the rule names
      // projects, unless 0 is among them.
      const entries = exercise.entries.filter(
        (entry) =>
          qualifies(evidence, FieldScope.Entry, entry.values) &&
          (!completedOnly || completes(catalogue.get(exercise.exerciseCode), entry)) &&
          (projectIds.length === 0 || projectIds.includes(entry.project?.projectId ?? 0)),
      )
      // Keeps a total and its parts from being added up together. An exercise that records 5000
      // itself and 2500 in each of two entries gives one row of 5000; without its own figure it
      // gives two rows of 2500. With no entries to fall back on, it stays one row, whose value may
      // be null.
      const isWhole =
        !asksOfEntries && (fieldCode === null || entries.length === 0 || numberOf(exercise.values, fieldCode) !== null)
      const rows: readonly RecordedEntry[] = isWhole ? [{ values: exercise.values }] : entries
      // Without a field each row is worth 1, so a sum counts rows. Best compares the figure as
      // recorded, while the other measures take what fieldTotalValue makes of it.
      return rows.map(({ values, project }) => ({
        recordId: training.id,
        instanceId: instanceIdOf(training.id, exercise),
        entryId: null,
        projectId: project?.projectId ?? null,
        occurredAt: training.at,
        value:
          fieldCode === null
            ? 1
            : measure === EvidenceMeasure.Best
              ? numberOf(values, fieldCode)
              : fieldTotalValue(values, fieldCode),
        bucketValue: null,
      }))
    })
}

function measured(evidence: ActivityEvidence, counted: readonly Contribution[], timezone: string): number | null {
  const amounts = counted.map(({ value }) => value)
  switch (evidence.measure) {
    case EvidenceMeasure.Sessions:
      return new Set(counted.map(({ recordId }) => recordId)).size
    case EvidenceMeasure.ActiveDays:
      // Days are those of the given timezone, and the rows of a day are added before they are
      // compared: with a minimum of 30, rows of 20 and 15 on one day make it active.
      return [...groupBy(counted, ({ occurredAt }) => formatZonedDate(occurredAt, timezone)).values()].filter(
        (day) => sum(day.map(({ value }) => value)) >= (evidence.minimumDailyQuantity ?? 0),
      ).length
    case EvidenceMeasure.DistinctProjects:
      return new Set(counted.flatMap(({ projectId }) => projectId ?? [])).size
    case EvidenceMeasure.Sum:
      return sum(amounts)
    case EvidenceMeasure.Best:
      // Math.max of nothing is -Infinity, so a period without rows has null as its best.
      if (amounts.length === 0) return null
      return evidence.bestDirection === BestDirection.Lower ? Math.min(...amounts) : Math.max(...amounts)
    default:
      return counted.length
  }
}

/** What the sessions of one period amount to by a rule. A pyramid's value is the number of its places that are filled. */
export function activityEvidence(
  { evidence, buckets: required }: ActivityTargetRule,
  sessions: readonly Training[],
  catalogue: ReadonlyMap<string, ExerciseDefinition>,
  timezone: string,
): Pick<Evaluation, 'value' | 'contributions' | 'buckets' | 'issues'> {
  const counted = sessions.flatMap((training) => countedIn(training, evidence, catalogue))
  // flatMap drops a row for an empty array and keeps it for an object. Of five rows with two null
  // values, three become contributions and missing is 2. A value of 0 was recorded, and stays.
  const contributions = counted.flatMap(({ value, ...row }) => (value === null ? [] : { ...row, value })).reverse()
  const missing = counted.length - contributions.length

  const buckets = required.map(({ grade, requiredCount }) => {
    const family = [...catalogue.values()]
      .flatMap(({ scaleFamilies }) => scaleFamilies)
      .find(({ familyCode }) => familyCode === evidence.fieldCode)
    // Brings the grade onto the numeric scale of the contributions, so that the two can be
    // compared for equality below. The family is the one whose code is the rule's field; where it
    // or the grade is unknown, the value is 0.
    const value = (family && parseScaleValue(family, `${grade.scaleCode}:${grade.label}`)) ?? 0
    return {
      value,
      label: grade.label,
      requiredCount,
      count: contributions.filter((climb) => climb.value === value).length,
    }
  })
  // Each bucket counts up to what it requires, so surplus climbs at one grade don't fill places at
  // another: with 1, 2 and 4 required and 3, 2 and 1 climbed, the value is 1 + 2 + 1 = 4.
  return {
    value:
      buckets.length > 0
        ? sum(buckets.map(({ count, requiredCount }) => Math.min(count, requiredCount)))
        : measured(evidence, contributions, timezone),
    contributions,
    buckets,
    issues: missing > 0 ? [{ code: EvidenceGap.MissingField, count: missing }] : [],
  }
}
