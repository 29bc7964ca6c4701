/*
 * Checks what a sign-out leaves on the device when a change could not be sent. A snapshot with one
 * unsent event is saved, the sign-out runs while sending fails, and a second cache plays the next
 * sign-in on the same device. The workspace must be gone from both, while the event has to come
 * back through `restorePending`. The first import puts an IndexedDB into Node's globals, which has
 * none of its own.
 */
import 'fake-indexeddb/auto'
import { expect, it } from 'vitest'
import type { PlanItemEvent } from '@/contract/sync/planItemEvent'
import { AccountController } from '@/core/account/accountController'
import { DeviceSignInTransport } from '@/core/account/deviceSignIn'
import { SnapshotCache } from '@/core/cache/snapshotCache'
import { CompanionRepository } from '@/core/client/companionRepository'
import { TestService } from '../support/testService'

it('leaves no workspace on the device, only what the account could not send', async () => {
  const running = await TestService.start()
  const apiBase = `${running.address}/api`
  const request = { apiBase, username: 'mara', password: 'mara-demo', deviceLabel: 'Phone' }
  const credential = await new DeviceSignInTransport().signIn(request)
  const bootstrap = await new CompanionRepository({ apiBase, token: async () => credential.token }).loadBootstrap()
  // A completed plan item with its own mutation identifier, compared as a whole at the end, so no
  // field may be lost on the way.
  const unsent: PlanItemEvent = {
    contractVersion: 1,
    planItemId: bootstrap.items[0]?.id ?? '',
    eventType: 'completed',
    occurredAt: bootstrap.serverTime,
    clientMutationId: crypto.randomUUID(),
    expectedStateVersion: 0,
    channel: 'mobile',
  }
  const cache = new SnapshotCache('device 1', false, apiBase)
  await cache.save({ cacheVersion: 2, bootstrap, pendingCommands: [unsent], confirmationIssues: [] })
  const done = async () => {}
  const account = new AccountController({
    credential,
    credentials: { load: async () => credential, save: done, clear: done },
    cache,
    clearExternalSession: done,
    // Together with the failing `sendPendingChanges` below, this puts the sign-out in the position
    // of having a change that it can't deliver.
    hasPendingChanges: () => true,
    sendPendingChanges: () => Promise.reject(new Error('offline')),
    endSession: done,
    restart: () => {},
  })
  await account.signOut()

  // Another name with the same `apiBase`, as a new sign-in would have.
  const nextSignIn = new SnapshotCache('device 2', false, apiBase)
  // Both are empty right after the sign-out: the old snapshot has been removed, and the unsent
  // event does not show up in the new cache by itself.
  expect([await cache.load(), await nextSignIn.load()]).toEqual([null, null])
  // Needs a freshly loaded workspace to attach the event to, after which the new cache has a
  // snapshot again.
  await nextSignIn.restorePending(bootstrap)
  expect((await nextSignIn.load())?.pendingCommands).toEqual([unsent])
  await running.close()
})
