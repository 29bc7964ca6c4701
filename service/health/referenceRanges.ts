import type { LabReferenceBasis } from '@/contract/reads/labReference'
import { SexAtBirth } from '@/contract/records/profileFacts'
import type { Pregnancy } from '../nutrition/referenceIntakes'

type Range = readonly [low: number | null, high: number | null]

interface Reference {
  /** In the first of the units, for each group that has a range of its own. */
  readonly ranges: Readonly<Partial<Record<LabReferenceBasis, Range>>>
  /** What one of the first unit is in each. */
  readonly units: Readonly<Record<string, number>>
}

const cholesterolUnits = { mmol_l: 1, mg_dl: 38.67 }

/** Pregnancy shifts many values: one without a range for it has none then. */
const references: Readonly<Record<string, Reference>> = {
  ferritin: {
    ranges: { women: [15, 150], men: [30, 400], pregnancy: [30, 150] },
    units: { ug_l: 1, ng_ml: 1 },
  },
  hemoglobin: {
    ranges: { women: [12, 16], men: [13.5, 17.5], pregnancy: [11, 16], second_trimester: [10.5, 16] },
    units: { g_dl: 1, g_l: 10 },
  },
  transferrin_saturation: { ranges: { adults: [16, 45] }, units: { percent: 1 } },
  vitamin_d_25oh: {
    ranges: { adults: [50, 125], pregnancy: [50, 125] },
    units: { nmol_l: 1, ng_ml: 0.4, ug_l: 0.4 },
  },
  serum_vitamin_b12: { ranges: { adults: [150, 650] }, units: { pmol_l: 1, pg_ml: 1.355 } },
  total_cholesterol: { ranges: { adults: [null, 5.2] }, units: cholesterolUnits },
  ldl_cholesterol: { ranges: { adults: [null, 3] }, units: cholesterolUnits },
  hdl_cholesterol: { ranges: { women: [1.2, null], men: [1, null] }, units: cholesterolUnits },
  triglycerides: { ranges: { adults: [null, 1.7] }, units: { mmol_l: 1, mg_dl: 88.57 } },
  fasting_glucose: {
    // Diabetes in pregnancy begins at 5.1 mmol/l or 92 mg/dl. This prints as the last value below, in both units.
    ranges: { adults: [3.9, 5.6], pregnancy: [3.33, 5.04] },
    units: { mmol_l: 1, mg_dl: 18.02 },
  },
  hba1c: { ranges: { adults: [null, 5.7] }, units: { percent: 1 } },
  tsh: { ranges: { adults: [0.4, 4] }, units: { miu_l: 1 } },
  high_sensitivity_crp: { ranges: { adults: [null, 3] }, units: { mg_l: 1, mg_dl: 0.1 } },
  systolic_blood_pressure: { ranges: { adults: [90, 135], pregnancy: [90, 135] }, units: { mm_hg: 1 } },
  diastolic_blood_pressure: { ranges: { adults: [60, 85], pregnancy: [60, 85] }, units: { mm_hg: 1 } },
}

/** The person on the day of the reading. */
export interface ReferencePerson {
  readonly sex: string | null
  readonly isMinor: boolean
  readonly pregnancy: Pregnancy | null
}

/** The person's groups, the narrowest first, and why none of them may have a range. */
function groupsOf({ sex, isMinor, pregnancy }: ReferencePerson): [LabReferenceBasis[], LabReferenceBasis] {
  if (pregnancy) {
    return [pregnancy.trimester === 2 ? ['second_trimester', 'pregnancy'] : ['pregnancy'], 'changed_by_pregnancy']
  }
  if (isMinor) return [[], 'minor']
  if (sex === SexAtBirth.Female) return [['women', 'adults'], 'unknown_sex']
  return [sex === SexAtBirth.Male ? ['men', 'adults'] : ['adults'], 'unknown_sex']
}

/** As a laboratory would print it. */
const printed = (value: number) => (value >= 20 ? Math.round(value) : Number(value.toFixed(1)))

export interface LabReference {
  readonly range: Range
  /** Whose range it is, or why there is none. Null where nobody has one. */
  readonly basis: LabReferenceBasis | null
}

/** In the unit of the result. There is none for a metric or in a unit that is not listed. */
export function referenceRange(metricCode: string, unit: string, person: ReferencePerson): LabReference {
  const reference = Object.hasOwn(references, metricCode) ? references[metricCode] : undefined
  const factor = reference?.units[unit]
  if (!reference || typeof factor !== 'number') return { range: [null, null], basis: null }
  const [groups, reason] = groupsOf(person)
  const basis = groups.find((group) => reference.ranges[group]) ?? reason
  const [low = null, high = null] = reference.ranges[basis] ?? []
  return { range: [low && printed(low * factor), high && printed(high * factor)], basis }
}
