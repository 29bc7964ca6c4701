/*
 * Drives the storage through two accounts' workspaces on one database in memory, so that a case
 * can show both what an account finds and that the other can't reach it. The database is new
 * before each test, which lets record ids start at 1 and be named in expectations. Writes go
 * through the workspace, which keeps keys and texts in step; the assertions then read lists,
 * counts, query plans or the bare tables.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { observations } from '../health/observations'
import { Service } from '../service'
import { changeKind } from '../timeline/changes'
import { buildIndexes, recordIndex, searchIndex } from './recordIndex'
import { selection, type Span } from './selection'
import { kind, type Workspace } from './workspace'

const noteKind = kind<{ text: string; tags: string[]; retracted?: true }>('note')
/**
 * Has to be registered before the first note is written, because a write only reaches the indexes
 * known at that moment.
 */
const byTag = recordIndex(noteKind, 'tag', ({ tags }) => tags)
const search = searchIndex(noteKind, 'text', ({ text }) => [text])
const samplesKind = kind<number[]>('samples')

let own: Workspace
let other: Workspace
beforeEach(() => {
  const service = new Service({ database: ':memory:' })
  const sql = `INSERT INTO account (username, password, first_name, last_name, locale, timezone, first_run)
    VALUES (?, '', '', '', 'en', 'UTC', 0)`
  own = service.workspace(service.database.run(sql, 'own'))
  other = service.workspace(service.database.run(sql, 'other'))
})

/**
 * Takes a single digit, 1 to 9, because the zero before it is fixed.
 */
const on = (day: number) => `2026-03-0${day}T12:00:00.000Z`
const note = (day: number, text: string, ...tags: string[]) => own.add(noteKind, on(day), { text, tags })
const textsOf = (span: Span) => own.list(noteKind, span).map(({ body }) => body.text)

describe('a list', () => {
  // The ids follow the order of insertion: Müsli 1, Rye bread 2, Long run 3. Müsli and Long run
  // share an instant, so their id decides which comes first.
  beforeEach(() => {
    note(3, 'Müsli "100%"', 'food', 'sweet')
    note(1, 'Rye bread', 'food')
    note(3, 'Long run', 'sport')
    own.add(noteKind, on(2), { text: 'Wrong bread', tags: ['food'], retracted: true })
    other.add(noteKind, on(2), { text: 'Foreign bread', tags: ['food'] })
  })

  // Müsli has both `food` and `sweet` but must appear once, which takes the DISTINCT for several
  // keys. One letter is too short for the search index and, like words with a `from`, is looked up
  // in each text instead. The cursor at id 3 leaves out Long run itself but keeps Müsli, which has
  // the same instant and a lower id.
  it.each<[string, Span, string[]]>([
    ['nothing', {}, ['Rye bread', 'Müsli "100%"', 'Long run']],
    ['a key', { where: [byTag.is('food')], newestFirst: true }, ['Müsli "100%"', 'Rye bread']],
    ['one of several keys', { where: [byTag.is('food', 'sweet')] }, ['Rye bread', 'Müsli "100%"']],
    ['no key at all', { where: [byTag.is()] }, []],
    ['two keys', { where: [byTag.is('food'), byTag.is('sweet')] }, ['Müsli "100%"']],
    ['a part of a word', { where: search.has('READ') }, ['Rye bread']],
    ['words with signs', { where: search.has('MÜSLI "100%') }, ['Müsli "100%"']],
    ['a list', { where: search.has('bread, rye') }, ['Rye bread']],
    ['words that look like a query', { where: search.has('rye OR run') }, []],
    ['one letter', { where: search.has('Ü') }, ['Müsli "100%"']],
    ['words and a key', { where: [byTag.is('sport'), ...search.has('bread')] }, []],
    ['words in a span', { from: on(1), before: on(3), where: search.has('bread') }, ['Rye bread']],
    ['a cursor within one instant', { olderThan: { at: on(3), id: 3 } }, ['Rye bread', 'Müsli "100%"']],
  ])('narrowed by %s holds the account’s own records that count', (_, span, expected) => {
    expect(textsOf(span)).toEqual(expected)
    expect(own.count(noteKind, span)).toBe(expected.length)
  })

  it('tells the newest record of each key', () => {
    const latest = [...own.latestOfEach(byTag)].map(([key, { id }]) => `${key} ${id}`)
    // Ordered by each key's oldest record: `food` begins on day 1 with Rye bread, though its
    // newest is Müsli. `sweet` and `sport` both begin on day 3, so ids 1 and 3 decide.
    expect(latest).toEqual(['food 1', 'sweet 1', 'sport 3'])
    expect(own.latestIds(byTag, ['sport', 'unknown', 'food'])).toEqual([3, 1])
  })

  // Each step is a regular expression for SQLite's own wording, hence the escaped brackets. The
  // second ends in AND because the range of `at` has to continue the same key.
  it.each<[string, Span]>([
    ['INDEX record_in_time', { from: on(1) }],
    ['PRIMARY KEY \\(account=\\? AND name=\\? AND key=\\? AND', { where: [byTag.is('food')], from: on(1) }],
    ['VIRTUAL TABLE INDEX 0:M', { where: search.has('bread') }],
  ])('is found through %s', (step, span) => {
    const [sql, ...values] = selection(own.account, noteKind.name, span)
    const [first] = own.database.all(`EXPLAIN QUERY PLAN ${sql}`, ...values)
    expect(first?.['detail']).toMatch(new RegExp(step))
  })
})

