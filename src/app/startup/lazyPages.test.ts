// @vitest-environment happy-dom
import { afterEach, expect, it, vi } from 'vitest'
import { createMemoryHistory, createRouter } from 'vue-router'
import { askedFor } from '@/foundation/async/askedFor'
import { onDemand } from '@/foundation/kit/feedback/onDemand'
import { fetchLazyPages } from './lazyPages'

/**
 * Without a connection the stub rejects with a `TypeError`, as the browser's own `fetch` does.
 */
function setConnected(isConnected: boolean): void {
  vi.stubGlobal('fetch', async () => (isConnected ? new Response() : Promise.reject(new TypeError('Failed to fetch'))))
}

afterEach(() => {
  vi.unstubAllGlobals()
  vi.useRealTimers()
})

it('gets every page ahead of time, and what that page loads on demand, also after one that can’t be had', async () => {
  vi.useFakeTimers()
  setConnected(true)
  const page = { render: () => null }
  const lost = vi.fn(() => Promise.reject(new Error('The connection was lost.')))
  const planner = vi.fn(async () => ({ default: page }))
  // Registers `planner` only when the page's loader runs, as a page's script does on arrival. The
  // set of loads thus grows after the fetching has begun, and `planner` must still be reached.
  const plans = vi.fn(async () => {
    onDemand(planner)
    return page
  })
  const router = createRouter({
    history: createMemoryHistory(),
    routes: [
      { path: '/', component: page },
      { path: '/lost', component: lost },
      { path: '/plans', component: plans },
    ],
  })
  const lostNeed = vi.fn(() => Promise.reject(new Error('The connection was lost.')))
  // Called off within the first second, before the timer has fired, so no loader has run.
  const callOff = fetchLazyPages(router)
  callOff()
  await vi.runAllTimersAsync()
  expect(lost).not.toHaveBeenCalled()

  // What somebody is waiting for goes first.
  let lose = () => {}
  // A promise that stays pending until `lose` is called, and holds back even the needs that go
  // before the pages.
  askedFor(new Promise((_, reject) => (lose = () => reject(new Error('The connection was lost.')))))
  fetchLazyPages(router, [lostNeed])
  await vi.runAllTimersAsync()
  expect(lostNeed).not.toHaveBeenCalled()
  expect(lost).not.toHaveBeenCalled()

  // A failed wait counts as over. The need and "/lost" then fail in turn, and neither keeps
  // "/plans" or its planner from being fetched.
  lose()
  await vi.runAllTimersAsync()
  expect(lostNeed).toHaveBeenCalledOnce()
  expect(lost).toHaveBeenCalledOnce()
  expect(plans).toHaveBeenCalledOnce()
  expect(planner).toHaveBeenCalledOnce()
})

it('asks for nothing more when the connection is lost, and goes on once it is back', async () => {
  vi.useFakeTimers()
  setConnected(false)
  const lost = vi.fn(() => Promise.reject(new TypeError('Failed to fetch')))
  const next = vi.fn(async () => ({ render: () => null }))
  const routes = [
    { path: '/lost', component: lost },
    { path: '/next', component: next },
  ]
  fetchLazyPages(createRouter({ history: createMemoryHistory(), routes }))
  // "/lost" is tried after one second and fails. The connection is then checked every ten seconds,
  // so a minute holds several checks in vain, with "/next" still waiting behind them.
  await vi.advanceTimersByTimeAsync(60_000)
  expect(lost).toHaveBeenCalledOnce()
  expect(next).not.toHaveBeenCalled()

  setConnected(true)
  await vi.runAllTimersAsync()
  expect(next).toHaveBeenCalledOnce()
})
