/*
 * Checks the geometry behind the charts without mounting one: percentages go in, and path strings,
 * rectangles, label places or the index of a chosen stop come out. The drawing tests share one box
 * of 300 by 100, so one percent is three pixels across and one pixel up, with y counted downwards
 * from the top.
 */
import { describe, expect, it } from 'vitest'
import { type Column, columnShapes } from './columnShapes'
import { laneShapes } from './laneShapes'
import { linePaths, monotoneCurvePath } from './linePath'
import { placeLabels } from './plot'
import { rangeLayers } from './rangeLayers'
import { nearestStop, stopAfterKey } from './usePointChoice'

const box = { width: 300, height: 100, fontSize: 12.5 }

// Each row gives the origin, the value, its bounds and the expected layers as end and opacity.
// Fainter layers come first, so that the more solid ones are painted over them.
it.each([
  ['without a range is solid', 0, 40, {}, [[40, 1]]],
  [
    'is solid to its lower bound',
    0,
    40,
    { lower: 30, upper: 55 },
    [
      [55, 0.28],
      [40, 0.47],
      [30, 1],
    ],
  ],
  [
    'below its origin is solid to its upper bound',
    50,
    20,
    { lower: 10, upper: 30 },
    [
      [10, 0.28],
      [20, 0.47],
      [30, 1],
    ],
  ],
  [
    'that may lie on either side is nowhere solid',
    50,
    55,
    { lower: 45, upper: 65 },
    [
      [45, 0.28],
      [65, 0.28],
      [55, 0.47],
    ],
  ],
  ['of zero is not drawn', 0, 0, {}, []],
])('a bar %s', (_, origin, value, bounds, layers) => {
  expect(rangeLayers(origin, value, bounds).map(({ to, opacity }) => [to, opacity])).toEqual(layers)
})

describe('columns', () => {
  const shapes = (columns: Column[]) =>
    columnShapes(columns, box, { slots: columns.length, baseline: 0, unknown: 'cross' })

  // A planned outline is drawn only beyond the value: 50 is left out behind a bar of 60, but takes
  // the place of the cross when the value is unknown. Segments that add up to zero fall back to
  // the plain bar.
  it.each<[Column, string[]]>([
    [{ value: null }, ['unknown']],
    [{ value: 0 }, []],
    [{ value: 0.01 }, ['bar']],
    [{ value: null, planned: 50 }, ['planned']],
    [{ value: 60, planned: 50, target: 50, partial: true }, ['bar', 'stripes', 'target']],
    [{ value: 60, segments: [{ size: 0, color: 'red' }] }, ['bar']],
  ])('draw %j as %j', (column, kinds) => {
    expect(shapes([column]).map(({ kind }) => kind)).toEqual(kinds)
  })

  it('of two years are three elements', () => {
    const days = Array.from({ length: 730 }, (_, day) => ({ value: 20 + (day % 50), lower: 10, upper: 80 }))
    // Every day has the same three opacities, so its layers join three shared paths, each with one
    // M per day.
    expect(shapes(days).map(({ path }) => path.split('M').length - 1)).toEqual([730, 730, 730])
  })
})

