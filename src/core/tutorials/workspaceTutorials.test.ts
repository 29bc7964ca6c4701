// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import type { TutorialProgress, Tutorials } from '@/contract/records/tutorials'
import { mountWithApp } from '@tests/support/mountWithApp'
import { createTestRouter } from '@tests/support/testRouter'
import { workspaceTutorials } from './workspaceTutorials'
import WorkspaceTutorialEntries from './WorkspaceTutorialEntries.vue'
import WorkspaceTutorialHost from './WorkspaceTutorialHost.vue'
import { WorkspaceTutorialsStore } from './workspaceTutorialsStore'

/**
 * Returns the locale key itself, so that assertions can name keys, such as
 * workspaceTutorials.meal.title, instead of translated words.
 */
const text = (key: string) => key

/** A server that keeps the progress of its one account. */
function server() {
  // Keyed by tutorial id, so a second save of the same tutorial replaces the first, and the answer
  // carries the whole progress, as the store expects of its port.
  const progress = new Map<string, TutorialProgress>()
  const answer = (): Tutorials => ({ tutorials: [...progress.values()] })
  const load = vi.fn(async () => answer())
  const save = vi.fn(async (entry: TutorialProgress) => {
    progress.set(entry.id, entry)
    return answer()
  })
  return { load, save, store: new WorkspaceTutorialsStore({ load, save }) }
}

const todayTopics = ({ store }: ReturnType<typeof server>) => store.pending('today').map(({ id }) => id)

// Before an account is set the store isn't ready and offers nothing. The second forAccount('1')
// returns early, which is why one load is enough. The outdoor topic is missing from the list
// because it belongs to the movement section.
it('offers what is neither done nor skipped, and repeats the very save that failed', async () => {
  const account = server()
  const { store, load, save } = account
  expect(todayTopics(account)).toEqual([])
  await store.forAccount('1')
  await store.forAccount('1')
  expect(load).toHaveBeenCalledOnce()
  expect(todayTopics(account)).toEqual(['meal', 'exercise', 'goals_plans', 'sharing', 'program'])

  // The rejection holds for one call. The guide is closed although the save fails, because
  // complete() clears the active topic before it sends anything.
  save.mockRejectedValueOnce(new Error('offline'))
  store.start('meal')
  expect(await store.complete('meal')).toBe(false)
  expect(store.state).toMatchObject({ active: null, error: true, busy: false })
  await store.retry()
  expect(save.mock.calls).toEqual([
    [{ id: 'meal', step: 0, status: 'completed' }],
    [{ id: 'meal', step: 0, status: 'completed' }],
  ])
  // The first skip marks the store busy before it first waits, so the second, called in the same
  // turn, is refused with false and sharing stays on offer.
  const saves = await Promise.all([store.skip('exercise'), store.skip('sharing')])
  expect(saves).toEqual([true, false])
  expect(todayTopics(account)).toEqual(['goals_plans', 'sharing', 'program'])
})

it('offers no longer what the person has done meanwhile, and bothers nobody when that can’t be read', async () => {
  const account = server()
  const { store, load } = account
  await store.forAccount('1')
  load.mockRejectedValueOnce(new Error('offline'))
  await store.refresh()
  expect(store.state.error).toBe(false)
  const done = ['meal', 'exercise', 'goals_plans', 'sharing', 'program'] as const
  const tutorials = done.map((id) => ({ id, step: 0, status: 'completed' as const }))
  load.mockResolvedValue({ tutorials })
  await store.refresh()
  expect(todayTopics(account)).toEqual([])
  // Nothing is pending for today any more, so this refresh sends no request. The three loads are
  // the one for the account, the one that failed and the one that brought all five topics.
  await store.refresh()
  expect(load).toHaveBeenCalledTimes(3)
})

it('drops what comes for an account that was left', async () => {
  const { store, save } = server()
  await store.forAccount('1')
  let answer: (tutorials: Tutorials) => void = () => undefined
  // Holds the save open until the test resolves it by hand. The skip below calls the port
  // synchronously, so the resolver is in place before the account changes.
  save.mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)))
  const late = store.skip('meal')
  await store.forAccount('2')
  answer({ tutorials: [{ id: 'program', step: 0, status: 'completed' }] })
  expect(await late).toBe(false)
  // The late answer must leave no trace: progress stays what account 2 loaded, and busy is false
  // because the change of account reset it, not because the old save ended.
  expect(store.state).toMatchObject({ progress: [], busy: false, error: false, ready: true })
})

it('opens from the address, and leads to the page of a finished topic', async () => {
  const { store, save } = server()
  await store.forAccount('1')
  const router = createTestRouter()
  await router.push('/current?learn=1&item=7#top')
  const app = { router, provide: { [workspaceTutorials]: store } }
  const host = mountWithApp(WorkspaceTutorialHost, { props: { text }, ...app })
  // The guide opens from the learn parameter, which is then taken out of the address, while the
  // other parameter and the hash stay.
  await expect.poll(() => host.find('dialog[open]').exists()).toBe(true)
  expect(router.currentRoute.value.fullPath).toBe('/current?item=7#top')
  expect(host.findAll('li button')).toHaveLength(6)

  await host.get('li button').trigger('click')
  expect(host.get('h2').text()).toBe('workspaceTutorials.meal.title')
  await host.get('footer button').trigger('click')
  await flushPromises()
  expect(save).toHaveBeenCalledWith({ id: 'meal', step: 0, status: 'completed' })
  expect(router.currentRoute.value.path).toBe('/nutrition')
  expect(host.find('dialog[open]').exists()).toBe(false)

  // Both components share one store, so the meal completed in the dialog is already gone here:
  // four of the five topics for today are left, and the click below takes away one more.
  const entries = mountWithApp(WorkspaceTutorialEntries, { props: { section: 'today', text }, ...app })
  expect(entries.findAll('li')).toHaveLength(4)
  await entries.findAll('li button')[1]?.trigger('click')
  await flushPromises()
  expect(entries.findAll('li')).toHaveLength(3)
})
