// @vitest-environment happy-dom
import { beforeEach, describe, expect, it } from 'vitest'
import { effectScope, ref } from 'vue'
import { persistedResumeVersion, usePersistedResume } from './persistedResume'
import { gymSource, WorkoutServer } from '@tests/support/liveWorkout'
import { passOnEnd, takeOverEnd } from './passOnEnd'
import { workoutSessionFor } from './session/workoutSessionFor'
import { parseWorkoutResume } from './workoutResume'

const at = (time: string) => `2026-03-02T${time}Z`
const ms = (time: string) => Date.parse(at(time))
const exercise = (key: string, exerciseCode: string, change: object = {}) => ({
  key,
  exerciseCode,
  values: [],
  skipped: false,
  sets: [{ key, values: [], completedAt: null }],
  ...change,
})
/**
 * The figures behind the expected times: a start at 08:00:00, 60 seconds of pauses and a reset of
 * 30 seconds make training count from 08:01:30 on the server's clock, which is 08:01:20 on the
 * device's. `calf_raise` is skipped and has no definition.
 */
const session = {
  sessionId: 's',
  status: 'active',
  title: 'Legs',
  startedAt: at('08:00:00'),
  pausedAt: null,
  pausedMilliseconds: 60_000,
  elapsedResetSeconds: 30,
  rest: { endsAt: at('08:20:00') },
  exercises: [exercise('a', 'squat'), exercise('b', 'lunge'), exercise('c', 'calf_raise', { skipped: true })],
  definitions: [
    { exerciseCode: 'squat', label: 'Squat' },
    { exerciseCode: 'lunge', label: 'Lunge' },
  ],
}
/** The server's clock is ten seconds ahead of the device's. */
const stored = (change: object = {}, rest: object = {}) =>
  JSON.stringify({ session: { ...session, ...change }, clockOffset: 10_000, activeExerciseKey: 'b', ...rest })

describe('the workout under way', () => {
  it('is told in the device’s own time, with the exercise that is shown', () => {
    // The active key is `b`, so the label is Lunge, although `a` comes first and has an open set
    // too. The rest's end at 08:20:00 loses the ten seconds of clock offset.
    expect(parseWorkoutResume(stored())).toEqual({
      sessionId: 's',
      title: 'Legs',
      exercise: 'Lunge',
      restEndsAt: ms('08:19:50'),
      trainingSince: ms('08:01:20'),
    })
    // A finish that still waits stops the time at its own moment, 08:15:00 less ten seconds, and
    // hides the rest that the session still holds.
    const finished = parseWorkoutResume(stored({}, { finishing: { at: at('08:15:00') } }))
    expect(finished).toMatchObject({ restEndsAt: null, stoppedAt: ms('08:14:50') })
    const paused = parseWorkoutResume(stored({ status: 'paused', pausedAt: at('08:30:00'), rest: null }))
    expect(paused).toMatchObject({ restEndsAt: null, stoppedAt: ms('08:29:50') })
    // An exercise that is skipped is not shown; the first with an open set is.
    expect(parseWorkoutResume(stored({}, { activeExerciseKey: 'c' }))?.exercise).toBe('Squat')
  })

  it('takes the time of its only exercise when that one is timed', () => {
    // Ninety seconds were already on the clock when it went on at 08:10:00, so it counts from
    // 08:08:30, which is 08:08:20 for the device. The session's own start and pauses play no part.
    const clock = { elapsedMilliseconds: 90_000, runningSince: at('08:10:00'), stoppedAt: null }
    const timed = (activity: object) =>
      parseWorkoutResume(stored({ exercises: [exercise('a', 'squat', { activity })] }))
    expect(timed(clock)).toMatchObject({ trainingSince: ms('08:08:20') })
    expect(timed(clock)).not.toHaveProperty('stoppedAt')
    expect(timed({ ...clock, runningSince: null, stoppedAt: at('08:10:00') })).toMatchObject({
      trainingSince: ms('08:08:20'),
      stoppedAt: ms('08:09:50'),
    })
  })

  // Broken or incomplete text must give null instead of throwing, so that a bad entry in storage
  // doesn't take the page down with it.
  it.each([
    ['a finished one', stored({ status: 'finished' })],
    ['a discarded one that the server has yet to hear of', stored({}, { discardPending: true })],
    ['a run that has not begun', stored({ exercises: [exercise('a', 'running_session', { recording: null })] })],
    ['a broken text', '{"session":{'],
    ['something else', '{"session":{"status":"active"}}'],
    ['nothing', null],
  ])('is none for %s', (_name, text) => expect(parseWorkoutResume(text)).toBeNull())
})

