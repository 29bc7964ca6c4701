// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { setUpWithApp } from '@tests/support/mountWithApp'
import { rangeOf, targetOf } from '@tests/support/nutritionTargets'
import { type MealNutrients, mealNutrientsOn } from './mealNutrients'
import { TodayNutrientRows } from './todayNutrientRows'
import { useTodayMarkers } from './useTodayMarkers'

/**
 * The spread lies evenly on both sides: 40 with a spread of 3 runs from 37 to 43. With the default
 * of 0 both bounds equal the value.
 */
const amount = (value: number, unit = 'g', code = 'protein', spread = 0) => ({
  code,
  label: code,
  unit,
  value,
  lower: value - spread,
  upper: value + spread,
})
/**
 * One target, nothing hidden and no order of its own. Leading nutrients without an amount get no
 * row, which is why the expected lists below hold only what the meals contain.
 */
const rowsOf = (meals: MealNutrients, target = targetOf()) =>
  new TodayNutrientRows(englishFormatting, meals, [target], true).rows([])

// What is left is the lower bound or the single value minus what was eaten: 45 - 40 = 5 for the
// range, 100 - 80 = 20 for the maximum. A maximum is met below its value and still tells the room
// left. An exact target tolerates 102 for 100, but not 97. A target without a number leaves the
// row in place, with no state.
it.each([
  [{ value: 50 }, 32, 'incomplete', '(18 g left)'],
  [{ value: 50 }, 50, 'on-target', null],
  [{ value: 50, upperValue: 90 }, 70, 'on-target', null],
  [{ value: 50, upperValue: 90 }, 95, 'outside-target', null],
  [{ operator: 'maximum' }, 80, 'on-target', '(20 g left)'],
  [{ operator: 'maximum' }, 101, 'outside-target', null],
  [rangeOf(45, 65), 40, 'incomplete', '(5 g left)'],
  [rangeOf(45, 65), 70, 'outside-target', null],
  [{ operator: 'exact' }, 102, 'on-target', null],
  [{ operator: 'exact' }, 97, 'incomplete', '(3 g left)'],
  [{ value: null }, 10, null, null],
] as const)('against %j, %d g is %s', (target, eaten, state, remainingLabel) => {
  expect(rowsOf([[amount(eaten)]], targetOf(target))).toMatchObject([{ state, remainingLabel }])
})

it('calls too much by its name, and praises nobody for a target that needs a caution', () => {
  // 95 is past the upper value of 90, so the status names the excess and not just a missed target.
  const [iron] = rowsOf([[amount(95)]], targetOf({ value: 50, upperValue: 90 }))
  expect([iron?.targetLabel, iron?.statusLabel]).toEqual(['Target 50 to 90 g', 'Above limit'])
  // 60 lies within 50 to 70 and meets the target, yet the caution keeps the bar in the muted
  // colour.
  const [starving] = rowsOf([[amount(60)]], targetOf({ ...rangeOf(50, 70), caution: 'Too little.' }))
  expect(starving?.description).toMatch(/ Too little\.$/)
  expect(starving?.track?.bars[0]?.color).toBe('var(--muted)')
})

it('invites nobody to fill up what may harm them', () => {
  // 20 g are missing here and 11 g of room remain for alcohol below. The caution silences the
  // first, the metric code the second.
  const [potassium] = rowsOf([[amount(30)]], targetOf({ value: 50, caution: 'For healthy kidneys only.' }))
  const alcohol = targetOf({ metricCode: 'alcohol', operator: 'maximum', value: 16 })
  const [beer] = rowsOf([[amount(5, 'g', 'alcohol')]], alcohol)
  expect([potassium?.remainingLabel, beer?.remainingLabel]).toEqual([null, null])
})

