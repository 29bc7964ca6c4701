import type { MessageTree } from '../messageTree'

export const ordering: MessageTree = {
  reorder: '{name} verschieben',
  help: 'Zum Verschieben ziehen. Mit der Tastatur helfen die Pfeiltasten, Pos1 und Ende führen an die erste und letzte Stelle. Escape bricht das Ziehen ab oder blendet die Schaltflächen zum Verschieben aus.',
  up: '{name} nach oben',
  down: '{name} nach unten',
  position: '{name}, jetzt an Position {position}',
}
