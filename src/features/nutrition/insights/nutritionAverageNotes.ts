import type { NutritionWindowCode } from '@/contract/reads/nutrition'
import { EnergyEstimateAvailability } from '@/contract/records/nutrients'
import type { ThresholdOperator } from '@/contract/records/target'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { ExplanationNote } from '@/foundation/kit/explanations/ExplanationNotes.vue'
import { groupBy } from '@/foundation/numbers/groupBy'
import type { MessageKey } from '@/messages/messageKey'
import type { NutrientAttainment } from './nutrientAttainment'
import { isLimit } from './targetStates'

/** Says on how many days each average rests. */
export class NutritionAverageNotes {
  readonly notes: readonly ExplanationNote[]
  /** The one note for all, where all rest on as many days. No average then links to it. */
  readonly common: ExplanationNote | undefined
  private readonly byTarget = new Map<string, ExplanationNote>()

  constructor(
    attainments: readonly NutrientAttainment[],
    window: NutritionWindowCode,
    prefix: string,
    text: TextFunction,
  ) {
    const averaged = attainments.filter((attainment) => attainment.hasAverage(window))
    const groups = [...groupBy(averaged, (attainment) => attainment.averageCoverage(window) ?? 0)].sort(
      ([a], [b]) => b - a,
    )
    const isCommon = groups.length === 1
    this.notes = groups.map(([count, members], index) => {
      const note = (source: string | undefined) => ({
        id: `${prefix}-coverage-${count}`,
        sourceId: `${prefix}-average-${source}`,
        marker: isCommon ? '*' : String(index + 1),
        description: count === 1 ? text('nutrition.coverage.oneDay') : text('nutrition.coverage.days', { count }),
      })
      if (isCommon) return note('overview')
      for (const { metricCode } of members) this.byTarget.set(metricCode, note(metricCode))
      return note(members[0]?.metricCode)
    })
    this.common = isCommon ? this.notes[0] : undefined
  }

  forTarget(metricCode: string): ExplanationNote | undefined {
    return this.byTarget.get(metricCode)
  }
}

/** What stands in place of all averages: without a target to compare with, no recorded meal brings them. */
export function noAveragesKey(
  targets: readonly { readonly operator: ThresholdOperator }[],
  references: EnergyEstimateAvailability,
): MessageKey {
  if (!targets.every(isLimit)) return 'nutrition.noAverages'
  return references === EnergyEstimateAvailability.NotApplicable
    ? 'nutrition.referenceNotApplicable'
    : 'nutrition.targetsMissingHint'
}

/** What the averages say in place of a chart with nothing in it. */
export class NutritionOverviewSummary {
  readonly hasData: boolean
  readonly description: string

  constructor(
    formatting: { readonly text: TextFunction },
    attainments: readonly NutrientAttainment[],
    window: NutritionWindowCode,
  ) {
    this.hasData = attainments.some((attainment) => attainment.hasAverage(window))
    this.description = formatting.text(
      attainments.length > 0 ? 'nutrition.noOverviewDataHint' : 'nutrition.targetsMissingHint',
    )
  }
}
