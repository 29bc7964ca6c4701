import type { LabReferenceBasis } from '@/contract/reads/labReference'
import { SexAtBirth } from '@/contract/records/profileFacts'
import type { Pregnancy } from '../nutrition/referenceIntakes'
import { isMinor } from '../profile/personBasics'
import { labUnit } from './labUnits'

type Range = readonly [low: number | null, high: number | null]

/** For each group that has a range of its own. */
type Ranges = Readonly<Partial<Record<LabReferenceBasis, Range>>>

/** In the first unit of `labUnits`. Pregnancy shifts many values: one without a range for it has none then. */
const references: Readonly<Record<string, Ranges>> = {
  ferritin: { women: [15, 150], men: [30, 400], pregnancy: [30, 150] },
  hemoglobin: {
    women: [12, 16],
    men: [13.5, 17.5],
    pregnancy: [11, 16],
    second_trimester: [10.5, 16],
    // World Health Organization, Guideline on haemoglobin cutoffs to define anaemia, 2024.
    from_5_to_11: [11.5, null],
    from_12_to_17: [12, null],
    boys_from_15: [13, null],
  },
  transferrin_saturation: { adults: [16, 45] },
  vitamin_d_25oh: { adults: [50, 125], pregnancy: [50, 125] },
  serum_vitamin_b12: { adults: [150, 650] },
  total_cholesterol: { adults: [null, 5.2] },
  ldl_cholesterol: { adults: [null, 3] },
  hdl_cholesterol: { women: [1.2, null], men: [1, null] },
  triglycerides: { adults: [null, 1.7] },
  // Diabetes in pregnancy begins at 5.1 mmol/l or 92 mg/dl. This prints as the last value below, in both units. With
  // diabetes: National Institute for Health and Care Excellence, NG17, before meals.
  fasting_glucose: { adults: [3.9, 5.6], diabetes: [4, 7], pregnancy: [3.33, 5.04] },
  // Prediabetes begins at 5.7 % or 39 mmol/mol. With diabetes: German guideline on type 1 diabetes, AWMF 057-013, 2023.
  hba1c: { adults: [null, 5.6], diabetes: [null, 7.5] },
  tsh: { adults: [0.4, 4] },
  high_sensitivity_crp: { adults: [null, 3] },
  systolic_blood_pressure: { adults: [90, 135], pregnancy: [90, 135] },
  diastolic_blood_pressure: { adults: [60, 85], pregnancy: [60, 85] },
}

/** The person on the day of the reading. */
export interface ReferencePerson {
  readonly sex: string | null
  readonly age: number | null
  readonly pregnancy: Pregnancy | null
  /** Within six weeks. */
  readonly gaveBirth?: boolean
  readonly hasDiabetes?: boolean
}

/** The person's groups, the narrowest first, and why none of them may have a range. */
function groupsOf({ sex, age, pregnancy, hasDiabetes }: ReferencePerson): [LabReferenceBasis[], LabReferenceBasis] {
  if (pregnancy) {
    return [pregnancy.trimester === 2 ? ['second_trimester', 'pregnancy'] : ['pregnancy'], 'changed_by_pregnancy']
  }
  if (age !== null && isMinor({ age })) {
    if (age < 12) return [age < 5 ? [] : ['from_5_to_11'], 'minor']
    return [age >= 15 && sex === SexAtBirth.Male ? ['boys_from_15'] : ['from_12_to_17'], 'minor']
  }
  const groups: LabReferenceBasis[] = hasDiabetes ? ['diabetes'] : []
  if (sex === SexAtBirth.Female) groups.push('women')
  if (sex === SexAtBirth.Male) groups.push('men')
  return [[...groups, 'adults'], 'unknown_sex']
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
  const ranges = Object.hasOwn(references, metricCode) ? references[metricCode] : undefined
  const inUnit = labUnit(metricCode, unit)?.fromFirst
  if (!ranges || !inUnit) return { range: [null, null], basis: null }
  const [groups, reason] = groupsOf(person)
  const basis = groups.find((group) => ranges[group]) ?? reason
  const [low = null, high = null] = ranges[basis] ?? []
  const shown = (bound: number | null) => bound && printed(inUnit(bound))
  return { range: [shown(low), shown(high)], basis }
}
