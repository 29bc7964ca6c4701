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
  let comments = [commentOf(`first of ${recordId}`)]
  let letAnswer = () => {}
  const keys: string[] = []
  const port: SocialPort = {
    read: async () => ({ kind: 'comments', canComment: true, comments, nextCursor: null }),
    async command(sent) {
      if (sent.op !== 'comment') return receipt
      keys.push(sent.idempotencyKey)
      if (sent.body === 'Lost') throw new Error('offline')
      await new Promise<void>((resolve) => (letAnswer = resolve))
      comments = [...comments, commentOf(sent.body)]
      return receipt
    },
  }
  async function look() {
    const presentation = new SocialPresentation('en', text)
    const panel = mountWithApp(SocialCommentsPanel, { props: { port, target: { recordId }, presentation, version: 0 } })
    await flushPromises()
    const field = (label: string) => {
      const named = panel.findAll('label').find((each) => each.text() === label)
      return panel.get<HTMLTextAreaElement>(`[id="${named?.attributes('for')}"]`)
    }
    return { panel, field }
  }
  return { look, deleteAll: () => (comments = []), answer: () => letAnswer(), keys }
}

it('keeps a half-written comment for the person’s return, and nothing of one that was posted meanwhile', async () => {
  const { look, answer } = commentedWorkout(1)
  const first = await look()
  await first.field('Add comment').setValue('Well')
  first.panel.unmount()

  const second = await look()
  expect(second.field('Add comment').element.value).toBe('Well')
  await second.field('Add comment').setValue('Well done')
  await second.panel.get('form').trigger('submit')
  second.panel.unmount()
  answer()
  await flushPromises()

  const third = await look()
  expect(third.field('Add comment').element.value).toBe('')
  expect(third.panel.text()).toContain('Well done')
})

it('posts a comment that may have arrived under the same key after the person’s return', async () => {
  const { look, keys } = commentedWorkout(3)
  for (const text of ['Lost', null]) {
    const { panel, field } = await look()
    if (text) await field('Add comment').setValue(text)
    await panel.get('form').trigger('submit')
    await flushPromises()
    panel.unmount()
  }
  expect(keys).toEqual([keys[0], keys[0]])
})

it('moves a half-written reply to the comment field when its thread is deleted', async () => {
  const { look, deleteAll } = commentedWorkout(2)
  const { panel, field } = await look()
  await field('Add comment').setValue('Great!')
  const reply = panel.findAll('button').find((button) => button.text() === 'Reply')
  await reply?.trigger('click')
  await panel.get('form textarea').setValue('I was there too')
  deleteAll()
  await panel.setProps({ version: 1 })
  await flushPromises()
  expect(field('Add comment').element.value).toBe('Great!\nI was there too')
  expect(panel.text()).toContain('Your reply is in the comment field.')
})
