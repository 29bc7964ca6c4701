import { type PlotBox, plotX, type Span, toTenth } from './plot'

export interface Lane {
  readonly label: string
  /** A CSS colour. */
  readonly color: string
}

export interface LaneBar extends Span {
  /** The index of its lane; null for a gap in the recording, which is shaded across all lanes. */
  readonly lane: number | null
  /** A hairline leads to it from the bar before. */
  readonly joined?: boolean
}

const barHeight = 14
const narrowestBar = 1.5

export const laneCentre = (lane: number, count: number): number => (lane + 0.5) / count

/** Bars that follow each other in one lane become one, so that only the ends of a stretch are rounded. */
function stretches(bars: readonly LaneBar[]): LaneBar[] {
  const merged: LaneBar[] = []
  for (const bar of bars) {
    const last = merged.at(-1)
    if (last?.lane === bar.lane && Math.abs(bar.from - last.to) < 1e-6)
      merged[merged.length - 1] = { ...last, to: bar.to }
    else merged.push(bar)
  }
  return merged
}

export function laneShapes(lanes: readonly Lane[], bars: readonly LaneBar[], box: PlotBox) {
  const y = (lane: number) => toTenth(laneCentre(lane, lanes.length) * box.height)
  const merged = stretches(bars)
  return {
    bars: merged.map(({ lane, from, to }) => {
      const width = toTenth(Math.max(narrowestBar, plotX(box, to) - plotX(box, from)))
      const place = lane === null ? { y: 0, height: box.height } : { y: y(lane) - barHeight / 2, height: barHeight }
      return {
        color: lane === null ? undefined : lanes[lane]?.color,
        rect: { x: plotX(box, from), width, rx: Math.min(4, width / 2), ...place },
      }
    }),
    joins: merged
      .map(({ lane, from, joined }, index) => {
        const before = merged[index - 1]?.lane ?? null
        return joined && lane !== null && before !== null ? `M${plotX(box, from)},${y(before)}V${y(lane)}` : ''
      })
      .join(''),
  }
}
