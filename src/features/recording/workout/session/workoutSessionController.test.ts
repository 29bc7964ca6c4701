/*
 * Drives the session controller against a test server, through a port that notes what is sent and
 * can be made to fail. A typical test starts a workout, sets `failure` to cut the signal, acts,
 * clears `failure`, and lets the fake clock run until the retries are through. The controllers of
 * one test share one storage, so opening another plays a restarted page or a second window.
 * `elsewhere` plays another device by going to the server directly.
 */
import { afterEach, assert, beforeEach, describe, expect, it, vi } from 'vitest'
import type { GuidedSessionRequest } from '@/contract/workouts/guidedSession'
import type { WorkoutSessionAppCommand } from '@/contract/workouts/workoutCommand'
import { completedSets } from '@/contract/workouts/workoutParts'
import { WorkoutSessionError } from '@/contract/workouts/workoutSessionError'
import { fieldValues, gymSource, memoryStorage, startedWorkout, WorkoutServer } from '@tests/support/liveWorkout'
import { type WorkoutPort, WorkoutSessionController } from './workoutSessionController'
import { cachedCatalogue, workoutSessionFor } from './workoutSessionFor'

/**
 * One server serves the whole file, so a workout left running would leak into the next test;
 * `afterEach` discards it.
 */
const server = new WorkoutServer()
let storage = memoryStorage()
let sent: WorkoutSessionAppCommand[]
let reads: number
/** Thrown in place of the next answers. */
let failure: ((command?: WorkoutSessionAppCommand) => Error | undefined) | undefined
/**
 * A plain error stands for a lost connection, after which the controller tries again. A refusal by
 * the server is a `WorkoutSessionError` instead, and is handled quite differently.
 */
const offline = () => new Error('No signal')

const port: WorkoutPort = {
  ...server.port(),
  // Asks `failure` without a command, which lets a test fail reads and writes separately.
  async read(sessionId) {
    reads += 1
    const error = failure?.()
    if (error) throw error
    return server.read(sessionId)
  },
  // Noted before it can fail, so `sent` counts attempts and not only what the server accepted.
  async execute(command) {
    sent.push(command)
    const error = failure?.(command)
    if (error) throw error
    return server.execute(command)
  },
}

/**
 * Bypasses the port, so neither `sent` nor `failure` is touched. It takes the server's current
 * version, so that the command itself meets no version conflict, and does nothing when no workout
 * runs.
 */
function elsewhere(command: object): void {
  const session = server.read()
  if (session)
    server.execute({
      requestId: crypto.randomUUID(),
      sessionId: session.sessionId,
      expectedVersion: session.version,
      ...command,
    })
}
/**
 * Raises the server's version without touching a set or a title: the smallest change that makes
 * the controller's next command out of date.
 */
const restElsewhere = () => elsewhere({ action: 'mutate', mutation: { kind: 'start_rest', seconds: 5 } })

beforeEach(() => {
  // Months count from 0, so this is 10:00 UTC on 1 March 2026, the start time that later
  // expectations spell out.
  vi.useFakeTimers({ now: Date.UTC(2026, 2, 1, 10) })
  storage = memoryStorage()
  sent = []
  reads = 0
  failure = undefined
})
afterEach(() => {
  elsewhere({ action: 'discard' })
  vi.useRealTimers()
})

/**
 * Uses the same storage and the same key each time, so a second call finds what the first
 * controller stored.
 */
async function opened() {
  const controller = new WorkoutSessionController(port, storage, 'workout', () => crypto.randomUUID())
  await controller.open()
  return controller
}

async function started(source = gymSource(['back_squat', 'bench_press'])) {
  const controller = await opened()
  await controller.start(source)
  await controller.flush()
  // Forgets the start and what followed it, so that tests see only the commands of their own
  // steps.
  sent = []
  // Looks the exercise up anew on each call, as an object held from before a step may no longer be
  // the one in the session.
  const exercise = (index = 0) => controller.session?.exercises[index] ?? assert.fail('No such exercise.')
  const complete = (set: number, index = 0) =>
    controller.completeSet(exercise(index).key, exercise(index).sets[set]?.key ?? '')
  return { controller, exercise, complete }
}

const doneOnServer = () => server.read()?.exercises.flatMap(completedSets) ?? []
const rename = (controller: WorkoutSessionController, title: string) =>
  controller.edit((session) => (session.title = title))

