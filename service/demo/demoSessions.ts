/*
 * Builds the recorded details of demo sessions: strength, push-ups, runs, bouldering and
 * breathing. Each builder makes up its sets or sections as plain field tables, which `exercise`
 * turns into the recorded form inside the returned `TrainingData`. Where a random source is handed
 * in, it is drawn from in a fixed order, so with a repeatable source another draw in the middle
 * would change the numbers after it.
 */
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import { entryPlannedValues } from '@/contract/exercises/prescription'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { SetRole } from '@/contract/workouts/setEntry'
import type { RecordedExercise, TrainingData } from '../movement/trainings'
import type { Words } from './demoMeals'
import type { DemoRun } from './demoRuns'
import type { DemoTraining } from './demoTrainings'

type Values = Readonly<Record<string, number | string>>

const valuesOf = (values: Values): FieldValue[] =>
  Object.entries(values).map(([fieldCode, value]) => ({ fieldCode, value }))

export const exercise = (
  number: number,
  exerciseCode: string,
  entries: readonly Values[],
  values: Values = {},
): RecordedExercise => ({
  number,
  exerciseCode,
  values: valuesOf(values),
  entries: entries.map((entry) => ({ values: valuesOf(entry) })),
})

const lightestShare = 0.7
const warmUpShare = 0.6
/** Plates, dumbbells and machines go up in these steps. */
const weightStep = 2.5
/**
 * 60 kg at a share of 0.85 is 51, which becomes 20 steps or 50 kg. The lower limit keeps a small
 * weight from rounding to 0.
 */
const inSteps = (weight: number) => Math.max(weightStep, Math.round(weight / weightStep) * weightStep)
/** How much harder each further set feels. */
const effortOfSet = 0.5

/** A planned strength session as it was done; the weights grow to the planned ones while `progress` grows to 1. */
export function strengthSession(
  training: DemoTraining,
  progress: number,
  random: () => number,
  locale: keyof Words,
): TrainingData {
  // From 0.7 at the start to 1 at the end; a `progress` of 0.5 gives 0.85.
  const share = lightestShare + (1 - lightestShare) * progress
  const exercises = training.exercises.map(({ code, prescription }, index) => {
    // Gives 6.5, 7 or 7.5 for the first working set; three sets from 7 then feel like 7, 7.5 and
    // 8.
    const effort = 6.5 + Math.round(random() * 2) / 2
    const planned = (prescription?.entries ?? []).map((entry): Values =>
      Object.fromEntries(entryPlannedValues(entry).map(({ fieldCode, value }) => [fieldCode, value])),
    )
    // The weight comes after the spread, so it replaces the planned one. Exercises without a
    // weight, such as the plank, get none.
    const done = (values: Values, role: SetRole, shareOfWeight: number, exertion: number): Values => ({
      set_role: role,
      ...values,
      ...(values['weight'] && { weight: inSteps(Number(values['weight']) * shareOfWeight) }),
      perceived_exertion: exertion,
    })
    const [first] = planned
    // Only the first exercise has a warm-up set, made from its first planned set: 60 × 0.85 × 0.6
    // = 30.6, so 30 kg.
    return exercise(index + 1, code, [
      ...(index === 0 && first ? [done(first, SetRole.Warmup, share * warmUpShare, 3)] : []),
      ...planned.map((values, set) => done(values, SetRole.Working, share, effort + set * effortOfSet)),
    ])
  })
  return {
    title: training.title[locale],
    notes: null,
    domain: SessionDomain.Movement,
    durationMinutes: training.minutes - 5 + Math.round(random() * 12),
    rpe: 7,
    energyKcal: null,
    details: { exercises },
  }
}

