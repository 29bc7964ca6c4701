/*
 * Supplies the English wording for body and lab values: headings, the notes on reference ranges,
 * and the advice shown for values that need action. An urgent value has a short label in `alert`
 * and the full instruction in `alertStep`, joined by the same key. `basis` says which group of
 * people a range applies to, or why there is none.
 */
import type { MessageTree } from '../messageTree'

/**
 * `alert` and `alertStep` hold the same eight keys, so a new alert needs an entry in both.
 * Variants that share a label still differ in their step: `see_doctor_today` makes an exception if
 * a doctor already knows of the value, while `see_doctor_in_pregnancy` does not. The sugar limit
 * is given in two units that must agree: 4 mmol/L times 18 is 72 mg/dL. In `basis`, most entries
 * are lower-case fragments naming a group, but `changed_by_pregnancy`, `minor` and `unknown_sex`
 * are full statements that no range applies.
 */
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
    hospital_now: 'Go to hospital now',
    low_sugar: 'Low: take sugar now',
    pressure_in_pregnancy: 'Call your midwife or doctor today',
    see_doctor_and_check_unit: 'See a doctor today, and check the unit',
    see_doctor_in_pregnancy: 'See a doctor today',
    see_doctor_in_pregnancy_and_check_unit: 'See a doctor today, and check the unit',
    see_doctor_today: 'See a doctor today',
  },
  alertStep: {
    check_unit:
      'This value is very unusual, so check the number and the unit first. If both are right, see a doctor today, and call the emergency number if you feel unwell.',
    hospital_now:
      'Go to your maternity hospital now, even if you feel well. Call the emergency number if you have a severe headache, flickering or blurred sight, or pain below the ribs.',
    low_sugar:
      'Take 15 to 20 g of fast sugar now: a glass of juice or glucose tablets, no diet drink. Measure again after 15 minutes, and repeat as long as it is below 4 mmol/L (72 mg/dL). Then eat something. Whoever can’t swallow or isn’t awake gets nothing by mouth: call the emergency number.',
    pressure_in_pregnancy:
      'Call your midwife or doctor today. Go to hospital at once if you have a severe headache, flickering or blurred sight, pain below the ribs, sudden swelling or have to vomit.',
    see_doctor_and_check_unit:
      'See a doctor today about this value, unless one knows of it already. If you feel unwell, call the emergency number. Check the unit, too: in another one, the same number may be fine.',
    see_doctor_in_pregnancy:
      'See a doctor today, even if one knows of it already. If you feel unwell, call the emergency number.',
    see_doctor_in_pregnancy_and_check_unit:
      'See a doctor today, even if one knows of it already. If you feel unwell, call the emergency number. Check the unit, too: in another one, the same number may be fine.',
    see_doctor_today:
      'See a doctor today about this value, unless one knows of it already. If you feel unwell, call the emergency number.',
  },
  basis: {
    adults: 'adults',
    boys_from_15: 'boys from 15 years',
    changed_by_pregnancy: 'No reference range: pregnancy changes this value',
    diabetes: 'with diabetes',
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
