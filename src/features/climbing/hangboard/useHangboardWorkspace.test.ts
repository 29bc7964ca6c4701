// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { ref } from 'vue'
import type { HangboardingState, HangboardPlannedSession } from '@/contract/hangboard/hangboardingState'
import { hangboardProgrammes } from '@/contract/hangboard/programmes'
import { hangboardPlanSession, hangboardRoutineFromPreset } from '@/contract/hangboard/routine'
import type { GuidedSessionRequest } from '@/contract/workouts/guidedSession'
import { GuidedSessionError, RoutineError } from '@/contract/workouts/refusals'
import { routerAt, setUpWithApp } from '@tests/support/mountWithApp'
import type { HangboardCommand, HangboardingRepository } from './hangboardCommandQueue'
import { presetOrFirst } from './hangboardLibrary'
import { usePlanningForm } from './programmes/usePlanningForm'
import { useHangboardWorkspace } from './useHangboardWorkspace'

const setup = hangboardRoutineFromPreset(presetOrFirst('repeaters'))
const session = hangboardPlanSession('Mine', setup)
const requestId = crypto.randomUUID()
const request: GuidedSessionRequest = {
  sessionId: crypto.randomUUID(),
  exerciseCode: 'hangboard_repeaters',
  startedAt: '2026-03-02T08:00:00.000Z',
  durationSeconds: 60,
  notes: '',
}
/**
 * Only the state version and the status vary, so a test can tell from a request which read its
 * link was taken from.
 */
const planned = (stateVersion: number, status = 'pending'): HangboardPlannedSession => ({
  plan: { planItemId: 5, plannedExerciseInstanceId: 51, stateVersion },
  title: 'Tuesday',
  status,
  scheduledAt: null,
  setup,
})

let state: HangboardingState
// A command left pending by one test would otherwise be found in the tab's storage by the next.
beforeEach(() => {
  sessionStorage.clear()
  state = { preferences: { boards: [] }, routines: [], records: [], sessions: [planned(0)] }
})

/**
 * Opens the workspace on a router that already stands at the address, then waits for the first
 * read and for the navigation it sets off. Set `state` before the call where the opening should
 * depend on it.
 */
async function openAt(address = '/') {
  // One mock stands behind all the writing methods, so its calls show every request in the order
  // sent, whatever its kind.
  const write = vi.fn<(...input: unknown[]) => Promise<{ recordId: number }>>().mockResolvedValue({ recordId: 1 })
  const repository: HangboardingRepository = {
    // A copy for each read, so changes to `state` reach the workspace only through a new read.
    read: async () => structuredClone(state),
    history: vi.fn(),
    preferences: write,
    programme: write,
    saveRoutine: write,
    record: write,
    schedule: write,
  }
  const router = await routerAt(address)
  const { result: workspace } = setUpWithApp(() => useHangboardWorkspace(repository, 'hangboarding'), { router })
  await workspace.queue.refresh()
  // The workspace does not wait for the navigation it starts while following the address, so the
  // test has to.
  await flushPromises()
  return { workspace, write, query: () => router.currentRoute.value.query }
}

it('sends a planned session with its newest link each time, a warm-up without, and lets go once it is recorded', async () => {
  const { workspace, write, query } = await openAt('/?planned=51&start=1')
  // The short link `planned` has been replaced by the long key, and `start` is gone with the other
  // keys of an earlier routine.
  expect([workspace.title, query()]).toEqual(['Tuesday', { plannedExerciseInstanceId: '51', view: 'train' }])
  await workspace.record(request, true)
  // Changes nothing yet: the warm-up carried no link, so the session is still pending and must
  // stay attached.
  workspace.leaveRecordedPlan()

  // The workspace learns of version 1 only from the read after the next record. The refused
  // request therefore still carries version 0, and the one after it version 1.
  state.sessions = [planned(1)]
  write.mockRejectedValueOnce(new GuidedSessionError('Changed elsewhere.'))
  await expect(workspace.record(request, false)).rejects.toThrow('Changed elsewhere.')
  state.sessions = [planned(2, 'completed')]
  await workspace.record(request, false)
  // `toEqual` passes over a `plan` that is undefined, so the bare first entry is the warm-up.
  expect(write.mock.calls.flat()).toEqual([
    { request },
    { request, plan: planned(0).plan },
    { request, plan: planned(1).plan },
  ])

  // The last read says `completed`, so now the session is let go and its id leaves the address.
  workspace.leaveRecordedPlan()
  await flushPromises()
  expect([workspace.planned, query()]).toEqual([undefined, { view: 'train' }])
})

it('opens on no planned session that is done already', async () => {
  state.sessions = [planned(1, 'completed')]
  const { workspace } = await openAt('/?planned=51')
  // With nothing to follow in the address, the first preset stays in place, and that is `easy`.
  expect([workspace.planned, workspace.entry.id]).toEqual([undefined, 'easy'])
})

