/*
 * Supplies the English labels for choosing a light, dark or system-following look.
 */
import type { MessageTree } from '../messageTree'

export const appearance = {
  title: 'Appearance',
  system: 'System',
  light: 'Light',
  dark: 'Dark',
} satisfies MessageTree
