/*
 * Labels body data in German by group; `retrieved` ends in the preposition "vom", so a date must
 * follow it.
 */
import type { MessageTree } from '../messageTree'

export const bodyData: MessageTree = {
  retrieved: 'Aus deinem Profil vom',
  groups: {
    composition: 'Körperzusammensetzung',
    measurements: 'Körpermaße',
  },
}
