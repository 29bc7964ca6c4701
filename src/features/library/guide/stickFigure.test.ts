/*
 * Checks the stick figure's poses over a cycle, the frame around them and the table from exercise
 * codes to patterns.
 */
import { expect, it } from 'vitest'
import { exerciseNameKeys } from '@/messages/codes/exerciseKeys'
import { exercisePosePatterns, stickFigurePose, stickFigureViewBox } from './stickFigure'

// At a quarter of the cycle the weight is one half, so the hip lies midway between [50, 54] and
// [34, 72].
it.each([
  [0, [50, 54]],
  [0.25, [42, 63]],
  [0.5, [34, 72]],
  [1, [50, 54]],
  [Number.NaN, [50, 54]],
])('at phase %d of a squat the hip is at %j and the foot stays', (phase, hip) => {
  const { pose } = stickFigurePose('squat', phase)
  expect([pose.hip.map(Math.round), pose.foot]).toEqual([hip, [50, 94]])
})

it('frames both poses, the prop and the ground', () => {
  expect((['squat', 'pull', 'core'] as const).map(stickFigureViewBox)).toEqual([
    '26 14 56 88',
    '20 0 60 100',
    '16 62 70 38',
  ])
})

it('has patterns only for exercises of the catalogue', () => {
  expect(Object.keys(exercisePosePatterns).filter((code) => !exerciseNameKeys[code])).toEqual([])
  // An ordinary object would inherit `constructor` and pass it off as a pattern.
  expect(exercisePosePatterns.constructor).toBeUndefined()
})
