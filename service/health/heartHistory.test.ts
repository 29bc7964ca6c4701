import { expect, it, onTestFinished } from 'vitest'
import { heartBaseline } from '@/foundation/health/heartBaseline'
import { heartRecoverySignal } from '@/foundation/health/recoveryCheck'
import { TestService } from '@tests/support/testService'
import { heartHistory } from './heartHistory'
import { observations } from './observations'

it('sends a year as days, and of the single readings what the baselines and each source’s latest value need', async () => {
  const now = new Date('2026-03-06T12:00:00Z')
  const running = await TestService.start({ now: () => now })
  onTestFinished(() => running.close())
  const workspace = running.service.workspace(running.service.accounts.idOf('nora') ?? 0)
  const context = { device: 'Ring', protocol: 'Night', conditions: 'Asleep' }
  const add = (daysAgo: number, value: number, label: string) =>
    observations.add(
      workspace,
      new Date(now.getTime() - daysAgo * 86_400_000),
      { metricCode: 'resting_heart_rate', value, unit: 'bpm', details: { context } },
      { source: { type: 'integration', label, quote: null, reason: null } },
    )
  for (let daysAgo = 199; daysAgo >= 0; daysAgo--) add(daysAgo, 50, 'Ring')
  add(100, 60, 'Watch')
  add(100, 80, 'Watch')

  const history = heartHistory(workspace, 'resting_heart_rate', 52)
  expect(history?.daily?.points).toHaveLength(200)
  expect(history?.daily?.points[99]).toMatchObject({ value: 60, minimum: 50, maximum: 80, recordings: 3 })
  expect(history?.series?.map(({ source, points }) => [source.key, points.length])).toEqual([
    ['Ring', 36],
    ['Watch', 1],
  ])
  expect(heartBaseline(history, now.toISOString(), 'Europe/Zurich').baseline).toHaveLength(28)
  expect(heartRecoverySignal('resting_heart_rate', history, '2026-03-06', now.toISOString())?.baselineDays).toBe(28)
})
