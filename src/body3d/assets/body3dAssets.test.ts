/*
 * Checks the built 3D catalogue against the motion manifest and the rules that its data must keep.
 * The first group covers the entries: order, shared files, opening views, geometry checks and
 * download size. The second runs once for each motion and checks that its phases and curves fit
 * the loop. The last table covers the lookup from a visualization's provider and reference to a
 * motion key.
 */
import { describe, expect, it } from 'vitest'
import { anatomicalRegions } from './anatomicalRegions'
import { body3dManifest, exercise3dAssets, neutralBodyUrl, pullup3dAssets } from './body3dAssets'
import { motionKeyFor, motionManifest } from './motionManifest'

const entries = Object.entries(exercise3dAssets)
/**
 * Gives keys instead of a boolean, so a failed comparison with an empty list names the offending
 * motions.
 */
const keysWhere = (holds: (entry: (typeof entries)[number][1]) => unknown) =>
  entries.filter(([, entry]) => holds(entry)).map(([key]) => key)

describe('the catalogue', () => {
  it('has an entry for every motion of the motion manifest, in its order', () => {
    const assets = Object.entries(motionManifest.motions).map(([key, { asset }]) => [key, asset])
    expect(entries.map(([key, { manifest }]) => [key, manifest.exercise])).toEqual(assets)
    // A set drops duplicates, so two motions with the same clip address would lower the count.
    // Adding a motion means raising this number.
    expect(new Set(entries.map(([, { clip }]) => clip)).size).toBe(74)
  })

  // "constructor" would be found on an ordinary object through its prototype; this guards the null
  // prototype of the catalogue.
  it.each(['body', 'constructor'])('has no entry for the mode "%s"', (mode) => {
    expect(exercise3dAssets[mode]).toBeUndefined()
  })

  it('moves one shared body, which is not the still one', () => {
    expect(keysWhere(({ body }) => body !== pullup3dAssets.body)).toEqual([])
    expect(pullup3dAssets.body).not.toBe(neutralBodyUrl)
    expect(pullup3dAssets).toBe(exercise3dAssets.pullup)
    // The duration follows from the frames: 141 steps at 30 per second make 4.7 seconds, so the
    // loop runs from frame 1 to 142.
    expect(body3dManifest.pullup).toEqual({ duration: 4.7, engagement: pullup3dAssets.manifest.engagement })
  })

  it('shares equipment, and embeds the smallest models', () => {
    // Motions share a model when their equipment addresses are equal; the key asked for is part of
    // its own result.
    const sharingWith = (key: string) => keysWhere(({ equipment }) => equipment === exercise3dAssets[key]?.equipment)
    expect(sharingWith('pullup')).toHaveLength(7)
    expect(sharingWith('dumbbellCurl')).toEqual(['dumbbellCurl', 'dumbbellZottmanCurl'])
    expect(sharingWith('pushUp')).toHaveLength(23)
    const embedded = keysWhere(({ equipment }) => equipment.startsWith('data:application/octet-stream;base64,'))
    const ownModels = ['chinUp', 'benchDips', 'handstandPushUpWall', 'inclinePushUp']
    // Both sides are sorted because the catalogue order mixes the two groups: 23 sharers and four
    // models of their own, 27 in all.
    expect(embedded.toSorted()).toEqual([...sharingWith('pushUp'), ...ownModels].sort())
  })

  it('opens seven motions at a view of their own', () => {
    // Entries without a default view yield an empty array, which `flatMap` removes; the rest stay
    // in catalogue order.
    const views = entries.flatMap(([key, entry]) =>
      entry.defaultView ? [[key, entry.defaultView, entry.defaultFocus]] : [],
    )
    expect(views).toEqual([
      ['handstandPushUpWall', 'side', undefined],
      ['legPress', 'side', undefined],
      ['shoulderRoll', 'side', 'upper-body'],
      ['neckRotation', 'front', 'upper-body'],
      ['shoulderBladeSqueeze', 'back', 'upper-body'],
      ['neckSideTilt', 'front', 'upper-body'],
      ['standingTorsoRotation', 'quarter', undefined],
    ])
  })

  it('holds no motion that failed its checks or costs 100 kB', () => {
    expect(keysWhere(({ manifest }) => !manifest.review.geometryPassed)).toEqual([])
    // The shared body is left out of the sum. Bench press, for example, costs 7866 + 6328 = 14194
    // bytes.
    expect(
      keysWhere(({ manifest }) => manifest.clip.transferBytes + manifest.equipment.transferBytes >= 100_000),
    ).toEqual([])
  })
})

describe('engagement', () => {
  // For the first item `frames[-1]` is undefined and 0 takes its place, so frames must be whole
  // numbers from 1 upwards. [1, 13, 61] passes; [1, 13, 13] fails.
  const rising = (frames: number[]) =>
    frames.every((frame, at) => Number.isInteger(frame) && frame > (frames[at - 1] ?? 0))

  // The viewer checks none of this.
  it.each(entries)('of %s covers the loop and closes without a jump', (_, { manifest: { engagement, duration } }) => {
    const [, last] = engagement.frame_range
    // A loop of 4 seconds at 30 frames per second must end at frame 1 + 120 = 121. The comparison
    // is approximate because the duration comes from a division.
    expect(1 + duration * engagement.source_fps).toBeCloseTo(last, 9)
    const starts = engagement.phases.map(({ frame }) => frame)
    // Appending the last frame also proves that the final phase starts before the loop ends.
    expect([starts[0], rising([...starts, last])]).toEqual([1, true])
    for (const [key, curve] of Object.entries(engagement.curves)) {
      // A side suffix is cut off first, so `latissimus_dorsi.R` is checked as `latissimus_dorsi`.
      expect(anatomicalRegions.map(({ id }) => id)).toContain(key.replace(/\.[LR]$/, ''))
      // Each curve starts at frame 1 and ends at the last frame with its starting level, so the
      // tint does not jump when the loop restarts.
      expect([curve[0]?.[0], curve.at(-1)], key).toEqual([1, [last, curve[0]?.[1]]])
      expect(rising(curve.map(([frame]) => frame)), key).toBe(true)
      expect(
        curve.filter(([, level]) => level < 0 || level > 1),
        key,
      ).toEqual([])
    }
  })

  it('leaves the mobility drills and the shrug untinted', () => {
    // A motion counts as untinted when all its levels are 0, which also holds if it has no curves.
    const untinted = keysWhere(({ manifest }) =>
      Object.values(manifest.engagement.curves)
        .flat()
        .every(([, level]) => level === 0),
    )
    expect(untinted).toEqual([
      'dumbbellShrug',
      'shoulderRoll',
      'neckRotation',
      'shoulderBladeSqueeze',
      'neckSideTilt',
      'standingTorsoRotation',
    ])
  })
})

// Provider and reference count together: `pull-up` opens a motion for `repdb` but not for
// `authored`.
it.each([
  ['authored', 'pull-up-v1', 'pullup'],
  ['repdb', 'pull-up', 'pullup'],
  ['repdb', 'front-squat', 'frontSquat'],
  ['authored', 'barbell-front-squat-v1', 'frontSquat'],
  ['authored', 'front-squat-v1', undefined],
  ['authored', 'pull-up', undefined],
  ['authored', 'pullup-v1', undefined],
])('the visualization %s/%s opens the motion %s', (provider, reference, key) => {
  expect(motionKeyFor({ provider, reference })).toBe(key)
})
