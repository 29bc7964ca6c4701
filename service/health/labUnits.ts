/** What one of the first unit is in another; with an offset, where both scales don't begin at the same point. */
type Conversion = number | { readonly factor: number; readonly offset: number }
type Units = Readonly<Record<string, Conversion>>

const cholesterol: Units = { mmol_l: 1, mg_dl: 38.67 }
const glucose: Units = { mmol_l: 1, mg_dl: 18.02 }
const enzyme: Units = { u_l: 1, iu_l: 1, ukat_l: 1 / 60 }
const pressure: Units = { mm_hg: 1, mmhg: 1, kpa: 0.1333 }
const reactiveProtein: Units = { mg_l: 1, mg_dl: 0.1 }
const electrolyte = (milligramsInDecilitre: number): Units => ({
  mmol_l: 1,
  meq_l: 1,
  mval_l: 1,
  mg_dl: milligramsInDecilitre,
})
/** Laboratories write a thousand million in a litre in many ways. */
const cells: Units = {
  '10_9_l': 1,
  '109_l': 1,
  '10e9_l': 1,
  g_l: 1,
  gpt_l: 1,
  '103_ul': 1,
  '10e3_ul': 1,
  k_ul: 1,
  tsd_ul: 1,
  _nl: 1,
  _ul: 1000,
  per_ul: 1000,
}

const unitsOf: Readonly<Record<string, Units>> = {
  hemoglobin: { g_dl: 1, g_l: 10, mmol_l: 0.6206 },
  hematocrit: { percent: 1, '%': 1, l_l: 0.01 },
  platelets: cells,
  white_blood_cells: cells,
  neutrophils: cells,
  lymphocytes: cells,
  ferritin: { ug_l: 1, ng_ml: 1 },
  transferrin_saturation: { percent: 1, '%': 1 },
  vitamin_d_25oh: { nmol_l: 1, ng_ml: 0.4, ug_l: 0.4 },
  serum_vitamin_b12: { pmol_l: 1, pg_ml: 1.355, ng_l: 1.355 },
  serum_potassium: electrolyte(3.91),
  serum_sodium: electrolyte(2.3),
  serum_chloride: electrolyte(3.55),
  bicarbonate: { mmol_l: 1, meq_l: 1 },
  serum_calcium: { mmol_l: 1, mg_dl: 4.01, meq_l: 2 },
  serum_magnesium: { mmol_l: 1, mg_dl: 2.43, meq_l: 2 },
  phosphate: { mmol_l: 1, mg_dl: 3.1 },
  creatinine: { umol_l: 1, mg_dl: 1 / 88.4 },
  blood_urea_nitrogen: { mmol_l: 1, mg_dl: 2.8 },
  fasting_glucose: glucose,
  blood_glucose: glucose,
  interstitial_glucose: glucose,
  // IFCC and NGSP, the master equation.
  hba1c: { percent: 1, '%': 1, mmol_mol: { factor: 10.93, offset: -23.5 } },
  total_bilirubin: { umol_l: 1, mg_dl: 1 / 17.1 },
  alanine_aminotransferase: enzyme,
  aspartate_aminotransferase: enzyme,
  creatine_kinase: enzyme,
  c_reactive_protein: reactiveProtein,
  high_sensitivity_crp: reactiveProtein,
  total_cholesterol: cholesterol,
  ldl_cholesterol: cholesterol,
  hdl_cholesterol: cholesterol,
  triglycerides: { mmol_l: 1, mg_dl: 88.57 },
  high_sensitivity_troponin_t: { ng_l: 1, pg_ml: 1, ng_ml: 0.001, ug_l: 0.001 },
  activated_partial_thromboplastin_time: { s: 1, sec: 1 },
  prothrombin_time: { s: 1, sec: 1 },
  fibrinogen: { g_l: 1, mg_dl: 100 },
  serum_iron: { umol_l: 1, ug_dl: 1 / 0.179 },
  morning_cortisol: { nmol_l: 1, ug_dl: 1 / 27.6 },
  tsh: { miu_l: 1, mu_l: 1, uiu_ml: 1 },
  systolic_blood_pressure: pressure,
  diastolic_blood_pressure: pressure,
}

/** As a report may write it: "µmol/L", "10⁹/l", "x10^3/µL". */
const unitCode = (unit: string) =>
  unit
    .normalize('NFKC')
    .toLowerCase()
    .replaceAll('μ', 'u')
    .replaceAll('/', '_')
    .replaceAll(/[\s^*×·]|^x(?=10)/g, '')

/** To the first unit of the metric and back; none for a unit that isn't listed. */
export function labUnit(metricCode: string, unit: string) {
  const units = Object.hasOwn(unitsOf, metricCode) ? unitsOf[metricCode] : undefined
  const code = unitCode(unit)
  const conversion = units && Object.hasOwn(units, code) ? units[code] : undefined
  if (conversion === undefined) return undefined
  const { factor, offset } = typeof conversion === 'number' ? { factor: conversion, offset: 0 } : conversion
  return {
    // Without the last digits, which a conversion leaves beside a limit.
    toFirst: (value: number) => Number(((value - offset) / factor).toPrecision(6)),
    fromFirst: (value: number) => value * factor + offset,
  }
}

/** The number as if it had each unit of a listed metric, in the first one. */
export const readInEachUnit = (metricCode: string, reported: number): number[] =>
  Object.keys(unitsOf[metricCode] ?? {}).flatMap((unit) => labUnit(metricCode, unit)?.toFirst(reported) ?? [])
