// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import type { StoredClimbingSession } from '@/contract/programmes/climbingSessions'
import { text } from '@/core/locale/textAccess'
import { CompanionStoreKey } from '@/core/store/companionStoreKey'
import { mountWithApp, routerAt } from '@tests/support/mountWithApp'
import { fieldValues, recordingField } from '@tests/support/recordingFields'
import ClimbingSessions from './ClimbingSessions.vue'
import { prescriptionToRecord, sessionEntries, sessionShelves } from './sessionCatalogue'
import { sessionCard, sessionFacts, sessionParts, sessionStructure } from './sessionTexts'

/**
 * Three climbs with 2, 3 and 3 planned attempts. The summary, the grade hint and the climbing
 * settings are left out on purpose, so the tests below also run through the fallbacks for them.
 */
const own: StoredClimbingSession = {
  sessionId: 7,
  version: 3,
  title: 'Pyramid',
  description: 'Up and down.',
  exerciseCode: 'bouldering',
  focus: 'power',
  minutes: 50,
  prescription: { entries: [2, 3, 3].map((attempts) => ({ values: fieldValues({ attempts, boulder_grade: 4 }) })) },
}

it('words every built-in session, and shelves each of them once', () => {
  // A built-in session may belong to both disciplines and then comes up in both rounds of the
  // loop. The set counts it once.
  const codes = new Set<string>()
  for (const exerciseCode of ['bouldering', 'climbing']) {
    const entries = sessionEntries(exerciseCode, [], text)
    // The blank search is trimmed to nothing and matches every entry. With no favorites, an entry
    // can stand on one shelf only, so equal lengths mean that none is lost or doubled.
    const shelved = sessionShelves(entries, ' ', () => false, text).flatMap((shelf) => shelf.entries)
    expect(shelved).toHaveLength(entries.length)
    for (const entry of shelved) {
      const shown = [sessionCard, sessionFacts, sessionParts, sessionStructure].map((show) => show(entry, text))
      // Looks for message keys that came through untranslated and for numbers that went wrong
      // inside a composed text.
      expect(JSON.stringify([entry, shown])).not.toMatch(/climbingSessions\.|hangboarding\.|NaN|Infinity|undefined/)
      codes.add(entry.code)
    }
  }
  // Counts distinct built-in codes, so adding or removing a template changes this number.
  expect(codes.size).toBe(45)
})

it('numbers the climbs of blocks through, names a span of attempts, and records without the planned ones', () => {
  // The second own session belongs to the other discipline and must be filtered out.
  const entries = sessionEntries('bouldering', [own, { ...own, exerciseCode: 'climbing' }], text)
  // The capitals check that the search ignores case. Shelves without a match are dropped, so a
  // single one is left.
  const [shelf, ...others] = sessionShelves(entries, 'WARM-up nine', () => false, text)
  expect(others).toEqual([])
  // Blocks of 4, 3 and 2 climbs are numbered on from each other: 1–4, then 5–7, then 8–9.
  expect(shelf?.entries.flatMap((entry) => sessionStructure(entry, text).map(({ title }) => title))).toEqual([
    'Boulders 1–4',
    'Boulders 5–7',
    'Boulders 8–9',
  ])
  // Without a summary of its own, the card words the focus, here power. Attempts of 2, 3 and 3
  // become the span 2–3.
  expect(entries.filter(({ stored }) => stored).map((entry) => sessionCard(entry, text))).toMatchObject([
    { code: 'custom-7', summary: 'Manage harder single moves.', prescription: '3 boulders · 2–3 attempts each' },
  ])
  // The grade stays as a suggestion, while the planned attempts must not pass for made ones.
  expect(prescriptionToRecord(own)?.entries?.[0]?.values).toEqual(fieldValues({ boulder_grade: 4 }))
})

/**
 * Mounts the page with the own session opened through the address. Saving fails until a test gives
 * the mock a result, so each test starts with the failing case.
 */
async function openOwn() {
  const customRepository = { list: vi.fn(async () => [own]), save: vi.fn().mockRejectedValue(new Error('Offline')) }
  const view = mountWithApp(ClimbingSessions, {
    router: await routerAt('/exercises/bouldering?view=sessions&session=custom-7'),
    provide: { [CompanionStoreKey]: {} },
    props: {
      exerciseCode: 'bouldering',
      customRepository,
      recording: { entryKind: 'problem', fields: [recordingField('attempts')], save: vi.fn() },
      repository: { loadRoutines: vi.fn(), loadExercise: vi.fn(), saveSession: vi.fn() },
      exerciseLabel: (code) => code,
      timezone: 'UTC',
      locale: 'en',
      text,
    },
  })
  await flushPromises()
  async function act(selector: string, event = 'click'): Promise<void> {
    await view.get(selector).trigger(event)
    await flushPromises()
  }
  // The commands are read when asked for, so later saves are included.
  return { view, act, ...customRepository, sent: () => customRepository.save.mock.calls.map(([command]) => command) }
}

it('saves an edit once it is whole, under one id until it is confirmed, and shows what was stored', async () => {
  const { view, act, list, save, sent } = await openOwn()
  await act('[aria-label="Edit session"]')
  // The session has no summary yet, and this submit must stop at the form without sending
  // anything.
  await act('form', 'submit')
  expect(save).not.toHaveBeenCalled()

  await view.get('textarea').setValue(' Up ')
  await act('form', 'submit')
  await act('form', 'submit')
  expect(view.get('form [role=alert]').text()).toContain('could not be saved')
  // By now the page has opened and two saves have failed.
  expect(list).toHaveBeenCalledTimes(3)

  // The reply carries version 4, and the start link below must use it rather than the 3 that was
  // edited.
  save.mockResolvedValue({ ...own, version: 4, summary: 'Up' })
  await act('form', 'submit')
  const [first, ...others] = sent()
  expect(first).toMatchObject({ action: 'save', sessionId: 7, expectedVersion: 3, session: { summary: 'Up' } })
  // Both retries repeat the first command in full, so a save that did arrive can be recognized as
  // the same one.
  expect(others).toEqual([first, first])
  expect(view.get('a[aria-label="Start session"]').attributes('href')).toContain('climbingSessionId=7&version=4')
})

it('keeps asking after a delete has failed, and returns to the list once it is through', async () => {
  const { view, act, save, sent } = await openOwn()
  await act('article [aria-label="Delete session"]')
  await act('dialog[open] [aria-label="Delete session"]')
  expect(view.get('dialog[open] [role=alert]').text()).toContain('could not be saved')
  save.mockResolvedValue(null)
  await act('dialog[open] [aria-label="Delete session"]')
  // A repeated delete must send the same command too.
  expect(sent()[1]).toEqual(sent()[0])
  // The mocked list would still return the session, so its absence comes from the confirmed
  // delete.
  expect(view.find('article').exists()).toBe(false)
  expect(view.text()).not.toContain('My sessions')
})
