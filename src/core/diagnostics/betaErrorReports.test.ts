/*
 * Checks the reporter and its helpers against an in-memory store: which failures reach the
 * dialog's list, which only reach subscribers, and which are dropped. Most tests compare two
 * results, the operations kept in `reports` and the reports collected in `published`, because a
 * failure that its caller handles is published but not kept. The last group covers the text of a
 * report and the place taken from a window error. State is rebuilt before each test, so
 * identifiers seen in one do not silence reports in another.
 */
import { beforeEach, describe, expect, it } from 'vitest'
import { z } from 'zod'
import { HangboardProgrammeError } from '@/contract/workouts/refusals'
import { WorkoutSessionError } from '@/contract/workouts/workoutSessionError'
import { CompanionRepositoryError } from '@/core/client/companionRepository'
import type { BetaErrorReport } from './betaErrorReport'
import { BetaErrorReports, betaErrorReportsKey } from './betaErrorReports'
import { describeError } from './describeError'
import { errorFromWindowEvent } from './errorFromWindowEvent'
import { failureDetailsOf, tagTransportError } from './failureDetails'

let stored: Map<string, string>
let reports: BetaErrorReports
let published: BetaErrorReport[]

/**
 * Reads and writes whichever map `stored` holds at the time, so a second reporter built on it sees
 * what the first one saved, as after a restart.
 */
const storage = {
  getItem: (key: string) => stored.get(key) ?? null,
  setItem: (key: string, value: string) => void stored.set(key, value),
  removeItem: (key: string) => void stored.delete(key),
}

beforeEach(() => {
  stored = new Map()
  published = []
  reports = new BetaErrorReports(storage)
  // Subscribers run in the order they were added, so this one throws before the collecting one is
  // reached. Without the catch around each listener, `published` would stay empty.
  reports.subscribe(() => {
    throw new Error('A broken subscriber')
  })
  reports.subscribe((report) => published.push(report))
})

const operations = (of = reports) => of.reports.map(({ operation }) => operation)
const nativeReport = (id: string) => ({ id, occurredAt: '2026-03-10T08:00:00Z', operation: 'sync', details: 'x' })
/**
 * The input has a number where a string is required, so the result carries one issue with the path
 * `name`.
 */
const parseFailure = () => z.object({ name: z.string() }).safeParse({ name: 1 }).error

