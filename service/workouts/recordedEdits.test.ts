/*
 * Edits recorded sessions through the app's own client against a running service, and reads the
 * results back through the same client. Each test gets a new service and a newly signed-in person,
 * so records and bests don't carry over from one to the next. `record` creates a session and also
 * loads its edit form, which gives the instance ids that an edit must name and a state to compare
 * with later. Edits answer with an activity, and removing that activity undoes them.
 */
import { randomUUID } from 'node:crypto'
import { afterEach, beforeEach, describe, expect, it } from 'vitest'
import type { ExerciseRecord, RecordedEntry, SessionEditCommand } from '@/contract/exercises/exerciseRecords'
import type { RecordedEditResult } from '@/contract/reads/recordedEdits'
import { CompanionRepository } from '@/core/client/companionRepository'
import { TestService } from '@tests/support/testService'

let running: TestService
let nora: CompanionRepository
// The tests on personal records depend on this: a session left by another test would change what
// counts as a new best.
beforeEach(async () => {
  running = await TestService.start()
  const token = await running.signIn('nora')
  nora = new CompanionRepository({ apiBase: `${running.address}/api`, token: async () => token })
})
afterEach(() => running.close())

/**
 * The weight stands first, which a test further down relies on when it reads the first value of a
 * set.
 */
const set = (weight: number, repetitions: number) => ({
  values: [
    { fieldCode: 'weight', value: weight },
    { fieldCode: 'repetitions', value: repetitions },
  ],
})
const squats = (...entries: RecordedEntry[]) => ({ exerciseCode: 'back_squat', values: [], entries })

/**
 * The first exercise is spread into the command itself and any others go along as additional ones,
 * all in one session.
 */
async function record(date: string, exercise: ExerciseRecord, ...additionalExercises: ExerciseRecord[]) {
  const { recordId } = await nora.recordExercise({
    requestId: randomUUID(),
    occurredAt: { date, time: '18:00' },
    ...exercise,
    additionalExercises,
  })
  // Loaded at once, so that `draft` holds the session before any edit; tests compare with it to
  // prove that nothing has changed or that an undo was complete.
  const draft = await nora.loadSessionEdit(recordId)
  return { recordId, draft, instanceIds: draft.exercises.map(({ instanceId }) => instanceId) }
}
/**
 * Each call counts as a new edit unless a test passes the same mutation id again.
 */
const edit = (recordId: number, change: SessionEditCommand['edit'], mutationId = randomUUID()) =>
  nora.saveSessionEdit({ recordId, mutationId, edit: change })
/**
 * There is no command of its own for undoing: the activity that the edit left behind is removed,
 * and this is done for real and not as a preview.
 */
const undo = ({ activityId }: RecordedEditResult) =>
  nora.removeRecord({ target: { kind: 'activity', activityId: String(activityId) }, preview: false })
const sessionOf = async (record: number) => (await nora.loadTrainingHistory({ record })).items[0]
const heaviest = async () =>
  (await nora.loadMovementProgress(12)).records?.records.find(({ kind }) => kind === 'heaviest')

