import { randomUUID } from 'node:crypto'
import { afterAll, beforeAll, expect, it } from 'vitest'
import type { ExerciseEditDraft, SessionEditDraft } from '@/contract/reads/recordedEdits'
import type { MealItem } from '@/contract/records/nutritionLog'
import { CompanionRepository } from '@/core/client/companionRepository'
import { text } from '@/core/locale/textAccess'
import { mealEditFromForm, mealForm } from '@/features/nutrition/meals/editing/mealEdit'
import { exerciseEditDraft, exerciseEditFromDraft } from '@/features/recording/recorded/editing/exerciseEdit'
import { sessionEditFromForm, sessionForm, type SessionForm } from '@/features/recording/recorded/editing/sessionEdit'
import type { RecordedEditor } from '@/features/recording/recorded/recordedEditor'
import {
  createRecordedExerciseEditor,
  createRecordedMealEditor,
  createRecordedSessionEditor,
} from '@/features/recording/recorded/recordedEditors'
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

const wished = (before: Parts, { kind, name, amount }: Wish): Parts => {
  const { [name]: _, ...others } = before
  return kind === 'remove' ? others : { ...others, [name]: amount }
}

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
        if (!editor.state.open || editor.state.failed) {
          form = undefined
          await editor.open(recordId)
        }
        form = sessionForm(draft(), text, form)
      },
      shown: () => partsOf(draft()),
      async save({ kind, name, amount }) {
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
  const random = fixedRandom(String(seed))
  const { stored, window } = await make()
  const windows = [window(), window()] as const
  for (const each of windows) await each.open()
  running.fault = (file, method) =>
    method === 'POST' && file.endsWith('edit.php') && random() < 0.2
      ? { kind: random() < 0.5 ? 'lose-answer' : 'lose-request' }
      : undefined
  let refusals = 0
  for (let step = 0; step < 12; step++) {
    const own = windows[random() < 0.5 ? 0 : 1]
    const names = Object.keys(own.shown())
    const name = names[Math.floor(random() * names.length)] ?? ''
    const luck = random()
    const kind = names.length < 3 || luck < 0.3 ? 'add' : luck < 0.6 ? 'remove' : 'change'
    const wish: Wish = { kind, name: kind === 'add' ? `New ${step}` : name, amount: 100 + step }
    const before = await stored()
    const isSaved = await own.save(wish)
    if (!isSaved) refusals++
    expect(await stored()).toEqual(isSaved ? wished(before, wish) : before)
    // Saved or not, the person opens the form again to go on.
    await own.open()
    expect(own.shown()).toEqual(await stored())
  }
  expect(refusals).toBeGreaterThan(0)
})
