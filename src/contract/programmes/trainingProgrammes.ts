/*
 * Defines the training programmes on offer and turns their workouts into exercises that can be
 * planned. A programme lists workout codes; programmeWorkoutExercises looks a code up in
 * workoutTable and expands each part by its kind, adjusting it to the week. Weeks count from 0:
 * the first two use the table's values, week 2 adds volume to sets and to most timed work, and
 * week 3 is lighter. Runs change only in week 3, and rides carry their own minutes per week. The
 * schemas between describe plans and reviews as they are exchanged.
 */
import { z } from 'zod'
import type { SplitRole } from '@/contract/endurance/activityDetail'
import { endurancePlanExercise } from '@/contract/endurance/enduranceConversion'
import { type EndurancePrescription, EnduranceStepKind } from '@/contract/endurance/endurancePrescription'
import { EnduranceReviewResponse, findEnduranceRoutine, ProgrammeReviewSchema } from '@/contract/endurance/programmes'
import { EnduranceSport, runningSessionCode } from '@/contract/endurance/sports'
import type { EquipmentType } from '@/contract/exercises/equipment'
import type { ExperienceLevel } from '@/contract/exercises/guidance'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import type { PlanExercise } from '@/contract/workouts/planCommand'
import type { RoutineGoal } from '@/contract/workouts/routine'
import { climbingTemplateItemExercises } from './climbingTemplates'
import { deepFreeze } from './deepFreeze'
import {
  climbingReferences,
  cyclingReferences,
  type ProgrammeReference,
  runningReferences,
  strengthReferences,
} from './referenceTable'
import { trainingProgrammeTable } from './trainingProgrammeTable'
import { workoutTable } from './workoutTable'

/**
 * The object gives the codes at runtime and the type of the same name gives their union at compile
 * time. The tests require exactly one programme in the table for each code, so a new code needs an
 * entry there too.
 */
export const TrainingProgrammeId = {
  Bouldering: 'bouldering',
  BoulderTechnique: 'boulder_technique',
  BoulderProjects: 'boulder_projects',
  Routes: 'routes',
  RouteTechnique: 'route_technique',
  RouteProjects: 'route_projects',
  Home: 'home',
  WallSkills: 'wall_skills',
  BoulderRoutePractice: 'boulder_route_practice',
  RunWalkStrength: 'run_walk_strength',
  RunningStrength: 'running_strength',
  CyclingConsistency: 'cycling_consistency',
  CyclingEndurance: 'cycling_endurance',
  GymFoundation: 'gym_foundation',
  BarbellStrength: 'barbell_strength',
  HomeStrength: 'home_strength',
  DumbbellStrength: 'dumbbell_strength',
  ExpressStrength: 'express_strength',
  StrengthBalance: 'strength_balance',
  UpperLower: 'upper_lower',
  PushPullLegs: 'push_pull_legs',
  GlutesLegs: 'glutes_legs',
  MachineStrength: 'machine_strength',
  MountainLegs: 'mountain_legs',
  KettlebellStrength: 'kettlebell_strength',
  PullUpProgress: 'pull_up_progress',
  HybridStrength: 'hybrid_strength',
  FiveDaySplit: 'five_day_split',
  AdvancedStrength: 'advanced_strength',
} as const
export type TrainingProgrammeId = (typeof TrainingProgrammeId)[keyof typeof TrainingProgrammeId]

/**
 * A new code needs a row in workoutTable, which the Record type there enforces, and a programme
 * that uses it, which the tests check.
 */
