// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it } from 'vitest'
import { h, ref } from 'vue'
import { mountWithApp, routerAt } from '@tests/support/mountWithApp'
import FormDialog from './FormDialog.vue'

it('asks before Back or a reminder while something is entered, and then lets Back pass and follows the reminder', async () => {
  const router = await routerAt('/before')
  await router.push('/form')
  const open = ref(true)
  const command = { busy: false, pending: false, failure: null, reset() {} }
  const form = { title: 'Note', command, submit: () => true, dirty: true }
  const wrapper = mountWithApp(
    () => h(FormDialog, { ...form, open: open.value, 'onUpdate:open': (value) => (open.value = value) }),
    { router },
  )
  // Starts a navigation without awaiting it, lets the guards settle, then presses the button named
  // by the answer if the question is up. With no answer a question stays open for the next call.
  async function leave(go: () => unknown, answer?: string) {
    void go()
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

  const back = () => router.back()
  const remind = () => router.push('/step?item=7')
  expect(await leave(remind, 'Keep editing')).toEqual({ asked: true, open: true, path: '/form' })
  expect(await leave(back, 'Keep editing')).toEqual({ asked: true, open: true, path: '/form' })
  expect(await leave(back)).toEqual({ asked: true, open: true, path: '/form' })
  // The question left open by the call before takes this Back: it closes, while the form and the
  // route stay as they are.
  expect(await leave(back)).toEqual({ asked: false, open: true, path: '/form' })
  // A discarded Back only closes the dialog; the path stays, because no target is remembered for a
  // history step.
  expect(await leave(back, 'Discard')).toEqual({ asked: true, open: false, path: '/form' })
  open.value = true
  await flushPromises()
  // A route push does have its target remembered, so discarding closes the dialog and then goes
  // there.
  expect(await leave(remind, 'Discard')).toEqual({ asked: true, open: false, path: '/step' })
  // With the dialog closed nothing holds Back any more, and it returns from the reminder's page to
  // the form's.
  expect(await leave(back)).toEqual({ asked: false, open: false, path: '/form' })
})
