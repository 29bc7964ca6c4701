// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest'
import { shallowReactive } from 'vue'
import { CompanionNavigationController } from './companionNavigationController'
import { notificationElementId } from './elementIds'
import { createTestRouter } from '@tests/support/testRouter'

/**
 * Taken from the constructor because the controller's store type is not exported; a change there
 * shows up here as a type error.
 */
type Store = ConstructorParameters<typeof CompanionNavigationController>[1]
/**
 * The controller's item type carries no id, but the lookup by id in this test needs one.
 */
type Item = NonNullable<ReturnType<Store['item']>> & { id: string }

const meal: Item = { id: 'meal', planId: 'week', kind: 'meal', status: 'pending', recipeId: 'soup' }
/**
 * Puts all given exercises into one block. They share the planned id 31, which reappears in the
 * guide's address below.
 */
const workout = (...exerciseCodes: string[]) => ({
  blocks: [{ exercises: exerciseCodes.map((exerciseCode) => ({ exerciseCode, plannedExerciseInstanceId: '31' })) }],
})
const training: Item = {
  id: 'training',
  planId: 'week',
  kind: 'training',
  status: 'pending',
  workout: workout('squat'),
}
/**
 * Its only exercise belongs to a category of the mindfulness domain in the snapshot below, unlike
 * the squat of the plain training.
 */
const breathing: Item = { ...training, id: 'breathing', workout: workout('box_breathing') }

beforeEach(() => {
  document.body.innerHTML = ''
  // Revealing an entry ends in a scroll, and the mock lets that call pass without a real layout.
  Element.prototype.scrollIntoView = vi.fn<() => void>()
})

function open(known = [meal, training, breathing]) {
  // Copied so that a test can add an item later without changing the list it passed in. The
  // lookups read this array on each call and so find the late item.
  const items = [...known]
  const state = shallowReactive<Store['state']>({
    ready: true,
    bootstrap: {
      plans: [{ id: 'week', type: 'meal' }],
      shopping: null,
      exercises: [{ code: 'box_breathing', categoryCode: 'breathing' }],
      exerciseCategories: [{ code: 'breathing', domain: 'mindfulness' }],
    },
  })
  const day = { date: '2026-03-02', label: 'Monday', itemIds: [] }
  const resume = vi.fn<() => Promise<void>>(async () => {})
  const showNotice = vi.fn<(text: string) => void>()
  const item = (id: string) => items.find((each) => each.id === id) ?? null
  const store: Store = {
    state,
    days: [day],
    item,
    // Every known item falls on the one day; an unknown id gives null, which the controller treats
    // as a missing plan step.
    dayForItem: (id: string) => (item(id) ? day : null),
    itemsForDay: () => items,
    showNotice,
    resume,
    messages: { showError: () => () => undefined },
  }
  const router = createTestRouter()
  const navigation = new CompanionNavigationController(router, store)
  navigation.install()
  return { router, navigation, items, resume, showNotice, path: () => router.currentRoute.value.fullPath }
}

test('a plan item opens its workout, or its day in the plan', async () => {
  const { navigation, path, showNotice } = open()
  // The training has a workout, so it opens there and its day is not looked up. The meal below has
  // none and gets its day, its plan's type as category, and the recipe that was asked for.
  await navigation.navigate({ kind: 'plan-item', planItemId: 'training' })
  expect(path()).toBe('/plan-items/training/workout')
  await navigation.openRecipeForPlanItem('meal')
  expect(path()).toBe('/plans?day=2026-03-02&category=meal&item=meal&recipe=soup')
  await navigation.openPlanItem('deleted')
  expect(path()).toBe('/plans')
  expect(showNotice).toHaveBeenCalledWith('mobile.feedback.missingPlanStep', 'info')
})

test('starting a plan item opens the guide of its only exercise', async () => {
  const { navigation, path } = open()
  // The item is pending and holds a single guided exercise, so its guide opens instead of the
  // workout page.
  await navigation.startPlanItem('breathing')
  expect(path()).toBe('/mindfulness/practices/box_breathing?planned=31&start=1')
})

test('a linked item that is not here yet is opened after the change check', async () => {
  const { navigation, path, items, resume } = open([])
  // The change check is held open by hand, which makes the time of waiting observable.
  let answer = () => {}
  resume.mockReturnValue(new Promise((resolve) => (answer = resolve)))
  const opened = navigation.navigate({ kind: 'workspace', route: '/plans?item=meal' })
  // Polled, because the wait is counted only after the first navigation to the bare plan page has
  // finished.
  await expect.poll(() => navigation.awaitingEntry.value).toBe(true)
  expect(path()).toBe('/plans')
  // The item has to arrive before the check is answered, since the second attempt looks it up
  // right after.
  items.push(meal)
  answer()
  await opened
  expect(navigation.awaitingEntry.value).toBe(false)
  expect(path()).toContain('item=meal')
})

test('a person who has moved on is not taken to the linked item', async () => {
  const { router, navigation, path, resume } = open([])
  let fail = () => {}
  resume.mockReturnValue(new Promise((_resolve, reject) => (fail = () => reject(new Error('offline')))))
  const opened = navigation.navigate({ kind: 'workspace', route: '/plans?item=meal' })
  await expect.poll(() => navigation.awaitingEntry.value).toBe(true)
  // The address now differs from the one noted when the wait began, so the second attempt is
  // dropped. The failed check itself must not make navigate reject.
  await router.push('/more')
  fail()
  await opened
  expect(path()).toBe('/more')
})

test('a workspace link brings its entry into view and opens what hides it', async () => {
  const { navigation, path } = open()
  // The entry starts inside closed details, where it could not take the focus until they are
  // opened.
  document.body.innerHTML = '<details id="day"><summary>Monday</summary><div id="meal-5">Soup</div></details>'
  await navigation.navigate({ kind: 'workspace', route: '/nutrition?record=5' })
  expect(path()).toBe('/nutrition?meal=5')
  // Polled because the focus moves only after two animation frames, which navigate does not wait
  // for.
  await expect.poll(() => document.activeElement?.id).toBe('meal-5')
  expect(document.querySelector('details')?.open).toBe(true)
})

test('a notification is named after the hash, where a percent sign would not last', async () => {
  const { navigation, path } = open()
  // The slash is encoded as %2F, with a hyphen in place of the percent sign.
  expect(notificationElementId('a/b')).toBe('notification-a-2Fb')
  await navigation.navigate({ kind: 'notifications', notificationId: 'a/b', discuss: true })
  // The query keeps the id as it is; only the hash uses the encoded form.
  expect(path()).toBe('/notifications?discuss=a/b#notification-a-2Fb')
})

test('back from a practice leads to the practices, also when it was opened as an exercise', async () => {
  const { router, navigation, path } = open()
  // There is no practice page in the history, so the way back must come from the exercise's
  // category.
  await router.replace('/exercises/box_breathing')
  navigation.screens.back()
  await expect.poll(() => path()).toBe('/mindfulness/practices')
})
