/*
 * Defines a stored hangboard routine, makes one from a preset or saved source, and turns it into a
 * session to plan. The schema checks settings and warm-up with the same protocol limits, and the
 * holds against their context. A routine made from a source has its own settings and context, so
 * it can be edited before planning. Planning gives a single repeaters exercise with one entry per
 * set.
 */
import { z } from 'zod'
import type { Prescription } from '@/contract/exercises/prescription'
import { text } from '@/contract/records/textFormats'
import { hangboardExerciseCode } from '@/contract/workouts/guidedExercises'
import { paths } from '../sync/paths'
import {
  copyContext,
  type HangboardContext,
  HangboardContextSchema,
  hangboardFieldValues,
  refineHangboardHolds,
} from './context'
import { hangboardProgrammeIds } from './programmes'
import { HangboardProtocolSchema, type HangboardProtocol } from './protocol'

export const hangboardExercisePath = `${paths.exercises}/${hangboardExerciseCode}`

/**
 * The hold check sits on the context rather than on the whole routine, so its issues carry the
 * path `context`. A programme step counts weeks from 0 to 5 and sessions from 0 to 1.
 */
export const HangboardRoutineSchema = z.object({
  settings: HangboardProtocolSchema,
  context: HangboardContextSchema.superRefine(refineHangboardHolds),
  warmup: HangboardProtocolSchema.optional(),
  templateId: text(0, 80).optional(),
  programme: z
    .object({
      runId: z.uuid(),
      programmeId: z.enum(hangboardProgrammeIds),
      week: z.int().min(0).max(5),
      attempt: z.int().min(0),
      session: z.int().min(0).max(1),
    })
    .optional(),
})
export type HangboardRoutine = z.infer<typeof HangboardRoutineSchema>

/** A preset, or a routine that was made from one. */
interface RoutineSource {
  readonly id?: string
  readonly templateId?: string
  readonly settings: HangboardProtocol
  readonly context?: HangboardContext
  readonly warmup?: HangboardProtocol
}

export function hangboardRoutineFromPreset(preset: RoutineSource): HangboardRoutine {
  // `id` must be unpacked before `templateId`, whose default reads it. A source with only the id
  // `easy` gives the template `easy`; one with the id `saved:4` and the template `repeaters` keeps
  // `repeaters`.
  const { id, settings, context = {}, warmup, templateId = id } = preset
  // Optional parts are spread in only when present, so no key is left behind with an undefined
  // value.
  return {
    settings: { ...settings },
    context: copyContext(context),
    ...(warmup && { warmup: { ...warmup } }),
    ...(templateId !== undefined && { templateId }),
  }
}

export interface HangboardPlanSession {
  title: string
  /**
   * A tuple of one, so callers can take the first exercise without checking for its absence.
   */
  exercises: [{ exerciseCode: string; prescription: Prescription }]
}

export function hangboardPlanSession(title: string, routine: HangboardRoutine): HangboardPlanSession {
  const { sets, repetitions, hang, rest, setRest } = routine.settings
  const { values, entryValues } = hangboardFieldValues(routine.context)
  // A rest of 3 seconds with 6 repetitions is planned; with 1 repetition, or a rest of 0, there is
  // none to plan.
  const restsBetweenRepetitions = repetitions > 1 && rest > 0
  // The pause between sets goes into `restSeconds`, the one between repetitions into the field
  // values. Three sets give three equal entries, each with its own copies of the context's values,
  // so changing one entry leaves the others alone. The routine itself is passed on uncopied.
  return {
    title,
    exercises: [
      {
        exerciseCode: hangboardExerciseCode,
        prescription: {
          hangboarding: routine,
          restSeconds: setRest,
          values: [
            ...values,
            { fieldCode: 'sets', value: sets },
            ...(restsBetweenRepetitions ? [{ fieldCode: 'rest_duration', value: rest }] : []),
          ],
          entries: Array.from({ length: sets }, () => ({
            values: [
              ...entryValues.map((entryValue) => ({ ...entryValue })),
              { fieldCode: 'hang_duration', value: hang },
              { fieldCode: 'repetitions', value: repetitions },
            ],
          })),
        },
      },
    ],
  }
}
