import { expect, it } from 'vitest'
import { referenceRange } from './referenceRanges'

it.each([
  ['hemoglobin', 'g_dl', 'female', [12, 16]],
  ['hemoglobin', 'g_dl', 'male', [13.5, 17.5]],
  ['hemoglobin', 'g_l', 'male', [135, 175]],
  ['hemoglobin', 'g_dl', null, [null, null]],
  ['ferritin', 'ng_ml', 'male', [30, 400]],
  ['ferritin', 'ug_l', 'intersex', [null, null]],
  ['hdl_cholesterol', 'mmol_l', 'male', [1, null]],
  ['hdl_cholesterol', 'mg_dl', 'female', [46, null]],
  ['ldl_cholesterol', 'mg_dl', null, [null, 116]],
  ['triglycerides', 'mg_dl', null, [null, 151]],
  ['fasting_glucose', 'mg_dl', null, [70, 101]],
  ['high_sensitivity_crp', 'mg_dl', null, [null, 0.3]],
  ['vitamin_d_25oh', 'ng_ml', null, [20, 50]],
  ['tsh', 'mg_dl', 'female', [null, null]],
])('%s in %s, for the sex %s, is usual within %j', (metric, unit, sex, range) => {
  expect(referenceRange(metric, unit, sex)).toEqual(range)
})
