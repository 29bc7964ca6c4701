/*
 * Checks climbing projects through the client against a running service: their life from first try
 * to deletion, repeated creation, refusals, separation between people and the demo data. All tests
 * share one service and two signed-in clients, one of which, mara, comes with demo projects. The
 * tests write to the same store and are not reset in between, so the first one expects nora to
 * start without projects.
 */
import { randomUUID } from 'node:crypto'
import { afterAll, beforeAll, expect, it } from 'vitest'
import { CompanionRepository } from '@/core/client/companionRepository'
import { TestService } from '@tests/support/testService'

let running: TestService
let mara: CompanionRepository
let nora: CompanionRepository
// The clients need the address of the started service, so they can't be made before this hook.
beforeAll(async () => {
  running = await TestService.start()
  const clientOf = (token: string) =>
    new CompanionRepository({ apiBase: `${running.address}/api`, token: async () => token })
  mara = clientOf(await running.signIn())
  nora = clientOf(await running.signIn('nora'))
})
afterAll(() => running.close())

const fields = { label: 'Roof', grade: 8, location: null, section: null, externalUrl: null, notes: null }
/**
 * The change is spread last and so overrides the defaults, including the exercise code.
 */
const create = (client: CompanionRepository, change = {}) =>
  client.changeExerciseProject({ action: 'create', exerciseCode: 'bouldering', ...fields, ...change })
const sportsOf = async (client: CompanionRepository) => (await client.loadMovementProgress(12)).sports

it('follows a project from its first try to its send, back when that is removed, and on when that is undone', async () => {
  const { projectId } = await create(nora)
  // The day is 172,800,000 milliseconds, or two days, back, which puts 18:00 in the past in any
  // time zone. A fresh request id per call keeps the two climbs apart although they share day and
  // time.
  const climb = (ascent_outcome: string, attempts: number) =>
    nora.recordExercise({
      requestId: randomUUID(),
      occurredAt: { date: new Date(Date.now() - 172_800_000).toISOString().slice(0, 10), time: '18:00' },
      exerciseCode: 'bouldering',
      values: [],
      entries: [
        {
          project: { projectId },
          values: Object.entries({ boulder_grade: 8, attempts, ascent_outcome }).map(([fieldCode, value]) => ({
            fieldCode,
            value,
          })),
        },
      ],
    })
  await climb('attempted', 4)
  const { recordId } = await climb('redpoint', 2)
  // The attempts add up over both sessions, 4 and then 2, and the send completes the project at 6.
  expect(await sportsOf(nora)).toMatchObject({
    projects: [{ grade: '6B', completed: true, attemptsThroughCompletion: 6, sessions: 2 }],
    cohorts: [{ view: 'climbing_grades', sessions: 2, grades: [{ highest: { label: '6B', recordId } }] }],
  })

  await nora.removeRecord({ target: { kind: 'record', recordId: String(recordId) }, preview: false })
  await nora.changeExerciseProject({ action: 'set_aside', projectId })
  // The update does not mention setAside, and the expectation below shows that it survives one.
  await nora.changeExerciseProject({ action: 'update', projectId, ...fields, label: 'Big roof' })
  // Without the send, the 4 attempts of the first session are left and the project is open again,
  // though set aside.
  expect(await sportsOf(nora)).toMatchObject({
    projects: [{ label: 'Big roof', completed: false, setAside: true, attemptsThroughCompletion: 4 }],
    cohorts: [{ sessions: 1 }],
  })
  expect((await nora.loadExerciseEvidence('bouldering')).projects[0]?.observations).toHaveLength(1)

  // Takes the first timeline entry for the removal, which holds as long as the two project changes
  // after it put none above it. Removing that entry brings the climb back under its old record id.
  const [removal] = (await nora.loadTimeline({})).entries
  await nora.removeRecord({ target: { kind: 'activity', activityId: String(removal?.id) }, preview: false })
  const restored = await nora.loadMovementProgress(12)
  expect(restored.sports.projects).toMatchObject([{ completed: true, attemptsThroughCompletion: 6 }])
  expect(restored.records?.records).toMatchObject([{ gradeLabel: '6B', recordId }])

  // Deleting the project leaves both sessions with their one entry.
  await nora.changeExerciseProject({ action: 'delete', projectId })
  expect(await nora.loadExerciseEvidence('bouldering')).toMatchObject({
    projects: [],
    occurrences: [{ entries: [{}] }, { entries: [{}] }],
  })
})

it('takes the same creation, sent again at once, for the same project', async () => {
  const first = await create(nora, { label: 'Arete' })
  // An identical creation returns the same answer, while one differing field, here the section,
  // makes a new project.
  expect(await create(nora, { label: 'Arete' })).toEqual(first)
  expect(await create(nora, { label: 'Arete', section: 'Cave' })).not.toEqual(first)
})

// One case per rule: an exercise without climbing grades, neither name nor grade, and a grade
// beyond the scale.
it.each([{ exerciseCode: 'back_squat' }, { label: null, grade: null }, { grade: 99 }])(
  'refuses a project with %o',
  async (change) => {
    await expect(create(nora, change)).rejects.toMatchObject({ refused: true })
  },
)

it("leaves another person's project alone", async () => {
  const before = (await sportsOf(mara)).projects
  const projectId = before[0]?.projectId ?? 0
  await expect(nora.changeExerciseProject({ action: 'set_aside', projectId })).rejects.toThrow('no longer exists')
  // Unlike setting aside, deleting what the person does not have raises no error, so the unchanged
  // list of mara is the proof.
  await nora.changeExerciseProject({ action: 'delete', projectId })
  expect((await sportsOf(mara)).projects).toEqual(before)
})

it('gives the demo person routes and boulders in every status', async () => {
  const { projects } = await sportsOf(mara)
  // A completed project reads as sent even if it is set aside, the same precedence as in the
  // ranking.
  expect(projects.map(({ completed, setAside }) => (completed ? 'sent' : setAside ? 'aside' : 'open'))).toEqual([
    'open',
    'open',
    'aside',
    'sent',
    'sent',
  ])
  expect(new Set(projects.map(({ exerciseCode }) => exerciseCode))).toEqual(new Set(['climbing', 'bouldering']))
})
