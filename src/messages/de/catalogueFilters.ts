/*
 * Labels the active filters of a catalogue in German; `{filter}` and `{count}` are filled in on
 * display, and "aktiv" stays the same for 1 or 3.
 */
import type { MessageTree } from '../messageTree'

export const catalogueFilters: MessageTree = {
  remove: 'Filter entfernen: {filter}',
  activeCount: '{count} aktiv',
  clear: 'Filter zurücksetzen',
}
