// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import {
  boulderProject,
  endOfMarch,
  englishFormatting as formatting,
  historyOf,
  inMarch,
} from '@tests/support/exerciseHistories'
import { mountWithApp } from '@tests/support/mountWithApp'
import { ClimbingProjects } from './climbingProjects'
import ExerciseProjectControls from './ExerciseProjectControls.vue'
import type { ProjectContext } from './projectContext'
import { sendSessionChoices } from './sendSessionChoices'

// This document has no popovers.
HTMLElement.prototype.showPopover = () => undefined

/**
 * One session on each day from 1 to 28 March, none with entries, so that the session list is long
 * enough to need paging.
 */
const history = historyOf('bouldering', ...Array.from({ length: 28 }, (_, index) => inMarch(index + 1, [])))

/**
 * The ports given here decide which actions the component offers: recordSend brings the send form,
 * change the editing and deleting.
 */
function controls(ports: Pick<ProjectContext, 'change' | 'recordSend'>) {
  const presenter = new ClimbingProjects(history, [boulderProject(7, [])], endOfMarch, formatting)
  const [project] = presenter.projects
  if (!project) throw new Error('The project is missing.')
  const sendSessions = sendSessionChoices(history, endOfMarch, formatting)
  const context = { exerciseCode: 'bouldering', presenter, timezone: 'UTC', formatting, sendSessions, ...ports }
  const view = mountWithApp(ExerciseProjectControls, {
    props: { project, context },
  })
  // Finds controls by their aria-label, so one without a label can match only a pattern that
  // accepts empty text.
  const buttons = (name: RegExp) =>
    view.findAll('button, summary').filter((button) => name.test(button.attributes('aria-label') ?? ''))
  // Takes the first match and fails the test by name when there is none. The flush lets the
  // handler's promises settle before the next check.
  async function press(name: RegExp) {
    await (buttons(name)[0] ?? expect.fail(`No button ${name}`)).trigger('click')
    await flushPromises()
  }
  async function submit() {
    await view.get('form').trigger('submit')
    await flushPromises()
  }
  return { view, buttons, press, submit }
}

it('repeats a failed send as the same command, and starts a new one when opened again', async () => {
  const recordSend = vi.fn<NonNullable<ProjectContext['recordSend']>>().mockRejectedValue(new TypeError('offline'))
  const { view, press, submit } = controls({ recordSend })
  // The form stays open across the two submits that follow, and that is what ties them to one
  // command. Cancelling and opening it again ends that tie.
  await press(/^Mark as sent/)
  await submit()
  expect(view.find('[role=alert]').exists()).toBe(true)
  await submit()
  await press(/^Cancel/)
  await press(/^Mark as sent/)
  await submit()
  // The request id is read from the second argument of each call; the first is the project.
  const [first, second, third] = recordSend.mock.calls.map(([, send]) => send.requestId)
  expect([second === first, third === first]).toEqual([true, false])
})

it('adds a send to an earlier session, listed twenty at a time', async () => {
  const recordSend = vi.fn<NonNullable<ProjectContext['recordSend']>>().mockResolvedValue(null)
  const { buttons, press, submit } = controls({ recordSend })
  await press(/^Mark as sent/)
  await press(/^Choose session/)
  // Four sessions are listed at first. One press adds twenty, which makes 24, and the second press
  // shows the last four of the 28, after which the button is gone.
  for (const listed of [4, 24]) {
    expect(buttons(/2026/)).toHaveLength(listed)
    await press(/^Show earlier/)
  }
  expect(buttons(/^Show earlier/)).toEqual([])
  // Accepts the day before or after the month, so the test doesn't hang on one date order.
  await press(/^(3 Mar|Mar 3,)/)
  await submit()
  expect(recordSend.mock.lastCall?.[1]).toMatchObject({
    recordId: 3,
    occurredAt: { date: '2026-03-03', time: '10:00' },
    attempts: 1,
  })
})

it('deletes only after the confirmation, which stays open when that fails', async () => {
  const change = vi.fn<NonNullable<ProjectContext['change']>>().mockRejectedValue(new TypeError('offline'))
  const { view, buttons, press } = controls({ change })
  // No recordSend port was passed, so the send action must be absent.
  expect(buttons(/^Mark as sent/)).toEqual([])
  await press(/^More/)
  await press(/^Delete project/)
  // The menu entry opens the confirmation and must not yet send the command.
  expect(change).not.toHaveBeenCalled()
  await press(/^Delete$/)
  expect(change).toHaveBeenCalledExactlyOnceWith({ action: 'delete', projectId: 7 })
  // The rejected command leaves the dialog open with its alert inside, so the user can see the
  // failure and try again.
  expect(view.find('dialog[open] [role=alert]').exists()).toBe(true)
})
