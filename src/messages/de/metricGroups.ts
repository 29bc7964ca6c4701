/*
 * Provides the short German names of the nutrient groups that metricGroupDescriptions explains
 * under identical keys.
 */
import type { MessageTree } from '../messageTree'

/**
 * The snake_case key amino_acids is an identifier and must keep its spelling when the label
 * changes.
 */
export const metricGroups: MessageTree = {
  amino_acids: 'Aminosäuren',
  carbohydrates: 'Kohlenhydrate',
  essentials: 'Grundlagen',
  fats: 'Fette',
  minerals: 'Mineralstoffe',
  other: 'Weitere',
  vitamins: 'Vitamine',
}
