/*
 * Checks `referenceRange` with a table: a row names a metric, a unit and a person, then the bounds
 * and the basis expected for them. The small builders above the table make the persons, so that a
 * row shows only what matters to it.
 */
import { expect, it } from 'vitest'
import { referenceRange, type ReferencePerson } from './referenceRanges'

/**
 * Whatever a row leaves out is unknown, and neither a birth nor diabetes is set.
 */
const person = (more: Partial<ReferencePerson> = {}): ReferencePerson => ({
  sex: null,
  age: null,
  pregnancy: null,
  ...more,
})
const [woman, man, unknown] = [person({ sex: 'female' }), person({ sex: 'male' }), person()]
const boy = (age: number) => person({ sex: 'male', age })
const girl = person({ sex: 'female', age: 15 })
/**
 * A null trimester still means pregnant, only without the range of the second trimester; a null
 * `pregnancy` means not pregnant.
 */
const pregnant = (trimester: number | null) => person({ sex: 'female', pregnancy: { trimester } })

it.each<[string, string, ReferencePerson, (number | null)[], string | null]>([
  ['hemoglobin', 'g_dl', woman, [12, 16], 'women'],
  ['hemoglobin', 'g_dl', man, [13.5, 17.5], 'men'],
  ['hemoglobin', 'g_l', man, [135, 175], 'men'],
  ['hemoglobin', 'g_dl', unknown, [null, null], 'unknown_sex'],
  ['ferritin', 'ng_ml', man, [30, 400], 'men'],
  ['ferritin', 'ug_l', person({ sex: 'intersex' }), [null, null], 'unknown_sex'],
  ['hdl_cholesterol', 'mmol_l', man, [1, null], 'men'],
  ['hdl_cholesterol', 'mg_dl', woman, [46, null], 'women'],
  ['ldl_cholesterol', 'mg_dl', unknown, [null, 116], 'adults'],
  ['triglycerides', 'mg_dl', unknown, [null, 151], 'adults'],
  ['fasting_glucose', 'mg_dl', woman, [70, 101], 'adults'],
  ['high_sensitivity_crp', 'mg_dl', unknown, [null, 0.3], 'adults'],
  ['vitamin_d_25oh', 'ng_ml', unknown, [20, 50], 'adults'],
  ['hba1c', 'percent', woman, [null, 5.6], 'adults'],
  // The usual values end below 39 mmol/mol (IFCC).
  ['hba1c', 'mmol_mol', woman, [null, 38], 'adults'],
  ['tsh', 'mg_dl', woman, [null, null], null],
  ['zinc', 'ug_l', girl, [null, null], null],

  ['hemoglobin', 'g_dl', pregnant(1), [11, 16], 'pregnancy'],
  ['hemoglobin', 'g_dl', pregnant(2), [10.5, 16], 'second_trimester'],
  ['hemoglobin', 'g_l', pregnant(3), [110, 160], 'pregnancy'],
  ['hemoglobin', 'g_dl', pregnant(null), [11, 16], 'pregnancy'],
  // 5.1 mmol/l and 92 mg/dl are already too high.
  ['fasting_glucose', 'mmol_l', pregnant(2), [3.3, 5], 'pregnancy'],
  ['fasting_glucose', 'mg_dl', pregnant(null), [60, 91], 'pregnancy'],
  ['tsh', 'miu_l', pregnant(1), [null, null], 'changed_by_pregnancy'],
  // World Health Organization, haemoglobin cutoffs, 2024.
  ['hemoglobin', 'g_dl', girl, [12, null], 'from_12_to_17'],
  ['hemoglobin', 'g_dl', boy(16), [13, null], 'boys_from_15'],
  ['hemoglobin', 'g_l', boy(8), [115, null], 'from_5_to_11'],
  ['hemoglobin', 'g_dl', boy(3), [null, null], 'minor'],
  ['fasting_glucose', 'mmol_l', girl, [null, null], 'minor'],
  ['hemoglobin', 'g_dl', { ...pregnant(2), age: 17 }, [10.5, 16], 'second_trimester'],
])('%s in %s, for %j, is usual within %j (%s)', (metric, unit, whose, range, basis) => {
  // The basis is compared too, so the right numbers from the wrong group still fail.
  expect(referenceRange(metric, unit, whose)).toEqual({ range, basis })
})
