export const labReferenceBases = [
  // Whose reference range a laboratory value has.
  'adults',
  'women',
  'men',
  'pregnancy',
  'second_trimester',
  'from_5_to_11',
  'from_12_to_17',
  'boys_from_15',
  'diabetes',
  // Why it has none although others have one.
  'minor',
  'unknown_sex',
  'changed_by_pregnancy',
] as const
export type LabReferenceBasis = (typeof labReferenceBases)[number]

/** What can't wait for the next visit, or can't be right. The most urgent come first. */
export const LabAlert = {
  /** Sugar comes before any doctor. */
  LowSugar: 'low_sugar',
  /** In pregnancy or soon after the birth, a pressure that may harm within hours. */
  HospitalNow: 'hospital_now',
  PressureInPregnancy: 'pressure_in_pregnancy',
  SeeDoctorInPregnancy: 'see_doctor_in_pregnancy',
  SeeDoctorInPregnancyAndCheckUnit: 'see_doctor_in_pregnancy_and_check_unit',
  SeeDoctorToday: 'see_doctor_today',
  /** Dangerous as it stands, and usual if its unit is another. */
  SeeDoctorAndCheckUnit: 'see_doctor_and_check_unit',
  /** Nobody has such a value. */
  CheckUnit: 'check_unit',
} as const
export type LabAlert = (typeof LabAlert)[keyof typeof LabAlert]

/** Without those that are no news to act on. */
export const urgentAlerts = Object.values(LabAlert).filter((alert) => alert !== LabAlert.CheckUnit)
