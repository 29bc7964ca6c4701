/*
 * Supplies English labels for showing, counting and removing active catalogue filters.
 */
import type { MessageTree } from '../messageTree'

/**
 * `{filter}` and `{count}` must keep the names that the filling code supplies.
 */
export const catalogueFilters = {
  remove: 'Remove filter: {filter}',
  activeCount: '{count} active',
  clear: 'Clear filters',
} satisfies MessageTree
