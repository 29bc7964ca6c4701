/** The measurements of the health pages, in the order in which they are shown. */
export const healthMetricCodes = Object.freeze([
  'step_count',
  'sleep_duration',
  'resting_heart_rate',
  'heart_rate',
  'systolic_blood_pressure',
  'diastolic_blood_pressure',
  'heart_rate_variability',
  'respiratory_rate',
  'oxygen_saturation',
  'vo2_max',
  'body_temperature',
  'skin_temperature_deviation',
  'high_stress_duration',
  'blood_glucose',
  'skin_temperature',
  'interstitial_glucose',
  'average_glucose',
  'glucose_variability',
  'glucose_time_in_target',
  'estimated_hba1c',
  'ultrahuman_metabolic_score',
  'ultrahuman_sleep_score',
] as const)
/**
 * Derived from the list, whose `as const` keeps the literal codes, so a code added there extends
 * this type and the guard below together.
 */
export type HealthMetricCode = (typeof healthMetricCodes)[number]

/**
 * Matches exactly, including case, and narrows a plain string to the union on success.
 */
export const isHealthMetricCode = (code: string): code is HealthMetricCode =>
  healthMetricCodes.some((known) => known === code)
