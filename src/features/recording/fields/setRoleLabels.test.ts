/*
 * Pins that a typed role keeps its case, and that a name every object inherits, such as toString,
 * isn't taken for a role.
 */
import { expect, it } from 'vitest'
import { isKnownSetRole, normaliseSetRole } from './setRoleLabels'

it('trims a typed role, takes nothing as a working set, and keeps unknown words', () => {
  expect([' warmup ', '  ', undefined, 'Warmup'].map(normaliseSetRole)).toEqual([
    'warmup',
    'working',
    'working',
    'Warmup',
  ])
})

it('knows exactly its own roles', () => {
  expect(['drop', 'failure', 'drop set', 'Warmup', '', 'toString'].filter(isKnownSetRole)).toEqual(['drop', 'failure'])
})
