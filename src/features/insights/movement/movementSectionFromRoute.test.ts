/*
 * Checks that the section follows the query only on the path where it was created, and otherwise
 * repeats its last value, until the return to `/movement` without a query gives the overview.
 */
import { expect, it } from 'vitest'
import { reactive } from 'vue'
import type { LocationQuery } from 'vue-router'
import { movementSectionFromRoute } from './movementSectionFromRoute'

it('keeps the section of a page that waits behind another', () => {
  const route = reactive<{ path: string; query: LocationQuery }>({ path: '/movement', query: { section: 'sessions' } })
  const section = movementSectionFromRoute(route)
  expect(section.value).toBe('sessions')
  Object.assign(route, { path: '/exercises/squat', query: {} })
  expect(section.value).toBe('sessions')
  route.path = '/movement'
  expect(section.value).toBe('overview')
})
