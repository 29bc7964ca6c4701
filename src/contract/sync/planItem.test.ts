/*
 * Checks the rules of plan items, planned exercises and workout targets that involve more than one
 * field. Each case spreads a small change over a shared fixture and compares the complete list of
 * issues, so an extra issue fails the test as well as a missing one.
 */
import { describe, expect, it } from 'vitest'
import { parseIssues } from '@/contract/records/parseIssues'
import { PlanItemSchema, PlannedExerciseSchema, WorkoutTargetSchema } from './planItem'

/**
 * Valid as it stands: a pending meal without a completion time. Because it is eligible for
 * confirmation, changing the status to cancelled is enough to break a rule.
 */
const item = {
  id: 'item',
  planId: 'plan',
  kind: 'meal',
  title: ' Porridge ',
  summary: 'Oats and berries',
  scheduledAt: '2026-03-02T08:00:00+01:00',
  activeEnergy: null,
  status: 'pending',
  completedAt: null,
  stateVersion: 0,
  confirmationEligible: true,
}

/**
 * Not valid by itself, having neither a value nor a range. Each case below supplies the numbers.
 */
const target = { id: 't', label: 'Pace', role: 'intensity', value: null, lower: null, upper: null, unit: 'bpm' }

const exercise = {
  plannedExerciseInstanceId: '7',
  exerciseCode: 'plank',
  schemaCode: 'timed_hold',
  label: 'Plank',
  completionKind: 'duration',
  completionValue: 600,
  completionUnit: 's',
  description: null,
  videoUrl: null,
  targets: [],
}

const workout = {
  kind: 'strength',
  summary: 'Core',
  blocks: [{ id: 'b', kind: 'work', label: 'Work', repeatCount: 1, notes: null, exercises: [exercise] }],
}

describe('a plan item', () => {
  it('loses the white space around its title', () => {
    expect(PlanItemSchema.parse(item).title).toBe('Porridge')
  })

  // Each change breaks exactly one rule. The text before the colon is the field that the issue
  // points to.
  it.each([
    [{ status: 'completed' }, 'completedAt: A completed item requires a completion time.'],
    [{ completedAt: item.scheduledAt }, 'completedAt: Only a completed item can carry a completion time.'],
    [{ status: 'cancelled' }, 'confirmationEligible: A cancelled item cannot be confirmed.'],
    [{ workout }, 'workout: Only a training item can contain a structured workout.'],
  ])('refuses %j', (change, issue) => {
    expect(parseIssues(PlanItemSchema, { ...item, ...change })).toEqual([issue])
  })

  // The same workout that a meal is refused for, so the kind alone makes the difference.
  it('may carry a workout when it is a training', () => {
    expect(PlanItemSchema.safeParse({ ...item, kind: 'training', workout }).success).toBe(true)
  })
})

describe('a planned exercise', () => {
  // No field stands before this message, since the rule concerns the exercise as a whole.
  const mismatch = ['Workout completion value and unit must match its kind.']

  // The fixture lasts 600 s. Changing only the kind to open leaves that value and unit behind,
  // which is a mismatch; they must become null together with it.
  it.each([
    [{}, []],
    [{ completionUnit: null }, mismatch],
    [{ completionKind: 'open' }, mismatch],
    [{ completionKind: 'open', completionValue: null, completionUnit: null }, []],
  ])('with %j has the issues %j', (change, issues) => {
    expect(parseIssues(PlannedExerciseSchema, { ...exercise, ...change })).toEqual(issues)
  })
})

describe('a workout target', () => {
  const incomplete = 'A workout target needs one value or one complete range.'

  // One bound alone does not count as a range, so value 5 with lower 4 passes while lower 4 alone
  // fails. Bounds of 10 and 8 form a complete range and break only the rule of order.
  it.each([
    [{ value: 5 }, []],
    [{ value: 5, lower: 4 }, []],
    [{ lower: 4, upper: 6 }, []],
    [{ value: 5, lower: 4, upper: 6 }, [incomplete]],
    [{ lower: 4 }, [incomplete]],
    [{ lower: 10, upper: 8 }, ['A workout target range must be ordered.']],
  ])('with %j has the issues %j', (change, issues) => {
    expect(parseIssues(WorkoutTargetSchema, { ...target, ...change })).toEqual(issues)
  })
})
