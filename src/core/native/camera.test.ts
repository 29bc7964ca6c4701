/*
 * Checks how a cancelled camera is told from a failed one. A code decides alone, so the third case
 * is false despite its message; without one the message counts, but only on an `Error`.
 */
import { expect, it } from 'vitest'
import { isCameraCancelled } from './camera'

it.each([
  [Object.assign(new Error('x'), { code: 'OS-PLUG-CAMR-0006' }), true],
  [Object.assign(new Error('x'), { code: 'OS-PLUG-CAMR-0020' }), true],
  [Object.assign(new Error('The person cancelled'), { code: 'OS-PLUG-CAMR-0003' }), false],
  [new Error('User Cancelled photos app'), true],
  [new Error('No camera'), false],
  ['cancelled', false],
])('tells whether the person closed the camera: %s', (error, cancelled) => {
  expect(isCameraCancelled(error)).toBe(cancelled)
})