export const ProgrammeWorkout = {
  Footwork: 'footwork',
  Boulders: 'boulders',
  Mileage: 'mileage',
  Endurance: 'endurance',
  Balance: 'balance',
  BoulderSequences: 'boulder_sequences',
  BoulderProjects: 'boulder_projects',
  BoulderRepeats: 'boulder_repeats',
  RouteFootwork: 'route_footwork',
  RoutePacing: 'route_pacing',
  RouteSections: 'route_sections',
  RouteLinks: 'route_links',
  Hangs: 'hangs',
  Conditioning: 'conditioning',
  RunWalk: 'run_walk',
  EasyRun: 'easy_run',
  RunnerStrength: 'runner_strength',
  ShortRide: 'short_ride',
  ComfortableRide: 'comfortable_ride',
  BuildingRide: 'building_ride',
  EasyRide: 'easy_ride',
  TempoRide: 'tempo_ride',
  LongRide: 'long_ride',
  GymMachines: 'gym_machines',
  GymDumbbells: 'gym_dumbbells',
  BarbellSquat: 'barbell_squat',
  BarbellDeadlift: 'barbell_deadlift',
  BodyweightPush: 'bodyweight_push',
  BodyweightLegs: 'bodyweight_legs',
  DumbbellA: 'dumbbell_a',
  DumbbellB: 'dumbbell_b',
  ExpressA: 'express_a',
  ExpressB: 'express_b',
  BalanceA: 'balance_a',
  BalanceB: 'balance_b',
  UpperA: 'upper_a',
  LowerA: 'lower_a',
  UpperB: 'upper_b',
  LowerB: 'lower_b',
  Push: 'push',
  Pull: 'pull',
  Legs: 'legs',
  GlutesA: 'glutes_a',
  GlutesB: 'glutes_b',
  GlutesUpper: 'glutes_upper',
  MachinesA: 'machines_a',
  MachinesB: 'machines_b',
  MountainA: 'mountain_a',
  MountainB: 'mountain_b',
  KettlebellA: 'kettlebell_a',
  KettlebellB: 'kettlebell_b',
  CalisthenicsA: 'calisthenics_a',
  CalisthenicsB: 'calisthenics_b',
  HybridA: 'hybrid_a',
  HybridB: 'hybrid_b',
  SquatDay: 'squat_day',
  BenchDay: 'bench_day',
  DeadliftDay: 'deadlift_day',
} as const
export type ProgrammeWorkout = (typeof ProgrammeWorkout)[keyof typeof ProgrammeWorkout]

/** The page code of the strength section. */
export const strengthExerciseCode = 'strength'

/**
 * One row of the programme table. Optional fields have a meaning when left out, so read days,
 * consecutive, equipment and retired through the functions below, which apply the defaults in one
 * place.
 */
export interface TrainingProgramme {
  readonly id: TrainingProgrammeId
  readonly experience: ExperienceLevel
  /** The pages that offer it. */
  readonly exerciseCodes: readonly string[]
  /** Trained beside climbing, and listed apart. */
  readonly supporting: boolean
  /** No longer offered for new plans. */
  readonly retired?: boolean
  readonly progression: 'volume' | 'technique' | 'project' | 'running' | 'cycling' | 'strength'
  readonly goal?: RoutineGoal
  /** Fewest and most training days a week. */
  readonly days?: readonly [fewest: number, most: number]
  /** The workouts may fall on consecutive days. */
  readonly consecutive?: boolean
  readonly equipment?: readonly EquipmentType[]
  /**
   * Codes to look up in workoutTable; the exercises themselves aren't stored with the programme.
   */
  readonly workouts: readonly ProgrammeWorkout[]
}

/**
 * The readonly types are gone at runtime, so the table goes through deepFreeze once, as the module
 * loads. The readers below hand out its inner arrays directly.
 */
export const trainingProgrammes: readonly TrainingProgramme[] = deepFreeze(trainingProgrammeTable)

/**
 * A programme without days gets 1 to 2 a week, and one without the consecutive flag gets false.
 * The defaults apply only to undefined, so an explicit value is kept.
 */
export function programmeDayRange({ days = [1, 2], consecutive = false }: TrainingProgramme): {
  minDays: number
  maxDays: number
  consecutive: boolean
} {
  return { minDays: days[0], maxDays: days[1], consecutive }
}

/** An empty list needs nothing; null says that the programme names no equipment. */
export function programmeEquipment(programme: TrainingProgramme): readonly EquipmentType[] | null {
  // Only an omitted field becomes null; an empty list passes through, and callers must keep the
  // two apart.
  return programme.equipment ?? null
}

export function isRetiredProgramme(programme: TrainingProgramme): boolean {
  return programme.retired ?? false
}

/** The publications shown with the programmes of a page. */
export function programmeReferences(pageCode: string): readonly ProgrammeReference[] {
  if (pageCode === strengthExerciseCode) return strengthReferences
  if (pageCode === EnduranceSport.Cycling) return cyclingReferences
  if (pageCode === EnduranceSport.Running) return runningReferences
  // Every other code ends here, including both climbing pages and a code that no page uses, so the
  // result is never empty or undefined.
  return climbingReferences
}

/**
 * Whole numbers from 1 up. Revisions and versions share this rule with the record ids, so 0 is
 * refused for them as well.
 */
const id = z.int().positive()

/**
 * The plans that came from programmes, with their sessions. A plan without a review leaves the key
 * out, whereas a session without a time must still carry scheduledAt as null.
 */
