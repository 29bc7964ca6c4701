/*
 * Gives the German words for the two relative days, today and yesterday.
 */
import type { MessageTree } from '../messageTree'

/**
 * Both words are capitalised to stand alone as a label; inside a sentence German would write them
 * in lower case.
 */
export const historyDates: MessageTree = {
  today: 'Heute',
  yesterday: 'Gestern',
}
