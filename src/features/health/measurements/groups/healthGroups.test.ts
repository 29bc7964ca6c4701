/*
 * Checks how metrics are sorted into cards and how a saved card layout with a recovery card is
 * carried over.
 */
import { expect, it } from 'vitest'
import { groupHealthMetrics, healthCardLayoutMigration } from './healthGroups'

it('groups metrics in the order of the page, with the unknown ones last', () => {
  // The first code belongs to no group, and the two heart codes come in the reverse of their table
  // order.
  const items = ['mystery', 'heart_rate', 'resting_heart_rate'].map((code) => ({ code }))
  const groups = groupHealthMetrics(items, ['activity'])
  expect(groups.map((group) => [group.code, ...group.items.map(({ code }) => code)])).toEqual([
    ['activity'],
    ['heart', 'resting_heart_rate', 'heart_rate'],
    ['other', 'mystery'],
  ])
})

it.each([
  [[], ['heart', 'stress', 'blood_pressure'], []],
  [['recovery'], ['stress', 'heart', 'blood_pressure'], ['stress']],
  [['heart'], ['heart', 'stress', 'blood_pressure'], ['blood_pressure']],
  [
    ['recovery', 'sleep', 'heart'],
    ['heart', 'stress', 'blood_pressure'],
    ['sleep', 'heart', 'stress', 'blood_pressure'],
  ],
])('carries over an old layout that hid %j', (hid, middle, hidden) => {
  // recovery stands before heart, so a visible recovery hands its place to heart. If it alone is
  // hidden, stress gets that place and heart stays where it was.
  const old = { order: ['sleep', 'recovery', 'heart', 'activity'], hidden: hid, added: ['recovery'] }
  expect(healthCardLayoutMigration.apply(old)).toEqual({
    order: ['sleep', ...middle, 'activity'],
    hidden,
    added: ['heart', 'stress'],
  })
})
