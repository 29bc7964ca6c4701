import type { MessageTree } from '../messageTree'

export const bodyLabs = {
  empty: 'No body or lab values yet. Connect a scale, or give your assistant your weight or a lab report.',
  history: 'Earlier values',
  missingRanges:
    'Where a reference range is missing here, your lab report or your doctor’s practice has the right one.',
  noReference: 'No reference range',
  outsideInPregnancy:
    'Call your doctor’s practice or your midwife about values outside their range in the next few days, and right away if you feel unwell.',
  outsideNextStep:
    'Talk to your doctor about values outside their range, and right away if you feel unwell. The range on your lab report comes first.',
  outsideRange: 'Outside the reference range',
  recent: 'Recent values',
  results: 'Lab results',
  weight: 'Weight',
  alert: {
    check_unit: 'Check the unit',
    see_doctor_today: 'See a doctor today',
  },
  alertStep: {
    check_unit:
      'This value is very unusual, so check the number and the unit first. If both are right, see a doctor today, and call the emergency number if you feel unwell.',
    see_doctor_today:
      'See a doctor today about this value, unless one knows of it already. If you feel unwell, call the emergency number.',
  },
  basis: {
    adults: 'adults',
    boys_from_15: 'boys from 15 years',
    changed_by_pregnancy: 'No reference range: pregnancy changes this value',
    from_12_to_17: '12 to 17 years',
    from_5_to_11: '5 to 11 years',
    men: 'men',
    minor: 'No reference range: under 18 it depends on age',
    pregnancy: 'pregnancy',
    second_trimester: 'pregnancy, 2nd trimester',
    unknown_sex: 'No reference range: it differs between women and men, and your profile names neither',
    women: 'women',
  },
} satisfies MessageTree
