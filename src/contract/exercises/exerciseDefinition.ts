/*
 * Describes an exercise together with the form for recording it: fields with their options, scales
 * of labelled values and a video clip. The schemas build on each other, from option to field to
 * recording schema to definition. All objects are strict, so an unknown key fails the parse
 * instead of being dropped. Defaults fill some keys that may be left out, which is why the
 * inferred types show them as present.
 */
import { z } from 'zod'
import { code, trimmed } from '@/contract/records/textFormats'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { EntryKind, FieldAggregation, FieldScope, FieldValueKind } from './exerciseFields'
import { ExerciseGuidanceSchema, ExerciseVariantSchema } from './guidance'

export const FieldOptionSchema = z.strictObject({
  code,
  label: trimmed(1, 180),
  completes: z.boolean().default(false),
})
export type FieldOption = z.infer<typeof FieldOptionSchema>

/**
 * `unitCode` may be missing, null or text, while `unitSymbol` has to be sent even when it is null.
 */
export const ExerciseFieldSchema = z.strictObject({
  code,
  label: trimmed(1, 180),
  description: trimmed(0, 1000),
  scope: z.enum(FieldScope),
  valueKind: z.enum(FieldValueKind),
  unitSymbol: trimmed(1, 32).nullable(),
  unitCode: trimmed(1, 32).nullable().optional(),
  required: z.boolean(),
  options: z.array(FieldOptionSchema).max(40),
  scaleFamilyCode: trimmed(1, 80).nullable(),
  aggregation: z.enum(FieldAggregation).nullable().default(null),
})
export type ExerciseField = z.infer<typeof ExerciseFieldSchema>

export const RecordingSchemaSchema = z.strictObject({
  code,
  label: trimmed(1, 180),
  primaryFieldCode: code.nullable().optional(),
  fields: z.array(ExerciseFieldSchema).max(30),
})
export type RecordingSchema = z.infer<typeof RecordingSchemaSchema>

const ScaleSchema = z.strictObject({
  scaleCode: trimmed(1, 80),
  label: trimmed(1, 120),
  values: z.array(z.strictObject({ value: z.number(), label: trimmed(1, 40) })).max(80),
})

export const ScaleFamilySchema = z.strictObject({
  familyCode: trimmed(1, 80),
  label: trimmed(1, 120),
  scales: z.array(ScaleSchema).max(6),
})
export type ScaleFamily = z.infer<typeof ScaleFamilySchema>

/**
 * The times are compared only when both are set. They are whole seconds, so a start of 30 needs an
 * end of at least 31.
 */
export const VideoClipSchema = z
  .strictObject({
    url: z.url().max(2000),
    title: trimmed(1, 300).nullable(),
    creator: trimmed(1, 180).nullable(),
    startSeconds: z.int().min(0).nullable(),
    endSeconds: z.int().positive().nullable(),
  })
  .refine(({ startSeconds, endSeconds }) => startSeconds === null || endSeconds === null || endSeconds > startSeconds, {
    message: 'Video clip end must follow its start.',
  })
export type VideoClip = z.infer<typeof VideoClipSchema>

/**
 * `guidance` and `variants` stay absent when left out, whereas `domain`, `entryKind`, `schema` and
 * both scale lists get a default, so readers need not test those for undefined.
 */
export const ExerciseDefinitionSchema = z.strictObject({
  code,
  label: trimmed(1, 180),
  description: trimmed(1, 1000),
  categoryCode: code,
  categoryLabel: trimmed(1, 180),
  guidance: ExerciseGuidanceSchema.nullable().optional(),
  variants: z.array(ExerciseVariantSchema).optional(),
  custom: z.boolean(),
  domain: z.enum(SessionDomain).default(SessionDomain.Movement),
  entryKind: z.enum(EntryKind).default(EntryKind.Observation),
  schema: RecordingSchemaSchema.nullable().default(null),
  scaleFamilies: z.array(ScaleFamilySchema).max(4).default([]),
  preferredScales: z
    .array(z.strictObject({ fieldCode: code, scaleCode: trimmed(1, 80) }))
    .max(20)
    .default([]),
  video: VideoClipSchema.nullable(),
})
export type ExerciseDefinition = z.infer<typeof ExerciseDefinitionSchema>

/**
 * Unlike the definition, a category has no default for `domain` and is refused without one.
 */
export const ExerciseCategorySchema = z.strictObject({
  code,
  label: trimmed(1, 180),
  description: trimmed(1, 3000),
  domain: z.enum(SessionDomain),
  custom: z.boolean(),
})
export type ExerciseCategory = z.infer<typeof ExerciseCategorySchema>