export const TrainingProgrammePlansSchema = z.array(
  z.object({
    planId: id,
    revision: id,
    templateId: z.string(),
    version: id,
    title: z.string(),
    review: ProgrammeReviewSchema.optional(),
    sessions: z.array(
      z.object({
        planItemId: id,
        title: z.string(),
        scheduledAt: z.string().nullable(),
        status: z.enum(PlanItemStatus),
        hasRecording: z.boolean(),
        substituted: z.boolean(),
      }),
    ),
  }),
)
export type TrainingProgrammePlans = z.infer<typeof TrainingProgrammePlansSchema>

/**
 * An answer to a programme review. The schema checks only the form: whether expectedRevision
 * matches the plan's current revision is for the code that handles the request to decide.
 */
export const TrainingProgrammeReviewSchema = z.object({
  requestId: z.uuid(),
  planId: id,
  expectedRevision: id,
  response: z.enum(EnduranceReviewResponse),
})
export type TrainingProgrammeReview = z.infer<typeof TrainingProgrammeReviewSchema>

/**
 * Unlike in the list of plans, the review is required here. The revision has the same form as the
 * one that a later request sends as expectedRevision.
 */
export const TrainingProgrammeReviewResultSchema = z.object({
  revision: z.int().positive(),
  review: ProgrammeReviewSchema,
})
export type TrainingProgrammeReviewResult = z.infer<typeof TrainingProgrammeReviewResultSchema>

/** What a workout is made of; each part becomes one or more exercises. */
export type WorkoutPart =
  | SetsPart
  | { readonly kind: 'timed'; readonly exerciseCode: string; readonly minutes: number }
  /** Climbing time grows in the third week unless it is fixed. */
  | { readonly kind: 'climb'; readonly exerciseCode: string; readonly minutes: number; readonly fixed?: true }
  | { readonly kind: 'hangs'; readonly presetId: string; readonly lightPresetId: string }
  | { readonly kind: 'run'; readonly routineId: string }
  | RidePart

/**
 * Several exercises that share repetitions, sets and rest. Exercises that differ in any of these
 * need a part of their own, as in squat_day: 5 sets of 3 with 180 seconds of rest, then 3 sets of
 * 10 with 75.
 */
interface SetsPart {
  readonly kind: 'sets'
  readonly repetitions: number
  readonly sets: number
  readonly restSeconds: number
  readonly exerciseCodes: readonly string[]
}

interface RidePart {
  readonly kind: 'ride'
  /** Of each of the four weeks. */
  readonly minutes: readonly [number, number, number, number]
  /**
   * Uses a fixed interval pattern in every week but the light one.
   */
  readonly tempo?: true
}

/**
 * Weeks count from 0, so this is the third week and lightWeek the fourth.
 */
const fullerWeek = 2
export const lightWeek = 3
/**
 * Scales times and repeat counts in the light week. Sets don't use it; they lose one set instead.
 */
const lightShare = 0.6

/** The exercises of a workout in week 0 to 3: the third has more volume, the fourth is light. */
export function programmeWorkoutExercises(workout: ProgrammeWorkout, week: number): PlanExercise[] {
  // Keeps the order of the parts, and of the exercises within a part. The fallback turns a code
  // without a row, possible only past the type checker, into an empty list.
  return (workoutTable[workout] ?? []).flatMap((part) => partExercises(part, week))
}

/**
 * The switch covers each kind and has no default, so with strict null checks a new kind of part
 * fails to compile until it gets a case here.
 */
function partExercises(part: WorkoutPart, week: number): PlanExercise[] {
  switch (part.kind) {
    case 'sets':
      return part.exerciseCodes.map((code) =>
        programmeSetsExercise(code, week, part.repetitions, part.restSeconds, part.sets),
      )
    // Grows by 2 minutes in week 2. The duration goes into an entry, as one set would, while a
    // climb puts it on the prescription itself; the tests rely on both shapes.
    case 'timed': {
      const duration = { fieldCode: 'duration', value: weekSeconds(part.minutes, week, 2) }
      return [{ exerciseCode: part.exerciseCode, prescription: { entries: [{ values: [duration] }] } }]
    }
    // Fixed time only gives up the 5 extra minutes of week 2; it still shrinks in the light week.
    // So 30 minutes give 1800, 1800, 2100 and 1080 seconds, and a fixed 25 gives 1500, 1500, 1500
    // and 900.
    case 'climb': {
      const duration = { fieldCode: 'duration', value: weekSeconds(part.minutes, week, part.fixed ? 0 : 5) }
      return [{ exerciseCode: part.exerciseCode, prescription: { values: [duration] } }]
    }
    // Hangs have no fuller week: weeks 0 to 2 use the same preset, and only the light week
    // switches to the other.
    case 'hangs': {
      const routineId = week === lightWeek ? part.lightPresetId : part.presetId
      return climbingTemplateItemExercises({ kind: 'hangboard', routineId })
    }
    case 'run':
      return runExercises(part.routineId, week)
    case 'ride':
      return [rideExercise(part, week)]
  }
}

