/*
 * Runs the app's own editors and forms against a test service, to check that two open forms for
 * the same data don't overwrite each other's changes. One signed-in client serves all tests, so
 * what they store gathers in one account. The first test lets two windows edit a meal or a session
 * at random while requests or answers get lost, and compares the stored record with the expected
 * one after each step. The second has two devices save the same list or settings and expects both
 * changes to be kept. The last covers changes to the same text, where the later one is refused.
 */
import { randomUUID } from 'node:crypto'
import { afterAll, beforeAll, expect, it } from 'vitest'
import type { ExerciseEditDraft, SessionEditDraft } from '@/contract/reads/recordedEdits'
import { type HangboardBoardId, hangboardBoards } from '@/contract/hangboard/boards'
import type { CycleCommand, CyclePreferences } from '@/contract/records/cycle'
import type { MealItem } from '@/contract/records/nutritionLog'
import type { ProfileFactCode } from '@/contract/records/profileFacts'
import { CompanionRepository } from '@/core/client/companionRepository'
import { text } from '@/core/locale/textAccess'
import { ProfileFactEditor } from '@/features/connections/profile/profileFactEditor'
import { settingsChange } from '@/features/health/cycle/cycleDrafts'
import { mealEditFromForm, mealForm } from '@/features/nutrition/meals/editing/mealEdit'
import { exerciseEditDraft, exerciseEditFromDraft } from '@/features/recording/recorded/editing/exerciseEdit'
import { sessionEditFromForm, sessionForm, type SessionForm } from '@/features/recording/recorded/editing/sessionEdit'
import type { RecordedEditor } from '@/features/recording/recorded/recordedEditor'
import {
  createRecordedExerciseEditor,
  createRecordedMealEditor,
  createRecordedSessionEditor,
} from '@/features/recording/recorded/recordedEditors'
import { NotificationPreferencesForm } from '@/features/today/notifications/notificationPreferencesForm'
import { loadLocaleMessages } from '@/core/locale/localisation'
import { TestService } from '@tests/support/testService'
import { fixedRandom } from '../../service/demo/fixedRandom'

let running: TestService
let client: CompanionRepository
beforeAll(async () => {
  await loadLocaleMessages('en')
  running = await TestService.start()
  const token = await running.signIn('nora')
  client = new CompanionRepository({ apiBase: `${running.address}/api`, token: async () => token })
})
afterAll(() => running.close())

/** What is in the record, by name: the foods of a meal with their grams, the sets of an exercise with their weights. */
type Parts = Readonly<Record<string, number>>
type Wish = { readonly kind: 'change' | 'remove' | 'add'; readonly name: string; readonly amount: number }

/**
 * The whole record expected after a save that succeeded. Removing drops the one name; changing and
 * adding both set it, so `{ Oats: 50, Milk: 200 }` with Milk changed to 103 becomes `{ Oats: 50,
 * Milk: 103 }`, and the rest has to be as before.
 */
const wished = (before: Parts, { kind, name, amount }: Wish): Parts => {
  const { [name]: _, ...others } = before
  return kind === 'remove' ? others : { ...others, [name]: amount }
}

/**
 * Hides the differences between the three editors, so that one test can drive them all. `open`
 * comes first, since `shown` and `save` need a loaded draft.
 */
interface Window {
  /** Opens the edit form on the record as it is now. */
  open(): Promise<void>
  /** What its open form shows. */
  shown(): Parts
  /** Does to the form what the person wants, and presses Save. True when the app says that it is saved. */
  save(wish: Wish): Promise<boolean>
}

const undo = (activityId: number | string) =>
  client.removeRecord({ target: { kind: 'activity', activityId: String(activityId) }, preview: false })

/**
 * Repeats the same edit until its outcome is known, then tells whether it was accepted. After a
 * lost answer the service may already have stored the edit, so the repeat must count as the same
 * one. False means refused, and the caller then expects an unchanged record.
 */
async function saved<Draft extends { recordId: number; version?: string }, Edit, Details extends unknown[]>(
  editor: RecordedEditor<Draft, Edit, Details>,
  edit: Edit,
): Promise<boolean> {
  await editor.save(edit)
  // The answer was lost: the form holds still, and the person presses Save again.
  while (editor.state.unconfirmed) await editor.save(edit)
  return !editor.state.failed
}

