import { type Percent, withinPlot } from './plot'
import { type Bounds, rangeLayers } from './rangeLayers'

export interface TrackBar extends Bounds {
  /** The left end by default; the target for a deviation, the bar before it in a stack. */
  readonly from?: Percent
  readonly to: Percent
  /** A CSS colour; the area's tone by default. */
  readonly color?: string
  readonly partial?: boolean
}

/** The elements that draw the bars of a track, from the back to the front. */
export function trackPieces(bars: readonly TrackBar[], roundJoints: boolean) {
  return bars.flatMap((bar, index) => {
    const origin = bar.from ?? 0
    const continues = origin > 0 && bars[index - 1]?.to === origin
    const isContinued = bars[index + 1]?.from === bar.to
    return rangeLayers(origin, bar.to, bar).map(({ to, opacity }, position, layers) => {
      const near = origin <= 0 || roundJoints ? '5px' : '0'
      const far = isContinued && !roundJoints ? '0' : '5px'
      const [start, end] = to > origin ? [near, far] : [far, near]
      return {
        partial: bar.partial === true && position === layers.length - 1,
        style: {
          left: `calc(${withinPlot(Math.min(origin, to))}% + ${continues ? 1.5 : 0}px)`,
          right: `${100 - withinPlot(Math.max(origin, to))}%`,
          borderRadius: `${start} ${end} ${end} ${start}`,
          backgroundColor: bar.color ?? 'var(--tone)',
          opacity,
        },
      }
    })
  })
}
