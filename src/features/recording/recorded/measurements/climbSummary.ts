/*
 * Counts climbs, attempts and sends and finds the best grade, for raw field values as well as for
 * measurements made ready to show. `climbingResult` turns its measurements back into field values
 * and hands them to `summarizeClimbs` once for each climb, once for each grade and once for the
 * whole, so one rule decides what a send is. These inner calls pass no scale family, which leaves
 * their `bestSend` null; the best climb is taken from the rows instead.
 */
import type { ScaleFamily } from '@/contract/exercises/exerciseDefinition'
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import { climbingAttempts, climbingFieldValue, isClimbingSend } from '@/features/climbing/sessions/climbingEntry'
import {
  climbingGradeMeasurement,
  climbingValuesFromMeasurements,
  measurementByCode,
} from '@/features/climbing/sessions/climbingMeasurements'
import { nearestScaleLabel, parseScaleValue } from '@/foundation/formatting/orderedScale'
import { groupBy } from '@/foundation/numbers/groupBy'
import { sum, sumOfKnown } from '@/foundation/numbers/statistics'
import type { RecordedMeasurementEntry } from './displayFieldValues'

export interface ClimbSummary {
  readonly climbs: number
  /** Null when no climb tells its attempts. */
  readonly attempts: number | null
  readonly incompleteAttempts: boolean
  readonly sends: number
  readonly bestSend: string | null
}

export function summarizeClimbs(
  entries: readonly { readonly values: readonly FieldValue[] }[],
  family?: ScaleFamily | null,
  scaleCode?: string | null,
): ClimbSummary {
  // A climb with unknown attempts adds nothing here, so a list shorter than the entries marks the
  // total as incomplete: 2, 3, 1 and one unknown give 6 with `incompleteAttempts` true.
  const attempts = entries.flatMap(({ values }) => climbingAttempts(values) ?? [])
  const sent = entries.filter(({ values }) => isClimbingSend(values))
  const grades = family
    ? sent.flatMap(({ values }) => parseScaleValue(family, climbingFieldValue(values, family.familyCode)) ?? [])
    : []
  // A scale code that is absent or not in the family falls back to the family's first scale.
  const scale = family?.scales.find((candidate) => candidate.scaleCode === scaleCode) ?? family?.scales[0]
  return {
    climbs: entries.length,
    attempts: sumOfKnown(attempts),
    incompleteAttempts: attempts.length < entries.length,
    sends: sent.length,
    bestSend: grades.length > 0 ? (nearestScaleLabel(scale, Math.max(...grades)) ?? null) : null,
  }
}

/**
 * Rows carry these as properties of their own, so `details` leaves them out.
 */
const ownColumns: ReadonlySet<string> = new Set(['route_grade', 'boulder_grade', 'attempts', 'ascent_outcome'])

const summaryOf = (entries: readonly RecordedMeasurementEntry[]) =>
  summarizeClimbs(entries.map(climbingValuesFromMeasurements))

/** The totals of a climbing exercise, its climbs, and how they spread over the grades. */
export function climbingResult(entries: readonly RecordedMeasurementEntry[]) {
  const rows = entries.map((entry) => ({
    ...entry,
    grade: climbingGradeMeasurement(entry),
    attempts: measurementByCode(entry, 'attempts')?.value ?? null,
    outcome: measurementByCode(entry, 'ascent_outcome'),
    sent: summaryOf([entry]).sends > 0,
    details: entry.values.filter(({ code }) => !ownColumns.has(code)),
  }))
  // Only sent climbs whose grade has a number can be ranked; without one, `best` is undefined.
  const [best] = rows
    .flatMap(({ sent, grade }) => (sent && typeof grade?.value === 'number' ? grade : []))
    .sort((a, b) => (b.value ?? 0) - (a.value ?? 0))
  // The code is part of the key so that equal numbers of route and boulder grades stay apart. A
  // send is itself one attempt: a flash with 1 attempt leaves 0 others, and a send with unknown
  // attempts is held at 0 instead of -1.
  const distribution = [
    ...groupBy(rows, ({ grade }) => (grade ? `${grade.code}:${grade.value ?? grade.text}` : 'ungraded')),
  ]
    .map(([key, climbs]) => ({
      key,
      grade: climbs[0]?.grade,
      otherAttempts: sum(climbs.map(({ attempts, sent }) => Math.max(0, (attempts ?? 0) - Number(sent)))),
      ...summaryOf(climbs),
    }))
    .sort((a, b) => (a.grade?.value ?? Number.MAX_VALUE) - (b.grade?.value ?? Number.MAX_VALUE))
  // The largest total of one grade, and at least 1 even when there are no climbs.
  const maximum = Math.max(1, ...distribution.map(({ otherAttempts, sends }) => otherAttempts + sends))
  return { ...summaryOf(entries), best, rows, distribution, maximum }
}
