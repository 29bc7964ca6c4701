export interface LegendEntry {
  readonly label: string
  /** `bar` by default. `planned` is a dashed column, `dashed` a dashed line, `range` the capsule behind a dot. */
  readonly mark?: 'bar' | 'partial' | 'planned' | 'line' | 'dashed' | 'dot' | 'range' | 'target' | 'band'
  /** A CSS colour; the area's tone by default. */
  readonly color?: string
}