describe('reports', () => {
  it('count one failure once, however many wrappers it passes', () => {
    const error = new Error('x')
    reports.report('api.load', error)
    reports.report('store.load', error)
    reports.reportHandled('view.load', error)
    expect(operations()).toEqual(['api.load'])
    // The same failure again, as another object with the same details.
    const again = new Error('y')
    // Details hold the error's name and its stack frames but not its message. With the stack
    // copied, "y" yields the same details as "x" under the same operation, and the report is
    // dropped although the object is new.
    again.stack = error.stack ?? ''
    reports.report('api.load', again)
    expect(published).toHaveLength(1)
  })

  it('leave out what was expected or what only a better connection mends', () => {
    const timeout = tagTransportError(new Error(), { transport: 'timeout' })
    for (const error of [
      new WorkoutSessionError('workout_version_conflict', 'Changed'),
      new DOMException('Stopped', 'AbortError'),
      timeout,
    ]) {
      // For the timeout, `report` returns before it marks the error as seen. That lets
      // `reportHandled` still store a report for `detailsFor`, though it publishes nothing.
      reports.report('api.load', error)
      reports.reportHandled('api.load', error)
    }
    expect([reports.reports, published]).toEqual([[], []])
    expect(reports.detailsFor(timeout)).toContain('"transport": "timeout"')

    // This also sits in the transport field, but only `timeout` and `network` count as connection
    // failures, so the report is kept.
    reports.report('api.load', tagTransportError(new Error(), { transport: 'invalid_json' }))
    expect(operations()).toEqual(['api.load'])
  })

  it('keep the last five over a restart, without those that the phone brought', () => {
    for (const name of ['1', '2', '3', '4', '5']) reports.report(name, name)
    // The sixth report pushes out "1", since the list holds five and drops the oldest.
    reports.acceptNative(nativeReport('native'), 'garmin')
    expect(operations()).toEqual(['2', '3', '4', '5', 'sync'])

    // Saving leaves out the phone's report but keeps its identifier among those seen. The
    // restarted reporter therefore lists four reports and ignores the same native one when it
    // arrives again.
    const restarted = new BetaErrorReports(storage)
    expect(operations(restarted)).toEqual(['2', '3', '4', '5'])
    restarted.acceptNative(nativeReport('native'), 'garmin')
    expect(operations(restarted)).toEqual(['2', '3', '4', '5'])

    // Resolving removes "sync", and dismissing then takes the oldest, "2", which leaves three.
    reports.resolveNative('garmin')
    reports.dismiss()
    expect(operations()).toEqual(['3', '4', '5'])
  })

  it('take the phone’s own report out of a plugin’s error', () => {
    // The attached report replaces the one that would be made from the error, so the operation
    // kept is "sync" and not "health".
    reports.report('health', Object.assign(new Error('x'), { data: { diagnostic: nativeReport('n') } }), 'garmin')
    expect(reports.reports).toEqual([nativeReport('n')])
  })

  it('are measured in 16-bit units', () => {
    // Each runner takes two units: 6,001 of them make 12,002, over the limit of 12,000, while
    // 6,000 fit exactly.
    reports.accept({ ...nativeReport('too long'), details: '🏃'.repeat(6_001) })
    reports.accept({ ...nativeReport('fits'), details: '🏃'.repeat(6_000) })
    expect(reports.reports.map(({ id }) => id)).toEqual(['fits'])
  })

  it('start empty on a damaged store, and live without any', () => {
    // Valid JSON of the wrong shape: both entries fail the report guard, and a `seen` that is no
    // array counts as empty.
    stored.set(betaErrorReportsKey, '{"reports": [{"id": 1}, null], "seen": 4}')
    expect(new BetaErrorReports(storage).reports).toEqual([])
    stored.set(betaErrorReportsKey, '{')
    expect(new BetaErrorReports(storage).reports).toEqual([])
    // Every write fails here, yet the report must stay in memory for the dialog.
    const full = { getItem: () => null, removeItem() {}, setItem: () => expect.fail('The storage is full') }
    const unsaved = new BetaErrorReports(full)
    unsaved.report('runtime', 'text')
    expect(operations(unsaved)).toEqual(['runtime'])
  })
})

