/*
 * Checks reviews of training blocks and changes of enrolment through the real client, against a
 * service started anew for each test. Both tests follow the same pattern: read the current state,
 * send it along as the expected one, and see a change refused when that state is outdated. The
 * clock is a variable that a test moves forward, which makes start days and phase days
 * predictable.
 */
import { randomUUID } from 'node:crypto'
import { afterEach, assert, beforeEach, expect, it } from 'vitest'
import type { ProgramEnrollmentUpdate } from '@/contract/programmes/enrolment'
import { CompanionRepository } from '@/core/client/companionRepository'
import { TestService } from '@tests/support/testService'

/**
 * The service reads this through a function, so assigning a later date in the middle of a test
 * moves its clock without a restart.
 */
let now: Date
let running: TestService
let client: CompanionRepository

beforeEach(async () => {
  now = new Date('2026-03-02T12:00:00Z')
  running = await TestService.start({ now: () => now })
  const token = await running.signIn('nora')
  client = new CompanionRepository({ apiBase: `${running.address}/api`, token: async () => token })
})
afterEach(() => running.close())

it('takes one review of a training block after the other, and refuses an outdated one', async () => {
  await client.planExerciseSession({
    requestId: randomUUID(),
    title: 'Bouldering',
    scheduledFor: { date: '2026-03-03', time: '18:00' },
    exercises: [],
    programme: { templateId: 'bouldering', version: 1 },
    sessions: ['2026-03-03', '2026-03-05'].map((date) => ({
      title: 'Bouldering',
      scheduledFor: { date, time: '18:00' },
      exercises: [{ exerciseCode: 'bouldering', prescription: {} }],
    })),
  })
  // Loaded anew at each call, since each review changes the revision.
  const current = async () =>
    (await client.loadTrainingProgrammes('bouldering'))[0] ?? assert.fail('There is no block.')
  const { planId, revision: first } = await current()
  const review = (response: 'comfortable' | 'demanding' | 'discomfort', expectedRevision: number) =>
    client.reviewTrainingProgramme({ requestId: randomUUID(), planId, expectedRevision, response })

  const { revision } = await review('comfortable', first)
  expect(await current()).toMatchObject({ revision, review: { response: 'comfortable' } })
  // The review before has raised the revision, so `first` no longer fits.
  await expect(review('demanding', first)).rejects.toThrow('changed elsewhere')
  await review('discomfort', revision)
  const { sessions, ...block } = await current()
  expect([block.review?.response, sessions.length]).toEqual(['discomfort', 2])
})

it('keeps the start of a program while its phases change, and nothing of one that was left', async () => {
  // Reads the active enrolment right before the change, so a refusal in here comes from the change
  // itself and not from an outdated expectation.
  const change = async (update: Pick<ProgramEnrollmentUpdate, 'programCode' | 'phaseCode'>) => {
    const { active: expectedEnrollment } = await client.loadPrograms()
    await client.setProgram({ ...update, expectedEnrollment, mutationId: randomUUID() })
    return (await client.loadBootstrap()).workspace?.program
  }
  const running = 'running_foundations'
  const started = await change({ programCode: running, phaseCode: 'run_walk' })
  expect(started).toMatchObject({ startedOn: '2026-03-02', phaseStart: '2026-03-02' })
  now = new Date('2026-03-20T12:00:00Z')
  const { id } = started ?? {}
  const next = { id, startedOn: '2026-03-02', phaseStart: '2026-03-20' }
  expect(await change({ programCode: running, phaseCode: 'continuous_running' })).toMatchObject(next)
  // Naming the same phase again a day later must not restart it: phaseStart stays on the 20th.
  now = new Date('2026-03-21T12:00:00Z')
  expect(await change({ programCode: running, phaseCode: 'continuous_running' })).toMatchObject(next)
  // The phase `taper` exists, but belongs to `running_event`.
  await expect(change({ programCode: running, phaseCode: 'taper' })).rejects.toThrow('no such phase')

  // The id is still right, but the phase has moved on to `continuous_running`; that alone makes
  // the expectation outdated.
  const seen = { programCode: running, phaseCode: 'run_walk', id: id ?? '' } as const
  const leave = { programCode: null, phaseCode: null }
  await expect(client.setProgram({ ...leave, expectedEnrollment: seen, mutationId: randomUUID() })).rejects.toThrow(
    'changed elsewhere',
  )
  expect(await change(leave)).toBeNull()
  // Taking up the same programme after leaving it is a new enrolment, with a new id and today as
  // its start.
  const again = await change({ programCode: running, phaseCode: 'run_walk' })
  expect(again).toMatchObject({ startedOn: '2026-03-21', phaseStart: '2026-03-21' })
  expect(again?.id).not.toBe(id)
})
