import { beforeEach, expect, it, onTestFinished } from 'vitest'
import { heartBaseline } from '@/foundation/health/heartBaseline'
import { TestService } from '@tests/support/testService'
import { readAssistantContext } from '../assistant/assistantContext'
import { demoSources } from '../demo/demoSources'
import { trainingStatus } from '../movement/trainingStatus'
import { muscleLoad } from '../movement/muscleLoad'
import { personContext } from '../movement/personContext'
import { Workspace } from '../storage/workspace'
import { weekReview } from '../week/weekReview'
import { comparableReadings, countedReadings, latestReadings } from './countedReadings'
import { heartHistory } from './heartHistory'
import { observations, readingsOf } from './observations'

const now = new Date('2026-03-12T11:00:00Z')
let workspace: Workspace

beforeEach(async () => {
  const running = await TestService.start({ now: () => now })
  onTestFinished(() => running.close())
  workspace = running.service.workspace(running.service.accounts.idOf('mara') ?? 0)
})

/** One reading a day, the last of them today; each an hour after the watch has measured. */
function wearRing(metricCode: string, value: number, days: number, unit = 'ms') {
  for (let daysAgo = days - 1; daysAgo >= 0; daysAgo--) {
    const at = new Date(Date.parse('2026-03-12T08:00:00Z') - daysAgo * 86_400_000)
    observations.import(workspace, at, { metricCode, value, unit }, demoSources.ring, `ring ${metricCode} ${daysAgo}`)
  }
}
const values = (readings: ReturnType<typeof readingsOf>) => readings.map(({ body }) => body.data.value)

it('averages and compares what the usual device measures, also once another one measures later on each day', () => {
  const metric = 'heart_rate_variability'
  const read = () => {
    const context = personContext(workspace)
    const status = trainingStatus(workspace, [], muscleLoad(workspace, [], context), context)
    return {
      average: status?.statuses.map(({ hrv }) => hrv),
      baseline: heartBaseline(heartHistory(workspace, metric), now.toISOString(), 'Europe/Zurich'),
      latest: latestReadings(workspace).find(({ body }) => body.data.metricCode === metric),
      told: readAssistantContext(workspace, { kind: 'target', metricCode: metric }).evidence,
    }
  }
  const before = read()
  expect(before.baseline.reason).toBe('available')
  wearRing(metric, 20, 30)
  expect(read()).toEqual(before)
  expect(readingsOf(workspace, metric).filter(({ body }) => body.data.value === 20)).toHaveLength(30)
})

it('shows another device’s reading on a day without the usual one, and goes over to it when that is no longer worn', () => {
  const metric = 'resting_heart_rate'
  for (const { id, at, body } of readingsOf(workspace, metric)) {
    if (at > '2026-03-10') workspace.save(observations.kind, id, { ...body, retracted: true })
  }
  wearRing(metric, 70, 3, 'bpm')
  expect(
    values(countedReadings(workspace, metric, { newestFirst: true, limit: 4 })).map((value) => value === 70),
  ).toEqual([true, true, true, false])
  expect(values(comparableReadings(workspace, metric, { newestFirst: true, limit: 3 }))).not.toContain(70)
  const nextWeek = new Workspace(workspace.database, workspace.account, new Date('2026-03-19T11:00:00Z'))
  expect(values(comparableReadings(nextWeek, metric, { newestFirst: true, limit: 3 }))).toEqual([70, 70, 70])
})

it('counts the fuller of two counts of a day', () => {
  const steps = () => weekReview(workspace)?.days.map((day) => day.steps?.value)
  const before = steps()
  wearRing('step_count', 2001, 30, 'steps')
  expect(steps()).toEqual(before)
  wearRing('active_energy', 5000, 30, 'kcal')
  expect(values(countedReadings(workspace, 'active_energy', { newestFirst: true, limit: 14 }))).toEqual(
    Array.from({ length: 14 }, () => 5000),
  )
})
