import { z } from 'zod'
import { ScaleFamilySchema } from '@/contract/exercises/exerciseDefinition'
import { EntryKind } from '@/contract/exercises/exerciseFields'
import { MealTextsSchema } from '@/contract/records/mealTexts'
import { PlaceSchema } from '@/contract/records/place'
import { FoodSource } from '@/contract/records/vocabulary'

const codeAndLabel = z.object({ code: z.string(), label: z.string() })
const localMoment = z.object({ date: z.string(), time: z.string() })
/** Of the whole record as the draft shows it. The edit returns it, and is refused once the record has changed. */
const version = z.string().optional()

export const RecordedEditFieldSchema = z.object({
  fieldCode: z.string(),
  value: z.union([z.number(), z.string()]).nullable(),
  unit: z.string().nullable(),
  unitCode: z.string().nullish(),
  scaleFamilyCode: z.string().nullable(),
  required: z.boolean(),
  integer: z.boolean(),
  options: z.array(codeAndLabel),
})
export type RecordedEditField = z.infer<typeof RecordedEditFieldSchema>

export const RecordedEditRowSchema = z.object({
  /** Null for the values of the exercise itself. */
  entry: z.number().nullable(),
  fields: z.array(RecordedEditFieldSchema),
  notes: z.string().nullish(),
  label: z.string().nullish(),
  externalUrl: z.string().nullish(),
})
export type RecordedEditRow = z.infer<typeof RecordedEditRowSchema>

export const ExerciseEditDraftSchema = z.object({
  recordId: z.number(),
  /** Not within a session's draft, which has its own. */
  version,
  instanceId: z.number(),
  exerciseCode: z.string(),
  label: z.string(),
  /** What the recorded exercise may be changed to. */
  alternatives: z.array(z.object({ exerciseCode: z.string(), label: z.string() })).optional(),
  scales: z.array(ScaleFamilySchema).optional(),
  variants: z.array(codeAndLabel).optional(),
  entryKind: z.enum(EntryKind).optional(),
  rows: z.array(RecordedEditRowSchema),
  /** The fields of a new entry; without them, those of the first recorded one. */
  entryFields: z.array(RecordedEditFieldSchema).optional(),
  activeEnergy: z.object({ value: z.number() }).nullable(),
  variant: z.string().nullish(),
  description: z.string().nullish(),
  location: PlaceSchema.nullish(),
})
export type ExerciseEditDraft = z.infer<typeof ExerciseEditDraftSchema>

export const SessionEditDraftSchema = z.object({
  recordId: z.number(),
  version,
  occurredAt: localMoment,
  sessionTitle: z.string(),
  sessionNotes: z.string().nullish(),
  durationSeconds: z.number().nullish(),
  exercises: z.array(ExerciseEditDraftSchema),
  canAddExercises: z.boolean(),
})
export type SessionEditDraft = z.infer<typeof SessionEditDraftSchema>

export const MealEditDraftSchema = MealTextsSchema.extend({
  recordId: z.number(),
  version,
  occurredAt: localMoment,
  components: z.array(
    z.object({
      index: z.number(),
      name: z.string(),
      quantity: z.number(),
      unit: z.string(),
      provider: z.enum(FoodSource),
    }),
  ),
  trackedCodes: z.array(z.string()),
})
export type MealEditDraft = z.infer<typeof MealEditDraftSchema>

export const RecordedEditResultSchema = z.object({
  recordId: z.number(),
  /** The change that the save has made, and that an undo removes. */
  activityId: z.union([z.number(), z.string()]),
})
export type RecordedEditResult = z.infer<typeof RecordedEditResultSchema>
