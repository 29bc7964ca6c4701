/*
 * Checks that ticks are collected while the dialog is open and handed over once it closes: null
 * means all options, an empty list none.
 */
import { expect, it } from 'vitest'
import { PendingOverviewSelection } from './pendingOverviewSelection'

it('commits a selection when its dialog closes, and only then', () => {
  const pending = new PendingOverviewSelection()
  const groups = ['a', 'b'].map((code) => ({ code, label: code, options: [] }))
  pending.open(groups, { a: ['x'] })
  pending.toggle('a', 'y')
  pending.toggle('a', 'x')
  pending.toggle('b', 'ignored while all are chosen')
  expect(pending.close()).toEqual({ a: ['y'], b: null })
  // A second close hands over nothing, so a selection isn't committed twice.
  expect(pending.close()).toBeUndefined()
  pending.open(groups, { a: ['x'] })
  pending.all('a', true)
  pending.all('b', false)
  expect(pending.close()).toEqual({ a: null, b: [] })
})
