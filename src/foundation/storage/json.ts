/** A deep copy of JSON data; what JSON can't hold is dropped. */
export const jsonClone = <Value>(value: Value): Value => JSON.parse(JSON.stringify(value))

/** The order of an object's members counts. */
export const jsonEqual = (first: unknown, second: unknown): boolean =>
  first === second || JSON.stringify(first) === JSON.stringify(second)

export type PlainObject = Readonly<Record<string, unknown>>

export const isPlainObject = (value: unknown): value is PlainObject =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

export const isTextList = (value: unknown): value is string[] =>
  Array.isArray(value) && value.every((each) => typeof each === 'string')
