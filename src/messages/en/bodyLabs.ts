import type { MessageTree } from '../messageTree'

export const bodyLabs = {
  empty: 'No body or lab values yet. Connect a scale, or give your assistant your weight or a lab report.',
  history: 'Earlier values',
  missingRanges:
    'Where a reference range is missing here, your lab report or your doctor’s practice has the right one.',
  noReference: 'No reference range',
  outsideInPregnancy:
    'Call your doctor’s practice or your midwife about this value in the next few days, and right away if you feel unwell.',
  outsideNextStep:
    'Talk to your doctor about this value, and right away if you feel unwell. The range on your lab report comes first.',
  outsideRange: 'Outside the reference range',
  recent: 'Recent values',
  results: 'Lab results',
  weight: 'Weight',
  basis: {
    adults: 'adults',
    changed_by_pregnancy: 'No reference range: pregnancy changes this value',
    men: 'men',
    minor: 'No reference range: under 18 it depends on age',
    pregnancy: 'pregnancy',
    second_trimester: 'pregnancy, 2nd trimester',
    unknown_sex: 'No reference range: it differs between women and men, and your profile names neither',
    women: 'women',
  },
} satisfies MessageTree
