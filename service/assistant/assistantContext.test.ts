/*
 * Runs readAssistantContext against the demo data of a started TestService. Mara is the account
 * with records; Nora stands for a new account, whose evidence must be valid but hold none of them.
 * The service is started once and shared by the tests, so a record that one test retracts stays
 * gone for those after it. The last test goes through the endpoint instead of the function, to see
 * that reading leaves the workspace versions as they were.
 */
import { afterAll, beforeAll, expect, it } from 'vitest'
import { type AssistantContextRequest, AssistantContextSchema } from '@/contract/assistant/context'
import { TestService } from '@tests/support/testService'
import { goalKind } from '../goals/goals'
import { instanceIdOf, trainings, trainingsByExercise } from '../movement/trainings'
import { meals } from '../nutrition/meals'
import { planItemKind } from '../plans/plans'
import { retractRecord } from '../records/records'
import type { Workspace } from '../storage/workspace'
import { readAssistantContext } from './assistantContext'

let running: TestService
let mara: Workspace
let nora: Workspace

beforeAll(async () => {
  running = await TestService.start()
  const workspaceOf = (name: string) => running.service.workspace(running.service.accounts.idOf(name) ?? 0)
  mara = workspaceOf('mara')
  nora = workspaceOf('nora')
})
afterAll(() => running.close())

/**
 * Throws on an empty list, so missing demo data fails with this message and not later on a field
 * of undefined.
 */
function first<Item>([item]: readonly Item[]): Item {
  if (!item) throw new Error('The demo account has none.')
  return item
}
/**
 * Flattens just the evidence to JSON, so a pattern can span nested fields and can't be met by a
 * handoff hint.
 */
const said = (workspace: Workspace, request: AssistantContextRequest) =>
  JSON.stringify(readAssistantContext(workspace, request).evidence)

/**
 * A pattern like "goalId":\d needs a value behind the name, so an empty list fails it. The
 * no_such_ride case can still find a goal, because the planning evidence is added whether or not a
 * sport is known.
 */
const general: [AssistantContextRequest, RegExp][] = [
  [{ kind: 'exercise_recording' }, /"exercises":\["/],
  [{ kind: 'exercise', exerciseCode: 'back_squat' }, /"entries":\[\{.*\d kg/],
  [{ kind: 'exercise', exerciseCode: 'bouldering' }, /"boulder_grade":"\d[ABC]\+? \(Fontainebleau\)"/],
  [{ kind: 'goals' }, /"goalId":\d/],
  [{ kind: 'programs' }, /"weeks":\[\{/],
  [{ kind: 'exercises' }, /"recordId":\d/],
  [{ kind: 'custom_exercise' }, /"categoryCode":"strength","schemaCodes":\["/],
  [{ kind: 'muscle_load' }, /"muscles":\{"/],
  [{ kind: 'week_review' }, /"training":\{"[\d-]+":\[\[\d+,"/],
  [{ kind: 'hangboarding' }, /hangboard_repeaters/],
  [{ kind: 'planning' }, /"training":\{"[\d-]+":\[\[\d+,"/],
  [{ kind: 'meal_recording' }, /"kcal":\d/],
  [{ kind: 'profile' }, /"height":"169 cm"/],
  [{ kind: 'overview', domain: 'nutrition' }, /"protein":"(at least )?[\d.]+ g"/],
  [{ kind: 'overview', domain: 'mindfulness' }, /get_mindfulness_progress.*"minutes":\d/],
  [{ kind: 'endurance_review', sport: 'running' }, /"meters":\d/],
  [{ kind: 'endurance_training', sport: 'running' }, /"meters":\d/],
  [{ kind: 'endurance_programme', exerciseCode: 'no_such_ride' }, /"goalId":\d/],
  [{ kind: 'target', metricCode: 'iron' }, /"iron":"[^"]*mg/],
  [{ kind: 'target', metricCode: 'active_minutes' }, /"mode":"automatic"/],
  [{ kind: 'target', metricCode: 'body_weight' }, /"unit":"kg"/],
]

it.each(general)('prepares recorded evidence for %j, and none of it for a new account', (request, expected) => {
  expect(said(mara, request)).toMatch(expected)
  expect(AssistantContextSchema.safeParse(readAssistantContext(nora, request)).success).toBe(true)
  // Plan rows are bare arrays that start with a number, such as [[12,"…, and carry no field names.
  // The last alternative catches those; the names alone would miss them.
  expect(said(nora, request)).not.toMatch(/"(recordId|goalId|planItemId)":|\[\[\d/)
})

it('prepares the very record, goal or plan item, for its owner only', () => {
  const meal = first(meals.list(mara, { limit: 1 }))
  const session = first(trainings.list(mara, { limit: 1 }))
  const goal = first(mara.list(goalKind))
  const item = first(mara.list(planItemKind))
  const cases: [AssistantContextRequest, string][] = [
    [{ kind: 'record', recordType: 'meal', recordId: meal.id }, meal.body.data.title],
    [{ kind: 'record', recordType: 'training', recordId: session.id }, session.body.data.title],
    [{ kind: 'energy_estimates', recordIds: [session.id] }, session.body.data.title],
    [{ kind: 'goal', goalId: goal.id }, goal.body.definition.title],
    [{ kind: 'plan', planItemId: item.id, planId: item.body.planId }, item.body.title],
  ]
  // Nora asks with Mara's ids. For energy_estimates her weight readings come first, as an empty
  // but ready list, and the training behind them is the unavailable one, so the status is searched
  // for in the whole text.
  for (const [request, title] of cases) {
    expect(said(mara, request)).toContain(title)
    expect(said(nora, request)).not.toContain(title)
    expect(said(nora, request)).toContain('"status":"unavailable"')
  }
})

it('adds the workout detail to a run, and tells of a removed one that it is gone', () => {
  const run = first(trainings.list(mara, { where: [trainingsByExercise.is('easy_run')], limit: 1 }))
  const instanceId = instanceIdOf(run.id, first(run.body.data.details.exercises))
  const request = { kind: 'record', recordType: 'training', recordId: run.id, instanceId } as const
  expect(said(mara, request)).toMatch(/get_endurance_workout.*"distanceMeters":\d/)
  retractRecord(mara, run.id)
  // toMatchObject also compares the length of the array: after the retraction one unavailable
  // entry is left, with no workout detail behind it.
  expect(readAssistantContext(mara, request).evidence).toMatchObject([{ status: 'unavailable' }])
})

it('makes no window read its snapshot again', async () => {
  const token = await running.signIn()
  // Taken after signing in, so that just the call lies between the two readings of the versions.
  const before = mara.versions()
  expect((await running.call('assistant-context.php', { kind: 'planning' }, token)).status).toBe(200)
  expect(mara.versions()).toEqual(before)
})
