/*
 * Checks that the pace of each 3D exercise is one the rep settings accept and lies close to the
 * length of its motion.
 */
import { expect, it } from 'vitest'
import { exercise3dAssets } from '@/body3d/assets/body3dAssets'
import { isValidRepSeconds, repSecondsRange } from '@/features/recording/workout/timers/repPace'
import { motionPace } from './motionPace'

it('paces every 3D motion at its natural speed, as far as the pace can be set', () => {
  for (const { manifest } of Object.values(exercise3dAssets)) {
    const pace = motionPace({ provider: 'authored', reference: `${manifest.exercise}-v1` })
    expect(isValidRepSeconds(pace), manifest.exercise).toBe(true)
    // A motion longer than the largest settable pace is compared with that maximum.
    expect(Math.abs(Number(pace) - Math.min(manifest.duration, repSecondsRange.max))).toBeLessThanOrEqual(0.25)
  }
})
