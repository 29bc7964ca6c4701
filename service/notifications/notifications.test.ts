/*
 * Runs the notifications against a started service whose clock stands still at a chosen instant.
 * Most tests write something to a workspace, read the companion snapshot through the API and look
 * at its delivery intents. The variables for clock, service, token and workspace are renewed
 * before each test, and a test moves time by assigning another date to `now`. Zurich is one hour
 * ahead of UTC on the dates used, so 18:00 there appears as 17:00Z. The first half works on a
 * seeded meal plan, the last block on an account for which each test records only what it needs.
 */
import { randomUUID } from 'node:crypto'
import { afterEach, beforeEach, describe, expect, it } from 'vitest'
import { EnduranceProgrammeCommandSchema } from '@/contract/endurance/programmes'
import { PlanItemKind } from '@/contract/records/vocabulary'
import type { DeliveryIntent, NotificationPreferences } from '@/contract/sync/notifications'
import { type CompanionSnapshot, CompanionSnapshotSchema } from '@/contract/sync/snapshot'
import { addDays, daysBetween } from '@/foundation/dates/dayKeys'
import { instantAt } from '@/foundation/dates/wallClock'
import { formatMinutes } from '@/foundation/units/formatMinutes'
import { changeEnduranceProgramme } from '../endurance/training/enduranceProgramme'
import { appointments } from '../health/appointments'
import { observations } from '../health/observations'
import { itemisedMeal } from '../nutrition/composedMeal'
import { meals } from '../nutrition/meals'
import { setNutritionTarget } from '../nutrition/nutritionPreferences'
import { goalReviewKind } from '../goals/goals'
import { planItemKind, planKind } from '../plans/plans'
import { savePlan } from '../plans/sessionPlans'
import { replaceFact } from '../profile/profileFacts'
import { enroll } from '../programmes/programs'
import { TestService } from '@tests/support/testService'
import type { Workspace } from '../storage/workspace'
import { quietHours } from './quietHours'

/** A Wednesday, ten o'clock in Zurich. */
let now = new Date()
/**
 * Shared by the whole file and assigned again before each test. Some tests replace the token to
 * act as another account, and the next setup puts it back.
 */
let running: TestService
let token: string
let workspace: Workspace

/** Meals, an evening practice and, every second day, a training; what lies behind is done. */
const plannedDay = [
  ['07:30', PlanItemKind.Meal],
  ['12:30', PlanItemKind.Meal],
  ['19:30', PlanItemKind.Meal],
  ['21:30', PlanItemKind.Recovery],
] as const

/**
 * Seeds one meal plan with items from 20 February to 25 March. Many expected times and counts
 * below rest on these dates, so a change here shifts them.
 */
function plan(workspace: Workspace): void {
  const planId = workspace.add(planKind, now, {
    revision: 1,
    type: 'meal',
    title: 'Everyday plan',
    summary: 'Regular meals',
    validFrom: '2026-02-20',
    validThrough: '2026-03-31',
    freshness: 'current',
    sourceLabel: 'You',
  })
  // Day keys compare as strings in calendar order, which is why the loop can test them with `<=`.
  for (let day = '2026-02-20'; day <= '2026-03-25'; day = addDays(day, 1)) {
    // Counted from Monday 2 March, so that week has trainings on the 2nd, 4th, 6th and 8th. The
    // fact about “1 of 4 planned sessions” depends on this.
    const trains = daysBetween('2026-03-02', day) % 2 === 0
    // The 18:00 training is appended after the 21:30 practice, so items are not added in order of
    // time.
    for (const [time, kind] of [...plannedDay, ...(trains ? ([['18:00', PlanItemKind.Training]] as const) : [])]) {
      // The times are those of a clock in Zurich: 07:30 is stored as 06:30Z.
      const at = instantAt(day, time, 'Europe/Zurich')
      // The last completed item is thus on 3 March. Questions about the plan count their silent
      // days from there.
      const done = day < '2026-03-04'
      workspace.add(planItemKind, at, {
        planId,
        kind,
        title: `${kind} at ${time}`,
        summary: 'As planned',
        activeEnergy: null,
        status: done ? 'completed' : 'pending',
        completedAt: done ? at : null,
        stateVersion: 0,
        confirmationEligible: true,
      })
    }
  }
}

