/*
 * Plays random stories of one training session that the app and several devices record with
 * slightly different times, in any order, while the person corrects, hides or removes it. A story
 * is generated by fast-check, acted out by an athlete against the shared service, and then checked
 * for what counts and what a friend sees. Imports are afterwards repeated, first under the same
 * ids and then under new ones. Each story gets two new people, so that the stories do not mix on
 * the one service.
 */
import { randomUUID } from 'node:crypto'
import fc from 'fast-check'
import { afterAll, beforeAll, expect, it } from 'vitest'
import type { FieldValue } from '@/contract/exercises/exerciseFields'
import { ExerciseActivity, type WorkoutRecord } from '@/contract/sync/workoutRecord'
import { CompanionRepository } from '@/core/client/companionRepository'
import { minutesAfter } from '@/foundation/dates/instants'
import type { ImportableService } from '@/features/connections/sources/connectionsController'
import { fieldValues } from '../support/recordingFields'
import { historyOf, SocialTester } from '../support/socialPeople'
import { TestService } from '../support/testService'

/**
 * The latest possible session starts at 16:03 UTC and lasts 154 minutes, so it ends at 18:37, or
 * 19:37 in Zurich. Each session thus stays within this date on both clocks, and before the
 * service's current time.
 */
const day = '2026-03-10'
let running: TestService
let now = new Date('2026-03-11T15:00:00Z')
beforeAll(async () => {
  running = await TestService.start({ now: () => now })
})
afterAll(() => running.close())

/** What was done, how the person records it, and what devices call it. */
const sports = {
  run: {
    own: (minutes: number, metres: number) => ({
      exerciseCode: 'easy_run',
      entries: [{ values: fieldValues({ duration: minutes * 60, distance: metres }) }],
    }),
    called: ['running'],
    metresInMinute: 170,
  },
  bouldering: {
    own: () => ({ exerciseCode: 'bouldering', entries: [{ values: fieldValues({ boulder_grade: 12 }) }] }),
    called: ['strength_training', 'rock_climbing', 'high_intensity_interval_training'],
    metresInMinute: 0,
  },
  squats: {
    own: () => ({
      exerciseCode: 'back_squat',
      entries: [{ values: fieldValues({ weight: 60, repetitions: 5 }) }],
    }),
    called: ['strength_training', 'calisthenics'],
    metresInMinute: 0,
  },
}
/**
 * The source oura is not in this list because it alone sends the short part that a device noticed
 * by itself.
 */
const devices: readonly ImportableService[] = ['garmin', 'polar', 'fitbit']

/** A session, at what time and how long it was, by whom it was recorded, and in which order it arrived. */
const story = fc.record({
  sport: fc.constantFrom(...Object.keys(sports).map((name) => name as keyof typeof sports)),
  startsAt: fc.integer({ min: 8 * 60, max: 16 * 60 }),
  minutes: fc.integer({ min: 30, max: 150 }),
  recordings: fc.uniqueArray(
    fc.record({
      by: fc.constantFrom('app' as const, ...devices),
      late: fc.integer({ min: -2, max: 3 }),
      longer: fc.integer({ min: -2, max: 4 }),
      calledAs: fc.nat(2),
    }),
    { minLength: 1, maxLength: 4, selector: ({ by }) => by },
  ),
  /** One device has also noticed a few minutes of it, by itself. */
  partNoticedAfter: fc.option(fc.nat(3)),
  decision: fc.constantFrom('none', 'correct', 'remove', 'remove and undo', 'hide'),
  decidedAfter: fc.nat(3),
  isDecidedOnAnyCard: fc.boolean(),
})
type Story = typeof story extends fc.Arbitrary<infer Told> ? Told : never

type Workout = Pick<WorkoutRecord, 'exerciseType' | 'startedAt' | 'endedAt' | 'activity' | 'distanceMeters'>

class Athlete {
  private readonly client: CompanionRepository
  /**
   * The revision that connecting returned, for each service. It is kept so that a later sync
   * reuses the connection instead of making another.
   */
  private readonly revisions = new Map<ImportableService, number>()

  constructor(
    private readonly person: SocialTester,
    private readonly friend: SocialTester,
  ) {
    this.client = new CompanionRepository({ apiBase: `${running.address}/api`, token: async () => person.token })
  }

  async record(exercise: { exerciseCode: string; entries: { values: FieldValue[] }[] }, at: string, minutes: number) {
    // The request takes a date and a wall-clock time instead of an instant. On this date 08:00 UTC
    // is sent as 09:00.
    const time = new Intl.DateTimeFormat('en-GB', { timeStyle: 'short', timeZone: 'Europe/Zurich' }).format(
      new Date(at),
    )
    const session = { occurredAt: { date: day, time }, durationSeconds: minutes * 60 }
    await this.client.recordExercise({ requestId: randomUUID(), values: [], ...session, ...exercise })
  }

