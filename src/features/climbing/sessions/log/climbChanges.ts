/*
 * Works out what a change does to the climbs of a log, without keeping state or altering its
 * input. An action is first described as a patch with the rest that it might earn; changeClimb
 * then applies it, compares the climb before and after, and tells which climb is selected and
 * whether a rest is due. Planned attempts of an open climb are taken out before anything is
 * counted, so a target is not mistaken for a result. The form helpers translate between stored
 * numbers and the texts that are typed.
 */
import type { ScaleFamily } from '@/contract/exercises/exerciseDefinition'
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import { isGradeFamily } from '@/contract/exercises/measurementPreferences'
import type { WorkoutSet } from '@/contract/workouts/workoutSession'
import {
  fieldValuesFromForm,
  type FormField,
  type FormValues,
  formValuesOf,
  numberInForm,
} from '@/features/recording/fields/recordingForm'
import { nearestScaleLabel } from '@/foundation/formatting/orderedScale'
import {
  climbingAttempts,
  climbingFieldValue,
  isClimbingSend,
  mergeClimbingEntry,
  visibleClimbingValues,
} from '../climbingEntry'
import { climbPlanProgress, climbTarget, isClimbDone, type Planned } from '../climbPlan'

export const mostClimbs = 100

/** The field that holds a climb's grade, and the scales that it is read on. */
export interface GradeField {
  readonly fieldCode: string
  readonly family: ScaleFamily
}

export interface ClimbChange {
  readonly patch: Partial<WorkoutSet>
  /** The rest that is due if the change earns one. */
  readonly restSeconds?: number
}

/**
 * Only the first field with a scale family counts. If that family is not among the scales, there
 * is no grade field, even if a later field would have matched.
 */
export function gradeFieldOf(
  fields: readonly FormField[],
  scales: readonly ScaleFamily[] = [],
): GradeField | undefined {
  const field = fields.find(({ scaleFamilyCode }) => scaleFamilyCode)
  const family = scales.find(({ familyCode }) => familyCode === field?.scaleFamilyCode)
  return field && family && { fieldCode: field.fieldCode, family }
}

/**
 * Planned values are hidden only while the climb has a target and is not completed. In a free
 * session everything held is shown.
 */
export const shownClimbValues = (set: WorkoutSet, planned: Planned): FieldValue[] => [
  ...visibleClimbingValues(set, climbTarget(set, planned) !== null),
]

/** On the first scale that has this very step, so that the grade survives being read back. */
export function gradeText(family: ScaleFamily, value: number): string {
  const scale = family.scales.find(({ values }) => values.some((step) => step.value === value)) ?? family.scales[0]
  // Without the very step the first scale gives its nearest label, and a family without scales
  // gives the bare number.
  return scale ? `${scale.scaleCode}:${nearestScaleLabel(scale, value)}` : String(value)
}

export function climbFormTexts(values: readonly FieldValue[], grade: GradeField | undefined): FormValues {
  const texts = formValuesOf(values)
  if (!grade) return texts
  const held = climbingFieldValue(values, grade.fieldCode)
  // Only a number needs rewriting. A grade held as text stays as the form wrote it.
  return typeof held === 'number' ? { ...texts, [grade.fieldCode]: gradeText(grade.family, held) } : texts
}

/** A form holds a stored grade as its digits. Left as text, "9" would be taken for the grade 9 of some scale. */
export const climbFormValues = (fields: readonly FormField[], texts: FormValues): FieldValue[] =>
  fieldValuesFromForm(fields, texts).map(({ fieldCode, value }) => ({
    fieldCode,
    value: isGradeFamily(fieldCode) ? (numberInForm(value) ?? value) : value,
  }))

const without = (values: readonly FieldValue[], codes: readonly string[]) =>
  values.filter(({ fieldCode }) => !codes.includes(fieldCode))

