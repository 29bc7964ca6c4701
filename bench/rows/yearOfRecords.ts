/*
 * Times the snapshot request for a person whose last four weeks are copied back over a whole year,
 * without and with the exercise catalogue. The copies are written straight into the table, so the
 * indexes are built again before anything is timed.
 */
import { demoUsername } from '../../service/demo/people'
import { buildIndexes } from '../../service/storage/recordIndex'
import { TestService } from '@tests/support/testService'
import { type Cost, timeOf } from '../cost'

export default async function (): Promise<readonly Cost[]> {
  const running = await TestService.start({ checkAnswers: false })
  const { accounts, database } = running.service
  const person = accounts.idOf(demoUsername) ?? 0
  // A year like the last four weeks.
  const recent = new Date(Date.now() - 28 * 86_400_000).toISOString()
  database.transaction(() => {
    // Shifts by 4, 8 and so on up to 48 weeks: twelve copies, which with the original four weeks
    // make 52. Each copy lands before the recent weeks, so the next round doesn't copy it again.
    for (let weeks = 4; weeks < 52; weeks += 4) {
      database.run(
        `INSERT INTO record (account, kind, at, body)
         SELECT account, kind, strftime('%Y-%m-%dT%H:%M:%fZ', at, ?), body FROM record
         WHERE account = ? AND kind LIKE 'record_%' AND at > ? AND at < ?`,
        `-${weeks * 7} days`,
        person,
        recent,
        new Date().toISOString(),
      )
    }
  })
  // The copies went past the indexes.
  database.execute('DELETE FROM built_index')
  buildIndexes(database)
  const token = await running.signIn()
  const read = (query = '') => running.call(`companion.php${query}`, undefined, token)
  // This untimed read supplies the catalogue version that the first timing sends along.
  const { body } = await read()
  const { exerciseCatalogueVersion } = Object(body.data)
  const costs = [
    {
      what: 'companion.php for a year of daily records',
      value: await timeOf(() => read(`?exercisesSince=${exerciseCatalogueVersion}`)),
      unit: 'ms' as const,
      aim: 100,
    },
    { what: '… with the exercise catalogue', value: await timeOf(() => read()), unit: 'ms' as const },
  ]
  await running.close()
  return costs
}
