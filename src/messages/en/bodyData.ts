/*
 * Supplies English headings for body values taken from a profile, grouped into composition and
 * measurements.
 */
import type { MessageTree } from '../messageTree'

export const bodyData = {
  retrieved: 'From your profile on',
  groups: {
    composition: 'Body composition',
    measurements: 'Body measurements',
  },
} satisfies MessageTree