/** The climbs after one of them has changed, which one is up next, and the rest that follows. */
export function changeClimb(
  sets: readonly WorkoutSet[],
  climb: WorkoutSet,
  { patch, restSeconds }: ClimbChange,
  planned: Planned,
  now: number,
): { sets: WorkoutSet[]; selectedKey?: string; rest?: { seconds: number | undefined } } {
  const before = shownClimbValues(climb, planned)
  // The patch goes on top of the shown values, not the stored ones. Otherwise a patch without
  // values, such as leaving a climb untried, would keep the planned attempts as if they had been
  // made.
  const merged = mergeClimbingEntry<WorkoutSet>({ ...climb, values: before }, patch, now)
  const changed = sets.map((set) => (set.key === climb.key ? merged : set))
  const { nextKey, round } = climbPlanProgress(changed, planned)

  // Only a higher count is an attempt, so correcting 3 down to 2 earns no rest.
  const wasAttempted = (climbingAttempts(merged.values) ?? 0) > (climbingAttempts(before) ?? 0)
  const wasSent = isClimbingSend(merged.values) && !isClimbingSend(before)
  const wasLeft = Boolean(merged.finishedAt) && !climb.finishedAt
  // In rounds each attempt passes the turn on. Otherwise the climb stays selected until this
  // change makes it done.
  const movesOn = (round && wasAttempted) || (isClimbDone(merged, planned) && !isClimbDone(climb, planned))

  const { restSeconds: roundRest, climbing } = planned?.prescription ?? {}
  // With two climbs in rounds, the first attempt on a stays in round 1 and earns the short rest;
  // the one on b opens round 2 and earns the long one. In rounds the rest named by the change
  // itself is not used.
  const endsRound = round && round.current > (climbPlanProgress(sets, planned).round?.current ?? 1)
  const seconds = round ? (endsRound ? roundRest : climbing?.attemptRestSeconds) : restSeconds
  return {
    sets: changed,
    ...(movesOn && { selectedKey: nextKey ?? merged.key }),
    ...(nextKey !== null && (wasAttempted || wasSent || wasLeft) && { rest: { seconds } }),
  }
}

/** A climb that was sent stays sent through later attempts. */
export function attemptChange(climb: WorkoutSet, sent: boolean, planned: Planned): ClimbChange {
  const shown = shownClimbValues(climb, planned)
  const attempts = (climbingAttempts(shown) ?? 0) + 1
  const values = [
    ...without(shown, ['attempts', 'ascent_outcome']),
    { fieldCode: 'attempts', value: attempts },
    { fieldCode: 'ascent_outcome', value: sent || isClimbingSend(shown) ? 'completed' : 'attempted' },
  ]
  // Of three planned attempts the first two earn the rest between attempts and the third the
  // longer one. Without a target the limit is 0, so each attempt counts as the last.
  const isLast = attempts >= (climbTarget(climb, planned)?.attempts ?? 0)
  const { restSeconds, climbing } = planned?.prescription ?? {}
  return { patch: { values }, restSeconds: isLast ? restSeconds : climbing?.attemptRestSeconds }
}

/**
 * Values of fields that the form does not offer are kept, and those it offers are replaced by what
 * was typed. Typed attempts above 0 without an outcome count as attempted.
 */
export function typedClimbValues(climb: WorkoutSet, fields: readonly FormField[], texts: FormValues): FieldValue[] {
  const typed = fieldValuesFromForm(fields, texts)
  const lacksOutcome = (climbingAttempts(typed) ?? 0) > 0 && climbingFieldValue(typed, 'ascent_outcome') === undefined
  const offered = fields.map(({ fieldCode }) => fieldCode)
  return [
    ...without(climb.values, offered),
    ...typed,
    ...(lacksOutcome ? [{ fieldCode: 'ascent_outcome', value: 'attempted' }] : []),
  ]
}

/** It starts at the grade of the one before. */
export const newClimb = (previous?: WorkoutSet, grade?: GradeField): WorkoutSet => ({
  key: crypto.randomUUID(),
  values: previous?.values.filter(({ fieldCode }) => fieldCode === grade?.fieldCode) ?? [],
  completedAt: null,
})

export interface LinkedProject {
  readonly projectId: number
  readonly label: string | null
  readonly gradeValue: number | null
}

export function withProject(
  climb: WorkoutSet,
  { projectId, label, gradeValue }: LinkedProject,
  grade: GradeField | undefined,
): WorkoutSet {
  // Compared with null, so that a grade value of 0 is still taken over. A project without a grade
  // leaves the climb's own, and a label that the climb already has wins over the project's.
  const values =
    grade && gradeValue !== null
      ? [...without(climb.values, [grade.fieldCode]), { fieldCode: grade.fieldCode, value: gradeValue }]
      : climb.values
  return { ...climb, values, label: climb.label ?? label ?? undefined, project: { projectId } }
}
