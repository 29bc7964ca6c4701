import { LabAlert } from '@/contract/reads/labReference'
import { labUnit, readInEachUnit } from './labUnits'
import type { ReferencePerson } from './referenceRanges'

type Span = readonly [least: number, most: number]

interface Limits {
  /** From here on down, and from here on up, a doctor has to see it on the same day. */
  readonly low?: number
  readonly high?: number
}

interface CriticalValues extends Limits {
  readonly child?: Limits
  readonly diabetes?: Limits
  /** Also of the first weeks after the birth. */
  readonly pregnancy?: Limits & {
    /** From here on up it can't wait for a call. */
    readonly hospital?: number
  }
  /** Nobody who can read this has less or more. */
  readonly possible?: Span
  /** What many have. A critical value whose number is one of these in another unit may have the wrong one. */
  readonly usual?: Span
  /** Numbers that are usual for what is easily taken for this and has no conversion, such as a share in percent. */
  readonly usualOtherwise?: Span
}

const none = { low: Number.NEGATIVE_INFINITY, high: Number.POSITIVE_INFINITY }
const most = (value: number): CriticalValues => ({ possible: [0, value] })

/**
 * A low one begins below 4 for whoever takes insulin: International Hypoglycaemia Study Group. A child's high one tells
 * of a new diabetes, not of a known one. Low ones are among the usual, since 50 mg/dl with the wrong unit looks like a
 * high one.
 */
const glucose: CriticalValues = {
  low: 3,
  high: 20,
  child: { high: 11.1 },
  diabetes: { low: 3.99, high: 20 },
  possible: [0.5, 70],
  usual: [2, 8],
}

/**
 * In the first unit of `labUnits`; where the publications differ, the more cautious value. They are the Royal College of
 * Pathologists, G158 (2026), the critical values of Mayo Clinic Laboratories (2026) and ARUP (2019), the telephone
 * limits of NHS laboratories, and for blood pressure NICE NG136 and NG133. What is possible follows the cleaning ranges
 * of the MIMIC-III benchmark, and is less where those hold the usual numbers of another unit.
 */
const criticalValues: Readonly<Record<string, CriticalValues>> = {
  hemoglobin: { low: 7.9, high: 19, possible: [2, 25], usual: [11, 17.5] },
  hematocrit: { low: 20, high: 60, possible: [1, 75] },
  platelets: { low: 49, high: 1000, pregnancy: { low: 99 }, possible: [0, 5000], usual: [150, 400] },
  white_blood_cells: { low: 2, high: 30, possible: [0, 1000], usual: [4, 11] },
  neutrophils: { low: 0.9, high: 30, possible: [0, 1000], usual: [1.5, 8], usualOtherwise: [30, 90] },
  lymphocytes: { high: 20, possible: [0, 1000], usual: [1, 4.5], usualOtherwise: [20, 60] },

  serum_potassium: { low: 2.9, high: 6, possible: [1, 12], usual: [3.5, 5] },
  serum_sodium: { low: 124, high: 155, child: { low: 130 }, possible: [80, 225] },
  serum_chloride: { low: 80, high: 120, possible: [50, 175] },
  bicarbonate: { low: 10, high: 40, possible: [0, 60] },
  // Otherwise: the ionised part of it.
  serum_calcium: { low: 1.8, high: 3, possible: [0.5, 5], usual: [2.1, 2.6], usualOtherwise: [1, 1.4] },
  serum_magnesium: { low: 0.4, high: 2, possible: [0, 8], usual: [0.7, 1.1] },
  phosphate: { low: 0.3, high: 2.9, possible: [0, 6.5], usual: [0.8, 1.5] },
  serum_iron: { high: 50, child: { high: 30 }, possible: [0, 90], usual: [5, 30] },

  creatinine: { high: 300, child: { high: 200 }, possible: [9, 5300], usual: [45, 110] },
  // Otherwise: the whole urea, in mg/dl.
  blood_urea_nitrogen: { high: 30, child: { high: 10 }, possible: [0, 90], usual: [2.5, 8], usualOtherwise: [15, 50] },
  total_bilirubin: { high: 225, possible: [2, 1030], usual: [3, 21] },
  alanine_aminotransferase: { high: 525, pregnancy: { high: 71 }, possible: [3, 22_000], usual: [5, 50] },
  aspartate_aminotransferase: { high: 600, pregnancy: { high: 71 }, possible: [3, 22_000], usual: [5, 50] },
  creatine_kinase: { high: 2000, usual: [30, 200] },
  c_reactive_protein: { high: 300, possible: [0, 1000] },
  high_sensitivity_crp: { high: 300, possible: [0, 1000] },
  high_sensitivity_troponin_t: { high: 14, possible: [1, Number.POSITIVE_INFINITY], usual: [1, 13] },

  fasting_glucose: glucose,
  blood_glucose: glucose,
  interstitial_glucose: glucose,
  // Less than 16 mmol/mol is a percentage.
  hba1c: { possible: [3.6, 20] },
  triglycerides: { high: 12, possible: [0, 60], usual: [0.4, 1.7] },
  total_cholesterol: most(30),
  ldl_cholesterol: most(25),
  hdl_cholesterol: most(6),

  activated_partial_thromboplastin_time: { high: 85, possible: [10, Number.POSITIVE_INFINITY] },
  prothrombin_time: { high: 40, possible: [7, Number.POSITIVE_INFINITY], usualOtherwise: [50, 150] },
  fibrinogen: { low: 0.9, possible: [0, 20], usual: [2, 4] },
  morning_cortisol: { low: 99, usual: [130, 700] },

  systolic_blood_pressure: { high: 180, child: none, pregnancy: { high: 140, hospital: 160 }, possible: [40, 300] },
  diastolic_blood_pressure: { high: 120, child: none, pregnancy: { high: 90, hospital: 110 }, possible: [20, 200] },
}

