/*
 * Checks which alert labAlert gives for a value, its unit and the person it belongs to. Each row
 * of the table is one call, and the people differ from a plain adult in one field or two, so that
 * a changed alert can be traced to that field. The rows cover the limits themselves, the special
 * limits of children, diabetes and pregnancy, and values whose unit is doubtful or impossible.
 */
import { expect, it } from 'vitest'
import type { LabAlert } from '@/contract/reads/labReference'
import { labAlert } from './criticalValues'
import type { ReferencePerson } from './referenceRanges'

const adult: ReferencePerson = { sex: null, age: 40, pregnancy: null }
/**
 * Below 16 the limits for children apply: sodium of 129 is critical here, where the low limit is
 * 130, and not for an adult, where it is 124.
 */
const child = { ...adult, age: 9 }
const pregnant = { ...adult, pregnancy: { trimester: 2 } }
/**
 * Raises the low limit of glucose from 3 to 3.99 mmol/l. 71 mg/dl is about 3.94 and alerts, 72 is
 * just under 4.00 and doesn't. It also sets the high limit back to 20, so a child with known
 * diabetes gets no alert at 12.
 */
const diabetic = { ...adult, hasDiabetes: true }
/**
 * Without an age the limits for adults apply.
 */
const unknownAge = { ...adult, age: null }

// Limits are inclusive, so potassium of exactly 2.9 alerts. What is possible is checked before
// them: hemoglobin of 142 g/dl is over 25 and only asks for the unit. Hemoglobin of 7.5 g/dl is
// critical, but 7.5 mmol/l would be about 12.1 g/dl, a usual value, so the alert doubts the unit
// too.
it.each<[string, number, string, ReferencePerson, LabAlert | undefined]>([
  // Royal College of Pathologists, G158; Mayo Clinic Laboratories and ARUP, critical values.
  ['serum_potassium', 6.8, 'mmol_l', adult, 'see_doctor_today'],
  ['serum_potassium', 2.9, 'mmol/L', unknownAge, 'see_doctor_today'],
  ['serum_potassium', 5.4, 'mmol_l', adult, undefined],
  ['serum_sodium', 112, 'mmol_l', adult, 'see_doctor_today'],
  ['serum_sodium', 129, 'mmol_l', child, 'see_doctor_today'],
  ['serum_sodium', 129, 'mmol_l', adult, undefined],
  ['hemoglobin', 60, 'g_l', adult, 'see_doctor_today'],
  ['hemoglobin', 12.1, 'g_dl', adult, undefined],
  ['platelets', 9, '10⁹/l', adult, 'see_doctor_today'],
  ['platelets', 9000, '/µl', adult, 'see_doctor_today'],
  ['platelets', 250, 'x10^3/µL', adult, undefined],
  ['platelets', 9, '/nl', adult, 'see_doctor_today'],
  ['fasting_glucose', 25, 'mmol_l', adult, 'see_doctor_today'],
  ['blood_glucose', 380, 'mg_dl', adult, 'see_doctor_today'],
  ['blood_glucose', 210, 'mg_dl', adult, undefined],
  ['blood_glucose', 210, 'mg_dl', child, 'see_doctor_today'],
  // International Hypoglycaemia Study Group.
  ['blood_glucose', 54, 'mg_dl', adult, 'low_sugar'],
  ['blood_glucose', 71, 'mg_dl', adult, undefined],
  ['interstitial_glucose', 71, 'mg_dl', diabetic, 'low_sugar'],
  ['blood_glucose', 72, 'mg_dl', diabetic, undefined],
  ['blood_glucose', 12, 'mmol_l', { ...diabetic, age: 9 }, undefined],
  // National Institute for Health and Care Excellence, NG136 and NG133.
  ['systolic_blood_pressure', 180, 'mm_hg', adult, 'see_doctor_today'],
  ['systolic_blood_pressure', 165, 'mm_hg', adult, undefined],
  ['systolic_blood_pressure', 140, 'mm_hg', pregnant, 'pressure_in_pregnancy'],
  ['diastolic_blood_pressure', 110, 'mm_hg', pregnant, 'hospital_now'],
  ['diastolic_blood_pressure', 92, 'mm_hg', { ...adult, gaveBirth: true }, 'pressure_in_pregnancy'],
  ['platelets', 85, '10⁹/l', pregnant, 'see_doctor_in_pregnancy'],
  ['diastolic_blood_pressure', 125, 'mm_hg', child, undefined],

  // Dangerous as it stands, and usual in another unit.
  ['hemoglobin', 7.5, 'g_dl', adult, 'see_doctor_and_check_unit'],
  ['hemoglobin', 7.5, 'g_dl', pregnant, 'see_doctor_in_pregnancy_and_check_unit'],
  ['hemoglobin', 7.5, 'mmol_l', adult, undefined],
  ['hemoglobin', 14, 'mmol_l', adult, 'see_doctor_and_check_unit'],
  ['blood_glucose', 50, 'mmol_l', adult, 'see_doctor_and_check_unit'],
  ['triglycerides', 45, 'mmol_l', adult, 'see_doctor_and_check_unit'],
  ['phosphate', 3.4, 'mmol_l', adult, 'see_doctor_and_check_unit'],
  ['serum_calcium', 1.2, 'mmol_l', adult, 'see_doctor_and_check_unit'],
  ['morning_cortisol', 12, 'nmol_l', adult, 'see_doctor_and_check_unit'],
  ['high_sensitivity_troponin_t', 6, 'ng_ml', adult, 'see_doctor_and_check_unit'],
  // In no unit are these usual ones.
  ['hemoglobin', 72, 'g_l', adult, 'see_doctor_today'],
  ['hemoglobin', 4.5, 'mmol_l', adult, 'see_doctor_today'],
  ['morning_cortisol', 3, 'nmol_l', adult, 'see_doctor_today'],

  // Nobody has it.
  ['hemoglobin', 142, 'g_dl', adult, 'check_unit'],
  ['triglycerides', 90, 'mmol_l', adult, 'check_unit'],
  ['fasting_glucose', 92, 'mmol_l', adult, 'check_unit'],
  ['creatinine', 0.9, 'µmol/l', adult, 'check_unit'],
  ['hba1c', 38, 'percent', adult, 'check_unit'],
  ['hba1c', 5.4, 'mmol_mol', adult, 'check_unit'],
  ['hba1c', 12, 'mmol_mol', adult, 'check_unit'],
  ['hba1c', 64, 'mmol_mol', adult, undefined],
  ['systolic_blood_pressure', 16, 'mm_hg', adult, 'check_unit'],

  ['serum_potassium', 6.8, 'drops', adult, undefined],
  ['ferritin', 4, 'ug_l', adult, undefined],
])('%s of %s %s, for %j: %s', (metric, value, unit, person, alert) => {
  // The row has the value before the unit so that the title reads well, while labAlert takes the
  // unit first. An unknown unit, a metric without limits and a harmless value all give undefined.
  expect(labAlert(metric, unit, value, person)).toBe(alert)
})
