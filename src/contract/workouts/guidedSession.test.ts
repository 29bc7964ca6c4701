/*
 * Checks the rules for reporting a finished guided session, the grouping of guided codes and the
 * record made from a session. Three base requests, one for each group of guides, are valid as they
 * stand, and the cases alter one part at a time so that a refusal can be traced to that part. The
 * expected messages are compared as whole lists, so an additional complaint fails a case as surely
 * as a missing one.
 */
import { describe, expect, it } from 'vitest'
import { GuidedExerciseCode, isGuidedExercise, singleGuidedExercise } from './guidedExercises'
import {
  guidedRecordingExercise,
  GuidedSessionRequestSchema,
  isBreathingExercise,
  isMeditationExercise,
} from './guidedSession'
import { GuidedSessionError } from './refusals'

/**
 * Sixty seconds is the limit that the fixtures below fill exactly, and the blank notes are there
 * for the trimming test.
 */
const practice = {
  sessionId: '5b7c1e0a-3f53-4c56-9a4c-0a3c5a1f2b11',
  startedAt: '2026-03-02T17:00:00Z',
  durationSeconds: 60,
  notes: '   ',
}
/**
 * Six rounds of 4 + 6 seconds make 60, just within the session.
 */
const box = { ...practice, exerciseCode: 'box_breathing', breathing: { cycles: 6, phaseSeconds: [4, 6] } }
/**
 * One set of 6 repetitions at 10 seconds makes 60 seconds of hanging, so shortening the session to
 * 59 is enough to break the rule.
 */
const hangs = {
  ...practice,
  exerciseCode: 'hangboard_repeaters',
  hangboard: { hangs: [{ set: 1, seconds: 10, repetitions: 6 }], restSeconds: 0, setRestSeconds: 0 },
}
const meditation = { ...practice, exerciseCode: 'mantra_meditation' }

const mismatch = "Provide the completed guide's matching observations."
const tooManyRounds = 'Complete rounds cannot exceed session time.'

describe('request', () => {
  // Breathing time is rounded down before it is compared: 6 × (4.05 + 6.05) = 60.6 counts as 60
  // and passes, while 6 × (4.1 + 6.1) = 61.2 counts as 61 and is refused.
  it.each<[string, object, string[]]>([
    ['breathing that fills the session', box, []],
    ['hangs that fill the session', hangs, []],
    ['a meditation', meditation, []],
    ['no finished round', { ...box, breathing: { cycles: 0, phaseSeconds: [4, 6] } }, []],
    ['rounds over by part of a second', { ...box, breathing: { cycles: 6, phaseSeconds: [4.05, 6.05] } }, []],
    ['rounds over by a second', { ...box, breathing: { cycles: 6, phaseSeconds: [4.1, 6.1] } }, [tooManyRounds]],
    ['hangs over by a second', { ...hangs, durationSeconds: 59 }, ['Hang time cannot exceed session time.']],
    ['breathing without its rounds', { ...box, breathing: undefined }, [mismatch]],
    ['hangs without their log', { ...hangs, hangboard: undefined }, [mismatch]],
    ['a meditation with rounds', { ...meditation, breathing: box.breathing }, [mismatch]],
    [
      'a load without its mode',
      { ...hangs, hangboard: { ...hangs.hangboard, loadKg: 5 } },
      ['A load needs added-load or assistance context.'],
    ],
  ])('judges %s', (_name, request, messages) => {
    const issues = GuidedSessionRequestSchema.safeParse(request).error?.issues ?? []
    expect(issues.map((issue) => issue.message)).toEqual(messages)
  })

  // Only the path is compared, so the wording of the hold's message may change freely.
  it('reports a foreign hold at the hangboard', () => {
    const hangboard = { ...hangs.hangboard, leftHand: { holdId: 'triple_rung__edge20__0' } }
    const issues = GuidedSessionRequestSchema.safeParse({ ...hangs, hangboard }).error?.issues
    expect(issues?.map((issue) => issue.path)).toEqual([['hangboard']])
  })

  it('keeps notes of blanks as an empty text', () => {
    expect(GuidedSessionRequestSchema.parse(meditation).notes).toBe('')
  })
})

// Six breathing codes and eight meditations, with the hangboard as the remaining one, account for
// the 15 guided codes. A new code without a group counts as a meditation and changes the second
// number.
it('sorts every guided code into exactly one group', () => {
  const codes = Object.values(GuidedExerciseCode)
  expect(codes.filter(isBreathingExercise)).toHaveLength(6)
  expect(codes.filter(isMeditationExercise)).toHaveLength(8)
  expect(['pull_up', 'constructor', ''].some(isGuidedExercise)).toBe(false)
  expect(isMeditationExercise('pull_up')).toBe(false)
})

it('finds the single guided exercise of a workout', () => {
  const guided = { exerciseCode: 'box_breathing' }
  const workout = (...blocks: { exerciseCode: string }[][]) => ({ blocks: blocks.map((exercises) => ({ exercises })) })
  // `toBe` asks for the very same object, not a copy.
  expect(singleGuidedExercise(workout([guided]))).toBe(guided)
  expect(singleGuidedExercise(workout([guided], [guided]))).toBeNull()
  expect(singleGuidedExercise(workout([{ exerciseCode: 'pull_up' }]))).toBeNull()
  expect(singleGuidedExercise()).toBeNull()
})

it('records a practice in minutes with its variant, and hangs as their sets', () => {
  // The record holds minutes, so 90 seconds become 1.5.
  const request = GuidedSessionRequestSchema.parse({ ...meditation, durationSeconds: 90, variantCode: 'silent' })
  expect(guidedRecordingExercise(request)).toEqual({
    exerciseCode: 'mantra_meditation',
    variant: 'silent',
    values: [{ fieldCode: 'practice_duration', value: 1.5 }],
  })
  // The variant is given on purpose: the record of hangs must leave it out.
  const hangRequest = GuidedSessionRequestSchema.parse({ ...hangs, variantCode: 'silent' })
  const recorded = guidedRecordingExercise(hangRequest)
  expect(recorded).not.toHaveProperty('variant')
  expect(recorded.entries).toHaveLength(1)
})

it('leaves a missing session to the general errors', () => {
  // 404 is the one status here that other refusals accept and this one does not.
  expect([400, 404, 409, 422, 500].filter((status) => GuidedSessionError.matchesStatus(status))).toEqual([
    400, 409, 422,
  ])
})
