/*
 * Runs the demo service at chosen moments and checks the history it gives, mostly through its read
 * endpoints and at the end by calling writeDiary and writeOnce directly. Each test begins with
 * start, which sets the clock now, starts a service and keeps it in running; tests that need more
 * than the returned reader take the service from there, so start has to come first. Since now and
 * running are shared by the whole file, the tests rely on running one after another.
 */
import { afterEach, describe, expect, it } from 'vitest'
import { EnduranceActivitiesSchema, EnduranceActivityDetailSchema } from '@/contract/endurance/activities'
import { EnergyHistorySchema } from '@/contract/reads/energyHistory'
import { EnduranceProgressSchema } from '@/contract/reads/enduranceProgress'
import { ExerciseEvidenceSchema } from '@/contract/reads/exerciseEvidence'
import { MealHistoryPageSchema, SleepArchivePageSchema, TrainingHistoryPageSchema } from '@/contract/reads/historyPage'
import { MindfulnessProgressSchema } from '@/contract/reads/mindfulnessProgress'
import { MovementProgressSchema } from '@/contract/reads/movementProgress'
import { SleepHistorySchema, SleepModelSchema, SleepTimelineSchema } from '@/contract/reads/sleep'
import { MuscleLoadSchema } from '@/contract/records/muscleLoad'
import { type CompanionSnapshot, CompanionSnapshotSchema } from '@/contract/sync/snapshot'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { meals } from '../nutrition/meals'
import { TestService } from '@tests/support/testService'
import { type DemoChapter, writeDiary, writeOnce } from './diary'

const timezone = 'Europe/Zurich'
let now = new Date()
let running: TestService | undefined
afterEach(() => running?.close())

async function start(instant: string): Promise<(file: string) => Promise<unknown>> {
  now = new Date(instant)
  // The clock is passed as a closure over now, not as a fixed date, so a test can let days go by
  // with a plain assignment and no restart.
  const service = await TestService.start({ now: () => now, timezone })
  running = service
  const token = await service.signIn()
  return async (file) => {
    const { status, body } = await service.call(file, undefined, token)
    // The file name is part of the compared tuple so that a failure tells which read went wrong.
    expect([file, status, body.error]).toEqual([file, 200, undefined])
    return body.data
  }
}

const workspaceOf = ({ workspace }: CompanionSnapshot) => {
  if (!workspace) throw new Error('The snapshot has no workspace')
  return workspace
}

// Half a year of records is written for each of these.
describe('the demo person’s history', { timeout: 30_000 }, () => {
  it.each([
    ['the clocks go forward', '2026-03-29T18:00:00Z'],
    ['the clocks go back', '2026-10-25T18:00:00Z'],
    ['a year begins', '2026-12-31T23:30:00Z'],
    ['it is 29 February', '2028-02-29T12:00:00Z'],
    ['the day is minutes old', '2026-06-14T22:05:00Z'],
  ])('answers every read when %s', async (_, instant) => {
    const get = await start(instant)
    const snapshot = CompanionSnapshotSchema.parse(await get('companion.php'))
    const { current, movement, nutrition, body } = workspaceOf(snapshot)
    // The date in the person's zone, not the UTC one: 22:05 UTC on 14 June is already 00:05 on 15
    // June in Zurich, and 23:30 UTC on 31 December falls in the new year.
    const today = formatZonedDate(now, timezone)
    expect(movement.days.at(-1)?.date).toBe(today)
    expect(current.energy?.history?.at(-1)?.date).toBe(today)
    // Distinct dates are counted, so a date repeated around a 25-hour day would not help to reach
    // 120.
    expect(new Set(movement.days.map(({ date }) => date)).size).toBe(120)
    expect(nutrition.days.length).toBeGreaterThan(100)
    expect(body.labs.find(({ code }) => code === 'sleep_duration')?.history.length).toBe(60)

    const sleep = SleepModelSchema.parse(await get('sleep-overview.php'))
    // A night without asleepMinutes counts as 0 and so fails the lower bound.
    expect(sleep.nights.every(({ main }) => (main.asleepMinutes ?? 0) > 300 && main.recordedMinutes < 620)).toBe(true)
    // This read needs a record id from the overview above, as the workout detail below needs an id
    // from the list of activities.
    SleepTimelineSchema.parse(await get(`sleep-timeline.php?records=${sleep.nights[0]?.main.recordId}`))
    SleepHistorySchema.parse(await get('sleep-history.php'))
    SleepArchivePageSchema.parse(await get('sleep-archive.php'))
    EnergyHistorySchema.parse(await get('energy-history.php'))
    MuscleLoadSchema.parse(await get('recovery.php'))
    MealHistoryPageSchema.parse(await get('companion-meal-history.php?sourceApps=1'))
    TrainingHistoryPageSchema.parse(await get('companion-training-history.php?sourceApps=1'))
    ExerciseEvidenceSchema.parse(await get('exercise.php?code=back_squat&view=evidence'))
    MindfulnessProgressSchema.parse(await get('mindfulness-progress.php?weeks=12'))
    const progress = MovementProgressSchema.parse(await get('movement-progress.php?weeks=12'))
    // Further sports and any order are accepted.
    expect(progress.records?.records.map(({ sport }) => sport)).toEqual(
      expect.arrayContaining(['strength', 'climbing']),
    )
    EnduranceProgressSchema.parse(await get('endurance-progress.php?sport=running&weeks=12'))
    const { activities } = EnduranceActivitiesSchema.parse(await get('endurance-activities.php?sport=running'))
    EnduranceActivityDetailSchema.parse(await get(`endurance-workout.php?instanceId=${activities[0]?.instanceId}`))
  })

  it('grows by what happened since, and keeps what the person changed', async () => {
    const get = await start('2026-03-04T18:00:00Z')
    const service = running?.service
    if (!service) throw new Error('The service has not started')
    // Opened afresh on each call, so that a workspace opened after now has moved carries the new
    // time.
    const workspace = () => service.workspace(service.accounts.idOf('mara') ?? 0)
    const before = meals.list(workspace())
    // Of the last three meals the first is retracted and the other two must come through
    // unchanged.
    const [removed, ...kept] = before.slice(-3)
    if (!removed) throw new Error('There is no meal to remove')
    // The record is kept and only marked; the list is then expected to leave it out, and the diary
    // must not write that meal again.
    workspace().save(meals.kind, removed.id, { ...removed.body, retracted: true })

    now = new Date('2026-03-06T18:00:00Z')
    // The service is asked once at the new time before the meals are listed again.
    const snapshot = CompanionSnapshotSchema.parse(await get('companion.php'))
    const after = meals.list(workspace())
    expect(after.some(({ id }) => id === removed.id)).toBe(false)
    expect(after).toEqual(expect.arrayContaining(kept))
    // The retracted meal is gone from the count, so with the others still there at least six new
    // ones are needed: one to make up for it and five to exceed the margin of 4.
    expect(after.length).toBeGreaterThan(before.length + 4)
    // These days run from the newest back, while movement.days in the test above ends with the
    // newest.
    expect(workspaceOf(snapshot).nutrition.days[0]?.date).toBe('2026-03-06')
    // Two meals at the same instant would mean that a stretch of time was written twice.
    expect(new Set(after.map(({ at }) => at)).size).toBe(after.length)
  })

  it('pages through the meals without losing or repeating one', async () => {
    const get = await start('2026-03-04T18:00:00Z')
    const seen: string[] = []
    let next: string | null = ''
    let total = 0
    // A null cursor marks the last page. The limit of 1000 ends the loop even if the cursor never
    // becomes null.
    while (next !== null && seen.length < 1000) {
      const query = next && `&before=${next}`
      const page = MealHistoryPageSchema.parse(await get(`companion-meal-history.php?from=2026-01-01${query}`))
      seen.push(...page.items.map(({ id }) => id))
      total = page.total
      next = page.next
    }
    expect(seen.length).toBe(total)
    expect(new Set(seen).size).toBe(total)
    const salmon = MealHistoryPageSchema.parse(await get('companion-meal-history.php?q=salmon&includeOlder=true'))
    expect(salmon.items.every(({ description }) => /salmon/i.test(description))).toBe(true)
    expect(salmon.total).toBeGreaterThan(5)
  })
})

