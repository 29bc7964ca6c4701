/*
 * Records sessions, reads them back and compares their estimated energy with figures worked out by
 * hand for a body of 60 kg. The cases share one in-memory service and workspace, so sessions pile
 * up there and each case finds its own by the id that recording returned.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import type { ExerciseRecord } from '@/contract/exercises/exerciseRecords'
import { exerciseOf } from '../connections/importedRecords'
import { demoPeople } from '../demo/people'
import { Service } from '../service'
import type { Workspace } from '../storage/workspace'
import { recordSession } from '../workouts/recordSession'
import { personContext } from './personContext'
import { exerciseEnergy, sessionEnergy } from './sessionEnergy'
import { trainings } from './trainings'

let service: Service
let workspace: Workspace
beforeAll(() => {
  service = new Service({ database: ':memory:' })
  const person = demoPeople[0] ?? expect.fail('There is nobody to train.')
  workspace = service.workspace(service.accounts.create({ ...person, timezone: 'UTC' }))
})
afterAll(() => service.close())

const squats = exerciseOf('back_squat', [{ weight: 60, repetitions: 5 }])
const run = exerciseOf('easy_run', [{ duration: 600, distance: 1500 }])
const breathing = exerciseOf('box_breathing', [{ practice_duration: 10 }])

function recorded(...exercises: ExerciseRecord[]) {
  const recordId = recordSession(workspace, { startedAt: workspace.now, durationSeconds: 3600, exercises })
  const session = trainings.find(workspace, recordId)
  if (!session) throw new Error('Nothing was recorded.')
  return session
}
/**
 * A function, since the workspace exists only once beforeAll has run.
 */
const context = () => ({ ...personContext(workspace), weight: 60 })

// Squats tell no time and take what is left of the hour: 10 minutes of running at 8 kcal plus 50
// of squats at 4 make 280. Breathing adds nothing but still uses up its 10 minutes.
it.each([
  ['an hour of squats', [squats], 240],
  ['breathing before 50 minutes of squats', [breathing, squats], 200],
  ['breathing after them', [squats, breathing], 200],
  ['a run before 50 minutes of squats', [run, squats], 280],
  ['a run after them', [squats, run], 280],
  ['nothing but breathing', [breathing], 0],
])('estimates the energy of %s by what took the time', (_, exercises, kilocalories) => {
  expect(sessionEnergy(recorded(...exercises), context()).energy?.value).toBeCloseTo(kilocalories)
})

it('tells of a run within a workout its own energy', () => {
  const session = recorded(squats, run)
  // The squats have no time of their own, hence null; the run goes by distance, 1.5 km × 0.9 × 60
  // kg = 81.
  const energies = session.body.data.details.exercises.map((own) => exerciseEnergy(session, own, context()).energy)
  expect(energies).toMatchObject([null, { value: expect.closeTo(81) }])
})
