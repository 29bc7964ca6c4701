// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it } from 'vitest'
import { text } from '@/core/locale/textAccess'
import { mountWithApp } from '@tests/support/mountWithApp'
import { commentOf, receipt } from '@tests/support/socialAnswers'
import type { SocialPort } from '../host/socialHost'
import { SocialPresentation } from '../workspace/socialPresentation'
import SocialCommentsPanel from './SocialCommentsPanel.vue'

/** A workout with one comment, as everybody who looks at it finds it. */
function commentedWorkout(recordId: number) {
  // Replaced and not pushed to, so a list that was already handed out by a read stays as it was.
  let comments = [commentOf(`first of ${recordId}`)]
  const arrived = new Set<string>()
  let letAnswer = () => {}
  let loseAnswer = () => {}
  const port: SocialPort = {
    read: async () => ({ kind: 'comments', canComment: true, comments, nextCursor: null }),
    async command(sent) {
      if (sent.op !== 'comment') return receipt
      // The comment is stored before the answer is held back, so a lost answer still leaves it on
      // the server. A second try under the same key adds nothing.
      if (!arrived.has(sent.idempotencyKey)) comments = [...comments, commentOf(sent.body)]
      arrived.add(sent.idempotencyKey)
      // The command hangs here until the test lets the answer through or loses it. Each command
      // puts its own pair of functions in place.
      await new Promise<void>((resolve, reject) => {
        letAnswer = resolve
        loseAnswer = () => reject(new TypeError('Failed to fetch'))
      })
      return receipt
    },
  }
  async function look() {
    const presentation = new SocialPresentation('en', text)
    const panel = mountWithApp(SocialCommentsPanel, { props: { port, target: { recordId }, presentation, version: 0 } })
    await flushPromises()
    // Finds the field through the label's "for", as its id is not known to the test.
    const field = (label: string) => {
      const named = panel.findAll('label').find((each) => each.text() === label)
      return panel.get<HTMLTextAreaElement>(`[id="${named?.attributes('for')}"]`)
    }
    return { panel, field }
  }
  // The arrows look up the current function when called. Handing out letAnswer itself would fix
  // the empty one from the start.
  return { look, deleteAll: () => (comments = []), answer: () => letAnswer(), lose: () => loseAnswer() }
}

// Each test takes a record id of its own, because unsent texts outlive the panel and could turn up
// in the next test.
it('keeps a half-written comment for the person’s return, and nothing of one that was posted meanwhile', async () => {
  const { look, answer } = commentedWorkout(1)
  const first = await look()
  await first.field('Add comment').setValue('Well')
  first.panel.unmount()

  const second = await look()
  expect(second.field('Add comment').element.value).toBe('Well')
  await second.field('Add comment').setValue('Well done')
  await second.panel.get('form').trigger('submit')
  // The panel is gone before the answer comes, so the held text has to be forgotten without a
  // mounted field.
  second.panel.unmount()
  answer()
  await flushPromises()

  const third = await look()
  expect(third.field('Add comment').element.value).toBe('')
  expect(third.panel.text()).toContain('Well done')
})

it.each(['before', 'after'])('posts a comment once whose answer is lost %s the person has left', async (time) => {
  const { look, answer, lose } = commentedWorkout(time === 'before' ? 3 : 4)
  const first = await look()
  await first.field('Add comment').setValue('Well done')
  await first.panel.get('form').trigger('submit')
  if (time === 'after') first.panel.unmount()
  // A lost connection leaves open whether the comment arrived, unlike a refusal. The text
  // therefore comes back locked, whether the panel was still there or not.
  lose()
  await flushPromises()
  first.panel.unmount()

  const second = await look()
  const { element } = second.field('Add comment')
  expect([element.value, element.disabled]).toEqual(['Well done', true])
  await second.panel.get('form').trigger('submit')
  answer()
  await flushPromises()
  expect([element.value, element.disabled]).toEqual(['', false])
  // The port took two commands but one key, so a new id on the retry would show the comment twice.
  expect(second.panel.findAll('li').filter((comment) => comment.text().includes('Well done'))).toHaveLength(1)
})

it('moves a half-written reply to the comment field when its thread is deleted', async () => {
  const { look, deleteAll } = commentedWorkout(2)
  const { panel, field } = await look()
  await field('Add comment').setValue('Great!')
  const reply = panel.findAll('button').find((button) => button.text() === 'Reply')
  await reply?.trigger('click')
  await panel.get('form textarea').setValue('I was there too')
  // The thread has to be gone from the port before the version changes, as the panel's next read
  // is what shows the deletion.
  deleteAll()
  await panel.setProps({ version: 1 })
  await flushPromises()
  // Both fields held a text, so the reply is put on a new line below the comment and replaces
  // nothing.
  expect(field('Add comment').element.value).toBe('Great!\nI was there too')
  expect(panel.text()).toContain('Your reply is in the comment field.')
})
