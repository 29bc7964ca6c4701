/*
 * Checks which combinations of plan parts are accepted and what is reported for the rest. Each
 * case is merged over a small valid base, and the full ordered list of paths and messages is
 * compared, so the order of the schema's checks matters too.
 */
import { expect, it } from 'vitest'
import { PlanCommandSchema, PlanDeleteCommandSchema } from './planCommand'

const requestId = '5b0c2b52-3f0e-4d6c-9f0e-2f7a4f6a7c11'
const scheduledFor = { date: '2025-01-07', time: '18:30' }
const exercises = [{ exerciseCode: 'deadlift', prescription: {} }]
const sessions = [{ title: 'Week 1', scheduledFor, exercises }]
const routine = { routineId: 1, version: 1 }

/**
 * The same message answers two opposite mistakes, no exercise source at all and both at once.
 */
const noExercise = ['exercises', 'Choose a saved routine or at least one exercise.']
const notBoth = ['sessions', 'Choose individual sessions or a repeated workout.']

// Sessions next to exercises or a routine give one complaint, since the rule about exercise
// sources is skipped when sessions exist. The time 24:00 is likewise reported once, at its own
// field.
it.each([
  [{ exercises }, []],
  [{ routine }, []],
  [{ sessions, programme: { templateId: 'first_10k', version: 1 } }, []],
  [{ planId: 1 }, [['expectedRevision', 'Reload this plan before editing.'], noExercise]],
  [{ exercises, planItemId: 1 }, [['planItemId', 'Choose a plan for this occurrence.']]],
  [{ routine, exercises }, [noExercise]],
  [{ sessions, exercises }, [notBoth]],
  [{ sessions, routine }, [notBoth]],
  [
    { exercises, programme: { templateId: 'first_10k', version: 1 } },
    [['programme', 'A programme needs its individual sessions.']],
  ],
  [
    { exercises, recurrence: { frequency: 'daily', until: '2025-01-06' } },
    [['recurrence', 'The end date must follow the start date.']],
  ],
  [{ exercises, scheduledFor: { ...scheduledFor, time: '24:00' } }, [['scheduledFor.time', 'Use local HH:MM.']]],
])('plan command %j', (change, expected) => {
  // The change is spread last so that it can replace the base schedule.
  const result = PlanCommandSchema.safeParse({ requestId, title: 'Strength', scheduledFor, ...change })
  expect((result.error?.issues ?? []).map(({ path, message }) => [path.join('.'), message])).toEqual(expected)
})

it('removing one occurrence needs to know which', () => {
  const command = { requestId, planId: 1, expectedRevision: 1 }
  expect(PlanDeleteCommandSchema.safeParse({ ...command, scope: 'series' }).success).toBe(true)
  const result = PlanDeleteCommandSchema.safeParse({ ...command, scope: 'occurrence' })
  expect(result.error?.issues).toMatchObject([{ message: 'Choose a session to delete.' }])
})