describe('an observed service', () => {
  class Service {
    /**
     * A private field can be read only on the real instance. Methods called with the proxy as
     * `this` would throw a TypeError, so this checks that `observe` applies them to its target.
     */
    readonly #secret = 'kept'
    read = () => this.#secret
    fail(): void {
      throw new Error(this.#secret)
    }
    async load(): Promise<string> {
      throw new Error(this.#secret)
    }
  }

  it('works as before, and reports what fails under its name', async () => {
    // Only `load` is declared handled: its failure is published without being kept, while that of
    // `fail` goes to the dialog as well.
    const service = reports.observe(new Service(), 'api', ['load'])
    expect(service.read()).toBe('kept')
    expect(() => service.fail()).toThrow('kept')
    const error: unknown = await service.load().catch((failure: unknown) => failure)
    expect(operations()).toEqual(['api.fail'])
    expect(published.map(({ operation }) => operation)).toEqual(['api.fail', 'api.load'])
    expect(reports.detailsFor(error)).toMatch(/^Zorvel Health beta\nReport: .+\nTime: .+\nOperation: api\.load\n\{/)
  })

  it('leaves a failure to whoever calls, and opens the dialog once if nobody catches it', async () => {
    // Each call makes a new error, and the fixed stack gives them all equal details.
    const load = () => Promise.reject(Object.assign(new Error('x'), { stack: 'Error: x\n at load' }))
    const service = reports.observe({ load }, 'api', 'all')
    // The second time it is the same failure as another object, as when something is asked for each minute.
    for (const before of [[], ['api.load']]) {
      const error: unknown = await service.load().catch((failure: unknown) => failure)
      // The proxy has already marked this error, so reporting it again under another operation
      // adds nothing.
      reports.report('view.load', error)
      expect(operations()).toEqual(before)
      // In the first round the first call puts the handled report into the list and the second
      // finds it shown. In the second round both find it shown. Neither publishes, so `published`
      // ends at two, one for each load.
      for (const place of ['unhandled promise', 'Vue']) reports.reportUncaught(place, error)
      expect(operations()).toEqual(['api.load'])
    }
    expect(published).toHaveLength(2)
  })

  it.each([
    ['a refusal', new CompanionRepositoryError('conflict'), []],
    ['a refused programme', new HangboardProgrammeError('No board'), []],
    [
      'a busy server',
      tagTransportError(new CompanionRepositoryError('temporarily_unavailable'), { httpStatus: 503 }),
      [],
    ],
    [
      'a fault of the server',
      tagTransportError(new CompanionRepositoryError('temporarily_unavailable'), { httpStatus: 500 }),
      ['api.save'],
    ],
    [
      'an answer that is no JSON',
      tagTransportError(new CompanionRepositoryError('temporarily_unavailable'), { transport: 'invalid_json' }),
      ['api.save'],
    ],
    ['an answer of another shape', parseFailure(), ['api.save']],
  ])('opens the dialog over a form only for a fault: %s', async (_name, error, kept) => {
    // No method is declared handled, so the error alone decides. Status 503 counts as declined,
    // whereas 500 or a transport value makes it a fault. Either way subscribers get one report.
    const service = reports.observe({ save: () => Promise.reject(error) }, 'api')
    await expect(service.save()).rejects.toBe(error)
    expect(operations()).toEqual(kept)
    expect(published).toHaveLength(1)
  })
})

describe('the details of a report', () => {
  it('name what failed and where, and nothing that a person wrote', () => {
    // The space in "two words" fails the pattern for short codes, so `kind` is left out.
    const error = Object.assign(new Error('Mara weighs 60 kg'), { code: 'short_code', kind: 'two words' })
    // Only lines that begin with "at" survive. The cut from "?" runs up to the bracket and takes
    // the position 4:2 with it.
    error.stack = `Error: Mara weighs 60 kg\n    at load (https://a.example/assets/app.js?meal=7#x:4:2)\n    from nowhere`
    tagTransportError(error, { endpoint: 'meal.php', httpStatus: 500 })
    expect(JSON.parse(describeError(error))).toEqual({
      exception: 'Error',
      endpoint: 'meal.php',
      httpStatus: 500,
      code: 'short_code',
      stack: ['at load (https://a.example/assets/app.js)'],
    })
    expect(JSON.parse(describeError(parseFailure()))).toMatchObject({
      exception: 'ZodError',
      validation: [{ path: ['name'], code: 'invalid_type' }],
    })
    expect(describeError('Mara weighs 60 kg')).toBe('Non-Error rejection (value omitted)')
  })

  it('tell the place of a window error', () => {
    const event = {
      message: 'Uncaught TypeError: x',
      filename: 'https://a.example/assets/index-B1.js?v=2',
      lineno: 3,
      colno: 0,
      error: null,
    }
    const errorOf = (change: object) => errorFromWindowEvent({ ...event, ...change })
    const place = (change: object) => failureDetailsOf(errorOf(change))
    // A column of 0 becomes undefined, which `toEqual` treats as absent.
    expect(place({})).toEqual({ runtime: 'script', script: 'assets/index-B1.js', line: 3, thrownType: 'null' })
    expect(place({ message: 'Script error.', filename: '', error: 'text' })).toMatchObject({
      runtime: 'opaque_script',
      thrownType: 'string',
    })
    const thrown = new TypeError('x')
    // A real error must come back as the same object, because repeats are recognised by identity.
    expect(errorOf({ error: thrown })).toBe(thrown)
  })
})
