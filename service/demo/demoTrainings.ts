/*
 * Holds the demo trainings in both languages and turns one into the workout that a plan item
 * carries. `sets` and `run` build the prescriptions while the table is made; `demoWorkout` later
 * looks up each exercise in the catalogue and fills in labels and notes for one language. The
 * schedule takes titles, summaries and minutes from the same table, and strength sessions take
 * their planned weights from it.
 */
import type { EndurancePrescription } from '@/contract/endurance/endurancePrescription'
import type { Prescription } from '@/contract/exercises/prescription'
import { CompletionKind, SessionFocus, WorkoutBlockKind } from '@/contract/records/vocabulary'
import type { PlannedExercise, PlanWorkout } from '@/contract/sync/planItem'
import { exercisesByCode } from '../catalogue/exerciseCatalogue'
import type { Words } from './demoMeals'

interface DemoExercise {
  readonly code: string
  readonly prescription?: Prescription
  readonly note?: Words
  /** How long the exercise is done in one go. */
  readonly seconds?: number
}

export interface DemoTraining {
  readonly title: Words
  readonly summary: Words
  readonly notes?: Words
  readonly focus: SessionFocus
  readonly minutes: number
  readonly exercises: readonly DemoExercise[]
}

type FieldValues = Readonly<Record<string, number>>

/**
 * `sets(3, 120, { weight: 45 }, [8, 10])` gives three equal entries of 45 with a range of 8 to 10
 * repetitions. A fixed number of repetitions goes into `values` instead, as for the squat.
 */
const sets = (count: number, restSeconds: number, values: FieldValues, repetitions?: readonly [number, number]) => ({
  restSeconds,
  entries: Array.from({ length: count }, () => ({
    values: Object.entries(values).map(([fieldCode, value]) => ({ fieldCode, value })),
    ...(repetitions && { ranges: [{ fieldCode: 'repetitions', lower: repetitions[0], upper: repetitions[1] }] }),
  })),
})

/**
 * Seconds with equal limits, so the length is exact: 5 gives 300 to 300.
 */
const minutes = (count: number) => ({ lower: count * 60, upper: count * 60 })
/**
 * The two walks come on top of the run: 30 to 40 minutes of running make 40 to 50 in all.
 */
const run = (purpose: 'easy' | 'long', fewestMinutes: number, mostMinutes: number): EndurancePrescription => ({
  purpose,
  steps: [
    { id: 'warm-up', kind: 'warm_up', activity: 'walk', durationSeconds: minutes(5) },
    {
      id: 'run',
      kind: 'work',
      activity: 'move',
      effort: 'easy',
      durationSeconds: { lower: fewestMinutes * 60, upper: mostMinutes * 60 },
    },
    { id: 'cool-down', kind: 'cool_down', activity: 'walk', durationSeconds: minutes(5) },
  ],
})

/**
 * The titles also serve to find stored items again when the language changes. Different entries
 * must therefore not share a title in the same language, and an item stored under a title that was
 * later reworded is no longer translated.
 */
