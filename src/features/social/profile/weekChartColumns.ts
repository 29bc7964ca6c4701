/*
 * Turns the points of a shared week into chart columns whose heights are percentages of one common
 * maximum. That maximum is fixed at construction, while columns, start and readouts are worked out
 * from the same points on each use, so an index means the same day in all of them.
 */
import type { Column } from '@/foundation/kit/charts/columnShapes'
import { percentOf, type Readout } from '@/foundation/kit/charts/plot'
import type { SocialPresentation, WeekPoint } from '../workspace/socialPresentation'

/** A shared week as the column chart takes it. */
export class WeekChartColumns {
  readonly maximum: number

  constructor(
    private readonly points: readonly WeekPoint[],
    private readonly presentation: SocialPresentation,
  ) {
    // Missing numbers count as 0, and the floor of 1 keeps the scale above zero for an empty week.
    this.maximum = Math.max(1, ...points.flatMap(({ value, upper }) => [value ?? 0, upper ?? 0]))
  }

  get columns(): Column[] {
    // Null stays null, so a day without a value remains distinct from a day of zero.
    const height = (value: number | null) => (value === null ? null : percentOf(value, 0, this.maximum))
    return this.points.map(({ date, value, lower, upper, partial }) => ({
      value: height(value),
      lower: height(lower),
      upper: height(upper),
      partial,
      label: this.presentation.date(date, true) + (partial ? '†' : ''),
    }))
  }

  /** The last day with a value, or the first where none has one. */
  get start(): number {
    return Math.max(
      0,
      this.points.findLastIndex(({ value }) => value !== null),
    )
  }

  /**
   * An arrow field keeps its `this` when handed over as a callback; an index without a point gives
   * an empty title.
   */
  readonly readout = (index: number): Readout => {
    const point = this.points[index]
    return point ? { title: this.presentation.date(point.date), value: point.label } : { title: '' }
  }
}
