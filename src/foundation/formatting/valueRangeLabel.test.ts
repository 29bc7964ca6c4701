/*
 * Runs the label texts against the loaded English messages, through a formatter whose third
 * argument simply hands back the fallback. The `label` helper fills in empty bounds and kcal, so a
 * row names only what matters to it.
 */
import { beforeAll, expect, it } from 'vitest'
import { loadLocaleMessages } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'
import { Formatter } from './formatter'
import { ValueRangeLabel } from './valueRangeLabel'

beforeAll(() => loadLocaleMessages('en'))
const formatting = new Formatter(
  () => 'en',
  text,
  (_code, fallback) => fallback,
)
type Amount = number | null
const label = (value: Amount, lower: Amount = null, upper: Amount = null, unit: string | null = 'kcal') =>
  new ValueRangeLabel(formatting, value, lower, upper, unit)

it('tells a deficit, a surplus and a range that crosses zero apart', () => {
  const balances: readonly (readonly [Amount, Amount, Amount])[] = [
    [-400, -500, -300],
    [-400, null, null],
    [250, null, null],
    [0, null, null],
    [100, -100, 300],
    [-160, -320, 0.2],
    [null, -100, 300],
  ]
  // The bound 0.2 rounds to 0 in a range from −320, so it is written without a plus sign.
  expect(balances.map((range) => label(...range).balanceDescription())).toEqual([
    '300–500 kcal deficit',
    '400 kcal deficit',
    '250 kcal surplus',
    '0 kcal',
    '−100 to +300 kcal',
    '−320 to 0 kcal',
    text('common.notRecorded'),
  ])
})

it('shows a range only where there is one', () => {
  expect(label(7, 7, 7, 'g').accessibleDescription()).toBe('7 g')
  expect(label(7.5, 6, 9, 'g').accessibleDescription()).toBe('7.5 g, plausibly 6 to 9 g')
  expect(label(9.55, null, null, 'g').valueDescription()).toBe('9.6 g')
  // From 10 upwards the decimal goes, so 10.55 reads 11 while 9.55 keeps one; body weight keeps
  // its decimal at any size.
  expect(label(10.55, null, null, 'g').valueDescription()).toBe('11 g')
  expect(new ValueRangeLabel(formatting, 64.55, null, null, 'kg', 'body_weight').valueDescription()).toBe('64.6 kg')
  expect(label(1800, null, null, 'kcal_day').valueDescription()).toBe(`1,800 ${text('card.ui.value.unit.kcal_day')}`)
})