async function mealWithFoods() {
  const item = (name: string, quantity: number): MealItem => ({
    food: { provider: 'open_food_facts', foodId: '4006381333931' },
    name,
    quantity,
    unit: 'g',
    nutrients: [],
  })
  const { recordId } = await client.recordMeal({
    requestId: randomUUID(),
    occurredAt: { date: '2024-03-05', time: '08:00' },
    title: 'Breakfast',
    notes: '',
    items: [item('Oats', 50), item('Milk', 200), item('Jam', 20)],
  })
  const stored = async (): Promise<Parts> =>
    Object.fromEntries((await client.loadMealEdit(recordId)).components.map(({ name, quantity }) => [name, quantity]))

  function window(): Window {
    const editor = createRecordedMealEditor({
      load: (id) => client.loadMealEdit(id),
      save: (command) => client.saveMealEdit(command),
      undo,
    })
    const draft = () => editor.state.draft ?? expect.fail('The form is not open.')
    return {
      open: () => editor.open(recordId),
      shown: () => Object.fromEntries(draft().components.map(({ name, quantity }) => [name, quantity])),
      save({ kind, name, amount }) {
        // An added food is sent without the amounts in the form. The other wishes go through the
        // form, where deleting an index from `amounts` is how a food is removed.
        if (kind === 'add') return saved(editor, { addedItems: [item(name, amount)] })
        const form = mealForm(draft())
        const index = draft().components.find((food) => food.name === name)?.index ?? -1
        if (kind === 'remove') form.amounts.delete(index)
        else form.amounts.set(index, String(amount))
        return saved(editor, mealEditFromForm(draft(), form))
      },
    }
  }
  return { stored, window }
}

const set = (label: string, weight: number) => ({
  label,
  values: [
    { fieldCode: 'weight', value: weight },
    { fieldCode: 'repetitions', value: 5 },
  ],
})

async function sessionWithSets() {
  const { recordId } = await client.recordExercise({
    requestId: randomUUID(),
    occurredAt: { date: '2024-03-05', time: '18:00' },
    exerciseCode: 'back_squat',
    values: [],
    entries: [set('First', 60), set('Second', 70), set('Third', 80)],
  })
  const instanceId = (await client.loadSessionEdit(recordId)).exercises[0]?.instanceId ?? 0
  // Rows without an entry don't stand for a set, so they are left out. The weight is found by its
  // field code, and a missing one would become NaN.
  const partsOf = ({ rows }: Awaited<ReturnType<typeof client.loadExerciseEdit>>): Parts =>
    Object.fromEntries(
      rows
        .filter(({ entry }) => entry !== null)
        .map(({ label, fields }) => [label, Number(fields.find(({ fieldCode }) => fieldCode === 'weight')?.value)]),
    )

  function window(): Window {
    const editor = createRecordedExerciseEditor({
      load: (id, instance) => client.loadExerciseEdit(id, instance),
      save: (command) => client.saveExerciseEdit(command),
      undo,
    })
    const draft = () => editor.state.draft ?? expect.fail('The form is not open.')
    return {
      open: () => editor.open(recordId, instanceId),
      shown: () => partsOf(draft()),
      save({ kind, name, amount }) {
        const form = exerciseEditDraft(draft(), text)
        const place = form.entries.findIndex(({ label }) => label === name)
        const values = { weight: String(amount), repetitions: '5' }
        if (kind === 'add') form.entries.push({ id: -1, values, prominentFieldCodes: [], notes: '', label: name })
        else if (kind === 'remove') form.entries.splice(place, 1)
        else Object.assign(form.entries[place]?.values ?? {}, values)
        return saved(editor, exerciseEditFromDraft(draft(), form))
      },
    }
  }
  return { stored: async () => partsOf(await client.loadExerciseEdit(recordId, instanceId)), window }
}

