import { z } from 'zod'
import { ExerciseCategorySchema, ExerciseDefinitionSchema } from '@/contract/exercises/exerciseDefinition'
import { displayText, instantWithOffset, text, trimmed } from '@/contract/records/textFormats'
import { CompanionAccountSchema } from './account'
import { DeliveryIntentSchema, NotificationPreferencesSchema } from './notifications'
import { parseQuickly } from './parseQuickly'
import { CompanionPlanSchema, PlanDaySchema } from './plan'
import { PlanItemSchema } from './planItem'
import { RecipeSchema } from './recipe'
import { ShoppingListSchema } from './shoppingList'
import { validateCompanionSnapshot } from './snapshotIntegrity'
import { WorkspaceSchema } from './workspace'

const readVersion = text(1, 80)
const exercises = z.array(ExerciseDefinitionSchema)
const exerciseCategories = z.array(ExerciseCategorySchema).max(60)

const sharedFields = {
  eventRevision: z.string().min(1).optional(),
  contractVersion: z.literal(1),
  serverTime: instantWithOffset,
  timezone: displayText,
  syncCursor: trimmed(1, 240),
  readVersions: z.object({ movement: readVersion, nutrition: readVersion, recovery: readVersion }).optional(),
  account: CompanionAccountSchema,
  /** Each session that is planned on its own is a plan. */
  plans: z.array(CompanionPlanSchema).max(50),
  days: z.array(PlanDaySchema).max(45),
  items: z.array(PlanItemSchema).max(500),
  recipes: z.array(RecipeSchema).max(100),
  shopping: ShoppingListSchema.nullable(),
  deliveryIntents: z.array(DeliveryIntentSchema).max(500),
  notificationPreferences: NotificationPreferencesSchema,
  workspace: WorkspaceSchema.optional(),
  exerciseCatalogueVersion: displayText.optional(),
}

export const CompanionSnapshotSchema = z
  .strictObject({ ...sharedFields, exercises, exerciseCategories: exerciseCategories.default([]) })
  .superRefine((snapshot, context) => validateCompanionSnapshot(snapshot, context, true))
export type CompanionSnapshot = z.infer<typeof CompanionSnapshotSchema>

/** A snapshot that may leave out the exercise catalogue, because the client holds the one of the same version. */
export const CompanionSnapshotPatchSchema = z
  .strictObject({
    ...sharedFields,
    exercises: exercises.optional(),
    exerciseCategories: exerciseCategories.optional(),
  })
  .superRefine((snapshot, context) => validateCompanionSnapshot(snapshot, context, false))
export type CompanionSnapshotPatch = z.infer<typeof CompanionSnapshotPatchSchema>

export const parseCompanionSnapshot = (value: unknown): CompanionSnapshot =>
  parseQuickly(CompanionSnapshotSchema, value)

export const parseCompanionSnapshotPatch = (value: unknown): CompanionSnapshotPatch =>
  parseQuickly(CompanionSnapshotPatchSchema, value)
