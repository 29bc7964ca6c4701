import { expect, it } from 'vitest'
import { storedBody } from './storedBody'

it('follows a record that another process changes, and lets no reader change what the next one gets', () => {
  const first = storedBody(1, '{"values":[1]}') as { values: number[] }
  expect(() => first.values.push(2)).toThrow(TypeError)
  expect(storedBody(1, '{"values":[1]}')).toBe(first)
  expect(storedBody(1, '{"values":[3]}')).toEqual({ values: [3] })
})
