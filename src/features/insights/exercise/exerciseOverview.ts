/*
 * Turns one exercise's history into the texts of an overview: a title, a period, labelled totals
 * and the values of the last set. The constructor computes the statistics once, and the getters
 * word them anew on each read. Statistics of null pass through as empty texts and empty lists, so
 * a reader can call the getters without a check. Totals are written by `statValue` and the last
 * set by `reading`; both end in `fieldValue` unless a count, a time, an option or a grade needs
 * its own form.
 */
import type { ExerciseField } from '@/contract/exercises/exerciseDefinition'
import { fieldDisplayStyle } from '@/foundation/formatting/fieldDisplay'
import type { Formatter } from '@/foundation/formatting/formatter'
import { fieldScale } from '@/foundation/formatting/orderedScale'
import type { ExerciseHistory } from '@/foundation/history/exerciseHistory'
import type { LatestFieldValue } from '@/foundation/training/fieldValues'
import {
  exerciseOverviewStats,
  type ExerciseOverviewStats,
  type OverviewStat,
} from '@/foundation/training/exerciseOverviewStats'
import { formatMinutes } from '@/foundation/units/formatMinutes'
import { isUnitCode, unitTable } from '@/foundation/units/unit'
import { amountText, dayWithYear, displayOf, metricCoverageNote, optionText } from './fieldTexts'

export interface OverviewItem {
  readonly key: string
  readonly label: string
  readonly value: string
  readonly note: string | null
}

/** What was done of an exercise lately. */
export class ExerciseOverview {
  readonly overview: ExerciseOverviewStats | null

  constructor(
    readonly input: ExerciseHistory,
    now: number,
    readonly formatting: Formatter,
    days = 7,
  ) {
    this.overview = exerciseOverviewStats(input, now, days)
  }

  get visible(): boolean {
    // Statistics alone are not enough: the history passed in must hold at least one occurrence
    // too.
    return this.overview !== null && this.input.occurrences.length > 0
  }

  get coversSelectedPeriod(): boolean {
    return this.overview?.period === 'selectedPeriod'
  }

  get title(): string {
    // Without statistics the title falls back to the seven-day one. The selected period has its
    // text under another prefix than the other periods.
    const period = this.overview?.period ?? 'sevenDays'
    return this.formatting.text(
      period === 'selectedPeriod' ? 'movementOverview.selectedPeriod' : `exercise.overview.${period}`,
    )
  }

  get periodDescription(): string {
    if (!this.overview) return ''
    // Both ends are written in the history's time zone, not the device's.
    const day = (value: string) => this.formatting.date(value, { ...dayWithYear, timeZone: this.input.timeZone })
    return this.formatting.range(day(this.overview.from), day(this.overview.through))
  }

  get stats(): OverviewItem[] {
    const { formatting } = this
    return (this.overview?.stats ?? []).map((stat) => {
      const { field, meaning, coverage } = stat
      const label = formatting.text(`exercise.overview.${meaning}`)
      // The coverage note names the field that was measured; a total without a field lends its own
      // label.
      const metric = field ? formatting.metricLabel(field.code, field.label) : label
      return {
        key: meaning,
        label,
        value: this.statValue(stat),
        note: metricCoverageNote(coverage, this.input, metric, formatting),
      }
    })
  }

  reading({ field, value, option }: LatestFieldValue<ExerciseField>): OverviewItem {
    // Null is kept from the scale, and a field without a scale gives undefined. The value is then
    // chosen in order: option, grade, plain amount.
    const grade = value === null ? undefined : fieldScale(this.input, field)?.label(value)
    return {
      key: field.code,
      label: this.formatting.metricLabel(field.code, field.label),
      value: option ? optionText(field, option, this.formatting) : (grade ?? this.fieldValue(field, value)),
      note: null,
    }
  }

  get lastSet(): OverviewItem[] {
    return this.overview?.lastSet.map((latest) => this.reading(latest)) ?? []
  }

  get lastSetLabel(): string {
    return this.formatting.text('exercise.overview.lastSet')
  }

  get emptyMessage(): string {
    return this.formatting.text(
      this.overview?.hasObservations ? 'exercise.overview.noMeasurements' : 'exercise.overview.noActivity',
    )
  }

  /**
   * A total without a field is a bare count, and one not marked as volume time is written in its
   * field's own unit.
   */
  private statValue({ field, value, volumeTime }: OverviewStat): string {
    if (!field) return this.formatting.number(value)
    if (!volumeTime) return this.fieldValue(field, value)
    const unit = field.unitCode ?? field.unitSymbol
    // A unit that the table does not know is read as seconds. A value of 90 in seconds becomes 1.5
    // minutes before it is formatted.
    return formatMinutes(unitTable[isUnitCode(unit) ? unit : 's'].convert(value, unitTable.min))
  }

  private fieldValue(field: ExerciseField, value: number | null): string {
    return amountText(
      displayOf(field, this.formatting, fieldDisplayStyle(this.input, field.code)),
      value,
      this.formatting,
    )
  }
}
