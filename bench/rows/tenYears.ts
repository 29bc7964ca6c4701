/*
 * Sets the cost of the same requests for a person with ten years of records against that for a
 * person with one, so the result shows how the service grows with its history and not how fast the
 * machine is. Each person has a running service of their own. The rows work on both in turn, and
 * the median of the ratios is reported. Rows share their people, so what one adds or removes stays
 * for the next.
 */
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import { TestService } from '@tests/support/testService'
import { daysBack } from '../../service/demo/maraStory'
import { demoUsername } from '../../service/demo/people'
import { observations, readingsByMetric } from '../../service/health/observations'
import { trainings } from '../../service/movement/trainings'
import { meals } from '../../service/nutrition/meals'
import { kind, type Workspace } from '../../service/storage/workspace'
import { type Cost, median } from '../cost'

const day = 86_400_000
const readingsADay = 250
const metricCode = 'heart_rate'
const trackKind = kind<object[]>('track')

/**
 * Gives each of the 50 newest trainings the same track of 20,000 points, one a second, which is
 * over five and a half hours.
 */
function addTracks(workspace: Workspace): void {
  const track = Array.from({ length: 20_000 }, (_, second) => ({ second, latitude: 47 + second / 1e6, longitude: 8 }))
  for (const { id } of trainings.list(workspace, { newestFirst: true, limit: 50 })) {
    workspace.saveSeries(trackKind, id, track)
  }
}

/** In SQL: a million readings, added one by one, would take longer than the rest of the bench. */
function addHeartReadings({ database, account, now }: Workspace, days: number): void {
  const body = { data: { metricCode, value: 70, unit: 'bpm' }, source: null }
  // Taken before the insert: the new records get higher ids, and by that the index rows below are
  // made for them alone.
  const lastId = Number(database.get('SELECT max(id) AS id FROM record')?.['id'])
  // Counts back from days × 250 down to 1. For 3650 days that begins at 912,500, which divided by
  // 250 lies 3650 days before now. The time format is the one toISOString writes, so the times
  // sort as text with the others.
  database.run(
    `WITH RECURSIVE reading (back) AS (SELECT ? UNION ALL SELECT back - 1 FROM reading WHERE back > 1)
     INSERT INTO record (account, kind, at, body)
     SELECT ?, ?, strftime('%Y-%m-%dT%H:%M:%fZ', julianday(?) - back / ?), ? FROM reading`,
    days * readingsADay,
    account,
    observations.kind.name,
    now.toISOString(),
    readingsADay,
    JSON.stringify(body),
  )
  // The direct insert writes records only, so their index rows are added here. The literal key has
  // to stay equal to metricCode.
  const sql = "INSERT INTO record_key SELECT account, ?, 'heart_rate', at, id FROM record WHERE id > ?"
  database.run(sql, readingsByMetric.name, lastId)
}

/** The demo person after so many days, with 50 long tracks. Her watch sends her pulse all day, or not at all. */
async function personAfter(days: number, { sendsPulse }: { sendsPulse: boolean }) {
  // The service starts with its clock set back, so that a story of daysBack days begins the wanted
  // number of days ago. For 3650 days the clock stands 3650 - daysBack days in the past.
  let now = new Date(Date.now() - (days - daysBack) * day)
  const running = await TestService.start({ checkAnswers: false, now: () => now })
  // The service asks for the time through the function above, so this moves its clock to the
  // present without a restart.
  now = new Date()
  const token = await running.signIn()
  // Throws on any other status, so a quick refusal can't pass for a quick answer.
  async function call(file: string, body?: object): Promise<unknown> {
    const answer = await running.call(file, body, token)
    if (answer.status !== 200) throw new Error(`${file}: ${answer.body.error}`)
    return answer.body.data
  }
  const { exerciseCatalogueVersion } = (await call('companion.php')) as CompanionSnapshot
  const workspace = running.service.workspace(running.service.accounts.idOf(demoUsername) ?? 0)
  addTracks(workspace)
  if (sendsPulse) addHeartReadings(workspace, days)
  // Each removal needs a record that still exists. The 21 timed runs take 21 of these 100,
  // beginning with the oldest of them.
  const removable = meals.list(workspace, { newestFirst: true, limit: 100 })
  const remove = () => call('record_removal.php', { target: { kind: 'record', recordId: removable.pop()?.id } })
  // Names the catalogue version already held, so that the timing is of the snapshot without the
  // exercise catalogue.
  const readSnapshot = () => call(`companion.php?exercisesSince=${exerciseCatalogueVersion}`)
  const addReading = (daysAgo: number) =>
    observations.add(workspace, new Date(now.getTime() - daysAgo * day), { metricCode, value: 71, unit: 'bpm' })
  return { running, call, remove, readSnapshot, addReading }
}

type Person = Awaited<ReturnType<typeof personAfter>>
const reading = (file: string) => (person: Person) => person.call(file)

const rows: readonly (readonly [what: string, aim: number, work: (person: Person) => Promise<unknown>])[] = [
  ['the snapshot', 2, (person) => person.readSnapshot()],
  [
    'the snapshot after a late pulse reading',
    2,
    (person) => {
      // Dated two days back, so for the person with the watch it falls among existing readings and
      // not at their end. Adding it is timed too.
      person.addReading(2)
      return person.readSnapshot()
    },
  ],
  ['a page of meals', 2, reading('companion-meal-history.php')],
  ['a page of sessions', 2, reading('companion-training-history.php')],
  ['a page of runs', 2, reading('endurance-history.php?sport=running')],
  ['a page of the sleep archive', 2, reading('sleep-archive.php')],
  ['a search of all meals', 3, reading('companion-meal-history.php?q=salmon&includeOlder=true')],
  ['a timeline search, common word', 3, reading('companion_timeline.php?q=run')],
  ['a timeline search, rare word', 3, reading('companion_timeline.php?q=ferritin')],
  ['one removal', 2, (person) => person.remove()],
]

export default async function (): Promise<readonly Cost[]> {
  // The second person has no pulse readings, so the ratios include the cost of some 900,000 of
  // them.
  const people = [await personAfter(3650, { sendsPulse: true }), await personAfter(365, { sendsPulse: false })]
  const costs: Cost[] = []
  for (const [what, aim, work] of rows) {
    const ratios: number[] = []
    // In turns, so that a busy moment of the machine slows both alike.
    for (let run = 0; run < 21; run++) {
      const times: number[] = []
      for (const person of people) {
        const start = performance.now()
        await work(person)
        times.push(performance.now() - start)
      }
      // In the order of the people above: 30 ms against 20 ms gives 1.5. Swapping the people would
      // turn the ratio round.
      const [tenYears = 0, oneYear = 0] = times
      ratios.push(tenYears / oneYear)
    }
    costs.push({ what: `ten years against one: ${what}`, value: median(ratios), unit: '×', aim })
  }
  for (const { running } of people) await running.close()
  return costs
}