it("proposes the person's first board for a chosen routine, and starts neither before an answer nor with too many hangs", async () => {
  state.preferences.boards = ['triple_rung']
  const { workspace, query } = await openAt('/?view=library&recorded=3')
  await workspace.select(presetOrFirst('repeaters'))
  // The preset names no board, so the first one from the preferences is proposed, and an open
  // proposal blocks the start. The old `recorded` key is gone from the address.
  expect([workspace.canStart, query()]).toEqual([false, { session: 'repeaters', view: 'train' }])
  workspace.board.apply()
  expect([workspace.canStart, workspace.routine.context.boardId]).toEqual([true, 'triple_rung'])
  // Thirty sets of seven are 210 hangs, more than the routine's schema lets through.
  workspace.routine = { ...workspace.routine, settings: { ...setup.settings, sets: 30, repetitions: 7 } }
  expect(workspace.canStart).toBe(false)
})

it.each<[HangboardCommand, string | undefined]>([
  [{ kind: 'routine', input: session, requestId }, 'hangboarding.routineSaved'],
  [
    { kind: 'schedule', input: { ...session, requestId, scheduledFor: { date: '2026-03-03', time: '17:00' } } },
    'hangboarding.sessionPlanned',
  ],
  [
    { kind: 'programme', input: { action: 'end', requestId, planId: 1, expectedRevision: 1 } },
    'hangboarding.programmeEnded',
  ],
  [{ kind: 'boards', input: { boards: ['grindstone'] } }, undefined],
])('sends a lost command again after a reload, and then tells what it was (%#)', async (command, status) => {
  const before = await openAt()
  // A failed fetch is no refusal, so the command stays pending in the tab's storage.
  before.write.mockRejectedValue(new TypeError('Failed to fetch'))
  expect(await before.workspace.send(command)).toBe(false)

  // A second workspace with the same storage key plays the part of the page after a reload.
  const { workspace, write } = await openAt()
  expect(workspace.canStart).toBe(false)
  // The command given here is not sent. The pending one goes first, and the `true` is its result.
  expect(await workspace.send({ kind: 'routine', input: session, requestId: crypto.randomUUID() })).toBe(true)
  // Equal calls mean that the request id is the old one too, where the command has one.
  expect(write.mock.calls).toEqual(before.write.mock.calls)
  expect([workspace.status, workspace.canStart]).toEqual([status, true])
})

it("drops a refused command, and shows the service's words", async () => {
  const { workspace, write } = await openAt()
  write.mockRejectedValue(new RoutineError('Too many routines.'))
  await workspace.send({ kind: 'routine', input: session, requestId })
  // Once refused, the command is gone, so nothing is left to send again or to block a start.
  expect(workspace).toMatchObject({ status: undefined, queue: { pending: null, rejection: 'Too many routines.' } })
})

// 22:00 UTC on Sunday is 11:00 on Monday in Auckland, so tomorrow is Tuesday and the second date a
// Friday.
describe('planning late on a Sunday, when it is Monday in Auckland', () => {
  async function formFor(mode: 'start' | 'review') {
    const [programme] = hangboardProgrammes
    if (!programme) throw new Error('There are no programmes.')
    const { workspace, write } = await openAt()
    // A setup other than the one the programme `return` asks for, to show that a start replaces
    // it.
    workspace.setContext({ resistance: 'added_load', loadKg: 10 })
    const form = usePlanningForm(
      workspace,
      { mode, programme },
      ref('17:00'),
      '2026-03-01T22:00:00Z',
      'Pacific/Auckland',
    )
    return { ...form, workspace, write }
  }

  it('starts a programme on Tuesday and Friday with the setup that it needs, and never on two days in a row', async () => {
    const form = await formFor('start')
    expect(form.command()?.input).toEqual({
      action: 'start',
      requestId: expect.any(String),
      programmeId: 'return',
      setup: { resistance: 'assisted' },
      sessions: ['2026-03-03', '2026-03-06'].map((date) => ({ date, time: '17:00' })),
    })
    // Sunday and Monday follow each other across the end of the week.
    form.weekdays.value = [7, 1]
    expect(form.command()).toBeUndefined()
  })

  it('needs an answer for a review, no dates for one that pauses, and stays on its week until that is confirmed', async () => {
    const run = {
      id: requestId,
      programmeId: 'return',
      week: 0,
      attempt: 0,
      status: 'active',
      reduced: false,
      setup: {},
    } as const
    state.programme = { planId: 4, revision: 2, run }
    const form = await formFor('review')
    expect(form.command()).toBeUndefined()
    form.recovery.value = 'discomfort'
    const review = { action: 'review', requestId: expect.any(String), planId: 4, expectedRevision: 2 }
    // Discomfort pauses the programme, so the request has no sessions; `toEqual` ignores the
    // undefined key.
    expect(form.command()?.input).toEqual({ ...review, recovery: 'discomfort' })

    // The lost answer leaves the review pending, which blocks the queue and makes the form keep
    // the programme state it had.
    form.write.mockRejectedValue(new TypeError('Failed to fetch'))
    await form.workspace.send(form.command())
    state.programme = { planId: 5, revision: 3, run: { ...run, week: 1 } }
    await form.workspace.queue.refresh()
    // These are the presets of week 0, though the newest read already speaks of week 1.
    expect(form.presetIds.value).toEqual(['return-short', 'return-short'])
  })
})