  /** A source that sends a record `anew` has deleted it first, and gives it another id. */
  async sync(service: ImportableService, record: Workout, anew = false) {
    const known = this.revisions.get(service)
    const categories = ['exercise' as const]
    // The right side runs only when the service has no known revision, so each athlete connects a
    // service once.
    const revision =
      known ??
      (await this.client.connectionCommand({ action: 'connect', service, categories, deviceId: 'phone' })).connection
        .revision
    this.revisions.set(service, revision)
    // One run id ties begin, delete, import and finish together. Run and batch ids are new in each
    // sync, so in a repeated import only the record's external id shows that it is the same
    // record.
    const run = { service, revision, runId: randomUUID() }
    await this.client.connectionCommand({ action: 'begin', ...run, deviceId: 'phone' })
    const told = { observedAt: record.endedAt, lastModifiedAt: record.endedAt, dataOriginPackageName: service }
    const name = `${service} ${record.startedAt}`
    // The old id is deleted before the same workout arrives under a new one, within the same run.
    if (anew) {
      const deleted = [{ category: 'exercise' as const, externalRecordId: name }]
      await this.client.connectionCommand({ action: 'delete', ...run, batchId: randomUUID(), records: deleted })
    }
    const externalRecordId = anew ? `${name} again` : name
    const records = [{ recordType: 'exercise' as const, externalRecordId, ...told, ...record }]
    await this.client.connectionCommand({ action: 'import', ...run, batchId: randomUUID(), records })
    await this.client.connectionCommand({ action: 'finish', ...run })
  }

  /** The sessions that count, and those that the friend sees. */
  async sessions() {
    const { activity } = await this.client.loadMovementProgress(4)
    const { items } = await this.friend.read('feed', { op: 'feed' })
    // Feed references are turned into numbers so that they can be compared with the ids of the
    // counted records.
    return {
      counted: activity.sessions.map(({ recordId, minutes }) => ({ recordId, minutes: minutes?.value })),
      seen: items.map(({ occurrenceRef }) => Number(occurrenceRef)),
    }
  }

  /** Of the whole session; a few minutes of it that a device has noticed are another matter. */
  async cards(): Promise<number[]> {
    const { items } = await this.client.loadTrainingHistory({})
    // The noticed part lasts exactly 12 minutes. No whole session can: the shortest is 30 minutes
    // with a recording 2 minutes shorter, so 28.
    return items.filter(({ durationMinutes }) => durationMinutes !== 12).map(({ id }) => Number(id))
  }

  async correct(recordId: number, minutes: number) {
    await this.client.saveSessionEdit({ recordId, mutationId: randomUUID(), edit: { durationSeconds: minutes * 60 } })
  }

  async hide(recordId: number) {
    // Revision 0 stands for a recording whose visibility has not been set before. A story hides at
    // most one card, and does so once.
    await this.person.act({ op: 'recording_visibility', recordId, visibility: 'private', expectedRevision: 0 })
  }

  async remove(recordId: number) {
    await this.client.removeRecord({ target: { kind: 'record', recordId: String(recordId) } })
  }

  /**
   * Reads the timeline of this one record and takes back its first entry, here the removal, by
   * removing that activity itself.
   */
  async undoLatest(recordId: number) {
    const [latest] = (await this.client.loadTimeline({ record: String(recordId) })).entries
    await this.client.removeRecord({ target: { kind: 'activity', activityId: latest?.id ?? '' } })
  }
}

let people = 0
async function newAthlete(): Promise<Athlete> {
  // The counter makes the names unique, as all stories, including those fast-check tries while
  // shrinking a failure, run on the same service.
  const person = await SocialTester.withProfile(running, `athlete${++people}`)
  const friend = await SocialTester.withProfile(running, `fan${people}`)
  // The friend is granted all the categories that these sports may be filed under, so that a
  // session missing from the feed is not merely out of scope.
  await person.grant(friend, historyOf('running', 'climbing', 'strength', 'calisthenics', 'conditioning', 'walking'))
  return new Athlete(person, friend)
}

/**
 * Turns a story into arrivals, lets them happen one by one with the decision in between, and
 * returns the arrivals for repeating together with the minutes that may be counted.
 */
