/*
 * Plays the platform's part for the screen lock: each request stays open until the test grants or
 * refuses it, which lets answers arrive late or out of order. The tests follow `held`, `failed`
 * and the reported status through loss, release and refusal.
 */
import { expect, it, vi } from 'vitest'
import { ScreenWakeLock } from './screenWakeLock'

/** A lock of the platform, which can take it away. */
class FakeHandle extends EventTarget {
  released = false
  async release(): Promise<void> {
    this.released = true
    this.dispatchEvent(new Event('release'))
  }
}

/**
 * The session's activity can be switched while a request is open. Entries of `requests` are in the
 * order of asking.
 */
function wakeLock() {
  const session = { active: true }
  const requests: { grant: (handle: FakeHandle) => void; refuse: (reason: Error) => void }[] = []
  const onChange = vi.fn()
  const lock = new ScreenWakeLock(
    () => session.active,
    onChange,
    () => new Promise<FakeHandle>((grant, refuse) => void requests.push({ grant, refuse })),
  )
  return { session, requests, onChange, lock }
}

it('tells when the platform takes the lock away, and can take it again', async () => {
  const { requests, onChange, lock } = wakeLock()
  const handle = new FakeHandle()
  void lock.acquire()
  // The request is made before `acquire` first waits, so the entry is already there.
  requests[0]?.grant(handle)
  await expect.poll(() => lock.held).toBe(true)
  await handle.release()
  // The session is still active, so losing the lock counts as a failure, whereas the `release` of
  // the owner below does not.
  expect(onChange.mock.lastCall).toEqual([{ held: false, failed: true }])

  const again = lock.acquire()
  requests[1]?.grant(new FakeHandle())
  await again
  expect(lock).toMatchObject({ held: true, failed: false })
  lock.release()
  expect(onChange.mock.lastCall).toEqual([{ held: false, failed: false }])
})

it('gives back a lock that arrives when nobody wants it any more', async () => {
  const { session, requests, lock } = wakeLock()
  const [first, second, third] = [new FakeHandle(), new FakeHandle(), new FakeHandle()]
  // Nothing is held yet, so both calls ask the platform. Only the newest request counts: the first
  // handle is given back although it is granted last.
  const both = [lock.acquire(), lock.acquire()]
  requests[1]?.grant(second)
  requests[0]?.grant(first)
  await Promise.all(both)
  expect([first.released, second.released, lock.held]).toEqual([true, false, true])

  lock.release()
  const late = lock.acquire()
  // The session ends while the request is open, so the handle is released on arrival and never
  // becomes the held one.
  session.active = false
  requests[2]?.grant(third)
  await late
  expect([third.released, lock.held]).toEqual([true, false])
})

it('releases instead of acquiring for a session that stands', async () => {
  const { session, requests, lock } = wakeLock()
  const request = lock.acquire()
  const handle = new FakeHandle()
  requests[0]?.grant(handle)
  await request
  session.active = false
  // For an inactive session `acquire` acts as a release, and no further request is made.
  await lock.acquire()
  expect([handle.released, lock.held, lock.failed]).toEqual([true, false, false])
})

it('reports a refusal and a platform without such a lock', async () => {
  const { requests, lock } = wakeLock()
  const request = lock.acquire()
  requests[0]?.refuse(new Error('battery low'))
  await request
  expect(lock).toMatchObject({ held: false, failed: true })

  const onChange = vi.fn()
  await new ScreenWakeLock(
    () => true,
    onChange,
    () => undefined,
  ).acquire()
  // Without a request there is nothing to wait for, and the failure is reported a single time.
  expect(onChange).toHaveBeenCalledExactlyOnceWith({ held: false, failed: true })
})
