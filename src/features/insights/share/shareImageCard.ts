/** In chart units: x from 0 to 936, y from 0 at the top to 248. */
export interface ShareChartGeometry {
  readonly left: number
  readonly right: number
  readonly yTicks: readonly { readonly y: number; readonly label: string }[]
  readonly points: readonly { readonly x: number; readonly y: number }[]
  readonly barWidth: number
  /** Where zero lies. */
  readonly baseline: number
}

export interface ShareImageChart {
  readonly geometry: ShareChartGeometry
  readonly kind: 'bars' | 'line' | 'points'
  readonly unit: string
  readonly firstDate: string
  readonly lastDate: string
}

export interface ShareImageCard {
  readonly kind: 'progress' | 'workout'
  readonly eyebrow: string
  readonly title: string
  readonly subtitle: string
  readonly highlight: string
  /** Under a chart. */
  readonly details: readonly string[]
  /** In place of a chart, with the remainder as their last line. */
  readonly rows: readonly string[]
  readonly remainder: string
  readonly chart?: ShareImageChart
}
