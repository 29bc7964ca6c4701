/*
 * Validates the report of a finished guided session and turns it into an exercise record. Field
 * limits come first, then the cross-field rules compare the exercise code with the observations
 * sent and the observed time with the session's length. The submission wraps the request together
 * with an optional link to a planned exercise. The conversion relies on those rules, because it
 * picks the kind of record from the observations that are present.
 */
import { z } from 'zod'
import { hangboardHoldIssue } from '@/contract/hangboard/context'
import { HangboardObservationSchema, hasLoadMode } from '@/contract/hangboard/log'
import { hangboardRecordingExercise, type RecordedExerciseValues } from '@/contract/hangboard/recordingExercise'
import { instant, text, trimmed } from '@/contract/records/textFormats'
import { isHangboardRepeaters, isGuidedExercise, GuidedExerciseCode } from './guidedExercises'

const breathingCodes: ReadonlySet<string> = new Set([
  GuidedExerciseCode.Diaphragmatic,
  GuidedExerciseCode.Box,
  GuidedExerciseCode.Coherent,
  GuidedExerciseCode.FourSevenEight,
  GuidedExerciseCode.AlternateNostril,
  GuidedExerciseCode.Sigh,
])

export function isBreathingExercise(code: string): boolean {
  return breathingCodes.has(code)
}

/**
 * Meditation is whatever guided code remains after hangs and breathing, so a new breathing code
 * must join the set above or it is taken for a meditation.
 */
export function isMeditationExercise(code: string): boolean {
  return isGuidedExercise(code) && !isHangboardRepeaters(code) && !isBreathingExercise(code)
}

const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0)

export const GuidedSessionRequestSchema = z
  .object({
    sessionId: z.uuid(),
    title: trimmed(0, 160).optional(),
    exerciseCode: z.enum(GuidedExerciseCode),
    variantCode: text(1, 80).optional(),
    startedAt: instant,
    durationSeconds: z.int().min(1).max(14_400),
    notes: trimmed(0, 2000),
    breathing: z
      .object({
        cycles: z.int().min(0).max(600),
        phaseSeconds: z.array(z.number().min(0.5).max(60)).min(2).max(4),
      })
      .optional(),
    hangboard: HangboardObservationSchema.optional(),
  })
  .superRefine(({ exerciseCode, durationSeconds, breathing, hangboard }, refinement) => {
    // Beside a faulty field these rules would only mislead.
    if (refinement.issues.length > 0) return
    const refuse = (message: string, path: string[] = []) => refinement.addIssue({ code: 'custom', message, path })

    const holdIssue = hangboard && hangboardHoldIssue(hangboard)
    if (holdIssue) refuse(holdIssue, ['hangboard'])
    // Each equality works both ways: observations are required for their own kind of exercise and
    // forbidden for the others. A meditation therefore passes only with neither.
    const matchesCode =
      Boolean(hangboard) === isHangboardRepeaters(exerciseCode) &&
      Boolean(breathing) === isBreathingExercise(exerciseCode)
    if (!matchesCode) refuse("Provide the completed guide's matching observations.")
    if (hangboard && !hasLoadMode(hangboard)) refuse('A load needs added-load or assistance context.')

    // Rests are left out of the sum, so this is a lower bound on the time needed. Without hangs it
    // is 0 and passes.
    const hangSeconds = sum((hangboard?.hangs ?? []).map((hang) => hang.seconds * hang.repetitions))
    if (hangSeconds > durationSeconds) refuse('Hang time cannot exceed session time.')
    // Rounding down forgives less than a second: 60.6 seconds of breathing fit a session of 60,
    // but 61.2 do not.
    const breathingSeconds = breathing ? breathing.cycles * sum(breathing.phaseSeconds) : 0
    if (Math.floor(breathingSeconds) > durationSeconds) refuse('Complete rounds cannot exceed session time.')
  })
export type GuidedSessionRequest = z.infer<typeof GuidedSessionRequestSchema>

/**
 * The link travels beside the request, so the rules for the session hold alike for planned and
 * unplanned practice.
 */
export const GuidedPlanLinkSchema = z.object({
  planItemId: z.int().positive(),
  stateVersion: z.int().min(0),
  plannedExerciseInstanceId: z.int().positive(),
})
export type GuidedPlanLink = z.infer<typeof GuidedPlanLinkSchema>

export const GuidedSessionSubmissionSchema = z.object({
  request: GuidedSessionRequestSchema,
  plan: GuidedPlanLinkSchema.optional(),
})
export type GuidedSessionSubmission = z.infer<typeof GuidedSessionSubmissionSchema>

export const GuidedSessionResultSchema = z.object({ recordId: z.int().positive() })
export type GuidedSessionResult = z.infer<typeof GuidedSessionResultSchema>

/** The exercise record that a finished session becomes. */
export function guidedRecordingExercise(request: GuidedSessionRequest): RecordedExerciseValues {
  const { exerciseCode, variantCode, durationSeconds, breathing, hangboard } = request
  // Hangs leave early with their own conversion, which is given neither the variant nor the
  // session's duration.
  if (hangboard) return hangboardRecordingExercise(hangboard, exerciseCode)
  const isPractice = breathing !== undefined || isMeditationExercise(exerciseCode)
  // The variant key is added only when there is a variant, so it is absent rather than undefined.
  // The duration changes from seconds to minutes, 90 becoming 1.5.
  return {
    exerciseCode,
    ...(variantCode && { variant: variantCode }),
    values: isPractice ? [{ fieldCode: 'practice_duration', value: durationSeconds / 60 }] : [],
  }
}
