// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import type { RecordRemovalTarget } from '@/contract/records/recordRemoval'
import type { UndoOperation } from '@/contract/records/vocabulary'
import { mountWithApp } from '@tests/support/mountWithApp'
import RemovalConfirmation from './RemovalConfirmation.vue'

const record: RecordRemovalTarget = { kind: 'record', recordId: '7' }

/**
 * Mounts the dialog with a removal already pending. The fake text function returns the key
 * followed by its parameters as JSON, so the tests check which text is chosen and not its wording:
 * three stale reviews read removal.stale.reviews{"count":3}.
 */
function dialogFor(target: RecordRemovalTarget, operation: UndoOperation, staleReviews = 0, reversible = false) {
  const pending = { target, subject: 'Soup', plan: { operation, reversible, staleReviews } }
  const state = { pending, undoWindow: null, canUndo: false, busy: false, failure: null }
  const text = (key: string, parameters?: object) => key + (parameters ? JSON.stringify(parameters) : '')
  return mountWithApp(RemovalConfirmation, { props: { state, text } })
}

// purge_create is listed twice on purpose: for a record the button says delete, for an activity
// undo. The label therefore depends on the target as well as on the operation.
it.each<[RecordRemovalTarget, UndoOperation, string]>([
  [record, 'retract', 'removal.remove'],
  [record, 'purge_create', 'removal.delete'],
  [{ kind: 'planItem', planItemId: '1' }, 'delete_plan_item', 'removal.delete'],
  [{ kind: 'activity', activityId: '1' }, 'purge_create', 'removal.undo'],
])('names what will happen to %o by %s', async (target, operation, label) => {
  const dialog = dialogFor(target, operation)
  // The heading follows the operation alone, unlike the button.
  expect(dialog.text()).toContain(`removal.heading.${operation}`)
  expect(dialog.text()).not.toContain('removal.stale')
  await dialog.get(`button[title="${label}"]`).trigger('click')
  expect(dialog.emitted('confirm')).toHaveLength(1)
})

it('says where to bring back what can be brought back, and of nothing else that it can', () => {
  expect(dialogFor(record, 'retract', 0, true).text()).toContain('removal.bringBack')
  // Relies on the default of dialogFor, which is not reversible.
  expect(dialogFor({ kind: 'planItem', planItemId: '1' }, 'delete_plan_item').text()).not.toContain('removal.bringBack')
})

it('says so where another recording of the session goes along', async () => {
  const dialog = dialogFor(record, 'retract', 0, true)
  expect(dialog.text()).not.toContain('removal.otherRecordings')
  // The rest of the state is kept and only the pending removal replaced, so the same dialog has to
  // react to the new plan.
  const { state } = dialog.props()
  const plan = { operation: 'retract', reversible: true, staleReviews: 0, otherRecordings: 1 } as const
  await dialog.setProps({ state: { ...state, pending: { target: record, subject: 'Run', plan } } })
  expect(dialog.text()).toContain('removal.otherRecordings{"count":1}')
})

it('tells which reviews lose their ground, and why a removal failed', async () => {
  const dialog = dialogFor(record, 'retract', 3)
  expect(dialog.text()).toContain('removal.stale.reviews{"count":3}')
  const { state } = dialog.props()
  // Without a detail the general text is shown.
  await dialog.setProps({ state: { ...state, failure: { detail: null } } })
  expect(dialog.get('[role=alert]').text()).toBe('removal.failed')
  // The match is exact: a detail takes the place of the general text and is not added to it.
  await dialog.setProps({ state: { ...state, failure: { detail: 'It is part of a plan.' } } })
  expect(dialog.get('[role=alert]').text()).toBe('It is part of a plan.')
})
