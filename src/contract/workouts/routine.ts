/*
 * Defines the data of workout routines in each form they take: as submitted for saving, as saved,
 * as offered by the built-in library, and as named in commands. The forms are built from shared
 * pieces, with the answer schemas extending the input ones and replacing optional fields by
 * required ones. Types are inferred from the schemas, so a change to a schema changes its type as
 * well. Versions accompany ids throughout, which lets a command or reference state the version it
 * means.
 */
import { z } from 'zod'
import { code, instant, text, trimmed } from '@/contract/records/textFormats'
import { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { equipmentCodes, EquipmentTypeSchema } from '@/contract/exercises/equipment'
import { FieldScope, FieldValueKind } from '@/contract/exercises/exerciseFields'
import { BodyArea, BodyAreaRole, ExperienceLevel } from '@/contract/exercises/guidance'
import { PrescriptionSchema } from '@/contract/exercises/prescription'

/**
 * The object gives `z.enum` its values, and the type of the same name is the union of those
 * values, so a new goal is added here alone.
 */
export const RoutineGoal = {
  GeneralFitness: 'general_fitness',
  Strength: 'strength',
  Hypertrophy: 'hypertrophy',
} as const
export type RoutineGoal = (typeof RoutineGoal)[keyof typeof RoutineGoal]

const positiveId = z.int().positive()
/**
 * Unlike an id, a count may be 0.
 */
const count = z.int().min(0)

/**
 * `occurrenceKey` may be missing on input but is required once the routine is saved. It tells two
 * entries with the same exercise code apart.
 */
export const RoutineExerciseSchema = z.object({
  occurrenceKey: z.uuid().optional(),
  exerciseCode: trimmed(1, 80),
  variant: trimmed(1, 80).optional(),
  notes: trimmed(0, 3000).optional(),
  prescription: PrescriptionSchema,
})
export type RoutineExercise = z.infer<typeof RoutineExerciseSchema>

/**
 * The id is optional, so a routine that has none yet also passes. At least one exercise is
 * required, and the title must keep a character after trimming.
 */
export const RoutineSaveSchema = z.object({
  routineId: positiveId.optional(),
  expectedVersion: positiveId.optional(),
  title: trimmed(1, 160),
  notes: trimmed(0, 3000).optional(),
  exercises: z.array(RoutineExerciseSchema).min(1).max(100),
})
export type RoutineSave = z.infer<typeof RoutineSaveSchema>

/**
 * Kept apart from the union below because a built-in routine's answer accepts this source and no
 * other.
 */
const BuiltinSourceSchema = z.object({ provider: z.literal('builtin'), code: z.string(), version: positiveId })

/**
 * `provider` selects the variant, so a source is judged by the fields of its own kind. A null
 * `folder` or `publicationRef` is valid, but the key itself must be present.
 */
export const RoutineSourceSchema = z.discriminatedUnion('provider', [
  BuiltinSourceSchema,
  z.object({ provider: z.literal('hevy'), remoteId: z.string(), folder: z.string().nullable() }),
  z.object({
    provider: z.literal('social'),
    publicationRef: z.uuid().nullable(),
    publisherName: z.string(),
    publisherHandle: z.string(),
    revision: positiveId,
  }),
])
export type RoutineSource = z.infer<typeof RoutineSourceSchema>

/**
 * Shared by muscles and body areas so that both are counted alike. `plannedSets` may be null,
 * which is distinct from a count of 0.
 */
const trainedBy = { role: z.enum(BodyAreaRole), exerciseCount: count, plannedSets: count.nullable() }

/**
 * `equipment` may be a list, null or absent, so a reader has to handle all three; an empty list is
 * a value of its own. Exercises without a mapping are counted separately instead of being silently
 * left out.
 */
export const RoutineCoverageSchema = z.object({
  muscles: z.array(z.object({ code: z.string(), bodyArea: z.enum(BodyArea), ...trainedBy })),
  bodyAreas: z.array(z.object({ code: z.enum(BodyArea), ...trainedBy })),
  unmappedExerciseCount: count,
  equipment: z.array(EquipmentTypeSchema).nullable().optional(),
})
export type RoutineCoverage = z.infer<typeof RoutineCoverageSchema>

/** A saved, imported or shared routine as the server answers it. */
export const SavedRoutineSchema = RoutineSaveSchema.omit({ expectedVersion: true }).extend({
  routineId: positiveId,
  version: positiveId,
  updatedAt: instant,
  source: RoutineSourceSchema.nullable(),
  exercises: z.array(
    RoutineExerciseSchema.extend({ occurrenceKey: z.uuid(), label: z.string(), schemaCode: z.string() }),
  ),
  upcoming: z.array(z.object({ planItemId: z.number(), planId: z.number(), scheduledAt: instant.nullable() })),
  coverage: RoutineCoverageSchema.optional(),
})
export type SavedRoutine = z.infer<typeof SavedRoutineSchema>

/**
 * German is the one translation declared, and it needs both title and notes. Another language
 * would be dropped on parsing until it is added here.
 */
export const RoutineMetadataSchema = z.object({
  translations: z.object({ de: z.object({ title: text(1, 160), notes: text(0, 3000) }) }),
  experience: z.enum(ExperienceLevel),
  goal: z.enum(RoutineGoal),
  equipment: z.array(EquipmentTypeSchema),
  approximateMinutes: z.int().min(1).max(180),
})
export type RoutineMetadata = z.infer<typeof RoutineMetadataSchema>

/**
 * No `occurrenceKey` is declared, so one that is supplied is removed on parsing. The read schema
 * extends this shape with the label and schema code.
 */
const BuiltinRoutineExerciseSchema = z.object({
  exerciseCode: text(1, 80),
  variant: text(1, 80).optional(),
  notes: text(0, 3000).optional(),
  prescription: PrescriptionSchema,
})

/**
 * `notes` and `metadata` are required here, whereas a routine submitted for saving may omit its
 * notes and has no metadata.
 */
export const BuiltinRoutineSchema = z.object({
  title: text(1, 160),
  notes: text(0, 3000),
  code,
  version: positiveId,
  metadata: RoutineMetadataSchema,
  exercises: z.array(BuiltinRoutineExerciseSchema).min(1).max(100),
})
export type BuiltinRoutine = z.infer<typeof BuiltinRoutineSchema>

/** A routine of the service's library as the server answers it: read-only, with labels and coverage. */
export const BuiltinRoutineReadSchema = BuiltinRoutineSchema.extend({
  origin: z.literal('builtin'),
  editable: z.literal(false),
  source: BuiltinSourceSchema,
  exercises: z
    .array(BuiltinRoutineExerciseSchema.extend({ label: z.string(), schemaCode: z.string() }))
    .min(1)
    .max(100),
  coverage: RoutineCoverageSchema,
})
export type BuiltinRoutineRead = z.infer<typeof BuiltinRoutineReadSchema>

/**
 * Each criterion may be left out, so an empty object is a valid filter.
 */
export const BuiltinRoutineFilterSchema = z.object({
  equipment: z.enum(equipmentCodes).optional(),
  goal: z.enum(RoutineGoal).optional(),
  experience: z.enum(ExperienceLevel).optional(),
})
export type BuiltinRoutineFilter = z.infer<typeof BuiltinRoutineFilterSchema>

/**
 * `unitSymbol` must be present even when it is null, while `scaleFamilyCode` may be missing
 * altogether. A field without choices still needs an empty `options` list.
 */
export const FieldDefinitionSchema = z.object({
  fieldCode: z.string(),
  label: z.string(),
  valueKind: z.enum(FieldValueKind),
  unitSymbol: z.string().nullable(),
  scaleFamilyCode: z.string().nullable().optional(),
  scope: z.enum(FieldScope),
  required: z.boolean(),
  options: z.array(z.object({ code: z.string(), label: z.string() })),
})
export type FieldDefinition = z.infer<typeof FieldDefinitionSchema>

/**
 * Both parts are required, so a plan that refers to a routine names one particular version of it.
 */
export const RoutineReferenceSchema = z.object({ routineId: positiveId, version: positiveId })
export type RoutineReference = z.infer<typeof RoutineReferenceSchema>

/**
 * Shared by the commands that act on a saved routine and need nothing beyond its identity and
 * version.
 */
const existingRoutine = { requestId: z.uuid(), routineId: positiveId, expectedVersion: positiveId }

/**
 * `action` selects the variant. A variation names its origin by `code`, not by a routine id, and
 * may bring its own title and language. In the save command, id and expected version sit inside
 * `routine`, where both are optional; delete and refresh require them at the top level.
 */
export const RoutineCommandSchema = z.discriminatedUnion('action', [
  z.object({
    action: z.literal('create_variation'),
    requestId: z.uuid(),
    code: trimmed(1, 80),
    expectedVersion: positiveId,
    title: trimmed(1, 160).optional(),
    locale: z.enum(ContentLanguage).optional(),
  }),
  z.object({ action: z.literal('save'), requestId: z.uuid(), routine: RoutineSaveSchema }),
  z.object({ action: z.literal('delete'), ...existingRoutine }),
  z.object({ action: z.literal('refresh'), ...existingRoutine }),
])
export type RoutineCommand = z.infer<typeof RoutineCommandSchema>
