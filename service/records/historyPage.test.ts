/*
 * Checks filters, search and paging of the histories through the service's own addresses. All data
 * is written once before the tests, which only read it. Its amounts are chosen around the limits:
 * enough later sessions to push the early ones out of a quick search, one night more than a page
 * holds, and many other readings after the last night.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import { TestService } from '@tests/support/testService'
import { demoSources } from '../demo/demoSources'
import { recordNight } from '../demo/demoNight'
import { observations } from '../health/observations'
import { instanceIdOf, trainings } from '../movement/trainings'
import { retractRecord } from './records'

let running: TestService
let token: string
/**
 * Keyed by title. The sessions called Breathing overwrite each other here, so only the ids of the
 * first three are of use.
 */
const ids: Record<string, number> = {}
/**
 * Hours beyond 23 run on into later days: `at(24)` is midnight on 2 January, `at(800)` is 8:00 on
 * 3 February.
 */
const at = (hour: number) => new Date(Date.UTC(2026, 0, 1, hour)).toISOString()

beforeAll(async () => {
  running = await TestService.start({ now: () => new Date('2026-03-04T18:00:00Z') })
  token = await running.signIn('nora')
  const workspace = running.service.workspace(running.service.accounts.idOf('nora') ?? 0)
  const train = (hour: number, title: string, codes: string[], domain: 'movement' | 'mindfulness' = 'movement') => {
    const exercises = codes.map((exerciseCode, index) => ({ number: index + 1, exerciseCode, values: [], entries: [] }))
    const data = {
      title,
      notes: null,
      domain,
      durationMinutes: 30,
      rpe: null,
      energyKcal: null,
      details: { exercises },
    }
    // Only the session at hour 1, Lake run, comes from the watch; the filter by source depends on
    // it.
    ids[title] = trainings.add(workspace, at(hour), data, { source: hour === 1 ? demoSources.watch : null })
  }
  train(0, 'Leg day', ['back_squat', 'plank'])
  train(1, 'Lake run', ['easy_run'])
  train(2, 'Mistake', ['easy_run'])
  retractRecord(workspace, ids['Mistake'] ?? 0)
  // A hundred later sessions leave Leg day and Lake run outside the latest ones that a search
  // covers without `includeOlder`. Their domain keeps them out of the filter for movement.
  for (let hour = 24; hour < 124; hour++) train(hour, 'Breathing', ['box_breathing'], 'mindfulness')

  const night = { minutes: 480, minutesToSleep: 10, pulse: 55, service: 'polar', device: 'Old ring' } as const
  // Thirty-one nights, so that a page of thirty leaves exactly one for the next.
  for (let day = 0; day < 31; day++)
    recordNight(workspace, { ...night, endedAt: at(day * 24), source: demoSources.watch })
  // 120 readings, all after the last night at hour 720. Were nights picked from the latest
  // observations of any kind, these would crowd them out.
  for (let hour = 800; hour < 920; hour++) {
    observations.import(
      workspace,
      at(hour),
      { metricCode: 'heart_rate', value: 70, unit: 'bpm' },
      demoSources.watch,
      at(hour),
    )
  }
})
afterAll(() => running.close())

const get = async (file: string) => Object((await running.call(file, undefined, token)).body.data)

// The queries are functions because the table is built before `beforeAll` has filled `ids`. Leg
// day has two exercises, so instance 2 is the plank and instance 3 doesn't exist.
it.each<[string, () => string, string[]]>([
  ['a domain', () => 'domain=movement', ['Lake run', 'Leg day']],
  ['an exercise', () => 'exercise=plank&domain=movement', ['Leg day']],
  ['a category', () => 'category=running', ['Lake run']],
  ['a source', () => 'source=integration', ['Lake run']],
  ['a day', () => 'from=2026-01-01&through=2026-01-01', ['Lake run', 'Leg day']],
  ['a record', () => `record=${ids['Leg day']}`, ['Leg day']],
  ['a removed record', () => `record=${ids['Mistake']}`, []],
  ['an exercise of a session', () => `instance=${instanceIdOf(ids['Leg day'] ?? 0, { number: 2 })}`, ['Leg day']],
  ['one that it never had', () => `instance=${instanceIdOf(ids['Leg day'] ?? 0, { number: 3 })}`, []],
  ['a word, among the latest hundred', () => 'q=lake', []],
  ['a word, among all', () => 'q=lake&includeOlder=true', ['Lake run']],
  ['words in the plural', () => 'q=Back squats, legs&includeOlder=true', ['Leg day']],
])('narrows the sessions to %s', async (_, query, titles) => {
  const page = await get(`companion-training-history.php?${query()}`)
  expect(page).toMatchObject({ items: titles.map((title) => ({ title })), next: null, total: titles.length })
})

it('pages and searches the nights, however many other readings came after them', async () => {
  expect(await get('sleep-archive.php?q=old ring')).toMatchObject({ total: 31, items: { length: 30 } })
  // The cursor from the first page leads to the one night left, after which there is no further
  // page.
  const { nextBefore } = await get('sleep-history.php')
  expect(await get(`sleep-history.php?before=${nextBefore}`)).toMatchObject({
    sessions: { length: 1 },
    nextBefore: null,
  })
})
