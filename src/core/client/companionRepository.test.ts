import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { ZodError } from 'zod'
import { defaultAssistantPreferences } from '@/contract/assistant/providers'
import { GuidedSessionError, RoutineError } from '@/contract/workouts/refusals'
import { snapshotFixture } from '@tests/support/snapshotFixture'
import { WorkoutSessionError } from '@/contract/workouts/workoutSessionError'
import { failureDetailsOf } from '@/core/diagnostics/failureDetails'
import { CompanionRepository, CompanionRepositoryError } from './companionRepository'
// Loaded beforehand, so that no test waits for it.
import '@/contract/operations/everyday'

const http = vi.fn<typeof fetch>()
beforeEach(() => vi.stubGlobal('fetch', http))
afterEach(() => {
  http.mockReset()
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

const answer = (status: number, body: unknown) => http.mockImplementation(async () => Response.json(body, { status }))
const succeed = (data: unknown) => answer(200, { ok: true, data })

function repositoryWith(token: string | null = 'secret'): CompanionRepository {
  return new CompanionRepository({ apiBase: 'https://health.example/api', token: async () => token })
}
const repository = repositoryWith()

function lastRequest() {
  const [url, init] = http.mock.lastCall ?? []
  const { pathname, search } = new URL(String(url))
  const body: unknown = typeof init?.body === 'string' ? JSON.parse(init.body) : undefined
  return { endpoint: decodeURIComponent(pathname.replace('/api/', '') + search), method: init?.method, body, init }
}

const failureOf = (promise: Promise<unknown>): Promise<unknown> =>
  promise.then(
    () => expect.fail('The call should have failed.'),
    (error: unknown) => error,
  )

describe('request', () => {
  it('signs in by token and without cookies, or by cookie alone', async () => {
    succeed('data')
    expect(await repository.request('a.php', 'POST', { b: 1 })).toBe('data')
    expect(lastRequest()).toMatchObject({
      endpoint: 'a.php',
      method: 'POST',
      body: { b: 1 },
      init: { credentials: 'omit', headers: { Authorization: 'Bearer secret', 'X-Lithmore-Device-Token': 'secret' } },
    })
    await repositoryWith(null).request('a.php', 'GET')
    expect(lastRequest().init).toMatchObject({ credentials: 'include', headers: { Accept: 'application/json' } })
    expect(lastRequest().init?.headers).not.toHaveProperty('Authorization')
  })

  const refused = { ok: false, error: 'No.' }
  const ended = { ok: false, code: 'invalid_device_token', error: 'Signed out.' }
  it.each([
    [401, ended, 'unauthenticated', null],
    [401, { ...ended, error: '' }, 'temporarily_unavailable', null],
    [401, refused, 'temporarily_unavailable', null],
    [404, refused, 'not_found', 'No.'],
    [409, refused, 'conflict', 'No.'],
    [403, refused, 'not_eligible', 'No.'],
    [422, { ok: false }, 'not_eligible', null],
    [408, refused, 'temporarily_unavailable', 'No.'],
    [425, refused, 'temporarily_unavailable', 'No.'],
    [429, refused, 'temporarily_unavailable', 'No.'],
    [503, refused, 'temporarily_unavailable', 'No.'],
    [200, { ok: false, data: 1 }, 'temporarily_unavailable', null],
    [200, null, 'temporarily_unavailable', null],
  ])('reads an answer of status %i with %j as %s', async (status, body, code, detail) => {
    answer(status, body)
    const error = await failureOf(repository.request('a.php?b=1', 'GET'))
    expect(error).toBeInstanceOf(CompanionRepositoryError)
    expect(error).toMatchObject({ code, detail, message: detail ?? code })
    expect(failureDetailsOf(error)).toEqual({ endpoint: 'a.php', httpStatus: status })
  })

  it('does not take a refused cookie session for an ended device session', async () => {
    answer(401, ended)
    expect(await failureOf(repositoryWith(null).request('a.php', 'GET'))).toMatchObject({ code: 'not_eligible' })
  })

  it('keeps the server’s words for the refusals that a screen shows, and only for writes', async () => {
    answer(409, { ok: false, error: 'Changed meanwhile.', code: 'workout_version_conflict' })
    const command = { action: 'discard', requestId: '', sessionId: '', expectedVersion: 1 } as const
    const refusal = await failureOf(repository.executeWorkoutSession(command))
    expect(refusal).toBeInstanceOf(WorkoutSessionError)
    expect(refusal).toMatchObject({ code: 'workout_version_conflict', message: 'Changed meanwhile.' })
    expect(await failureOf(repository.loadWorkoutSession('one'))).toMatchObject({ code: 'conflict' })

    const routine = { action: 'delete', requestId: '', routineId: 1, expectedVersion: 1 } as const
    const sitting = { sessionId: '', startedAt: '', durationSeconds: 1, notes: '' }
    const guided = { request: { ...sitting, exerciseCode: 'mantra_meditation' } } as const
    answer(422, { ok: false, error: 'No.' })
    expect(await failureOf(repository.saveRoutine(routine))).toBeInstanceOf(RoutineError)
    expect(await failureOf(repository.recordGuidedSession(guided))).toBeInstanceOf(GuidedSessionError)
    answer(404, { ok: false, error: 'No.' })
    expect(await failureOf(repository.recordGuidedSession(guided))).toMatchObject({ code: 'not_found' })
  })

  it('tells an answer that is not JSON, a lost connection and a time-out apart', async () => {
    http.mockResolvedValue(new Response('<html>', { status: 409 }))
    const broken = await failureOf(repository.request('a.php', 'GET'))
    expect(broken).toMatchObject({ code: 'temporarily_unavailable' })
    expect(failureDetailsOf(broken)).toMatchObject({ transport: 'invalid_json', requestPhase: 'body', httpStatus: 409 })

    http.mockRejectedValue(new TypeError('Failed to fetch'))
    const lost = await failureOf(repository.request('a.php', 'GET'))
    expect(failureDetailsOf(lost)).toMatchObject({
      transport: 'network',
      requestPhase: 'headers',
      causeType: 'TypeError',
    })

    vi.useFakeTimers()
    http.mockImplementation(untilAborted)
    const late = failureOf(repository.request('a.php', 'GET', undefined, 500))
    await vi.advanceTimersByTimeAsync(500)
    expect(failureDetailsOf(await late)).toMatchObject({ transport: 'timeout', timeoutMs: 500, elapsedMs: 500 })
  })

  it('passes on the caller’s own reason, even while the body is read', async () => {
    const caller = new AbortController()
    const reason = new Error('The person typed on')
    http.mockImplementation(async (_url, init) => {
      const body = new ReadableStream({
        start: (stream) => init?.signal?.addEventListener('abort', () => stream.error(init.signal?.reason)),
      })
      return new Response(body)
    })
    const failure = failureOf(repository.searchFoodBrands('oat', caller.signal))
    await expect.poll(() => http).toHaveBeenCalled()
    caller.abort(reason)
    expect(await failure).toBe(reason)
    expect(await failureOf(repository.searchFoodBrands('oat', caller.signal))).toBe(reason)
    expect(http).toHaveBeenCalledOnce()
  })
})

const untilAborted: typeof fetch = (_url, init) =>
  new Promise((_resolve, reject) => {
    init?.signal?.addEventListener('abort', () => reject(new DOMException('Aborted', 'AbortError')))
  })

describe('the snapshot read', () => {
  const whole = { ...snapshotFixture(), exerciseCatalogueVersion: 'first' }
  const snapshot = { ...whole, exercises: undefined, exerciseCategories: undefined }
  const flags = 'companion.php?connectionLinks=1&planReminderSettings=1&profileCompletion=1&sourceApps=1'
  const endpoints = () => http.mock.calls.map(([url]) => String(url).replace('https://health.example/api/', ''))

  it('leaves out a catalogue that it holds, and asks for it again when it changed', async () => {
    const client = repositoryWith()
    succeed(whole)
    const { exercises } = await client.loadBootstrap()
    succeed(snapshot)
    expect((await client.loadBootstrap()).exercises).toBe(exercises)
    expect(endpoints()).toEqual([flags, `${flags}&exercisesSince=first`])

    http.mockClear()
    succeed({ ...snapshot, exerciseCatalogueVersion: 'second' })
    await expect(client.loadBootstrap()).rejects.toThrow('The account read left out the exercise catalogue.')
    expect(endpoints()).toEqual([`${flags}&exercisesSince=first`, flags])
  })

  it('tries once more with patience after a time-out, and not after a refusal', async () => {
    vi.useFakeTimers()
    http.mockImplementationOnce(untilAborted).mockImplementation(async () => Response.json({ ok: true, data: whole }))
    const read = repositoryWith().loadBootstrap()
    await vi.advanceTimersByTimeAsync(20_999)
    expect(http).toHaveBeenCalledOnce()
    await vi.advanceTimersByTimeAsync(1)
    expect(await read).toMatchObject({ syncCursor: 'cursor' })

    http.mockClear()
    answer(503, { ok: false })
    expect(await failureOf(repositoryWith().loadBootstrap())).toMatchObject({ code: 'temporarily_unavailable' })
    expect(http).toHaveBeenCalledOnce()
  })
})

describe('the endpoint operations', () => {
  it('are methods like any others, and nothing else that is asked for is one', async () => {
    const client = repositoryWith()
    const stub = vi.spyOn(client, 'loadFavorites').mockResolvedValue([])
    expect([await client.loadFavorites(), stub.mock.calls]).toEqual([[], [[]]])
    stub.mockRestore()
    succeed(['kept'])
    const load = client.loadFavorites.bind(null)
    expect([await load(), client.loadFavorites]).toEqual([['kept'], client.loadFavorites])
    // Awaiting an object looks for its `then`, and Vue for names of its own.
    expect([await Promise.resolve(client), Reflect.get(client, '__v_raw')]).toEqual([client, undefined])
  })

  const goalCommand = { contractVersion: 1, goalId: '7', action: 'pause' } as const

  it.each<[string, () => Promise<unknown>, string, unknown?]>([
    [
      'a goal’s id as a number and nothing else',
      () => repository.setGoalStatus(goalCommand),
      'goal_status.php',
      { goalId: 7, action: 'pause' },
    ],
    [
      'a removal’s ids as numbers',
      () => repository.removeRecord({ target: { kind: 'exercise', recordId: '12', instanceId: '3' }, preview: true }),
      'record_removal.php',
      { target: { kind: 'exercise', recordId: 12, instanceId: 3 }, preview: true },
    ],
    [
      'a removal without a preview',
      () => repository.removeRecord({ target: { kind: 'planItem', planItemId: '5' }, preview: false }),
      'record_removal.php',
      { target: { kind: 'planItem', planItemId: 5 } },
    ],
    ['the running workout', () => repository.loadWorkoutSession(), 'workout-session.php'],
    [
      'only the fields of a routines query that are there',
      () => repository.loadRoutines({ scope: 'a&b', catalogue: true }),
      'routines.php?scope=a&b&catalogue=true',
    ],
    [
      'no empty field of a history query',
      () => repository.loadHangboardHistory({ q: '', before: 'x' }),
      'hangboard-history.php?before=x',
    ],
    [
      'timeline actions as one list',
      () => repository.loadTimeline({ actions: ['create', 'correct'] }),
      'companion_timeline.php?actions=create,correct&sourceApps=1',
    ],
    [
      'no source apps for the sleep archive',
      () => repository.loadSleepArchive({ q: 'nap' }),
      'sleep-archive.php?q=nap',
    ],
    ['source apps for meals', () => repository.loadMealHistory({}), 'companion-meal-history.php?sourceApps=1'],
    ['records by default', () => repository.loadMovementProgress(12), 'movement-progress.php?weeks=12'],
    [
      'no records on demand',
      () => repository.loadMovementProgress(4, false),
      'movement-progress.php?weeks=4&includeRecords=false',
    ],
    [
      'nothing that a caller hands to a read without parameters',
      () => Reflect.apply(repository.loadCycle, null, [{ signal: 1 }]),
      'cycle-tracking.php',
    ],
    ['record ids as one list', () => repository.loadSleepTimeline([4, 9]), 'sleep-timeline.php?records=4,9'],
    [
      'a plan item',
      () => repository.loadPlanTrainingSessions('3'),
      'plan-training-sessions.php?planItemId=3&wholeDay=0',
    ],
    [
      'the sport before its query',
      () => repository.loadEnduranceHistory('running', { from: '2026-01-01' }),
      'endurance-history.php?sport=running&from=2026-01-01',
    ],
    [
      'a social read in its envelope',
      () => repository.socialRead({ op: 'feed' }),
      'social.php',
      { kind: 'read', request: { op: 'feed' } },
    ],
  ])('send %s', async (_name, call, endpoint, body) => {
    succeed({})
    await Promise.allSettled([call()])
    expect(lastRequest()).toMatchObject({ endpoint, method: body === undefined ? 'GET' : 'POST' })
    expect(lastRequest().body).toEqual(body)
  })

  it('refuse a bad argument before anything is sent', async () => {
    expect(await failureOf(repository.loadMealHistory({ q: 'x'.repeat(201) }))).toBeInstanceOf(ZodError)
    expect(http).not.toHaveBeenCalled()
  })

  it('read the answers as each endpoint gives them', async () => {
    const preferences = { preferences: defaultAssistantPreferences(), onlyIfAbsent: false }
    const command = { action: 'delete', requestId: '', sessionId: 4, expectedVersion: 1 } as const
    succeed({})
    expect(await repository.saveLocale('de')).toBe('de')
    succeed({ marker: '4' })
    await expect(repository.loadWriteMarker()).rejects.toThrow('Invalid write marker')
    succeed({ preferences: null })
    expect(await repository.loadAssistantPreferences()).toBeNull()
    expect(await failureOf(repository.saveAssistantPreferences(preferences))).toBeInstanceOf(ZodError)
    succeed({ operation: 'retract', reversible: true, staleReviews: 0, added: 'later' })
    expect(await repository.removeRecord({ target: { kind: 'record', recordId: '1' } })).toEqual({
      operation: 'retract',
      reversible: true,
      staleReviews: 0,
    })
    succeed({ session: { sessionId: 4 }, other: 1 })
    expect(await repository.saveClimbingSession(command)).toEqual({ sessionId: 4 })
  })

  it('ask for the own photo only when there is one', async () => {
    succeed({ avatarUrl: null })
    expect(await repository.loadSocialPhoto()).toBeNull()
    expect(http).toHaveBeenCalledOnce()

    http.mockImplementation(async (url) =>
      String(url).includes('info=1')
        ? Response.json({ ok: true, data: { avatarUrl: '/me.png' } })
        : new Response('picture', { headers: { 'Content-Type': 'image/png' } }),
    )
    const photo = await repository.loadSocialPhoto()
    expect([photo?.type, await photo?.text()]).toEqual(['image/png', 'picture'])
    expect(lastRequest()).toMatchObject({ endpoint: 'social-photo.php?self=1', init: { cache: 'no-store' } })
  })
})