// Vitest runs this before the inner setup of the last block, which relies on the service being
// started already.
beforeEach(async () => {
  now = new Date('2026-03-04T09:00:00Z')
  // The service gets a function, not a date, so assigning `now` in the middle of a test moves its
  // clock as well.
  running = await TestService.start({ now: () => now })
  workspace = running.service.workspace(running.service.accounts.idOf('jonas') ?? 0)
  // The expected sentences are English; one test switches the language over the API.
  workspace.savePerson({ locale: 'en' })
  plan(workspace)
  token = await running.signIn('jonas')
})
afterEach(() => running.close())

/**
 * Parsing with the contract's schema makes every read a check of the response's shape too.
 */
async function read(): Promise<CompanionSnapshot> {
  const { body } = await running.call('companion.php', undefined, token)
  return CompanionSnapshotSchema.parse(body.data)
}

/**
 * Lays the change over the preferences as they are now, so what an earlier call in the same test
 * has set stays unless it is named again. The response is handed back unchecked, which lets a test
 * look at a refusal.
 */
async function save(change: Partial<NotificationPreferences>) {
  const { notificationPreferences } = await read()
  const preferences = { ...notificationPreferences, ...change }
  return running.call('notification-preferences.php', { preferences }, token)
}

/**
 * An intent due exactly now counts as past.
 */
const isPast = ({ scheduledFor }: DeliveryIntent) => Date.parse(scheduledFor) <= now.getTime()
const sent = async () => (await read()).deliveryIntents.filter(isPast)
/** When the reminders of a day come, by the clock of Zurich. */
const cuesOn = async (day: string) =>
  (await read()).deliveryIntents
    .filter(({ planItemId, scheduledFor }) => planItemId !== null && scheduledFor.startsWith(day))
    .map(({ scheduledFor }) => scheduledFor.slice(11, 16))

describe('reminders of the plan', () => {
  it('come with the chosen offset, and never in quiet hours unless the person wants it', async () => {
    // The hours are cut out of the UTC instant: 07:30 in Zurich reads 06:30. The 5th is a day
    // without training, so four items remain.
    expect(await cuesOn('2026-03-05')).toEqual(['06:30', '11:30', '18:30', '20:30'])
    await save({ planReminderOffsetMinutes: -45 })
    // Breakfast would be announced at 06:45 in Zurich, before quiet hours end at 07:00, so its
    // reminder is dropped and not put off.
    expect(await cuesOn('2026-03-05')).toEqual(['10:45', '17:45', '19:45'])
    await save({ planReminderOffsetMinutes: -45, planRemindersDuringQuietHours: true, movement: false })
    // 05:45 is the breakfast cue that quiet hours had held back. The practice at 21:30 is gone
    // because recovery follows the switch for movement.
    expect(await cuesOn('2026-03-05')).toEqual(['05:45', '10:45', '17:45'])

    // A positive offset turns the cue into a question afterwards. Lunch at 12:30 plus 30 minutes
    // is 13:00 in Zurich, or 12:00Z; breakfast plus 30 minutes is already over at ten.
    await save({ planReminderOffsetMinutes: 30 })
    const review = (await read()).deliveryIntents.find(({ kind }) => kind === 'post_window_review')
    expect(review).toMatchObject({ actions: ['review', 'complete'], scheduledFor: '2026-03-04T12:00:00.000Z' })
  })

  it('stay as they were sent, whatever becomes of the plan and the preferences', async () => {
    // At ten in Zurich the breakfast cue of 07:30 is already among the sent ones.
    const before = await sent()
    expect(before.map(({ kind }) => kind)).toContain('pre_event_cue')
    now = new Date('2026-03-04T12:00:00Z')
    await save({ enabled: false })
    const ids = (await sent()).map(({ id }) => id)
    // The lunch cue of 11:30Z fell due while notifications were still on, hence one more than
    // before.
    expect(ids).toHaveLength(before.length + 1)

    // Nothing is sent while notifications are off, so nothing is added later either.
    now = new Date('2026-03-05T12:00:00Z')
    // The list is not filtered by time here: while notifications are off, it holds no coming ones
    // either.
    expect((await read()).deliveryIntents.map(({ id }) => id)).toEqual(ids)
    await save({ enabled: true })
    // Switching on again does not make up for what would have fallen due in between.
    expect((await sent()).map(({ id }) => id)).toEqual(ids)

    // A sent notification outlives its item. It keeps its id and loses only the reference to the
    // item.
    for (const { id } of workspace.list(planItemKind)) workspace.remove(planItemKind, id)
    const orphans = await sent()
    expect(orphans.map(({ id }) => id)).toEqual(ids)
    expect(orphans.every(({ planItemId }) => planItemId === null)).toBe(true)
  })
})

