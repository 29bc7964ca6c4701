import type { Timing } from './motion'

type Labels = readonly [start: string, there: string, turn: string, back: string, end?: string]

/** Rest, go, hold, return and, if a fifth frame is given, rest again. The effort peaks at the turning point. */
export function repetition(
  [go, turn, back, end]: readonly [go: number, turn: number, back: number, end?: number],
  lastFrame: number,
  labels: Labels,
): Timing {
  const phases = [
    [1, 0, 0, labels[0]],
    [go, 0, 0.27, labels[1]],
    [turn, 1, 1, labels[2]],
    [back, 1, null, labels[3]],
  ] as const
  return { lastFrame, phases: end ? [...phases, [end, 0, 0.18, labels[4] ?? labels[0]]] : phases }
}

/** 3.6 seconds. */
export const briskRep = (...labels: Labels) => repetition([9, 45, 53, 101], 109, labels)
/** The same with a longer hold. */
export const squeezedRep = (...labels: Labels) => repetition([9, 45, 57, 105], 113, labels)
/** 4 seconds. */
export const steadyRep = (...labels: Labels) => repetition([13, 61, 67, 109], 121, labels)
/** 4 seconds, with a return that lasts to the end of the loop. */
export const slowRep = (...labels: Labels) => repetition([13, 61, 67], 121, labels)

/** Starts to lower at once, and rests at the top before the loop closes. */
export function lowerAndPress(bottom: number, press: number, top: number, lastFrame: number, labels: Labels): Timing {
  return {
    lastFrame,
    phases: [
      [1, 0, 0, labels[0]],
      [bottom, 1, 0.8, labels[1]],
      [press, 1, 1, labels[2]],
      [top, 0, 0.2, labels[3]],
    ],
  }
}

/** One breath in three seconds. */
export const hold: Timing = {
  lastFrame: 91,
  phases: [
    [1, 0, 1, 'Hold and breathe in'],
    [46, 1, 1, 'Hold and breathe out'],
  ],
}

/** The same repetition on the left and then on the right; progress is negative on the right. */
export function eachSide(
  frames: readonly [turn: number, back: number, rest: number],
  half: number,
  labels: (side: string) => Labels,
): Timing {
  const phases = (['left', 'right'] as const).flatMap((side, second) => {
    const [start, sign, label] = [second * half, second ? -1 : 1, labels(side)]
    return [
      [start + 1, 0, 0, label[0]],
      [start + frames[0], sign, 1, label[1]],
      [start + frames[1], sign, 0.9, label[2]],
      [start + frames[2], 0, 0.1, label[3]],
    ] as const
  })
  return { lastFrame: 2 * half + 1, phases }
}
