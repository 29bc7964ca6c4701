/*
 * Decides in which unit a stored value is shown and carries numbers both ways between the stored
 * and the shown unit. The choice is made from the unit code, the person's preferences and what the
 * record measures. The display that comes back then formats values and targets, fills an entry
 * field and reads a typed number back into the stored unit. It holds no changing state, so one
 * display can serve many values.
 */
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { DistanceUnit, type MeasurementPreferences } from '@/contract/exercises/measurementPreferences'
import { QuantityKind } from '@/contract/records/vocabulary'
import {
  formatMetricValue,
  formatTargetText,
  type MetricValue,
  type MetricValueOptions,
  type ShownTarget,
  type TargetWords,
} from './formatMetricValue'
import { isUnitCode, unitTable, type Unit } from './unit'

/**
 * Going through text and back drops trailing zeros: 80.04 with one digit gives 80, not "80.0".
 */
const rounded = (value: number, digits: number) => Number(value.toFixed(digits))

/** How values of one unit are shown and typed: converted to another unit, or as they are. */
export class MeasurementDisplay {
  /**
   * The two functions must undo each other, which is why displays are made by the factories below.
   */
  private constructor(
    readonly unit: string,
    readonly number: (value: number) => number,
    private readonly source: (shown: number) => number,
  ) {}

  /**
   * A pair of different dimensions is not refused here: the error comes when the first value is
   * converted.
   */
  static physical(source: Unit, target: Unit): MeasurementDisplay {
    return new MeasurementDisplay(
      target.definition.symbol,
      (value) => source.convert(value, target),
      (shown) => target.convert(shown, source),
    )
  }

  static numeric(unit: string | null | undefined): MeasurementDisplay {
    const same = (value: number) => value
    return new MeasurementDisplay(unit ?? '', same, same)
  }

  /** The value that a typed number stands for. Its last digits, which arithmetic blurs, are cut off. */
  typed(shown: number): number {
    return rounded(this.source(shown), 6)
  }

  /** The number that stands in a field: a round one in full, such as 137.25, and any other one short. */
  inField(value: number): number {
    const shown = this.number(value)
    const full = rounded(shown, 3)
    // 137.25 lb is stored as 62.255553 kg and reads back to exactly that, so it is shown in full.
    // 100 kg gives 220.462 lb, which reads back as 99.999881, so the field shows 220.5.
    return this.typed(full) === value ? full : rounded(shown, this.unit === 'km' || this.unit === 'mi' ? 2 : 1)
  }

  value(
    locale: ContentLanguage,
    { value, lower, upper, metricCode }: Omit<MetricValue, 'unit'>,
    digits: number | MetricValueOptions = 1,
  ): string | undefined {
    return formatMetricValue(
      locale,
      {
        value: this.converted(value),
        lower: this.converted(lower),
        upper: this.converted(upper),
        unit: this.unit,
        metricCode,
      },
      typeof digits === 'number' ? { maximumFractionDigits: digits } : digits,
    )
  }

  /**
   * The converted fields must follow the spread, or the stored numbers would appear with the new
   * unit.
   */
  target(locale: ContentLanguage, target: ShownTarget, words: TargetWords = {}, digits = 2): string {
    return formatTargetText(
      locale,
      {
        ...target,
        value: this.converted(target.value),
        lowerValue: this.converted(target.lowerValue),
        upperValue: this.converted(target.upperValue),
        unit: this.unit,
      },
      { words, maximumFractionDigits: digits },
    )
  }

  /**
   * Tests the type, not truthiness, so that 0 is converted and a missing bound stays missing.
   */
  private converted(value: number | null | undefined): number | undefined {
    return typeof value === 'number' ? this.number(value) : undefined
  }
}

const elevationCodes = new Set(['elevation', 'elevation_gain', 'elevation_loss'])
const longDurationCodes = new Set(['sleep_duration', 'high_stress_duration'])

/** Short lengths follow the distance preference: feet for miles, else metres. */
export const shortLengthUnit = ({ distanceUnit }: Readonly<MeasurementPreferences>): Unit =>
  distanceUnit === DistanceUnit.Mi ? unitTable.ft : unitTable.m

export function measurementDisplayFor(
  unitCode: string | null | undefined,
  preferences: Readonly<MeasurementPreferences>,
  code?: string | null,
  kind?: QuantityKind | null,
): MeasurementDisplay {
  if (!isUnitCode(unitCode)) return MeasurementDisplay.numeric(unitCode)
  const shownIn = (target: Unit) => MeasurementDisplay.physical(unitTable[unitCode], target)
  switch (unitCode) {
    case 'kg':
    case 'lb':
      return shownIn(unitTable[preferences.weightUnit])
    case 'm':
    case 'ft':
    case 'km':
    case 'mi': {
      // Must come before the distance check: a climb of kind Distance would otherwise be shown in
      // kilometres or miles.
      if (elevationCodes.has(code ?? '')) return shownIn(unitTable[preferences.elevationUnit])
      const isLong = kind === QuantityKind.Distance || code === 'distance' || unitCode === 'km' || unitCode === 'mi'
      return shownIn(isLong ? unitTable[preferences.distanceUnit] : shortLengthUnit(preferences))
    }
    default:
      // What is left are s, min and h. A duration of 5400 s is shown as 90 min; other times keep
      // their own unit.
      return kind === QuantityKind.Duration || longDurationCodes.has(code ?? '')
        ? shownIn(unitTable.min)
        : MeasurementDisplay.numeric(unitCode)
  }
}
