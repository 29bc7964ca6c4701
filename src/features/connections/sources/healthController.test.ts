/*
 * Checks what the health controller leaves in the store after each operation: the preview, the
 * notice or error, and the busy flag. A fake source answers every call with the same preview or
 * the same failure, so the outcome depends on that one value and the operation chosen.
 */
import { expect, it } from 'vitest'
import type { HealthConnectStatus } from '@/contract/sync/healthImport'
import { createCompanionStoreState } from '@/core/store/companionStoreKey'
import { StoreMessages } from '@/core/store/storeMessages'
import { HealthController } from './healthController'
import type { HealthSource } from './healthSource'

/**
 * Each permission passed makes one steps category; passing none gives an empty list.
 */
const previewOf = (mode: 'device' | 'sample', ...permissions: ('granted' | 'not_granted')[]): HealthConnectStatus => ({
  contractVersion: 1,
  mode,
  availability: 'available',
  sourceLabel: 'Health Connect',
  importWindowDays: 30,
  lastSuccessfulSyncAt: null,
  categories: permissions.map((permission) => ({ category: 'steps', permission, recordCount: 0 })),
})

function controllerOver(preview: HealthConnectStatus | Error) {
  const answer = async () => {
    if (preview instanceof Error) throw preview
    return preview
  }
  const source: HealthSource = {
    getStatus: answer,
    requestPermissions: answer,
    readRecent: async () => ({ preview: await answer(), batch: null }),
    openSettings: async () => void (await answer()),
  }
  const state = createCompanionStoreState()
  const messages = new StoreMessages(state)
  return { state, controller: new HealthController({ source, state, messages }), end: () => messages.dispose() }
}

// One grant out of two is enough for the sharing notice. The last two rows have equally empty
// lists, so only the mode separates the example from a device without entries.
it.each<[HealthConnectStatus, 'requestPermissions' | 'loadPreview', string]>([
  [previewOf('device', 'granted', 'not_granted'), 'requestPermissions', 'mobile.feedback.healthSharing'],
  [previewOf('device', 'not_granted'), 'requestPermissions', 'mobile.feedback.healthNotShared'],
  [previewOf('device'), 'loadPreview', 'mobile.feedback.healthNoEntries'],
  [previewOf('sample'), 'loadPreview', 'mobile.feedback.healthExample'],
])('tells what came of it (%#)', async (preview, operation, notice) => {
  const { state, controller, end } = controllerOver(preview)
  // Not awaited yet, since the busy flag has to be seen while the operation is under way.
  const running = controller[operation]()
  expect(state.healthBusy).toBe(true)
  await running
  expect(state).toMatchObject({ healthBusy: false, healthPreview: preview, notice, error: null })
  end()
})

it('never fails, and is never left busy', async () => {
  const { state, controller } = controllerOver(new Error('no phone'))
  const errors: unknown[] = []
  for (const operation of ['checkStatus', 'requestPermissions', 'loadPreview', 'openSettings'] as const) {
    // Awaiting without a catch is part of the check: a rejection would fail the test. Each error
    // is collected before the next operation replaces it.
    await controller[operation]()
    errors.push(state.error)
  }
  expect(errors).toEqual(
    ['Status', 'Choices', 'Refresh', 'Settings'].map((name) => `mobile.feedback.health${name}Failed`),
  )
  expect(state.healthBusy).toBe(false)
})
