/*
 * Holds the English wording for finding and adding health and fitness connections.
 */
import type { MessageTree } from '../messageTree'

/**
 * noResults answers a search without a match, empty a list that has no connections yet.
 */
export const connectionDirectory = {
  title: 'Health & fitness',
  add: 'Add connection',
  search: 'Search apps and devices',
  noResults: 'No app or device with this name',
  empty: 'No apps connected yet. Add one to bring in your workouts, sleep and more.',
} satisfies MessageTree
