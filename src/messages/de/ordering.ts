/*
 * Gives the German wording for moving an item in a list by dragging, by keyboard or with buttons.
 */
import type { MessageTree } from '../messageTree'

/**
 * The help text promises arrow keys, Pos1 and Ende for first and last place, and Escape for
 * cancelling; change it together with the key handling.
 */
export const ordering: MessageTree = {
  reorder: '{name} verschieben',
  help: 'Ziehe zum Verschieben. Auf der Tastatur nimmst du die Pfeiltasten oder Pos1 und Ende für die erste und letzte Stelle. Escape bricht das Ziehen ab oder blendet die Schaltflächen zum Verschieben aus.',
  up: '{name} nach oben',
  down: '{name} nach unten',
  position: '{name}, jetzt an Position {position}',
}
