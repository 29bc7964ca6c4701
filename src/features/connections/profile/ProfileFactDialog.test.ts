// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it } from 'vitest'
import { mountWithApp, routerAt } from '@tests/support/mountWithApp'
import { text } from '@/core/locale/textAccess'
import ProfileFactDialog from './ProfileFactDialog.vue'
import type { ProfileFactDefinition } from './profileFactEditor'

it('asks before Back takes an allergy that is typed and not yet added, and only then', async () => {
  // Two entries in the history, so that Back has a page to return to.
  const router = await routerAt('/more')
  await router.push('/profile')
  const port = { save: async () => {}, measurements: () => ({ weightUnit: 'kg' as const }) }
  const wrapper = mountWithApp(ProfileFactDialog, { router, props: { port, locale: 'en', text } })
  const allergies: ProfileFactDefinition = {
    code: 'allergies',
    section: 'personal',
    label: 'Allergies',
    valueType: 'text_list',
    unit: null,
  }
  // Goes back, lets the navigation settle, and tells whether the question was asked and which page
  // is shown.
  async function leave() {
    router.back()
    await flushPromises()
    // Only open dialogs count, so a question that is rendered but closed is not taken as asked.
    const asked = wrapper.findAll('dialog[open]').some((dialog) => dialog.text().includes('Discard unsaved changes?'))
    return { asked, path: router.currentRoute.value.path }
  }

  // Kiwi is already recorded. What is at stake is the text in the input, which has not been added
  // to the list.
  await wrapper.vm.edit('Allergies', [allergies], () => ['Kiwi'])
  await wrapper.find('input').setValue('Nuts')
  expect(await leave()).toEqual({ asked: true, path: '/profile' })
  // With the input empty again nothing would be lost, so the same Back now leaves without a
  // question.
  await wrapper.find('input').setValue('')
  expect(await leave()).toEqual({ asked: false, path: '/more' })
})

// Text after the number is refused, 650 lies above the upper limit of 500, and three decimals are
// accepted, for which null stands for no message.
it.each([
  ['65 kg', 'Enter just the number.'],
  ['650', 'Enter a value from 20 to 500 kg.'],
  ['65.125', null],
])('says what is wrong with a weight of “%s”', async (typed, words) => {
  const port = { save: async () => {}, measurements: () => ({ weightUnit: 'kg' as const }) }
  const wrapper = mountWithApp(ProfileFactDialog, { props: { port, locale: 'en', text } })
  const weight: ProfileFactDefinition = {
    code: 'baseline_weight',
    section: 'personal',
    label: 'Weight',
    valueType: 'number',
    unit: 'kg',
  }
  // The recorded weight is 66, so every row types something different from it.
  await wrapper.vm.edit('Weight', [weight], () => 66)
  await wrapper.get('input').setValue(typed)
  // The field is left before the message is looked for, as a person would do after typing.
  await wrapper.get('input').trigger('focusout')
  expect(wrapper.find('[role=alert]').exists() ? wrapper.get('[role=alert]').text() : null).toBe(words)
})
