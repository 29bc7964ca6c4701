/*
 * Tests the command schemas by what they accept, keep and report. The commands are built from
 * shared valid parts, and each failing case changes one thing, so a refusal can be traced to that
 * change.
 */
import { describe, expect, it } from 'vitest'
import { WorkoutMutationSchema, WorkoutSessionAppCommandSchema, WorkoutStartSourceSchema } from './workoutCommand'

/**
 * One UUID serves as every key, which works because the schemas check the form of keys and not
 * whether they differ.
 */
const key = crypto.randomUUID()
const onSession = { requestId: key, sessionId: key, expectedVersion: 3 }
const set = { key, values: [], completedAt: null }
const exercise = { key, exerciseCode: 'bench_press', values: [], sets: [set], skipped: false }

describe("the app's commands", () => {
  const update = { action: 'update', ...onSession, exercises: [exercise], status: 'active', rest: null }

  // Comparing with the input matters here: zod strips unknown keys silently, so success alone
  // wouldn't show that `visibility` and `occurredAt` survive.
  it('keep what only the app sends', () => {
    const finish = { action: 'finish', ...onSession, visibility: 'private' }
    const dated = { ...update, occurredAt: '2026-03-01T10:00:00.000Z' }
    expect(WorkoutSessionAppCommandSchema.parse(finish)).toEqual(finish)
    expect(WorkoutSessionAppCommandSchema.parse(dated)).toEqual(dated)
  })

  it('fail rather than lose a field that is wrong', () => {
    const finish = { action: 'finish', ...onSession, visibility: 'hidden' }
    expect(WorkoutSessionAppCommandSchema.safeParse(finish).success).toBe(false)
  })

  it.each([
    { exercises: Array.from({ length: 101 }, () => exercise) },
    { exercises: [{ ...exercise, sets: Array.from({ length: 201 }, () => set) }] },
    { exercises: [{ ...exercise, values: Array.from({ length: 41 }, () => ({ fieldCode: 'weight', value: 1 })) }] },
    { status: 'finished' },
  ])('stay within the bounds of a workout', (change) => {
    // The unchanged command must pass first; otherwise the refusal below could have another cause.
    // The cases go one past the limits of 100 exercises, 200 sets and 40 values.
    expect(WorkoutSessionAppCommandSchema.safeParse(update).success).toBe(true)
    expect(WorkoutSessionAppCommandSchema.safeParse({ ...update, ...change }).success).toBe(false)
  })
})

it('anchors a rest to an exercise and a set, or to neither', () => {
  const anchor = 'Provide both exerciseKey and setKey to anchor rest, or omit both.'
  // Gives an empty list for a mutation that passes.
  const messages = (mutation: object) =>
    WorkoutMutationSchema.safeParse(mutation).error?.issues.map((issue) => issue.message) ?? []
  const rest = { endsAt: '2026-03-01T10:00:00Z' }
  expect(messages({ kind: 'start_rest', seconds: 60 })).toEqual([])
  expect(messages({ kind: 'start_rest', seconds: 60, setKey: key })).toEqual([anchor])
  expect(messages({ kind: 'rest', rest: { ...rest, exerciseKey: key, setKey: key } })).toEqual([])
  expect(messages({ kind: 'rest', rest: { ...rest, exerciseKey: key } })).toEqual([anchor])
})

// A plan item's state version starts at 0, whereas a routine's version must be positive.
it('starts from the first state of a plan item, but from no version 0', () => {
  const accepts = (source: object) => WorkoutStartSourceSchema.safeParse(source).success
  expect(accepts({ kind: 'plan', planItemId: 4, expectedStateVersion: 0 })).toBe(true)
  expect(accepts({ kind: 'routine', routineId: 4, version: 0 })).toBe(false)
})
