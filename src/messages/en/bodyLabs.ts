import type { MessageTree } from '../messageTree'

export const bodyLabs = {
  empty: 'No body or lab values yet. Record your weight or add a lab report.',
  history: 'Earlier values',
  noReference: 'No reference range',
  outsideRange: 'Outside the reference range',
  recent: 'Recent values',
  results: 'Lab results',
  weight: 'Weight',
} satisfies MessageTree
