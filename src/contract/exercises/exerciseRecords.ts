/*
 * Schemas for the commands that write exercise records: recording, editing, custom exercises,
 * projects and the merge of two instances. Shared pieces such as `positiveId`, `link` and
 * `editCommand` are combined into larger objects by extending or spreading, so a limit changed
 * once applies wherever the piece is used. The edit schemas depend on one distinction: a field
 * left out is undefined, while null is let through as a value of its own.
 */
import { z } from 'zod'
import { code, localDateTime, text, trimmed } from '@/contract/records/textFormats'
import { PlaceSchema } from '@/contract/records/place'
import { isSetFilled } from '@/contract/workouts/setEntry'
import { EntryKind } from './exerciseFields'
import { FieldValueSchema } from './fieldValueSchema'
import { BodyAreaRole, secureUrl } from './guidance'

const positiveId = z.int().positive()
const energy = z.number().min(0)
const link = z.url().max(2048)

/**
 * The ends of the range count as inside: with bounds of 100 and 400 a value of 400 passes and 500
 * does not.
 */
export const ActiveEnergyEstimateSchema = z
  .object({ value: energy, lower: energy.optional(), upper: energy.optional() })
  .superRefine(({ value, lower, upper }, context) => {
    // Comparing the two tests for undefined works as an exclusive or, true when just one bound is
    // given. Testing against undefined also keeps a lower bound of 0 from passing for a missing
    // one.
    if ((lower === undefined) !== (upper === undefined)) {
      context.addIssue({
        code: 'custom',
        message: 'Provide both energy bounds, or omit both for an exact value.',
      })
    } else if (lower !== undefined && upper !== undefined && (value < lower || value > upper)) {
      context.addIssue({
        code: 'custom',
        path: ['value'],
        message: 'activeEnergy.value must lie inside lower..upper.',
      })
    }
  })
export type ActiveEnergyEstimate = z.infer<typeof ActiveEnergyEstimateSchema>

/**
 * `isSetFilled` also judges new entries in `EntryChangeSchema`, so an entry has to meet the same
 * demand whether it is recorded at once or added later.
 */
export const RecordedEntrySchema = z
  .object({
    values: z.array(FieldValueSchema).max(30),
    notes: text(0, 5000).optional(),
    label: text(0, 160).optional(),
    externalUrl: link.optional(),
    project: z.object({ projectId: positiveId }).optional(),
  })
  .refine(isSetFilled, { message: 'An entry needs a measurement, name, link or note.' })
export type RecordedEntry = z.infer<typeof RecordedEntrySchema>

/**
 * `ExerciseRecordingSchema` extends this for its first exercise and lists it for the additional
 * ones, which allows 1 plus 99, so 100 exercises in one request.
 */
export const ExerciseRecordSchema = z.object({
  exerciseCode: trimmed(1, 80),
  location: PlaceSchema.optional(),
  activeEnergy: ActiveEnergyEstimateSchema.optional(),
  variant: trimmed(1, 80).optional(),
  values: z.array(FieldValueSchema).max(30),
  entries: z.array(RecordedEntrySchema).max(100),
  description: trimmed(1, 5000).optional(),
})
export type ExerciseRecord = z.infer<typeof ExerciseRecordSchema>

/**
 * Shared by recordings and session edits, so both accept the same range, from one minute to one
 * day.
 */
const durationSeconds = z.int().min(60).max(86_400)

export const ExerciseRecordingSchema = ExerciseRecordSchema.extend({
  requestId: z.uuid(),
  occurredAt: localDateTime,
  sessionTitle: trimmed(1, 300).optional(),
  additionalExercises: z.array(ExerciseRecordSchema).max(99).optional(),
  recordId: positiveId.optional(),
  durationSeconds: durationSeconds.optional(),
})
export type ExerciseRecording = z.infer<typeof ExerciseRecordingSchema>

/**
 * Notes and duration accept null, whereas the time and the title can be replaced or left out but
 * not set to null.
 */
export const SessionEditFieldsSchema = z.object({
  occurredAt: localDateTime.optional(),
  sessionTitle: trimmed(1, 300).optional(),
  sessionNotes: text(0, 5000).nullable().optional(),
  durationSeconds: durationSeconds.nullable().optional(),
})
export type SessionEditFields = z.infer<typeof SessionEditFieldsSchema>

/** An entry of the recorded exercise by its position, or null. */
const entryPosition = z.int().min(0).nullable()

/**
 * With a position the change is a patch and may hold nothing else; with null it describes a new
 * entry and needs content. The test compares with null because position 0 is a real entry.
 */
export const EntryChangeSchema = z
  .object({
    entry: entryPosition,
    values: z.array(FieldValueSchema).max(40).optional(),
    notes: text(0, 5000).nullable().optional(),
    label: text(0, 160).nullable().optional(),
    externalUrl: link.nullable().optional(),
  })
  .refine((change) => change.entry !== null || isSetFilled(change), {
    message: 'A new entry needs a measurement, name, link or note.',
  })
export type EntryChange = z.infer<typeof EntryChangeSchema>

/**
 * `changes` has to be sent even if it is an empty list. Numbers are not coerced in the union, so a
 * value of '12' stays text.
 */
