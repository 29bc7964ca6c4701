import type { ExerciseDefinition, ExerciseField, ScaleFamily } from '@/contract/exercises/exerciseDefinition'
import { isGradeFamily, type GradeDisplay } from '@/contract/exercises/measurementPreferences'

export type Scale = ScaleFamily['scales'][number]

const ascending = (scale: Pick<Scale, 'values'>) => [...scale.values].sort((a, b) => a.value - b.value)

/** The label of a value on a scale; between two grades it names both. */
export function scaleValueLabel(scale: Pick<Scale, 'values'>, value: number): string {
  const values = ascending(scale)
  const exact = values.find((step) => Math.abs(step.value - value) <= 1e-6)
  if (exact) return exact.label
  const lower = values.findLast((step) => step.value < value)
  const upper = values.find((step) => step.value > value)
  return lower && upper ? `${lower.label}–${upper.label}` : ((lower ?? upper)?.label ?? '-')
}

export class OrderedScale {
  readonly scale: Scale

  /** Without a scale of that code, the family's first one counts. */
  constructor(
    readonly family: ScaleFamily,
    scaleCode?: string | null,
  ) {
    const scale = family.scales.find((candidate) => candidate.scaleCode === scaleCode) ?? family.scales[0]
    if (!scale) throw new Error(`Ordered scale family '${family.familyCode}' has no scales.`)
    this.scale = scale
  }

  get scaleCode(): string {
    return this.scale.scaleCode
  }

  label(value: number): string {
    return scaleValueLabel(this.scale, value)
  }

  /** Evenly spread values of the scale for an axis, both ends of the range among them. */
  ticks(minimum: number, maximum: number, count = 6): number[] {
    const values = ascending(this.scale)
      .map(({ value }) => value)
      .filter((value) => value >= minimum && value <= maximum)
    if (values.length <= count) return values
    const last = values.length - 1
    const positions = new Set([0, last])
    for (let step = 1; step <= count - 2; step++) positions.add(Math.round((step * last) / (count - 1)))
    return values.filter((_, position) => positions.has(position))
  }
}

/** The scale on which an exercise shows a field; a family without scales counts as none. */
export function fieldScale(
  { scaleFamilies, preferredScales }: Pick<ExerciseDefinition, 'scaleFamilies' | 'preferredScales'>,
  field: Pick<ExerciseField, 'code' | 'scaleFamilyCode'>,
): OrderedScale | undefined {
  const family = scaleFamilies.find(({ familyCode }) => familyCode === field.scaleFamilyCode)
  if (!family?.scales.length) return undefined
  return new OrderedScale(family, preferredScales.find(({ fieldCode }) => fieldCode === field.code)?.scaleCode)
}

export function scaleFamilyLabels(
  value: number,
  family: ScaleFamily,
  overrideScaleCode: string | null = null,
): GradeDisplay {
  return {
    familyCode: family.familyCode,
    defaultScaleCode: new OrderedScale(family).scaleCode,
    // Route and boulder grades follow the person's preference instead.
    overrideScaleCode: isGradeFamily(family.familyCode) ? null : overrideScaleCode,
    labels: Object.fromEntries(family.scales.map((scale) => [scale.scaleCode, scaleValueLabel(scale, value)])),
  }
}

/** A grade is held as a number, as a label, or as `scaleCode:label`. */
export function parseScaleValue(family: ScaleFamily, value: number | string | null | undefined): number | undefined {
  if (typeof value === 'number') return Number.isFinite(value) ? value : undefined
  if (!value?.trim()) return undefined
  const colon = value.indexOf(':')
  const scales = family.scales.filter(({ scaleCode }) => colon < 0 || scaleCode === value.slice(0, colon))
  const step = scales.flatMap(({ values }) => values).find(({ label }) => label === value.slice(colon + 1))
  return step?.value ?? parseScaleValue(family, Number(value))
}

/** The scales of a family don't have the same steps. Of two equally near grades the earlier one counts. */
export function nearestScaleLabel(scale: Scale | undefined, value: number | null | undefined): string | undefined {
  if (value === null || value === undefined) return undefined
  return scale?.values.toSorted((a, b) => Math.abs(a.value - value) - Math.abs(b.value - value))[0]?.label
}
