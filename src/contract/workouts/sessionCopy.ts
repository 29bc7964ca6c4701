import type { WorkoutExercise, WorkoutSession, WorkoutSet } from './workoutSession'

// `structuredClone` takes ten times as long for a big workout and refuses the reactive objects in which screens hold one.

export const copySet = (set: WorkoutSet): WorkoutSet => ({
  ...set,
  values: set.values.map((value) => ({ ...value })),
  ...(set.project && { project: { ...set.project } }),
})

export const copyExercise = (exercise: WorkoutExercise): WorkoutExercise => ({
  ...exercise,
  values: exercise.values.map((value) => ({ ...value })),
  sets: exercise.sets.map(copySet),
  ...(exercise.activity && { activity: { ...exercise.activity } }),
  ...(exercise.recording && { recording: { ...exercise.recording } }),
})

/** Copies what a workout changes while it runs; what it only reads (plan, definitions, earlier sets) is shared. */
export const copySession = (session: WorkoutSession): WorkoutSession => ({
  ...session,
  exercises: session.exercises.map(copyExercise),
  rest: session.rest && { ...session.rest },
})
