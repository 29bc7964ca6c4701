/*
 * Holds a fixed set of routines by id, whose exercises all come from one helper that repeats equal
 * sets.
 */
import type { RoutineExercise, RoutineSave } from '@/contract/workouts/routine'

function sets(exerciseCode: string, count: number, repetitions: number, weight: number): RoutineExercise {
  const values = [
    { fieldCode: 'repetitions', value: repetitions },
    { fieldCode: 'weight', value: weight },
  ]
  // Each entry is its own object, but all share the one `values` array, so changing it in one set
  // changes every set of that exercise. A count of 3 gives three entries.
  return { exerciseCode, prescription: { restSeconds: 90, entries: Array.from({ length: count }, () => ({ values })) } }
}

/** Stands in for the routines that the connected app holds today, by their id there. */
export const hevyRoutines: ReadonlyMap<string, RoutineSave> = new Map([
  [
    'hotel-gym',
    {
      title: 'Hotel gym',
      exercises: [
        sets('goblet_squat', 3, 12, 16),
        sets('dumbbell_bench_press', 3, 10, 12.5),
        sets('lat_pulldown', 3, 10, 30),
      ],
    },
  ],
  [
    'shoulders',
    {
      title: 'Shoulder care',
      exercises: [
        sets('face_pull', 3, 15, 12.5),
        sets('dumbbell_shoulder_press', 2, 12, 6),
        sets('lat_pulldown', 2, 12, 25),
      ],
    },
  ],
])
