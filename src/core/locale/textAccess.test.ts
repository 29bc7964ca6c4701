// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { messages } from '@/messages/en'
import { keyFromCode } from '@/messages/messageKey'
import type { MessageTree } from '@/messages/messageTree'
import { localisation, setLocale } from './localisation'
import { text } from './textAccess'

/**
 * Flattens the tree into dotted keys: a string `b` inside a branch `a` gives `a.b`, and a branch
 * without entries gives nothing.
 */
const keysOf = (tree: MessageTree): string[] =>
  Object.entries(tree).flatMap(([name, entry]) =>
    typeof entry === 'string' ? name : keysOf(entry).map((key) => `${name}.${key}`),
  )

it.each(['en', 'de'] as const)('reads every message in %s as the library does', async (locale) => {
  await setLocale(locale)
  const names = [...JSON.stringify(messages).matchAll(/\{(\w+)\}/g)].map(([, name]) => name)
  // Each value contains `$&` and its own placeholder, so reading it as a replacement pattern, or
  // filling it in a second time, would show as a difference from the library.
  const all = Object.fromEntries(names.map((name) => [name, `$& {${name}}`]))
  const different = [{ count: 2 }, { ...all, count: 1.5 }, { name: null }].flatMap((parameters) =>
    keysOf(messages).filter(
      (key) => text(keyFromCode(key), parameters) !== localisation.global.t(key, { ...parameters }),
    ),
  )
  expect(different).toEqual([])
})