describe('opening', () => {
  // The second `open` finds the storage as it was and needs no read. Once another controller has
  // written its title there, the same call picks that up.
  it('keeps unsent edits while the server has the same version, and reads again only after another page wrote', async () => {
    rename((await started()).controller, 'Typed')
    const again = await opened()
    expect(again).toMatchObject({ conflict: false, session: { title: 'Typed' } })
    reads = 0
    await again.open()
    expect(reads).toBe(0)
    rename(await opened(), 'Other page')
    await again.open()
    expect(again.session?.title).toBe('Other page')
  })

  it('shows the stored copy in conflict when the server went on, and keeps a backup when it is given up', async () => {
    rename((await started()).controller, 'Typed')
    restElsewhere()
    const again = await opened()
    expect(again).toMatchObject({ conflict: true, editingBlocked: true, session: { title: 'Typed' } })
    // A plain reload does not give up what was typed; only `reload(true)` does, and that puts the
    // typed copy under its own storage key first.
    await again.reload()
    expect(again.conflict).toBe(true)
    await again.reload(true)
    expect(again).toMatchObject({ conflict: false, session: { title: 'Gym' } })
    expect(JSON.parse(storage.getItem('workout:conflict-backup') ?? '').session.title).toBe('Typed')
  })

  it('restores waiting commands exactly, without asking the server', async () => {
    const { controller, complete } = await started()
    failure = offline
    for (const set of [0, 1, 2]) await complete(set)
    reads = 0
    const { pending, pendingView, queued, acknowledged } = controller
    // The way through JSON drops members that are undefined, just as storing does. Without it the
    // live objects could differ from the restored ones in nothing but such members.
    expect(await opened()).toMatchObject(JSON.parse(JSON.stringify({ pending, pendingView, queued, acknowledged })))
    expect(reads).toBe(0)
  })

  it('stores changes that are made together once, with all of them', async () => {
    const { controller, complete } = await started()
    failure = offline
    const setItem = vi.spyOn(storage, 'setItem')
    const delivery = controller.together(() => {
      const delivered = complete(0)
      controller.remember({ activeExerciseKey: 'next' })
      return delivered
    })
    // Checked before the delivery is awaited, so it counts just the writes made while `together`
    // ran: one for the completed set and the remembered exercise.
    expect(setItem).toHaveBeenCalledOnce()
    await delivery
    const { session, activeExerciseKey } = await opened()
    expect([session?.exercises.flatMap(completedSets).length, activeExerciseKey]).toEqual([1, 'next'])
  })

  it.each([
    [
      '{"visibility":"all","repSeconds":{"a":0.7,"b":31,"c":2.5}}',
      { visibility: 'inherit', repSeconds: { c: 2.5 }, storageUnavailable: false },
    ],
    ['{not json', { session: null, storageUnavailable: true }],
  ])('takes from %s only what is sound', async (text, state) => {
    // The first text has an unknown visibility, which falls back to 'inherit', and three paces, of
    // which 0.7 and 31 are dropped and 2.5 stays. The second cannot be parsed at all, which is
    // reported as storage that is unavailable, not thrown.
    storage.setItem('workout', text)
    const { visibility, repSeconds, session, storageUnavailable } = await opened()
    expect({ visibility, repSeconds, session, storageUnavailable }).toEqual(expect.objectContaining(state))
  })

  it('leads to the workout of another device when a start meets one', async () => {
    const { controller } = await started()
    await controller.discard()
    // Sent to the server directly, because `elsewhere` does nothing while no workout runs.
    server.execute({
      action: 'start',
      requestId: crypto.randomUUID(),
      sessionId: crypto.randomUUID(),
      source: { ...gymSource(['deadlift']), title: 'Watch' },
    })
    failure = offline
    // Without signal the start cannot know of the other workout and merely fails. Only the retry
    // meets it, and the person then has to agree before it is loaded.
    expect(await controller.startWorkout(gymSource(['back_squat']))).toBe(false)
    expect(controller.failed).toBe(true)
    failure = undefined
    await controller.retry()
    expect(controller).toMatchObject({ conflict: true, failed: false })
    await controller.reload(true)
    expect(controller.session).toMatchObject({ title: 'Watch', status: 'active' })
  })
})

