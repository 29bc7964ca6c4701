/*
 * Checks how an exercise reference becomes playable animations, first for files found by name and
 * then for files listed in a manifest. The file map and the manifests are built in memory, so
 * nothing is read from disk. The registry is tested with the name-based provider, and the authored
 * provider is tested directly, including the faults that make its constructor throw.
 */
import { describe, expect, it } from 'vitest'
import {
  AuthoredVisualizationProvider,
  ExerciseVisualizationRegistry,
  RepdbVisualizationProvider,
} from './visualization'

const label = { en: 'Front', de: 'Vorn' }
const view = (file: string, fallback?: string) => ({ file, label, ...(fallback && { fallback }) })
/**
 * Each argument is a tuple of a reference followed by its views, which keeps the faulty manifests
 * below on one line each.
 */
const manifest = (...entries: [reference: string, ...views: object[]][]) => ({
  version: 1,
  exercises: entries.map(([reference, ...views]) => ({ reference, views, attribution: null })),
})

describe('animation files', () => {
  const site = 'https://animations.example/'
  // The three paths differ in one respect each: backslashes that must still match, a `.png`
  // ending, and a folder other than `animations`. Only the first yields a reference.
  const provider = new RepdbVisualizationProvider(
    {
      'C:\\app\\animations\\squat.webp': '/squat-1.webp',
      '/app/animations/press.png': '/press.png',
      '/app/pictures/row.webp': '/row.webp',
    },
    site,
  )

  it('are found by name in the animations folder only', () => {
    expect(provider.resolve('squat')).toEqual({
      animations: [{ url: '/squat-1.webp', label: null }],
      attribution: { label: 'Zorvel Health', url: site },
    })
    // `constructor` exists on every plain object, so a lookup in an object literal would find
    // something; the lookup in a `Map` gives null.
    expect(['press', 'row', 'constructor'].map((reference) => provider.resolve(reference))).toEqual([null, null, null])
  })

  it('come from the provider that the reference names', () => {
    const registry = new ExerciseVisualizationRegistry([provider])
    expect(registry.resolve({ provider: 'repdb', reference: 'squat' }, 'en')?.animations).toHaveLength(1)
    expect(registry.resolve({ provider: 'other', reference: 'squat' }, 'en')).toBeNull()
    expect(registry.resolve(null, 'en')).toBeNull()
    // Passing the same provider twice is enough, because the registry compares codes.
    expect(() => new ExerciseVisualizationRegistry([provider, provider])).toThrow(
      'Duplicate exercise visualization provider.',
    )
  })
})

describe('authored animations', () => {
  it('carry their label in the language and a fallback that exists', () => {
    const provider = new AuthoredVisualizationProvider(
      manifest(['squat', view('a/front.webm', 'a/front.webp'), view('a/side.webm', 'a/side.webp')]),
      { 'a/front.webm': '/1.webm', 'a/front.webp': '/1.webp', 'a/side.webm': '/2.webm' },
    )
    // `a/side.webp` is named as a fallback but is not among the assets, so the second view simply
    // has no `fallbackUrl`. `de-CH` selects the German label.
    expect(provider.resolve('squat', 'de-CH')?.animations).toEqual([
      { url: '/1.webm', label: 'Vorn', format: 'webm', fallbackUrl: '/1.webp' },
      { url: '/2.webm', label: 'Vorn', format: 'webm' },
    ])
    // A locale that is neither English nor German gets the English label.
    expect(provider.resolve('squat', 'pt-BR')?.animations[0]?.label).toBe('Front')
    expect(provider.resolve('press', 'en')).toBeNull()
  })

  // All cases share the same three assets. Several leave assets unpublished too, but the checks
  // inside the loop throw first. Only the last case passes them all: it publishes both `.webp`
  // files and leaves `a/2.webm` over.
  it.each([
    ['Duplicate authored reference: a', manifest(['a', view('a/1.webp')], ['a', view('a/2.webp')])],
    ['Duplicate authored file: a/1.webp', manifest(['a', view('a/1.webp')], ['b', view('a/1.webp')])],
    ['Only videos have compatibility fallbacks', manifest(['a', view('a/1.webp', 'a/2.webp')])],
    ['Missing authored file: a/3.webp', manifest(['a', view('a/3.webp')])],
    ['Paired views must share a delivery format', manifest(['a', view('a/1.webp'), view('a/2.webm')])],
    ['Unpublished authored file: a/2.webm', manifest(['a', view('a/1.webp')], ['b', view('a/2.webp')])],
  ])('refuse: %s', (message, faulty) => {
    const assets = { 'a/1.webp': '/1.webp', 'a/2.webp': '/2.webp', 'a/2.webm': '/2.webm' }
    expect(() => new AuthoredVisualizationProvider(faulty, assets)).toThrow(message)
  })
})
