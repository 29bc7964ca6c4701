// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import type { RecordRemovalResult, RecordRemovalTarget } from '@/contract/records/recordRemoval'
import { CompanionStoreKey } from '@/core/store/companionStoreKey'
import { RemovalController } from '@/foundation/kit/feedback/removalController'
import { mountWithApp } from '@tests/support/mountWithApp'
import RemovalDialog from './RemovalDialog.vue'

it('says that an entry was removed once it is, and where it can be brought back, and nothing when the removal failed', async () => {
  // The first removal fails and later ones succeed, so one dialog goes through both outcomes.
  const remove = vi.fn<() => Promise<void>>().mockRejectedValueOnce(new Error('offline')).mockResolvedValue()
  const plan = async () => ({ operation: 'retract', reversible: true, staleReviews: 0 }) as RecordRemovalResult
  // The controller is the real one; only its plan and remove are faked.
  const removals = new RemovalController<RecordRemovalTarget, RecordRemovalResult>({ plan, remove }, () => true)
  const showNotice = vi.fn<(text: string) => void>()
  const dialog = mountWithApp(RemovalDialog, { provide: { [CompanionStoreKey]: { removals, showNotice } } })
  // The dialog has a button to press only once a removal is requested and its plan has arrived.
  await removals.request({ kind: 'record', recordId: '7' }, 'Soup')
  await flushPromises()

  const confirm = async () => {
    await dialog.get('button[title="Remove"]').trigger('click')
    await flushPromises()
  }
  await confirm()
  // After the failure the dialog stays open with an alert, and no notice was shown.
  expect([dialog.get('[role=alert]').text(), showNotice.mock.calls]).toEqual([expect.any(String), []])
  await confirm()
  // The whole list of calls is compared, so the failed attempt must not have left a notice either.
  // The link leads to record 7 in the timeline.
  expect(showNotice.mock.calls).toEqual([['Entry removed', 'done', { path: '/timeline', query: { record: '7' } }]])
})
