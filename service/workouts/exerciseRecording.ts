/*
 * Checks exercise records against the definitions of their exercises and then writes them, either
 * as a new session or as an addition to an existing one. recordExercise checks every exercise of a
 * request before the first write, so a refused value in the last one leaves nothing half recorded.
 * The same check guards live workouts when they are finished. Reading goes the other way:
 * previousSets finds the latest session through an index by exercise and variant and returns its
 * sets as defaults.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { ExerciseDefinition, ExerciseField } from '@/contract/exercises/exerciseDefinition'
import { EntryKind, type FieldValue, FieldValueKind } from '@/contract/exercises/exerciseFields'
import type { ExerciseRecord, ExerciseRecording } from '@/contract/exercises/exerciseRecords'
import type { RecordingDefaults } from '@/contract/workouts/workoutSession'
import { openableAddress } from '@/foundation/webAddress'
import { personExercises } from '../catalogue/personExercises'
import { trainings } from '../movement/trainings'
import { recordIndex } from '../storage/recordIndex'
import type { Workspace } from '../storage/workspace'
import { isStillToCome, requestedInstant } from '../storage/years'
import { numberText } from '../wording/numberText'
import { refusalFor } from '../wording/refusalFor'
import { addToSession, requireDefinition, recordSession, storedFieldValue } from './recordSession'

/**
 * Limits by field code, both ends included. A numeric field that is not listed falls back to
 * usualBounds, which rules out negative numbers.
 */
const bounds: Readonly<Record<string, readonly [number, number]>> = {
  board_angle: [-90, 90],
  perceived_exertion: [1, 10],
}
const mostEnergy = 100_000
const usualBounds = [0, 10_000_000] as const

/**
 * The index and the lookup must build their keys the same way. A missing variant becomes an empty
 * string, so "squat" without one is filed under "squat:" and never mixes with its variants.
 */
const variantKey = ({ exerciseCode, variant = '' }: Pick<ExerciseRecord, 'exerciseCode' | 'variant'>) =>
  `${exerciseCode}:${variant}`
const sessionsByVariant = recordIndex(trainings.kind, 'variant that counts', ({ isLeftOut, data }) =>
  isLeftOut ? [] : data.details.exercises.map(variantKey),
)

/** The sets of the last session that had this exercise in this variant. */
export function previousSets(workspace: Workspace, exerciseCode: string, variant?: string): RecordingDefaults['sets'] {
  const key = variantKey({ exerciseCode, variant })
  const [last] = trainings.list(workspace, { where: [sessionsByVariant.is(key)], newestFirst: true, limit: 1 })
  // The session holds other exercises too, so the key is compared again; if the variant occurs
  // twice, the first occurrence supplies the sets. No session gives an empty list, which
  // plannedSets reads as "not done before".
  const entries = last?.body.data.details.exercises.find((exercise) => variantKey(exercise) === key)?.entries ?? []
  return entries.map(({ values, label }) => ({ values, ...(label?.trim() && { label }) }))
}

type Problem = Record<ContentLanguage, string>

/**
 * Returns only the predicate of a sentence, because checkExerciseRecord puts the field's label in
 * front. undefined means the value is acceptable.
 */
function valueProblem(field: ExerciseField, value: FieldValue['value']): Problem | undefined {
  if (field.valueKind === FieldValueKind.Categorical) {
    const isOffered =
      field.options.length === 0 ? typeof value === 'string' : field.options.some(({ code }) => code === value)
    return isOffered ? undefined : { en: `has no choice "${value}"`, de: `kennt die Auswahl „${value}“ nicht` }
  }
  if (typeof value !== 'number') {
    return field.scaleFamilyCode
      ? { en: `has no grade "${value}"`, de: `kennt den Grad „${value}“ nicht` }
      : { en: 'must be a number', de: 'muss eine Zahl sein' }
  }
  if (field.valueKind === FieldValueKind.Integer && !Number.isInteger(value)) {
    return { en: 'must be a whole number', de: 'muss eine ganze Zahl sein' }
  }
  // For board_angle, -90 and 90 pass and 91 is refused. NaN fails both comparisons and is refused
  // as well.
  const [lowest, highest] = bounds[field.code] ?? usualBounds
  if (value >= lowest && value <= highest) return undefined
  return {
    en: `must lie between ${lowest} and ${numberText('en', highest)}`,
    de: `muss zwischen ${lowest} und ${numberText('de', highest)} liegen`,
  }
}