export const canBeCritical = (metricCode: unknown): boolean =>
  typeof metricCode === 'string' && Object.hasOwn(criticalValues, metricCode)

const isWithin = ([least, greatest]: Span, value: number) => value >= least && value <= greatest

/** Whether a critical value would be a usual one if only its unit were another. */
function hasDoubtfulUnit(metricCode: string, reported: number, value: number): boolean {
  const { usual, usualOtherwise } = criticalValues[metricCode] ?? {}
  if (usualOtherwise && isWithin(usualOtherwise, value)) return true
  return Boolean(
    usual && readInEachUnit(metricCode, reported).some((other) => other !== value && isWithin(usual, other)),
  )
}

/** Of the age at which laboratories stop using their limits for children. */
const adultFrom = 16

/** Nothing for a value that can wait, or in a unit that isn't known. */
export function labAlert(
  metricCode: string,
  unit: string,
  reported: number,
  { age, pregnancy, gaveBirth, hasDiabetes }: ReferencePerson,
): LabAlert | undefined {
  const critical = Object.hasOwn(criticalValues, metricCode) ? criticalValues[metricCode] : undefined
  const value = labUnit(metricCode, unit)?.toFirst(reported)
  if (!critical || value === undefined) return undefined
  const inPregnancy = (pregnancy !== null || gaveBirth) && { hospital: Infinity, ...critical.pregnancy }
  const { low, high, possible } = {
    ...none,
    ...critical,
    ...(age !== null && age < adultFrom && critical.child),
    ...(hasDiabetes && critical.diabetes),
    ...inPregnancy,
  }
  if (possible && !isWithin(possible, value)) return LabAlert.CheckUnit
  if (value > low && value < high) return undefined
  if (critical === glucose && value <= low) return LabAlert.LowSugar
  if (inPregnancy && inPregnancy.hospital < Infinity) {
    return value >= inPregnancy.hospital ? LabAlert.HospitalNow : LabAlert.PressureInPregnancy
  }
  const isDoubtful = hasDoubtfulUnit(metricCode, reported, value)
  if (inPregnancy) return isDoubtful ? LabAlert.SeeDoctorInPregnancyAndCheckUnit : LabAlert.SeeDoctorInPregnancy
  return isDoubtful ? LabAlert.SeeDoctorAndCheckUnit : LabAlert.SeeDoctorToday
}
