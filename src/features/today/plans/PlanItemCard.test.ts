// @vitest-environment happy-dom
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { shallowReactive } from 'vue'
import { createMemoryHistory, createRouter } from 'vue-router'
import { type CompanionSnapshot, parseCompanionSnapshot } from '@/contract/sync/snapshot'
import { snapshotFixture } from '@tests/support/snapshotFixture'
import { CompanionStoreKey, createCompanionStoreState } from '@/core/store/companionStoreKey'
import { measurementPreferences } from '@/foundation/formatting/measurementPreferencesStore'
import { mountWithApp } from '@tests/support/mountWithApp'
import PlanItemCard from './PlanItemCard.vue'
import WorkoutView from '../planDetails/WorkoutView.vue'

type Item = CompanionSnapshot['items'][number]

const snapshot = parseCompanionSnapshot(snapshotFixture())
const [training] = snapshot.items
if (!training) throw new Error('The fixture has an item.')
const { workout, ...withoutWorkout } = training
/**
 * The workout is taken out, so that the card has a plain meal whose actions are recorded under the
 * id 7.
 */
const meal: Item = { ...withoutWorkout, id: '7', kind: 'meal', title: 'Soup', recipeId: 'soup' }
const anHour = 3_600_000
/**
 * Times are relative to the real clock, because the card decides by the clock whether an item is
 * due.
 */
const at = (milliseconds: number) => new Date(Date.now() + milliseconds).toISOString()

/**
 * Collects the calls that reach the store, as an action and an id. Both variables are shared with
 * the fake store and reset before each test.
 */
let asked: string[]
let issue: 'synced' | 'conflict'
beforeEach(() => {
  asked = []
  issue = 'synced'
})

/**
 * Stands in for the store with just one item, which it returns whatever id is asked for. Actions
 * change nothing and only note that they were called.
 */
function provided(item: Item) {
  const ask = (name: string) => async (id: string) => void asked.push(`${name} ${id}`)
  const store = {
    state: Object.assign(createCompanionStoreState(), { bootstrap: { ...snapshot, items: [item] } }),
    trainingCompletion: shallowReactive<{ itemId: string | null }>({ itemId: null }),
    removals: { state: { busy: false } },
    item: () => item,
    recipe: () => snapshot.recipes[0],
    exercise: () => snapshot.exercises[0],
    // Read at the time of the call, so a test sets the issue before it mounts the card.
    confirmationState: () => issue,
    completePlanItem: ask('complete'),
    reopenPlanItem: ask('reopen'),
    skipPlanItem: ask('skip'),
    restorePlanItem: ask('restore'),
  }
  return { store, provide: { [CompanionStoreKey]: store, [measurementPreferences]: { preferences: {} } } }
}
/**
 * One route takes every path, so links in the mounted components resolve without the routes of the
 * application.
 */
const router = createRouter({
  history: createMemoryHistory(),
  routes: [{ path: '/:planItemId*', component: WorkoutView }],
})
const cardOf = (item: Item) => mountWithApp(PlanItemCard, { props: { item }, router, provide: provided(item).provide })

describe('the card of a plan item', () => {
  it('is ticked off once its time has come by the clock, also long after the last read', async () => {
    // A minute past its time the item can be ticked off; an hour ahead of it the button is not
    // there at all.
    const due = cardOf({ ...meal, scheduledAt: at(-60_000) })
    await due.get('button.mark').trigger('click')
    expect(asked).toEqual(['complete 7'])
    expect(
      cardOf({ ...meal, scheduledAt: at(anHour) })
        .find('button.mark')
        .exists(),
    ).toBe(false)
  })

  it('says of a meal that was only ticked off that no figure counts it, and leads to recording it', () => {
    const eaten: Item = { ...meal, status: 'completed', scheduledAt: at(-anHour) }
    // The link depends on the recordings: a completed meal without any offers it, and one
    // recording is enough to remove it.
    expect(cardOf(eaten).get('a[href^="/nutrition"]').text()).toBe('Record meal')
    expect(
      cardOf({ ...eaten, outcomeRecordIds: ['9'] })
        .find('a[href^="/nutrition"]')
        .exists(),
    ).toBe(false)
  })

  it.each<[string, Partial<Item>, string, string]>([
    ['done', { status: 'completed', completedAt: at(-anHour) }, 'button.mark', 'reopen 7'],
    ['cancelled', { status: 'cancelled', confirmationEligible: false }, '[data-icon=undo]', 'restore 7'],
  ])('that is %s can come back', async (_name, change, control, expected) => {
    // The change is spread last, so that its status replaces that of the meal.
    await cardOf({ ...meal, scheduledAt: at(-anHour), ...change })
      .get(control)
      .trigger('click')
    expect(asked).toEqual([expected])
  })

  it('asks how it went when somebody wants to say so, and not again once a cancelled item is restored', async () => {
    // A method that does nothing takes the place of the real one, so opening the menu does not
    // depend on popover support in the test environment.
    HTMLElement.prototype.showPopover = () => undefined
    const item: Item = { ...meal, scheduledAt: at(-anHour) }
    const card = cardOf(item)
    await card.get('.menu summary').trigger('click')
    await card.get('[aria-haspopup=dialog]').trigger('click')
    // The dialog comes with a dynamic import, so it can be looked up only once that has settled.
    await vi.dynamicImportSettled()
    // Looked up anew at each call, since new props may render another element.
    const dialog = () => card.get<HTMLDialogElement>('dialog.plan-outcome').element
    expect(dialog().open).toBe(true)
    dialog().close()

    // Cancelling and restoring hands the card the same item again, and that alone must not reopen
    // the dialog that was closed.
    await card.setProps({ item: { ...item, status: 'cancelled', confirmationEligible: false } })
    await card.setProps({ item })
    expect(dialog().open).toBe(false)
  })

  it('says when the service has refused a change, and opens the recipe', async () => {
    issue = 'conflict'
    const card = cardOf(meal)
    expect(card.get('[role=status]').text()).toContain('changed elsewhere')
    // The ingredient must be absent at first; otherwise finding it after the click would not prove
    // that the recipe opened.
    expect(card.text()).not.toContain('Leek')
    await card.get('[aria-expanded=false][aria-controls]').trigger('click')
    expect(card.text()).toContain('Leek')
  })
})

it.each([
  ['https://example.org/plank', 1],
  ['javascript:alert(1)', 0],
])('the workout links to a video at %s: %i', async (videoUrl, links) => {
  const [block] = workout?.blocks ?? []
  const [exercise] = block?.exercises ?? []
  if (!workout || !block || !exercise) throw new Error('The fixture has a workout.')
  // The workout is cut down to one exercise with the given address, so the number of links depends
  // on that address alone: one for a web page, none for a script.
  const item = { ...training, workout: { ...workout, blocks: [{ ...block, exercises: [{ ...exercise, videoUrl }] }] } }
  const view = mountWithApp(WorkoutView, { router, provide: provided(item).provide })
  expect(view.findAll('a[target=_blank]')).toHaveLength(links)
})
