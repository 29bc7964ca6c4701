import type { MessageTree } from '../messageTree'

export const bodyData: MessageTree = {
  retrieved: 'From your profile',
  groups: {
    composition: 'Body composition',
    measurements: 'Body measurements',
  },
}
