/*
 * Tests the timeline through calls to a running service with the demo person's data: its order,
 * paging, search, links and the entries that saving adds. One more test covers the change of a
 * programme. All tests share one service and one sign-in. Some of them write, by retracting a
 * session, saving allergies or switching the programme, and later tests see what earlier ones
 * left.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import type { Programs } from '@/contract/programmes/enrolment'
import type { TimelinePage } from '@/contract/reads/timelineQuery'
import type { CompanionSnapshotPatch } from '@/contract/sync/snapshot'
import { daysBetween, formatZonedDate } from '@/foundation/dates/dayKeys'
import { TestService } from '@tests/support/testService'
import { demoUsername } from '../demo/people'
import { saveProfileFacts } from '../profile/profileFacts'
import { retractRecord } from '../records/records'

let running: TestService
let token: string

beforeAll(async () => {
  running = await TestService.start()
  token = await running.signIn()
})
afterAll(() => running.close())

async function read(query = ''): Promise<TimelinePage> {
  // The query is appended to a parameter that is already there, so it must begin with an
  // ampersand.
  const { status, body } = await running.call(`companion_timeline.php?sourceApps=1${query}`, undefined, token)
  // Every read has to succeed, so tests that expect a refusal call the service directly.
  expect(status).toBe(200)
  return body.data as TimelinePage
}

it('ends today, goes back for weeks, and comes newest first', async () => {
  const { body } = await running.call('companion.php', undefined, token)
  const entries = (body.data as CompanionSnapshotPatch).workspace?.timeline ?? []
  const times = entries.map(({ occurredAt }) => Date.parse(occurredAt))
  // Sorting works in place, so it is done on a copy; otherwise the list would be compared with
  // itself.
  expect(times).toEqual([...times].sort((a, b) => b - a))
  const [newest, oldest] = [entries[0], entries.at(-1)].map((entry) => formatZonedDate(entry?.occurredAt ?? '', 'UTC'))
  // An entry of yesterday passes as well as one of today, both reckoned in UTC.
  expect(daysBetween(newest ?? '', formatZonedDate(new Date(), 'UTC'))).toBeLessThan(2)
  expect(daysBetween(oldest ?? '', newest ?? '')).toBeGreaterThan(40)
})

it('cuts a page to what it may hold, and says that there is more', async () => {
  const whole = await read()
  expect([whole.entries.length, whole.hasMore]).toEqual([200, true])
  // Care alone fits on one page, which shows that hasMore goes by the filtered entries and not by
  // the whole timeline.
  const care = await read('&category=care')
  expect(care.hasMore).toBe(false)
  expect(new Set(care.entries.map(({ category }) => category))).toEqual(new Set(['care']))
})

it('goes on where a page ended', async () => {
  const first = await read()
  // A page is continued by the id of its last entry, not by a time or a page number.
  const second = await read(`&before=${first.entries.at(-1)?.id}`)
  const ids = new Set(first.entries.map(({ id }) => id))
  expect(second.entries.length).toBeGreaterThan(0)
  expect(second.entries.filter(({ id }) => ids.has(id))).toEqual([])
  // Equal times are allowed, since entries of the same moment may fall on both sides of the cut.
  expect(Date.parse(second.entries[0]?.occurredAt ?? '')).toBeLessThanOrEqual(
    Date.parse(first.entries.at(-1)?.occurredAt ?? ''),
  )
  // An id of 0 is refused rather than answered with an empty page.
  expect((await running.call('companion_timeline.php?before=0', undefined, token)).status).toBe(422)
})

// The same person's timeline is searched by English and by German names, with and without umlauts.
// The metric code tells whether the right measurement was found.
it.each([
  ['Body weight', 'body_weight'],
  ['Körpergewicht', 'body_weight'],
  ['Haemoglobin', 'hemoglobin'],
  ['Hämoglobin', 'hemoglobin'],
])('finds a measurement by the name that it shows: %s', async (name, metricCode) => {
  const { entries } = await read(`&q=${encodeURIComponent(name)}`)
  expect(entries.map(({ afterData }) => afterData?.['metricCode'])).toContain(metricCode)
})

it('finds by words, source, entry and highlight', async () => {
  // Written in capitals to show that case does not matter.
  const ferritin = await read('&q=FERRITIN')
  // Filtered by type first, so that other sorts of entry that mention the word do not disturb the
  // count.
  expect(ferritin.entries.filter(({ entityType }) => entityType === 'observation')).toHaveLength(3)
  expect((await read('&source=document&q=ferritin')).entries.every(({ source }) => source?.type === 'document')).toBe(
    true,
  )
  const [first] = ferritin.entries
  // An entry's id singles out exactly that entry, in the same form as the search gave it.
  expect((await read(`&entry=${first?.id}`)).entries).toEqual([first])
  const types = new Set((await read('&category=highlights')).entries.map(({ entityType }) => entityType))
  // Sorted because a set keeps the order in which the entries came.
  expect([...types].sort()).toEqual(['condition', 'medical_event', 'menstrual_period', 'milestone'])
  // The words stand in no entry, but the person's language calls these sorts of record so.
  const named = await read('&q=versorgung&types=medical_event')
  expect(new Set(named.entries.map(({ entityType }) => entityType))).toEqual(new Set(['medical_event']))
  // An unknown type is refused, not ignored; ignoring it would widen the search unnoticed.
  const refused = await running.call('companion_timeline.php?types=nothing', undefined, token)
  expect(refused.status).toBe(422)
})

it('leads from each sort of record to its page, and nowhere once the record is removed', async () => {
  const pagesOf = async (query: string) => {
    const { entries } = await read(query)
    // The record's id gives way to a fixed word, so that all records of a sort yield the same
    // page. An entry without a destination yields an empty list, which flatMap drops.
    const pages = entries.flatMap(({ destination, recordId }) => destination?.replace(`=${recordId}`, '=ID') ?? [])
    return [...new Set(pages)].sort()
  }
  expect(await pagesOf('&category=nutrition')).toContain('/nutrition?meal=ID')
  expect(await pagesOf('&q=daily_intake')).toEqual(['/supplements'])
  expect(await pagesOf('&category=movement')).toEqual(['/movement?section=sessions&session=ID'])
  expect(await pagesOf('&category=mindfulness')).toEqual(['/mindfulness?session=ID'])
  expect(await pagesOf('&category=measurements&q=ferritin')).toEqual(['/labs'])
  expect(await pagesOf('&category=wellbeing')).toContain('/labs')
  expect(await pagesOf('&category=highlights')).toEqual(['/cycle', '/profile'])

  // Taken before the removal, so that its entry is one that led to a page until then.
  const [session] = (await read('&category=mindfulness')).entries
  const { service } = running
  retractRecord(service.workspace(service.accounts.idOf(demoUsername) ?? 0), Number(session?.recordId))
  // Asks for all entries of the record, and for the one from before the removal, which must lose
  // its link too.
  for (const query of [`&record=${session?.recordId}`, `&entry=${session?.id}`])
    expect(await pagesOf(query)).toEqual([])
})

it('tells of a changed fact of the profile in words, and not of one that was saved as it stood', async () => {
  const { service } = running
  const workspace = service.workspace(service.accounts.idOf(demoUsername) ?? 0)
  const before = (await read('&category=profile')).entries
  // The request ids differ, so the second save is not a repeat of the first request. It must add
  // nothing because the value is unchanged.
  for (const requestId of ['first', 'again']) {
    saveProfileFacts(workspace, { requestId, facts: [{ factCode: 'allergies', value: ['Kiwi', 'Soy'] }] })
  }
  const [latest, ...earlier] = (await read('&category=profile')).entries
  // Exactly one entry is new, and those from before are untouched.
  expect(earlier).toEqual(before)
  // The list that was saved is told as one text, joined by commas.
  expect(latest).toMatchObject({ afterData: { factCode: 'allergies', value: 'Kiwi, Soy' }, destination: '/profile' })
})

it('changes the program only from the state that the person saw', async () => {
  const { active } = (await running.call('programs.php', undefined, token)).body.data as Programs
  expect(active).toMatchObject({ programCode: 'running_foundations', phaseCode: 'continuous_running' })
  const save = (expectedEnrollment: object | null, mutationId: string) => {
    const update = { programCode: 'running_event', phaseCode: 'base', expectedEnrollment, mutationId }
    return running.call('programs.php', update, token)
  }
  // Null claims that no programme is active although one is, which makes a conflict.
  expect((await save(null, '0a1b2c3d-0000-4000-8000-000000000001')).status).toBe(409)
  // The refused attempt must have changed nothing, or the state read at the start would no longer
  // match here.
  const saved = await save(active, '0a1b2c3d-0000-4000-8000-000000000002')
  expect(saved.body.data).toMatchObject({ active: { programCode: 'running_event', phaseCode: 'base' } })
})
