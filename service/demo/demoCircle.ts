/*
 * Builds the social side of the demo: a table of friends, the trainings and meals of their days,
 * and the follows, shares, cheers and comments between people. friendChapter turns one table entry
 * into diary events, whose write functions store the data once they get an instant. gatherCircle
 * then sends social commands in the name of each person through one helper. It expects accounts
 * and trainings to be in place, because reactions and comments attach to the latest run it finds,
 * and it skips the talk when there is none.
 */
import { randomUUID } from 'node:crypto'
import { ActivityDetailsSchema } from '@/contract/endurance/activityDetail'
import { emptyShareScope, type ShareScope } from '@/contract/social/shareScope'
import { reactionKinds } from '@/contract/social/social'
import { SocialCommandSchema } from '@/contract/social/socialCommand'
import { minutesAfter } from '@/foundation/dates/instants'
import type { SocialCommandDraft } from '@/features/social/host/socialCommandDraft'
import { saveActivitySeries } from '../endurance/activity/activitySeries'
import { instanceIdOf, type TrainingData, trainings, trainingsByExercise } from '../movement/trainings'
import { meals } from '../nutrition/meals'
import { townRoutes } from '../outside/map/townPlan'
import { importRoutine, routineKind } from '../routines/savedRoutines'
import type { Service } from '../service'
import { Circle } from '../social/circle'
import { runCommand } from '../social/socialOperations'
import { Workspace } from '../storage/workspace'
import { cookedMeal } from './demoDishes'
import { demoMeals } from './demoMeals'
import { boulderingSession, breathingSession, pushUpSession, runSession } from './demoSessions'
import { type DemoChapter } from './diary'
import { fixedRandom } from './fixedRandom'
import { demoUsername, secondDemoUsername } from './people'

interface Friend {
  readonly username: string
  readonly name: readonly [first: string, last: string]
  readonly description: string
  readonly groups: readonly string[]
  readonly time: string
  readonly everyDays: number
  session(age: number, random: () => number): TrainingData
}

/** People whom Mara follows. Nobody can sign in as one of them. */
export const demoFriends: readonly Friend[] = [
  {
    username: 'lena',
    name: ['Lena', 'Okafor'],
    description: 'Round the lake, in any weather.',
    groups: ['running'],
    time: '06:50',
    everyDays: 2,
    session(age, random) {
      // With a run every second day, each third one is long: ages 0, 6 and 12 give 10.2 km.
      // Between them the distance alternates, 6.8 km at age 2 and 6 km at age 4.
      const isLong = age % 6 === 0
      const run = { isLong, kilometres: isLong ? 10.2 : 6 + (age % 4) * 0.4, time: '' }
      // The pace gains one second per kilometre a day and stops at 316 from age 20 on; age 8 gives
      // 328.
      return runSession({ ...run, secondsPerKilometre: 336 - Math.min(age, 20) }, 'Round the lake', 62, random)
    },
  },
  {
    username: 'tomas',
    name: ['Tomás', 'Ferreira'],
    description: 'Slabs over overhangs.',
    groups: ['climbing'],
    time: '19:10',
    everyDays: 3,
    session: (_age, random) => boulderingSession('Bouldering', 8, random),
  },
  {
    username: 'priya',
    name: ['Priya', 'Raman'],
    description: 'Short workouts, no equipment.',
    groups: ['strength', 'calisthenics'],
    time: '12:20',
    everyDays: 3,
    // Repetitions grow with age up to a ceiling of 32. At one workout in three days that is 18,
    // 21, 24 and so on.
    session: (age) => pushUpSession('Lunch break', 18 + Math.min(age, 14)),
  },
  {
    username: 'emil',
    name: ['Emil', 'Sandberg'],
    description: 'Ten quiet minutes before bed.',
    groups: ['breathwork'],
    time: '21:40',
    everyDays: 2,
    // Cycles through 8, 10 and 12 by age; because the sessions fall on even ages, the order seen
    // is 8, 12, 10.
    session: (age) => breathingSession('Evening breathing', 'box_breathing', 8 + (age % 3) * 2),
  },
]
export const friendDaysBack = 8

const { lake } = townRoutes
const lakeLoop = () =>
  Array.from({ length: 61 }, (_, step) => {
    // 61 points make 60 equal steps, so the first lies at 0 and the last at the full length. At 14
    // seconds a step the track lasts 14 minutes, whatever distance the run has.
    const { latitude, longitude } = lake.at((step / 60) * lake.metres)
    return { elapsedMilliseconds: step * 14_000, latitude, longitude }
  })

