/*
 * Holds one table with a row per endurance sport and derives the lookups from it. The rows are
 * copied and frozen once when the module loads; the list of route-recording codes and the map from
 * exercise code to sport are then built from the frozen rows. Sport names and exercise codes are
 * separate vocabularies that sometimes share a spelling, so each lookup states which one it takes.
 * The remaining functions answer questions about a single exercise code and keep no state.
 */
import { paths } from '../sync/paths'
import type { EndurancePurpose } from './endurancePrescription'

export const EnduranceSport = {
  Running: 'running',
  Cycling: 'cycling',
  Walking: 'walking',
  Hiking: 'hiking',
  Kayaking: 'kayaking',
  Canoeing: 'canoeing',
  Rowing: 'rowing',
  Paddleboarding: 'stand_up_paddleboarding',
  CrossCountrySkiing: 'cross_country_skiing',
  Snowshoeing: 'snowshoeing',
  AlpineSkiing: 'alpine_skiing',
  Snowboarding: 'snowboarding',
  SkiTouring: 'ski_touring',
  Skating: 'skating',
  Swimming: 'swimming',
  OpenWaterSwimming: 'open_water_swimming',
} as const
export type EnduranceSport = (typeof EnduranceSport)[keyof typeof EnduranceSport]

export const SpeedDisplay = { Pace: 'pace', Speed: 'speed', SwimPace: 'swim_pace' } as const
export type SpeedDisplay = (typeof SpeedDisplay)[keyof typeof SpeedDisplay]

export const RunningSetting = { Road: 'road', Trail: 'trail', Track: 'track', Treadmill: 'treadmill' } as const
export type RunningSetting = (typeof RunningSetting)[keyof typeof RunningSetting]

/**
 * Serves as the main exercise of running and as the first of its codes.
 */
export const runningSessionCode = 'running_session'
/**
 * The running row uses this very array, so a code added here is known to isRunningExercise and to
 * the sport lookup at once. The freeze guards at run time what readonly only checks at compile
 * time.
 */
export const runningExerciseCodes: readonly string[] = Object.freeze([
  runningSessionCode,
  'easy_run',
  'tempo_run',
  'long_run_session',
  'hill_repeats',
  'trail_run',
  'track_intervals',
  'running_interval',
])

/** Speeds in metres per second. */
export interface AutoPause {
  /**
   * Lower than go in all the presets below. The gap leaves speeds in between, such as 0.8 for the
   * standard preset, under neither threshold.
   */
  readonly stop: number
  readonly go: number
  readonly seconds: number
}

/**
 * Two separate round values, not a conversion: 1 km is paired with 0.5 mi for some sports and with
 * 1 mi for running.
 */
export interface AnnouncementDistance {
  readonly km: number
  readonly mi: number
}

export interface EnduranceSportDefinition {
  readonly sport: EnduranceSport
  /**
   * The exercise that stands for the sport in its path; each row also lists it among its
   * exerciseCodes.
   */
  readonly exerciseCode: string
  /**
   * A code should appear in one row only, because the map below keeps the last row for a repeated
   * code.
   */
  readonly exerciseCodes: readonly string[]
  readonly speedDisplay: SpeedDisplay
  /**
   * Applies to the sport as a whole. Cycling is true although one of its exercises is ridden
   * indoors, which isIndoors has to tell apart.
   */
  readonly recordsRoute: boolean
  /** Metres per second; a position that implies more is a jump of the receiver. */
  readonly maximumSpeed: number
  /**
   * Null, like the announcement distance, only for pool swimming, the one sport that records no
   * route.
   */
  readonly autoPause: AutoPause | null
  readonly announcementDistance: AnnouncementDistance | null
  /**
   * From here on a missing flag means the same as false, so rows name only what they support.
   */
  readonly supportsBackpackLoad?: boolean
  readonly supportsLoopLaps?: boolean
  readonly progress?: boolean
  readonly structuredTraining?: boolean
  readonly routineLibrary?: boolean
  readonly pausesOnLifts?: boolean
}

/**
 * The presets are frozen here because the freeze of the rows further down does not reach nested
 * objects. The distances written inside the rows are frozen on the spot for the same reason.
 */
const standardPause: AutoPause = Object.freeze({ stop: 0.6, go: 1, seconds: 5 })
/**
 * For hiking, cross-country skiing, snowshoeing and ski touring: half the standard stop speed and
 * three times its seconds.
 */
const slowPause: AutoPause = Object.freeze({ stop: 0.3, go: 0.6, seconds: 15 })
const cyclingPause: AutoPause = Object.freeze({ stop: 1, go: 2, seconds: 5 })

const shortDistance: AnnouncementDistance = Object.freeze({ km: 1, mi: 0.5 })
const mediumDistance: AnnouncementDistance = Object.freeze({ km: 2, mi: 1 })
const longDistance: AnnouncementDistance = Object.freeze({ km: 3, mi: 2 })

/**
 * The maximum speeds are in metres per second, so 12 for running is 43.2 km/h and 40 for alpine
 * skiing is 144 km/h. A new sport needs a name in EnduranceSport and a row here; the compiler does
 * not notice a missing row.
 */
