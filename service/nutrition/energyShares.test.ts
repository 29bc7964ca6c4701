/*
 * Checks the shares of a day's energy in two ways. The first test draws random people, programs
 * and own targets, asks for the reference intakes, and lets a simulated day of eating try to meet
 * the targets together with the energy. The second pins exact grams for 1,500 kcal, so that a
 * change in rounding or in the order of the rules shows up as a number.
 */
import fc from 'fast-check'
import { expect, it } from 'vitest'
import { maximumTarget, minimumTarget, rangeTarget } from '@/foundation/targets/targetBuilders'
import { type TargetBounds, targetMet } from '@/foundation/targets/targetEvaluation'
import { aimOf, energyShares, type OwnTargets } from './energyShares'
import { referenceIntakes } from './referenceIntakes'

const calories = { protein: 4, carbohydrate: 4, fat: 9 }
type Macronutrient = keyof typeof calories
const codes: readonly Macronutrient[] = ['protein', 'carbohydrate', 'fat']

const target = (most: number) =>
  fc
    .record({ low: fc.integer({ min: 1, max: most }), high: fc.integer({ min: 1, max: most }), kind: fc.nat(2) })
    .map(({ low, high, kind }): TargetBounds => {
      // Minimum and maximum use the first number alone; a range sorts both, so its ends never
      // cross.
      if (kind === 0) return minimumTarget(low)
      return kind === 1 ? maximumTarget(low) : rangeTarget(Math.min(low, high), Math.max(low, high))
    })

const person = fc.record({
  age: fc.integer({ min: 19, max: 100 }),
  sex: fc.constantFrom('female', 'male'),
  height: fc.integer({ min: 140, max: 210 }),
  weight: fc.integer({ min: 38, max: 250 }),
})
const program = fc.record({
  deficit: fc.constantFrom(0, 250, 500),
  surplus: fc.constantFrom(0, 0.1),
  protein: fc.constantFrom(undefined, 1.2, 1.6),
})
/**
 * With no required keys, a run may set anything from no target to all four. The energy is a range
 * with equal ends, so its middle is the drawn number itself.
 */
const own = fc.record(
  {
    energy: fc.integer({ min: 1200, max: 5000 }).map((energy) => rangeTarget(energy, energy)),
    protein: target(250),
    carbohydrate: target(600),
    fat: target(200),
  },
  { requiredKeys: [] },
)

/**
 * These two bounds are worked out here and not taken from spanOf, so a mistake there can't hide
 * itself.
 */
const leastOf = ({ operator, value, lowerValue }: TargetBounds) =>
  operator === 'maximum' ? 0 : (lowerValue ?? value ?? 0)
const mostOf = ({ operator, value, upperValue }: TargetBounds) =>
  upperValue ?? (operator === 'maximum' ? (value ?? 0) : Infinity)

/** Eats the least of each, and then as much more as there is room for, until the energy is reached. */
function dayOf(energy: number, targets: Partial<Record<Macronutrient, TargetBounds>>) {
  const eaten = codes.map((code) => {
    const bounds = targets[code]
    return { code, amount: bounds ? leastOf(bounds) : 0, most: bounds ? mostOf(bounds) : Infinity }
  })
  // This is negative if the least amounts already exceed the energy. Nothing more is eaten then,
  // and the caller sees the excess.
  let left = energy - eaten.reduce((total, { code, amount }) => total + amount * calories[code], 0)
  // Protein comes first and takes all that is left if it has no upper limit. With 1,500 kcal and
  // least amounts of 60, 169 and 33 g, 1,213 kcal are used, and the other 287 become 71.75 g of
  // protein.
  for (const part of eaten) {
    const more = Math.max(0, Math.min(left / calories[part.code], part.most - part.amount))
    part.amount += more
    left -= more * calories[part.code]
  }
  return { eaten, left }
}

it('asks for nothing that can’t be eaten in one day, whoever the person is and whatever they have set', () => {
  fc.assert(
    fc.property(
      person,
      program,
      own,
      fc.integer({ min: 0, max: 1500 }),
      (basics, change, set: OwnTargets, training) => {
        const references = referenceIntakes(basics, null, { training, program: change, own: set })
        const recommended = references.get('energy')
        const energy = aimOf(set.energy ?? recommended ?? maximumTarget(0)) ?? 0
        const targets = Object.fromEntries(codes.map((code) => [code, set[code] ?? references.get(code)]))
        // What contradicts itself, nobody can make room for.
        const asked = codes.reduce((total, code) => total + leastOf(set[code] ?? maximumTarget(0)) * calories[code], 0)
        const allowed = codes.reduce(
          (total, code) => total + (set[code] ? mostOf(set[code]) : Infinity) * calories[code],
          0,
        )
        // Drops runs whose own targets can't fit the energy: at least 250 g of protein and 600 g
        // of carbohydrate make 3,400 kcal, too much for a day of 2,000.
        fc.pre(asked <= energy && allowed >= energy)

        const { eaten, left } = dayOf(energy, targets)
        // The recommended energy is rounded to tens.
        expect(Math.abs(left)).toBeLessThan(set.energy ? 0.001 : 10)
        // Rounding to six places keeps a floating-point remainder from pushing an amount just past
        // its bound.
        const isMet = ({ code, amount }: (typeof eaten)[number]) =>
          targetMet(Number(amount.toFixed(6)), targets[code] ?? minimumTarget(0))
        expect(eaten.filter((part) => !isMet(part))).toEqual([])
      },
    ),
    { seed: 51, numRuns: 3000 },
  )
})

const grams = (own: OwnTargets) => {
  const { protein, carbohydrate, fat } = energyShares(1500, 60, { energy: minimumTarget(1500), ...own })
  return { protein, carbohydrate, fat }
}

// In the last case 300 g of carbohydrate take 1,200 kcal and leave 300. Protein and fat would need
// 60 × 4 + 33 × 9 = 537, so both shrink to about 0.56 of their least amounts, rounded down to 33
// and 18 g.
it.each<[string, OwnTargets, object]>([
  [
    'follow the energy',
    {},
    { protein: minimumTarget(60), carbohydrate: rangeTarget(169, 244), fat: rangeTarget(33, 58) },
  ],
  [
    'leave the energy to fat where carbohydrate is scarce',
    { carbohydrate: maximumTarget(50) },
    { fat: minimumTarget(33) },
  ],
  ['and to carbohydrate where fat is', { fat: rangeTarget(15, 25) }, { carbohydrate: minimumTarget(169) }],
  [
    'shrink alike where another one takes most',
    { carbohydrate: minimumTarget(300) },
    { protein: minimumTarget(33), fat: rangeTarget(18, 58) },
  ],
])('the parts of 1,500 kcal %s', (_name, own, expected) => {
  expect(grams(own)).toMatchObject(expected)
})