/** The form stays open while exercises are added to the session under it. */
async function sessionWithExercises() {
  // Each exercise is the same squat with a single unlabelled set, so the description serves as its
  // name in `Parts`.
  const squats = (description: string, weight: number) => ({
    exerciseCode: 'back_squat',
    description,
    values: [],
    entries: [set('', weight)],
  })
  const occurredAt = { date: '2024-03-05', time: '18:00' }
  const additionalExercises = [squats('Second', 70), squats('Third', 80)]
  const first = { ...squats('First', 60), additionalExercises }
  const { recordId } = await client.recordExercise({ requestId: randomUUID(), occurredAt, ...first })
  const weightOf = ({ rows }: ExerciseEditDraft) =>
    Number(rows[1]?.fields.find(({ fieldCode }) => fieldCode === 'weight')?.value)
  const partsOf = ({ exercises }: SessionEditDraft): Parts =>
    Object.fromEntries(exercises.map((exercise) => [exercise.description ?? '', weightOf(exercise)]))

  function window(): Window {
    const editor = createRecordedSessionEditor({
      load: (id) => client.loadSessionEdit(id),
      save: (command) => client.saveSessionEdit(command),
      undo,
    })
    const draft = () => editor.state.draft ?? expect.fail('The form is not open.')
    let form: SessionForm | undefined
    return {
      async open() {
        // Loads anew only when the editor is closed or its last save failed, and then drops what
        // was typed. Otherwise the previous `form` is handed on together with the current draft,
        // so the open form carries on with exercises added meanwhile.
        if (!editor.state.open || editor.state.failed) {
          form = undefined
          await editor.open(recordId)
        }
        form = sessionForm(draft(), text, form)
      },
      shown: () => partsOf(draft()),
      async save({ kind, name, amount }) {
        // Adding doesn't go through the form: the `recordId` puts the new exercise into the
        // existing session, and `relocate` lets the editor follow. The form itself is renewed by
        // the next `open`.
        if (kind === 'add') {
          await client.recordExercise({ requestId: randomUUID(), occurredAt, recordId, ...squats(name, amount) })
          await editor.relocate(recordId)
          return true
        }
        const typed = form ?? expect.fail('The form is not open.')
        const instanceId = draft().exercises.find(({ description }) => description === name)?.instanceId ?? 0
        if (kind === 'remove') typed.removed.push(instanceId)
        else Object.assign(typed.drafts[instanceId]?.entries[0]?.values ?? {}, { weight: String(amount) })
        return saved(editor, sessionEditFromForm(draft(), typed))
      },
    }
  }
  return { stored: async () => partsOf(await client.loadSessionEdit(recordId)), window }
}

it.each(
  [mealWithFoods, sessionWithSets, sessionWithExercises].flatMap((make) =>
    Array.from({ length: 10 }, (_, seed) => [make.name, seed, make] as const),
  ),
)('two windows change nothing but what the person wants (%s, seed %i)', async (_, seed, make) => {
  // A seed gives the same sequence of draws each time. The faults below draw from it as well, so
  // one request more or less shifts the later steps.
  const random = fixedRandom(String(seed))
  const { stored, window } = await make()
  const windows = [window(), window()] as const
  for (const each of windows) await each.open()
  // Set only after both windows are open. About one in five saves is hit, and half of those lose
  // the answer, half the request: about 10% each. Other methods and files are spared.
  running.fault = (file, method) =>
    method === 'POST' && file.endsWith('edit.php') && random() < 0.2
      ? { kind: random() < 0.5 ? 'lose-answer' : 'lose-request' }
      : undefined
  let refusals = 0
  for (let step = 0; step < 12; step++) {
    // Only the chosen window opens its form again at the end of a step, so the other may hold a
    // stale one when its turn comes. That is where refusals come from.
    const own = windows[random() < 0.5 ? 0 : 1]
    const names = Object.keys(own.shown())
    const name = names[Math.floor(random() * names.length)] ?? ''
    const luck = random()
    // With fewer than three names it always adds; from three on, 30% add, 30% remove and 40%
    // change. A luck of 0.5 thus adds to a form with two parts but removes from one with three, so
    // there is a real name to remove or change.
    const kind = names.length < 3 || luck < 0.3 ? 'add' : luck < 0.6 ? 'remove' : 'change'
    // Names and amounts carry the step, such as `New 4` with 104. No record starts with an amount
    // from 100 to 111, so a change that got lost can't look like one that was made.
    const wish: Wish = { kind, name: kind === 'add' ? `New ${step}` : name, amount: 100 + step }
    const before = await stored()
    const isSaved = await own.save(wish)
    if (!isSaved) refusals++
    // A refusal must leave no trace, and a success must contain the wish and nothing else, even
    // where the other window has saved in between.
    expect(await stored()).toEqual(isSaved ? wished(before, wish) : before)
    // Saved or not, the person opens the form again to go on.
    await own.open()
    expect(own.shown()).toEqual(await stored())
  }
  // Without a refusal the seed would not have brought the windows into conflict, and the checks
  // above would prove little.
  expect(refusals).toBeGreaterThan(0)
})

/** A form that saves a whole record or list, opened on two devices; the first one saves while the second is offline. */
interface SharedForm {
  readonly name: string
  /** Makes what both are given. */
  begin(): Promise<unknown>
  /** Opens the form, and answers how it is saved with a change. */
  open(): Promise<(change: never) => Promise<unknown>>
  readonly first: unknown
  readonly second: unknown
  stored(): Promise<unknown>
  readonly both: unknown
}
/**
 * Returns the form unchanged and exists for its types: `Change` ties `first` and `second` to what
 * `open` takes, before `SharedForm` widens them to unknown.
 */
