/*
 * Checks against a running service that the energy history holds the estimate which recoveryCheck
 * makes from the service's own reads, and that later reads on the same day leave it alone. The
 * test moves the clock and the time zone between reads.
 */
import { expect, it, onTestFinished } from 'vitest'
import { EnergyHistorySchema } from '@/contract/reads/energyHistory'
import { SleepModelSchema } from '@/contract/reads/sleep'
import { CompanionSnapshotSchema } from '@/contract/sync/snapshot'
import { recoveryCheck } from '@/foundation/health/recoveryCheck'
import { TestService } from '@tests/support/testService'

it('keeps the first estimate of a day, which is the one that the app makes from the same reads', async () => {
  // The service asks for the time through a function, so a new value here moves its clock.
  let now = new Date('2026-03-04T08:30:00Z')
  const running = await TestService.start({ now: () => now, timezone: 'UTC' })
  onTestFinished(() => running.close())
  const token = await running.signIn()
  const read = async (file: string) => (await running.call(file, undefined, token)).body.data
  const savedDays = async () => EnergyHistorySchema.parse(await read('energy-history.php')).days

  const { workspace } = CompanionSnapshotSchema.parse(await read('companion.php'))
  const historyOf = (metric: string) =>
    workspace?.body.labs.find(({ code }) => code === metric)?.heartHistory ?? undefined
  const { date, score, comparisonKey } = recoveryCheck({
    asOf: now.toISOString(),
    timezone: 'UTC',
    heart: {
      heart_rate_variability: historyOf('heart_rate_variability'),
      resting_heart_rate: historyOf('resting_heart_rate'),
    },
    training: workspace?.current.trainingStatus,
    sleep: SleepModelSchema.parse(await read('sleep-overview.php')),
    muscles: null,
  }).estimate
  // Reading the history is what saves today's estimate, so this first read fixes it at 08:30.
  const days = await savedDays()
  expect(days.at(-1)).toMatchObject({ date, score, comparisonKey, asOf: now.toISOString() })
  // One of the last seven nights wasn't recorded.
  expect(days).toHaveLength(6)
  expect(days.filter((day) => day.comparisonKey === comparisonKey).length).toBeGreaterThan(2)

  // Still the same day in UTC, so the estimate of 08:30 is found and no second one is made.
  now = new Date('2026-03-04T21:00:00Z')
  expect(await savedDays()).toEqual(days)
  // A saved day carries its own zone and keeps its date when the person's zone changes.
  running.service.workspace(running.service.accounts.idOf('mara') ?? 0).savePerson({ timezone: 'Europe/Lisbon' })
  expect(await savedDays()).toEqual(days)
})
