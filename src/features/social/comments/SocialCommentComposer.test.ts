// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { text } from '@/core/locale/textAccess'
import { mountWithApp } from '@tests/support/mountWithApp'
import { SocialPresentation } from '../workspace/socialPresentation'
import SocialCommentComposer from './SocialCommentComposer.vue'

// The save answers false and the error says unconfirmed, so the text may have reached the server.
// Posting again has to hand over the same body and the same request id.
it('holds a comment that may have arrived, and sends it again under its id', async () => {
  const save = vi.fn<(body: string, requestId: string) => Promise<boolean>>().mockResolvedValue(false)
  const presentation = new SocialPresentation('en', text)
  const props = {
    presentation,
    label: 'Comment',
    subject: 'thread',
    submitLabel: 'Post',
    save,
    errorKey: 'common.saveUnconfirmed',
  } as const
  const composer = mountWithApp(SocialCommentComposer, { props })
  const field = composer.get('textarea')
  async function post() {
    await composer.get('form').trigger('submit')
    await flushPromises()
  }
  await field.setValue('Nice run')
  await post()
  // An edit at this point would put another text under an id that may already stand for this one.
  expect(field.element.disabled).toBe(true)
  save.mockResolvedValue(true)
  await post()
  expect([field.element.disabled, field.element.value]).toEqual([false, ''])
  // Compares all arguments of both calls, so a fresh id on the second try would fail here.
  expect(save.mock.calls[1]).toEqual(save.mock.calls[0])
})