describe('an edit of a recorded session', () => {
  it('is applied once and undone as a whole, its time included', async () => {
    const {
      recordId,
      draft,
      instanceIds: [instanceId = 0, second = 0],
    } = await record('2024-03-05', squats(set(60, 5), set(70, 5), set(80, 3)), squats(set(20, 20)))
    // One edit touches the time, the title, the length, an exercise and its sets, so that the undo
    // has all of them to bring back. The changes name sets by their place before the edit: entry 2
    // is the set of 80, which becomes 85.
    const change = {
      occurredAt: { date: '2024-03-01', time: '07:00' },
      sessionTitle: 'Legs',
      durationSeconds: 5400,
      removeInstanceIds: [second],
      exercises: [
        {
          instanceId,
          changes: [{ entry: 2, fieldCode: 'weight', value: 85 }],
          entries: [{ entry: 2, notes: 'Deep' }, { entry: 0 }, { entry: null, ...set(40, 12) }],
        },
      ],
    }
    const mutationId = randomUUID()
    const saved = await edit(recordId, change, mutationId)
    // The second call with the same id has to give the same answer. Applied twice, the edit would
    // look for sets at places that have moved since.
    expect(await edit(recordId, change, mutationId)).toEqual(saved)

    expect(await nora.loadSessionEdit(recordId)).toMatchObject({
      occurredAt: change.occurredAt,
      sessionTitle: 'Legs',
      durationSeconds: 5400,
    })
    const sets = (await sessionOf(recordId))?.exercises.map(({ entries }) =>
      entries.map(({ note, values }) => [values[0]?.value, note]),
    )
    // The list of entries sets the new order: entry 2 first, then entry 0, then the new set of 40.
    // Entry 1, the set of 70, isn't listed and is therefore gone. The second exercise was removed,
    // so there is just one list of sets.
    expect(sets).toEqual([
      [
        [85, 'Deep'],
        [60, null],
        [40, null],
      ],
    ])

    await undo(saved)
    // Equality with the whole draft covers the removed exercise, the order of the sets and the
    // earlier time in one check.
    expect(await nora.loadSessionEdit(recordId)).toEqual(draft)
  })

  it.each([
    ['a set that is gone', { changes: [{ entry: 1, fieldCode: 'weight', value: 1 }] }, /changed elsewhere/],
    ['a negative weight', { changes: [{ entry: 0, fieldCode: 'weight', value: -5 }] }, /must lie between/],
    [
      'a link that is no web address',
      { changes: [], entries: [{ entry: 0, externalUrl: 'javascript:alert(1)' }] },
      /must begin with/,
    ],
    ['an energy that nobody uses', { changes: [], activeEnergy: { value: 1e300 } }, /must not exceed/],
    ['an exercise of another form', { changes: [], exerciseCode: 'bouldering' }, /can’t be changed/],
  ])('refuses %s and keeps nothing of the edit', async (_, change, reason) => {
    // The session has a single set, so entry 0 exists and entry 1 is the one that is gone.
    const {
      recordId,
      draft,
      instanceIds: [instanceId = 0],
    } = await record('2024-03-05', squats(set(60, 5)))
    // A title that would be accepted goes along with each bad change. If the parts of an edit were
    // stored one by one, it would remain and the comparison below would fail.
    await expect(edit(recordId, { sessionTitle: 'Other', exercises: [{ instanceId, ...change }] })).rejects.toThrow(
      reason,
    )
    expect(await nora.loadSessionEdit(recordId)).toEqual(draft)
  })

  it('renames a session that is only named after its exercises, and no other', async () => {
    const {
      recordId,
      instanceIds: [instanceId = 0],
    } = await record('2024-03-05', squats(set(60, 5)))
    const changedTo = async (exerciseCode: string) => {
      await edit(recordId, { exercises: [{ instanceId, changes: [], exerciseCode }] })
      return nora.loadSessionEdit(recordId)
    }
    // Recorded without a title, the session is named after its exercise, so a change of exercise
    // has to change the name with it.
    const { sessionTitle, exercises } = await changedTo('box_squat')
    expect(exercises).toMatchObject([{ exerciseCode: 'box_squat', label: sessionTitle }])
    await edit(recordId, { sessionTitle: 'Legs' })
    // The title is now the person's own and stays, although the exercise changes once more.
    expect(await changedTo('back_squat')).toMatchObject({ sessionTitle: 'Legs' })
  })

  it('stays a movement session without its exercises, and drops the energy that they gave it', async () => {
    const { recordId, instanceIds } = await record('2024-03-05', {
      ...squats(set(60, 5)),
      activeEnergy: { value: 90, lower: 80, upper: 100 },
    })
    // Removes the only exercise. The energy of 90 was told for that exercise and not for the
    // session, so it has to go too, while the session itself remains.
    await edit(recordId, { removeInstanceIds: instanceIds })
    // An empty session has no exercise left to tell its domain, so finding it under movement shows
    // that the earlier domain was kept.
    const { items } = await nora.loadTrainingHistory({ domain: 'movement', includeOlder: true })
    expect(items).toMatchObject([{ exercises: [], activeEnergy: null }])
  })

  it('is found by the names of its exercises, in either language', async () => {
    const { recordId } = await record('2024-03-05', squats(set(60, 5)))
    // The session holds just the exercise code; neither of the two names was typed when it was
    // recorded.
    for (const q of ['Kniebeugen', 'back squat']) {
      const { items } = await nora.loadTrainingHistory({ q, includeOlder: true })
      expect(items.map(({ id }) => id)).toContain(String(recordId))
    }
  })

  it('can’t reach another person’s session', async () => {
    const { recordId } = await record('2024-03-05', squats(set(60, 5)))
    const command = { recordId, mutationId: randomUUID(), edit: { sessionTitle: 'Mine' } }
    // Signs in as someone other than the owner. The answer is 404, which doesn't reveal that the
    // session exists.
    expect(await running.call('session-edit.php', command, await running.signIn())).toMatchObject({ status: 404 })
  })
})

