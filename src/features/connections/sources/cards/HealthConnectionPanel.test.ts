// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it } from 'vitest'
import type { Integrations } from '@/contract/sync/integrations'
import { text } from '@/core/locale/textAccess'
import { connectionFixture, connectionsFixture } from '@tests/support/connectionFixture'
import { mountWithApp, routerAt } from '@tests/support/mountWithApp'
import type { ImportableService } from '../connectionsController'
import HealthConnectionPanel from './HealthConnectionPanel.vue'

/**
 * Mounts the panel as a phone with the native part ready would show it. With `edit`, the address
 * and the props both ask for the form, so that closing it can be checked in the route too.
 */
async function mountPanel(service: ImportableService, connections: Partial<Integrations>, edit = false) {
  const router = await routerAt(edit ? `/connect?service=${service}&edit=data` : '/connect')
  const phone = { nativeAvailable: true, available: true, ready: true, busy: false, locale: 'en', text }
  const props = { ...phone, service, connections: connectionsFixture(connections), targeted: edit, editRequested: edit }
  const panel = mountWithApp(HealthConnectionPanel, { props, router })
  await flushPromises()
  // `buttons` is a function so that it reads the labels at the time of the call, not those from
  // mounting.
  return { panel, router, buttons: () => panel.findAll('button').map((button) => button.text()) }
}

// Samsung Health is connected and also has recent records, while Oura has recent records alone, so
// the two kinds of warning appear side by side.
it('warns of the sources that bring the chosen data, and offers to review those that are connected', async () => {
  const { panel } = await mountPanel(
    'fitbit',
    {
      services: [connectionFixture({ service: 'samsung_health', categories: ['weight', 'steps'] })],
      recentImports: [
        { service: 'oura', categories: ['sleep'] },
        { service: 'samsung_health', categories: ['steps'] },
      ],
    },
    true,
  )
  // Steps are named once for Samsung Health, although its recent imports hold them too, because an
  // ongoing import outranks a recent one. Oura gets no offer to review, as it has no connection.
  expect([...panel.get('form [role=status]').element.children].map((line) => line.textContent)).toEqual([
    'Samsung Health already imports: Daily steps.',
    'Review Samsung Health data choices',
    'Saved Oura data covers: Sleep (last 30 days).',
    'Importing these categories from Google Health (Fitbit) may count the same data twice.',
    'Of a workout, a night or a day’s steps that several sources have, only one counts.',
  ])
})

it('opens the form that the address asks for, and closes it there too once the choice is saved', async () => {
  const { panel, router } = await mountPanel('oura', { services: [connectionFixture()] }, true)
  // The focus has moved to the element that names the service, so the form is announced where it
  // opens.
  expect(document.activeElement?.textContent).toBe('Oura')
  await panel.get('input').setValue(true)
  await panel.get('form').trigger('submit')
  // The outer list holds the events, the next one the arguments of an event, and the innermost is
  // the single argument: the chosen categories.
  expect(panel.emitted('connect')).toEqual([[['weight', 'sleep']]])

  // The fixture starts at revision 1, so revision 2 plays the server's answer that the choice was
  // saved.
  await panel.setProps({ connections: connectionsFixture({ services: [connectionFixture({ revision: 2 })] }) })
  await flushPromises()
  expect(panel.find('form').exists()).toBe(false)
  // `edit` is gone while `service` stays, so the address no longer asks for the form.
  expect(router.currentRoute.value.query).toEqual({ service: 'oura' })
})

it('lets cycle apps only be disconnected while cycle tracking is off', async () => {
  // With no connection there is nothing to end, and the panel stays empty.
  expect((await mountPanel('cycle_apps', {})).panel.text()).toBe('')
  // The address asks for the form here as well, yet no button for saving a choice appears.
  const { buttons } = await mountPanel('cycle_apps', { services: [connectionFixture({ service: 'cycle_apps' })] }, true)
  expect(buttons()).toEqual(['Android permissions', 'Disconnect'])
})
