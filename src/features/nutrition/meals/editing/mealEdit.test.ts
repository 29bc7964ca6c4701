/*
 * Checks what an edited meal form sends, when it may be saved, and how the portion lines in the
 * notes follow the edit. The cases start from one saved lunch, make one change to its form and
 * compare the outcome.
 */
import { expect, it } from 'vitest'
import type { MealEditDraft } from '@/contract/reads/recordedEdits'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { canSaveMeal, mealEditFromForm, mealForm, type MealForm } from './mealEdit'
import { withPortionNotes } from './portionNotes'

/**
 * A third cut to twelve digits, which differs from what '1/3' parses to. It shows whether an
 * untouched amount is kept as it was.
 */
const pizza = { index: 0, name: 'Pizza', quantity: 0.333333333333, unit: 'piece', provider: 'open_food_facts' } as const
const salad = { index: 1, name: 'Salad', quantity: 80, unit: 'g', provider: 'assistant_estimate' } as const
const saved: MealEditDraft = {
  recordId: 7,
  occurredAt: { date: '2026-03-05', time: '12:30' },
  title: 'Lunch',
  notes: '',
  components: [pizza, salad],
  trackedCodes: [],
}

// Each case has a name, a change, the edit expected and whether it can be saved. The last two
// differ on purpose: a quantity of 0 or an empty title does appear in the edit, and canSaveMeal is
// what stops it.
it.each<[string, (form: MealForm) => unknown, object, boolean]>([
  ['nothing for a third that was only shown', (form) => (form.title = 'Lunch '), {}, false],
  ['only the notes', (form) => (form.notes = 'Cold'), { notes: 'Cold' }, true],
  [
    'both parts of the moment',
    (form) => (form.time = '13:00'),
    { occurredAt: { date: '2026-03-05', time: '13:00' } },
    true,
  ],
  ['an amount with a comma', (form) => form.amounts.set(0, '1,5'), { products: [{ index: 0, quantity: 1.5 }] }, true],
  ['no amount of 0', (form) => form.amounts.set(0, '0'), { products: [{ index: 0, quantity: 0 }] }, false],
  ['the list without a removed food', (form) => form.amounts.delete(0), { products: [] }, true],
  ['no empty title', (form) => (form.title = ' '), { title: '' }, false],
])('sends %s', (_, change, edit, canSave) => {
  const form = mealForm(saved)
  // The salad is an estimate and not a database food, so it has no amount to edit.
  expect([...form.amounts]).toEqual([[0, '1/3']])
  change(form)
  expect([mealEditFromForm(saved, form), canSaveMeal(saved, form)]).toEqual([edit, canSave])
})

it('saves no meal without a food', () => {
  const single = { ...saved, components: [pizza] }
  const form = mealForm(single)
  // The edit is not empty here, as it holds an empty product list, but no food would be left in
  // the meal.
  form.amounts.clear()
  expect(canSaveMeal(single, form)).toBe(false)
  form.added.push({ id: 1, barcode: '96385074', product: null, amount: 50, unit: 'g' })
  expect(canSaveMeal(single, form)).toBe(true)
})

/**
 * Answers with the key less its prefix, so the expected lines depend on no translation.
 */
const text: TextFunction = (key) => key.replace('mealAssistant.units.', '')
const listed = 'Pizza — 1/3 pack (large)'
/**
 * Without a product the barcode stands in for the name in the notes.
 */
const bare = { id: 1, barcode: '96385074', product: null, amount: 50, unit: 'g' } as const

// Undefined means that the edit carries no notes, so the saved ones stand. '1/3 pack, too salty'
// has words after the portion and is left to the person. 'Cold' names no portion, so a new food
// adds no line either.
it.each<[string, string, (form: MealForm) => unknown, string | undefined]>([
  ['follows an amount', `${listed}\nCold`, (form) => form.amounts.set(0, '0,5'), 'Pizza — 1/2 package\nCold'],
  ['goes with its food', `${listed}\nCold`, (form) => form.amounts.delete(0), 'Cold'],
  ['is joined by that of a new food', listed, (form) => form.added.push(bare), `${listed}\n96385074 — 50 g`],
  ['stays when only the title changes', listed, (form) => (form.title = 'Dinner'), undefined],
  ['stays when the person wrote on', 'Pizza — 1/3 pack, too salty', (form) => form.amounts.set(0, '1'), undefined],
  ['is not begun in notes without any', 'Cold', (form) => form.added.push(bare), undefined],
])('a line of the notes that names a portion %s', (_, notes, change, expected) => {
  const meal = { ...saved, notes }
  const form = mealForm(meal)
  change(form)
  expect(withPortionNotes(mealEditFromForm(meal, form), meal, form.added, text).notes).toBe(expected)
})
