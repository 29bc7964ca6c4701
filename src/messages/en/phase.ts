/*
 * Words the start of a phase, or says its dates are missing.
 */
import type { MessageTree } from '../messageTree'

export const phase = {
  datesMissing: 'Dates not recorded',
  since: 'Since {date}',
} satisfies MessageTree