/** As many as possible, then two shorter sets. */
export const pushUpSession = (title: string, most: number): TrainingData => ({
  title,
  notes: null,
  domain: SessionDomain.Movement,
  durationMinutes: 8,
  rpe: 7,
  energyKcal: null,
  details: {
    exercises: [
      exercise(
        1,
        'push_up',
        [1, 0.7, 0.6].map((share) => ({ set_role: SetRole.Working, repetitions: Math.round(most * share) })),
      ),
    ],
  },
})

/**
 * The shares should add up to 1; 40 minutes at 0.12 give 288 seconds in zone 1.
 */
const minutesInZones = (minutes: number, shares: readonly number[]) =>
  shares.map((share, index) => ({ zone: index + 1, durationSeconds: Math.round(minutes * 60 * share) }))

export function runSession(run: DemoRun, title: string, weight: number, random: () => number): TrainingData {
  const { isLong, kilometres, secondsPerKilometre } = run
  const seconds = Math.round(kilometres * secondsPerKilometre)
  // 5 km at 400 s are 2000 s and 33 minutes; the zones are shared out from the rounded minutes and
  // so add up to 1980 s, while the section keeps all 2000.
  const minutes = Math.round(seconds / 60)
  const averageBpm = 142 + Math.round(random() * 8)
  const maximumBpm = averageBpm + 17 + Math.round(random() * 5)
  const section = {
    duration: seconds,
    moving_duration: seconds - 20,
    distance: Math.round(kilometres * 1000),
    elevation_gain: Math.round(kilometres * (5 + random() * 4)),
    average_heart_rate: averageBpm,
    maximum_heart_rate: maximumBpm,
    running_cadence: 160 + Math.round(random() * 8),
    perceived_exertion: isLong ? 6 : 5,
  }
  return {
    title,
    notes: null,
    domain: SessionDomain.Movement,
    durationMinutes: minutes,
    rpe: isLong ? 6 : 5,
    energyKcal: Math.round(kilometres * weight * 0.95),
    details: {
      exercises: [
        exercise(1, isLong ? 'long_run_session' : 'easy_run', [section], { workout_type: isLong ? 'long' : 'easy' }),
      ],
      heartRate: { averageBpm, maximumBpm, zones: minutesInZones(minutes, [0.12, 0.58, 0.24, 0.06]) },
    },
  }
}

/** Boulders by their place on the scale, the hardest last. */
export function boulderingSession(title: string, hardest: number, random: () => number): TrainingData {
  const minutes = 75 + Math.round(random() * 30)
  const problems = Array.from({ length: 9 }, (_, index): Values => {
    // Two problems a grade, counted down from the hardest and never below 2: a hardest of 6 gives
    // 2, 3, 3, 4, 4, 5, 5, 6, 6.
    const grade = Math.max(2, hardest - Math.floor((8 - index) / 2))
    // Anything below the hardest is climbed, the hardest about half the time. The two top grades
    // take 2 to 5 attempts, so a flash comes only from easier ones.
    const isSent = grade < hardest || random() < 0.5
    const attempts = grade >= hardest - 1 ? 2 + Math.floor(random() * 4) : 1
    return {
      boulder_grade: grade,
      attempts,
      ascent_outcome: !isSent ? 'attempted' : attempts === 1 ? 'flash' : 'completed',
    }
  })
  return {
    title,
    notes: null,
    domain: SessionDomain.Movement,
    durationMinutes: minutes,
    rpe: 7,
    energyKcal: null,
    details: {
      exercises: [
        exercise(1, 'bouldering', problems, {
          duration: minutes * 60,
          climbing_setting: 'indoor',
          perceived_exertion: 7,
        }),
      ],
    },
  }
}

/**
 * There are no sets, so the length stands with the exercise as a whole.
 */
export const breathingSession = (title: string, exerciseCode: string, minutes: number): TrainingData => ({
  title,
  notes: null,
  domain: SessionDomain.Mindfulness,
  durationMinutes: minutes,
  rpe: null,
  energyKcal: null,
  details: { exercises: [exercise(1, exerciseCode, [], { practice_duration: minutes })] },
})
