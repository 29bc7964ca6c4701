/*
 * Checks the preset catalogue against the context and protocol schemas, then the family lookup and
 * the warm-up rule that are built on it. The expectations name concrete preset ids, so renaming a
 * preset or changing its category can fail here.
 */
import { expect, it } from 'vitest'
import { HangboardContextSchema } from './context'
import { findHangboardPreset, hangboardFamilies, hangboardFamilyOf, hangboardPresets, hangboardWarmup } from './presets'
import { HangboardProtocolSchema } from './protocol'

it('offers thirty sessions that can be started as they are', () => {
  // A Set drops repeated ids, so a duplicate lowers the size below 30.
  expect(new Set(hangboardPresets.map((preset) => preset.id)).size).toBe(30)
  for (const { settings, context, resistance } of hangboardPresets) {
    // Comparing the parsed result with the input also catches a value that parsing would change,
    // not just one that it rejects.
    expect(HangboardProtocolSchema.parse(settings)).toEqual(settings)
    expect(HangboardContextSchema.parse(context)).toEqual(context)
    expect(context.resistance).toBe(resistance)
    expect(context.leftHand).toEqual(context.rightHand)
  }
  const usualHand = { edgeMm: 20, fingerCount: 4 }
  // Presets off the usual 20 mm edge are listed by name, so a new exception has to be added here
  // on purpose.
  const unusual = hangboardPresets.filter(({ context }) => context.leftHand?.edgeMm !== usualHand.edgeMm)
  expect(unusual.map(({ id, context }) => [id, context.leftHand])).toEqual([
    ['grip-three', { edgeMm: 25, fingerCount: 3 }],
    ['min-edge', { edgeMm: 15, fingerCount: 4 }],
  ])
})

it('finds the family by the preset or else by its category', () => {
  const emptyFamilies = hangboardFamilies.filter(
    (family) => !hangboardPresets.some((preset) => hangboardFamilyOf(preset) === family),
  )
  expect(emptyFamilies).toEqual([])
  expect(hangboardFamilyOf({ category: 'Endurance' })?.id).toBe('repeaters')
  // An explicit family wins over the category, which alone would give repeaters.
  expect(hangboardFamilyOf({ category: 'Endurance', family: 'capacity' })?.id).toBe('capacity')
  expect(hangboardFamilyOf({ category: 'Other' })).toBeUndefined()
})

it('warms up before every session but a warm-up', () => {
  const warmupOf = (id: string) => {
    const preset = findHangboardPreset(id)
    return preset && hangboardWarmup(preset)
  }
  const warmup = { prepare: 10, repetitions: 1, hang: 5, rest: 0, setRest: 60 }
  expect(warmupOf('easy')).toEqual({ ...warmup, sets: 2 })
  expect(warmupOf('repeaters')).toEqual({ ...warmup, sets: 3 })
  expect(warmupOf('recruitment')).toBeUndefined()
  const own = { ...warmup, sets: 4 }
  // toBe asks for the same object, so a preset's own warm-up must be handed back untouched.
  expect(hangboardWarmup({ category: 'Strength', settings: own, warmup: own })).toBe(own)
})
