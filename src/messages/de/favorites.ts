/*
 * Holds the German label, title and two failure messages for favourites, as a flat map.
 */
import type { MessageTree } from '../messageTree'

export const favorites: MessageTree = {
  failed: 'Deine Favoriten konnten nicht gespeichert werden. Versuche es erneut.',
  loadFailed: 'Deine Favoriten konnten nicht geladen werden. Versuche es erneut.',
  title: 'Favoriten',
  toggle: 'Favorit',
}
