/*
 * Holds two German phrases for a phase's dates: a start date, or none recorded.
 */
import type { MessageTree } from '../messageTree'

export const phase: MessageTree = {
  datesMissing: 'Kein Datum erfasst',
  since: 'Seit {date}',
}