export const friendChapter = ({ username, time, everyDays, groups, session }: Friend): DemoChapter => ({
  name: 'recent days',
  eventsOn(workspace, day, age) {
    const isRunner = groups.includes('running')
    // The seed joins username and day, so writing the same day again draws the same numbers, and
    // two friends don't share a seed.
    function train(at: string) {
      const id = trainings.add(workspace, at, session(age, fixedRandom(`${username} ${day}`)), { changedAt: at })
      // The track hangs on the id of the stored training, so it can be saved only after the add
      // above.
      if (isRunner)
        saveActivitySeries(
          workspace,
          instanceIdOf(id, { number: 1 }),
          ActivityDetailsSchema.parse({ samples: lakeLoop() }),
        )
    }
    const dishes = [demoMeals.eggsOnRye, age % 2 ? demoMeals.lentilSoup : demoMeals.tunaPasta, demoMeals.chili]
    // Meal times and dishes are paired by index, so both lists must keep the same order and
    // length; a time without a dish is dropped. People outside the running group get no meals.
    const eaten = (isRunner ? ['08:00', '12:30', '19:00'] : []).flatMap((mealTime, index) => {
      const dish = dishes[index]
      return dish
        ? {
            time: mealTime,
            write: (at: string) => void meals.add(workspace, at, cookedMeal(dish, 'en'), { changedAt: at }),
          }
        : []
    })
    return [...(age % everyDays === 0 ? [{ time, write: train }] : []), ...eaten]
  },
})

function historyOf(groups: readonly string[]): ShareScope {
  // One scope opens one domain: breathwork leads to mindfulness, any other group to movement.
  // Groups from both domains in one call would all land in mindfulness.
  const domain = groups.includes('breathwork') ? 'mindfulness' : 'movement'
  return { ...emptyShareScope(), [domain]: { history: true, targets: true, categoryCodes: groups, exerciseCodes: [] } }
}

/** Under Lena's latest run; with a third entry it answers the comment before. */
const talk: readonly (readonly [author: string, body: string, isReply?: true])[] = [
  ['tomas', 'At ten to seven! I was still asleep.'],
  ['lena', 'The lake is all yours at that hour.', true],
  ['mara', 'Is the path by the boathouse open again?'],
  ['lena', 'Since Monday. Still muddy after the bridge.', true],
  ['mara', 'Good, then I’ll take the old shoes.', true],
  ['priya', 'That pace looks easy by now.'],
  ['jonas', 'I could come along on the bike.'],
  ['emil', 'Any herons today?'],
  ['lena', 'Two, at the reed bed.', true],
  ['lena', 'Who is in for Sunday? Nine o’clock at the kiosk.'],
  ['priya', 'Me, if we keep it slow.'],
  ['tomas', 'Rest day for the fingers anyway. Count me in.'],
  ['jonas', 'I’ll bring the coffee.'],
  ['emil', 'I’ll walk the short loop and meet you there.'],
  ['mara', 'Half past nine would suit me better.'],
  ['lena', 'Half past nine it is.'],
]