describe('delivery', () => {
  // Save 1 is under way when the rest is called. 2 and 3 fold into one update titled 3, the
  // completion goes alone and still carries title 3, and 4 and 5 fold into one titled 5. Each
  // expects the version that the one before it produced, hence 0 to 3.
  it('folds plain edits into one waiting update, keeps a completion apart, and sends each on the last version', async () => {
    const { controller, complete } = await started()
    const version = controller.session?.version ?? 0
    const saveAs = (title: string) => (rename(controller, title), controller.save())
    const first = saveAs('1')
    void Promise.all([saveAs('2'), saveAs('3'), complete(0), saveAs('4'), saveAs('5')])
    expect(await first).toBe(true)
    expect(
      sent.map(
        (command) =>
          command.action === 'update' && [command.title, command.expectedVersion - version, !!command.completion],
      ),
    ).toEqual([
      ['1', 0, false],
      ['3', 1, false],
      ['3', 2, true],
      ['5', 3, false],
    ])
    expect(controller.session?.definitions).toHaveLength(2)
  })

  // The first attempt is at 0, and the pauses add up to 2 + 4 + 8 + 16 + 30 + 30 = 90 seconds, so
  // the sixth retry falls on the very end of the time that is advanced.
  it('retries after 2, 4, 8, 16, 30 and 30 seconds', async () => {
    const { complete } = await started()
    const times: number[] = []
    failure = () => (times.push(Date.now()), offline())
    await complete(0)
    await vi.advanceTimersByTimeAsync(90_000)
    expect(times.slice(1).map((time, index) => (time - (times[index] ?? 0)) / 1000)).toEqual([2, 4, 8, 16, 30, 30])
  })

  it('keeps the time of a set done without signal, and does not open its rest again', async () => {
    const { controller, complete } = await started()
    failure = offline
    const doneAt = new Date().toISOString()
    await complete(0)
    expect(controller.remainingRest()).toBe(90)
    // Ten minutes are far longer than the 90 seconds of rest. Counted from the delivery, the rest
    // would start afresh; counted from the press, it is over.
    await vi.advanceTimersByTimeAsync(600_000)
    failure = undefined
    await controller.retry()
    expect(doneOnServer()).toMatchObject([{ completedAt: doneAt }])
    expect(controller.remainingRest()).toBe(0)
  })

  it('keeps a note that is typed while the save travels', async () => {
    const { controller, exercise, complete } = await started()
    const travelling = complete(0)
    const typed = { notes: 'Knee', externalUrl: 'https://example.org/', project: { projectId: 3 } }
    // Changes the session between the sending and the answer. The server's answer knows nothing of
    // these members and must not wipe them.
    controller.edit(({ exercises }) => Object.assign(exercises[0]?.sets[0] ?? {}, typed))
    await travelling
    expect(exercise().sets[0]).toMatchObject(typed)
  })

  it('takes a refused completion back, with its rest', async () => {
    const { controller, exercise, complete } = await started()
    // A refusal, not a lost signal: nothing stays pending, and the set goes back to open because
    // the person is still there to see the error.
    failure = () => new WorkoutSessionError('invalid_input', 'No.')
    await complete(0)
    expect(completedSets(exercise())).toEqual([])
    expect(controller).toMatchObject({
      error: 'No.',
      errorCode: 'invalid_input',
      conflict: false,
      pending: null,
      session: { rest: null },
    })
  })

  // The opposite of the test before. Once other sets wait behind it, or a minute has gone by, the
  // person has moved on, and taking the set back would lose training unnoticed.
  it.each([
    ['with others waiting behind it', [0, 1, 2], 0],
    ['long after it was done', [0], 60_000],
  ])('keeps a refused set %s, and sends it with the next update', async (_name, sets, wait) => {
    const { controller, exercise, complete } = await started()
    failure = offline
    for (const set of sets) await complete(set)
    await vi.advanceTimersByTimeAsync(wait)
    const done = completedSets(exercise())
    failure = () => new WorkoutSessionError('invalid_input', 'No.')
    await controller.retry()
    // The error is shown, yet the done sets are the same as before the refusal.
    expect([controller.error, done.length, completedSets(exercise())]).toEqual(['No.', sets.length, done])
    failure = undefined
    // The refused sets reach the server through a newly opened controller, so they must have been
    // in the storage and not only in memory.
    await opened()
    await vi.advanceTimersByTimeAsync(2000)
    expect(doneOnServer()).toEqual(done)
  })

  // The plan names repetitions only. The completion fills in weight 0 and the working role, and as
  // this is the only set, no rest follows it.
  it('sends a weighted pull-up without a weight with 0, and starts no rest after the last set', async () => {
    const entries = [{ values: fieldValues({ repetitions: 5 }) }]
    const { controller, complete } = await started({
      kind: 'exercises',
      title: 'Pull',
      exercises: [{ exerciseCode: 'weighted_pull_up', prescription: { entries } }],
    })
    await complete(0)
    expect(doneOnServer()[0]?.values).toEqual(fieldValues({ repetitions: 5, weight: 0, set_role: 'working' }))
    expect(controller.session?.rest).toBeNull()
  })
})

