/*
 * Explains in one sentence each what a group of nutrients contains.
 */
import type { MessageTree } from '../messageTree'

/**
 * The keys are the same seven as in metricGroups, which holds the short names. A group added or
 * renamed in one needs the same change in the other, or it has a name without an explanation.
 */
export const metricGroupDescriptions = {
  amino_acids: 'The building blocks of protein, nine of which have to come from food.',
  carbohydrates: 'Usable carbohydrates and the two kinds of fibre.',
  essentials: 'Calories, protein, carbohydrates, fibre and fat: what every meal is made of.',
  fats: 'Individual fatty acids, cholesterol and plant sterols.',
  minerals: 'Elements for bones, nerves, muscles, blood and fluid balance.',
  other: 'Fluids, alcohol, caffeine and further substances in food and drink.',
  vitamins: 'Substances your body needs in small amounts and mostly cannot make itself.',
} satisfies MessageTree
