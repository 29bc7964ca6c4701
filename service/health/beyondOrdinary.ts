import { inCelsius, isFever } from '@/foundation/health/fever'
import type { ObservationData } from './observations'

/**
 * What a healthy person at rest doesn't measure. Oxygen and breathing: the values that have two points or more in the
 * National Early Warning Score 2 (Royal College of Physicians, 2017). Pulse: the American Heart Association's limit of a
 * tachycardia.
 */
const signs: Readonly<Record<string, (data: ObservationData) => boolean>> = {
  body_temperature: ({ value, unit }) => isFever(inCelsius(value, unit)),
  oxygen_saturation: ({ value }) => value <= 93,
  respiratory_rate: ({ value }) => value <= 8 || value >= 21,
  resting_heart_rate: ({ value }) => value > 100,
}

/** No other device's ordinary reading speaks against such a one: it is neither left out nor averaged away. */
export const isBeyondOrdinary = (data: ObservationData): boolean =>
  Object.hasOwn(signs, data.metricCode) && signs[data.metricCode]?.(data) === true