it('adds ranges as independent ones, takes 0 for a value and gives the unknown no row', () => {
  // The spreads add as squares: the root of 3² + 4² is 5, hence 100 ± 5, where plain adding would
  // give 93 to 107. The second meal has no fat and no known energy, so the total of fat is
  // partial. Fat has no target and therefore no track.
  const rows = rowsOf([[amount(40, 'g', 'protein', 3), amount(0, 'g', 'fat')], [amount(60, 'g', 'protein', 4)]])
  expect(rows).toMatchObject([
    { valueLabel: '95 to 105 g', partial: false },
    { metricCode: 'fat', valueLabel: '0 g', partial: true, track: null },
  ])
  // The upper end of 105 % widens the scale to 130 %, so the mark for 100 % stands at 100 / 1.3,
  // about 76.9.
  expect(rows[0]?.track?.target).toBeCloseTo(100 / 1.3)
})

it('marks a total that lacks a meal, or a food of one', () => {
  const mealOf = (value: number | null, partialNutrientCodes: string[] = []) => ({
    occurredAt: '2026-03-05T12:00:00Z',
    nutrients: [
      { code: 'energy', label: 'Energy', groupLabel: '', amount: { value, lower: null, upper: null, unit: 'kcal' } },
    ],
    partialNutrientCodes,
  })
  // Goes through mealNutrientsOn, because that is where a null value is dropped and the partial
  // codes become a flag on the amount.
  const isPartial = (...meals: ReturnType<typeof mealOf>[]) =>
    rowsOf(mealNutrientsOn(meals, '2026-03-05', 'UTC')).map(({ partial }) => partial)
  expect(isPartial(mealOf(130))).toEqual([false])
  expect(isPartial(mealOf(130), mealOf(null))).toEqual([true])
  expect(isPartial(mealOf(130, ['energy']))).toEqual([true])

  // A coffee of 2 kcal without protein leaves no gap worth marking, whereas a second lunch of 500
  // kcal without it does.
  const [lunch, coffee] = [[amount(500, 'kcal', 'energy'), amount(30)], [amount(2, 'kcal', 'energy')]]
  const ofProtein = (...meals: MealNutrients) => rowsOf(meals).find(({ metricCode }) => metricCode === 'protein')
  expect([ofProtein(lunch, coffee)?.partial, ofProtein(lunch, lunch.slice(0, 1))?.partial]).toEqual([false, true])
})

it('converts amounts in another unit, and leaves out what does not convert', () => {
  // 5000 mg with a spread of 1000 become 5 g with a spread of 1, so 10 + 5 gives 15, from 14 to
  // 16. The amount in IU adds nothing and leaves its meal without one, which makes the total
  // partial.
  const meals = [[amount(10)], [amount(5000, 'mg', 'protein', 1000)]]
  expect(rowsOf(meals)).toMatchObject([{ total: { value: 15, lower: 14, upper: 16 }, partial: false }])
  expect(rowsOf([...meals, [amount(400, 'IU')]])).toMatchObject([{ total: { value: 15 }, partial: true }])
})

it('lists limits last, and keeps the place of energy while home reorders without it', () => {
  const targets = [targetOf({ metricCode: 'sodium', operator: 'maximum' }), targetOf({ metricCode: 'iron' })]
  // Each call sets up markers of its own under the same scope, so the second set learns of the
  // changes only through what the first has saved.
  const markers = (includeEnergy: boolean) =>
    setUpWithApp(() =>
      useTodayMarkers({ formatting: englishFormatting, meals: [], targets, includeEnergy, preferenceScope: 'account' }),
    ).result
  const home = markers(false)
  home.toggle('fat')
  home.reorder('iron', 0)
  const codes = ({ selected }: typeof home) => selected.value.map(({ code }) => code).join(' ')
  // The second set has to be created after the changes, as here, to load them. Sodium stays last
  // because it is a limit, and energy stays in front although home moved iron to its own first
  // place.
  expect([codes(home), codes(markers(true))]).toEqual([
    'iron protein carbohydrate sodium',
    'energy iron protein carbohydrate sodium',
  ])
})
