/*
 * Times one update of a very large workout: 100 exercises of 200 sets make 20,000 completed sets.
 * The command repeats the session's exercises unchanged, so the time is that of going through them
 * and not of any new values.
 */
import type { WorkoutUpdateCommand } from '@/contract/workouts/workoutCommand'
import { applyWorkoutUpdate } from '@/contract/workouts/workoutRules'
import type { WorkoutExercise, WorkoutSession } from '@/contract/workouts/workoutSession'
import { type Cost, timeOf } from '../cost'

const startedAt = '2026-03-01T10:00:00.000Z'

/**
 * Each exercise and set gets its own random key, so none can be taken for another although their
 * values are alike.
 */
const exercises = (): WorkoutExercise[] =>
  Array.from({ length: 100 }, () => ({
    key: crypto.randomUUID(),
    exerciseCode: 'bench_press',
    values: [],
    sets: Array.from({ length: 200 }, () => ({
      key: crypto.randomUUID(),
      values: [
        { fieldCode: 'repetitions', value: 8 },
        { fieldCode: 'weight', value: 60 },
      ],
      completedAt: startedAt,
    })),
    skipped: false,
  }))

export default async function (): Promise<Cost> {
  const session: WorkoutSession = {
    sessionId: crypto.randomUUID(),
    version: 1,
    status: 'active',
    source: { kind: 'exercises', title: 'Gym', exercises: [] },
    title: 'Gym',
    startedAt,
    updatedAt: startedAt,
    pausedAt: null,
    exercises: exercises(),
    snapshot: [],
    rest: null,
    serverTime: startedAt,
    definitions: [],
    previous: [],
    bests: [],
    scales: [],
  }
  // Session id and version are copied from the session, so the command is addressed to its current
  // state. The exercises are a deep copy: equal in value, but sharing no objects with the session,
  // as if they had arrived from outside.
  const command: WorkoutUpdateCommand = {
    action: 'update',
    requestId: crypto.randomUUID(),
    sessionId: session.sessionId,
    expectedVersion: session.version,
    exercises: structuredClone(session.exercises),
    status: 'active',
    rest: null,
  }
  return {
    what: 'One update of a workout with 100 exercises of 200 sets',
    value: await timeOf(() => applyWorkoutUpdate(session, command, startedAt)),
    unit: 'ms',
  }
}
