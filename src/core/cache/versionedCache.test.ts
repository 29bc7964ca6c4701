import { expect, it, vi } from 'vitest'
import { VersionedCache } from './versionedCache'

it('shares one read among equal questions, whatever the order of their fields', async () => {
  const read = vi.fn<(query: object) => Promise<object>>(async (query) => ({ query }))
  const cache = new VersionedCache(read)
  const first = cache.load({ a: 1, b: [2, 1] })
  expect(cache.load({ b: [2, 1], a: 1 })).toBe(first)
  await cache.load({ a: 1, b: [1, 2] })
  expect(read).toHaveBeenCalledTimes(2)
})

it('reads again what was answered for a version that is gone', async () => {
  let version = 'old'
  const answers: ((text: string) => void)[] = []
  const read = vi.fn<() => Promise<string>>(() => new Promise((resolve) => answers.push(resolve)))
  const cache = new VersionedCache(read, () => version)
  const asked = cache.load()
  await expect.poll(() => answers).toHaveLength(1)
  version = 'new'
  answers[0]?.('outdated')
  await expect.poll(() => answers).toHaveLength(2)
  answers[1]?.('current')
  expect(await asked).toBe('current')
  expect(await cache.load()).toBe('current')
  cache.invalidate()
  void cache.load()
  await expect.poll(() => answers).toHaveLength(3)
})

it('forgets a failed read and, past its limit, the entry that came first', async () => {
  const read = vi.fn<(key: string) => Promise<string>>().mockRejectedValueOnce(new Error('offline'))
  read.mockImplementation(async (key) => key)
  const cache = new VersionedCache(read, undefined, 2)
  await expect(cache.load('a')).rejects.toThrow('offline')
  for (const key of ['a', 'b', 'a', 'c', 'b', 'a']) expect(await cache.load(key)).toBe(key)
  expect(read.mock.calls.flat()).toEqual(['a', 'a', 'b', 'c', 'a'])
})