/** Refuses what the exercise's form could not have said, in words that name the field. */
export function checkExerciseRecord(
  workspace: Workspace,
  definition: ExerciseDefinition,
  { variant, values, entries, activeEnergy }: ExerciseRecord,
): void {
  const refusal = ({ en, de }: Problem) =>
    refusalFor(workspace, 422, { en: `${definition.label}: ${en}.`, de: `${definition.label}: ${de}.` })
  const fields = definition.schema?.fields ?? []
  if (variant && !definition.variants?.some(({ code }) => code === variant))
    throw refusal({ en: `there is no variant "${variant}"`, de: `Die Variante „${variant}“ gibt es nicht` })
  // The upper end of a range decides when there is one: an upper of 110,000 is refused even beside
  // a value of 90,000.
  if ((activeEnergy?.upper ?? activeEnergy?.value ?? 0) > mostEnergy) {
    throw refusal({
      en: `the active energy must not exceed ${numberText('en', mostEnergy)} kcal`,
      de: `Die aktive Energie darf höchstens ${numberText('de', mostEnergy)} kcal betragen`,
    })
  }
  if (entries.some(({ externalUrl }) => externalUrl && !openableAddress(externalUrl))) {
    throw refusal({
      en: 'a link must begin with http:// or https://',
      de: 'Ein Link muss mit http:// oder https:// beginnen',
    })
  }
  // Values of the exercise and of its entries are pooled, so a required field counts as told
  // wherever it stands, and one mention is enough for all entries.
  const told = [values, ...entries.map((entry) => entry.values)].flat()
  for (const value of told) {
    const field = fields.find(({ code }) => code === value.fieldCode)
    if (!field) {
      throw refusal({ en: `there is no field "${value.fieldCode}"`, de: `Das Feld „${value.fieldCode}“ gibt es nicht` })
    }
    const problem = valueProblem(field, storedFieldValue(definition, value).value)
    if (problem) throw refusal({ en: `${field.label} ${problem.en}`, de: `Das Feld „${field.label}“ ${problem.de}` })
  }
  // An activity may be known by its distance alone, but sets without their count are no record.
  const needed = definition.entryKind === EntryKind.Set ? fields.filter(({ required }) => required) : []
  // A value for one side answers for the whole field: "weight_left" satisfies a required "weight".
  // The loop above still demands that "weight_left" is itself a field of the definition.
  const missing = needed.find(
    ({ code }) => !told.some(({ fieldCode }) => fieldCode.replace(/_(left|right)$/, '') === code),
  )
  if (missing)
    throw refusal({ en: `enter a set with ${missing.label}`, de: `Fülle in einem Satz „${missing.label}“ aus` })
}

export function sessionStart(workspace: Workspace, occurredAt: { date: string; time: string }): string {
  const startedAt = requestedInstant(workspace, occurredAt)
  if (isStillToCome(startedAt, workspace.now)) {
    throw refusalFor(workspace, 422, {
      en: 'This time is still to come. Choose when the session took place.',
      de: 'Dieser Zeitpunkt liegt in der Zukunft. Wähle, wann die Einheit stattgefunden hat.',
    })
  }
  return startedAt
}

export function recordExercise(workspace: Workspace, request: ExerciseRecording): { recordId: number } {
  // The first exercise lies flat in the request, and the rest pattern collects it. A new property
  // that concerns the whole request must be named here, or it ends up in that exercise's record.
  const {
    requestId: _,
    occurredAt,
    sessionTitle,
    additionalExercises = [],
    recordId,
    durationSeconds,
    ...first
  } = request
  const exercises = [first, ...additionalExercises]
  const catalogue = personExercises(workspace)
  for (const exercise of exercises)
    checkExerciseRecord(workspace, requireDefinition(catalogue, exercise.exerciseCode), exercise)
  // On this path the request's time, title and duration are not used.
  if (recordId !== undefined) {
    addToSession(workspace, recordId, exercises)
    return { recordId }
  }
  const startedAt = sessionStart(workspace, occurredAt)
  return { recordId: recordSession(workspace, { startedAt, exercises, title: sessionTitle, durationSeconds }) }
}