export const demoTrainings = {
  lowerBody: {
    title: { en: 'Lower body strength', de: 'Unterkörper-Kraft' },
    summary: { en: '5 exercises', de: '5 Übungen' },
    notes: {
      en: 'Squats first, while you are fresh. Stop a set while one more clean repetition would be possible.',
      de: 'Kniebeugen zuerst, solange du frisch bist. Beende einen Satz, solange noch eine saubere Wiederholung möglich wäre.',
    },
    focus: SessionFocus.Strength,
    minutes: 55,
    exercises: [
      {
        code: 'back_squat',
        prescription: sets(3, 150, { repetitions: 5, weight: 60 }),
        note: {
          en: 'Add 2.5 kg if all sets felt easy last time.',
          de: 'Nimm 2,5 kg mehr, wenn letztes Mal alle Sätze leicht waren.',
        },
      },
      { code: 'romanian_deadlift', prescription: sets(3, 120, { weight: 45 }, [8, 10]) },
      { code: 'split_squat', prescription: sets(2, 90, { weight: 10 }, [8, 10]) },
      { code: 'standing_calf_raise', prescription: sets(3, 60, {}, [12, 15]) },
      { code: 'plank', prescription: sets(3, 45, { duration: 40 }) },
    ],
  },
  upperBody: {
    title: { en: 'Upper body strength', de: 'Oberkörper-Kraft' },
    summary: { en: '4 exercises', de: '4 Übungen' },
    notes: {
      en: 'Take one light set of each exercise first.',
      de: 'Mach von jeder Übung zuerst einen leichten Satz.',
    },
    focus: SessionFocus.Strength,
    minutes: 45,
    exercises: [
      { code: 'dumbbell_bench_press', prescription: sets(3, 120, { weight: 15 }, [8, 10]) },
      { code: 'lat_pulldown', prescription: sets(3, 90, { weight: 35 }, [8, 12]) },
      { code: 'dumbbell_shoulder_press', prescription: sets(3, 90, { weight: 7.5 }, [8, 10]) },
      { code: 'face_pull', prescription: sets(2, 60, { weight: 12.5 }, [12, 15]) },
    ],
  },
  run: {
    title: { en: 'Easy run along the river', de: 'Lockerer Lauf am Fluss' },
    summary: { en: 'At a pace that lets you talk', de: 'In einem Tempo, in dem du reden kannst' },
    focus: SessionFocus.Endurance,
    minutes: 50,
    exercises: [{ code: 'easy_run', prescription: { endurance: run('easy', 30, 40) } }],
  },
  longRun: {
    title: { en: 'Long run', de: 'Langer Lauf' },
    summary: { en: 'A little further than last week', de: 'Etwas weiter als letzte Woche' },
    focus: SessionFocus.Endurance,
    minutes: 75,
    exercises: [{ code: 'long_run_session', prescription: { endurance: run('long', 55, 70) } }],
  },
  boxBreathing: {
    title: { en: 'Box breathing', de: 'Box-Atmung' },
    summary: { en: '5 min', de: '5 min' },
    focus: SessionFocus.Recovery,
    minutes: 5,
    exercises: [{ code: 'box_breathing', seconds: 300 }],
  },
} as const satisfies Readonly<Record<string, DemoTraining>>
/**
 * Except for runs, the key is part of the seed in `isDemoEntryDone`, so renaming one changes which
 * days count as done.
 */
export type DemoTrainingKey = keyof typeof demoTrainings

/** The training as a plan item carries it; `instance` numbers its exercises in the whole plan. */
export function demoWorkout(training: DemoTraining, locale: keyof Words, instance: number): PlanWorkout {
  // The ids go up from `instance`: 200020 gives 200020, 200021 and so on. The first has to be
  // `instance` itself, as `translate` reads the number back from it. An exercise with `seconds` is
  // complete after that time, so box breathing gets 300 and the unit s; the others are open, with
  // null for both.
  const exercises = training.exercises.map(({ code, prescription, note, seconds }, index): PlannedExercise => {
    const exercise = exercisesByCode(locale).get(code)
    // A code that the catalogue lacks, or has without a schema, stops the writing of the plans
    // instead of leaving a workout with a gap.
    if (!exercise?.schema) throw new Error(`The demo plan has an unknown exercise, ${code}`)
    return {
      plannedExerciseInstanceId: String(instance + index),
      exerciseCode: code,
      schemaCode: exercise.schema.code,
      label: exercise.label,
      completionKind: seconds === undefined ? CompletionKind.Open : CompletionKind.Duration,
      completionValue: seconds ?? null,
      completionUnit: seconds === undefined ? null : 's',
      ...(prescription && { prescription }),
      description: note?.[locale] ?? null,
      videoUrl: null,
      targets: [],
    }
  })
  // All exercises sit in one block that is done once; `translate` relies on this, as it looks at
  // the first block only.
  return {
    kind: training.focus,
    summary: training.summary[locale],
    blocks: [
      {
        id: `block-${instance}`,
        kind: WorkoutBlockKind.Work,
        label: training.title[locale],
        repeatCount: 1,
        notes: training.notes?.[locale] ?? null,
        exercises,
      },
    ],
  }
}
