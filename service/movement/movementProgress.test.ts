/*
 * Checks which cards the movement page picks by itself and how a workout's time is divided among
 * its exercises. Each case records sessions in a fresh in-memory service with a fixed clock and
 * reads them through movementProgress or exerciseEvidence.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'
import { demoPeople } from '../demo/people'
import { Service } from '../service'
import type { Workspace } from '../storage/workspace'
import { recordSession } from '../workouts/recordSession'
import { exerciseEvidence } from './exerciseEvidence'
import { movementProgress } from './movementProgress'

let service: Service
let workspace: Workspace
beforeEach(() => {
  service = new Service({ database: ':memory:', now: () => new Date('2024-03-13T12:00:00Z') })
  const person = demoPeople[0] ?? expect.fail('There is nobody to train.')
  workspace = service.workspace(service.accounts.create({ ...person, timezone: 'Europe/Zurich' }))
})
afterEach(() => service.close())

// Columns are the exercises done, the cards expected and the exercises expected on the progress
// card. Cycling appears on the running card, which serves the endurance sports together, and
// neither runs nor climbs may turn up a second time as exercise progress.
it.each([
  [['cycling_session'], ['activity', 'running'], []],
  [['bouldering'], ['activity', 'climbing_grades'], []],
  [['running_session', 'back_squat'], ['activity', 'exercise_progress', 'running'], ['back_squat']],
])('shows each of %j on one card', (done, visualizations, exerciseCodes) => {
  for (const exerciseCode of done) {
    recordSession(workspace, {
      startedAt: '2024-03-12T10:00:00Z',
      exercises: [{ exerciseCode, values: [], entries: [] }],
    })
  }
  expect(movementProgress(workspace, { weeks: 12, includeRecords: false }).presentation).toMatchObject({
    visualizations,
    exerciseCodes,
  })
})

it('takes of a workout with a practice in it what is movement', () => {
  recordSession(workspace, {
    startedAt: '2024-03-12T10:00:00Z',
    durationSeconds: 3600,
    exercises: [
      { exerciseCode: 'back_squat', values: [], entries: [], activeEnergy: { value: 210 } },
      { exerciseCode: 'box_breathing', values: [{ fieldCode: 'practice_duration', value: 10 }], entries: [] },
    ],
  })
  const { activity, sports } = movementProgress(workspace, { weeks: 1, includeRecords: false })
  const measured = { value: 210, lower: null, upper: null }
  // The workout took 60 minutes and the breathing practice 10 of them, which leaves 50 for
  // movement. The energy was recorded for the squats alone and carries no bounds, so it stays a
  // measured 210.
  expect(activity?.weeks).toMatchObject([{ minutes: { value: 50 }, energy: measured }])
  // The session is marked as mixed because its practice was cut away.
  expect(activity?.sessions).toMatchObject([{ mixedDomains: true, energy: measured }])
  expect(sports?.exerciseChoices).toMatchObject([{ exerciseCode: 'back_squat' }])
})

it('tells of an exercise the time that went into it, not that of the whole workout', () => {
  const squats = { exerciseCode: 'back_squat', values: [], entries: [] }
  const climb = { exerciseCode: 'bouldering', values: [{ fieldCode: 'duration', value: 1200 }], entries: [] }
  recordSession(workspace, { startedAt: '2024-03-12T10:00:00Z', durationSeconds: 3600, exercises: [squats, climb] })
  const minutesOf = (code: string) => exerciseEvidence(workspace, code).occurrences[0]?.durationMinutes
  // The climb has its own time, 1200 s or 20 minutes. The squats have none, so they get what
  // remains of the hour, 40 minutes.
  expect([minutesOf('bouldering'), minutesOf('back_squat')]).toEqual([20, 40])
})
