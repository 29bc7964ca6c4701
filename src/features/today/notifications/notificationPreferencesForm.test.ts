// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it } from 'vitest'
import { nextTick } from 'vue'
import { parseCompanionSnapshot } from '@/contract/sync/snapshot'
import { text } from '@/core/locale/textAccess'
import { mountWithApp } from '@tests/support/mountWithApp'
import { snapshotFixture } from '@tests/support/snapshotFixture'
import NotificationPreferenceFields from './NotificationPreferenceFields.vue'
import { NotificationPreferencesForm } from './notificationPreferencesForm'

const { notificationPreferences: stored } = parseCompanionSnapshot(snapshotFixture())

/** Each save waits until it is answered. */
function formWithServer() {
  // The form's saves in the order they were asked for, each with the food value it carried and the
  // function that settles it.
  const saves: { food: boolean; answer: (saved: boolean) => Promise<void> }[] = []
  const form = new NotificationPreferencesForm(
    stored,
    ({ food }) =>
      new Promise((resolve) => {
        const answer = async (saved: boolean) => {
          resolve(saved)
          // Lets the form take the answer in, and start its next save, before the test goes on.
          await flushPromises()
        }
        saves.push({ food, answer })
      }),
  )
  return { form, saves }
}

it('saves each change at once, and what changes meanwhile with the next save', async () => {
  const { form, saves } = formWithServer()
  // A switch that the stored preferences leave out is filled in as on.
  expect(form.form.reactions).toBe(true)
  form.form.food = false
  // The first change has started a save with food off. This one comes while that save is
  // unanswered, so it is held back: one save, still saving.
  form.form.food = true
  expect([saves.length, form.saving]).toEqual([1, true])
  await saves[0]?.answer(true)
  // Once food off is confirmed, the held state with food on differs from it and goes out without
  // another change.
  expect(saves.map(({ food }) => food)).toEqual([false, true])
  await saves[1]?.answer(true)
  expect([saves.length, form.saving, form.saved]).toEqual([2, false, true])
})

it('waits for a valid state, and writes nothing that came from the server', async () => {
  const { form, saves } = formWithServer()
  form.form.weekReviewTime = ''
  // The cleared time made the form invalid, so nothing was sent. Taking over the server's values
  // changes the form too, but the form ignores changes made while it applies them.
  form.applyPersisted({ ...stored, food: false, weekReviewTime: '09:00' })
  expect([saves.length, form.form.food, form.form.weekReviewTime]).toEqual([0, false, '09:00'])
  form.form.weekReviewTime = '10:00'
  expect(saves).toHaveLength(1)
})

it('keeps the person’s last entries after a failure until the next change', async () => {
  const { form, saves } = formWithServer()
  form.form.food = false
  // Passed over, since a save is under way; otherwise it would undo the person's change.
  form.applyPersisted(stored)
  await saves[0]?.answer(false)
  expect([form.failed, form.saved, form.saving]).toEqual([true, false, false])
  // Passed over again, now because the last save failed.
  form.applyPersisted(stored)
  expect(form.form.food).toBe(false)
  // Any new change clears the failure and sends the whole state, with food still off.
  form.form.care = false
  expect([saves.length, form.failed]).toEqual([2, false])
})

it('says that nothing is saved while a time is missing', async () => {
  const { form, saves } = formWithServer()
  const page = mountWithApp(NotificationPreferenceFields, { props: { preferences: form, text, weekdays: [] } })
  for (const time of ['Quiet from', 'Quiet until', 'Time of the week in review']) {
    const field = page.get(`[aria-label="${time}"]`)
    await field.setValue('')
    // The form is checked as a whole, so an empty time holds this valid change back as well.
    form.form.food = !form.form.food
    expect([page.get('[role=alert]').text(), saves.length]).toEqual(['Nothing is saved while a time is missing.', 0])
    form.applyPersisted(stored)
    await nextTick()
    expect(page.find('[role=alert]').exists()).toBe(false)
  }
})
