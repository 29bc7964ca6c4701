import { clamp } from '@/foundation/numbers/statistics'

/** A place in a chart, as its model has scaled it: 0 at the left or lower edge, 100 at the right or upper one. */
export type Percent = number

export interface Span {
  readonly from: Percent
  readonly to: Percent
}

export interface AxisLabel {
  readonly at: Percent
  readonly label: string
  /** Drawn in ink, and the last to be left out where labels would overlap. */
  readonly strong?: boolean
}

/** What the chosen point says. */
export interface Readout {
  /** Usually its date. */
  readonly title: string
  readonly value?: string
  /** Range, state, source: one line each. */
  readonly context?: readonly string[]
  /** What a screen reader says, where the texts above in a row are not enough. */
  readonly description?: string
}

/** What every chart with a plot takes. */
export interface PlotProps {
  /** The text alternative: what, when, the target and the result. */
  label: string
  /** Asked for the chosen point only. Without it the chart is a picture and takes no focus. */
  readout?: (index: number) => Readout
  /** Stands in the readout's place while nothing is chosen. */
  hint?: string
  /** The choice is shown elsewhere on the page; a screen reader still hears it. */
  hideReadout?: boolean
  /** Pressing the chosen point again, or Escape, clears the choice. */
  clearable?: boolean
  /** Under the plot. */
  labels?: readonly AxisLabel[]
}

/** The plot in pixels. Charts are drawn in pixels, so that nothing stretches with the screen. */
export interface PlotBox {
  readonly width: number
  readonly height: number
  readonly fontSize: number
}

export const unmeasuredPlot: PlotBox = { width: 0, height: 0, fontSize: 12.5 }

export const withinPlot = (at: Percent): Percent => clamp(at, 0, 100)

/** The place of a value on a scale from `low` to `high`; the middle when the scale has no extent. */
export const percentOf = (value: number, low: number, high: number): Percent =>
  high === low ? 50 : ((value - low) / (high - low)) * 100

export const toTenth = (pixels: number): number => Math.round(pixels * 10) / 10
export const plotX = (box: PlotBox, at: Percent): number => toTenth((withinPlot(at) / 100) * box.width)
export const plotY = (box: PlotBox, at: Percent): number => toTenth((1 - withinPlot(at) / 100) * box.height)

export const spokenReadout = ({ title, value, context = [], description }: Readout): string =>
  description ?? [title, value, ...context].filter(Boolean).join(', ')

export interface PlacedLabel<Label> {
  readonly source: Label
  readonly x: number
  readonly anchor: 'start' | 'middle' | 'end'
}

/** An average character, in ems. Measuring each text instead would cost a layout a label. */
const characterWidth = 0.52

/** The labels that fit side by side, none beyond the plot's edges. */
export function placeLabels<Label extends AxisLabel>(labels: readonly Label[], box: PlotBox): PlacedLabel<Label>[] {
  const tight = placeApart(labels, box, 3)
  // Where some must go anyway, the others get room to be told apart.
  return tight.length === labels.length ? tight : placeApart(labels, box, box.fontSize)
}

function placeApart<Label extends AxisLabel>(
  labels: readonly Label[],
  box: PlotBox,
  labelGap: number,
): PlacedLabel<Label>[] {
  const placed: (PlacedLabel<Label> & { left: number; right: number })[] = []
  const byRank = new Set([
    ...labels.filter(({ strong }) => strong),
    ...labels.slice(0, 1),
    ...labels.slice(-1),
    ...labels,
  ])
  for (const source of byRank) {
    const width = source.label.length * characterWidth * box.fontSize
    const centre = plotX(box, source.at)
    const left = Math.max(0, Math.min(centre - width / 2, box.width - width))
    const right = left + width
    if (placed.some((other) => left < other.right + labelGap && other.left < right + labelGap)) continue
    if (centre < width / 2) placed.push({ source, left, right, x: 0, anchor: 'start' })
    else if (centre > box.width - width / 2) placed.push({ source, left, right, x: box.width, anchor: 'end' })
    else placed.push({ source, left, right, x: centre, anchor: 'middle' })
  }
  return placed.toSorted((a, b) => a.left - b.left)
}

/** The end of a scale: 8 % beyond its largest value and, with a step, on the next multiple of that step. */
export function paddedScaleMaximum(value: number, step?: number): number {
  const padded = value * 1.08
  return step ? Math.ceil(padded / step) * step : padded
}
