import type { MessageTree } from '../messageTree'

export const bodyLabs = {
  empty: 'No body or lab values yet. Connect a scale, or give your assistant your weight or a lab report.',
  history: 'Earlier values',
  noReference: 'No reference range',
  outsideRange: 'Outside the reference range',
  recent: 'Recent values',
  results: 'Lab results',
  weight: 'Weight',
} satisfies MessageTree
