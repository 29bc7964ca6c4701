/*
 * Covers what the two device stores do when stored data is damaged, old or can't be written. The
 * layout store is tested for loading, migrating, saving and resetting, and for its static
 * functions that order and filter cards. The disclosure store is tested for skipping unusable
 * states and keeping the order of its entries.
 */
import { describe, expect, it, vi } from 'vitest'
import { DisclosureStore } from './useCardDisclosure'
import type { DeviceStorage } from '@/foundation/storage/deviceStorage'
import { emptyOverviewLayout, type OverviewLayout, OverviewLayoutStore } from './overviewLayoutStore'

function memory(): DeviceStorage & { readonly values: Map<string, string> } {
  const values = new Map<string, string>()
  return {
    values,
    getItem: (key) => values.get(key) ?? null,
    setItem: (key, value) => void values.set(key, value),
    removeItem: (key) => void values.delete(key),
  }
}
/**
 * Reading works while writing and removing throw, so a failure seen in a test comes from the
 * change and not from loading.
 */
const broken: DeviceStorage = {
  getItem: () => '{"order":["a"],"hidden":[]}',
  setItem: () => {
    throw new Error('The storage is full.')
  },
  removeItem: () => {
    throw new Error('The storage is gone.')
  },
}

describe('a stored arrangement', () => {
  // 201 codes are one more than is accepted. An unusable list of added cards discards the whole
  // layout, the hidden card included.
  it.each([
    ['too many codes', { order: Array.from({ length: 201 }, (_, index) => `card${index}`), hidden: [] }],
    ['a code that is no text', { order: [1], hidden: [] }],
    ['an unusable list of added cards', { order: [], hidden: ['a'], added: null }],
    ['no object', ['order']],
  ])('with %s counts as never arranged', (_, stored) => {
    const storage = memory()
    const store = new OverviewLayoutStore(storage, 'home')
    storage.setItem(store.key, JSON.stringify(stored))
    expect(store.load()).toEqual(emptyOverviewLayout)
  })

  it('loses repeated codes', () => {
    const storage = memory()
    storage.setItem('lithmore:overview:v1:home', '{"order":["a","a","b"],"hidden":[]}')
    expect(new OverviewLayoutStore(storage, 'home').load()).toEqual({ order: ['a', 'b'], hidden: [] })
  })

  it('is migrated once, and not by an older version', () => {
    const storage = memory()
    const layout: OverviewLayout = { order: ['b'], hidden: [] }
    new OverviewLayoutStore(storage, 'home').save(layout)
    const apply = vi.fn((old: OverviewLayout) => ({ ...old, hidden: ['c'] }))
    const store = new OverviewLayoutStore(storage, 'home', { version: 1, apply })
    // The layout was saved without a version, which counts as 0, so the first load migrates it and
    // saves it as version 1. The second load finds 1 and doesn't migrate again.
    expect([store.load(), store.load()]).toEqual(Array(2).fill({ order: ['b'], hidden: ['c'] }))
    expect(apply).toHaveBeenCalledTimes(1)

    // Version 2 is above this store's 1, so the layout comes back as it is, only without the
    // version.
    storage.setItem(store.key, JSON.stringify({ ...layout, layoutVersion: 2 }))
    expect(store.load()).toEqual(layout)
    expect(apply).toHaveBeenCalledTimes(1)
  })

  it('says when it could not be kept', () => {
    for (const storage of [undefined, broken]) {
      const store = new OverviewLayoutStore(storage, 'home')
      expect([store.save(emptyOverviewLayout), store.reset()]).toEqual([false, false])
    }
  })
})

describe('the visible cards', () => {
  const cards = ['a', 'b', 'c', 'd'].map((code) => ({ code }))
  const codes = (items: readonly { code: string }[]) => items.map(({ code }) => code).join('')

  it('stand as arranged, with new ones behind', () => {
    // The unknown x leaves no gap; a and c have no place and follow in their given order.
    expect(codes(OverviewLayoutStore.arrange(cards, { order: ['d', 'x', 'b'], hidden: [] }))).toBe('dbac')
  })

  it('leave out what is hidden, what was never added and, except while editing, what is empty', () => {
    // Being hidden wins over being added, so a is out; c is neither default nor added. Only b
    // depends on editing: it was added, but is empty.
    const layout = { order: [], hidden: ['a'], added: ['a', 'b'] }
    const options = {
      isEmpty: ({ code = '' }) => code === 'b',
      defaultVisible: ({ code = '' }) => code !== 'b' && code !== 'c',
    }
    expect(codes(OverviewLayoutStore.visible(cards, layout, options))).toBe('d')
    expect(codes(OverviewLayoutStore.visible(cards, layout, { ...options, editing: true }))).toBe('bd')
  })
})

describe('remembered disclosures', () => {
  it('read as none when they are unusable', () => {
    const storage = memory()
    const store = new DisclosureStore(storage, 'home')
    for (const stored of ['[true]', 'null', '3', 'no JSON']) {
      storage.setItem(store.key, stored)
      expect(store.load().size).toBe(0)
    }
    storage.setItem(store.key, '{"sleep":false,"care":"yes"}')
    expect([...store.load()]).toEqual([['sleep', false]])
  })

  it('keep their place when they change, and outlive a full storage', () => {
    const storage = memory()
    const store = new DisclosureStore(storage, 'home')
    store.set('a', false)
    store.set('b', true)
    store.set('a', true)
    // Setting a again replaces its value where it stands, as a Map keeps the position of a known
    // key.
    expect(storage.values.get(store.key)).toBe('{"a":true,"b":true}')
    expect(() => new DisclosureStore(broken, 'home').set('a', true)).not.toThrow()
  })
})
