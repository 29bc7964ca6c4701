/*
 * Joins a snapshot with the exercise catalogue, which may come in the snapshot itself or from a
 * cache, and groups that catalogue for display. Attaching it also adapts the rest of the snapshot:
 * planned exercises that the catalogue lacks are removed and recorded sessions take their category
 * label from it. The grouping works on a completed snapshot and adds what was recorded of each
 * exercise. Inputs are copied, not changed.
 */
import { z } from 'zod'
import { ExerciseCategorySchema, type ExerciseDefinition } from '@/contract/exercises/exerciseDefinition'
import { ExerciseGuidanceSchema, ExerciseVariantSchema } from '@/contract/exercises/guidance'
import { cutText } from '@/contract/records/cutText'
import { code, instantWithOffset, trimmed } from '@/contract/records/textFormats'
import type { PlanItem } from './planItem'
import type { CompanionSnapshot, CompanionSnapshotPatch } from './snapshot'
import type { SnapshotWorkspace } from './workspace'

/** A category with its exercises, and how often and when the person last recorded each of them. */
export const CatalogueCategorySchema = z.strictObject({
  ...ExerciseCategorySchema.shape,
  exercises: z
    .array(
      z.strictObject({
        code,
        label: trimmed(1, 180),
        description: trimmed(1, 1000),
        sessions: z.int().min(0),
        guidance: ExerciseGuidanceSchema.nullable().optional(),
        variants: z.array(ExerciseVariantSchema).optional(),
        custom: z.boolean().optional(),
        lastOccurredAt: instantWithOffset.nullable(),
      }),
    )
    .max(200),
})
/**
 * `catalogueCategories` builds objects of this type without parsing them, so limits such as the
 * 200 exercises apply only where the schema is run.
 */
export type CatalogueCategory = z.infer<typeof CatalogueCategorySchema>

export interface CachedCatalogue {
  /** The `exerciseCatalogueVersion` of the snapshot that brought the catalogue. */
  version: string
  exercises: CompanionSnapshot['exercises']
  categories: CompanionSnapshot['exerciseCategories']
}

/** Completes a snapshot with its exercise catalogue; null when the catalogue has to be read again. */
export function attachExerciseCatalogue(
  snapshot: CompanionSnapshotPatch,
  cached?: CachedCatalogue | null,
): CompanionSnapshot | null {
  // A cache of another version is ignored, because its codes and labels may not fit this snapshot.
  const held = cached?.version === snapshot.exerciseCatalogueVersion ? cached : undefined
  // Each list falls back on its own, and the snapshot's list wins. An empty list counts as
  // delivered and does not fall back.
  const exercises = snapshot.exercises ?? held?.exercises
  const exerciseCategories = snapshot.exerciseCategories ?? held?.categories
  if (!exercises || !exerciseCategories) return null

  // Serves two purposes: its keys are the known exercise codes, its values the labels for recorded
  // sessions.
  const categoryLabels = new Map(exercises.map((exercise) => [exercise.code, sessionLabel(exercise)]))
  return {
    ...snapshot,
    exercises,
    exerciseCategories,
    items: snapshot.items.map((item) => withKnownExercises(item, categoryLabels)),
    workspace: snapshot.workspace && withCategoryLabels(snapshot.workspace, categoryLabels),
  }
}

/** A recorded session holds at most 120 characters of the catalogue's longer label. */
const sessionLabel = ({ categoryLabel }: ExerciseDefinition) => cutText(categoryLabel, 120).trimEnd()

/**
 * Filters exercises first and blocks second, so that a block emptied by the first step is removed
 * by the second.
 */
function withKnownExercises(item: PlanItem, known: ReadonlyMap<string, string>): PlanItem {
  if (!item.workout) return item
  const { workout, ...rest } = item
  const blocks = workout.blocks
    .map((block) => ({ ...block, exercises: block.exercises.filter(({ exerciseCode }) => known.has(exerciseCode)) }))
    .filter((block) => block.exercises.length > 0)
  // With no block left, the item is returned without the `workout` key, not with an empty workout.
  return blocks.length > 0 ? { ...rest, workout: { ...workout, blocks } } : rest
}

function withCategoryLabels(workspace: SnapshotWorkspace, labels: ReadonlyMap<string, string>): SnapshotWorkspace {
  const sessions = workspace.movement.sessions.map((session) => {
    const [first] = session.exercises
    // The first exercise decides the label. A session without exercises, or whose first exercise
    // is unknown, keeps the label it had.
    return { ...session, categoryLabel: (first && labels.get(first.exerciseCode)) ?? session.categoryLabel }
  })
  return { ...workspace, movement: { ...workspace.movement, sessions } }
}

export function catalogueCategories(snapshot: CompanionSnapshot | null | undefined): CatalogueCategory[] {
  if (!snapshot) return []
  // Without a workspace the Map gets undefined and is simply empty, so the exercises below count
  // as never recorded.
  const history = new Map(snapshot.workspace?.exerciseHistory.map((entry) => [entry.code, entry]))
  const byCategory = new Map<string, CatalogueCategory['exercises']>()
  for (const { categoryCode, code, label, description, custom, guidance, variants } of snapshot.exercises) {
    const { sessions = 0, lastOccurredAt = null } = history.get(code) ?? {}
    const exercises = byCategory.get(categoryCode) ?? []
    exercises.push({ code, label, description, custom, guidance, variants, sessions, lastOccurredAt })
    byCategory.set(categoryCode, exercises)
  }
  // Goes through the snapshot's categories, not the groups, which keeps their order and includes
  // empty ones. An exercise whose category is not listed does not appear.
  return snapshot.exerciseCategories.map((category) => ({
    ...category,
    exercises: byCategory.get(category.code) ?? [],
  }))
}
