/*
 * Times reading and checking the largest snapshot, and sets that against parsing the same JSON
 * alone. Both timings parse the text, so a ratio of 2 means the check costs as much as the
 * parsing.
 */
import { parseCompanionSnapshot } from '@/contract/sync/snapshot'
import { type Cost, timeOf } from '../cost'
import { fullSnapshot } from '../fullSnapshot'

export default async function (): Promise<readonly Cost[]> {
  const sent = JSON.stringify(fullSnapshot())
  const reading = await timeOf(() => JSON.parse(sent))
  const checking = await timeOf(() => parseCompanionSnapshot(JSON.parse(sent)))
  const size = `${(sent.length / 1e6).toFixed(1)} MB`
  return [
    { what: `Reading and checking the largest snapshot (${size})`, value: checking, unit: 'ms' },
    { what: '… against reading its JSON alone', value: checking / reading, unit: '×', aim: 2 },
  ]
}
