/*
 * Drives the profile's endpoints on one running test service, and checks both what they answer and
 * what is left in the workspace. The service is started once and shared, so what one test stores
 * is still there for the next. The tests that share the token each keep to their own kind of
 * setting, while the refused facts and the tutorials use accounts looked up by name. Most steps go
 * through a call as a client would make it; the tutorials and the last look at the facts read the
 * workspace directly.
 */
import { randomUUID } from 'node:crypto'
import { afterAll, beforeAll, expect, it } from 'vitest'
import { TestService } from '@tests/support/testService'
import { enroll } from '../programmes/programs'
import { workspaceProfile } from './profileFacts'
import { readTutorials, saveTutorial } from './tutorials'

let running: TestService
let token: string

beforeAll(async () => {
  running = await TestService.start()
  token = await running.signIn()
})
afterAll(() => running.close())

it('keeps each favourite once and answers with the whole list', async () => {
  // Resolves to the data of the answer, which is the whole list after the change and not just the
  // favourite that was sent.
  const set = async (scope: string, code: string, favorite: boolean) =>
    (await running.call('favorites.php', { scope, code, favorite }, token)).body.data
  await set('exercise', 'plank', true)
  await set('exercise', 'plank', true)
  // Two and not three: the second plank added nothing, so the list holds plank and the routine.
  expect(await set('routine', 'builtin:core_control', true)).toHaveLength(2)
  expect(await set('exercise', 'plank', false)).toEqual([{ scope: 'routine', code: 'builtin:core_control' }])
  expect((await running.call('favorites.php', undefined, token)).body.data).toHaveLength(1)
})

it('merges a partial change of the units and refuses an unknown grade scale', async () => {
  const save = (preferences: object) => running.call('measurement-preferences.php', { preferences }, token)
  await save({ weightUnit: 'lb', routeGradeScale: 'uiaa_route' })
  // Only the distance was sent this time. The pound and the route scale come from the save before,
  // and the rest is filled in by the normalising.
  expect((await save({ distanceUnit: 'mi' })).body.data).toEqual({
    weightUnit: 'lb',
    distanceUnit: 'mi',
    elevationUnit: 'm',
    routeGradeScale: 'uiaa_route',
    boulderGradeScale: null,
  })
  // The same code was accepted above as a route scale; it is refused here because the boulder
  // scales are a separate list.
  expect((await save({ boulderGradeScale: 'uiaa_route' })).status).toBe(422)
  const { body } = await running.call('measurement-preferences.php', undefined, token)
  expect(body.data).toMatchObject({
    preferences: { weightUnit: 'lb' },
    options: { routeScales: expect.arrayContaining([{ code: 'french_route', label: 'French' }]) },
  })
})

it('keeps the assistants that the account has already, where only a first choice is offered', async () => {
  const save = async (id: string, onlyIfAbsent?: boolean) => {
    const template = 'https://chat.example/?q={prompt}'
    const assistants = [{ id, provider: 'custom', name: 'Mine', template, projectUrl: '' }]
    const change = { preferences: { defaultId: id, assistants }, onlyIfAbsent }
    return (await running.call('assistant-preferences.php', change, token)).body.data
  }
  expect((await running.call('assistant-preferences.php', undefined, token)).body.data).toEqual({ preferences: null })
  expect(await save('first', true)).toMatchObject({ preferences: { defaultId: 'first' } })
  // A first choice is stored by now, so the flag makes the service answer with that one and drop
  // what was sent.
  expect(await save('second', true)).toMatchObject({ preferences: { defaultId: 'first' } })
  expect(await save('third')).toMatchObject({ preferences: { defaultId: 'third' } })
})

// Weights are sent in kilograms whatever the unit; only the message changes. The limits of 20 and
// 500 kg are about 44.1 and 1,102.3 lb, and are worded as 45 and 1,102, rounded inwards.
it.each([
  ['kg', 'birth_date', '2999-01-01', 'Enter a date of birth between 1900 and today.'],
  ['kg', 'birth_date', '1899-12-31', 'Enter a date of birth between 1900 and today.'],
  ['kg', 'height', 1.7, 'Enter a value from 50 to 280 cm.'],
  ['kg', 'baseline_weight', 6500, 'Enter a value from 20 to 500 kg.'],
  ['lb', 'baseline_weight', 6.5, 'Enter a value from 45 to 1,102 lb.'],
  ['kg', 'resting_energy_expenditure', 1.4, 'Enter a value from 300 to 6,000 kcal per day.'],
])('with weights in %s, refuses a %s of %s and the facts sent with it', async (weightUnit, factCode, value, error) => {
  const jonas = await running.signIn('jonas')
  await running.call('locale.php', { locale: 'en' }, jonas)
  await running.call('measurement-preferences.php', { preferences: { weightUnit } }, jonas)
  // The valid name goes first, so it has been written by the time the second fact is refused. Its
  // absence below shows that the request is undone as a whole.
  const facts = [
    { factCode: 'assistant_name', value: 'Ada' },
    { factCode, value },
  ]
  expect(await running.call('profile-facts.php', { requestId: randomUUID(), facts }, jonas)).toMatchObject({
    status: 422,
    body: { error },
  })
  const workspace = running.service.workspace(running.service.accounts.idOf('jonas') ?? 0)
  expect(JSON.stringify(workspaceProfile(workspace).sections)).not.toContain('Ada')
})

it('introduces nobody to what they have done already, nor to a programme that they have left', () => {
  const workspace = running.service.workspace(running.service.accounts.idOf('nora') ?? 0)
  const done = () => readTutorials(workspace).tutorials.map(({ id, status }) => `${id} ${status}`)
  expect(done()).toEqual([])
  saveTutorial(workspace, { id: 'meal', step: 1, status: 'started' })
  saveTutorial(workspace, { id: 'program', step: 1, status: 'started' })
  // Enrolling and leaving again is enough: the programme's tutorial then reads as completed
  // although it was saved as started, while the one for meals keeps its status.
  enroll(workspace, { programCode: 'running_event', phaseCode: 'base' })
  enroll(workspace, { programCode: null, phaseCode: null })
  expect(done()).toEqual(['meal started', 'program completed'])
})
