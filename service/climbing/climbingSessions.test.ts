/*
 * Runs a real test service and talks to it as two people, to check climbing sessions and the
 * reported finger discomfort from end to end. The first test follows one session of Nora's through
 * creation, edit, start and deletion, each step relying on the version the previous one left. The
 * second reads the training status and compares it with the hangboard records.
 */
import { randomUUID } from 'node:crypto'
import { afterAll, beforeAll, expect, it } from 'vitest'
import type { SavedClimbingSession } from '@/contract/programmes/climbingSessions'
import { CompanionSnapshotSchema } from '@/contract/sync/snapshot'
import { CompanionRepository } from '@/core/client/companionRepository'
import { TestService } from '@tests/support/testService'

let running: TestService
/**
 * Nora's token, kept for the calls that go past her repository.
 */
let token: string
let mara: CompanionRepository
let nora: CompanionRepository
// Both tests share this service and these people, so what one test leaves behind is there for the
// other.
beforeAll(async () => {
  running = await TestService.start()
  const clientOf = (own: string) =>
    new CompanionRepository({ apiBase: `${running.address}/api`, token: async () => own })
  token = await running.signIn('nora')
  nora = clientOf(token)
  mara = clientOf(await running.signIn())
})
afterAll(() => running.close())

const session: SavedClimbingSession = {
  title: 'Laps',
  summary: 'Keep going.',
  description: 'Two routes, twice.',
  exerciseCode: 'climbing',
  focus: 'endurance',
  minutes: 40,
  prescription: { climbing: { attemptRestSeconds: 20, order: 'rounds' }, entries: [{ values: [] }, { values: [] }] },
}

it('keeps a session once, and lets only its owner change, start and delete the version that they saw', async () => {
  // Sent twice with one request id, as a client would after a lost answer. The list below must
  // still hold a single session.
  const create = { action: 'save', requestId: randomUUID(), session } as const
  await nora.saveClimbingSession(create)
  // The id is taken from the repeated call, which therefore has to answer with the session too.
  const sessionId = (await nora.saveClimbingSession(create))?.sessionId ?? 0
  expect(await nora.loadClimbingSessions()).toEqual([{ ...session, sessionId, version: 1 }])

  // A fresh request id for each command keeps it from being taken for a repeat of an earlier one.
  const of = (expectedVersion: number) => ({ requestId: randomUUID(), sessionId, expectedVersion })
  // The later spread replaces the request id of `create` and adds the session's id and expected
  // version, which turns the creation into an edit.
  const edit = (version: number) => ({ ...create, ...of(version), session: { ...session, title: 'More laps' } })
  // Calls the endpoint directly, so that the test can check the HTTP status as well as the body.
  const start = (version: number) =>
    running.call(
      'workout-session.php',
      {
        action: 'start',
        sessionId: randomUUID(),
        requestId: randomUUID(),
        source: { kind: 'climbing_session', templateId: sessionId, version },
      },
      token,
    )
  // Mara names the right id and version, yet gets the same answer as for a session that doesn't
  // exist.
  await expect(mara.saveClimbingSession(edit(1))).rejects.toThrow('no longer exists')
  expect(await nora.saveClimbingSession(edit(1))).toMatchObject({ title: 'More laps', version: 2 })
  // The edit before raised the version to 2, so version 1 is now outdated for editing, deleting
  // and starting alike.
  await expect(nora.saveClimbingSession(edit(1))).rejects.toThrow('has changed')
  await expect(nora.saveClimbingSession({ action: 'delete', ...of(1) })).rejects.toThrow('has changed')

  expect((await start(1)).status).toBe(409)
  expect((await start(2)).body.data).toMatchObject({
    title: 'More laps',
    instructions: session.description,
    snapshot: [{ exerciseCode: 'climbing', prescription: session.prescription }],
  })
  await nora.saveClimbingSession({ action: 'delete', ...of(2) })
  expect(await nora.loadClimbingSessions()).toEqual([])
})

it("tells in the training status what Mara last said of her fingers, and nothing for someone who hasn't hung", async () => {
  const discomfortOf = async (own: string) =>
    CompanionSnapshotSchema.parse(
      (await running.call('companion.php', undefined, own)).body.data,
    ).workspace?.current.trainingStatus?.statuses.find(({ kind }) => kind === 'hangboard')?.discomfort
  // Takes the first record with an answer as the latest, which relies on the records coming newest
  // first.
  const latest = (await mara.loadHangboarding()).records.find(({ feedback }) => feedback?.discomfort)
  expect(await discomfortOf(await running.signIn())).toMatchObject({
    recordId: latest?.recordId,
    reported: latest?.feedback?.discomfort === 'yes',
  })
  // A missing hangboard status would give undefined and fail here: the status has to be there,
  // with null for the discomfort.
  expect(await discomfortOf(token)).toBeNull()
})