/**
 * Builds one exercise with an entry per set. With 6 repetitions and 2 sets, weeks 0 and 1 give 6
 * and 6, week 2 gives 8 and 8, and week 3 gives a single 6. Callers that leave out sets get 3.
 */
export function programmeSetsExercise(
  exerciseCode: string,
  week: number,
  repetitions: number,
  restSeconds: number,
  sets = 3,
): PlanExercise {
  const value = week === fullerWeek ? repetitions + 2 : repetitions
  // One set fewer, but never none: a single set stays in the light week.
  const length = week === lightWeek ? Math.max(1, sets - 1) : sets
  // The callback runs once per set, so each entry is an object of its own and changing one leaves
  // the others alone.
  const entries = Array.from({ length }, () => ({ values: [{ fieldCode: 'repetitions', value }] }))
  return { exerciseCode, prescription: { restSeconds, entries } }
}

/**
 * Converts minutes to seconds for the week. The light week ignores the extra minutes: 10 minutes
 * with 2 extra give 600, 600, 720 and 360 seconds.
 */
function weekSeconds(minutes: number, week: number, extraMinutes: number): number {
  if (week === lightWeek) return minutes * 60 * lightShare
  return (week === fullerWeek ? minutes + extraMinutes : minutes) * 60
}

function runExercises(routineId: string, week: number): PlanExercise[] {
  const prescription = findEnduranceRoutine(routineId)?.prescription
  // An id that isn't found stops here, since returning nothing would silently give a workout
  // without exercises.
  if (!prescription) throw new Error(`Unknown running routine "${routineId}".`)
  const steps = week === lightWeek ? prescription.steps.map(lightStep) : prescription.steps
  // The copy replaces only the steps, so the routine's own prescription keeps its full length for
  // the other weeks.
  return endurancePlanExercise(runningSessionCode, routineId, { ...prescription, steps }).exercises
}

/**
 * Lightens one step of a run. A repeated block is done less often, and what is inside stays as it
 * is; otherwise only work with a duration is shortened, so warm-ups, recoveries and work without a
 * duration are returned unchanged.
 */
function lightStep(step: EndurancePrescription['steps'][number]): EndurancePrescription['steps'][number] {
  // Rounds down but keeps at least one round: 5 repeats become 3, and 1 stays 1 although 0.6
  // rounds down to 0. This test comes first so that a block is never treated as a plain step.
  if (step.repeat !== undefined) return { ...step, repeat: Math.max(1, Math.floor(step.repeat * lightShare)) }
  if (step.kind !== EnduranceStepKind.Work || !step.durationSeconds) return step
  const { lower, upper } = step.durationSeconds
  // Both ends of the range shrink alike, so lower stays at or below upper: 1200 seconds become
  // 720.
  return { ...step, durationSeconds: { lower: lower * lightShare, upper: upper * lightShare } }
}

function rideExercise({ minutes, tempo }: RidePart, week: number): PlanExercise {
  const total = minutes[week]
  // Sets, climbs and runs treat an unknown week like week 0, but a ride has no minutes to fall
  // back on, so it refuses.
  if (total === undefined) throw new RangeError('A training programme has the weeks 0 to 3.')
  // The tempo pattern adds up to 40 minutes whatever the table says. Otherwise 5 minutes at each
  // end leave total - 10 for the middle, so the table's minutes must stay above 10: week 2 of
  // building_ride has 40, which gives 300, 1800 and 300 seconds.
  const segments: [minutes: number, effort: number, role: SplitRole][] =
    tempo && week !== lightWeek
      ? [
          [10, 2, 'warmup'],
          [6, 5, 'work'],
          [3, 2, 'recovery'],
          [6, 5, 'work'],
          [15, 2, 'cooldown'],
        ]
      : [
          [5, 2, 'warmup'],
          [total - 10, 3, 'continuous'],
          [5, 1, 'cooldown'],
        ]
  // One entry per segment, in riding order. The tests compare the values by position as well, so
  // duration, exertion and role must keep this order.
  const entries = segments.map(([segmentMinutes, effort, role]) => ({
    values: [
      { fieldCode: 'duration', value: segmentMinutes * 60 },
      { fieldCode: 'perceived_exertion', value: effort },
      { fieldCode: 'segment_role', value: role },
    ],
  }))
  return { exerciseCode: 'cycling_session', prescription: { entries } }
}
