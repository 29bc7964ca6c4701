/*
 * Checks that the service table, the list of codes and the helper functions agree with each other.
 */
import { expect, it } from 'vitest'
import { ConnectedService } from '@/contract/records/vocabulary'
import {
  connectedServiceCodes,
  connectedServiceLabel,
  connectedServices,
  isConnectableService,
} from './connectedServices'

// Compares order as well as content, so a new service takes the same place in both lists. Having
// no entry and not being connectable are separate matters, each with one service.
it('lists every service but the one that has no app on the phone', () => {
  expect(connectedServiceCodes).toEqual(Object.keys(connectedServices))
  const missing = Object.values(ConnectedService).filter((service) => !Object.hasOwn(connectedServices, service))
  expect(missing).toEqual(['ultrahuman'])
  expect(connectedServiceLabel('ultrahuman')).toBe('Ultrahuman')
  expect(Object.values(ConnectedService).filter((service) => !isConnectableService(service))).toEqual(['cronometer'])
})

it('proposes only categories that the service delivers', () => {
  for (const { categories, defaultCategories } of Object.values(connectedServices)) {
    expect(categories).toEqual(expect.arrayContaining([...defaultCategories]))
  }
  // Each person decides alone about what is as private as this.
  expect(connectedServices.cycle_apps.defaultCategories).toEqual([])
})

it('tells every service by a package of its own', () => {
  // The empty array makes `flatMap` drop groups without a package, so their nulls do not count as
  // duplicates.
  const packages = Object.values(connectedServices).flatMap(({ packageName }) => packageName ?? [])
  expect(new Set(packages).size).toBe(packages.length)
})