describe('the stored workout', () => {
  beforeEach(() => localStorage.clear())

  it('follows this window’s writes, those of others, and the account', () => {
    const scope = effectScope()
    const key = ref<string | null>('workout:1')
    const resume = scope.run(() => usePersistedResume(() => key.value))
    expect(resume?.value).toBeNull()
    localStorage.setItem('workout:1', stored())
    // A window gets no `storage` event for its own writes, so the version is raised to have the
    // text read again.
    persistedResumeVersion.value += 1
    expect(resume?.value?.title).toBe('Legs')
    localStorage.setItem('workout:1', stored({ title: 'Arms' }))
    // Browsers send this event when another window has written, so here it is sent by hand.
    window.dispatchEvent(new Event('storage'))
    expect(resume?.value?.title).toBe('Arms')
    key.value = null
    expect(resume?.value).toBeNull()
    scope.stop()
  })

  // Leaves a workout with one completed set on the server and in storage. `end` is a command that
  // still lacks its action; its version is read after the completion, so that it matches what the
  // server holds.
  async function trainedHere() {
    const server = new WorkoutServer()
    const controller = workoutSessionFor(server.port(), localStorage, 'workout:1')
    await controller.open()
    await controller.start(gymSource(['back_squat']))
    const [exercise] = controller.session?.exercises ?? []
    await controller.completeSet(exercise?.key ?? '', exercise?.sets[0]?.key ?? '')
    const { sessionId = '', version: expectedVersion = 0 } = server.read() ?? {}
    return { server, controller, end: { requestId: crypto.randomUUID(), sessionId, expectedVersion } }
  }

  it('is discarded on the server too, though the app was closed before', async () => {
    const server = new WorkoutServer()
    const controller = workoutSessionFor(server.port(), localStorage, 'workout:1')
    await controller.open()
    await controller.start(gymSource(['back_squat']))
    // From here on only the stored text is left, as after closing the app.
    controller.dispose()
    await passOnEnd(server.port(), 'workout:1')
    // A workout under way has no ending to pass on, so it must stay as it is.
    expect(server.read()?.status).toBe('active')

    const left = JSON.parse(localStorage.getItem('workout:1') ?? '')
    localStorage.setItem('workout:1', JSON.stringify({ ...left, discardPending: true }))
    await passOnEnd(server.port(), 'workout:1')
    expect(server.read()).toBeNull()
    server.service.close()
  })

  it.each(['finish', 'discard'])(
    'is gone once another device has ended it with a %s, and not before',
    async (action) => {
      const { server, controller, end } = await trainedHere()
      const isShown = () => parseWorkoutResume(localStorage.getItem('workout:1')) !== null
      controller.dispose()
      // The server still has the workout live, so `takeOverEnd` returns before it touches the
      // stored copy.
      await takeOverEnd(server.port(), 'workout:1', end.sessionId)
      expect(isShown()).toBe(true)
      // Sent past the controller, as another device would do it, so the stored copy knows nothing
      // of the ending.
      server.execute({ action, ...end })
      await takeOverEnd(server.port(), 'workout:1', end.sessionId)
      expect(isShown()).toBe(false)
      server.service.close()
    },
  )

  it('still tells of its own finish, whose answer was lost', async () => {
    const { server, controller, end } = await trainedHere()
    controller.dispose()
    const left = JSON.parse(localStorage.getItem('workout:1') ?? '')
    server.execute({ action: 'finish', ...end })
    const ending = { action: 'finish', at: new Date().toISOString(), leftOut: [], isTold: true }
    // It has the same request id as the command just executed: the server is done with it, while
    // this device still counts it as pending.
    const pending = { action: 'finish', ...end }
    localStorage.setItem('workout:1', JSON.stringify({ ...left, ending, pending }))
    const port = server.port()
    await Promise.all([passOnEnd(port, 'workout:1'), takeOverEnd(port, 'workout:1', end.sessionId)])
    // By now the stored session is expected to have ended here as well, and a second takeover must
    // not clear it.
    await takeOverEnd(port, 'workout:1', end.sessionId)
    // Read through a new controller, so the status comes from storage.
    expect(workoutSessionFor(port, localStorage, 'workout:1').session?.status).toBe('finished')
    server.service.close()
  })
})
