import { expect, it, vi } from 'vitest'
import { createMemoryHistory, createRouter } from 'vue-router'
import { askedFor } from '@/foundation/async/askedFor'
import { onDemand } from '@/foundation/kit/feedback/onDemand'
import { fetchLazyPages } from './lazyPages'

it('gets every page ahead of time, and what that page loads on demand, also after one that can’t be had', async () => {
  vi.useFakeTimers()
  const page = { render: () => null }
  const lost = vi.fn(() => Promise.reject(new Error('The connection was lost.')))
  const planner = vi.fn(async () => ({ default: page }))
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
  const callOff = fetchLazyPages(router)
  callOff()
  await vi.runAllTimersAsync()
  expect(lost).not.toHaveBeenCalled()

  // What somebody is waiting for goes first.
  let lose = () => {}
  askedFor(new Promise((_, reject) => (lose = () => reject(new Error('The connection was lost.')))))
  fetchLazyPages(router, [lostNeed])
  await vi.runAllTimersAsync()
  expect(lostNeed).not.toHaveBeenCalled()
  expect(lost).not.toHaveBeenCalled()

  lose()
  await vi.runAllTimersAsync()
  expect(lostNeed).toHaveBeenCalledOnce()
  expect(lost).toHaveBeenCalledOnce()
  expect(plans).toHaveBeenCalledOnce()
  expect(planner).toHaveBeenCalledOnce()
  vi.useRealTimers()
})
