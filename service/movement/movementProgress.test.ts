import { afterEach, beforeEach, expect, it } from 'vitest'
import { demoPeople } from '../demo/people'
import { Service } from '../service'
import type { Workspace } from '../storage/workspace'
import { recordSession } from '../workouts/recordSession'
import { movementProgress } from './movementProgress'

let service: Service
let workspace: Workspace
beforeEach(() => {
  service = new Service({ database: ':memory:', now: () => new Date('2024-03-13T12:00:00Z') })
  const person = demoPeople[0] ?? expect.fail('There is nobody to train.')
  workspace = service.workspace(service.accounts.create({ ...person, timezone: 'Europe/Zurich' }))
})
afterEach(() => service.close())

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
