import { SexAtBirth } from '@/contract/records/profileFacts'

type Range = readonly [low: number | null, high: number | null]

interface Reference {
  /** In the first of the units. */
  readonly range: Range | Readonly<Record<'female' | 'male', Range>>
  /** What one of the first unit is in each. */
  readonly units: Readonly<Record<string, number>>
}

const cholesterolUnits = { mmol_l: 1, mg_dl: 38.67 }

/** The usual range of laboratory values in adults. */
const references: Readonly<Record<string, Reference>> = {
  ferritin: { range: { female: [15, 150], male: [30, 400] }, units: { ug_l: 1, ng_ml: 1 } },
  hemoglobin: { range: { female: [12, 16], male: [13.5, 17.5] }, units: { g_dl: 1, g_l: 10 } },
  transferrin_saturation: { range: [16, 45], units: { percent: 1 } },
  vitamin_d_25oh: { range: [50, 125], units: { nmol_l: 1, ng_ml: 0.4, ug_l: 0.4 } },
  serum_vitamin_b12: { range: [150, 650], units: { pmol_l: 1, pg_ml: 1.355 } },
  total_cholesterol: { range: [null, 5.2], units: cholesterolUnits },
  ldl_cholesterol: { range: [null, 3], units: cholesterolUnits },
  hdl_cholesterol: { range: { female: [1.2, null], male: [1, null] }, units: cholesterolUnits },
  triglycerides: { range: [null, 1.7], units: { mmol_l: 1, mg_dl: 88.57 } },
  fasting_glucose: { range: [3.9, 5.6], units: { mmol_l: 1, mg_dl: 18.02 } },
  hba1c: { range: [null, 5.7], units: { percent: 1 } },
  tsh: { range: [0.4, 4], units: { miu_l: 1 } },
  high_sensitivity_crp: { range: [null, 3], units: { mg_l: 1, mg_dl: 0.1 } },
  systolic_blood_pressure: { range: [90, 135], units: { mm_hg: 1 } },
  diastolic_blood_pressure: { range: [60, 85], units: { mm_hg: 1 } },
}

function rangeFor({ range }: Reference, sex: string | null): Range | undefined {
  if (!('female' in range)) return range
  return sex === SexAtBirth.Female || sex === SexAtBirth.Male ? range[sex] : undefined
}

/** As a laboratory would print it. */
const printed = (value: number) => (value >= 20 ? Math.round(value) : Number(value.toPrecision(3)))

/** In the unit of the result. There is none in a unit that is not listed, or where it depends on an unknown sex. */
export function referenceRange(metricCode: string, unit: string, sex: string | null): Range {
  const reference = Object.hasOwn(references, metricCode) ? references[metricCode] : undefined
  const factor = reference?.units[unit]
  if (!reference || typeof factor !== 'number') return [null, null]
  const [low = null, high = null] = rangeFor(reference, sex) ?? []
  return [low && printed(low * factor), high && printed(high * factor)]
}