describe('a version conflict', () => {
  it('is merged and sent as one update, also when the first look at the server fails', async () => {
    const { controller, exercise, complete } = await started()
    elsewhere({
      action: 'mutate',
      mutation: { kind: 'complete_set', exerciseKey: exercise(1).key, values: fieldValues({ repetitions: 9 }) },
    })
    // Writes get through and reads fail. The completion therefore meets the version conflict, but
    // the read needed for merging does not succeed until the retry two seconds later.
    failure = (command) => (command ? undefined : offline())
    await complete(0)
    expect(controller.conflict).toBe(false)
    failure = undefined
    await vi.advanceTimersByTimeAsync(2000)
    expect(doneOnServer()).toHaveLength(2)
  })

  it.each([
    ['once when both tell the same', { repetitions: 5, weight: 60 }, [5]],
    ['as two when they differ', { repetitions: 9, weight: 60 }, [9, 5]],
  ])('keeps a set that was done on two devices %s', async (_name, values, repetitions) => {
    const { exercise, complete } = await started()
    const set = { exerciseKey: exercise().key, setKey: exercise().sets[0]?.key }
    elsewhere({ action: 'mutate', mutation: { kind: 'complete_set', ...set, values: fieldValues(values) } })
    // The two completions must differ in time, since the merge takes equal times for one and the
    // same completion and would never keep two sets.
    vi.advanceTimersByTime(60_000)
    await complete(0)
    const done = doneOnServer().flatMap((set) => set.values.filter(({ fieldCode }) => fieldCode === 'repetitions'))
    // The server's set comes first: 9 from the other device, then 5 from here.
    expect(done.map(({ value }) => value)).toEqual(repetitions)
  })

  it('doubles no set of one device whose answer was lost before it was corrected and ticked again', async () => {
    const { controller, complete } = await started()
    // The server carries the command out, but the answer is lost, so the controller cannot know
    // that its set has arrived.
    failure = (command) => {
      if (command) server.execute(command)
      return offline()
    }
    await complete(0)
    failure = offline
    // Moves the server's version on, so that the waiting update must be merged and cannot simply
    // be sent again.
    restElsewhere()
    const corrected = { values: fieldValues({ repetitions: 7, weight: 60 }), completedAt: null }
    controller.edit(({ exercises }) => Object.assign(exercises[0]?.sets[0] ?? {}, corrected))
    await controller.save()
    await vi.advanceTimersByTimeAsync(60_000)
    // The server now has 5 repetitions from the first tick, and this device 7 from a later one.
    // Time and values both differ, as with two devices, but the first tick was this device's own,
    // so one set with the corrected values must remain.
    await complete(0)
    failure = undefined
    await vi.advanceTimersByTimeAsync(60_000)
    expect(doneOnServer()).toMatchObject([{ values: expect.arrayContaining(corrected.values) }])
  })

  // A plain merge would put the squat set under the deadlift. The side that trained is kept whole
  // instead, so the exercise is `back_squat` again.
  it('keeps a set with its own exercise when that was replaced elsewhere', async () => {
    const { exercise, complete } = await started()
    elsewhere({
      action: 'mutate',
      mutation: { kind: 'swap_exercise', exerciseKey: exercise().key, exerciseCode: 'deadlift' },
    })
    await complete(0)
    expect([server.read()?.exercises[0]?.exerciseCode, doneOnServer().length]).toEqual(['back_squat', 1])
  })

  it.each([
    ['stays a conflict for a plain edit', false],
    ['is tried again when it carries a set', true],
  ])('that comes twice in a row %s', async (_name, withSet) => {
    const { controller, complete } = await started()
    // Never fails anything. It moves the server on just before each of the first two commands is
    // carried out, so the first and its merged successor both come too late.
    failure = (command) => void (command && sent.length <= 2 && restElsewhere())
    await (withSet ? complete(0) : controller.save())
    await vi.advanceTimersByTimeAsync(2000)
    // A set that was done is worth a further try, and arrives. A plain edit stops at the second
    // conflict and is left to the person.
    expect([controller.conflict, doneOnServer().length]).toEqual(withSet ? [false, 1] : [true, 0])
  })

  it.each([[['bouldering']], [['bouldering', 'back_squat']]])(
    'waits for the person when a clock was started in %j, and then keeps its time',
    async (codes) => {
      const { controller, exercise } = await started(gymSource(codes))
      restElsewhere()
      failure = offline
      // Five minutes running, five stopped, then five running again. Only the first stretch is in
      // `elapsedMilliseconds`; the last is still open and counts through its start time, hence
      // 300,000.
      for (const running of [true, false, true]) {
        await controller.setActivityRunning(exercise().key, running)
        await vi.advanceTimersByTimeAsync(300_000)
      }
      const clock = exercise().activity
      failure = undefined
      await controller.retry()
      expect(controller).toMatchObject({ conflict: true, hasUnsentWork: true })
      // Loading the server's copy gives up edits, but the clock is carried over into it as unsent
      // work.
      await controller.reload(true)
      expect(clock?.elapsedMilliseconds).toBe(300_000)
      expect(server.read()).toMatchObject({
        status: 'active',
        exercises: codes.map((_, at) => (at ? {} : { activity: clock })),
      })
    },
  )
})

it('stays discarded when the app is closed before its last set has arrived', async () => {
  const { controller, complete } = await started()
  failure = offline
  await complete(0)
  // False means that the discard has not reached the server. It has to outlive this controller,
  // which the next one shows with `discardPending`.
  expect(await controller.discard()).toBe(false)
  controller.dispose()

  const again = await opened()
  expect(again).toMatchObject({ discardPending: true, editingBlocked: true })
  await again.retry()
  expect(again.discardPending).toBe(true)
  failure = undefined
  // The longest pause between two tries is 30 seconds, so by then at least one has been made with
  // the signal back.
  await vi.advanceTimersByTimeAsync(30_000)
  expect([server.read(), again.session?.status, again.discardPending]).toEqual([null, 'discarded', false])
})

it('is discarded, not recorded, when a finish without signal is taken back', async () => {
  const { controller, complete } = await started()
  await complete(0)
  // Only the finish is held back, so the set is on the server and a finish stands waiting when the
  // discard replaces it.
  failure = (command) => (command?.action === 'finish' ? offline() : undefined)
  await controller.close('finish')
  failure = offline
  await controller.discard()
  failure = undefined
  await vi.advanceTimersByTimeAsync(30_000)
  expect([controller.session?.status, controller.conflict, server.read()]).toEqual(['discarded', false, null])
})

describe('what an earlier version has stored', () => {
  /** The stored text, as that version wrote it. */
  const rewrite = (change: object) => {
    // Takes out `ending` and puts the older members in its place, which `endingOf` reads when
    // there is no `ending`. What was stored goes over the defaults, and `change` over both.
    const { ending: _, ...stored } = JSON.parse(storage.getItem('workout') ?? '')
    storage.setItem(
      'workout',
      JSON.stringify({ discardPending: false, finishing: null, calledOff: [], ...stored, ...change }),
    )
  }

  it.each([
    ['finished', { finishing: { at: '2026-03-01T10:10:00.000Z', leftOut: [] } }, 10],
    ['discarded', { discardPending: true }, undefined],
  ])('is still %s when the signal returns, with what was typed last', async (status, change, minutes) => {
    const { controller, complete } = await started()
    failure = offline
    await complete(0)
    rename(controller, 'Typed')
    // Disposed before the stored text is rewritten, so that this controller's retries cannot write
    // over it.
    controller.dispose()
    await vi.advanceTimersByTimeAsync(1_200_000)
    rewrite(change)
    failure = undefined
    const again = await opened()
    await again.retry()
    expect(again).toMatchObject({ idle: true, session: { status } })
    // Begun at 10:00 and finished at 10:10 gives 10 minutes, although the signal is back only
    // after 20. A discarded workout has no record, so both values are undefined.
    const record = server.record(again.session?.recordId)
    expect([record?.durationMinutes, record?.title]).toEqual(minutes ? [minutes, 'Typed'] : [undefined, undefined])
  })

  it('is still called off', async () => {
    const { controller } = await started()
    const sessionId = controller.session?.sessionId
    controller.dispose()
    // There is no session left in the storage, only the id of a start that was called off, while
    // the server still runs that workout. Opening must end it there.
    rewrite({ session: null, acknowledged: null, calledOff: [sessionId] })
    await opened()
    expect(server.read()).toBeNull()
  })
})

