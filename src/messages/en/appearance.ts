import type { MessageTree } from '../messageTree'

export const appearance: MessageTree = {
  title: 'Appearance',
  system: 'System',
  light: 'Light',
  dark: 'Dark',
}