describe('a line', () => {
  it('breaks at gaps, and shows a point that stands alone', () => {
    const points = [
      { x: 0, y: 0 },
      { x: 10, y: 50 },
      { x: 20, y: null },
      { x: 30, y: 20 },
      { x: 40, y: 20, breakBefore: true },
      { x: 50, y: 140 },
    ]
    // The null ends the first run. The point at 30 stands alone because the next one breaks before
    // itself, so it becomes a stroke without length. The height of 140 is held at the top edge, 0.
    expect(linePaths({ points }, box).stroke).toBe('M0,100L30,50M90,80h0M120,80L150,0')
  })

  it('of 20,000 samples keeps two a pixel, and among them a peak and a dip of one sample', () => {
    const points = Array.from({ length: 20_000 }, (_, index) => ({
      x: index / 200,
      y: { 7001: 99, 7003: 2 }[index] ?? 50 + (index % 5),
    }))
    const heights = linePaths({ points }, box)
      .stroke.split('L')
      .map((step) => Number(step.split(',')[1]))
    // About 67 samples share a pixel column; each of at most 301 columns keeps two, and the two
    // ends may come on top.
    expect(heights.length).toBeLessThanOrEqual(2 * 301 + 2)
    expect([Math.min(...heights), Math.max(...heights)]).toEqual([1, 98])
  })

  it('that is smooth turns level at a peak', () => {
    // The slopes 2 and -1 differ in sign, so the tangent at the middle point is 0 and both control
    // points beside it lie at its own height, 6.
    expect(
      monotoneCurvePath([
        { x: 0, y: 0 },
        { x: 3, y: 6 },
        { x: 6, y: 3 },
      ]),
    ).toBe('M0,0 C1,2 2,6 3,6 C4,6 5,4 6,3')
    expect([monotoneCurvePath([]), monotoneCurvePath([{ x: 1, y: 2 }])]).toEqual(['', 'M1,2'])
  })
})

it('joins the steps of a lane into one bar, and leads no hairline across a gap', () => {
  const lanes = ['red', 'blue'].map((color) => ({ label: color, color }))
  const bars = [0, 0, 1, null, 0].map((lane, step) => ({ lane, from: step * 20, to: step * 20 + 20, joined: true }))
  const shapes = laneShapes(lanes, bars, box)
  // The first two steps merge into 40 percent, or 120 pixels. The gap keeps its own bar, without a
  // colour.
  expect(shapes.bars.map(({ color, rect }) => [color, rect.width])).toEqual([
    ['red', 120],
    ['blue', 60],
    [undefined, 60],
    ['red', 60],
  ])
  // Lane centres lie at 25 and 75. The last bar is marked as joined too, but the bar before it is
  // a gap.
  expect(shapes.joins).toBe('M120,25V75')
})

it('leaves out labels that would overlap, but not the ends or the chosen one', () => {
  const labels = Array.from({ length: 31 }, (_, day) => ({
    at: day / 0.3,
    label: `${day + 1} Dec`,
    strong: day === 14,
  }))
  const placed = placeLabels(labels, box)
  expect(placed.length).toBeLessThan(8)
  expect(placed.map(({ source }) => source.label)).toContain('15 Dec')
  expect([placed[0], placed.at(-1)]).toMatchObject([
    { x: 0, anchor: 'start' },
    { x: 300, anchor: 'end' },
  ])
})

describe('the choice of a point', () => {
  const stops = [
    { x: 0, disabled: true },
    { x: 20, y: 0 },
    { x: 30, disabled: true },
    { x: 40, y: 100 },
    { x: 60, until: 100 },
  ]

  it('falls on the nearest that can be chosen, and on the earlier of two', () => {
    // Position 30 is equally far from 20 and 40 and goes to the earlier; 100 lies within the last
    // stop, which reaches from 60 to 100.
    expect([0, 30, 31, 55, 100].map((x) => nearestStop(stops, { x, y: 0, aspect: 0 }))).toEqual([1, 1, 3, 4, 4])
    // Now height counts too: the stop at 40 is nearer across but 100 away in height, so the one at
    // 20 wins.
    expect(nearestStop(stops, { x: 35, y: 0, aspect: 0.5 })).toBe(1)
    expect(nearestStop([], { x: 35, y: 0, aspect: 0 })).toBeNull()
  })

  // Arrows skip disabled stops and stay put at either end; a key that moves nothing gives
  // undefined.
  it.each([
    [1, 'ArrowRight', 3],
    [3, 'ArrowLeft', 1],
    [1, 'ArrowLeft', 1],
    [4, 'ArrowRight', 4],
    [3, 'Home', 1],
    [1, 'End', 4],
    [1, 'ArrowUp', undefined],
  ])('moves from %i by %s to %s', (from, key, to) => {
    expect(stopAfterKey(stops, from, key)).toBe(to)
  })
})
