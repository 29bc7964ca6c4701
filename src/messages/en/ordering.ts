/*
 * Provides the English text for reordering items by dragging, by keyboard or with move buttons.
 */
import type { MessageTree } from '../messageTree'

/**
 * With Sleep as {name} and 2 as {position}, position reads "Sleep, now at position 2".
 */
export const ordering = {
  reorder: 'Move {name}',
  help: 'Drag to move. With a keyboard, use the arrow keys, or Home and End for the first and last place. Escape cancels the drag or hides the move buttons.',
  up: 'Move {name} up',
  down: 'Move {name} down',
  position: '{name}, now at position {position}',
} satisfies MessageTree
