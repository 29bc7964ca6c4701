import { clamp } from '@/foundation/numbers/statistics'
import { type Percent, type PlotBox, plotX, plotY, toTenth } from './plot'
import type { Bounds } from './rangeLayers'

export interface LinePoint {
  readonly x: Percent
  /** Null lifts the pen. */
  readonly y: Percent | null
  /** Not joined to the point before it. */
  readonly breakBefore?: boolean
}

export interface Line {
  /** From left to right. */
  readonly points: readonly LinePoint[]
  /** A CSS colour; the area's tone by default. */
  readonly color?: string
  /** Planned, forecast or usual. */
  readonly dashed?: boolean
  /** For continuous recordings only. */
  readonly filled?: boolean
  readonly smooth?: boolean
}

/** A point that can be chosen, with the range behind it. */
export interface Reading extends Bounds {
  readonly x: Percent
  readonly y: Percent | null
  /** Whether it has a dot, if that differs from the chart's `dots`. */
  readonly dot?: boolean
  readonly disabled?: boolean
}

interface Pixel {
  readonly x: number
  readonly y: number
}

/** A curve through the points that never swings beyond two neighbours, so that it shows no peak that wasn't there. */
export function monotoneCurvePath(points: readonly Pixel[]): string {
  const secant = (index: number) => {
    const [from, to] = [points[index], points[index + 1]]
    if (!from || !to) return undefined
    return to.x === from.x ? 0 : (to.y - from.y) / (to.x - from.x)
  }
  const tangent = (index: number) => {
    const [before, after] = [secant(index - 1), secant(index)]
    if (before === undefined || after === undefined) return before ?? after ?? 0
    return before * after <= 0 ? 0 : (2 * before * after) / (before + after)
  }
  return points
    .map(({ x, y }, index) => {
      const from = points[index - 1]
      if (!from) return `M${x},${y}`
      const third = (x - from.x) / 3
      return `C${from.x + third},${from.y + tangent(index - 1) * third} ${x - third},${y - tangent(index) * third} ${x},${y}`
    })
    .join(' ')
}

/** Keeps the ends, and of the points that share a pixel column the highest and the lowest: all that can be seen. */
function thinned(run: readonly Pixel[]): Pixel[] {
  const kept = new Set(run.slice(0, 1))
  let column: Pixel[] = []
  const closeColumn = () => {
    const heights = column.map(({ y }) => y)
    const extremes = [heights.indexOf(Math.min(...heights)), heights.indexOf(Math.max(...heights))]
    column.forEach((point, index) => extremes.includes(index) && kept.add(point))
    column = []
  }
  for (const point of run) {
    if (column[0] && Math.floor(point.x) !== Math.floor(column[0].x)) closeColumn()
    column.push(point)
  }
  closeColumn()
  return [...new Set([...kept, ...run.slice(-1)])]
}

function unbrokenRuns(points: readonly LinePoint[], box: PlotBox): Pixel[][] {
  const runs: Pixel[][] = []
  let run: Pixel[] | null = null
  for (const { x, y, breakBefore } of points) {
    if (y === null || breakBefore) run = null
    if (y === null) continue
    if (!run) runs.push((run = []))
    run.push({ x: plotX(box, x), y: plotY(box, y) })
  }
  return runs.map(thinned)
}

/** Drawn with round ends, a stroke without length is a dot. */
const dotAt = ({ x, y }: Pixel) => `M${x},${y}h0`

export function linePaths({ points, smooth, filled }: Line, box: PlotBox): { stroke: string; fill: string } {
  let stroke = ''
  let fill = ''
  for (const run of unbrokenRuns(points, box)) {
    const [first] = run
    if (!first) continue
    const path = smooth ? monotoneCurvePath(run) : `M${run.map(({ x, y }) => `${x},${y}`).join('L')}`
    stroke += run.length > 1 ? path : dotAt(first)
    if (filled) fill += `${path}V${box.height}H${first.x}Z`
  }
  return { stroke, fill }
}

export function readingPaths(readings: readonly Reading[], dots: boolean, box: PlotBox) {
  const paths = { dots: '', ranges: '', count: 0 }
  for (const { x, y, lower, upper, dot = dots } of readings) {
    if (typeof lower === 'number' && typeof upper === 'number' && lower !== upper) {
      paths.ranges += `M${plotX(box, x)},${plotY(box, lower)}V${plotY(box, upper)}`
    }
    if (!dot || y === null) continue
    paths.dots += dotAt({ x: plotX(box, x), y: plotY(box, y) })
    paths.count += 1
  }
  // Dots that stand closer than their own size would run into one thick line.
  return { ...paths, size: toTenth(clamp((box.width / paths.count) * 0.6, 2.5, 6)) }
}