describe('an index', () => {
  it('follows a record that is changed, moved, retracted, restored and removed', () => {
    const id = note(1, 'Tea', 'drink')
    const soup = { text: 'Soup', tags: ['food'] }
    // Asks by key and by word, so a record that both indexes hold is found twice.
    const found = () =>
      [byTag.is('food'), ...search.has('soup')].flatMap((is) => textsOf({ where: [is], before: on(9) }))
    own.save(noteKind, id, soup, on(5))
    expect([...textsOf({ where: [byTag.is('drink')] }), ...textsOf({ where: search.has('tea') })]).toEqual([])
    expect(textsOf({ where: [byTag.is('food')], from: on(5) })).toEqual(['Soup'])
    // Without an instant, the record stays on day 5.
    own.save(noteKind, id, { ...soup, retracted: true })
    expect(found()).toEqual([])
    own.save(noteKind, id, soup)
    // The update matches no row of the other account, so `save` returns before it touches the
    // owner's index entries.
    other.save(noteKind, id, { text: 'Not theirs', tags: [] })
    other.remove(noteKind, id)
    expect(found()).toEqual(['Soup', 'Soup'])
    own.remove(noteKind, id)
    expect(own.database.all('SELECT 1 FROM record_key UNION ALL SELECT 1 FROM record_text')).toEqual([])
  })

  it('is built for the records from before it, past one that it can’t read', () => {
    const log = vi.spyOn(console, 'error').mockImplementation(() => undefined)
    const laterKind = kind<{ place?: { name: string } }>('visit')
    own.add(laterKind, on(1), {})
    const id = own.add(laterKind, on(2), { place: { name: 'Bern' } })
    // Has the same name as `laterKind` but a stricter shape, so reading `place.name` of the empty
    // visit throws the TypeError that is logged once. Declared after both writes, the index can
    // get Bern only from `buildIndexes`.
    const byPlace = recordIndex(kind<{ place: { name: string } }>('visit'), 'place', ({ place }) => [place.name])
    buildIndexes(own.database)
    expect(own.latestIds(byPlace, ['Bern'])).toEqual([id])
    expect(log).toHaveBeenCalledOnce()
    log.mockRestore()
  })
})

it('keeps a series beside its record, for its owner alone and no longer than the record', () => {
  const id = note(1, 'Run')
  own.saveSeries(samplesKind, id, [0])
  own.saveSeries(samplesKind, id, [1, 2])
  own.saveSeries(samplesKind, id, [3], 1)
  // For a record of another account the subquery yields NULL, which the insert refuses; the
  // removal below it compares with NULL and deletes nothing.
  expect(() => other.saveSeries(samplesKind, id, [9])).toThrow('NOT NULL')
  other.removeSeries(samplesKind, id)
  expect(other.series(samplesKind, id)).toBeUndefined()
  expect([own.series(samplesKind, id), own.series(samplesKind, id, 1)]).toEqual([[1, 2], [3]])
  own.removeSeries(samplesKind, id, 1)
  expect(own.series(samplesKind, id, 1)).toBeUndefined()
  own.remove(noteKind, id)
  expect(own.database.all('SELECT 1 FROM series')).toEqual([])
})

it('adds nothing for a batch that is sent twice, nor brings back what the person removed', () => {
  const source = { type: 'integration', label: 'Watch', quote: null, reason: null } as const
  const data = { metricCode: 'step_count', value: 8000, unit: 'steps' }
  const send = (to: Workspace) => [
    observations.import(to, on(1), data, source, 'watch 1'),
    observations.add(to, on(2), data, { source, externalId: 'watch 2' }),
  ]
  const ids = send(own)
  own.save(observations.kind, ids[0] ?? 0, { data, source, retracted: true })
  // The retracted record still holds its external id, so sending it again yields the old id
  // instead of a new record.
  expect(send(own)).toEqual(ids)
  expect([own.count(observations.kind), own.count(changeKind)]).toEqual([1, 1])
  // A plain `add` doesn't look for an existing record, so the repeated external id fails in the
  // database.
  expect(() => own.add(observations.kind, on(3), { data, source }, 'watch 2')).toThrow('UNIQUE')
  // The same external ids are free in another account, where both records count.
  send(other)
  expect(other.count(observations.kind)).toBe(2)
})
