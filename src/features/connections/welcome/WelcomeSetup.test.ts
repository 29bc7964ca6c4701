// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { WorkspaceProfileSchema } from '@/contract/records/profileFacts'
import { emptyShareScope } from '@/contract/social/shareScope'
import type { SocialPort } from '@/features/social/host/socialHost'
import { leaveTopLayer } from '@/foundation/kit/dialogs/escapeLayers'
import { mountWithApp } from '@tests/support/mountWithApp'
import WelcomeSetup from './WelcomeSetup.vue'

const text = (key: string) => key
const weight = { code: 'baseline_weight', section: 'personal', label: 'Weight', valueType: 'number', unit: 'kg' }
const weighed = {
  id: '1',
  code: 'baseline_weight',
  label: 'Weight',
  value: '64 kg',
  effectiveFrom: '2026-01-01',
  source: null,
}
/**
 * Parsing the fixture through the real schema keeps it in line with the contract.
 */
const profileOf = (...facts: object[]) =>
  WorkspaceProfileSchema.parse({
    sections: [{ code: 'personal', label: 'About you', facts }],
    targets: [],
    editable: [weight],
  })

it('leads from the basics over the social profile to the end, which it reaches once', async () => {
  const profile = {
    profileRef: 'me',
    handle: 'nora',
    displayName: 'Nora',
    description: null,
    enabled: true,
    revision: 1,
    url: '',
    avatarUrl: null,
  }
  // Lets the fake server remember the saved profile: reads answer null and revision 0 until the
  // command has run.
  let created = false
  const social: SocialPort = {
    read: async () => ({
      kind: 'settings',
      profile: created ? profile : null,
      revision: created ? 1 : 0,
      publicScope: emptyShareScope(),
      privateShares: [],
      invitations: [],
      blockedProfiles: [],
      shareRoutes: false,
      nextCursor: null,
    }),
    command: async () => {
      created = true
      return { kind: 'receipt', operation: 'profile', status: 'saved', replayed: false, profile }
    },
  }
  // The first attempt to finish fails, so that the retry can be tested too.
  const finish = vi.fn<() => Promise<void>>().mockRejectedValueOnce(new Error('offline'))
  const view = mountWithApp(WelcomeSetup, {
    props: {
      social,
      photo: { load: async () => null, save: async () => null },
      profile: profileOf(),
      needs: ['weight'],
      facts: { save: async () => {}, measurements: () => ({ weightUnit: 'kg' }) },
      locale: 'en',
      text,
      finish,
    },
  })
  const button = (label: string) => view.get(`button[aria-label="${label}"]`)
  // The weight in needs has no fact yet, so this text must be missing.
  expect(view.text()).not.toContain('welcome.later')
  // Saving does nothing in this fake, so the new fact has to come in through the props, as it
  // would from the parent.
  await view.setProps({ profile: profileOf(weighed) })
  await button('welcome.toSocial').trigger('click')
  await flushPromises()
  expect(document.activeElement?.textContent).toBe('welcome.social')

  // Leaves out forms inside dialogs, so that the two inputs are those of the social profile.
  const [handle, name] = view.findAll('form:not(dialog form) input')
  await handle?.setValue('nora')
  // Leaving the layer leads one step back to the basics, with the focus on the title. There the
  // second call finds nothing left to leave.
  expect(leaveTopLayer()).toBe(true)
  await flushPromises()
  expect(document.activeElement?.textContent).toBe('welcome.title')
  expect(leaveTopLayer()).toBe(false)
  await button('welcome.toSocial').trigger('click')
  await flushPromises()
  // The same input element, found before going back, still holds what was typed.
  expect(handle?.element).toHaveProperty('value', 'nora')
  await name?.setValue('Nora')
  await view.get('.social-identity-editor form').trigger('submit')
  await flushPromises()
  // Saving the profile goes on to finish by itself, and its failure shows a message.
  expect(finish).toHaveBeenCalledTimes(1)
  expect(view.text()).toContain('welcome.finishFailed')

  let end = () => {}
  // Keeps the retry pending, so that the second click falls into a running attempt. Two calls in
  // all are the failed one and this one.
  finish.mockImplementation(() => new Promise((resolve) => (end = resolve)))
  await button('welcome.continue').trigger('click')
  await button('welcome.continue').trigger('click')
  expect(finish).toHaveBeenCalledTimes(2)
  end()
  await flushPromises()
  // A retry that succeeds takes the earlier message away.
  expect(view.text()).not.toContain('welcome.finishFailed')
  view.unmount()
})
