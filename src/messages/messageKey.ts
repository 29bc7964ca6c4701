import type { messages } from './en'

type KeysOf<Tree> = {
  [Name in keyof Tree & (string | number)]: Tree[Name] extends string ? `${Name}` : `${Name}.${KeysOf<Tree[Name]>}`
}[keyof Tree & (string | number)]

/** Every key of the English catalogue. A test holds the German one to the same keys. */
export type MessageKey = KeysOf<typeof messages>

/** What follows `Family.` in the keys of one family. */
export type KeyIn<Family extends string> = MessageKey extends infer Key
  ? Key extends `${Family}.${infer Rest}`
    ? Rest
    : never
  : never

/** The one way around the check: a key built from a code that the server sends, which may have no message. */
export const keyFromCode = (key: string): MessageKey => key as MessageKey
