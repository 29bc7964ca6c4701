/*
 * Exercises the profile fact editor and the helpers that work out what a profile still lacks. The
 * editor tests share one mocked save and one weight unit, both reset before each test. A test sets
 * the unit, starts an editor on a single fact, types into its draft and then inspects the updates
 * that reached the mock. The last test feeds hand-built profiles to the completion helpers and
 * needs no editor.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest'
import type { ProfileFactsUpdate, WorkspaceProfile } from '@/contract/records/profileFacts'
import { addableProfileFacts, profileCompletionNeeds } from './profileCompletion'
import { type ProfileFactDefinition, ProfileFactEditor } from './profileFactEditor'

const definition = (change: Partial<ProfileFactDefinition>): ProfileFactDefinition => ({
  code: 'height',
  section: 'personal',
  label: 'Height',
  valueType: 'number',
  unit: 'cm',
  ...change,
})
const weight = definition({ code: 'baseline_weight', unit: 'kg' })
const allergies = definition({ code: 'allergies', valueType: 'text_list', unit: null })

const save = vi.fn(async (_update: ProfileFactsUpdate) => {})
let weightUnit: 'kg' | 'lb'
/**
 * The weight unit must be set before this call, because start turns the recorded value into a
 * draft at once. The recorded value stays fixed here, so a test that needs it to change builds its
 * own editor.
 */
const editorOf = (fact: ProfileFactDefinition, value: number | string | string[] | null) => {
  const editor = new ProfileFactEditor({ save, measurements: () => ({ weightUnit }) })
  editor.start([fact], () => value)
  const [field] = editor.state.fields
  if (!field) throw new Error('No field')
  return { editor, field }
}
const sent = () => save.mock.calls.map(([update]) => update)

beforeEach(() => {
  // Also drops a queued rejection, which could otherwise fail the save of a later test.
  save.mockReset()
  weightUnit = 'kg'
})

