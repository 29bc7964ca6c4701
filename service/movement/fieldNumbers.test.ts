import { afterEach, beforeEach, expect, it } from 'vitest'
import { demoPeople } from '../demo/people'
import { effortsAmong } from '../endurance/activity/bestEfforts'
import { Service } from '../service'
import type { Workspace } from '../storage/workspace'
import { recordSession } from '../workouts/recordSession'
import { toMovementSession } from './movementSession'
import { readPersonalRecords } from './personalRecords'
import { personContext } from './personContext'
import { trainings } from './trainings'

let service: Service
let workspace: Workspace
beforeEach(() => {
  service = new Service({ database: ':memory:', now: () => new Date('2024-03-13T12:00:00Z') })
  const person = demoPeople[0] ?? expect.fail('There is nobody to train.')
  workspace = service.workspace(service.accounts.create({ ...person, timezone: 'UTC' }))
})
afterEach(() => service.close())

it('counts every interval into the totals of a session, but takes them for no unbroken run', () => {
  const values = [
    { fieldCode: 'intervals', value: 5 },
    { fieldCode: 'distance', value: 1000 },
    { fieldCode: 'duration', value: 240 },
  ]
  recordSession(workspace, {
    startedAt: '2024-03-12T10:00:00Z',
    exercises: [{ exerciseCode: 'track_intervals', values: [], entries: [{ values }] }],
  })
  const [training] = trainings.list(workspace)
  if (!training) throw new Error('Nothing was recorded.')
  const context = personContext(workspace)

  expect(toMovementSession(training, context).metrics).toMatchObject([
    { code: 'duration', quantity: { value: 20, unit: 'min' } },
    { code: 'distance', quantity: { value: 5, unit: 'km' } },
  ])
  expect(training.body.data.details.exercises.flatMap((exercise) => effortsAmong(exercise))).toMatchObject([
    { distanceMeters: 1000, elapsedSeconds: 240 },
  ])
  expect(readPersonalRecords(workspace, context)).toMatchObject([{ value: 1000, elapsedSeconds: 240 }])
})