const rows: EnduranceSportDefinition[] = [
  {
    sport: EnduranceSport.Running,
    exerciseCode: runningSessionCode,
    exerciseCodes: runningExerciseCodes,
    speedDisplay: SpeedDisplay.Pace,
    recordsRoute: true,
    maximumSpeed: 12,
    autoPause: standardPause,
    announcementDistance: Object.freeze({ km: 1, mi: 1 }),
    supportsBackpackLoad: true,
    supportsLoopLaps: true,
    progress: true,
    structuredTraining: true,
  },
  {
    sport: EnduranceSport.Cycling,
    exerciseCode: 'cycling_session',
    exerciseCodes: ['cycling_session', 'road_ride', 'indoor_trainer_ride', 'mountain_bike_ride', 'gravel_ride'],
    speedDisplay: SpeedDisplay.Speed,
    recordsRoute: true,
    maximumSpeed: 30,
    autoPause: cyclingPause,
    announcementDistance: Object.freeze({ km: 5, mi: 3 }),
    supportsLoopLaps: true,
    progress: true,
    routineLibrary: true,
  },
  {
    sport: EnduranceSport.Walking,
    exerciseCode: 'walking_session',
    exerciseCodes: ['walking_session'],
    speedDisplay: SpeedDisplay.Pace,
    recordsRoute: true,
    maximumSpeed: 6,
    autoPause: standardPause,
    announcementDistance: shortDistance,
    supportsBackpackLoad: true,
  },
  {
    sport: EnduranceSport.Hiking,
    exerciseCode: 'hiking',
    exerciseCodes: ['hiking'],
    speedDisplay: SpeedDisplay.Pace,
    recordsRoute: true,
    maximumSpeed: 6,
    autoPause: slowPause,
    announcementDistance: shortDistance,
    supportsBackpackLoad: true,
  },
  {
    sport: EnduranceSport.Kayaking,
    exerciseCode: 'kayaking',
    exerciseCodes: ['kayaking'],
    speedDisplay: SpeedDisplay.Speed,
    recordsRoute: true,
    maximumSpeed: 15,
    autoPause: standardPause,
    announcementDistance: shortDistance,
  },
  {
    sport: EnduranceSport.Canoeing,
    exerciseCode: 'canoeing',
    exerciseCodes: ['canoeing'],
    speedDisplay: SpeedDisplay.Speed,
    recordsRoute: true,
    maximumSpeed: 15,
    autoPause: standardPause,
    announcementDistance: shortDistance,
  },
  {
    sport: EnduranceSport.Rowing,
    exerciseCode: 'rowing',
    exerciseCodes: ['rowing'],
    speedDisplay: SpeedDisplay.Speed,
    recordsRoute: true,
    maximumSpeed: 15,
    autoPause: standardPause,
    announcementDistance: mediumDistance,
  },
  {
    sport: EnduranceSport.Paddleboarding,
    exerciseCode: 'stand_up_paddleboarding',
    exerciseCodes: ['stand_up_paddleboarding'],
    speedDisplay: SpeedDisplay.Speed,
    recordsRoute: true,
    maximumSpeed: 12,
    autoPause: standardPause,
    announcementDistance: shortDistance,
  },
  {
    sport: EnduranceSport.CrossCountrySkiing,
    exerciseCode: 'cross_country_skiing',
    exerciseCodes: ['cross_country_skiing'],
    speedDisplay: SpeedDisplay.Speed,
    recordsRoute: true,
    maximumSpeed: 25,
    autoPause: slowPause,
    announcementDistance: mediumDistance,
    supportsLoopLaps: true,
    progress: true,
    structuredTraining: true,
  },
  {
    sport: EnduranceSport.Snowshoeing,
    exerciseCode: 'snowshoeing',
    exerciseCodes: ['snowshoeing'],
    speedDisplay: SpeedDisplay.Pace,
    recordsRoute: true,
    maximumSpeed: 6,
    autoPause: slowPause,
    announcementDistance: shortDistance,
    supportsBackpackLoad: true,
  },
  {
    sport: EnduranceSport.Skating,
    exerciseCode: 'skating',
    exerciseCodes: ['skating'],
    speedDisplay: SpeedDisplay.Speed,
    recordsRoute: true,
    maximumSpeed: 25,
    autoPause: standardPause,
    announcementDistance: mediumDistance,
  },
  {
    sport: EnduranceSport.AlpineSkiing,
    exerciseCode: 'alpine_skiing',
    exerciseCodes: ['alpine_skiing'],
    speedDisplay: SpeedDisplay.Speed,
    recordsRoute: true,
    maximumSpeed: 40,
    autoPause: standardPause,
    announcementDistance: longDistance,
    pausesOnLifts: true,
  },
  {
    sport: EnduranceSport.Snowboarding,
    exerciseCode: 'snowboarding_session',
    exerciseCodes: ['snowboarding_session'],
    speedDisplay: SpeedDisplay.Speed,
    recordsRoute: true,
    maximumSpeed: 40,
    autoPause: standardPause,
    announcementDistance: longDistance,
    pausesOnLifts: true,
  },
  {
    sport: EnduranceSport.SkiTouring,
    exerciseCode: 'ski_touring',
    exerciseCodes: ['ski_touring'],
    speedDisplay: SpeedDisplay.Speed,
    recordsRoute: true,
    maximumSpeed: 40,
    autoPause: slowPause,
    announcementDistance: shortDistance,
    supportsBackpackLoad: true,
  },
  {
    sport: EnduranceSport.Swimming,
    exerciseCode: 'swimming_session',
    exerciseCodes: [
      'swimming_session',
      'swimming_freestyle',
      'breaststroke',
      'backstroke',
      'butterfly',
      'swim_kick_set',
      'swim_pull_set',
      'aqua_jogging',
    ],
    speedDisplay: SpeedDisplay.SwimPace,
    recordsRoute: false,
    maximumSpeed: 3,
    autoPause: null,
    announcementDistance: null,
  },
  {
    sport: EnduranceSport.OpenWaterSwimming,
    exerciseCode: 'open_water_swimming',
    exerciseCodes: ['open_water_swimming'],
    speedDisplay: SpeedDisplay.SwimPace,
    recordsRoute: true,
    maximumSpeed: 4,
    autoPause: standardPause,
    announcementDistance: Object.freeze({ km: 0.5, mi: 0.25 }),
  },
]

