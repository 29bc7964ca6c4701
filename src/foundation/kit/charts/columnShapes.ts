import { type Percent, type PlotBox, plotX, plotY, toTenth } from './plot'
import { type Bounds, rangeLayers } from './rangeLayers'

export interface Column extends Bounds {
  /** Where the bar ends. Unknown (null) is drawn as a mark, never as a bar. */
  readonly value: Percent | null
  /** A CSS colour; the area's tone by default. */
  readonly color?: string
  /** Splits the bar, from the baseline, in proportion to the sizes. */
  readonly segments?: readonly { readonly size: number; readonly color: string }[]
  readonly partial?: boolean
  readonly notCounted?: boolean
  /** How far the dashed outline of what is still planned reaches. */
  readonly planned?: Percent | null
  /** A target of this column alone. */
  readonly target?: Percent | null
  /** The mark of an unknown value, if it differs from the chart's. */
  readonly unknown?: UnknownMark
  /** Under the column; where labels would overlap, some are left out. */
  readonly label?: string
  /** A second line under the label. */
  readonly note?: string
  /** Above the bar. */
  readonly valueLabel?: string
  /** Today, this week: its labels are in ink, and the keys start from it. */
  readonly current?: boolean
  /** Can't be chosen. */
  readonly disabled?: boolean
  /** The centre of a column that is placed by its time instead of its turn. */
  readonly at?: Percent
}

export type UnknownMark = 'cross' | 'dash' | 'dot' | 'none'

export interface ColumnShape {
  readonly kind: 'bar' | 'stripes' | 'planned' | 'target' | 'unknown'
  readonly color: string | undefined
  readonly opacity: number
  path: string
}

const widestBar = 24
const barShare = 0.6
const corner = 4
const segmentGap = 1.5
/** A small value must not look like none. */
const shortestBar = 2

export const columnCentre = (column: Column, index: number, slots: number): Percent =>
  column.at ?? ((index + 0.5) / slots) * 100

/** Three sides of a bar from `base` to `end`, with its far end rounded. */
function outline(centre: number, width: number, base: number, end: number, rounding = corner): string {
  const radius = toTenth(Math.min(rounding, width / 2, Math.abs(end - base)))
  const left = toTenth(centre - width / 2)
  if (radius < 1) return `M${left},${toTenth(base)}V${toTenth(end)}h${width}V${toTenth(base)}`
  const [turn, sweep] = end < base ? [-radius, 1] : [radius, 0]
  const arc = `a${radius},${radius} 0 0 ${sweep} ${radius},`
  return `M${left},${toTenth(base)}V${toTenth(end - turn)}${arc}${turn}h${toTenth(width - 2 * radius)}${arc}${-turn}V${toTenth(base)}`
}

function unknownPath(mark: UnknownMark, x: number, baseline: number, slot: number): string {
  const arm = toTenth(Math.min(3, slot / 3))
  const y = baseline - 8
  if (mark === 'none') return ''
  if (mark === 'dot' || arm < 2) return `M${x - arm / 4},${y}a${arm / 4},${arm / 4} 0 1 0 0,-0.01`
  if (mark === 'dash') return `M${x - arm},${y}h${2 * arm}`
  return `M${x - arm},${y - arm}l${2 * arm},${2 * arm}m0,${-2 * arm}l${-2 * arm},${2 * arm}`
}

/** One path for all that looks alike, in the order of drawing: two years of days are still a handful of elements. */
export function columnShapes(
  columns: readonly Column[],
  box: PlotBox,
  { slots, baseline, unknown }: { slots: number; baseline: Percent; unknown: UnknownMark },
): ColumnShape[] {
  const shapes = new Map<string, ColumnShape>()
  function draw(kind: ColumnShape['kind'], path: string, color?: string, opacity = 1): void {
    const key = `${kind} ${color} ${opacity}`
    const shape = shapes.get(key)
    if (shape) shape.path += path
    else if (path) shapes.set(key, { kind, color, opacity, path })
  }

  const slot = box.width / slots
  const width = toTenth(Math.max(Math.min(1, slot), Math.min(widestBar, slot * barShare)))
  const base = plotY(box, baseline)
  const endOf = (at: Percent) =>
    at > baseline ? Math.min(plotY(box, at), base - shortestBar) : Math.max(plotY(box, at), base + shortestBar)

  columns.forEach((column, index) => {
    const { value, planned, target, segments = [] } = column
    const x = plotX(box, columnCentre(column, index, slots))
    const color = column.notCounted ? 'var(--rule)' : (column.color ?? 'var(--tone)')
    const total = segments.reduce((sum, { size }) => sum + size, 0)
    const layers = value === null ? [] : rangeLayers(baseline, value, total > 0 ? {} : column)

    for (const { to, opacity } of layers) {
      const bar = outline(x, width, base, endOf(to))
      if (total === 0) draw('bar', bar, color, opacity)
      if (column.partial && opacity === layers.at(-1)?.opacity) draw('stripes', bar)
    }
    if (value !== null && total > 0 && layers.length > 0) {
      const filled = segments.filter(({ size }) => size > 0)
      let from = base
      filled.forEach((segment, position) => {
        const length = ((endOf(value) - base) * segment.size) / total
        const gap = position === 0 ? 0 : Math.sign(length) * Math.min(segmentGap, Math.abs(length) / 2)
        draw(
          'bar',
          outline(x, width, from + gap, from + length, position === filled.length - 1 ? corner : 0),
          segment.color,
        )
        from += length
      })
    }

    const isPlanned = typeof planned === 'number' && planned > (value ?? baseline)
    if (isPlanned)
      draw('planned', outline(x, Math.max(1, width - 1.5), plotY(box, value ?? baseline), endOf(planned)), color)
    else if (value === null) draw('unknown', unknownPath(column.unknown ?? unknown, x, base, slot))
    if (typeof target === 'number') {
      const reach = toTenth(Math.min(slot, width + 6) / 2)
      draw('target', `M${x - reach},${plotY(box, target)}h${2 * reach}`)
    }
  })

  const order = ['bar', 'stripes', 'planned', 'unknown', 'target']
  return [...shapes.values()].sort((a, b) => order.indexOf(a.kind) - order.indexOf(b.kind) || a.opacity - b.opacity)
}
