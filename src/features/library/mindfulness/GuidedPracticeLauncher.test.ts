// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import type { GuidedSessionSubmission } from '@/contract/workouts/guidedSession'
import { text } from '@/core/locale/textAccess'
import { mountWithApp, routerAt } from '@tests/support/mountWithApp'
import GuidedPracticeLauncher from './GuidedPracticeLauncher.vue'

const planned = { planItemId: 4, stateVersion: 1, plannedExerciseInstanceId: 41 }

// The clock below stands at 20:00 on 4 March, so the drafts are ten minutes and a full day old.
// Both are saved, but the older one goes without the plan item. Where the limit lies between them
// is not settled here.
it.each([
  ['a moment ago', '2026-03-04T19:50:00.000Z', planned],
  ['yesterday', '2026-03-03T20:00:00.000Z', undefined],
])('saves a practice left unsaved %s, and ticks off the plan only with a fresh one', async (_when, startedAt, plan) => {
  const exerciseCode = 'body_scan_meditation'
  const draft = {
    sessionId: crypto.randomUUID(),
    startedAt,
    title: 'Scan',
    exerciseCode,
    durationSeconds: 60,
    notes: '',
  }
  // The key contains the `storageKey` passed below and the exercise code; if either differed, the
  // launcher would not find this draft.
  localStorage.setItem(`corvane-guided:mara:practice:${exerciseCode}`, JSON.stringify({ draft, locked: false }))
  const save = vi.fn(async (_session: GuidedSessionSubmission) => ({}))
  // A fixed time keeps the age of the drafts the same on whatever day the test runs.
  const now = () => '2026-03-04T20:00:00.000Z'
  const launcher = mountWithApp(GuidedPracticeLauncher, {
    router: await routerAt('/practice'),
    props: { exerciseCode, label: 'Scan', storageKey: 'mara', text, save, now, planned },
  })
  await launcher.get('button').trigger('click')
  await expect.poll(() => launcher.find('form').exists()).toBe(true)
  await launcher.get('form').trigger('submit')
  // The request is the stored draft unchanged, with its own `sessionId` and `startedAt`, not a
  // session that begins now.
  await expect.poll(() => save).toHaveBeenCalledExactlyOnceWith({ request: draft, plan })
})

it('stays as it is when its reminder is tapped again, and lets another reminder wait for the save', async () => {
  const exerciseCode = 'box_breathing'
  const router = await routerAt(`/${exerciseCode}`)
  // The id is text here and a number in the test above; the address, too, carries it as text.
  const due = { ...planned, plannedExerciseInstanceId: '41' }
  const launcher = mountWithApp(GuidedPracticeLauncher, {
    router,
    props: { exerciseCode, label: 'Box breathing', storageKey: 'twice', text, save: async () => ({}), planned: due },
  })
  const player = () => launcher.find('dialog[open]')
  // Gives false while no player is open, so a closed one cannot pass for a stage.
  const stage = () => player().exists() && player().attributes('data-stage')
  const remind = async (address: string) => {
    await router.push(address)
    await flushPromises()
  }
  const start = `/${exerciseCode}?planned=41&start=1`

  await remind(start)
  await expect.poll(stage).toBe('setup')
  // The same reminder again must neither close the player nor move it on.
  await remind(start)
  expect(stage()).toBe('setup')
  await player().get('form').trigger('submit')
  await expect.poll(stage).toBe('running')
  await remind(start)
  // `start=1` has gone from the address, so the request counts as carried out, while `planned=41`
  // remains.
  expect([stage(), router.currentRoute.value.fullPath]).toEqual(['running', `/${exerciseCode}?planned=41`])

  // Leaving in the middle of a practice is held up: the player turns to its review and the route
  // stays.
  await remind('/plans?item=5')
  expect([stage(), router.currentRoute.value.path]).toEqual(['review', `/${exerciseCode}`])
  await player().get('[aria-label="Close guide"]').trigger('click')
  // Closing the review lets the held navigation go on to the address first asked for.
  await expect.poll(() => router.currentRoute.value.fullPath).toBe('/plans?item=5')
})
