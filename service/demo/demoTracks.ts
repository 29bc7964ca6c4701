/*
 * Makes up a recorded track along a route for an outing of a given distance and time. `demoTrack`
 * first works out how long each step is against the others, then scales them all to meet the
 * distance, and only then places the samples on the route. `climbOf` adds up the ascent of such
 * samples.
 */
import type { ActivitySample } from '@/contract/endurance/activityDetail'
import { sum } from '@/foundation/numbers/statistics'
import { emptySample } from '../endurance/activity/sampleChannels'
import type { TownRoute } from '../outside/map/townPlan'

export interface DemoOuting {
  readonly route: TownRoute
  /** Out and back, not round. */
  readonly turns?: boolean
  readonly metres: number
  readonly seconds: number
  /** From one sample to the next. */
  readonly interval: number
  readonly heartRate?: number
  readonly cadence?: number
}

/** At a crossing, a third of the way in. */
const waitSeconds = 20
/** How much speed a climb of one in a hundred costs. */
const slowingOfSlope = 3

const rounded = (value: number, scale: number) => Math.round(value * scale) / scale

/** Samples that end at the outing's distance and time. */
export function demoTrack(outing: DemoOuting, random: () => number): ActivitySample[] {
  const { route, turns, metres, seconds, interval, heartRate, cadence } = outing
  // Past half of the way the place runs back: of 5000 m, 3000 covered lies at 2000. The 0 catches
  // a sum that ends slightly over `metres`.
  const placeAt = (covered: number) => route.at(turns ? Math.max(0, Math.min(covered, metres - covered)) : covered)
  const count = Math.ceil(seconds / interval)
  const waitFrom = Math.floor(count / 3)
  const waitUntil = waitFrom + Math.ceil(waitSeconds / interval)
  const usualStep = metres / count
  const phase = random() * 2 * Math.PI

  let mood = 0
  let height = placeAt(0).elevation
  const steps = Array.from({ length: count }, (_, index) => {
    const { elevation } = placeAt((index + 1) * usualStep)
    const slope = (elevation - height) / usualStep
    height = elevation
    // Each step keeps four fifths of the last mood and adds at most 0.015 either way, so it stays
    // within 0.075 of zero.
    mood = mood * 0.8 + (random() - 0.5) * 0.03
    const drive = 1 + 0.05 * (index / count) + 0.03 * Math.sin((index * interval) / 170 + phase) + mood
    const waits = index >= waitFrom && index < waitUntil
    return { length: waits ? 0 : drive - slope * slowingOfSlope, strain: waits ? -0.15 : (drive - 1) * 0.8 + slope }
  })
  const scale = metres / sum(steps.map(({ length }) => length))

  let covered = 0
  let strain = -0.3
  // The leading `undefined` is the start at distance 0, so there is one sample more than steps.
  // Heart rate begins 30% under the given one.
  return [undefined, ...steps].map((step, index) => {
    const length = (step?.length ?? 0) * scale
    covered += length
    // Closes interval / 45 of the gap to the step's strain, a ninth at 5 s, so the heart rate lags
    // behind the effort.
    strain += ((step?.strain ?? strain) - strain) * Math.min(1, interval / 45)
    const { latitude, longitude, elevation } = placeAt(covered)
    const sample = emptySample(Math.round((index / count) * seconds * 1000))
    sample.distanceMeters = rounded(covered, 10)
    sample.latitude = rounded(latitude, 1e6)
    sample.longitude = rounded(longitude, 1e6)
    sample.elevationMeters = rounded(elevation, 10)
    if (step) sample.speedMetersPerSecond = rounded((length * count) / seconds, 100)
    if (heartRate) sample.heartRate = Math.round(heartRate * (1 + strain))
    if (cadence && length > 0) sample.cadence = Math.round(cadence - 2 + random() * 4)
    return sample
  })
}

/**
 * The first sample is compared with Infinity and so adds no climb; descents count as 0.
 */
export const climbOf = (samples: readonly ActivitySample[]): number =>
  Math.round(
    sum(
      samples.map((sample, index) =>
        Math.max(0, (sample.elevationMeters ?? 0) - (samples[index - 1]?.elevationMeters ?? Infinity)),
      ),
    ),
  )
