// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { PlanItemStatus } from '@/contract/records/vocabulary'
import type { PlanTrainingSessions } from '@/contract/sync/planItemEvent'
import { parseCompanionSnapshot } from '@/contract/sync/snapshot'
import type { PlanItemRecording } from '@/contract/workouts/setEntry'
import { text } from '@/core/locale/textAccess'
import { CompanionStoreKey } from '@/core/store/companionStoreKey'
import { measurementPreferences } from '@/foundation/formatting/measurementPreferencesStore'
import { mountWithApp } from '@tests/support/mountWithApp'
import { snapshotFixture } from '@tests/support/snapshotFixture'
import PlannedExerciseReview from './PlannedExerciseReview.vue'
import PlanTrainingSessionDialog from './PlanTrainingSessionDialog.vue'
import { recordedExercises, reviewedExercises } from './sessionReview'
import { TrainingConfirmation } from './trainingConfirmation'

/**
 * An answer with nothing to confirm and nothing to record. The tests spread their own fields over
 * it.
 */
const nothing: PlanTrainingSessions = { timezone: 'UTC', canExpand: false, linkedRecordId: null, sessions: [] }
/**
 * 18:00 at +01:00 is 17:00 in UTC, so a time sent without conversion would be noticed.
 */
const asPlanned = { stateVersion: 3, occurredAt: '2026-03-16T18:00:00+01:00' }

/**
 * Waits for the first load to end, so a flow that needs no question has already confirmed or
 * recorded when it is returned.
 */
async function confirmation(answer: Partial<PlanTrainingSessions>, differently = false) {
  const port = {
    load: vi.fn(async (_wholeDay: boolean) => ({ ...nothing, ...answer })),
    confirm: vi.fn(async (_recordId: string) => true),
    record: vi.fn(async (_recording: PlanItemRecording) => true),
  }
  const done = vi.fn()
  const flow = new TrainingConfirmation(port, done, differently)
  await flow.load()
  return { flow, port, done }
}

it('confirms a linked record without asking', async () => {
  // The linked id goes before asPlanned, which is given here as well: '7' is confirmed, nothing is
  // recorded and done is called once.
  const { flow, port, done } = await confirmation({ linkedRecordId: '7', asPlanned })
  expect([flow.shown, port.confirm.mock.calls, port.record.mock.calls, done.mock.calls.length]).toEqual([
    false,
    [['7']],
    [],
    1,
  ])
})

it('looks at the whole day before it records the plan, with its time in UTC', async () => {
  // The second answer has canExpand too. The search still ends there, because it has covered the
  // whole day.
  const { flow, port } = await confirmation({ canExpand: true, asPlanned })
  expect([flow.shown, port.load.mock.calls]).toEqual([false, [[false], [true]]])
  expect(port.record.mock.calls).toMatchObject([
    [{ mode: 'as_planned', expectedStateVersion: 3, occurredAt: '2026-03-16T17:00:00.000Z' }],
  ])
})

it('never records as planned what was done differently', async () => {
  // The same answer without the last argument would be recorded at once; with it, the person is
  // asked.
  const { flow, port } = await confirmation({ asPlanned }, true)
  expect([flow.shown, port.record.mock.calls]).toEqual([true, []])
})

it('sends the first recording again while its fate is unknown', async () => {
  // Without asPlanned the flow records nothing by itself, so the calls counted below come from
  // save alone.
  const { flow, port } = await confirmation({})
  // A plain error is no refusal, so the recording may have arrived. It stays locked, and the
  // second save sends 'first' instead of 'second'.
  port.record.mockRejectedValueOnce(new Error('lost'))
  for (const confirmationId of ['first', 'second'])
    await flow.save({ mode: 'as_planned', confirmationId, expectedStateVersion: 0, occurredAt: '' })
  expect(port.record.mock.calls.map(([sent]) => sent.confirmationId)).toEqual(['first', 'first'])
})

/**
 * The two sets differ, so it can be seen which of them was kept.
 */
const squats = {
  plannedExerciseInstanceId: 1,
  exerciseCode: 'back_squat',
  label: 'Squat',
  schemaCode: 'strength_set' as const,
  sets: [{ repetitions: 5 }, { repetitions: 6 }],
}
const proposal = (stateVersion: number) => ({ stateVersion, occurredAt: '2026-03-16T17:00:00Z', exercises: [squats] })

it('saves with the new version after a conflict, and keeps what was typed', async () => {
  const { flow, port } = await confirmation({ recording: proposal(3) })
  const form = mountWithApp(PlannedExerciseReview, {
    props: {
      preview: proposal(3),
      disabled: false,
      text,
      exerciseLabel: String,
      // The form hands its recording straight to the flow, so a submit runs the real save.
      onConfirm: (recording: PlanItemRecording) => flow.save(recording),
    },
  })
  // False, unlike a rejection, says that the recording was not taken. The flow unlocks it and
  // loads the item again, now with version 4.
  port.record.mockResolvedValueOnce(false)
  port.load.mockResolvedValue({ ...nothing, recording: proposal(4) })
  await form.get('textarea').setValue('Heavy')
  await form.trigger('submit')
  await flushPromises()
  // The form stays mounted and gets only a new proposal, so the typed note has to survive the
  // change of version.
  await form.setProps({ preview: flow.answer?.recording })
  await form.trigger('submit')
  expect(port.record.mock.calls).toMatchObject([
    [{ expectedStateVersion: 3 }],
    [{ expectedStateVersion: 4, notes: 'Heavy' }],
  ])
})

it('says that a training which another device ticks meanwhile was changed', async () => {
  const bootstrap = parseCompanionSnapshot(snapshotFixture())
  const [item] = bootstrap.items
  if (!item) throw new Error('The fixture has an item.')
  const sessions = [{ recordId: '7', title: 'Leg day', occurredAt: asPlanned.occurredAt }]
  // The sessions are offered as usual, but confirm answers that the item doesn't stand as it
  // should.
  const port = { load: async () => ({ ...nothing, sessions }), confirm: async () => false, record: async () => false }
  const dialog = mountWithApp(PlanTrainingSessionDialog, {
    props: { item, port, canRecord: false, exerciseLabel: String },
    provide: {
      [CompanionStoreKey]: { state: { bootstrap } },
      [measurementPreferences]: { preferences: {} },
    },
    global: { stubs: { DiscussWithAssistant: true } },
  })
  await flushPromises()
  // The item is completed after the dialog has loaded its sessions, so the click comes too late.
  await dialog.setProps({ item: { ...item, status: PlanItemStatus.Completed } })
  await dialog.get('li button').trigger('click')
  await flushPromises()
  expect(dialog.get('[role=alert]').text()).toBe(text('mobile.feedback.planChanged'))
})

it('leaves out skipped sets, and skips an exercise that has none left', () => {
  const exercises = reviewedExercises({ ...proposal(0), exercises: [squats, squats] })
  // The two exercises have four sets together. All but the first are skipped, which leaves one in
  // the first exercise and none in the second.
  for (const set of exercises.flatMap(({ sets }) => sets).slice(1)) set.skipped = true
  // The numbers come from the planned sets, so the second exercise starts at 3 whatever was
  // skipped.
  expect(exercises.map(({ firstNumber }) => firstNumber)).toEqual([1, 3])
  // The second exercise still sends both proposed sets, now marked as skipped. In the first,
  // toEqual would overlook a skipped key that is undefined.
  expect(recordedExercises(exercises)).toEqual([
    { plannedExerciseInstanceId: 1, sets: [{ repetitions: 5 }] },
    { plannedExerciseInstanceId: 1, sets: squats.sets, skipped: true },
  ])
})
