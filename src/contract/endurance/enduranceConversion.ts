/*
 * Converts endurance workouts to sessions of a plan and back. On the way out, the validated
 * workout is stored whole in the prescription, and its expanded steps are written beside it as
 * plain entries. On the way back, the stored workout is preferred; only without one are steps
 * rebuilt from the entries, which hold less detail. `segmentRoles` links step kinds to the roles
 * in entries and is read in both directions.
 */
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import type { Prescription, PrescriptionEntry } from '@/contract/exercises/prescription'
import type { EnduranceWorkoutType } from './activityDetail'
import {
  EndurancePrescriptionSchema,
  EndurancePurpose,
  EnduranceStepActivity,
  EnduranceStepKind,
  type EndurancePrescription,
  type EnduranceRange,
  type EnduranceRepeatBlock,
  type EnduranceStep,
} from './endurancePrescription'
import { expandEnduranceSteps, type ExpandedEnduranceStep } from './enduranceSteps'
import { segmentRoles } from './segmentRoles'
import { isRunningExercise, runningPrescriptionDefaults } from './sports'

export interface EndurancePlanSession {
  title: string
  exercises: { exerciseCode: string; prescription: Prescription }[]
}

/** Throws the schema's error when the prescription is not valid. */
export function endurancePlanExercise(
  exerciseCode: string,
  title: string,
  prescription: EndurancePrescription,
): EndurancePlanSession {
  // Comes first so that an invalid workout throws before anything is built; the entries are made
  // from the parsed result.
  const endurance = EndurancePrescriptionSchema.parse(prescription)
  return {
    title,
    exercises: [
      {
        exerciseCode,
        prescription: {
          endurance,
          ...(endurance.purpose && {
            values: [{ fieldCode: 'workout_type', value: endurance.purpose satisfies EnduranceWorkoutType }],
          }),
          entries: expandEnduranceSteps(endurance).map(planEntry),
        },
      },
    ],
  }
}

function planEntry(step: ExpandedEnduranceStep): PrescriptionEntry {
  const values: FieldValue[] = [{ fieldCode: 'segment_role', value: segmentRoles[step.kind] }]
  const ranges: NonNullable<PrescriptionEntry['ranges']> = []
  const goals = [
    { fieldCode: 'duration', range: step.durationSeconds },
    { fieldCode: 'distance', range: step.distanceMetres },
  ]
  for (const { fieldCode, range } of goals) {
    if (!range) continue
    // Equal bounds are an exact goal: 5000 to 5000 becomes the value 5000, while 900 to 1500 stays
    // a range.
    if (range.lower === range.upper) values.push({ fieldCode, value: range.lower })
    else ranges.push({ fieldCode, lower: range.lower, upper: range.upper })
  }
  return { label: step.key, values, ...(ranges.length > 0 && { ranges }) }
}

/** The result is not validated: whoever stores it does that. */
export function enduranceFromPrescription(
  exerciseCode: string,
  prescription: Prescription | null | undefined,
): EndurancePrescription {
  const defaults = isRunningExercise(exerciseCode) ? runningPrescriptionDefaults(exerciseCode) : {}
  // The stored workout is spread last, so what it states overrides the exercise's defaults, which
  // only fill gaps.
  if (prescription?.endurance) return { ...defaults, ...prescription.endurance }
  const workoutType = valueOf(prescription?.values, 'workout_type')
  // A workout type that is no purpose, such as `other`, finds nothing, and `purpose` is then left
  // out.
  const purpose = Object.values(EndurancePurpose).find((candidate) => candidate === workoutType)
  // The single open step stands in only when `entries` is missing; an empty list gives empty
  // `steps`.
  return {
    ...defaults,
    ...(purpose && { purpose }),
    steps: prescription?.entries?.map(enduranceElement) ?? [
      { id: 'move', kind: EnduranceStepKind.Work, activity: EnduranceStepActivity.Move },
    ],
  }
}

function enduranceElement(entry: PrescriptionEntry, position: number): EnduranceStep | EnduranceRepeatBlock {
  const id = `entry-${position}`
  const role = valueOf(entry.values, 'segment_role')
  // Looks up `segmentRoles` backwards, from role to kind. If several kinds shared a role, the
  // first would win; an unknown role ends up as work below.
  const kind = Object.values(EnduranceStepKind).find((candidate) => segmentRoles[candidate] === role)
  // A missing value becomes NaN, which the integer check turns away, so such an entry isn't
  // repeated.
  const intervals = Number(valueOf(entry.values, 'intervals'))
  const repeats = Number.isInteger(intervals) && intervals >= 2
  // A block repeats at most 30 times; more intervals become one step as long as all of them.
  const factor = repeats && intervals > 30 ? intervals : 1
  const durationSeconds = goalOf(entry, 'duration', factor)
  // Duration takes precedence, and the distance is read only without one. A step therefore never
  // gets both goals.
  const distanceMetres = durationSeconds ? undefined : goalOf(entry, 'distance', factor)
  const step: EnduranceStep = {
    id,
    kind: kind ?? EnduranceStepKind.Work,
    activity: EnduranceStepActivity.Move,
    ...(durationSeconds && { durationSeconds }),
    ...(distanceMetres && { distanceMetres }),
  }
  // The block needs an id of its own: with 4 intervals, `entry-0-repeat` wraps the step `entry-0`.
  return repeats && intervals <= 30 ? { id: `${id}-repeat`, repeat: intervals, steps: [step] } : step
}

function valueOf(values: readonly FieldValue[] | undefined, fieldCode: string): FieldValue['value'] | undefined {
  return values?.find((value) => value.fieldCode === fieldCode)?.value
}

function goalOf(entry: PrescriptionEntry, fieldCode: string, factor: number): EnduranceRange | undefined {
  const value = valueOf(entry.values, fieldCode)
  // A positive number wins over a range for the same field and becomes equal bounds. Zero, text or
  // a missing value falls back to the range, and without one there is no goal.
  const range =
    typeof value === 'number' && value > 0
      ? { lower: value, upper: value }
      : entry.ranges?.find((candidate) => candidate.fieldCode === fieldCode)
  return range && { lower: range.lower * factor, upper: range.upper * factor }
}
