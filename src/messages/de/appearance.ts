/*
 * Labels the appearance setting in German, with following the system as a third choice beside
 * light and dark.
 */
import type { MessageTree } from '../messageTree'

export const appearance: MessageTree = {
  title: 'Darstellung',
  system: 'System',
  light: 'Hell',
  dark: 'Dunkel',
}
