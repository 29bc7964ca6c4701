/*
 * Plays a random workout for each of 80 seeds over an unreliable connection and compares the
 * finished record with a diary kept on the side. The controller under test talks to a real workout
 * service through a port that loses, delays, doubles or refuses requests, while a second window
 * and a second device may change the same workout. Each deed goes into the diary as well as into
 * the phone, and only a resolved conflict may correct the diary from the phone. Randomness comes
 * from the seed and time from fake timers, so the choices and delays of a failing seed can be
 * repeated.
 */
import { afterAll, afterEach, beforeEach, expect, it, vi } from 'vitest'
import type { WorkoutSessionAppCommand } from '@/contract/workouts/workoutCommand'
import { completedSets } from '@/contract/workouts/workoutParts'
import { clearStaleRest } from '@/contract/workouts/workoutRest'
import type { WorkoutExercise, WorkoutSession, WorkoutSet } from '@/contract/workouts/workoutSession'
import { WorkoutSessionError } from '@/contract/workouts/workoutSessionError'
import { fieldValues, gymSource, memoryStorage, WorkoutServer } from '@tests/support/liveWorkout'
import { fixedRandom } from '../../../../../service/demo/fixedRandom'
import { newWorkoutSet } from '../exercises/exerciseList'
import { type WorkoutPort, WorkoutSessionController } from './workoutSessionController'

/**
 * The longest wait for an answer in milliseconds, and therefore also how far the time of a set may
 * be off in the end.
 */
const timeout = 20_000
const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds))

/** How far the phone's clock is ahead of the server's. */
let ahead = 0
/**
 * With `ahead` at 600,000 the phone's clock runs ten minutes fast, with -600,000 ten minutes slow.
 */
const serverTime = () => Date.now() - ahead
const server = new WorkoutServer(() => new Date(serverTime()))

beforeEach(() => void vi.useFakeTimers({ now: Date.UTC(2026, 2, 1, 10) }))
// The server is shared by all seeds, so a workout that a failed run left open is discarded before
// the next one starts.
afterEach(() => {
  const open = server.read()
  if (open) server.execute({ action: 'discard', ...onto(open) })
  vi.useRealTimers()
})
afterAll(() => server.service.close())

const onto = ({ sessionId, version }: WorkoutSession) => ({
  requestId: crypto.randomUUID(),
  sessionId,
  expectedVersion: version,
})

/** Requests and answers that are lost, late or doubled, and a server that is down for a while or refuses an update. */
function unreliablePort(random: () => number, signal: () => 'good' | 'poor' | 'none', refuses: boolean): WorkoutPort {
  // The decision is kept for each request, so that sending the same one again meets the same
  // answer.
  const refused = new Map<string, boolean>()
  function execute(command: WorkoutSessionAppCommand) {
    // A tap that is refused at once is taken back in front of the person, which the diary would have to follow.
    const tap = command.action === 'update' ? (command.completion ?? command.activity) : undefined
    // Updates without a timed tap count as old at once, those with one only 40 seconds after the
    // tap.
    const isOld = !tap?.at || serverTime() - Date.parse(tap.at) > 2 * timeout
    const mayRefuse = refuses && command.action === 'update' && isOld && signal() !== 'good'
    if (!refused.has(command.requestId)) refused.set(command.requestId, mayRefuse && random() < 0.25)
    if (refused.get(command.requestId)) throw new WorkoutSessionError('connection_changed', 'Not now.')
    return server.execute(command)
  }
  async function travel<Answer>(handle: () => Answer): Promise<Answer> {
    // Below 0.15 the request is lost, below 0.3 it arrives but its answer does not, below 0.45 it
    // is handled twice, and below 0.6 the answer may take up to the full timeout. A good signal
    // skips all of this.
    const luck = signal() === 'good' ? 1 : random()
    // Starts the handler inside the promise chain, so that even an error thrown at once is
    // swallowed. Nobody waits for these late calls, and a rejection would fail the run.
    const handleUnheard = () =>
      Promise.resolve()
        .then(handle)
        .catch(() => undefined)
    await pause(random() * 300)
    if (signal() === 'none' || luck < 0.15) throw new Error('503')
    if (luck < 0.3) {
      // The request may reach the server up to 40 seconds later, and so even after the caller has
      // given up and sent it again.
      void pause(random() * 2 * timeout).then(handleUnheard)
      await pause(timeout)
      throw new Error('The answer did not come.')
    }
    if (luck < 0.45) void pause(random() * timeout).then(handleUnheard)
    const answer = handle()
    await pause(random() * (luck < 0.6 ? timeout : 300))
    return answer
  }
  return {
    ...server.port(),
    read: (sessionId) => travel(() => server.read(sessionId)),
    execute: (command) => travel(() => execute(command)),
  }
}

interface Done {
  key: string
  repetitions: number
  /** By the server's clock. */
  at: number | null
}

