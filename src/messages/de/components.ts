import type { MessageTree } from '../messageTree'

export const components: MessageTree = {
  last14Days: '{label}, letzte 14 Tage',
  when: 'Wann',
}
