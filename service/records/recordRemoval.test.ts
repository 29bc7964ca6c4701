/*
 * Checks what removing a record, an exercise, a plan item or a change does to everything tied to
 * it: the plan, the timeline, reviews and a second recording of the same session. Removal and undo
 * go through the same operation; an undo names the timeline entry to take back. The tests send
 * requests to the service and then look into the workspace directly. They share one service with
 * its demo data, so changes to that data last from test to test.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, it } from 'vitest'
import type { TimelinePage } from '@/contract/reads/timelineQuery'
import { RecordType } from '@/contract/records/timelineEntity'
import { exerciseOf } from '../connections/importedRecords'
import { demoSources } from '../demo/demoSources'
import { demoUsername } from '../demo/people'
import { goalReviewKind } from '../goals/goals'
import { instanceIdOf, trainings } from '../movement/trainings'
import { planItemKind } from '../plans/plans'
import { TestService } from '@tests/support/testService'
import type { Workspace } from '../storage/workspace'
import { changesByRecord } from '../timeline/changes'
import { addToSession, recordSession } from '../workouts/recordSession'
import { addRecord, correctRecord, findRecord } from './records'

let running: TestService
let token: string
let workspace: Workspace
let recordId: number

beforeAll(async () => {
  running = await TestService.start()
  token = await running.signIn()
})
afterAll(() => running.close())
// Each test gets a new milestone, so its timeline starts with a single entry.
beforeEach(() => {
  workspace = running.service.workspace(running.service.accounts.idOf(demoUsername) ?? 0)
  recordId = addRecord(workspace, RecordType.Milestone, workspace.now, { title: 'First handstand' })
})

const remove = async (target: object, preview?: true) =>
  await running.call('record_removal.php', { target, ...(preview && { preview }) }, token)
const entries = async () => {
  const { body } = await running.call(`companion_timeline.php?record=${recordId}&sourceApps=1`, undefined, token)
  return (body.data as TimelinePage).entries
}
/**
 * Takes back the newest entry, whatever it is: a removal, a correction or the creation itself.
 */
const undoLatest = async () => remove({ kind: 'activity', activityId: Number((await entries())[0]?.id) })
/**
 * Still finds a retracted record, with `retracted` set; undefined means that it is gone for good.
 */
const stored = () => findRecord(workspace, recordId)?.record.body

describe('a record', () => {
  it('is only looked at by a preview, and comes back whole', async () => {
    const [item] = workspace.list(planItemKind, { limit: 1 })
    if (!item) throw new Error('The demo plan is empty.')
    // Ties the milestone to a plan item as its outcome, so that the removal has something to
    // reopen.
    const outcome = { ...item.body, status: 'completed' as const, outcomeRecordIds: [String(recordId)] }
    workspace.save(planItemKind, item.id, outcome)
    const planned = () => workspace.get(planItemKind, item.id)?.body

    const target = { kind: 'record', recordId }
    // The preview and the removal have to give the same answer; only the stored record shows which
    // of them acted.
    const answer = { operation: 'retract', reversible: true, staleReviews: 0 }
    expect((await remove(target, true)).body.data).toEqual(answer)
    expect(stored()?.retracted).toBeUndefined()
    expect((await remove(target)).body.data).toEqual(answer)
    expect(stored()?.retracted).toBe(true)
    // What was planned is to be done again.
    expect(planned()).toMatchObject({ status: 'pending', completedAt: null, outcomeRecordIds: [] })
    // Sent again for a lost answer it has succeeded; as a new command it finds nothing.
    expect((await remove(target)).body.data).toEqual(answer)
    // After this the same request no longer counts as a repeat of the answered one, and is carried
    // out anew.
    workspace.changed(['movement'])
    expect((await remove(target)).status).toBe(404)

    expect((await undoLatest()).body.data).toMatchObject({ operation: 'restore_retracted', reversible: true })
    expect(stored()?.retracted).toBeUndefined()
    // The milestone was recorded at `workspace.now`, and the plan item has to carry that instant
    // again.
    const completedAt = workspace.now.toISOString()
    expect(planned()).toMatchObject({ status: 'completed', completedAt, outcomeRecordIds: [String(recordId)] })
    // Once taken back, neither the removal nor its undo is left in the timeline.
    expect((await entries()).map(({ action }) => action)).toEqual(['create'])
  })

  it('gives back its earlier version, and then goes for good', async () => {
    correctRecord(workspace, recordId, { title: 'Second handstand' })
    const [latest, first] = await entries()
    // Only the newest change can be undone. Taking back the creation while the correction stands
    // is refused with 422.
    expect([latest?.undoable, first?.undoable]).toEqual([true, false])
    expect((await remove({ kind: 'activity', activityId: Number(first?.id) })).status).toBe(422)

    // Undoing goes one step at a time: first the correction, which brings back the earlier title,
    // then the creation, which takes the record and its entries along. Neither can be reversed.
    expect((await undoLatest()).body.data).toMatchObject({ operation: 'purge_correction', reversible: false })
    expect(stored()?.data).toEqual({ title: 'First handstand' })
    expect((await undoLatest()).body.data).toMatchObject({ operation: 'purge_create', reversible: false })
    expect([stored(), await entries()]).toEqual([undefined, []])
  })

  it('tells how many reviews judged it', async () => {
    const [review] = workspace.list(goalReviewKind)
    if (!review) throw new Error('No goal was reviewed.')
    // Makes an existing review rest on the milestone, so the preview has one review to count.
    workspace.save(goalReviewKind, review.id, { ...review.body, recordIds: [recordId] })
    expect((await remove({ kind: 'record', recordId }, true)).body.data).toMatchObject({ staleReviews: 1 })
  })
})

