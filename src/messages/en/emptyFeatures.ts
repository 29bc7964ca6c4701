/*
 * Holds the English hint for movement before a first session exists.
 */
import type { MessageTree } from '../messageTree'

export const emptyFeatures = {
  movement: 'It starts with your first session. Record one, or begin a workout now.',
} satisfies MessageTree
