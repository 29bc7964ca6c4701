// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import type { RecordingVisibility } from '@/contract/social/social'
import { text } from '@/core/locale/textAccess'
import { mountWithApp } from '@tests/support/mountWithApp'
import type { SocialPort } from '../host/socialHost'
import RecordingVisibilityControl from './RecordingVisibilityControl.vue'
import { RecordingVisibilityController, type VisibilitySubject } from './recordingVisibilityController'

/**
 * `read` spreads `context` anew on each call, so a saved visibility shows up in the next answer,
 * and a test can alter `context` before it opens the control. The answer has the same kind
 * whatever op is asked for, and the revision stays 0.
 */
function server() {
  const context = { visibility: 'inherit' as RecordingVisibility, revision: 0, profileEnabled: true }
  const read = vi.fn<SocialPort['read']>(async () => ({
    kind: 'recording_visibility',
    defaultAudience: 'private',
    shareRoutes: false,
    ...context,
  }))
  const command = vi.fn<SocialPort['command']>(async (sent) => {
    if (sent.op === 'recording_visibility') context.visibility = sent.visibility
    return { kind: 'receipt', operation: sent.op, status: 'saved', replayed: false }
  })
  return { context, read, command }
}

/**
 * The summary is taken before the dialog opens, because later text includes the dialog's own.
 * Waiting for dynamic imports lets parts that load on demand appear. `choose` finds a label by how
 * its text begins.
 */
async function opened(port: SocialPort, subject: VisibilitySubject) {
  const control = mountWithApp(RecordingVisibilityControl, { props: { port, subject, text, showSummary: true } })
  await flushPromises()
  const summary = control.text()
  control.vm.open()
  await vi.dynamicImportSettled()
  await flushPromises()
  const choose = (name: string) =>
    control
      .findAll('label')
      .find((label) => label.text().startsWith(name))
      ?.get('input')
      .setValue()
  const press = (name: string) => control.get(`button[aria-label="${name}"]`).trigger('click').then(flushPromises)
  return { control, summary, choose, press }
}

test('a choice that failed is sent again under its key, another one under a new key', async () => {
  const port = server()
  // Each attempt is refused, so no key is ever forgotten. The saves are public, public, private:
  // the second repeats the first key and the third differs, which gives [true, false].
  port.command.mockRejectedValue(new Error("This recording's audience changed. Reload before saving."))
  const controller = new RecordingVisibilityController(port, { recordId: 7 })
  await controller.load()
  for (const visibility of ['public', 'public', 'private'] as const)
    expect(await controller.save(visibility)).toBe(false)
  const [first, again, other] = port.command.mock.calls.map(([{ idempotencyKey }]) => idempotencyKey)
  expect([again === first, other === first]).toEqual([true, false])
  expect(controller.state).toMatchObject({ error: 'recordingVisibility.conflict', saving: false })
})

test('a record is saved, and the dialog stays when that fails', async () => {
  const port = server()
  const { control, summary, choose, press } = await opened(port, { recordId: 7 })
  expect(summary).toBe('')
  await choose('Everyone')
  // Refused only once, so the second press of Save succeeds with the choice still in place. The
  // exact text at the end shows that the dialog has gone, and `[[]]` is a single `changed` event
  // without arguments.
  port.command.mockRejectedValueOnce(new Error('Offline'))
  await press('Save')
  expect([control.text().includes('That did not work'), control.emitted('changed')]).toEqual([true, undefined])
  await press('Save')
  expect([control.text(), control.emitted('changed')]).toEqual(['Who can see this: Everyone', [[]]])
})

// The subject has exercise codes but no record id, so there is nothing to save to yet. Everyone
// leads to a read of the settings and no event. Only you is emitted as the model value, and no
// command is sent for either.
test('a workout that goes on only keeps the choice, and is not public without a profile', async () => {
  const port = server()
  port.context.profileEnabled = false
  const { control, choose, press } = await opened(port, { exerciseCodes: ['back_squat'] })
  await choose('Everyone')
  await press('Apply')
  expect(control.emitted('update:modelValue')).toBeUndefined()
  expect(port.read).toHaveBeenLastCalledWith(expect.objectContaining({ op: 'settings' }))
  await choose('Only you')
  await press('Apply')
  expect([control.emitted('update:modelValue'), control.emitted('changed')]).toEqual([[['private']], undefined])
  expect(port.command).not.toHaveBeenCalled()
})
