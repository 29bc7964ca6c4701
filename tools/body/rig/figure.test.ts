/*
 * Checks solved figures against the poses they came from, then the numeric solver and the keyed
 * tracks on their own. One crouching figure with a twisted trunk serves the first two tests; the
 * others build their own.
 */
import { describe, expect, it } from 'vitest'
import { newton } from '../math/newton'
import { rotate } from '../math/rotations'
import { track } from '../math/tracks'
import { distance, mirror, OUT, type Vec } from '../math/vectors'
import { balanced, crouch, hangingArms, hipWidth } from '../motions/stances'
import { freeArm, grip } from './arms'
import { figureOf } from './figure'
import { onFoot } from './legs'

describe('a figure', () => {
  const bar: Vec = [300, 1100, 420]
  const twisted = figureOf(
    crouch(
      { tilt: 30, chest: { twist: 20, side: 8 }, arms: grip({ at: bar, elbow: [0.5, -1, -0.5] }) },
      20,
      40,
      hipWidth,
    ),
  )

  it('holds the bar with both hands, although its trunk is twisted', () => {
    expect(distance(twisted.grip('L').at, bar)).toBeLessThan(0.01)
    expect(distance(twisted.grip('R').at, mirror(bar))).toBeLessThan(0.01)
    // `OUT` is the left side of the room, which for the right hand is inwards, where the thumb of
    // an overhand grip points.
    expect(distance(rotate(twisted.grip('R').turn, OUT), OUT)).toBeLessThan(0.001)
  })

  it('bends its knees as asked and keeps its ankles in place', () => {
    expect(twisted.L.knee).toBeCloseTo(60, 3)
    expect(distance(twisted.at('foot.R'), [-hipWidth.x, 74, 0])).toBeLessThan(0.01)
  })

  it('gives back the angles that a free arm was posed with', () => {
    const { R } = figureOf(balanced({ arms: freeArm({ forward: 40, out: 25, elbow: 70, wristBack: 20 }) }))
    // Only sizes are compared. Taking them after rounding also turns -0 into 0, which `toEqual`
    // tells apart.
    expect([R.elbow, R.wristBack, R.wristSideways].map(Math.round).map(Math.abs)).toEqual([70, 20, 0])
  })

  it('reports a foot that it cannot reach, and does not stretch', () => {
    // The pelvis is too high for the feet to reach the floor, so the excess is positive even for a
    // straight leg.
    const figure = figureOf({ pelvis: [0, 1100, 0], arms: hangingArms, legs: onFoot(hipWidth) })
    expect(figure.legExcess(0)).toBeGreaterThan(100)
    expect(figure.at('foot.L')[1]).toBeGreaterThan(200)
  })

  it('moves its hips back to balance a load in front', () => {
    const hipsWith = (load: number) => balanced({ arms: grip({ at: bar, elbow: [0, -1, 0] }), load }, 30).pelvis[2]
    expect(hipsWith(30)).toBeLessThan(hipsWith(0) - 80)
  })
})

describe('the solver', () => {
  it('finds values that meet several conditions at once', () => {
    // Both (3, 4) and (-3, -4) fit; the positive start leads to the first.
    const [x, y] = newton([1, 1], ([x, y]) => [y * y - 16, x * y - 12])
    expect([x.toFixed(2), y.toFixed(2)]).toEqual(['3.00', '4.00'])
  })

  it('throws where there are none', () => {
    expect(() => newton([1], ([x]) => [x * x + 1])).toThrow('No solution near 1.00')
  })
})

it('a track flows through a key on its way, and neither overshoots nor creeps in a hold', () => {
  const at = track({ 1: 0, 10: 90, 20: 100, 30: 100, 40: 0 })
  expect([0, 10, 25, 50].map(at)).toEqual([0, 90, 100, 0])
  // The slope is 9 per frame before this key and 1 after it, so a track that paused at the key
  // would fail here.
  expect(at(10.5) - at(9.5)).toBeGreaterThan(1)
  expect(Math.max(...[12, 14, 16, 18].map(at))).toBeLessThan(100)
})
