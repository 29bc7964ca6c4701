/*
 * Describes the query for a page of routines, the page that answers it and the result of a routine
 * command as zod schemas, and infers each TypeScript type from its schema so that checks and types
 * can't drift apart. The query turns URL-like text into typed values before its limits are
 * applied.
 */
import { z } from 'zod'
import { EntryKind } from '@/contract/exercises/exerciseFields'
import { BuiltinRoutineReadSchema, FieldDefinitionSchema, SavedRoutineSchema } from './routine'

/** The exercises that a routine can hold, and the fields that each of their schemas records. */
export const RoutineCatalogueSchema = z.object({
  exercises: z.array(
    z.object({
      exerciseCode: z.string(),
      label: z.string(),
      domainCode: z.string(),
      schemaCode: z.string(),
      entryKind: z.enum(EntryKind),
      lastUsedAt: z.string().optional(),
      variants: z.array(z.object({ code: z.string(), label: z.string() })),
    }),
  ),
  schemas: z.array(z.object({ schemaCode: z.string(), fields: z.array(FieldDefinitionSchema) })),
})
export type RoutineCatalogue = z.infer<typeof RoutineCatalogueSchema>

/** The app writes a field without a value as the text “null”. */
const given = <Schema extends z.ZodType>(schema: Schema) =>
  z.preprocess((value) => (value === 'null' ? undefined : value), schema.optional())

/**
 * `search` is left out of `given`, so a search for the word “null” stays a search, while `scope`
 * or `after` with that text counts as absent. `routineId` is coerced: “7” becomes 7, but an empty
 * text becomes 0 and fails `positive`.
 */
export const RoutineQuerySchema = z.object({
  routineId: given(z.coerce.number().int().positive()),
  scope: given(z.enum(['all', 'mine', 'builtin'])),
  builtInCode: given(z.string()),
  search: z.string().optional(),
  after: given(z.string()),
  catalogue: given(z.string()),
})
export type RoutineQuery = z.infer<typeof RoutineQuerySchema>

/**
 * `nextCursor` must be present even when it is null; leaving it out fails the parse.
 */
export const RoutinePageSchema = z.object({
  routines: z.array(SavedRoutineSchema),
  builtIns: z.array(BuiltinRoutineReadSchema).optional(),
  nextCursor: z.string().nullable(),
  /** Present when it was asked for. */
  catalogue: RoutineCatalogueSchema.optional(),
})
export type RoutinePage = z.infer<typeof RoutinePageSchema>

export const RoutineCommandResultSchema = z.object({
  routineId: z.number(),
  routine: SavedRoutineSchema.optional(),
  preservedPlanItems: z.array(z.number()),
})
export type RoutineCommandResult = z.infer<typeof RoutineCommandResultSchema>
