/*
 * Builds a small parser function for each schema and keeps it in a weak map, so the work of
 * reading the schema is done once. A parser returns the resulting value or the invalid symbol,
 * which containers pass upwards at once. Kinds that are not handled here are given to zod's inner
 * parse, and a final invalid makes the schema parse again from the start. Arrays and objects are
 * copied only when something in them changes.
 */
import { z } from 'zod'

/** Returns what a schema makes of a value, or `invalid`. */
type Parser = (value: unknown) => unknown
/**
 * A symbol of its own, because undefined, null and false can all be valid results.
 */
const invalid = Symbol('invalid')

const parsers = new WeakMap<z.core.$ZodType, Parser>()

/**
 * Parses like the schema's own `parse`, several times faster where the page's policy keeps zod from generating code: for
 * large answers. Only plain data of the common kinds is looked at here; zod sees the rest, and every failure. What the
 * schema leaves as it is becomes part of the result without being copied.
 */
export function parseQuickly<Schema extends z.ZodType>(schema: Schema, value: unknown): z.output<Schema> {
  const parsed = parserOf(schema)(value)
  // The parsers stop at the first failure and keep no issues. The second parse by zod collects the
  // full list and throws the error.
  return parsed === invalid ? schema.parse(value) : (parsed as z.output<Schema>)
}

function parserOf(schema: z.core.$ZodType): Parser {
  // The parsers of array elements and object fields are built along with their container; those of
  // a tagged union's options wait until a value needs them.
  const parser = parsers.get(schema) ?? withChecks(schema, parserOfKind(schema as z.core.$ZodTypes))
  parsers.set(schema, parser)
  return parser
}

/** Runs the bounds, patterns and refinements of a schema, which zod keeps as one list. */
function withChecks(schema: z.core.$ZodType, parse: Parser): Parser {
  // Some schemas, such as z.int(), are themselves a check. That one goes ahead of the checks added
  // to it.
  const own: z.core.$ZodCheck<unknown>[] = schema instanceof z.core.$ZodCheck ? [schema] : []
  const checks = [...own, ...((schema._zod.def.checks ?? []) as z.core.$ZodCheck<unknown>[])]
  if (checks.length === 0) return parse
  return (value) => {
    const parsed = parse(value)
    if (parsed === invalid) return invalid
    const payload: z.core.ParsePayload = { value: parsed, issues: [] }
    for (const { _zod } of checks) {
      if (_zod.def.when?.(payload) === false) continue
      // A check may replace payload.value, as trimming does, so the order matters: the next check
      // sees the new value. A truthy return is the promise of an asynchronous check, which is left
      // to the schema's own parse.
      if (_zod.check(payload) || payload.issues.length > 0) return invalid
    }
    return payload.value
  }
}

function parserOfKind(schema: z.core.$ZodTypes): Parser {
  const { def } = schema._zod
  const askZod: Parser = (value) => {
    // This is zod's parse without the schema's checks. withChecks runs those afterwards, so an
    // overwrite that adds '!' makes 'a!' and not 'a!!'.
    const result = schema._zod.parse({ value, issues: [] }, { async: false })
    return result instanceof Promise || result.issues.length > 0 ? invalid : result.value
  }
  switch (def.type) {
    case 'string':
      return (value) => (typeof value === 'string' ? value : askZod(value))
    case 'boolean':
      return (value) => (typeof value === 'boolean' ? value : askZod(value))
    case 'number':
      // NaN, Infinity and values of another type go to zod, which also does the coercion: '1'
      // becomes 1 only if the schema coerces.
      return (value) => (Number.isFinite(value) ? value : askZod(value))
    case 'enum':
    case 'literal': {
      const values: ReadonlySet<unknown> | undefined = schema._zod.values
      return (value) => (values?.has(value) ? value : invalid)
    }
    case 'nullable': {
      const parse = parserOf(def.innerType)
      return (value) => (value === null ? null : parse(value))
    }
    case 'optional':
    case 'default':
    case 'prefault': {
      const parse = parserOf(def.innerType)
      return (value) => {
        const parsed = value === undefined ? undefined : parse(value)
        // Zod decides what undefined becomes, whether it was the input or what the inner parser
        // returned: it may stay undefined or turn into a default.
        return parsed === undefined ? askZod(value) : parsed
      }
    }
    case 'array':
      return arrayParser(parserOf(def.element))
    case 'object':
      return objectParser(def.shape, askZod)
    case 'union': {
      // A plain union has no tag to choose by, so zod tries its options.
      if (!(schema instanceof z.core.$ZodDiscriminatedUnion)) return askZod
      const { discriminator } = schema._zod.def
      return (value) => {
        // The tag picks one option and only that one is parsed. A value that is no object, or has
        // an unknown tag, goes to zod.
        const option = isObject(value) && z.getDiscriminatedOption(schema, value[discriminator] as never)
        return option ? parserOf(option)(value) : askZod(value)
      }
    }
    default:
      return askZod
  }
}

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

const arrayParser =
  (parse: Parser): Parser =>
  (value) => {
    if (!Array.isArray(value)) return invalid
    let result: unknown[] = value
    for (let index = 0; index < value.length; index++) {
      const parsed = parse(value[index])
      // Comparing first keeps the usual case short: an unchanged element needs neither a copy nor
      // the test for invalid.
      if (parsed === value[index]) continue
      if (parsed === invalid) return invalid
      // Copies on the first change only, so the caller's array is never written to: [' a', 'b']
      // with trimming gives a new array, ['b'] the same one.
      if (result === value) result = [...value]
      result[index] = parsed
    }
    return result
  }

function objectParser(shape: z.core.$ZodShape, askZod: Parser): Parser {
  // A Map knows only the keys put into it, so a field called "constructor" or "toString" does not
  // find something inherited.
  const fields = new Map(Object.entries(shape).map(([key, schema]) => [key, parserOf(schema)]))
  const needed = Object.keys(shape).filter((key) => !(shape[key]?._zod.optin === 'optional' && shape[key]._zod.optout))
  return (value) => {
    if (!isObject(value)) return invalid
    let result = value
    let found = 0
    for (const key in value) {
      const parse = fields.get(key)
      // Whether an unknown field is dropped, refused or checked depends on the kind of object, so
      // zod parses the whole value again.
      if (!parse) return askZod(value)
      found++
      const field = value[key]
      const parsed = parse(field)
      if (parsed === field) continue
      if (parsed === invalid) return invalid
      if (result === value) result = { ...value }
      result[key] = parsed
    }
    // Every key seen was a known one, so equal counts mean that no field is missing.
    if (found === fields.size) return result
    for (const key of needed) {
      if (Object.hasOwn(value, key)) continue
      // Its default, if it has one.
      const parsed = fields.get(key)?.(undefined)
      if (parsed === invalid) return invalid
      // Undefined alone does not tell whether the missing key may stay away, so zod decides for
      // the whole object.
      if (parsed === undefined) return askZod(value)
      if (result === value) result = { ...value }
      result[key] = parsed
    }
    return result
  }
}