it('a read mark is set once, for every device', async () => {
  const [first, second] = await sent()
  // Destructuring may yield undefined as far as the types know, so the helper accepts it.
  const mark = (...notificationIds: (string | undefined)[]) =>
    running.call('notification_read.php', { notificationIds }, token)
  await mark(first?.id)
  now = new Date('2026-03-04T09:05:00Z')
  // The first one is marked again five minutes later and must keep its earlier time, while the
  // second gets the new one.
  await mark(first?.id, second?.id)
  expect((await sent()).slice(0, 2).map(({ readAt }) => readAt)).toEqual([
    '2026-03-04T09:00:00.000Z',
    '2026-03-04T09:05:00.000Z',
  ])
  // A call without any id is refused.
  expect((await mark()).status).toBe(422)
})

it('previews, the week in review, facts and a question after silent days come at their times', async () => {
  // The review is set to Sunday at 21:30, half an hour into quiet hours that now begin at 21:00.
  await save({ weekReviewWeekday: 7, weekReviewTime: '21:30', quietHoursStart: '21:00', factsNutrition: false })
  const { deliveryIntents } = await read()
  const timesOf = (kind: string) =>
    deliveryIntents.filter((intent) => intent.kind === kind).map(({ scheduledFor }) => scheduledFor)
  // Previews are meant for 06:30, which is still quiet, so they come at 07:00 in Zurich.
  expect(timesOf('morning_preview')[0]).toBe('2026-03-05T06:00:00.000Z')
  // In quiet hours, so it waits for the morning.
  expect(timesOf('week_review')).toEqual(['2026-03-09T06:00:00.000Z', '2026-03-16T06:00:00.000Z'])
  // The last entry is of 3 March; four silent days lead to the 7th, at 18:00 in Zurich.
  expect(timesOf('check_in')).toEqual(['2026-03-07T17:00:00.000Z'])
  // Facts about food are switched off, and the time for the one about training, Tuesday 3 March at
  // 17:00, has passed.
  expect(timesOf('fact')).toEqual([])

  // A Tuesday, the weekday of the fact about training. It now looks back on 2 to 8 March, where
  // only the session of the 2nd was completed.
  now = new Date('2026-03-10T09:00:00Z')
  const [fact] = (await read()).deliveryIntents.filter(({ kind }) => kind === 'fact')
  expect(fact).toMatchObject({
    scheduledFor: '2026-03-10T16:00:00.000Z',
    body: 'You did 1 of 4 planned sessions.',
    fact: { topic: 'movement', source: 'Your plan, 2 Mar to 8 Mar' },
  })
  // The question of Saturday was asked; the next one waits for a week.
  const checkIns = (await read()).deliveryIntents.filter(({ kind }) => kind === 'check_in')
  // The last entry is still of 3 March, so without the pause of a week the next question would
  // come on the evening of the 10th.
  expect(checkIns.map(({ scheduledFor }) => scheduledFor)).toEqual([
    '2026-03-14T17:00:00.000Z',
    '2026-03-07T17:00:00.000Z',
  ])
})

it('asks how a plan is going only once something of it is overdue', async () => {
  for (const { id, at, body } of workspace.list(planItemKind)) {
    // Leaves the first open item on 10 March. Silence alone would allow a question on the 7th, but
    // nothing is overdue until the 11th.
    if (body.status === 'pending' && at < '2026-03-10')
      workspace.save(planItemKind, id, { ...body, status: 'cancelled', confirmationEligible: false })
  }
  const { deliveryIntents } = await read()
  expect(deliveryIntents.filter(({ kind }) => kind === 'check_in')).toMatchObject([
    { scheduledFor: '2026-03-11T17:00:00.000Z' },
  ])
})

it('tells of the sleep of the week before as its review does, unless that is switched off', async () => {
  token = await running.signIn('mara')
  now = new Date('2026-03-09T09:00:00Z')
  // The id carries the Monday on which the fact is told, not that of the week it describes.
  const ofThisWeek = ({ id }: DeliveryIntent) => id === 'fact-sleep-2026-03-09'
  const { deliveryIntents, workspace: shown } = await read()
  // The expected sentence below is built from this review, so both must arrive at the same
  // average.
  expect(shown?.weekReview?.from).toBe('2026-03-02')
  expect(deliveryIntents.find(ofThisWeek)).toMatchObject({
    scheduledFor: '2026-03-09T16:00:00.000Z',
    body: `You slept ${formatMinutes(shown?.weekReview?.sleep?.averageMinutes ?? 0)} a night on average.`,
    fact: { topic: 'sleep', source: 'Your recorded nights, 2 Mar to 8 Mar' },
    destination: { kind: 'route', id: '/sleep' },
  })
  // The fact is due at 17:00 and it is ten o'clock, so it has not been sent and can still
  // disappear.
  await save({ factsSleep: false })
  expect((await read()).deliveryIntents.filter(ofThisWeek)).toEqual([])
})

