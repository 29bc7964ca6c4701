/*
 * Checks that a listed code is recognised and `body_weight` is refused.
 */
import { expect, it } from 'vitest'
import { isHealthMetricCode } from './healthMetricCodes'

it('leaves the body weight to the body', () => {
  expect([isHealthMetricCode('vo2_max'), isHealthMetricCode('body_weight')]).toEqual([true, false])
})