describe('editing a fact', () => {
  it('shows and takes weights in the person’s unit without changing what was not touched', async () => {
    weightUnit = 'lb'
    const { editor, field } = editorOf(weight, 80)
    // 80 kg is about 176.37 lb, shown with one decimal. Typed with a comma it reads as the same
    // number, so there is nothing to save, although 176.4 lb is not exactly 80 kg.
    expect(field.draft).toBe('176.4')
    field.draft = '176,4'
    expect(await editor.save()).toBe(false)
    field.draft = '180'
    expect(await editor.save()).toBe(true)
    expect(sent()).toEqual([
      { requestId: expect.any(String), facts: [{ factCode: weight.code, value: 81.6466266, replaces: 80 }] },
    ])
  })

  // A comma counts as a decimal sign, so '6,500' means 6.5 kg and '1,7' means 1.7 cm. These drafts
  // can all be read as values and fail on plausibility alone.
  it.each([
    [definition({}), '1,7'],
    [weight, '6500'],
    [weight, '6,500'],
    [definition({ code: 'birth_date', valueType: 'date', unit: null }), '2999-01-01'],
    [definition({ code: 'birth_date', valueType: 'date', unit: null }), '19900-01-01'],
  ])('does not send what no person has: %j of %s', async (fact, draft) => {
    const { editor, field } = editorOf(fact, null)
    field.draft = draft
    expect(await editor.save()).toBe(false)
    expect(editor.isImplausible(field)).toBe(true)
    expect(sent()).toEqual([])
  })

  // Only the first comma becomes a point: '1,7,5' turns into '1.7,5', which is not a number.
  it.each(['0', '-5', 'tall', '1,7,5'])('does not save %s as a number', async (draft) => {
    const { editor, field } = editorOf(weight, null)
    field.draft = draft
    expect([editor.canSave, await editor.save(), editor.state.errorCode]).toEqual([false, false, 'invalid'])
    expect(save).not.toHaveBeenCalled()
  })

  it('sends an emptied list, but no list that never was', async () => {
    const { editor, field } = editorOf(allergies, ['nuts'])
    // An empty list is a value of its own where one was recorded. With nothing recorded it reads
    // as null and counts as no change.
    field.draft = []
    expect(await editor.save()).toBe(true)
    expect(sent()[0]?.facts).toEqual([{ factCode: 'allergies', value: [], replaces: ['nuts'] }])
    expect(await editorOf(allergies, null).editor.save()).toBe(false)
  })

  it('removes a fact on purpose only', async () => {
    const { editor, field } = editorOf(weight, 80)
    // An emptied field is left out of the changes, so the deletion has to come from remove, which
    // sends null.
    field.draft = ''
    expect(editor.canSave).toBe(false)
    await editor.remove(field)
    expect(sent()[0]?.facts).toEqual([{ factCode: weight.code, value: null, replaces: 80 }])
  })

  it('takes what it has saved itself for no change from elsewhere, though the answer was lost', async () => {
    let recorded = ['nuts']
    const editor = new ProfileFactEditor({ save, measurements: () => ({ weightUnit }) })
    editor.start([allergies], () => recorded)
    const [field = expect.fail('No field')] = editor.state.fields
    save.mockRejectedValueOnce(new Error('offline'))
    field.draft = ['nuts', 'milk']
    await editor.save()
    // The first save failed without an answer but did arrive. The second must therefore name the
    // new list as the one it replaces, not the list from the start of the editing.
    recorded = ['nuts', 'milk']
    field.draft = ['nuts', 'sesame']
    await editor.save()
    expect(sent().map(({ facts }) => facts[0]?.replaces)).toEqual([['nuts'], ['nuts', 'milk']])
  })

  it('retries the same change under the same id, and another one under a new id', async () => {
    const { editor, field } = editorOf(weight, null)
    save.mockRejectedValueOnce(new Error('offline'))
    field.draft = '80'
    expect(await editor.save()).toBe(false)
    expect(editor.state).toMatchObject({ errorCode: 'save', saving: false })
    save.mockRejectedValueOnce(new Error('offline'))
    await editor.save()
    field.draft = '81'
    await editor.save()
    const [first, second, third] = sent().map(({ requestId }) => requestId)
    // The id depends on the fact code and the value: 80 sent twice keeps its id, 81 gets another.
    expect(second).toBe(first)
    expect(third).not.toBe(first)
  })
})

it('asks for the basics that are missing, and offers only facts that can apply', () => {
  const fact = (code: string, input: string | number) => ({
    id: code,
    code,
    label: code,
    value: String(input),
    range: null,
    input,
    effectiveFrom: '2026-01-01',
    source: null,
  })
  const dueDate = definition({ code: 'due_date', valueType: 'date', unit: null })
  const profileOf = (...facts: ReturnType<typeof fact>[]): WorkspaceProfile => ({
    sections: [{ code: 'personal', label: 'About you', facts }],
    targets: [],
    conditions: [],
    regimen: [],
    tailoring: null,
    history: [],
    editable: [definition({}), weight, dueDate],
  })
  const codes = (definitions: ProfileFactDefinition[]) => definitions.map(({ code }) => code)

  const tall = profileOf(fact('height', 170))
  expect(profileCompletionNeeds(tall, null).needs).toEqual(['age', 'sex', 'weight'])
  // Age and sex are needed too, but this profile has no editable definition for them, so weight
  // alone can be asked for.
  expect(codes(profileCompletionNeeds(tall, null).definitions)).toEqual(['baseline_weight'])
  expect(profileCompletionNeeds(tall, ['height']).definitions).toEqual([])
  expect(codes(addableProfileFacts(profileOf(fact('sex_at_birth', 'male'))))).not.toContain('due_date')
  expect(codes(addableProfileFacts(profileOf(fact('sex_at_birth', 'female'))))).toContain('due_date')
})
