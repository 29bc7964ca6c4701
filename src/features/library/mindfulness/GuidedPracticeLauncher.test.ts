// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest'
import type { GuidedSessionSubmission } from '@/contract/workouts/guidedSession'
import { text } from '@/core/locale/textAccess'
import { mountWithApp, routerAt } from '@tests/support/mountWithApp'
import GuidedPracticeLauncher from './GuidedPracticeLauncher.vue'

const planned = { planItemId: 4, stateVersion: 1, plannedExerciseInstanceId: 41 }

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
  localStorage.setItem(`corvane-guided:mara:practice:${exerciseCode}`, JSON.stringify({ draft, locked: false }))
  const save = vi.fn(async (_session: GuidedSessionSubmission) => ({}))
  const now = () => '2026-03-04T20:00:00.000Z'
  const launcher = mountWithApp(GuidedPracticeLauncher, {
    router: await routerAt('/practice'),
    props: { exerciseCode, label: 'Scan', storageKey: 'mara', text, save, now, planned },
  })
  await launcher.get('button').trigger('click')
  await expect.poll(() => launcher.find('form').exists()).toBe(true)
  await launcher.get('form').trigger('submit')
  await expect.poll(() => save).toHaveBeenCalledExactlyOnceWith({ request: draft, plan })
})