/** Mara's circle, made by the commands that people would have given. A person who has a profile keeps it as it is. */
export function gatherCircle(mara: Workspace, { accounts }: Service): void {
  // An unknown username falls back to account id 0 instead of throwing. The instant can be set,
  // which is how comments get a time in the past.
  const workspaceOf = (username: string, now = mara.now) =>
    new Workspace(mara.database, accounts.idOf(username) ?? 0, now)
  const everyone = [demoUsername, secondDemoUsername, ...demoFriends.map(({ username }) => username)]
  // A circle with members has been gathered before. Leaving here keeps a second call from
  // repeating the invitations, comments and publications below.
  if (new Circle(mara).members.size > 0) return
  // Each command gets a fresh key, so two commands with equal content still count as two. The
  // schema checks the draft before it runs.
  const as = (username: string, command: SocialCommandDraft, now?: Date) =>
    runCommand(
      new Circle(workspaceOf(username, now)),
      SocialCommandSchema.parse({ ...command, idempotencyKey: randomUUID() }),
    )

  for (const handle of everyone) {
    const { firstName, lastName } = workspaceOf(handle).person()
    const friend = demoFriends.find(({ username }) => username === handle)
    const identity = { handle, displayName: `${firstName} ${lastName}`, description: friend?.description }
    // The expected revisions follow the order of a person's commands: profile at 0, sharing at 1,
    // route sharing at 2. Adding or moving one of them means renumbering those after it.
    as(handle, { op: 'profile', ...identity, enabled: true, expectedRevision: 0 })
    if (friend) as(handle, { op: 'sharing', audience: 'public', scope: historyOf(friend.groups), expectedRevision: 1 })
  }
  const follow = (follower: string, handle: string) =>
    as(follower, { op: 'connection', action: 'follow', source: { handle } })
  for (const { username } of demoFriends) follow(demoUsername, username)
  // Skips her own name, since the list of everyone includes her.
  for (const username of everyone) if (username !== 'lena') follow('lena', username)
  follow('tomas', demoUsername)
  as('lena', { op: 'route_sharing', shareRoutes: true, expectedRevision: 2 })

  const invite = (owner: string, recipientHandle: string, scope: ShareScope) =>
    as(owner, { op: 'invitation', action: 'create', recipientHandle, scope }).invitation?.invitationRef
  // The invitation is created while the arguments are evaluated, so its reference exists before
  // the recipient accepts it. The owner's history is what becomes visible, limited to the given
  // groups.
  const share = (owner: string, recipient: string, groups: readonly string[]) =>
    as(recipient, { op: 'invitation', action: 'accept', invitationRef: invite(owner, recipient, historyOf(groups)) })
  share(secondDemoUsername, demoUsername, ['cycling'])
  share(demoUsername, secondDemoUsername, ['running', 'climbing'])
  share(demoUsername, 'lena', ['running'])
  // No accept follows, so this invitation stays open for the demo person to answer.
  invite('lena', demoUsername, { ...emptyShareScope(), nutrition: { history: true, targets: true } })

  function cheerLatestRun(handle: string, fans: readonly string[]) {
    const where = [trainingsByExercise.is('easy_run', 'long_run_session')]
    // Four hours leave room for the whole talk: its 16 comments end 70 + 15 × 9 = 205 minutes
    // after the run, which is still before now.
    const before = minutesAfter(mara.now.toISOString(), -4 * 60)
    const [run] = trainings.list(workspaceOf(handle), { where, before, newestFirst: true, limit: 1 })
    if (!run) return undefined
    const target = { source: { handle }, occurrenceRef: String(run.id) }
    // The kinds repeat after three fans, so a fourth fan reacts with the first kind again.
    for (const [index, fan] of fans.entries())
      as(fan, { op: 'react', ...target, nice: true, kind: reactionKinds[index % 3] })
    return { target, at: run.at }
  }
  cheerLatestRun(demoUsername, ['lena', secondDemoUsername])
  const run = cheerLatestRun('lena', ['tomas', 'priya', 'emil', secondDemoUsername])
  let previous: string | undefined
  for (const [index, [author, body, isReply]] of talk.entries()) {
    if (!run) break
    const at = new Date(minutesAfter(run.at, 70 + index * 9))
    // Each comment replaces the reference, so a reply always answers the entry directly above it,
    // even when that entry is a reply itself. Other entries pass undefined and start a thread of
    // their own.
    previous = as(author, { op: 'comment', target: run.target, body, parentRef: isReply && previous }, at).commentRef
  }

  const publish = (owner: string, routineId: number, expectedRoutineVersion: number) =>
    as(owner, {
      op: 'publish_routine',
      routineId,
      expectedRoutineVersion,
      expectedRevision: 0,
      audience: 'public',
      recipientProfileRefs: [],
    })
  // Takes a routine without a source, so an imported one is not published as her own; with none,
  // the step is skipped.
  const own = mara.list(routineKind).find(({ body }) => body.source === null)
  if (own) publish(demoUsername, own.id, own.body.version)
  const sets = (repetitions: number) => ({
    restSeconds: 60,
    entries: [1, 2, 3].map(() => ({ values: [{ fieldCode: 'repetitions', value: repetitions }] })),
  })
  const exercises = [
    { exerciseCode: 'push_up', prescription: sets(12) },
    { exerciseCode: 'squat_bodyweight', prescription: sets(20) },
  ]
  // The import runs first and yields the id. A routine just created is published at version 1.
  publish('priya', importRoutine(workspaceOf('priya'), { title: 'Lunch break circuit', exercises }, null), 1)
}
