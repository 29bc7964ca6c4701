/*
 * Pins the clamping and mixing of effort colours: step 4 lies at 3 * 4 / 9 = 1.33, so level 2
 * keeps 66.7%.
 */
import { expect, it } from 'vitest'
import { effortStepColor } from './effortColor'

it.each([
  [0, 'var(--effort-1)'],
  [1, 'var(--effort-1)'],
  [4, 'color-mix(in oklch, var(--effort-2) 66.7%, var(--effort-3))'],
  [5, 'color-mix(in oklch, var(--effort-2) 22.2%, var(--effort-3))'],
  [10, 'var(--effort-5)'],
  [12, 'var(--effort-5)'],
])('draws step %d between its neighbouring levels', (step, color) => {
  expect(effortStepColor(step)).toBe(color)
})
