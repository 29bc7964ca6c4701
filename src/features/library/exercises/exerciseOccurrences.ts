/*
 * Finds an exercise in recorded sessions and in plan items, and prepares what it finds for
 * display. Recorded sessions come out newest first and planned ones soonest first, both ordered by
 * instant and not by the text of the date. The history takes its occurrences from the server's
 * evidence, or builds the same shape from sessions on the device. Units and grades follow the
 * measurement preferences, which are read anew at each call.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import { formatGrade, resolveGradeScale } from '@/contract/exercises/measurementPreferences'
import type { MovementSession } from '@/contract/reads/movement'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import type { PlanItem, PlannedExercise } from '@/contract/sync/planItem'
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import { currentMeasurementPreferences } from '@/core/locale/measurementPreferences'
import { formatCompletionValue } from '@/features/today/planDetails/formatCompletionValue'
import { compareInstants } from '@/foundation/dates/instants'
import { FieldDisplay, fieldDisplayStyle } from '@/foundation/formatting/fieldDisplay'
import type { ExerciseHistory, ExerciseOccurrence } from '@/foundation/history/exerciseHistory'

type RecordedExercise = MovementSession['exercises'][number]
type RecordedValue = RecordedExercise['values'][number]

/** The newest session first. */
export const exerciseOccurrences = <Session extends Pick<MovementSession, 'occurredAt' | 'exercises'>>(
  sessions: readonly Session[],
  exerciseCode: string,
): { session: Session; exercise: RecordedExercise }[] =>
  sessions
    .flatMap((session) =>
      session.exercises.filter((each) => each.exerciseCode === exerciseCode).map((exercise) => ({ session, exercise })),
    )
    .sort((a, b) => compareInstants(b.session.occurredAt, a.session.occurredAt))

/** The sessions with an exercise that the device holds, the newest first, and how many were ever recorded. */
export function heldSessions(
  workspace: CompanionSnapshot['workspace'] | undefined,
  exerciseCode: string,
): { sessions: MovementSession[]; total: number } {
  // An exercise that occurs twice in a session yields that session twice here; the Set below
  // removes the repeat and keeps the order.
  const sessions = exerciseOccurrences(workspace?.movement.sessions ?? [], exerciseCode).map(({ session }) => session)
  // Zero if the workspace is missing or does not list the exercise, in which case the total rests
  // on what is held. With 40 recorded and 3 held, the total is 40.
  const recorded = workspace?.exerciseHistory.find(({ code }) => code === exerciseCode)?.sessions ?? 0
  return { sessions: [...new Set(sessions)], total: Math.max(recorded, sessions.length) }
}

/**
 * Repeats the status and time of the item at the top level, where the sort below reads the time.
 */
export interface PlannedOccurrence extends Pick<PlanItem, 'status' | 'scheduledAt'> {
  readonly item: PlanItem
  readonly block: NonNullable<PlanItem['workout']>['blocks'][number]
  readonly exercise: PlannedExercise
  readonly plannedExerciseInstanceId: string
}

/** The soonest first. */
export const plannedOccurrences = (items: readonly PlanItem[], exerciseCode: string): PlannedOccurrence[] =>
  items
    .filter(({ status }) => status === PlanItemStatus.Pending)
    .flatMap((item) =>
      (item.workout?.blocks ?? []).flatMap((block) =>
        block.exercises
          .filter((exercise) => exercise.exerciseCode === exerciseCode)
          .map((exercise) => {
            // An exercise planned twice in one item gives two occurrences, and this id tells them
            // apart.
            const { plannedExerciseInstanceId } = exercise
            return {
              item,
              block,
              exercise,
              status: item.status,
              scheduledAt: item.scheduledAt,
              plannedExerciseInstanceId,
            }
          }),
      ),
    )
    .sort((a, b) => compareInstants(a.scheduledAt, b.scheduledAt))

/**
 * Null means that there is no target to write, as for the kind `open`. A duration of 3690 s gives
 * `1 h 1 min 30 s`.
 */
