/*
 * Checks the numbers that `RegionPaint` writes into its uniforms, with no renderer involved.
 * `painted` follows the order the class needs: state and regions first, then `updateColors`. It
 * returns the first three channels, one per test region, rounded because the uniforms hold 32-bit
 * floats.
 */
import { expect, it } from 'vitest'
import type { EngagementProfile } from '../../assets/manifests'
import { RegionPaint } from './regionPaint'

const regionIds = ['biceps_brachii', 'hamstrings', 'soleus']
const profileOf = (curves: Record<string, number[][]>) =>
  ({ source_fps: 30, frame_range: [1, 109], curves }) as unknown as EngagementProfile
const curl = profileOf({
  biceps_brachii: [1, 9, 45, 101, 109].map((frame, key) => [frame, [0.2, 0.35, 0.75, 0.3, 0.2][key] ?? 0]),
})

function painted(state: Partial<RegionPaint>, profile?: EngagementProfile, time = 0) {
  const paint = Object.assign(new RegionPaint(), state)
  paint.setRegions(regionIds, 0.004, profile)
  paint.updateColors(time)
  const { weights, selectionWeights, depthGuide } = paint.uniforms
  const firstThree = (values: Float32Array) => [...values.subarray(0, 3)].map((value) => Number(value.toFixed(4)))
  return { levels: firstThree(weights.value), outlined: firstThree(selectionWeights.value), guide: depthGuide.value }
}

// At 0.5 s the frame is 1 + 0.5 * 30 = 16, which is 7/36 of the way from key 9 to key 45. Easing
// turns that into 0.0537, and 0.35 + 0.4 * 0.0537 gives 0.3715. At 5 s the frame is 151, past the
// last key, so its level 0.2 holds.
it.each([
  [0, 0.2],
  [0.5, 0.3715],
  [0.9, 0.5708],
  [2, 0.6849],
  [5, 0.2],
])('follows an engagement curve: at %s s the level is %s', (time, level) => {
  expect(painted({}, curl, time).levels).toEqual([level, 0, 0])
})

it('shows the stronger side, and holds a curve before its first key', () => {
  const profile = profileOf({
    'hamstrings.L': [[1, 0.6]],
    'hamstrings.R': [[1, 0.4]],
    soleus: [
      [20, 0.3],
      [40, 1],
    ],
  })
  // The left side's 0.6 beats the right side's 0.4. Frame 1 lies before the first `soleus` key at
  // 20, so that key's 0.3 holds.
  expect(painted({}, profile).levels).toEqual([0, 0.6, 0.3])
})

it('shows no cues when they are off or a region is selected', () => {
  expect(painted({ cues: false }, curl).levels).toEqual([0, 0, 0])
  // A selection silences the curves for all regions, not just the selected one. With no levels
  // given it shows as a full highlight and needs no outline.
  expect(painted({ selected: new Set(['hamstrings']) }, curl)).toMatchObject({ levels: [0, 1, 0], outlined: [0, 0, 0] })
})

it('outlines selected regions among given levels, at full level where they have none', () => {
  const state = { selected: new Set(['hamstrings', 'soleus']), levels: { soleus: 0.25 } }
  // `hamstrings` has no given level and falls back to 1, while `soleus` keeps its 0.25; both are
  // outlined because levels are present.
  expect(painted(state)).toEqual({ levels: [0, 1, 0.25], outlined: [0, 1, 1], guide: 0 })
})

it('hides the surface in the deep layer, and guides only where one can pick', () => {
  // `hamstrings` is not a deep muscle, so its level 1 is dropped.
  const state = { deepOnly: true, cues: false, levels: { hamstrings: 1, soleus: 0.5 } }
  expect(painted(state)).toMatchObject({ levels: [0, 0, 0.5], guide: 1 })
  // A profile marks a moving body, which cannot be picked, so the guide stays off.
  expect(painted(state, curl).guide).toBe(0)
})

it('refuses a cue without a region, and more than 32 regions', () => {
  expect(() => painted({}, profileOf({ 'wing.L': [] }))).toThrow('No anatomical region for engagement cue: wing.L')
  const withRegions = (length: number) => () => new RegionPaint().setRegions(Array.from({ length }, String), 0.004)
  // Eight groups of four channels hold 32 regions; a 33rd would need a ninth group.
  expect(withRegions(32)).not.toThrow()
  expect(withRegions(33)).toThrow('Too many anatomical regions for this renderer.')
})