async function live(athlete: Athlete, told: Story) {
  const { sport, startsAt, minutes, recordings, partNoticedAfter, decision, decidedAfter } = told
  const { own, called, metresInMinute } = sports[sport]
  const at = minutesAfter(`${day}T00:00:00.000Z`, startsAt)
  // Recordings are at most 4 minutes longer than the session, so 25 more cannot be mistaken for
  // any recorded length.
  const correctedTo = minutes + 25
  const activity = sport === 'run' ? ExerciseActivity.Running : ExerciseActivity.Other

  // For a run of 60 minutes, a recording with late 3 and longer -2 starts 3 minutes after the
  // session, lasts 58 minutes and covers 170 × 58 = 9860 metres.
  const arrivals = recordings.map(({ by, late, longer, calledAs }) => {
    const startedAt = minutesAfter(at, late)
    const length = minutes + longer
    // Bouldering and squats come to 0 metres, which becomes undefined, so no distance is sent for
    // them.
    const distanceMeters = metresInMinute * length || undefined
    const endedAt = minutesAfter(startedAt, length)
    // The modulo fits the choice to the sport's list: index 2 picks the third name for bouldering,
    // but the first again for squats, which have two.
    const exerciseType = called[calledAs % called.length] ?? ''
    if (by === 'app')
      return { isOwn: true, arrive: () => athlete.record(own(length, metresInMinute * length), startedAt, length) }
    return {
      isOwn: false,
      arrive: (anew?: boolean) =>
        athlete.sync(
          by,
          { startedAt, endedAt, exerciseType, activity, ...(distanceMeters && { distanceMeters }) },
          anew,
        ),
    }
  })
  // The part runs from minute 10 to minute 22. Recordings start at minute 3 at the latest and end
  // at minute 26 at the earliest, so it lies inside each of them.
  const partAt = minutesAfter(at, 10)
  const noticed = { startedAt: partAt, endedAt: minutesAfter(partAt, 12), exerciseType: called[0] ?? '', activity }
  const part = { isOwn: false, arrive: (anew?: boolean) => athlete.sync('oura', noticed, anew) }
  // The added 1 keeps the part from arriving first. An index beyond the end simply appends it.
  if (partNoticedAfter !== null) arrivals.splice(partNoticedAfter + 1, 0, part)

  let removed: number | undefined
  // Whoever records a session by hand after having removed it wants it back.
  const ownFirst = decision.startsWith('remove') ? arrivals.findIndex(({ isOwn }) => isOwn) : 0
  // The decision needs an arrival to follow, so with two recordings a decidedAfter of 3 becomes
  // index 1. A removal waits at least until the person's own recording is in; without one,
  // findIndex gives -1 and changes nothing.
  const decideAfter = Math.min(Math.max(decidedAfter, ownFirst), arrivals.length - 1)
  for (const [index, { arrive }] of arrivals.entries()) {
    // A second passes before each arrival, so that the service sees them at different times.
    now = new Date(now.getTime() + 1000)
    await arrive()
    if (index !== decideAfter) continue
    const [session] = (await athlete.sessions()).counted
    // Correcting and hiding may start from the first card in the training history, which need not
    // be the record that counts. Removing uses the counted record in either case.
    const card = told.isDecidedOnAnyCard ? (await athlete.cards())[0] : session?.recordId
    if (!session || card === undefined) throw new Error('The session is not there.')
    if (decision === 'correct') await athlete.correct(card, correctedTo)
    if (decision === 'hide') await athlete.hide(card)
    if (decision.startsWith('remove')) await athlete.remove(session.recordId)
    if (decision === 'remove and undo') removed = session.recordId
  }
  // Read after the last arrival and before the undo, so devices that report late have had their
  // chance to bring the removed session back. Both lists are joined, and any entry means that it
  // was counted or seen.
  const whileRemoved = removed === undefined ? [] : Object.values(await athlete.sessions()).flat()
  if (removed !== undefined) await athlete.undoLatest(removed)
  return {
    arrivals,
    whileRemoved,
    minutes:
      decision === 'correct' ? { least: correctedTo, most: correctedTo } : { least: minutes - 2, most: minutes + 4 },
  }
}

it('counts a session once, as the person has decided, whoever else has recorded it and whenever that arrives', async () => {
  const outcome = async (told: Story) => {
    const athlete = await newAthlete()
    const { arrivals, minutes, whileRemoved } = await live(athlete, told)
    expect(whileRemoved, 'while it was removed').toEqual([])
    const imports = arrivals.filter(({ isOwn }) => !isOwn)

    async function check(when: string) {
      const { counted, seen } = await athlete.sessions()
      // Only a lasting removal leaves nothing. After an undo the session counts once again, like
      // in the other stories.
      expect(counted, when).toHaveLength(told.decision === 'remove' ? 0 : 1)
      for (const session of counted) {
        expect(session.minutes, when).toBeGreaterThanOrEqual(minutes.least)
        expect(session.minutes, when).toBeLessThanOrEqual(minutes.most)
      }
      // The friend must see the very record that counts, not another recording of the same
      // session.
      expect(seen, when).toEqual(told.decision === 'hide' ? [] : counted.map(({ recordId }) => recordId))
      return { counted, seen }
    }
    const before = await check('at first')
    for (const { arrive } of imports) await arrive()
    // A repeated import may change nothing at all, not even which record counts.
    expect(await check('after a second import')).toEqual(before)
    // Under new external ids the rules are checked again, but the result is not compared with the
    // earlier one.
    for (const { arrive } of imports) await arrive(true)
    await check('when the sources have sent it anew')
  }
  // The fixed seed makes each test run tell the same 40 stories, so a failure can be repeated.
  await fc.assert(fc.asyncProperty(story, outcome), { seed: 49, numRuns: 40 })
})
