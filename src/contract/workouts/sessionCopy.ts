import type { WorkoutExercise, WorkoutSession, WorkoutSet } from './workoutSession'

// `structuredClone` takes ten times as long for a big workout and refuses the reactive objects in which screens hold one.
function plainCopy<Value>(value: Value): Value
function plainCopy(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(plainCopy)
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, plainCopy(entry)]))
}

/** Spelled out, since a workout can hold 20,000 of them. */
export const copySet = (set: WorkoutSet): WorkoutSet => ({
  ...set,
  values: set.values.map((value) => ({ ...value })),
  ...(set.project && { project: { ...set.project } }),
})

export function copyExercise({ sets, ...exercise }: WorkoutExercise): WorkoutExercise {
  return { ...plainCopy(exercise), sets: sets.map(copySet) }
}

/** Copies what a workout changes while it runs; what it only reads (plan, definitions, earlier sets) is shared. */
export const copySession = (session: WorkoutSession): WorkoutSession => ({
  ...session,
  exercises: session.exercises.map(copyExercise),
  rest: plainCopy(session.rest),
})