/**
 * The spread copies each row before freezing it, while its list of codes is frozen in place.
 * Freezing the outer array alone would still let a row be changed.
 */
export const enduranceSports: readonly EnduranceSportDefinition[] = Object.freeze(
  rows.map((row) => Object.freeze({ ...row, exerciseCodes: Object.freeze(row.exerciseCodes) })),
)

/**
 * Chosen by sport, not by exercise, so it includes indoor_trainer_ride. A caller that cares about
 * being indoors needs isIndoors as well.
 */
export const routeRecordingExerciseCodes: readonly string[] = Object.freeze(
  enduranceSports.filter((row) => row.recordsRoute).flatMap((row) => row.exerciseCodes),
)

/**
 * Built from the frozen rows, so it hands out the same objects that enduranceSports holds. The
 * sport of swimming_session, for example, is reached through eight different keys.
 */
const sportsByExercise = new Map(enduranceSports.flatMap((row) => row.exerciseCodes.map((code) => [code, row])))

export function isRunningExercise(exerciseCode: string): boolean {
  return runningExerciseCodes.includes(exerciseCode)
}

/**
 * Accepts any string and compares it with the sport name, so an unknown name gives undefined
 * instead of an error.
 */
export function findEnduranceSport(sport: string): EnduranceSportDefinition | undefined {
  return enduranceSports.find((row) => row.sport === sport)
}

/**
 * Expects an exercise code: aqua_jogging leads to swimming, while the sport name snowboarding
 * finds nothing.
 */
export function enduranceSportForExercise(exerciseCode: string): EnduranceSportDefinition | undefined {
  return sportsByExercise.get(exerciseCode)
}

/**
 * Goes through the row because the path needs the exercise code, which can differ from the name:
 * hiking stays hiking, but running becomes running_session. Every sport must have its row, or the
 * path would end in the word undefined.
 */
export function enduranceSportPath(sport: EnduranceSport): string {
  return `${paths.exercises}/${findEnduranceSport(sport)?.exerciseCode}`
}

/** There is no route to record, and GPS takes whoever runs on the spot for somebody who stands still. */
export function isIndoors(exerciseCode: string, setting?: RunningSetting): boolean {
  // Without a setting only the indoor trainer counts as indoors; a treadmill run is recognised by
  // its setting, not by its code.
  return setting === RunningSetting.Treadmill || exerciseCode === 'indoor_trainer_ride'
}

export function supportsStructuredTraining(exerciseCode: string): boolean {
  // The strict comparison turns both an unknown exercise and a row without the flag into false.
  return enduranceSportForExercise(exerciseCode)?.structuredTraining === true
}

/**
 * Both fields are optional because a code may reveal one, both or neither; an absent field means
 * that nothing is known, not that a default was picked.
 */
export interface RunningPrescriptionDefaults {
  purpose?: EndurancePurpose
  setting?: RunningSetting
}

export function runningPrescriptionDefaults(exerciseCode: string): RunningPrescriptionDefaults {
  switch (exerciseCode) {
    case 'easy_run':
      // The purposes are plain strings because EndurancePurpose is imported as a type only and
      // does not exist at run time here.
      return { purpose: 'easy' }
    case 'tempo_run':
      return { purpose: 'tempo' }
    case 'long_run_session':
      return { purpose: 'long' }
    case 'hill_repeats':
    case 'running_interval':
      return { purpose: 'intervals' }
    case 'track_intervals':
      return { purpose: 'intervals', setting: RunningSetting.Track }
    // The ground is known but the purpose is not, since a trail run can be easy, long or hard.
    case 'trail_run':
      return { setting: RunningSetting.Trail }
    // Reached by running_session and by codes of other sports alike, so an empty result does not
    // tell whether the exercise is a run.
    default:
      return {}
  }
}
