// @vitest-environment happy-dom
import { Box3, Vector3 } from 'three'
import { expect, it } from 'vitest'
import { BodyCamera } from './bodyCamera'

/**
 * Frames a box about as large as a body, whose half diagonal is 1.073 m. Without a width the
 * camera is never resized and counts as hidden.
 */
function framed(width?: number): BodyCamera {
  const view = new BodyCamera(document.createElement('canvas'))
  if (width) view.resize(width, 400, false)
  view.frame(new Box3().setFromCenterAndSize(new Vector3(0, 1, 0), new Vector3(0.659, 2.006, 0.39)))
  view.preset('front')
  return view
}

// At 400 wide the height decides the distance. At 100 the aspect is 0.25, so the half width of
// 0.33 m counts as 1.32 m and decides instead.
it.each([
  ['front', 400, 3.559],
  ['front', 100, 4.633],
  ['quarter', 400, 3.707],
] as const)('fits the %s view into a canvas %i wide from %s m', (side, width, distance) => {
  const view = framed(width)
  view.preset(side)
  expect(view.controls.getDistance()).toBeCloseTo(distance, 2)
})

it('frames the upper body at its first true size, not at the shape of a hidden canvas', () => {
  const view = framed()
  view.focusUpperBody()
  // The target lies 0.58 radii above the centre: 1 + 0.58 × 1.073 = 1.623. The distance is half
  // the radius over sin 18°, or 1.737.
  expect([view.controls.target.y, view.controls.getDistance()]).toEqual([
    expect.closeTo(1.623, 2),
    expect.closeTo(1.737, 2),
  ])

  const narrow = framed(200)
  narrow.focusUpperBody()
  // The first resize repeats the last framing instead of scaling the distance, even with a body
  // shown.
  view.resize(200, 400, true)
  expect(view.controls.getDistance()).toBeCloseTo(narrow.controls.getDistance())
})

it('keeps the zoom through a resize, and within its limits', () => {
  const view = framed(400)
  view.zoom(0.5)
  view.resize(100, 400, true)
  expect(view.controls.getDistance()).toBeCloseTo(4.633 / 2, 2)
  view.zoom(0.001)
  // The limits are a quarter of the radius and ten times the radius.
  expect(view.controls.getDistance()).toBeCloseTo(1.073 / 4, 2)
  view.zoom(1000)
  expect(view.controls.getDistance()).toBeCloseTo(10.73, 1)
})

it('stops the swing of a gesture when it returns to a preset', () => {
  const view = framed(400)
  // Damping would spread this turn over later updates; the final `update` would show any
  // remainder.
  view.controls.rotateLeft(2)
  view.preset('front')
  view.controls.update()
  expect(view.controls.getAzimuthalAngle()).toBeCloseTo(0)
})
