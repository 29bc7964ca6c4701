/*
 * Names the two most recent days in words for dated history.
 */
import type { MessageTree } from '../messageTree'

export const historyDates = {
  today: 'Today',
  yesterday: 'Yesterday',
} satisfies MessageTree
