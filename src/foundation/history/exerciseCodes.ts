/** Exercises whose progress reads otherwise than that of their recording schema. */
export const walkingExerciseCodes: ReadonlySet<string> = new Set(['walking_session', 'walking_recovery'])

export const practiceExerciseCodes: ReadonlySet<string> = new Set([
  'yin_yoga',
  'power_yoga',
  'pilates_session',
  'stretching_session',
  'foam_rolling',
  'tai_chi',
  'yoga_flow',
])

export const swimmingExerciseCodes: ReadonlySet<string> = new Set([
  'swimming_session',
  'breaststroke',
  'backstroke',
  'butterfly',
  'swimming_freestyle',
  'open_water_swimming',
  'swim_kick_set',
  'swim_pull_set',
  'aqua_jogging',
])

export const holdExerciseCodes: ReadonlySet<string> = new Set(['battle_ropes', 'mountain_climbers'])

/** Fields whose values are averaged by the time they were held. */
export const averagedFieldCodes: ReadonlySet<string> = new Set([
  'average_heart_rate',
  'average_speed',
  'average_power',
  'running_cadence',
])
