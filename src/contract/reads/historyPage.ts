/*
 * Builds the pages in which long histories are read: training, meals, sleep and endurance. One
 * helper wraps the schema of an item with the cursor and the total, so the four pages differ only
 * in their items.
 */
import { z } from 'zod'
import { EnduranceActivityRowSchema } from '@/contract/endurance/activities'
import { MovementSessionSchema } from './movement'
import { WorkspaceMealSchema } from './nutrition'
import { SleepHistorySchema } from './sleep'

export interface HistoryPage<Item> {
  items: Item[]
  /** Passed back as `before` to read on; null on the last page. */
  next: string | null
  total: number
}

/**
 * Its limit of 30 holds for the four pages at once. Being generic, it keeps the type of the item
 * in the inferred page.
 */
const pageOf = <Item extends z.ZodType>(item: Item) =>
  z.object({ items: z.array(item).max(30), next: z.string().nullable(), total: z.int().min(0) })

export const TrainingHistoryPageSchema = pageOf(MovementSessionSchema)
export type TrainingHistoryPage = z.infer<typeof TrainingHistoryPageSchema>

export const MealHistoryPageSchema = pageOf(WorkspaceMealSchema)
export type MealHistoryPage = z.infer<typeof MealHistoryPageSchema>

/**
 * Takes the entry from the sessions of the sleep history, so a change there reaches the archive
 * too.
 */
export const SleepArchivePageSchema = pageOf(
  z.object({
    id: z.int().positive(),
    occurredAt: z.string(),
    entry: SleepHistorySchema.shape.sessions.element,
  }),
)
export type SleepArchivePage = z.infer<typeof SleepArchivePageSchema>

export const EnduranceHistoryPageSchema = pageOf(EnduranceActivityRowSchema)
export type EnduranceHistoryPage = z.infer<typeof EnduranceHistoryPageSchema>