it('gives the second person a little history and the third none', async () => {
  await start('2026-03-04T18:00:00Z')
  // Signs in for each name itself, because the reader that start returns is bound to the token of
  // its own sign-in.
  const historyOf = async (username: string) => {
    const token = await running?.signIn(username)
    const answer = await running?.call('companion.php', undefined, token)
    const { movement, nutrition } = workspaceOf(CompanionSnapshotSchema.parse(answer?.body.data))
    return { sessions: movement.sessions.length, meals: nutrition.days.length }
  }
  const second = await historyOf('jonas')
  // Lower bounds are enough here, as chance decides which rides and meals of a day happen.
  expect(second.sessions).toBeGreaterThan(3)
  expect(second.meals).toBeGreaterThan(10)
  expect(await historyOf('nora')).toEqual({ sessions: 0, meals: 0 })
})

it('gives a file that lacks a chapter all of it, once, and goes on with it', async () => {
  await start('2026-03-04T18:00:00Z')
  const service = running?.service
  if (!service) throw new Error('The service has not started')
  const written: string[] = []
  const daily = (name: string): DemoChapter => ({
    name,
    eventsOn: (_workspace, day) => [{ time: '12:00', write: () => written.push(`${name} ${day.slice(8)}`) }],
    once: () => written.push(`${name} once`),
  })
  // Moves the clock before opening the workspace, then writes the events ahead of the one-time
  // parts. The log is emptied on return, so each expectation sees just its own call.
  const writeAt = (instant: string, ...chapters: DemoChapter[]) => {
    now = new Date(instant)
    const workspace = service.workspace(service.accounts.idOf('nora') ?? 0)
    writeDiary(workspace, 1, chapters)
    writeOnce(workspace, service, chapters)
    return written.splice(0)
  }
  const both = [daily('old'), daily('new')]
  // One day back from 4 March makes 3 March the first day, and noon of both days has passed by
  // 18:00 UTC.
  expect(writeAt('2026-03-04T18:00:00Z', daily('old'))).toEqual(['old 03', 'old 04', 'old once'])
  // The new chapter starts from the first day, while the old one goes on after 4 March 18:00. On 5
  // March both have an event at noon and keep the order of the chapters.
  expect(writeAt('2026-03-05T18:00:00Z', ...both)).toEqual(['new 03', 'new 04', 'old 05', 'new 05', 'new once'])
  // With the clock set back nothing is due, and the stored instant stays at 5 March.
  expect(writeAt('2026-03-04T08:00:00Z', ...both)).toEqual([])
  // Had that instant gone back too, the noon events of 4 and 5 March would be logged a second time
  // here.
  expect(writeAt('2026-03-06T18:00:00Z', ...both)).toEqual(['old 06', 'new 06'])
})