describe('a workout that ended elsewhere', () => {
  /** One set has arrived. Another one and five minutes of climbing have not. */
  async function leftBehind(action: 'finish' | 'discard') {
    const { controller, exercise, complete } = await started(gymSource(['back_squat', 'bouldering']))
    await complete(0)
    failure = offline
    await complete(1)
    const unsent = completedSets(exercise()).map(({ key, completedAt }) => ({ key, completedAt }))[1]
    await controller.setActivityRunning(exercise(1).key, true)
    await vi.advanceTimersByTimeAsync(300_000)
    await controller.setActivityRunning(exercise(1).key, false)
    // Two hours pass before the other device ends the workout, so the refusal comes long after the
    // work was done.
    await vi.advanceTimersByTimeAsync(7_200_000)
    elsewhere({ action })
    failure = undefined
    await controller.retry()
    // Holds the second set only. The lists must match in length, so the first set, which the
    // server already has, would show up here if it were carried a second time.
    const carried = [
      { exerciseCode: 'back_squat', sets: [unsent] },
      { exerciseCode: 'bouldering', activity: { elapsedMilliseconds: 300_000, runningSince: null } },
    ]
    return { controller, carried }
  }

  it.each(['finish', 'discard'] as const)(
    'by a %s leaves the unsent work to a new one, across restarts',
    async (action) => {
      const { carried } = await leftBehind(action)
      const again = await opened()
      expect(again).toMatchObject({ conflict: true, hasUnsentWork: true })
      // Reads work and writes do not, so the new workout is prepared but cannot reach the server
      // before the page closes. It has to survive in the storage.
      failure = (command) => (command ? offline() : undefined)
      await again.reload(true)
      again.dispose()
      failure = undefined
      const last = await opened()
      await last.retry()
      // The new workout keeps the title and start time of the old one, though more than two hours
      // have passed.
      expect(server.read()).toMatchObject({ title: 'Gym', occurredAt: '2026-03-01T10:00:00.000Z', exercises: carried })
      expect(await last.close('finish')).toBe(true)
    },
  )

  // With a workout already running there is no need for a new one: the unsent exercises are put
  // behind its own.
  it('leaves the unsent work to the workout that runs now', async () => {
    const { controller, carried } = await leftBehind('finish')
    const source = gymSource(['deadlift'])
    server.execute({ action: 'start', requestId: crypto.randomUUID(), sessionId: crypto.randomUUID(), source })
    await controller.reload(true)
    expect(server.read()?.exercises).toMatchObject([{ exerciseCode: 'deadlift' }, ...carried])
  })

  it('shows its receipt when only the answer to the last set was lost', async () => {
    const { controller, complete } = await started()
    // The set does reach the server, so nothing here is unsent in truth. The finished workout is
    // shown, and no new one is begun for a set that is already recorded.
    failure = (command) => (server.execute(command), offline())
    await complete(0)
    elsewhere({ action: 'finish' })
    failure = undefined
    await controller.reload(true)
    expect([controller.session?.status, server.read()]).toEqual(['finished', null])
  })
})

// The first window stores its set while the second is still opening with an older copy. That copy
// must not be written over the newer one, which a third controller checks from the storage.
it('keeps a set that another window completes while this one opens', async () => {
  const { complete } = await started()
  const second = new WorkoutSessionController(port, storage, 'workout', () => crypto.randomUUID())
  const opening = second.open()
  failure = offline
  void complete(0)
  second.follow()
  await opening
  expect((await opened()).session?.exercises.flatMap(completedSets)).toHaveLength(1)
})

it('keeps the sets of two windows without signal, also when the one that sends is closed', async () => {
  const { controller: first, exercise, complete } = await started()
  const second = await opened()
  failure = offline
  await complete(0)
  await second.completeSet(exercise(1).key, exercise(1).sets[0]?.key ?? '')
  await complete(1)
  // The second window has to deliver the sets of both, two from the first and one of its own,
  // after the first can no longer send.
  first.dispose()
  failure = undefined
  await vi.advanceTimersByTimeAsync(2000)
  expect(doneOnServer()).toHaveLength(3)
})