const sharedForm = <Change>(
  form: Omit<SharedForm, 'open' | 'first' | 'second'> & {
    open(): Promise<(change: Change) => Promise<unknown>>
    first: Change
    second: Change
  },
): SharedForm => form

const profileForm = (code: ProfileFactCode) => {
  const read = async () => {
    const { workspace } = await client.loadBootstrap()
    const profile = workspace?.profile ?? expect.fail('There is no profile.')
    const facts = profile.sections.flatMap((section) => section.facts)
    const value = facts.find((fact) => fact.code === code)?.input ?? null
    const definition = profile.editable.find((each) => each.code === code) ?? expect.fail(`${code} can't be edited.`)
    return { definition, value }
  }
  // The value is read once, here, and the later save works from it. A form opened early thus still
  // holds the state from before the other device's save.
  async function open() {
    const { definition, value } = await read()
    const measurements = () => ({ weightUnit: 'kg' }) as const
    const editor = new ProfileFactEditor({ save: (update) => client.saveProfileFacts(update), measurements })
    editor.start([definition], () => value)
    return async (draft: string | string[]) => {
      Object.assign(editor.state.fields[0] ?? {}, { draft })
      // Gives the editor's result if it is truthy and the refusal text otherwise, so a test can
      // look at why a save was turned down.
      return (await editor.save()) || editor.state.refusal
    }
  }
  const save = async (draft: string | string[]) => (await open())(draft)
  return { open, save, stored: async () => (await read()).value }
}

const listForm = (code: ProfileFactCode): SharedForm => {
  const form = profileForm(code)
  return sharedForm({
    ...form,
    name: code,
    // Starts from Kiwi and Milk. The first device adds Nuts; the second drops Kiwi and adds Sesame
    // without knowing of the Nuts. The result is the second list, Milk and Sesame, with Nuts at
    // its end. Kiwi stays gone although the first device's list still had it.
    begin: () => form.save(['Kiwi', 'Milk']),
    first: ['Kiwi', 'Milk', 'Nuts'],
    second: ['Milk', 'Sesame'],
    both: ['Milk', 'Sesame', 'Nuts'],
  })
}

async function projectOf(label: string) {
  const { projects } = await client.loadExerciseEvidence('bouldering')
  const project = projects.find((each) => each.label === label)
  if (!project) throw new Error('The project is gone.')
  const { projectId, notes, identityValues } = project
  const grade = identityValues[0]?.value ?? null
  return { projectId, label, notes, grade, location: null, section: null, externalUrl: null }
}
async function openProject(label: string) {
  // `replaces` keeps the project as it was when the form was opened and is sent next to the full
  // new state. The second device sends the notes `Steep` with grade 9; as `replaces` says `Steep`
  // too, the notes count as untouched and `Heel first` survives.
  const { projectId, ...replaces } = await projectOf(label)
  return (change: Partial<typeof replaces>) =>
    client.changeExerciseProject({ action: 'update', projectId, ...replaces, ...change, replaces })
}
const createProject = (label: string) =>
  client.changeExerciseProject({
    action: 'create',
    exerciseCode: 'bouldering',
    label,
    notes: 'Steep',
    grade: 8,
    location: null,
    section: null,
    externalUrl: null,
  })

const cycleForm = {
  open: async () => {
    const { preferences } = (await client.loadCycle()) ?? expect.fail('There is no cycle.')
    return (change: Partial<CyclePreferences>) => {
      const { kind, data } = settingsChange({ ...preferences, ...change }, preferences)
      return client.saveCycle({ kind, data: { ...data, requestId: randomUUID() } } as CycleCommand)
    }
  },
  stored: async () => (await client.loadCycle())?.preferences,
}

const assistantNamed = (id: string) => ({
  id,
  provider: 'custom' as const,
  name: id,
  template: 'https://chat.example/?q={prompt}',
  projectUrl: '',
})

