/*
 * Checks that the label tables lead to real messages in German and English and hold no keys for
 * other text.
 */
import { expect, it } from 'vitest'
import { messages as german } from '@/messages/de'
import { messages as english } from '@/messages/en'
import type { MessageTree } from '@/messages/messageTree'
import * as tables from './labelKeys'

/**
 * Walks the dotted key one name at a time; a path that leaves the tree ends as undefined.
 */
const messageAt = (tree: MessageTree, key: string) =>
  key
    .split('.')
    .reduce<string | MessageTree | undefined>((node, name) => (typeof node === 'object' ? node[name] : undefined), tree)

it('has a message in both languages for every code', () => {
  const keys = Object.values(tables).flatMap((table) => Object.values<string>(table))
  // The total is 54, so a code added to any list needs this sum changed too.
  expect(keys).toHaveLength(5 + 12 + 7 + 6 + 3 + 5 + 9 + 3 + 4)
  const missing = keys.filter((key) => [english, german].some((tree) => typeof messageAt(tree, key) !== 'string'))
  expect(missing).toEqual([])
})

it('knows the flows of days and of periods, and nothing else', () => {
  expect(tables.cycleFlowLabelKeys.none).toBe('cycle.flowValue.none')
  expect(tables.cycleFlowLabelKeys.not_recorded).toBe('cycle.flowValue.not_recorded')
  // Ordinary objects inherit `constructor`, so a plain lookup would find something there.
  const typed = ['keto', 'constructor'].map((diet) => tables.profileDietLabelKeys[diet])
  expect(typed).toEqual([undefined, undefined])
})
