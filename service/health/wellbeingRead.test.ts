/*
 * Checks through a running test service that wellbeingRead assigns check-ins to days by the
 * person's current time zone.
 */
import { expect, it, onTestFinished } from 'vitest'
import { SubjectiveKind } from '@/contract/records/vocabulary'
import { dailyScoreSeries } from '@/foundation/health/sleepScore'
import { TestService } from '@tests/support/testService'
import { checkIns } from './checkIns'
import { wellbeingRead } from './wellbeingRead'

it('puts a rating on the day that it was where the person lives', async () => {
  const running = await TestService.start({ now: () => new Date('2026-03-06T12:00:00Z') })
  onTestFinished(() => running.close())
  const workspace = () => running.service.workspace(running.service.accounts.idOf('nora') ?? 0)
  // The two are six hours apart. In St. John's both fall on the first day, at 16:30 and 22:30, in
  // Zurich midnight lies between them, and in Tokyo both are on the second.
  checkIns.add(workspace(), '2026-03-04T20:00:00Z', { kind: SubjectiveKind.Stress, title: 'Stress', score: 2 })
  checkIns.add(workspace(), '2026-03-05T02:00:00Z', { kind: SubjectiveKind.Stress, title: 'Stress', score: 4 })

  for (const [timezone, recordedAt, scores] of [
    ['America/St_Johns', '2026-03-04T22:30:00-03:30', [4, null]],
    ['Europe/Zurich', '2026-03-05T03:00:00+01:00', [2, 4]],
    ['Asia/Tokyo', '2026-03-05T11:00:00+09:00', [null, 4]],
  ] as const) {
    // Only the zone changes and the records stay, so the days must be worked out on reading.
    workspace().savePerson({ timezone })
    const stress = wellbeingRead(workspace()).find(({ code }) => code === 'stress')
    expect(stress?.latest?.recordedAt).toBe(recordedAt)
    // Of two ratings on one day the later counts, hence 4 and not 3.
    expect(dailyScoreSeries(stress?.series ?? [], '2026-03-05', 2).map(({ score }) => score)).toEqual(scores)
  }
})
