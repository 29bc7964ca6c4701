/*
 * Runs `useListEditor` on a plain object whose `items` are replaced by each edit, so the tests can
 * compare both content and identity of the list. An effect scope takes the place of a component,
 * and faked timers decide when the offer to undo runs out.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { effectScope } from 'vue'
import { undoOfferMilliseconds } from '../feedback/removalController'
import { useListEditor } from './useListEditor'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

function edit(start: string[]) {
  const list = { items: start }
  const scope = effectScope()
  const editor = scope.run(() =>
    useListEditor(
      () => list.items,
      (items) => (list.items = items),
    ),
  )
  // `run` gives undefined in a scope that has been stopped; the check also narrows the type.
  if (!editor) throw new Error('The scope has ended.')
  return { list, editor, scope }
}

it('puts a removed entry back where it was, without changing a list in place', () => {
  const start = ['a', 'b', 'c']
  const { list, editor } = edit(start)
  editor.remove(1)
  editor.add('d')
  expect(list.items).toEqual(['a', 'c', 'd'])
  editor.removal.undo()
  expect(list.items).toEqual(['a', 'b', 'c', 'd'])
  expect(start).toEqual(['a', 'b', 'c'])

  // d is remembered at index 3, but the list has shrunk to one entry by the time of the undo. The
  // splice then puts it at the end.
  editor.remove(3)
  list.items = ['a']
  editor.removal.undo()
  expect(list.items).toEqual(['a', 'd'])
})

it('offers only the latest removal, and only for eight seconds', () => {
  const { list, editor } = edit(['a', 'b', 'c'])
  editor.remove(0)
  vi.advanceTimersByTime(undoOfferMilliseconds - 1)
  // Restarts the time limit, one millisecond before the first offer would end. The list is now b,
  // c, so index 0 means b.
  editor.remove(0)
  vi.advanceTimersByTime(undoOfferMilliseconds - 1)
  expect(editor.removal.pending.value).toEqual({ entry: 'b', index: 0 })
  editor.removal.undo()
  // The first undo has emptied the offer, so this one does nothing; b would otherwise come back
  // twice.
  editor.removal.undo()
  expect(list.items).toEqual(['b', 'c'])

  editor.remove(0)
  vi.advanceTimersByTime(undoOfferMilliseconds)
  editor.removal.undo()
  expect(list.items).toEqual(['c'])
})

it('moves entries within the list and ignores positions outside of it', () => {
  const { list, editor } = edit(['a', 'b', 'c'])
  editor.move(0, 2)
  expect(list.items).toEqual(['b', 'c', 'a'])
  const before = list.items
  editor.move(2, 1)
  editor.move(0, -1)
  // The target, 5 - 4 = 1, lies within the list, but the entry to move doesn't. Both ends have to
  // be checked.
  editor.move(5, -4)
  editor.remove(3)
  editor.remove(-1)
  // The very same array: an ignored edit doesn't even hand over an equal copy.
  expect(list.items).toBe(before)
})
