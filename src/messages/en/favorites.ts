/*
 * Provides the English labels and error messages for marking favourites.
 */
import type { MessageTree } from '../messageTree'

/**
 * Keys and the export use the spelling "favorites", the visible texts "favourites"; `title` is
 * plural, `toggle` singular.
 */
export const favorites = {
  failed: 'Your favourites could not be saved. Try again.',
  loadFailed: 'Your favourites could not be loaded. Try again.',
  title: 'Favourites',
  toggle: 'Favourite',
} satisfies MessageTree
