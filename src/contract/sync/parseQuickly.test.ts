/*
 * Compares parseQuickly with zod's own parse over many schemas and values, and expects the same
 * result or the same issues. Each value is frozen and then parsed both ways, and the two outcomes
 * are compared as plain data. The values come from a full snapshot, from a small snapshot with one
 * part changed at a time, and from a table with a row for each kind of schema.
 */
import { describe, expect, it } from 'vitest'
import { z } from 'zod'
import { deepFreeze } from '@/contract/programmes/deepFreeze'
import { fullSnapshot } from '../../../bench/fullSnapshot'
import { parseQuickly } from './parseQuickly'
import { CompanionSnapshotPatchSchema, CompanionSnapshotSchema } from './snapshot'
import { snapshotFixture } from '@tests/support/snapshotFixture'

/**
 * Turns a thrown error into data, so that failures can be compared like results. An error that is
 * not zod's is kept whole, so a TypeError in one way alone shows up as a difference.
 */
const outcomeOf = (parse: () => unknown): { value: unknown } | { issues: unknown } => {
  try {
    return { value: parse() }
  } catch (error) {
    return { issues: error instanceof z.ZodError ? error.issues : error }
  }
}

/** What both ways make of a value that throws when it is written into. */
function inBothWays(schema: z.ZodType, value: unknown) {
  // Freezing comes before both parses: a parser that wrote into its input would throw here instead
  // of quietly changing what the other one sees.
  deepFreeze(value)
  return { quick: outcomeOf(() => parseQuickly(schema, value)), zod: outcomeOf(() => schema.parse(value)) }
}

/** The value with each of its parts changed, one at a time. */
function* changesOf(value: unknown, path = ''): Generator<[path: string, changed: unknown]> {
  // These five replacements are made at every depth. The text has spaces around a digit, so
  // trimming and coercion would both show, and -0.5 is neither whole nor positive.
  yield [`${path} undefined`, undefined]
  yield [`${path} null`, null]
  yield [`${path} as an empty object`, {}]
  yield [`${path} as a text`, ' 1 ']
  yield [`${path} as a number`, -0.5]
  if (Array.isArray(value)) {
    yield [`${path} twice as long`, [...value, ...value]]
    for (const [index, entry] of value.entries()) {
      // The inner call changes only the entry; the copy made here puts it back into the whole, so
      // each yielded value is complete. For [1] that makes 11 changes: five of the list, the
      // doubled list, and five of its entry.
      for (const [place, changed] of changesOf(entry, `${path}.${index}`)) yield [place, value.with(index, changed)]
    }
  } else if (typeof value === 'object' && value !== null) {
    yield [`${path} with an unknown field`, { ...value, unknown: 1 }]
    for (const [key, field] of Object.entries(value)) {
      // Leaves the key out altogether, which is a different case from the key being there with
      // undefined.
      const { [key]: _removed, ...rest } = { ...value } as Record<string, unknown>
      yield [`${path} without ${key}`, rest]
      for (const [place, changed] of changesOf(field, `${path}.${key}`)) yield [place, { ...value, [key]: changed }]
    }
  }
}

