import type { MessageTree } from '../messageTree'

export const phase: MessageTree = {
  datesMissing: 'Dates not recorded',
  since: 'Since {date}',
}
