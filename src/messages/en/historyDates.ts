import type { MessageTree } from '../messageTree'

export const historyDates: MessageTree = {
  today: 'Today',
  yesterday: 'Yesterday',
}
