/*
 * Checks that a run recorded here and also imported counts once. The first test puts imports that
 * match more or less well beside the same run and asks withoutTwins how many remain. The second
 * takes figures from several reads, adds an exact import and expects the figures to be unchanged.
 * Each test starts with an empty database in memory.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'
import { sum } from '@/foundation/numbers/statistics'
import { recordActivity } from '@tests/support/recordedActivities'
import { exerciseOf } from '../connections/importedRecords'
import { demoPeople } from '../demo/people'
import { exerciseEvidence } from '../movement/exerciseEvidence'
import { movementProgress } from '../movement/movementProgress'
import { trainings } from '../movement/trainings'
import { Service } from '../service'
import { companionSnapshot } from '../snapshot/companionSnapshot'
import type { Workspace } from '../storage/workspace'
import { weekReview } from '../week/weekReview'
import { withoutTwins } from './clearTwins'
import { enduranceHistory } from './enduranceActivities'
import { enduranceProgress } from './enduranceProgress'

let service: Service
let workspace: Workspace
beforeEach(() => {
  // The clock is fixed because the reads count weeks back from now; the run of 8 March has to stay
  // inside the four weeks asked for below.
  service = new Service({ database: ':memory:', now: () => new Date('2024-03-13T12:00:00Z') })
  const person = demoPeople[0] ?? expect.fail('There is nobody to train.')
  workspace = service.workspace(service.accounts.create({ ...person, timezone: 'UTC' }))
})
afterEach(() => service.close())

const own = { startedAt: '2024-03-08T07:00:00Z', seconds: 1800 }
const run = (distance: number, duration = 1800) => exerciseOf('running_session', [{ distance, duration }])

// The last column is how many trainings remain. A start 40 seconds later still shares 1760 of 1800
// seconds, above the nine tenths required, while one ten minutes later shares only 1200. The cases
// of another distance and another sport keep the time identical, so that time can't be what tells
// them apart.
it.each([
  ['its import', { ...own, startedAt: '2024-03-08T07:00:40Z', exercise: run(5300) }, 1],
  ['an import of another distance', { ...own, exercise: run(4000) }, 2],
  [
    'an import of another sport',
    { ...own, exercise: exerciseOf('road_ride', [{ distance: 5400, duration: 1800 }]) },
    2,
  ],
  ['an import of a part of it', { ...own, startedAt: '2024-03-08T07:10:00Z', exercise: run(5400) }, 2],
])('counts a run beside %s', (_, imported, counted) => {
  recordActivity(workspace, own)
  recordActivity(workspace, { ...imported, imported: true })
  expect(withoutTwins(trainings.list(workspace))).toHaveLength(counted)
})

it('counts a clear twin once in every sum, and lists both recordings', () => {
  recordActivity(workspace, own)
  // A function rather than a value, because the same reads have to run once before the import and
  // once after it.
  const counts = () => {
    const { workspace: read } = companionSnapshot(workspace, undefined)
    const running = enduranceProgress(workspace, 'running', 4).progress
    const movement = movementProgress(workspace, { weeks: 4, includeRecords: false })
    return {
      month: read?.movement.summary,
      energy: read?.current?.energy?.history?.map(({ active }) => active?.value),
      summaries: read?.movement.exerciseSummaries.map(({ recentCount }) => recentCount),
      history: read?.exerciseHistory?.map(({ sessions }) => sessions),
      metres: running.totals?.recordedDistanceMeters,
      sessions: sum(movement.activity?.weeks.map(({ sessions }) => sessions) ?? []),
      evidence: exerciseEvidence(workspace, 'running_session').occurrences.length,
      week: weekReview(workspace)?.activities.map(({ minutes }) => minutes?.value),
    }
  }
  const alone = counts()
  // Same start and length as the own run, so any figure that still counted both would differ from
  // the one taken before.
  recordActivity(workspace, { ...own, imported: true })
  expect(counts()).toEqual(alone)
  expect(enduranceHistory(workspace, 'running', {}).items.map(({ leftToImport }) => leftToImport)).toEqual([
    undefined,
    true,
  ])
})
