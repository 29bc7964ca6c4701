export interface Pip {
  /** `none`: nothing was recorded, and nothing was due. `open`: still in progress. */
  readonly state: 'met' | 'missed' | 'unknown' | 'none' | 'open'
  /** Under the circle. */
  readonly label?: string
}