it('goes on after a pause when a second exercise has joined the one that paused', async () => {
  const { controller, exercise, complete } = await started(gymSource(['bouldering']))
  // Started and stopped at the same instant of the fake clock, so the activity has 0 elapsed. As
  // it is the only exercise, stopping it pauses the whole workout.
  for (const running of [true, false]) await controller.setActivityRunning(exercise().key, running)
  expect(controller.session?.status).toBe('paused')
  // Borrows a complete exercise from a freshly built workout, as the edit pushes it into the
  // session as it is.
  const [squat] = startedWorkout(gymSource(['back_squat'])).exercises
  controller.edit(({ exercises }) => exercises.push(squat ?? assert.fail('Nothing to add.')))
  await controller.save()
  await vi.advanceTimersByTimeAsync(60_000)
  await complete(0, 1)
  expect(controller.remainingRest()).toBe(90)
  await vi.advanceTimersByTimeAsync(60_000)
  // 90 - 60 = 30: the rest runs down, which shows that completing a set ended the pause.
  expect(controller.remainingRest()).toBe(30)

  await controller.setActivityRunning(exercise().key, true)
  await vi.advanceTimersByTimeAsync(300_000)
  // A save in the middle of a running stretch must neither cut it short nor count it twice; five
  // minutes come out as exactly 300,000.
  await controller.save()
  await controller.setActivityRunning(exercise().key, false)
  expect(server.read()?.exercises[0]?.activity?.elapsedMilliseconds).toBe(300_000)
})

describe('a start that nobody waits for any more', () => {
  const source = gymSource(['back_squat'])

  // The start never got through. Whether it is cancelled or its page ends, it must not be tried
  // again once the signal is back.
  it.each(['called off', 'left behind by a page that ended'])('begins nothing later when it was %s', async (how) => {
    const controller = await opened()
    failure = offline
    await controller.startWorkout(source)
    if (how === 'called off') controller.cancelStart()
    else {
      controller.dispose()
      await opened()
    }
    failure = undefined
    await vi.advanceTimersByTimeAsync(60_000)
    // The one failed start is all that was sent: no second try, and no discard for a workout the
    // server never had.
    expect([server.read(), sent.map(({ action }) => action)]).toEqual([null, ['start']])
  })

  it.each(['its answer comes late', 'its answer is lost', 'the page ends before its answer'])(
    'is discarded when it got through and %s',
    async (how) => {
      const controller = await opened()
      // Stands in for the first command only and bypasses `sent` and `failure`. The server begins
      // the workout each time; what differs is the fate of the answer. One that is 1e9
      // milliseconds away, over eleven days, does not come within the test.
      const execute = vi.spyOn(port, 'execute').mockImplementationOnce(async (command) => {
        const answer = server.execute(command)
        if (how === 'its answer is lost') throw offline()
        await new Promise((resolve) => setTimeout(resolve, how === 'its answer comes late' ? 5000 : 1e9))
        return answer
      })
      const starting = controller.startWorkout(source)
      await vi.advanceTimersByTimeAsync(1000)
      expect(server.read()?.status).toBe('active')
      if (how === 'the page ends before its answer') {
        controller.dispose()
        await opened()
      } else controller.cancelStart()
      await vi.advanceTimersByTimeAsync(10_000)
      // Awaited only where the answer does come. With the answer that far off, the promise would
      // still be open and the test would hang.
      const hasStarted = how === 'its answer comes late' && (await starting)
      expect([hasStarted, server.read(), controller.session, controller.failed]).toEqual([false, null, null, false])
      expect(execute.mock.lastCall?.[0].action).toBe('discard')
      // The port is shared by the whole file, so the spy has to go.
      execute.mockRestore()
    },
  )

  // A page that is left gives its travelling start a short grace: an answer after 3 seconds still
  // counts, one after 15 does not, and that workout is discarded.
  it.each([
    ['stands when its answer comes within seconds', true, 3000, 'active'],
    ['is discarded when its answer comes later', true, 15_000, undefined],
    ['still goes out when it was held up', false, 3000, 'active'],
  ])('%s after the page was left', async (_name, isSent, delay, status) => {
    const controller = await opened()
    const execute = vi.spyOn(port, 'execute').mockImplementationOnce(async (command) => {
      const answer = server.execute(command)
      await new Promise((resolve) => setTimeout(resolve, delay))
      return answer
    })
    if (isSent) void controller.startWorkout(source)
    await vi.advanceTimersByTimeAsync(500)
    // With a source, leaving sends the start that had not gone out yet; without one, it deals with
    // the start already on its way.
    void controller.leaveStart(isSent ? undefined : source)
    await vi.advanceTimersByTimeAsync(60_000)
    expect([server.read()?.status, controller.session?.status, controller.idle]).toEqual([status, status, true])
    execute.mockRestore()
  })

  // Unlike a start whose answer is merely slow, this one has already failed, so leaving ends it
  // and no retry follows.
  it('begins nothing later when the page that waited for a signal was left', async () => {
    const controller = await opened()
    failure = offline
    await controller.startWorkout(source)
    void controller.leaveStart()
    failure = undefined
    await vi.advanceTimersByTimeAsync(60_000)
    expect([server.read(), sent.map(({ action }) => action)]).toEqual([null, ['start']])
  })

  it('is left alone by another window while its page still waits', async () => {
    const held: LockInfo[] = []
    // Notes the lock as held and never gives it back, so a query by the second window finds the
    // first page still alive. With no such lock, opening another controller ends the waiting
    // start, as the tests above show.
    const request = async (name: string) => void held.push({ name })
    vi.stubGlobal('navigator', { locks: { request, query: async () => ({ held }) } })
    const controller = await opened()
    failure = offline
    await controller.startWorkout(source)
    await opened()
    failure = undefined
    await vi.advanceTimersByTimeAsync(30_000)
    expect(controller.session?.status).toBe('active')
    vi.unstubAllGlobals()
  })

  it('makes room for the next one, and leaves a workout alone that somebody trains with elsewhere', async () => {
    const controller = await opened()
    // The start goes through but its answer is lost, so cancelling leaves a workout on the server
    // that has to be cleared before the next can begin.
    failure = (command) => (command && server.execute(command), offline())
    await controller.startWorkout(source)
    controller.cancelStart()
    await vi.advanceTimersByTimeAsync(1)
    void controller.startWorkout(gymSource(['deadlift']))
    failure = undefined
    await vi.advanceTimersByTimeAsync(30_000)
    expect(server.read()?.exercises).toMatchObject([{ exerciseCode: 'deadlift' }])
    await controller.discard()

    failure = (command) => (command && server.execute(command), offline())
    await controller.startWorkout(source)
    controller.cancelStart()
    const exerciseKey = server.read()?.exercises[0]?.key
    const values = fieldValues({ repetitions: 5 })
    // A set is done in the cancelled workout by another device. That shows somebody is using it,
    // so the late discard must not take it away.
    elsewhere({ action: 'mutate', mutation: { kind: 'complete_set', exerciseKey, values } })
    failure = undefined
    await vi.advanceTimersByTimeAsync(30_000)
    expect(doneOnServer()).toHaveLength(1)
  })
})