describe('personal records', () => {
  const kindsSetBy = async ({ recordId }: { recordId: number }) =>
    (await nora.loadSessionRecords(recordId)).records.map(({ kind }) => kind)

  // The first session beats nothing, and an equal one doesn't count either. Then 90 × 15 is a
  // volume of 1350 against 475 for 95 × 5, but its 15 repetitions are too many for an estimate.
  // Last, 100 × 1 is only the heaviest.
  it('are new only where an earlier result is beaten, with no estimate above ten repetitions', async () => {
    expect(await kindsSetBy(await record('2024-03-01', squats(set(95, 5))))).toEqual([])
    expect(await kindsSetBy(await record('2024-03-02', squats(set(95, 5))))).toEqual([])
    expect(await kindsSetBy(await record('2024-03-03', squats(set(90, 15))))).toEqual(['bestSetVolume'])
    expect(await kindsSetBy(await record('2024-03-04', squats(set(100, 1))))).toEqual(['heaviest'])
  })

  it('stay with the session that reached them first, and follow edits, undos and removals', async () => {
    const first = await record('2024-03-01', squats(set(95, 5)))
    const {
      recordId,
      instanceIds: [instanceId = 0],
    } = await record('2024-03-02', squats(set(95, 5)))
    // Both sessions reached 95, and the earlier one keeps the record.
    expect(await heaviest()).toMatchObject({ value: 95, recordId: first.recordId })

    const saved = await edit(recordId, {
      exercises: [{ instanceId, changes: [{ entry: 0, fieldCode: 'weight', value: 102.5 }] }],
    })
    // With the edit the second session takes the record, under its own date and not the day of the
    // edit.
    expect(await heaviest()).toMatchObject({ value: 102.5, recordId, date: '2024-03-02' })
    await undo(saved)
    expect(await heaviest()).toMatchObject({ value: 95, recordId: first.recordId })
    await nora.removeRecord({ target: { kind: 'record', recordId: String(first.recordId) }, preview: false })
    // With the first session gone, the 95 of the second moves up: the record passes on and isn't
    // lost.
    expect(await heaviest()).toMatchObject({ value: 95, recordId })
  })
})

it('shows the hold of a hangboard session, which a typed number can’t replace', async () => {
  // A hold is stored as a code that names one place on a board, not as a number.
  const hold = 'beastmaker_1000__four20__0'
  const { recordId, draft, instanceIds } = await record('2024-03-05', {
    exerciseCode: 'hangboard_repeaters',
    values: [{ fieldCode: 'hangboard_hold_left', value: hold }],
    entries: [
      {
        values: [
          { fieldCode: 'hang_duration', value: 7 },
          { fieldCode: 'repetitions', value: 6 },
        ],
      },
    ],
  })
  // The hold was recorded for the whole exercise, yet the form shows it in the first row. Just one
  // field is expected, as only the left hand was told.
  const holds = draft.exercises[0]?.rows[0]?.fields.filter(({ fieldCode }) => fieldCode.startsWith('hangboard_hold'))
  expect(holds).toMatchObject([{ value: hold, options: [{ code: hold, label: expect.stringContaining('20 mm') }] }])
  // An `entry` of null means the exercise's own values and not one of its sets. The number 20
  // matches the 20 mm in the label, but it isn't one of the choices and is refused.
  const typed = { entry: null, fieldCode: 'hangboard_hold_left', value: 20 }
  await expect(edit(recordId, { exercises: [{ instanceId: instanceIds[0] ?? 0, changes: [typed] }] })).rejects.toThrow(
    'has no choice',
  )
})
