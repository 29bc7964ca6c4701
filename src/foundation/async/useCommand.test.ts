// @vitest-environment happy-dom
import { expect, it, vi } from 'vitest'
import { RoutineError } from '@/contract/workouts/refusals'
import { manualAnswers } from '@tests/support/manualAnswers'
import { setUpWithApp } from '@tests/support/mountWithApp'
import { useCommand } from './useCommand'

type Draft = { title: string }

function start() {
  const server = manualAnswers<number, [Draft, string]>()
  const onSaved = vi.fn()
  const { result: save, unmount } = setUpWithApp(() => useCommand(server.ask, { onSaved }))
  // Counts the different request ids over all calls so far: 1 means that the server can recognise
  // the second try as the first write.
  const distinctIds = () => new Set(server.calls.map(([, requestId]) => requestId)).size
  return { server, save, onSaved, unmount, distinctIds }
}

it('sends once on a double tap, and reports the save only when it is confirmed', async () => {
  const { server, save, onSaved } = start()
  const first = save.run({ title: 'Run' })
  // `busy` is set before `send` is called, so the second tap returns false without waiting for the
  // first.
  expect(await save.run({ title: 'Run' })).toBe(false)
  expect([save.busy, server.calls.length, onSaved.mock.calls]).toEqual([true, 1, []])
  await server.answer(7)
  expect([await first, save.busy, onSaved.mock.calls]).toEqual([true, false, [[7, { title: 'Run' }]]])
})

type Started = ReturnType<typeof start>
// Each row settles the first try in its own way and gives the number of ids expected over both
// tries. Only a known outcome, or a reset after the failure, forgets the id. A reset while busy
// returns early, so the unknown outcome that follows still leaves one id.
it.each<[string, number, (started: Started) => Promise<unknown>, string]>([
  ['an unknown outcome', 1, ({ server }) => server.fail(), 'Run'],
  ['an unknown outcome and a reset', 2, ({ server, save }) => server.fail().then(save.reset), 'Run'],
  ['a reset while busy', 1, ({ server, save }) => (save.reset(), server.fail()), 'Run'],
  ['a refusal', 2, ({ server }) => server.fail(new RoutineError('No.')), 'Run'],
  ['a success', 2, ({ server }) => server.answer(7), 'Run'],
])('after %s, two tries have %d request id(s)', async (_case, expected, settle, title) => {
  const started = start()
  void started.save.run({ title: 'Run' })
  await settle(started)
  void started.save.run({ title })
  expect([started.server.calls.length, started.distinctIds()]).toEqual([2, expected])
})

it('sends nothing but the same input until its outcome is known', async () => {
  const { server, save } = start()
  void save.run({ title: 'Run' })
  await server.fail()
  // The failure left it open whether 'Run' arrived, so 'Ride' differs from the last write and is
  // held back; the server still has one call.
  expect([await save.run({ title: 'Ride' }), save.pending, server.calls.length]).toEqual([false, true, 1])
  void save.run({ title: 'Run' })
  // Repeating 'Run' was allowed and is now refused, which settles the outcome and lets 'Ride' go
  // out as the third call.
  await server.fail(new RoutineError('No.'))
  expect(save.pending).toBe(false)
  void save.run({ title: 'Ride' })
  expect(server.calls.map(([{ title }]) => title)).toEqual(['Run', 'Run', 'Ride'])
})

it('keeps a refusal apart from an unknown outcome', async () => {
  const { server, save } = start()
  void save.run({ title: 'Run' })
  await server.fail(new RoutineError('The title is taken.'))
  expect(save.failure).toMatchObject({ refused: true, reason: 'The title is taken.' })
  void save.run({ title: 'Run' })
  // A new run clears the old failure at once, before its own answer is there.
  expect(save.failure).toBeNull()
  // A `TypeError` carries no `refused` field, so the outcome counts as unknown and its message is
  // not offered as a reason.
  await server.fail(new TypeError('Failed to fetch'))
  expect(save.failure).toMatchObject({ refused: false, reason: null })
})

it('lets nothing follow a save whose view has gone', async () => {
  const { server, save, onSaved, unmount } = start()
  const saving = save.run({ title: 'Run' })
  unmount()
  await server.answer(7)
  // The write itself was sent and answered, but the disposed scope makes `run` return false and
  // skip `onSaved`.
  expect([await saving, onSaved.mock.calls]).toEqual([false, []])
})