it.each<SharedForm>([
  listForm('allergies'),
  listForm('food_dislikes'),
  listForm('movement_limitations'),
  sharedForm({
    name: 'a climbing project',
    begin: () => createProject('Roof'),
    open: () => openProject('Roof'),
    first: { notes: 'Heel first' },
    second: { grade: 9 },
    stored: () => projectOf('Roof'),
    both: expect.objectContaining({ notes: 'Heel first', grade: 9 }),
  }),
  sharedForm({
    name: 'the notification switches',
    begin: async () => undefined,
    async open() {
      const { notificationPreferences } = await client.loadBootstrap()
      const form = new NotificationPreferencesForm(notificationPreferences, async (...change) =>
        Boolean(await client.saveNotificationPreferences(...change)),
      )
      return async (change: object) => {
        // No save is called here: assigning to the form's fields sets it off, and the poll waits
        // until `saving` is false, so the next device doesn't save too early.
        Object.assign(form.form, change)
        await expect.poll(() => form.saving).toBe(false)
      }
    },
    first: { food: false },
    second: { movement: false },
    stored: async () => (await client.loadBootstrap()).notificationPreferences,
    both: expect.objectContaining({ food: false, movement: false, care: true }),
  }),
  sharedForm({
    ...cycleForm,
    name: 'the cycle settings',
    begin: () => profileForm('sex_at_birth').save('female'),
    first: { reminders: true, answeredGaps: [{ startedOn: '2025-01-01', isCycle: true }] },
    second: { fertileWindow: true, answeredGaps: [{ startedOn: '2025-06-01', isCycle: false }] },
    both: expect.objectContaining({
      reminders: true,
      fertileWindow: true,
      answeredGaps: [
        { startedOn: '2025-06-01', isCycle: false },
        { startedOn: '2025-01-01', isCycle: true },
      ],
    }),
  }),
  sharedForm({
    name: 'the hangboards',
    begin: () => client.saveHangboardPreferences({ boards: ['grindstone'] }),
    async open() {
      const { boards } = (await client.loadHangboarding()).preferences
      // The list goes out with the one it replaces. The first device puts a board after
      // `grindstone`, the second puts one before it, and the stored order keeps both places.
      return (change: HangboardBoardId[]) => client.saveHangboardPreferences({ boards: change, replaces: boards })
    },
    first: ['grindstone', hangboardBoards[3]?.id ?? 'grindstone'],
    second: [hangboardBoards[4]?.id ?? 'grindstone', 'grindstone'],
    stored: async () => (await client.loadHangboarding()).preferences.boards,
    both: [hangboardBoards[4]?.id, 'grindstone', hangboardBoards[3]?.id],
  }),
  sharedForm({
    name: 'the assistants',
    begin: () =>
      client.saveAssistantPreferences({
        preferences: { defaultId: 'own', assistants: [assistantNamed('own')] },
        onlyIfAbsent: false,
      }),
    async open() {
      const replaces = await client.loadAssistantPreferences()
      if (!replaces) throw new Error('There are no assistants.')
      // Each device appends one assistant to the list it loaded, which held only `own`. The stored
      // order follows the later save: `own`, `second`, and then `first`, which that save didn't
      // know.
      return (id: string) => {
        const preferences = { ...replaces, assistants: [...replaces.assistants, assistantNamed(id)] }
        return client.saveAssistantPreferences({ preferences, onlyIfAbsent: false, replaces })
      }
    },
    first: 'first',
    second: 'second',
    stored: async () => (await client.loadAssistantPreferences())?.assistants.map(({ id }) => id),
    both: ['own', 'second', 'first'],
  }),
])('keeps what another device has saved since the form was opened: $name', async (form) => {
  await form.begin()
  // Both forms are opened before either is saved, so the second save starts from the state before
  // the first. Opened later, it would have nothing to reconcile.
  const [saveFirst, saveSecond] = [await form.open(), await form.open()]
  await saveFirst(form.first as never)
  await saveSecond(form.second as never)
  expect(await form.stored()).toEqual(form.both)
})

it('refuses a text that another device has changed since, unless an older app doesn’t say what it replaces', async () => {
  const notes = profileForm('assistant_context_notes')
  await notes.save('Runs')
  // Opened while the text is `Runs`, so by the time it saves, the text it started from is no
  // longer the stored one.
  const offline = await notes.open()
  await notes.save('Runs and climbs')
  expect(await offline('Runs and swims')).toContain('changed in the meantime')
  expect(await notes.stored()).toBe('Runs and climbs')
  // Sent without saying what it replaces, and so accepted over the newer text.
  const facts = [{ factCode: 'assistant_context_notes' as const, value: 'From an older app' }]
  await client.saveProfileFacts({ requestId: randomUUID(), facts })
  expect(await notes.stored()).toBe('From an older app')

  await createProject('Arete')
  // Unlike in the table above, both change the same field. Two different notes can't both be kept,
  // so the second is refused and the first stays.
  const [first, second] = [await openProject('Arete'), await openProject('Arete')]
  await first({ notes: 'Heel first' })
  await expect(second({ notes: 'Toe first' })).rejects.toThrow('changed in the meantime')
  expect(await projectOf('Arete')).toMatchObject({ notes: 'Heel first' })
})
