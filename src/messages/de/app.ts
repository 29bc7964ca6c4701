/*
 * Holds the German notice that a refresh failed and that the latest changes may therefore not be
 * visible yet.
 */
import type { MessageTree } from '../messageTree'

export const app: MessageTree = {
  refreshFailed: 'Aktualisieren fehlgeschlagen. Deine letzten Änderungen werden vielleicht noch nicht angezeigt.',
}
