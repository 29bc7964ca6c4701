/** The model of the daily readiness score: a reference plus the points of each component, from 0 to 100. */
export const readinessModel = Object.freeze({
  model: 'daily_readiness_v1',
  reference: 60,
  /** The points of a component at its best or its worst. */
  weights: Object.freeze({ sleep: 20, timing: 4, hrv: 5, pulse: 5, energy: 20, activity: 10 }),
  /** The sleep need of a person without a baseline. */
  sleepReferenceMinutes: 450,
  /** So far from the need, sleep earns or costs its full points. */
  sleepScaleMinutes: 150,
  minimumSleepBaselineDays: 7,
  minimumTimingDays: 4,
  timingToleranceMinutes: 30,
  /** So far beyond the tolerance, timing costs its full points. */
  timingScaleMinutes: 120,
  /** The least noise of heart-rate variability, as a share of its usual value. */
  hrvRelativeNoise: 0.1,
  /** The least noise of the resting pulse. */
  pulseNoiseBpm: 3,
  minimumTrainingWeeks: 2,
  energyFreshHours: 12,
})
