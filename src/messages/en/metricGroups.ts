/*
 * Gives the nutrient groups their short English names, under the same keys as
 * metricGroupDescriptions.
 */
import type { MessageTree } from '../messageTree'

export const metricGroups = {
  amino_acids: 'Amino acids',
  carbohydrates: 'Carbohydrates',
  essentials: 'Essentials',
  fats: 'Fats',
  minerals: 'Minerals',
  other: 'Other',
  vitamins: 'Vitamins',
} satisfies MessageTree
