/*
 * German text for the directory where users search for health and fitness apps or devices and add
 * a connection.
 */
import type { MessageTree } from '../messageTree'

/**
 * The two blank states differ: noResults answers a search that matched nothing, while empty means
 * no app is connected yet and invites the user to add one.
 */
export const connectionDirectory: MessageTree = {
  title: 'Gesundheit & Fitness',
  add: 'Verbindung hinzufügen',
  search: 'Apps und Geräte suchen',
  noResults: 'Keine App und kein Gerät mit diesem Namen',
  empty: 'Noch keine App verbunden. Füge eine hinzu, um Workouts, Schlaf und mehr zu übernehmen.',
}