it('a goal is due for review on the day that its latest review has named', async () => {
  const demo = running.service.workspace(running.service.accounts.idOf('mara') ?? 0)
  token = await running.signIn('mara')
  const [review] = demo.list(goalReviewKind, { newestFirst: true })
  if (!review) throw new Error('The demo person has a reviewed goal.')
  // Only the date of the latest review is changed; the reminder must follow it to nine o'clock in
  // Zurich on that day.
  demo.save(goalReviewKind, review.id, { ...review.body, nextReviewOn: '2026-03-06' })
  const goalId = String(review.body.goalId)
  const due = async () =>
    (await read()).deliveryIntents.filter(
      ({ kind, destination }) => kind === 'goal_review_due' && destination.id === goalId,
    )
  expect(await due()).toMatchObject([{ scheduledFor: '2026-03-06T08:00:00.000Z', destination: { kind: 'goal' } }])
  // A paused goal has no review due, even though its named date stays.
  await running.call('goal_status.php', { goalId: review.body.goalId, action: 'pause' }, token)
  expect(await due()).toEqual([])
})

// The second case belongs to the night that began the day before. The third shows that the end
// itself is no longer quiet, and the last that equal start and end leave no quiet hours at all.
it.each([
  ['in the evening', '2026-03-04T21:30:00.000Z', '22:00', '07:00', '2026-03-05T06:00:00.000Z'],
  ['after midnight', '2026-03-05T01:00:00.000Z', '22:00', '07:00', '2026-03-05T06:00:00.000Z'],
  ['at their very end', '2026-03-05T06:00:00.000Z', '22:00', '07:00', '2026-03-05T06:00:00.000Z'],
  ['at noon', '2026-03-05T12:00:00.000Z', '12:30', '14:00', '2026-03-05T13:00:00.000Z'],
  ['when there are none', '2026-03-05T12:00:00.000Z', '00:00', '00:00', '2026-03-05T12:00:00.000Z'],
])('quiet hours %s', (_name, instant, quietHoursStart, quietHoursEnd, expected) => {
  expect(quietHours({ quietHoursStart, quietHoursEnd }, 'Europe/Zurich')(instant)).toBe(expected)
})

it('keeps settings and tutorials with the account, and refuses a time that no clock shows', async () => {
  // The pattern for times refuses this, and the message names the offending value.
  const refused = await save({ weekReviewTime: '25:99' })
  expect(refused).toEqual({
    status: 422,
    body: { ok: false, error: 'There is no time 25:99: choose one from 00:00 to 23:59.' },
  })
  await running.call('locale.php', { locale: 'de' }, token)
  const { account, deliveryIntents } = await read()
  expect(account.locale).toBe('de')
  // The coming review is worded in the language of the account at the time of reading.
  expect(deliveryIntents.find(({ kind }) => kind === 'week_review')?.title).toBe('Wochenrückblick')

  await running.call('tutorials.php', { id: 'outdoor', step: 1, status: 'started' }, token)
  // A later status replaces the earlier one even if its step is lower.
  await running.call('tutorials.php', { id: 'outdoor', step: 0, status: 'skipped' }, token)
  // He has recorded meals and rides, and has a plan.
  expect((await running.call('tutorials.php', undefined, token)).body.data).toEqual({
    tutorials: [
      { id: 'outdoor', step: 0, status: 'skipped' },
      ...['meal', 'exercise', 'goals_plans'].map((id) => ({ id, step: 0, status: 'completed' })),
    ],
  })
})

