/*
 * Adds up nutrient amounts across the components of a meal, with one total for each pair of metric
 * and unit code. Items are first turned into components whose amounts are wrapped as estimates;
 * the summarizer then flattens them, groups them by code pair and lets the aggregator sum each
 * group.
 */
import type { MealItem } from '@/contract/records/nutritionLog'
import {
  type AggregatedEstimate,
  Estimate,
  estimateAggregator,
  type EstimateRange,
} from '@/foundation/estimates/estimate'

interface Nutrient<Amount> {
  readonly metricCode: string
  readonly unitCode: string
  readonly estimate: Amount
}
export type NutrientTotal = Nutrient<AggregatedEstimate>

interface MealComponent {
  readonly componentKey: string
  readonly nutrients: readonly Nutrient<EstimateRange>[]
}

export class MealNutrientSummarizer {
  constructor(private readonly aggregator = estimateAggregator) {}

  /** Amounts in different units are never added: each unit gets a total of its own. */
  summarize(components: readonly MealComponent[]): NutrientTotal[] {
    const groups = new Map<string, Nutrient<EstimateRange[]>>()
    for (const { metricCode, unitCode, estimate } of components.flatMap(({ nutrients }) => nutrients)) {
      // JSON keeps the two codes apart: 'a' with 'bc' and 'ab' with 'c' would share a key if they
      // were simply joined.
      const key = JSON.stringify([metricCode, unitCode])
      groups.set(key, { metricCode, unitCode, estimate: [...(groups.get(key)?.estimate ?? []), estimate] })
    }
    return [...groups.values()].map((group) => {
      const estimate = this.aggregator.sum(group.estimate)
      // A group exists only once it holds an estimate, so this fires when the aggregator answers
      // nothing. No components at all give an empty list.
      if (!estimate) throw new Error('Cannot aggregate an empty meal component set.')
      return { ...group, estimate }
    })
  }
}

export const summarizeItemNutrients = (items: readonly MealItem[]): NutrientTotal[] =>
  new MealNutrientSummarizer().summarize(
    items.map(({ nutrients }, position) => ({
      componentKey: String(position),
      nutrients: nutrients.map(({ code, unit, amount }) => ({
        metricCode: code,
        unitCode: unit,
        estimate: new Estimate(amount),
      })),
    })),
  )
