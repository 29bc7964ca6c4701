import type { KeyIn } from '@/messages/messageKey'

interface BodyMeasurement {
  readonly unit: string
  /** The card that shows it. */
  readonly group: 'composition' | 'measurements'
  /** The highest value that the phone's health store may send, where it has records of this name. */
  readonly highest?: number
  /** A smart scale tells it beside the weight. */
  readonly byScale?: true
}

/**
 * What is measured of a body besides its weight, by metric and in the order of the page. All of it is shown with one
 * fraction digit. A reading that stands neither here nor among the health metrics counts as a laboratory's.
 */
export const bodyMeasurements = {
  body_fat_percentage: { unit: 'percent', group: 'composition' },
  lean_body_mass: { unit: 'kg', group: 'composition', highest: 1000, byScale: true },
  bone_mass: { unit: 'kg', group: 'composition', highest: 1000, byScale: true },
  body_water_mass: { unit: 'kg', group: 'composition', highest: 1000, byScale: true },
  height: { unit: 'cm', group: 'measurements', highest: 300 },
  basal_metabolic_rate: { unit: 'kcal', group: 'measurements', highest: 10_000, byScale: true },
  profile_body_weight: { unit: 'kg', group: 'measurements' },
} as const satisfies Partial<Record<KeyIn<'metrics'>, BodyMeasurement>>

type Measurements = typeof bodyMeasurements
export type BodyMeasurementCode = keyof Measurements
/** Those that the phone's health store has records of. */
export type ImportedMeasurement = {
  [Code in BodyMeasurementCode]: Measurements[Code] extends { readonly highest: number } ? Code : never
}[BodyMeasurementCode]

export const isBodyMeasurementCode = (code: string): code is BodyMeasurementCode =>
  Object.hasOwn(bodyMeasurements, code)

const isImported = (code: BodyMeasurementCode): code is ImportedMeasurement => 'highest' in bodyMeasurements[code]
export const importedMeasurements = Object.keys(bodyMeasurements).filter(isBodyMeasurementCode).filter(isImported)
