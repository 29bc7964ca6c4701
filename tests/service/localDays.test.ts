/*
 * Performs the same activities at the same wall-clock times in three time zones and expects the
 * client's reads to be identical once instants are written as local clock text. Each run starts
 * its own service with the clock fixed shortly after local midnight, fills it, reads it back and
 * normalises the result. The UTC run is the reference against which Tokyo and Honolulu are
 * compared.
 */
import { expect, it } from 'vitest'
import { CompanionRepository } from '@/core/client/companionRepository'
import { addDays, formatZonedDate, formatZonedTime } from '@/foundation/dates/dayKeys'
import { instantAt } from '@/foundation/dates/wallClock'
import { snack } from '../../service/demo/demoDishes'
import { exercise } from '../../service/demo/demoSessions'
import { checkIns } from '../../service/health/checkIns'
import { observations } from '../../service/health/observations'
import { meals } from '../../service/nutrition/meals'
import { recordSession } from '../../service/workouts/recordSession'
import { TestService } from '../support/testService'

const today = '2026-03-11'

/** With every instant as the person's clock showed it. */
function onLocalClock(value: unknown, timezone: string): unknown {
  if (Array.isArray(value)) return value.map((item: unknown) => onLocalClock(item, timezone))
  if (typeof value === 'object' && value !== null) {
    return Object.fromEntries(Object.entries(value).map(([name, item]) => [name, onLocalClock(item, timezone)]))
  }
  if (typeof value !== 'string') return value
  // Only full instants with a zone are rewritten. A bare date such as 2026-03-11 passes through
  // unchanged, so a record put on the wrong day still differs. In Tokyo, 2026-03-10T15:10:00Z
  // becomes 00:10 on 2026-03-11.
  if (/^\d{4}-\d\d-\d\dT.*(Z|[+-]\d\d:\d\d)$/.test(value)) {
    return `${formatZonedDate(value, timezone)} ${formatZonedTime(value, timezone)}`
  }
  // Reminders are named after the minute that they are planned for.
  return value.replaceAll(timezone, 'here').replace(/-\d{8}$/, '')
}

/** What somebody is told whose days began and ended with something to record. */
async function toldIn(timezone: string) {
  // At 00:50 the last records of the loop below, at 00:30 today, are already in the past, while
  // the session planned for 23:40 is still ahead.
  const now = new Date(instantAt(today, '00:50', timezone))
  const service = await TestService.start({ now: () => now, timezone })
  try {
    const token = await service.signIn('nora')
    const client = new CompanionRepository({ apiBase: `${service.address}/api`, token: async () => token })
    const workspace = service.service.workspace(service.service.accounts.idOf('nora') ?? 0)
    const daily = { frequency: 'daily', interval: 1 } as const
    const plan = { title: 'Squats', exercises: [{ exerciseCode: 'back_squat', prescription: {} }], recurrence: daily }
    await client.planExerciseSession({
      ...plan,
      requestId: '00000000-0000-4000-8000-000000000000',
      scheduledFor: { date: today, time: '23:40' },
    })
    // In Tokyo 00:30 is 15:30 UTC of the day before, and in Honolulu 23:30 is 09:30 UTC of the day
    // after, so grouping by UTC day would move these records. Nine days before is Monday 2 March,
    // which in Tokyo at 00:10 is still Sunday in UTC.
    for (const [daysAgo, time] of [
      [9, '00:10'],
      [8, '23:50'],
      [1, '00:30'],
      [1, '23:30'],
      [0, '00:30'],
    ] as const) {
      const date = addDays(today, -daysAgo)
      const at = instantAt(date, time, timezone)
      const exercises = [
        exercise(1, 'easy_run', [{ distance: 2000, duration: 600 }]),
        exercise(2, 'back_squat', [{ repetitions: 5, weight: 60 }]),
      ]
      recordSession(workspace, { startedAt: at, exercises })
      recordSession(workspace, {
        startedAt: at,
        exercises: [exercise(1, 'body_scan_meditation', [], { practice_duration: 5 })],
      })
      // The value carries the day: 59, 58, 51, 51 and 50. A measurement counted on a neighbouring
      // day therefore changes the answer.
      observations.add(workspace, at, { metricCode: 'resting_heart_rate', value: 50 + daysAgo, unit: 'bpm' })
      observations.add(workspace, at, { metricCode: 'body_weight', value: 60 + daysAgo, unit: 'kg' })
      checkIns.add(workspace, at, { kind: 'energy', title: 'Energy', score: 4 })
      meals.add(workspace, at, snack('Porridge', { 'Rolled oats': 100 }, 'en'))
    }
    const { exercises: _, exerciseCategories: _1, ...snapshot } = await client.loadBootstrap()
    const yesterday = { from: addDays(today, -1), through: addDays(today, -1) }
    const told = {
      snapshot,
      timeline: await client.loadTimeline({}),
      energy: await client.loadEnergyHistory(),
      movement: await client.loadMovementProgress(4),
      mindfulness: await client.loadMindfulnessProgress(4),
      running: await client.loadEnduranceProgress('running', 4),
      squats: await client.loadExerciseEvidence('back_squat'),
      muscles: await client.loadMuscleRecovery(),
      trainings: await client.loadTrainingHistory(yesterday),
      meals: await client.loadMealHistory(yesterday),
    }
    return onLocalClock(told, timezone) as typeof told
  } finally {
    await service.close()
  }
}

it('counts what is done around midnight on the person’s own day, in every read and wherever they live', async () => {
  const atGreenwich = await toldIn('UTC')
  // Yesterday has two times with two sessions and one meal each, hence 4 and 2. Fixed numbers here
  // keep the comparison below from passing on answers that are equally empty.
  expect([atGreenwich.trainings.items.length, atGreenwich.meals.items.length]).toEqual([4, 2])
  for (const timezone of ['Asia/Tokyo', 'Pacific/Honolulu']) expect(await toldIn(timezone)).toEqual(atGreenwich)
})
