/** The usual range of laboratory values in adults; a report in another unit is shown without one. */
export const referenceRanges: Readonly<
  Record<string, { readonly unit: string; readonly low: number | null; readonly high: number | null }>
> = {
  ferritin: { unit: 'ug_l', low: 15, high: 150 },
  hemoglobin: { unit: 'g_dl', low: 12, high: 16 },
  transferrin_saturation: { unit: 'percent', low: 16, high: 45 },
  vitamin_d_25oh: { unit: 'nmol_l', low: 50, high: 125 },
  serum_vitamin_b12: { unit: 'pmol_l', low: 150, high: 650 },
  total_cholesterol: { unit: 'mmol_l', low: null, high: 5.2 },
  ldl_cholesterol: { unit: 'mmol_l', low: null, high: 3 },
  hdl_cholesterol: { unit: 'mmol_l', low: 1.2, high: null },
  triglycerides: { unit: 'mmol_l', low: null, high: 1.7 },
  fasting_glucose: { unit: 'mmol_l', low: 3.9, high: 5.6 },
  hba1c: { unit: 'percent', low: null, high: 5.7 },
  tsh: { unit: 'miu_l', low: 0.4, high: 4 },
  high_sensitivity_crp: { unit: 'mg_l', low: null, high: 3 },
  systolic_blood_pressure: { unit: 'mm_hg', low: 90, high: 135 },
  diastolic_blood_pressure: { unit: 'mm_hg', low: 60, high: 85 },
}