// Unlike a record, a plan item can't be brought back, but its timeline entry still holds the title
// in `beforeData`.
it('deletes a plan item, and says so in the timeline', async () => {
  const [item] = workspace.list(planItemKind, { newestFirst: true, limit: 1 })
  const target = { kind: 'planItem', planItemId: item?.id }
  expect((await remove(target)).body.data).toMatchObject({ operation: 'delete_plan_item', reversible: false })
  workspace.changed(['movement'])
  expect((await remove(target)).status).toBe(404)
  const { body } = await running.call('companion_timeline.php?types=plan_item&q=x', undefined, token)
  expect((body.data as TimelinePage).entries[0]).toMatchObject({ beforeData: { title: item?.body.title } })
})

it('takes one exercise out of a session, and the session with its last one', async () => {
  const session = trainings.list(workspace).find(({ body }) => body.data.details.exercises.length > 1)
  if (!session) throw new Error('There is no session of several exercises.')
  const exercises = () => trainings.find(workspace, session.id)?.body.data.details.exercises ?? []
  // Works out the instance from the exercises as they are now, so it can be called repeatedly.
  // With none left it asks for number 0, which no exercise has.
  const removeFirst = () => {
    const instanceId = instanceIdOf(session.id, exercises()[0] ?? { number: 0 })
    return remove({ kind: 'exercise', recordId: session.id, instanceId })
  }
  const count = exercises().length
  expect((await removeFirst()).body.data).toMatchObject({ operation: 'remove_exercise', reversible: true })
  expect(exercises()).toHaveLength(count - 1)

  // Fixed before the removal and sent again later, unlike in `removeFirst`, which would pick a new
  // target.
  const last = {
    kind: 'exercise',
    recordId: session.id,
    instanceId: instanceIdOf(session.id, exercises().at(-1) ?? { number: 0 }),
  }
  await remove(last)
  // If the new exercise got the number of the removed one, the old instance id would fit it and
  // the repeated request would delete it.
  addToSession(workspace, session.id, [{ exerciseCode: 'back_squat', values: [], entries: [] }])
  workspace.changed(['movement'])
  expect((await remove(last)).status, 'a new exercise is not taken for a removed one').toBe(404)

  // Down to one exercise each removal leaves the session in place; the last one retracts the
  // session itself, which `trainings.find` then no longer gives.
  while (exercises().length > 1) await removeFirst()
  expect((await removeFirst()).body.data).toMatchObject({ operation: 'retract_emptied_session' })
  expect(trainings.find(workspace, session.id)).toBeUndefined()
  expect((await removeFirst()).status).toBe(404)
})