const repetitionsOf = ({ values }: Pick<WorkoutSet, 'values'>) =>
  Number(values.find(({ fieldCode }) => fieldCode === 'repetitions')?.value)
const diaryOf = ({ sets }: WorkoutExercise): Done[] =>
  sets.map((set) => ({
    key: set.key,
    repetitions: repetitionsOf(set),
    at: set.completedAt ? Date.parse(set.completedAt) : null,
  }))
const completedKeys = (session: WorkoutSession | null) =>
  session?.exercises.flatMap(completedSets).map(({ key }) => key) ?? []

it.each(Array.from({ length: 80 }, (_, seed) => seed))(
  'the record holds exactly what the person did (seed %i)',
  async (seed) => {
    const random = fixedRandom(`workout ${seed}`)
    const below = (count: number) => Math.floor(random() * count)
    // A third of the seeds each: clocks that agree, a phone that is ahead and a phone that is
    // behind.
    ahead = [0, 600_000, -600_000][seed % 3] ?? 0
    let signal: 'good' | 'poor' | 'none' = 'good'
    const refuses = seed % 5 < 2
    const port = unreliablePort(random, () => signal, refuses)
    const storage = memoryStorage()
    const openPhone = () => {
      const opened = new WorkoutSessionController(port, storage, 'workout', () => crypto.randomUUID())
      void opened.open().then(() => opened.retry())
      return opened
    }

    let phone = openPhone()
    /** It hears of the other's writes only when the person comes back to it. */
    let otherWindow = seed % 4 < 2 ? openPhone() : undefined
    // Timers stand still unless they are advanced, so calls to the phone are started without
    // awaiting them; awaiting one here would hang.
    await vi.advanceTimersByTimeAsync(1000)
    void phone.start(gymSource(['back_squat', 'bench_press', 'deadlift', 'bouldering']))
    await vi.advanceTimersByTimeAsync(5000)
    const exercises = phone.session?.exercises ?? []
    // The phone works on the first two exercises, a second device on the third.
    const diary = new Map(exercises.slice(0, 3).map((exercise) => [exercise.key, diaryOf(exercise)]))
    const [ownKeys, othersKey = ''] = [exercises.slice(0, 2).map(({ key }) => key), exercises[2]?.key]

    const clock = () => phone.session?.exercises[3]?.activity
    const ticks: Done[] = []
    // What the clock of the fourth exercise must show, kept apart from the phone's own session.
    const climbed = { milliseconds: 0, running: false }

    // Checks the clock before each switch, so that a reading changed by a merge or a catch-up is
    // noticed. The new reading is taken straight after the call, which therefore has to change the
    // session before any answer arrives.
    function switchClock(): void {
      expect(clock()?.elapsedMilliseconds ?? 0).toBe(climbed.milliseconds)
      expect(Boolean(clock()?.runningSince)).toBe(climbed.running)
      climbed.running = !climbed.running
      void phone.setActivityRunning(exercises[3]?.key ?? '', climbed.running)
      climbed.milliseconds = clock()?.elapsedMilliseconds ?? 0
    }

    function work(): void {
      const exerciseKey = ownKeys[below(2)] ?? ''
      const done = diary.get(exerciseKey) ?? []
      const position = below(done.length)
      const entry = done[position]
      const edit = (change: (sets: WorkoutSet[]) => unknown) =>
        phone.edit((session) => {
          // Sets are found by their position in the diary, so both lists must stay in the same
          // order.
          change(session.exercises.find(({ key }) => key === exerciseKey)?.sets ?? [])
          session.rest = clearStaleRest(session).rest
        })
      const repetitions = 1 + below(30)
      const values = fieldValues({ repetitions, weight: 60 })
      // Of ten deeds, 0 adds a set, 1 to 3 change the repetitions and 4 removes a set. The others
      // tick an open set; on a completed one, 5 unticks it and 6 to 9 do nothing.
      const deed = below(10)
      if (!entry || deed === 0) {
        const set = { ...newWorkoutSet(), values }
        done.push({ key: set.key, repetitions, at: null })
        edit((sets) => sets.push(set))
        phone.saveSoon()
      } else if (deed < 4) {
        entry.repetitions = repetitions
        edit((sets) => Object.assign(sets[position] ?? {}, { values }))
        phone.saveSoon()
      } else if (deed === 4) {
        done.splice(position, 1)
        edit((sets) => sets.splice(position, 1))
        void phone.save()
      } else if (entry.at === null) {
        entry.at = serverTime()
        // A copy, because unticking the set later clears the time of the entry itself.
        ticks.push({ ...entry })
        void phone.completeSet(exerciseKey, entry.key)
      } else if (deed === 5) {
        entry.at = null
        edit((sets) => Object.assign(sets[position] ?? {}, { completedAt: null }))
        void phone.save()
      }
    }

    // Goes straight to the server, past the unreliable port, so that it succeeds at once and the
    // phone's version falls behind.
    function workElsewhere(): void {
      const [session, repetitions] = [server.read(), 1 + below(30)]
      if (!session) throw new Error('The workout is gone.')
      const mutation = {
        kind: 'complete_set',
        exerciseKey: othersKey,
        values: fieldValues({ repetitions, weight: 60 }),
      }
      const answer = server.execute({ action: 'mutate', ...onto(session), mutation })
      diary.set(othersKey, answer.exercises.filter(({ key }) => key === othersKey).flatMap(diaryOf))
    }

    /** The person is told, and loads the saved workout. That may cost what was typed last, but never a completed set. */
    async function leaveConflict(): Promise<void> {
      const [done, before] = [completedKeys(phone.session), signal]
      // Read before reloading. Unsent work must survive the reload, so the diary then stays as it
      // is; otherwise the phone's sets replace it.
      const keepsAll = phone.hasUnsentWork
      // The reload has to get through within the second that follows, whatever the signal was.
      signal = 'good'
      void phone.reload(true)
      await vi.advanceTimersByTimeAsync(1000)
      signal = before
      expect(completedKeys(phone.session)).toEqual(expect.arrayContaining(done))
      if (keepsAll || phone.conflict) return
      for (const exercise of phone.session?.exercises.slice(0, 2) ?? []) diary.set(exercise.key, diaryOf(exercise))
    }

    // Of 24 events, 0 closes and reopens the phone, 1 and 2 change the signal, and 3 and 4 work on
    // the second device for even seeds. The rest, 21 to 23 in some seeds for the clock, are deeds
    // on the phone.
    for (let step = 0; step < 70; step++) {
      const event = below(24)
      // The person changes windows in about one step of five. Both use the same storage, and
      // following it is what brings over the other's writes.
      if (otherWindow && below(5) === 0) [phone, otherWindow] = [otherWindow, phone]
      phone.follow()
      if (phone.conflict && !phone.busy) await leaveConflict()
      else if (event === 0) {
        phone.dispose()
        phone = openPhone()
      } else if (event < 3) signal = (['good', 'poor', 'poor', 'none'] as const)[below(4)] ?? 'good'
      else if (event < 5 && seed % 2 === 0) workElsewhere()
      else if (!phone.editingBlocked) (event > 20 && seed % 7 < 4 ? switchClock : work)()
      expect(phone.errorCode).not.toBe('invalid_input')
      // A third of the steps wait up to 15 seconds, so answers can arrive between deeds; the
      // others follow so fast that requests overlap.
      await vi.advanceTimersByTimeAsync(below(3) === 0 ? below(15_000) : below(400))
    }
    // One more set from elsewhere, so that finishing also has to cope with a version the phone may
    // not know.
    workElsewhere()

    signal = 'poor'
    for (let tries = 0; phone.session?.status !== 'finished'; tries++) {
      // Fails after twenty rounds of 30 seconds instead of looping for ever. The first three have
      // a poor signal.
      expect(tries).toBeLessThan(20)
      if (tries === 3) signal = 'good'
      phone.follow()
      if (phone.conflict && !phone.busy) await leaveConflict()
      else if (climbed.running && !phone.editingBlocked) switchClock()
      else if (!climbed.running && !phone.busy) void phone.close('finish')
      await vi.advanceTimersByTimeAsync(30_000)
    }

    expect(server.read(phone.session.sessionId)?.exercises.filter(({ skipped }) => skipped)).toEqual([])
    // Replacing a diary entry keeps its place in the map, so the lists still follow the order of
    // the exercises.
    const did = [...diary.values()].map((sets) => sets.filter(({ at }) => at !== null))
    // The climbing exercise has no sets in the diary; its clock is compared further down, to the
    // millisecond.
    const recorded = server
      .record(phone.session.recordId)
      ?.details.exercises.filter(({ exerciseCode }) => exerciseCode !== 'bouldering')
      .map(({ entries }) => entries.map(repetitionsOf))
    expect(recorded).toEqual(
      did.filter((sets) => sets.length > 0).map((sets) => sets.map(({ repetitions }) => repetitions)),
    )
    expect(server.read(phone.session.sessionId)?.exercises[3]?.activity?.elapsedMilliseconds ?? 0).toBe(
      climbed.milliseconds,
    )
    // The phone knows the server's time only as well as the slowest answer lets it.
    // A set whose unticking was refused keeps the time of its earlier tick.
    for (const { key, at } of phone.session.exercises
      .slice(0, 2)
      .flatMap(diaryOf)
      .filter((set) => set.at !== null)) {
      // Without refusals only the last tick of a set counts, with them the nearest one. A
      // completed set that was never ticked has no errors to compare, and the minimum of none is
      // Infinity, which fails.
      const errors = ticks.filter((tick) => tick.key === key).map((tick) => Math.abs((tick.at ?? 0) - (at ?? 0)))
      const considered = refuses ? errors : errors.slice(-1)
      expect(Math.min(...considered)).toBeLessThanOrEqual(timeout)
    }
  },
)