export const completionTargetText = (
  { completionKind, completionValue, completionUnit }: Pick<PlannedExercise, `completion${'Kind' | 'Value' | 'Unit'}`>,
  locale: ContentLanguage = 'en',
): string | null =>
  formatCompletionValue(completionKind, completionValue, completionUnit, locale, currentMeasurementPreferences()) ??
  null

/**
 * Tries the forms in order: a grade in the person's preferred scale, then the server's display
 * text, then the number with its unit. The grade must come first, because the next check could
 * return the display text and pass over the preference.
 */
export function recordedValueText(
  { code, display, gradeDisplay, value, unit, option }: RecordedValue,
  locale: ContentLanguage = 'en',
  exercise?: { readonly code: string; readonly schema?: { readonly code?: string | null } | null } | null,
): string {
  const preferences = currentMeasurementPreferences()
  if (gradeDisplay) return formatGrade(gradeDisplay, preferences)
  // Only null counts as a missing number, so a recorded 0 with a unit is still formatted. A chosen
  // option has its words in `display`.
  if (value === null || !unit || option) return display
  // The exercise and its schema can call for a style of their own for the field; without an
  // exercise the display works from unit and field code alone.
  const style = exercise && fieldDisplayStyle({ exerciseCode: exercise.code, schemaCode: exercise.schema?.code }, code)
  return new FieldDisplay(unit, code, preferences, style ?? undefined).value(value, locale)
}

/**
 * Drops the display texts and units and keeps what the history needs to compare values.
 */
const bareValues = (values: readonly RecordedValue[]) =>
  values.map(({ code, value, option }) => ({ code, value, option }))

/**
 * Brings sessions into the shape of the server's evidence, newest first, so that `exerciseHistory`
 * can use either.
 */
const occurrencesIn = (sessions: readonly MovementSession[], exerciseCode: string): ExerciseOccurrence[] =>
  exerciseOccurrences(sessions, exerciseCode).map(({ session, exercise }) => ({
    instanceId: exercise.id,
    variantCode: exercise.variantCode,
    variantLabel: exercise.variantLabel,
    occurredAt: session.occurredAt,
    sessionId: session.id,
    durationMinutes: session.durationMinutes,
    values: bareValues(exercise.values),
    entries: exercise.entries.map(({ values }) => ({ values: bareValues(values) })),
  }))

/** From the server's `evidence` if there is one, however empty; otherwise from the sessions, if they measured anything. */
export function exerciseHistory(
  { code, schema, scaleFamilies, preferredScales }: ExerciseDefinition,
  sessions: readonly MovementSession[],
  timeZone: string,
  evidence?: readonly ExerciseOccurrence[] | null,
): ExerciseHistory | null {
  // The schema supplies the fields, so without one there is no history, whatever was recorded.
  if (!schema) return null
  const occurrences = evidence ?? occurrencesIn(sessions, code)
  // One value or entry in any occurrence is enough. The check also holds for an empty list, so
  // sessions without the exercise give null as well. Given evidence skips it, and an empty one
  // yields a history without occurrences.
  if (!evidence && occurrences.every(({ values, entries }) => values.length + entries.length === 0)) return null
  return {
    exerciseCode: code,
    schemaCode: schema.code,
    primaryFieldCode: schema.primaryFieldCode ?? null,
    fields: schema.fields,
    scaleFamilies,
    preferredScales: schema.fields.flatMap(({ code: fieldCode, scaleFamilyCode }) => {
      // Starts from the schema's fields, so a preference for a field that the schema lacks is left
      // out.
      const own = preferredScales.find((preferred) => preferred.fieldCode === fieldCode)?.scaleCode
      // The exercise's own scale is passed along with the person's preferences. A field without a
      // scale family, or one for which no scale is resolved, adds no entry.
      const scaleCode = scaleFamilyCode && resolveGradeScale(scaleFamilyCode, currentMeasurementPreferences(), own)
      return scaleCode ? [{ fieldCode, scaleCode }] : []
    }),
    occurrences,
    timeZone,
  }
}