describe('parsing quickly gives what the schema gives', () => {
  it('for the largest snapshot', () => {
    const { quick, zod } = inBothWays(CompanionSnapshotSchema, fullSnapshot())
    // The strict comparison tells a missing key from one that holds undefined, which toEqual would
    // not.
    expect(quick).toStrictEqual(zod)
    // Without this, two equal lists of issues would pass too, and the path for valid data might go
    // untested.
    expect(quick).toHaveProperty('value')
  })

  it('for a snapshot with anything in it changed', () => {
    const outcomes = new Set<string>()
    for (const [place, changed] of changesOf(snapshotFixture())) {
      const { quick, zod } = inBothWays(CompanionSnapshotPatchSchema, changed)
      expect(quick, place).toStrictEqual(zod)
      outcomes.add(Object.keys(quick).join())
    }
    // Both outcomes must have occurred, or the changes would have tested only acceptance or only
    // refusal.
    expect([...outcomes].sort()).toEqual(['issues', 'value'])
  })

  // Trimming runs before the length check, so ' ' becomes '' and is refused.
  const trimmed = z.string().trim().min(1)
  const tagged = z.discriminatedUnion('kind', [
    z.object({ kind: z.literal('a'), size: z.number() }),
    z.strictObject({ kind: z.enum(['b', 'c']), text: trimmed }),
  ])
  // Each row gives a name, a schema and the values to try. 2 ** 60 is a finite whole number
  // outside the safe range, which z.int() refuses. The overwrite row would give 'a!!' if a check
  // ran twice. JSON.parse is used for "__proto__" because it creates an own key of that name,
  // while an object literal would set the prototype.
  it.each<[string, z.ZodType, unknown[]]>([
    ['text', trimmed, [' a ', ' ', 'a', 1]],
    ['number', z.int().min(1), [1, 1.5, 0, NaN, Infinity, 2 ** 60]],
    ['coerced', z.coerce.number(), ['1', 'a', 2]],
    ['overwritten once', z.coerce.string().overwrite((text) => `${text}!`), ['a', 1]],
    [
      'object',
      z.object({ a: z.number(), b: trimmed.optional() }),
      [{ a: 1, c: 2 }, { a: 1, b: undefined }, { b: 'b' }, []],
    ],
    [
      'object with defaults',
      z.object({ a: z.number(), b: z.array(trimmed).default([]), c: z.number().nullable().default(null) }),
      [{ a: 1 }, { a: 1, b: ['x'] }, { b: [] }, { a: 1, c: undefined }],
    ],
    ['strict object', z.strictObject({ a: z.unknown() }), [{ a: 1 }, {}, { a: undefined }, { a: 1, b: 1 }]],
    [
      'object with names that every object knows',
      z.object({ constructor: z.unknown(), more: z.record(z.string(), z.number()).optional() }),
      [{}, JSON.parse('{ "constructor": 1, "__proto__": 2, "more": { "toString": 3, "__proto__": 4 } }')],
    ],
    ['loose object', z.looseObject({ a: trimmed }), [{ a: ' a', b: 2 }]],
    [
      'object with other fields',
      z.object({ a: z.number() }).catchall(z.string()),
      [
        { a: 1, b: 'b' },
        { a: 1, b: 2 },
      ],
    ],
    ['exactly optional', z.object({ a: z.number().exactOptional() }), [{}, { a: undefined }]],
    ['default', z.object({ a: z.array(trimmed).default(['b']) }), [{}, { a: undefined }, { a: [' a'] }, { a: null }]],
    ['optional default', z.object({ a: z.number().default(1).optional() }), [{}, { a: undefined }]],
    ['prefault', z.object({ a: trimmed.prefault(' b ') }), [{}, { a: ' a' }]],
    ['catch', z.object({ a: z.number().catch(0) }), [{}, { a: 'a' }, { a: 1 }]],
    ['transform', z.array(z.string().transform(Number)).max(2), [['1', '2'], ['1', '2', '3'], [1]]],
    ['refined', z.object({ a: trimmed }).refine(({ a }) => a === 'a'), [{ a: ' a' }, { a: 'b' }]],
    [
      'tagged',
      tagged,
      [{ kind: 'a', size: 1, b: 1 }, { kind: 'b', text: ' a' }, { kind: 'c', text: 1 }, { kind: 'd' }, {}, null],
    ],
    ['union', z.union([z.object({ a: trimmed }), z.number()]).nullable(), [{ a: ' a', b: 1 }, 1, null, 'a']],
    ['record', z.record(trimmed, z.number()), [{ ' a ': 1 }, { a: 'a' }]],
    ['tuple', z.tuple([trimmed, z.number()]), [[' a', 1], [1]]],
    ['intersection', z.object({ a: z.number() }).and(z.object({ b: trimmed })), [{ a: 1, b: ' b' }, { a: 1 }]],
  ])('for a schema of the kind: %s', (_kind, schema, values) => {
    for (const value of values) {
      const { quick, zod } = inBothWays(schema, value)
      expect(quick, JSON.stringify(value)).toStrictEqual(zod)
    }
  })
})
