/*
 * Checks what happens to loaded data when the day changes. One test brings an old snapshot forward
 * on the client and compares it with a fresh answer from the server; the other watches the read
 * versions around the account's midnight. Both move time by reassigning the variable that the
 * service's clock function reads.
 */
import { expect, it } from 'vitest'
import type { SnapshotWorkspace } from '@/contract/sync/workspace'
import { CompanionRepository } from '@/core/client/companionRepository'
import { snapshotOfToday } from '@/core/store/snapshotOfToday'
import { addDays } from '@/foundation/dates/dayKeys'
import { TestService } from '../support/testService'

const lastDay = '2026-03-11'

it.each([1, 3])('shows the snapshot of %d days ago as the server would tell it today', async (ago) => {
  let now = new Date(`${lastDay}T22:00:00Z`)
  const service = await TestService.start({ now: () => now, timezone: 'UTC' })
  try {
    const token = await service.signIn()
    const repository = new CompanionRepository({ apiBase: `${service.address}/api`, token: async () => token })
    const snapshot = await repository.loadBootstrap()
    // Identity, not just equality: within the same day the function hands back the very snapshot
    // it was given.
    expect(snapshotOfToday(snapshot, now)).toBe(snapshot)
    const told = snapshot.workspace
    expect(told?.current.energy?.consumed).not.toBeNull()

    const today = addDays(lastDay, ago)
    // For one day ago this is 05:00 on 12 March, seven hours after the snapshot was loaded; for
    // three it is 14 March.
    now = new Date(`${today}T05:00:00Z`)
    const { workspace: fresh } = await repository.loadBootstrap()
    // The held workspace is computed from the old snapshot and the new time alone, while the fresh
    // one has just come from the server.
    const { workspace: held, serverTime } = snapshotOfToday(snapshot, now)
    expect(serverTime).toBe(now.toISOString())
    expect(held?.nutrition.insights?.today).toBe(today)
    // The held snapshot may have no entry for the new day, which counts as no meals. The fresh one
    // gets no such fallback and has to give a number.
    expect(held?.current.nutritionToday?.mealsRecorded ?? 0).toBe(fresh?.current.nutritionToday?.mealsRecorded)
    expect(held?.current.nextCare).toEqual(fresh?.current.nextCare)
    expect(held?.body.cycle).toMatchObject({ today, cycleDay: fresh?.body.cycle?.cycleDay })
    expect(held?.body.cycle?.prediction).toEqual(fresh?.body.cycle?.prediction)
    const daysLeft = ({ goals = [] }: Partial<SnapshotWorkspace> = {}) =>
      goals.flatMap(({ evaluations }) => evaluations.map(({ daysRemaining }) => daysRemaining))
    expect(daysLeft(held)).toEqual(daysLeft(fresh))
    const { consumed, baseline, active, foodComplete, history } = fresh?.current.energy ?? {}
    expect(held?.current.energy).toMatchObject({ consumed, baseline, active, foodComplete })
    const days = held?.current.energy?.history
    expect(days?.map(({ date, complete }) => [date, complete])).toEqual(
      history?.map(({ date, complete }) => [date, complete]),
    )
    // The day on which the snapshot was taken has become history. Its intake is what was then
    // current, but its movement was read at 22:00, two hours before the day ended, and so must be
    // marked as partial.
    const last = days?.find(({ date }) => date === lastDay)
    expect(last?.consumed).toEqual(told?.current.energy?.consumed)
    // The rest of that day's movement is missing.
    expect(last?.active).toEqual({ ...told?.current.energy?.active, partial: true })
  } finally {
    await service.close()
  }
})

it('has the pages read anew at the account’s midnight, and not before', async () => {
  let now = new Date(`${lastDay}T22:00:00Z`)
  const service = await TestService.start({ now: () => now, timezone: 'Europe/Zurich' })
  try {
    const token = await service.signIn()
    const repository = new CompanionRepository({ apiBase: `${service.address}/api`, token: async () => token })
    const versions = async () => Object.values((await repository.loadBootstrap()).readVersions ?? {})
    const evening = await versions()
    // Zurich is one hour ahead of UTC on this date: 22:59Z is 23:59 there, and 23:00Z is midnight.
    now = new Date(`${lastDay}T22:59:00Z`)
    expect(await versions()).toEqual(evening)
    now = new Date(`${lastDay}T23:00:00Z`)
    const night = await versions()
    // Versions are compared by position. The expected list also fixes their number at three, and
    // each of them has to change.
    expect(night.map((version, domain) => version === evening[domain])).toEqual([false, false, false])
  } finally {
    await service.close()
  }
})
