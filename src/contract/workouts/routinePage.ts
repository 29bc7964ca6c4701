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