describe('a finish without signal', () => {
  /** Ten minutes of training in a basement, and half an hour until the signal is back. */
  async function finishedBelow(restarts: boolean) {
    const { controller, exercise, complete } = await started()
    failure = offline
    await complete(0)
    await vi.advanceTimersByTimeAsync(600_000)
    const leftOut = [exercise(1).key]
    // False, because nothing could be delivered. The last argument names the exercise that was
    // never begun.
    expect(await controller.close('finish', false, undefined, undefined, leftOut)).toBe(false)
    // The session is still active until the server has finished it, but edits are blocked, as the
    // finish has already been asked for.
    expect(controller).toMatchObject({ editingBlocked: true, session: { status: 'active' } })
    await vi.advanceTimersByTimeAsync(1_200_000)
    if (!restarts) return controller
    controller.dispose()
    const again = await opened()
    await again.retry()
    return again
  }

  it.each([false, true])(
    'is sent behind the sets, and ends the clock at its press (restarted: %s)',
    async (restarts) => {
      const controller = await finishedBelow(restarts)
      // Forty minutes have passed by now: ten of training, twenty in `finishedBelow` and these
      // ten. The record must still say 10.
      await vi.advanceTimersByTimeAsync(600_000)
      failure = undefined
      await vi.advanceTimersByTimeAsync(30_000)
      expect(controller).toMatchObject({ finishing: null, editingBlocked: false, session: { status: 'finished' } })
      expect(server.record(controller.session?.recordId)).toMatchObject({
        durationMinutes: 10,
        details: { exercises: [{ exerciseCode: 'back_squat', entries: [{}] }] },
      })
    },
  )

  it('gives way to a discard, and to a refusal, after which the workout still ends at the press', async () => {
    const given = await finishedBelow(false)
    // A finish that is still waiting can be overruled; once the signal is back, only the discard
    // takes effect.
    await given.discard()
    failure = undefined
    await vi.advanceTimersByTimeAsync(30_000)
    expect(given.session?.status).toBe('discarded')

    const controller = await finishedBelow(false)
    // Sets arrive and only the finish is refused. The workout is then open for edits again, with
    // the server's message as the error.
    failure = (command) =>
      command?.action === 'finish' ? new WorkoutSessionError('workout_plan_conflict', 'Changed.') : undefined
    await vi.advanceTimersByTimeAsync(30_000)
    expect(controller).toMatchObject({ error: 'Changed.', editingBlocked: false, session: { status: 'active' } })
    failure = undefined
    await vi.advanceTimersByTimeAsync(600_000)
    expect(await controller.close('finish', true)).toBe(true)
    // Ten idle minutes and the wait before them do not count: nothing was trained after the first
    // press, so the second finish still ends there.
    expect(server.record(controller.session?.recordId)?.durationMinutes).toBe(10)
  })
})

it('ends a pause with the tap that ended it, however late the server hears of that', async () => {
  const { controller, exercise, complete } = await started(gymSource(['bouldering']))
  for (const running of [true, false]) await controller.setActivityRunning(exercise().key, running)
  const [squat] = startedWorkout(gymSource(['back_squat'])).exercises
  controller.edit(({ exercises }) => exercises.push(squat ?? assert.fail('Nothing to add.')))
  await controller.save()
  await vi.advanceTimersByTimeAsync(60_000)
  failure = offline
  await complete(0, 1)
  await vi.advanceTimersByTimeAsync(600_000)
  failure = undefined
  await vi.advanceTimersByTimeAsync(30_000)
  // The pause lasted the 60 seconds up to the completed set. Measured at the delivery it would be
  // 660,000 milliseconds or more.
  expect(server.read()).toMatchObject({ status: 'active', pausedMilliseconds: 60_000 })
})

