import { randomUUID } from 'node:crypto'
import { z } from 'zod'

export type Extreme = 'largest' | 'smallest'

/** Where a list may be of any length. */
const longList = 300

/** From the largest to the smallest, one for each form that a text can have. */
const texts = (): readonly string[] => [
  '🧗'.repeat(110_000),
  `/${'🧗'.repeat(1000)}`,
  `https://example.org/${'a'.repeat(400)}`,
  randomUUID(),
  ...[80, 30, 3].map((length) => 'z'.repeat(length)),
  ...[14, 10, 8].map((length) => '9'.repeat(length)),
  '2026-03-05T23:59:59.999999+13:45',
  '2026-03-05',
  '23:59',
  '.',
  ' ',
  '',
]
const numbers = [Number.MAX_VALUE, Number.MAX_SAFE_INTEGER, 1, Number.MIN_VALUE, 0, -Number.MAX_VALUE]

/** The first value that the schema takes, cut to its limit if need be. */
function firstAccepted(schema: z.core.$ZodType, values: readonly (string | number)[]): string | number {
  for (const value of values) {
    const limit = Number(z.safeParse(schema, value).error?.issues.find(({ code }) => code === 'too_big')?.['maximum'])
    const cut = Number.isNaN(limit) ? value : typeof value === 'string' ? value.slice(0, limit) : limit
    if (z.safeParse(schema, cut).success) return cut
  }
  throw new Error('No known value has the form that the schema wants')
}

function listLength(schema: z.core.$ZodType, extreme: Extreme): number {
  const issues = z.safeParse(schema, extreme === 'largest' ? Array(100_000).fill(null) : []).error?.issues ?? []
  const limit = issues.find(({ code }) => code === 'too_big' || code === 'too_small')
  return Number(limit?.['maximum'] ?? limit?.['minimum'] ?? (extreme === 'largest' ? longList : 0))
}

/**
 * The largest or the smallest value of a schema. A list is as long as it may be; only its first entry is of the largest
 * kind, because lists in lists would fill the memory. What the schema demands beyond the form of its fields is not met.
 */
export function extremeOf(schema: z.core.$ZodType, extreme: Extreme): unknown {
  const { def } = (schema as z.core.$ZodTypes)._zod
  const isLargest = extreme === 'largest'
  switch (def.type) {
    case 'object':
      return Object.fromEntries(Object.entries(def.shape).map(([name, field]) => [name, extremeOf(field, extreme)]))
    case 'array':
      return Array.from({ length: listLength(schema, extreme) }, (_, index) =>
        extremeOf(def.element, index === 0 ? extreme : 'smallest'),
      )
    case 'union': {
      const values = def.options.map((option) => extremeOf(option, extreme))
      const lengths = values.map((value) => JSON.stringify(value)?.length ?? 0)
      return values[lengths.indexOf(isLargest ? Math.max(...lengths) : Math.min(...lengths))]
    }
    case 'optional':
      return isLargest ? extremeOf(def.innerType, extreme) : undefined
    case 'nullable':
      return isLargest ? extremeOf(def.innerType, extreme) : null
    case 'default':
    case 'prefault':
    case 'catch':
    case 'readonly':
      return extremeOf(def.innerType, extreme)
    case 'pipe':
      return extremeOf(def.in, extreme)
    case 'literal':
      return def.values.at(-1)
    case 'enum':
      return Object.values(def.entries).at(-1)
    case 'boolean':
      return isLargest
    case 'number':
      return firstAccepted(schema, isLargest ? numbers : numbers.toReversed())
    default:
      return firstAccepted(schema, isLargest ? texts() : texts().toReversed())
  }
}