describe('without a plan', () => {
  let own: Workspace
  // Signs in as the second account on each call, so the outer token stays that of the first.
  const intents = async (kind: string) => {
    const { body } = await running.call('companion.php', undefined, await running.signIn('nora'))
    return CompanionSnapshotSchema.parse(body.data).deliveryIntents.filter((intent) => intent.kind === kind)
  }
  // The soup has no items. It serves only as an entry at a given time.
  const eat = (at: string) => meals.add(own, at, itemisedMeal('Soup', [], { spread: 0, confidence: 'high' }))
  beforeEach(() => {
    own = running.service.workspace(running.service.accounts.idOf('nora') ?? 0)
  })

  it('comes a week in review once there is something to look back on', async () => {
    enroll(own, { programCode: 'weight_loss', phaseCode: null })
    observations.add(own, '2026-03-04T06:00:00Z', { metricCode: 'body_weight', value: 82, unit: 'kg' })
    // A programme and a weight are not yet enough for a review.
    expect(await intents('week_review')).toEqual([])
    eat('2026-03-04T07:00:00Z')
    // With the default settings it comes on Monday at 08:00 in Zurich. The review of the 16th is
    // absent, as the week from the 9th has nothing to show.
    expect((await intents('week_review')).map(({ scheduledFor }) => scheduledFor)).toEqual(['2026-03-09T07:00:00.000Z'])
  })

  it('comes a question about a target that nothing was recorded for, and none while there is', async () => {
    eat('2026-03-03T11:00:00Z')
    // The silence is long enough for a question, but there is no target yet that it could be
    // about.
    expect(await intents('check_in')).toEqual([])
    const target = { operator: 'minimum', value: 90 } as const
    setNutritionTarget(own, { requestId: '', metricCode: 'protein', target })
    expect(await intents('check_in')).toMatchObject([
      { title: 'How is your target going? Protein', body: 'No meal has been recorded for 4 days.' },
    ])
    const [first] = await intents('check_in')
    // One more meal moves the last entry from the 3rd to the 4th, and the question by a day with
    // it.
    eat('2026-03-04T08:00:00Z')
    expect((await intents('check_in'))[0]?.scheduledFor).not.toBe(first?.scheduledFor)
  })

  it('comes a question about the energy that a programme asks for', async () => {
    eat('2026-03-03T11:00:00Z')
    const basics = { sex_at_birth: 'female', birth_date: '1986-01-01', height: 165, baseline_weight: 82 }
    for (const [code, value] of Object.entries(basics)) replaceFact(own, code, value)
    enroll(own, { programCode: 'weight_loss', phaseCode: 'baseline_and_setup' })
    // In this phase no question about calories comes; it takes the change to the next phase to
    // bring one.
    expect(await intents('check_in')).toEqual([])
    enroll(own, { programCode: 'weight_loss', phaseCode: 'active_loss' })
    expect(await intents('check_in')).toMatchObject([{ title: 'How is your target going? Calories' }])
  })

  // The last of these dates, 9 March, decides when the questions about both programmes come.
  const days = ['2026-03-05', '2026-03-07', '2026-03-09'].map((date) => ({ date, time: '17:00' }))
  const startRunning = () =>
    changeEnduranceProgramme(
      own,
      EnduranceProgrammeCommandSchema.parse({
        action: 'start',
        requestId: randomUUID(),
        programmeId: 'ten-kilometre-base',
        eligibilityConfirmed: true,
        sessions: days,
        calendar: null,
      }),
    )
  const squat = { exerciseCode: 'back_squat', prescription: { values: [] } }
  const planBlock = () =>
    savePlan(own, {
      requestId: randomUUID(),
      title: 'All on machines',
      programme: { templateId: 'gym_foundation', version: 1 },
      scheduledFor: { date: '2026-03-05', time: '17:00' },
      exercises: [],
      sessions: days.map((scheduledFor) => ({ title: 'A', scheduledFor, exercises: [squat] })),
    })

  it.each<[string, () => unknown, DeliveryIntent['destination']]>([
    ['10K preparation · Week 1', startRunning, { kind: 'endurance-activity', id: 'running_session' }],
    ['All on machines', planBlock, { kind: 'route', id: '/training-programmes' }],
  ])('comes a question about %s when nothing more is scheduled of it', async (title, start, destination) => {
    start()
    // Completing everything leaves the plan without an open item, so the question can only stem
    // from the part of the programme that is over: 9 March plus four days.
    for (const { id, at, body } of own.list(planItemKind))
      own.save(planItemKind, id, { ...body, status: 'completed', completedAt: at })
    expect(await intents('check_in')).toMatchObject([
      { scheduledFor: '2026-03-13T17:00:00.000Z', title: `How is “${title}” going?`, destination },
    ])
  })

  it('come reminders of an appointment on the evening before and shortly before it, unless care is off', async () => {
    appointments.add(own, '2026-03-06T13:00:00Z', { title: 'Dentist', scheduledFor: '2026-03-06T13:00:00Z' })
    const cues = await intents('pre_event_cue')
    expect(cues).toMatchObject([{ title: 'Dentist' }, { title: 'Dentist' }])
    // The appointment is at 14:00 in Zurich, so the cues come at 18:00 the day before and at noon.
    expect(cues.map(({ scheduledFor }) => scheduledFor.slice(0, 16))).toEqual(['2026-03-05T17:00', '2026-03-06T11:00'])
  })
})
