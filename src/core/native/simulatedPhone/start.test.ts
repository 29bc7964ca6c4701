// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest'
import { HealthConnectStatusSchema, HealthSyncStatusSchema } from '@/contract/sync/healthImportSchemas'
import { HealthImportBatchSchema } from '@/contract/sync/healthRecord'
// The phone has to be there before the bridge's library looks for it.
import './start'

/**
 * The plugin modules are imported inside a function, so './start' has finished running before they
 * load. Modules are cached, so the tests here share one simulated phone, and what one test leaves
 * in it is still there for the next.
 */
async function phone() {
  const { Capacitor } = await import('@capacitor/core')
  const { App } = await import('@capacitor/app')
  const { CorvaneHealthConnect } = await import('../corvaneHealthConnect')
  const { CorvaneHealthSync } = await import('../corvaneHealthSync')
  const { CorvaneActivityRecorder } = await import('../corvaneActivityRecorder')
  const { chooseCredentialStore } = await import('@/core/account/chooseCredentialStore')
  return { Capacitor, App, CorvaneHealthConnect, CorvaneHealthSync, CorvaneActivityRecorder, chooseCredentialStore }
}

it('passes for an Android phone that has the product’s own plugins', async () => {
  const { Capacitor, chooseCredentialStore } = await phone()
  expect([Capacitor.getPlatform(), Capacitor.isNativePlatform()]).toEqual(['android', true])
  expect(Capacitor.isPluginAvailable('CorvaneAutofill')).toBe(true)

  const credential = { apiBase: '/api', token: 'secret', deviceId: 1, label: 'Phone' }
  // The empty load comes first, so the equality further down can only come from the save in
  // between.
  expect(await chooseCredentialStore().load()).toBeNull()
  await chooseCredentialStore().save(credential)
  expect(await chooseCredentialStore().load()).toEqual(credential)
})

it('answers in the forms that the app checks', async () => {
  const { CorvaneHealthConnect, CorvaneHealthSync, CorvaneActivityRecorder } = await phone()
  // Left unawaited, because the request is answered by the click on the dialog below; waiting for
  // it here would never end.
  const asking = CorvaneHealthConnect.requestHealthPermissions({ categories: ['weight'] })
  await expect.poll(() => document.querySelector('dialog button')?.textContent).toBe('Allow')
  document.querySelector<HTMLElement>('dialog button')?.click()
  await asking
  // Object() gives an untyped value that can be taken apart; the schemas below then check its real
  // shape.
  const { preview, batch } = Object(await CorvaneHealthConnect.readRecent({ windowDays: 30 }))
  expect(HealthConnectStatusSchema.parse(preview).availability).toBe('available')
  expect(HealthImportBatchSchema.parse(batch).records[0]?.recordType).toBe('weight')

  await CorvaneHealthSync.clearCredential()
  const states: unknown[] = []
  // The listener is added before the sync starts. The later comparison demands exactly one event,
  // with the same status that the call returned.
  await CorvaneHealthSync.addListener('syncState', (event) => states.push(event))
  const status = await CorvaneHealthSync.sync({ force: true, service: 'garmin' })
  expect(HealthSyncStatusSchema.parse(status).state).toBe('sign_in_required')
  expect(states).toEqual([{ service: 'garmin', status }])

  await CorvaneActivityRecorder.start({ sessionId: 'run', title: 'Run', text: 'Recording' })
  const { fixes, next } = await CorvaneActivityRecorder.read({ sessionId: 'run', after: 0 })
  // Read from position 0, next equals the number of fixes, so it can serve as the next after.
  expect(fixes).toHaveLength(next)
})

it('lets its gestures be heard until the listener goes', async () => {
  const { App } = await phone()
  const back = vi.fn<() => void>()
  const listener = await App.addListener('backButton', back)
  const { simulatedPhone } = Object(globalThis)
  simulatedPhone.back()
  expect(back).toHaveBeenCalledOnce()
  await listener.remove()
  // Each poll forgets earlier calls and sends a new gesture, so the check passes as soon as one
  // gesture goes unheard. This allows for a removal that takes effect a little after remove() has
  // resolved.
  const heardOfAnother = () => {
    back.mockClear()
    simulatedPhone.back()
    return back
  }
  await expect.poll(heardOfAnother).not.toHaveBeenCalled()
})
