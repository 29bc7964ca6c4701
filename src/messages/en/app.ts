/*
 * Holds the English notice that a refresh failed and shown data may be stale.
 */
import type { MessageTree } from '../messageTree'

export const app = {
  refreshFailed: "Couldn't refresh. Your latest changes may not be shown.",
} satisfies MessageTree