describe('a session that the watch has recorded too', () => {
  // Durations are stored in seconds: 10 minutes become 600.
  const minutes = (count: number) => ({
    exerciseCode: 'easy_run',
    values: [],
    entries: [{ values: [{ fieldCode: 'duration', value: count * 60 }] }],
  })

  // Resets the latest plan item, since an earlier test may have left it completed with another
  // outcome.
  function openPlanItem(): number {
    const [item] = workspace.list(planItemKind, { newestFirst: true, limit: 1 })
    if (!item) throw new Error('The demo plan is empty.')
    workspace.save(planItemKind, item.id, { ...item.body, status: 'pending', outcomeRecordIds: [] })
    return item.id
  }

  // Records one run twice with the same start: the person's own, tied to the plan item, and the
  // watch's, with 60 minutes and 9 km. The length of the own one decides which recording counts.
  // The tests use 2, 5 and 8 hours ago, so that their sessions don't overlap.
  function recordTwice(ownMinutes: number, hoursAgo: number) {
    const planItemId = openPlanItem()
    const startedAt = new Date(workspace.now.getTime() - hoursAgo * 3_600_000).toISOString()
    const own = recordSession(workspace, { startedAt, exercises: [minutes(ownMinutes)], planItemId })
    const run = minutes(60)
    const entries = [{ values: [...(run.entries[0]?.values ?? []), { fieldCode: 'distance', value: 9000 }] }]
    const imported = recordSession(
      workspace,
      { startedAt, exercises: [{ ...run, entries }] },
      { source: demoSources.watch },
    )
    const planned = () => workspace.get(planItemKind, planItemId)?.body
    // The recordings that are still there, own before imported, whatever the order in which they
    // were restored.
    const listed = () => [own, imported].filter((id) => trainings.find(workspace, id))
    return { own, imported, planned, listed, planItemId }
  }

  const alone = { operation: 'retract', reversible: true, staleReviews: 0 }
  const preview = (recordId: number) => remove({ kind: 'record', recordId }, true)

  // The removal is the latest change of that record, so its id is the one to undo. Only the record
  // named in the removal is asked for, even where two recordings went.
  async function undoRemovalOf(record: number) {
    const [removal] = workspace.latestIds(changesByRecord, [record])
    await remove({ kind: 'activity', activityId: removal })
  }

  it('goes as a whole with the recording that counts, opens what was planned, and comes back as a whole', async () => {
    // With 60 minutes on both sides the person's own recording counts. Removing it would take the
    // other along, which its preview announces with `otherRecordings`; removing the watch's would
    // take only itself.
    const { own, imported, planned, listed } = recordTwice(60, 2)
    const [ofOwn, ofImported] = await Promise.all([own, imported].map(async (id) => (await preview(id)).body.data))
    expect([ofOwn, ofImported]).toEqual([{ ...alone, otherRecordings: 1 }, alone])
    await remove({ kind: 'record', recordId: own })
    expect(listed()).toEqual([])
    expect(planned()).toMatchObject({ status: 'pending', outcomeRecordIds: [] })
    // One undo restores both recordings and completes the plan item again, with the own one as its
    // outcome.
    await undoRemovalOf(own)
    expect(listed()).toEqual([own, imported])
    expect(planned()).toMatchObject({ status: 'completed', outcomeRecordIds: [String(own)] })
  })

  it('stays, with its place in the plan, when a recording goes that doesn’t count', async () => {
    // Ten minutes against the watch's sixty: here the imported recording counts, so it outlasts
    // the removal of the own one.
    const { own, imported, planned, listed, planItemId } = recordTwice(10, 5)
    const planOfImport = () => trainings.find(workspace, imported)?.body.data.details.planItemId
    await remove({ kind: 'record', recordId: own })
    expect(listed()).toEqual([imported])
    // The plan item now names the imported recording, and that recording names the plan item; both
    // links have to move together.
    expect([planned(), planOfImport()]).toMatchObject([{ outcomeRecordIds: [String(imported)] }, planItemId])
    await undoRemovalOf(own)
    // The undo hands the place in the plan back, and the imported recording loses its link.
    expect([planned(), planOfImport()]).toMatchObject([{ outcomeRecordIds: [String(own)] }, undefined])
  })

  it('goes as a whole too where a tick has told of its sets', async () => {
    const planItemId = openPlanItem()
    const startedAt = new Date(workspace.now.getTime() - 8 * 3_600_000).toISOString()
    // The own recording holds a planned set of squats over 45 minutes, the watch's an interval
    // session of 50. Although the exercises differ and the watch measured longer, both count as
    // one session, and the own recording takes the other along.
    const ticked = { exercises: [exerciseOf('back_squat', [{ weight: 60 }])], planItemId, asPlanned: true as const }
    const own = recordSession(workspace, { startedAt, durationSeconds: 2700, ...ticked })
    const measured = { startedAt, durationSeconds: 3000, exercises: [exerciseOf('hiit', [{}])] }
    const imported = recordSession(workspace, measured, { source: demoSources.watch })
    const listed = () => [own, imported].filter((id) => trainings.find(workspace, id))
    await remove({ kind: 'record', recordId: own })
    expect(listed()).toEqual([])
    await undoRemovalOf(own)
    expect(listed()).toEqual([own, imported])
  })
})