export const ExerciseEditSchema = z.object({
  instanceId: positiveId,
  location: PlaceSchema.nullable().optional(),
  activeEnergy: ActiveEnergyEstimateSchema.nullable().optional(),
  exerciseCode: text(1, 80).optional(),
  changes: z
    .array(
      z.object({
        entry: entryPosition,
        fieldCode: text(1, 80),
        value: z.union([z.number(), text(0, 80)]).nullable(),
      }),
    )
    .max(500),
  description: text(0, 5000).nullable().optional(),
  variant: text(1, 80).nullable().optional(),
  entries: z.array(EntryChangeSchema).max(100).optional(),
})
export type ExerciseEdit = z.infer<typeof ExerciseEditSchema>

/**
 * A plain object of schemas rather than a schema, so it can be spread into both edit commands and
 * keeps their outer keys alike.
 */
const editCommand = { recordId: positiveId, mutationId: z.uuid(), expectedVersion: text(1, 64).optional() }

/**
 * Edits one exercise, with the session fields beside its own in a single `edit`. The two shapes
 * have no key in common, so extending one with the other overwrites nothing; a new key has to keep
 * it that way.
 */
export const ExerciseEditCommandSchema = z.object({
  ...editCommand,
  edit: ExerciseEditSchema.extend(SessionEditFieldsSchema.shape),
})
export type ExerciseEditCommand = z.infer<typeof ExerciseEditCommandSchema>

/**
 * Here the session fields come first and the exercise edits form a list below them. Both lists may
 * be left out, but an empty one is refused.
 */
export const SessionEditCommandSchema = z.object({
  ...editCommand,
  edit: SessionEditFieldsSchema.extend({
    exercises: z.array(ExerciseEditSchema).min(1).max(100).optional(),
    removeInstanceIds: z.array(positiveId).min(1).max(100).optional(),
  }),
})
export type SessionEditCommand = z.infer<typeof SessionEditCommandSchema>

/**
 * The set of muscle codes is smaller than the list as soon as a code repeats, whatever the roles:
 * lats as primary and as supporting gives 1 against 2.
 */
export const CustomExerciseSchema = z.object({
  requestId: z.uuid(),
  name: trimmed(1, 160),
  description: trimmed(0, 5000),
  categoryCode: trimmed(1, 80),
  schemaCode: trimmed(1, 80),
  entryKind: z.enum(EntryKind),
  muscles: z
    .array(z.object({ code: trimmed(1, 80), role: z.enum(BodyAreaRole) }))
    .max(40)
    .refine((muscles) => new Set(muscles.map((muscle) => muscle.code)).size === muscles.length, {
      message: 'List each muscle once.',
    })
    .optional(),
})
export type CustomExercise = z.infer<typeof CustomExerciseSchema>

/**
 * These fields may be null but not left out, so create and update both have to send the full
 * project.
 */
const projectFields = {
  label: trimmed(1, 160).nullable(),
  location: trimmed(1, 255).nullable(),
  section: trimmed(1, 160).nullable(),
  externalUrl: secureUrl.max(2048).nullable(),
  notes: trimmed(1, 5000).nullable(),
  grade: z.number().positive().nullable(),
}

/**
 * `action` picks the branch, and only the keys of that branch are checked. Setting aside, resuming
 * and deleting share one branch because they need nothing but the id.
 */
export const ExerciseProjectCommandSchema = z.discriminatedUnion('action', [
  z.object({ action: z.literal('create'), exerciseCode: code, ...projectFields }),
  z.object({
    action: z.literal('update'),
    projectId: positiveId,
    ...projectFields,
    /** The project as the form was given it, so that what was saved elsewhere since then stays. */
    replaces: z.object(projectFields).optional(),
  }),
  z.object({ action: z.enum(['set_aside', 'resume', 'delete']), projectId: positiveId }),
])
export type ExerciseProjectCommand = z.infer<typeof ExerciseProjectCommandSchema>

export const ExerciseProjectAnswerSchema = z.object({ projectId: positiveId })
export type ExerciseProjectAnswer = z.infer<typeof ExerciseProjectAnswerSchema>

export const EnduranceMergeRoute = { Lithmore: 'lithmore', Imported: 'imported', None: 'none' } as const
export type EnduranceMergeRoute = (typeof EnduranceMergeRoute)[keyof typeof EnduranceMergeRoute]

/**
 * The anchors in the pattern make 64 the exact length of the token. `addSensorReadings` is true or
 * absent, so an explicit false is refused.
 */
export const EnduranceMergeCommandSchema = z.object({
  sourceInstanceId: positiveId,
  targetInstanceId: positiveId,
  previewToken: z.string().regex(/^[0-9a-f]{64}$/),
  route: z.enum(EnduranceMergeRoute),
  addSensorReadings: z.literal(true).optional(),
})
export type EnduranceMergeCommand = z.infer<typeof EnduranceMergeCommandSchema>

export const EnduranceMergePreferenceSchema = z.object({ enabled: z.boolean() })
export type EnduranceMergePreference = z.infer<typeof EnduranceMergePreferenceSchema>
