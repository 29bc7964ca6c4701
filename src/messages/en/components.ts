import type { MessageTree } from '../messageTree'

export const components: MessageTree = {
  last14Days: '{label}, last 14 days',
  when: 'When',
}
