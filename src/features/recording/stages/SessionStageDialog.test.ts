// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { text } from '@/core/locale/textAccess'
import { mountWithApp } from '@tests/support/mountWithApp'
import { strengthFields } from '@tests/support/recordingFields'
import SessionEffortStage from './SessionEffortStage.vue'
import { defineSessionStage, registeredSessionStages, type SessionStageSubject } from './sessionStage'
import SessionStageDialog from './SessionStageDialog.vue'
import { effortStage } from './stageDefinitions'

/**
 * Opens the effort question and picks 7, but leaves it unanswered: `answer` stays pending until a
 * button or the unmounting settles it.
 */
async function askEffort() {
  const write = vi.fn()
  const squat = {
    exerciseCode: 'squat',
    label: 'Squat',
    fields: strengthFields,
    value: () => undefined,
    // The stage asks only about exercises that don't hold the value yet.
    holds: () => false,
    write,
  }
  const subject: SessionStageSubject = { flow: 'log', domain: 'movement', exercises: [squat] }
  const dialog = mountWithApp(SessionStageDialog, {
    props: { text, confirmLabel: 'Save', skipLabel: 'Skip' },
    provide: { [registeredSessionStages as symbol]: [defineSessionStage(effortStage, SessionEffortStage)] },
  })
  const answer = dialog.vm.ask('save', subject)
  // Lets the question render before its input is looked up.
  await flushPromises()
  await dialog.get('input[value="7"]').setValue()
  // Wrapped in an object, because an async function that returned the bare promise would wait for
  // it.
  return { dialog, subject, answer, write }
}

// The 7 is picked in all three cases, but only Save writes it. Skip still lets the flow go on.
it.each([
  ['Save', true, [['perceived_exertion', '7']]],
  ['Skip', true, []],
  ['Cancel', false, []],
])('after %s, goes on: %s', async (button, goesOn, written) => {
  const { dialog, answer, write } = await askEffort()
  await dialog.get(`button[aria-label="${button}"]`).trigger('click')
  expect(await answer).toBe(goesOn)
  expect(write.mock.calls).toEqual(written)
})

it('asks one question at a time, and stops the flow when it is taken off the page', async () => {
  const { dialog, subject, answer } = await askEffort()
  // Refused at once, while the first question stays open. Unmounting then settles that one with
  // false, so its caller isn't left waiting.
  expect(await dialog.vm.ask('save', subject)).toBe(false)
  dialog.unmount()
  expect(await answer).toBe(false)
})
