import type { MessageTree } from '../messageTree'

export const catalogueFilters: MessageTree = {
  remove: 'Remove filter: {filter}',
  activeCount: '{count} active',
  clear: 'Clear filters',
}
