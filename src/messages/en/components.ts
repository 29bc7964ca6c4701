import type { MessageTree } from '../messageTree'

export const components = {
  last14Days: '{label}, last 14 days',
  when: 'When',
} satisfies MessageTree