describe('ending', () => {
  it('stops a running clock, saves, and only then finishes', async () => {
    const { controller, exercise } = await started({
      kind: 'exercises',
      title: 'Wall',
      exercises: [{ exerciseCode: 'bouldering' }],
    })
    await controller.setActivityRunning(exercise().key, true)
    vi.advanceTimersByTime(600_000)
    sent = []
    expect(await controller.close('finish')).toBe(true)
    // The order matters: the clock is stopped first so its ten minutes are in the session, the
    // update saves them, and the finish comes last because it closes the workout.
    expect(sent).toMatchObject([{ activity: { running: false } }, { action: 'update' }, { action: 'finish' }])
    expect(server.record(controller.session?.recordId)?.durationMinutes).toBe(10)
  })

  // The first finish is still waiting when the second is pressed. Delivering it must count as
  // success and clear the failure.
  it('counts a second try as done when it delivers the first one', async () => {
    const { controller, complete } = await started()
    await complete(0)
    failure = (command) => (command?.action === 'finish' ? offline() : undefined)
    expect([await controller.close('finish'), controller.failed]).toEqual([false, true])
    failure = undefined
    expect([await controller.close('finish'), controller.failed]).toEqual([true, false])
  })

  it('leaves nothing out when the finish is refused and the saved workout is loaded', async () => {
    const { controller, exercise, complete } = await started()
    await complete(0)
    failure = (command) => (command?.action === 'finish' ? offline() : undefined)
    // Asks for the second exercise to be left out, which must take effect only together with the
    // finish.
    await controller.close('finish', false, undefined, undefined, [exercise(1).key])
    restElsewhere()
    failure = undefined
    await controller.retry()
    expect(controller.conflict).toBe(true)
    // The finish has met a newer version and is given up with the local copy, so neither exercise
    // may end up as skipped.
    await controller.reload(true)
    expect(server.read()?.exercises.map(({ skipped }) => skipped)).toEqual([false, false])
  })

  it('is not left closing when the rules throw', async () => {
    const { controller } = await started()
    // A start in the future breaks a rule that throws instead of returning false. The flags must
    // be reset even then, or the workout could not be closed again.
    controller.edit((session) => (session.occurredAt = '2030-01-01T00:00:00.000Z'))
    await expect(controller.close('finish')).rejects.toThrow('future')
    expect(controller).toMatchObject({ closing: false, busy: false, failed: true })
  })

  it('stages a guided result once, however often it is saved, and not at all when it is withdrawn', async () => {
    const { controller, exercise } = await started({
      kind: 'exercises',
      title: 'Calm',
      exercises: [{ exerciseCode: 'box_breathing' }],
    })
    const breathing = { cycles: 3, phaseSeconds: [4, 4, 4, 4] }
    const request: GuidedSessionRequest = {
      sessionId: crypto.randomUUID(),
      exerciseCode: 'box_breathing',
      startedAt: new Date().toISOString(),
      durationSeconds: 60,
      notes: '',
      breathing,
    }
    // The update before it gets through and only the staging is held up, so the result is waiting
    // when it is withdrawn. Nothing of it may arrive later.
    failure = (command) => (command?.action === 'mutate' ? offline() : undefined)
    await expect(controller.stageGuided(exercise().key, request)).rejects.toThrow('Workout save pending.')
    failure = undefined
    controller.withdrawGuided()
    await vi.advanceTimersByTimeAsync(30_000)
    expect([controller.editingBlocked, server.read()?.guidedCompletions ?? []]).toEqual([false, []])
    sent = []

    await controller.stageGuided(exercise().key, request)
    // The same request again sends nothing, so there is one update and one mutation for two calls.
    await controller.stageGuided(exercise().key, request)
    expect(sent.map(({ action }) => action)).toEqual(['update', 'mutate'])
    await controller.close('finish')
    expect(server.record(controller.session?.recordId)?.details.exercises).toMatchObject([
      { values: fieldValues({ practice_duration: 1 }) },
    ])
  })

  it('finishes a phone recording with its values', async () => {
    const { controller, exercise } = await started({
      kind: 'exercises',
      title: 'Run',
      exercises: [{ exerciseCode: 'easy_run' }],
    })
    await controller.setRecordingClock(exercise().key, {
      elapsedMilliseconds: 0,
      runningSince: Date.now(),
      stoppedAt: null,
    })
    // No time passes on the fake clock, so the 30 minutes of the record come from the 1800 seconds
    // in these values.
    const values = fieldValues({ duration: 1800, distance: 5000 })
    expect(await controller.finishRecording(exercise().key, { values, completedAt: new Date().toISOString() })).toBe(
      true,
    )
    expect(server.record(controller.session?.recordId)).toMatchObject({
      durationMinutes: 30,
      details: { exercises: [{ entries: [{ values }] }] },
    })
  })
})

// The storage plays no part in finding a controller: a second call without one gets the same
// object, while another port gets its own.
it('has one controller for a key and repository, and one catalogue unless its read failed', async () => {
  const loadCatalogue = vi.fn(port.loadCatalogue).mockRejectedValueOnce(offline())
  const other = { ...port, loadCatalogue }
  const first = workoutSessionFor(port, storage, 'key')
  expect(workoutSessionFor(port, undefined, 'key')).toBe(first)
  expect(workoutSessionFor(other, storage, 'key')).not.toBe(first)
  await expect(cachedCatalogue(other)).rejects.toThrow('No signal')
  // A failed read is not kept, so this loads again, and the two calls made together share that
  // load: one failure and one success make two.
  await Promise.all([cachedCatalogue(other), cachedCatalogue(other)])
  expect(loadCatalogue).toHaveBeenCalledTimes(2)
})
