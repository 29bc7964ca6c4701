// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it } from 'vitest'
import { h, ref } from 'vue'
import { mountWithApp, routerAt } from '@tests/support/mountWithApp'
import FormDialog from './FormDialog.vue'

it('asks on the router’s Back while something is entered, and lets it pass once that is discarded', async () => {
  const router = await routerAt('/before')
  await router.push('/form')
  const open = ref(true)
  const command = { busy: false, pending: false, failure: null, reset() {} }
  const form = { title: 'Note', command, submit: () => true, dirty: true }
  const wrapper = mountWithApp(
    () => h(FormDialog, { ...form, open: open.value, 'onUpdate:open': (value) => (open.value = value) }),
    { router },
  )
  async function back(answer?: string) {
    router.back()
    await flushPromises()
    const question = wrapper
      .findAll('dialog[open]')
      .find((dialog) => dialog.text().includes('Discard unsaved changes?'))
    await question
      ?.findAll('button')
      .find((button) => button.text() === answer)
      ?.trigger('click')
    await flushPromises()
    return { asked: question !== undefined, open: open.value, path: router.currentRoute.value.path }
  }

  expect(await back('Keep editing')).toEqual({ asked: true, open: true, path: '/form' })
  expect(await back('Discard')).toEqual({ asked: true, open: false, path: '/form' })
  expect(await back()).toEqual({ asked: false, open: false, path: '/before' })
})
