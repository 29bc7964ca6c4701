/*
 * Tests what `write` adds around a command: a repeat gets the remembered answer, a refusal leaves
 * no trace, and a change raises versions and is announced once. Each test has a new service with
 * an in-memory database and a clock that it can move. The helper's command adds a record and
 * answers with its id, so an equal answer means that the command did not run again.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { z } from 'zod'
import { Service } from '../service'
import { kind } from '../storage/workspace'
import { type AlsoChanges, type Change, write } from './endpoint'
import { Refusal } from './refusal'
import { daysRemembered, repeatMilliseconds } from './rememberedAnswers'

/**
 * The ids that the two inserts below get in an empty table; their order there matters.
 */
const [own, other] = [1, 2]
const markKind = kind<null>('mark')
/**
 * The service reads this through a closure, so assigning a new date moves its clock.
 */
let now: Date
let service: Service

beforeEach(() => {
  now = new Date('2026-03-04T18:00:00Z')
  service = new Service({ database: ':memory:', now: () => now })
  const sql = `INSERT INTO account (username, password, first_name, last_name, locale, timezone, first_run)
    VALUES (?, '', '', '', 'en', 'UTC', 0)`
  for (const name of ['own', 'other']) service.database.run(sql, name)
})

const live = { domains: [], snapshot: false }
const movement = { domains: ['movement'] } as const
/**
 * Spread after the default `clientId` in `send`, which it replaces: such a command can be
 * recognised only by its content.
 */
const withoutId = { ...movement, clientId: () => undefined }

/** Adds a record and answers with its id. */
function send(file: string, id: string, change: Change = { domains: [] }, then?: (alsoChanges: AlsoChanges) => void) {
  const handler = write({
    request: z.string(),
    answer: z.number(),
    clientId: (request) => request,
    ...change,
    // `then` runs after the record is added, so a test can report further changes or throw when
    // there is already something to undo.
    run(workspace, _request, _service, alsoChanges) {
      const mark = workspace.add(markKind, now, null)
      then?.(alsoChanges)
      return mark
    },
  })
  return handler({ service, origin: '', file, query: {}, body: id, device: { id: 1, account: own, label: 'Phone' } })
}

it('answers a repeated id as before, but not when it is sent to another endpoint', () => {
  // The second `meal` repeats answer 1. `target` with the same id runs and gets 2, so ids are told
  // apart by endpoint.
  expect([send('meal', 'a'), send('meal', 'a'), send('target', 'a'), send('target', 'a')]).toEqual([1, 1, 2, 2])
})

/**
 * Gives back a function, so the clock moves when the test calls it and not while the table is
 * built.
 */
const later = (milliseconds: number) => () => (now = new Date(now.getTime() + milliseconds))

// The limit itself still counts as a repeat; one millisecond more does not.
it.each<[string, () => unknown, boolean]>([
  ['at once', () => {}, true],
  ['a little later', later(repeatMilliseconds), true],
  ['much later', later(repeatMilliseconds + 1), false],
  ['after a change of another domain', () => send('meal', 'a', { domains: ['nutrition'] }), true],
  ['after a set of a live workout', () => send('set', 'a', live), true],
  ['after a change of its own domain, which may have undone it', () => send('undo', 'a', movement), false],
  ['after another command of its kind', () => send('project', 'slab', withoutId), false],
])('tells whether a command without an id repeats the same one %s', (_when, between, isRepeat) => {
  const first = send('project', 'roof', withoutId)
  between()
  const second = send('project', 'roof', withoutId)
  expect(second === first).toBe(isRepeat)
  // Whichever way the second went, its answer is now the remembered one: after a real second run,
  // the third must not fall back to the first answer.
  expect(send('project', 'roof', withoutId)).toBe(second)
})

it('forgets old answers and keeps the others', () => {
  const start = now.getTime()
  // When the last one is sent, `old` is `daysRemembered + 1` days old and goes, while `recent`,
  // two days younger, is within the limit and stays.
  for (const [id, days] of Object.entries({ old: 0, recent: 2, latest: daysRemembered + 1 })) {
    now = new Date(start + days * 86_400_000)
    send('meal', id)
  }
  const kept = service.database.all('SELECT client_id FROM answered ORDER BY at')
  expect(kept).toEqual([{ client_id: 'recent' }, { client_id: 'latest' }])
})

it('neither keeps, remembers nor announces a refused command', () => {
  const announce = vi.spyOn(service.feed, 'announce')
  const refuse = (alsoChanges: AlsoChanges) => {
    // The refusal comes as late as it can: the record is added and a change for the other account
    // is reported.
    alsoChanges(other, { domains: [] })
    throw new Refusal(422, 'Not like this.')
  }
  expect(() => send('meal', 'a', undefined, refuse)).toThrow('Not like this.')
  expect(announce).not.toHaveBeenCalled()
  send('meal', 'a')
  // One record proves two things. Had the refused one been kept, there would be two; had its id
  // been remembered, the second send would not have run and there would be none.
  expect(service.workspace(own).count(markKind)).toBe(1)
})

const social = { ...live, social: true }

// `heard` lists the arguments of each announcement in order. `raised` holds marker and movement
// version, first for `own`, then for `other`, both starting from 0. In the second row two changes
// to the same account become one announcement.
it.each<{ write: string; change: Change; also?: [number, Change]; heard: unknown[]; raised: number[][] }>([
  {
    write: 'a set of a live workout',
    change: live,
    heard: [[own, { workspace: false, social: false }]],
    raised: [
      [0, 0],
      [0, 0],
    ],
  },
  {
    write: 'the end of that workout',
    change: live,
    also: [own, { domains: ['movement'] }],
    heard: [[own, { workspace: true, social: false }]],
    raised: [
      [1, 1],
      [0, 0],
    ],
  },
  {
    write: 'kudos that reach another person’s notifications',
    change: social,
    also: [other, { domains: [], social: true }],
    heard: [
      [own, { workspace: false, social: true }],
      [other, { workspace: true, social: true }],
    ],
    raised: [
      [0, 0],
      [1, 0],
    ],
  },
])('raises and announces, once, what $write changes', ({ change, also, heard, raised }) => {
  const announce = vi.spyOn(service.feed, 'announce')
  // The second round repeats the same id, so it must neither announce nor raise anything.
  for (let sent = 0; sent < 2; sent++) send('any', 'a', change, (alsoChanges) => also && alsoChanges(...also))
  expect(announce.mock.calls).toEqual(heard)
  const versions = [own, other].map((account) => service.workspace(account).versions())
  expect(versions.map(({ marker, movement }) => [marker, movement])).toEqual(raised)
})
