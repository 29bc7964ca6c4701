/*
 * Tests that a label differing from the title only in case and outer spaces is dropped, and that a
 * single round is not mentioned.
 */
import { expect, it } from 'vitest'
import { planBlockSummary } from './planBlockSummary'

it('sums a planned block up without repeating its title', () => {
  expect(planBlockSummary({ itemTitle: 'warm-up', blockLabel: ' Warm-up ', repeatCount: 1 })).toBeUndefined()
  expect(planBlockSummary({ itemTitle: 'Legs', blockLabel: 'Squats', repeatCount: 3, completion: '5 reps' })).toBe(
    'Squats · 3× · 5 reps',
  )
})
