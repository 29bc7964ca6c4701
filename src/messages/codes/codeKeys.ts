import { keyFromCode, type MessageKey } from '../messageKey'

/** Message keys by the codes that have a message of their own; any other code keeps the label that came with it. */
export type CodeKeys = Readonly<Record<string, MessageKey>>

export function codeKeys(prefix: string, codes: readonly string[], suffix = ''): CodeKeys {
  // Codes come from the server: without a prototype, `constructor` is as unknown as any other.
  const keys: Record<string, MessageKey> = Object.create(null)
  for (const code of codes) keys[code] = keyFromCode(`${prefix}.${code}${suffix}`)
  return Object.freeze(keys)
}
