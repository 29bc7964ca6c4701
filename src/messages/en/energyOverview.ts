/*
 * Supplies the English wording for a day's calories: food eaten, energy burned, targets and the
 * balance between them. Separate texts cover estimates that are partly missing, where a sum is
 * still shown, and values that are unavailable altogether.
 */
import type { MessageTree } from '../messageTree'

/**
 * balanceSoFar sets food eaten so far against the baseline of the whole day, so the figure starts
 * low and rises with meals: 1,200 eaten against a baseline of 1,800 reads as -600, even at noon.
 * totalBurned labels a baseline plus an activity target, not a measured amount.
 */
export const energyOverview = {
  unestimatedTitle: '* Sessions with incomplete energy estimates',
  unestimatedExplanation:
    'Some active calories are missing for these sessions. The total includes only their available estimates.',
  partialFoodExplanation:
    'Some recorded food has no calorie estimate. Food totals and the balance include only the available estimates.',
  moreUnestimated: 'Show remaining sessions ({count})',
  refineWithAssistant: 'Refine with assistant',
  yourTargets: 'Your targets',
  totalBurned: 'Daily baseline + activity target',
  rangeUnavailable: 'Range unavailable',
  partialUncertainty: 'The range covers only the available estimates.',
  balanceUnavailable: 'Balance unavailable · Energy records missing or incomplete',
  totalUnavailable: 'Total unavailable',
  title: 'Calories',
  food: 'Nutrition',
  used: 'Energy burned',
  baseline: 'Daily baseline',
  baselineExplanation: 'What your body uses in a day without recorded activity.',
  active: 'Active',
  activeExplanation:
    '“Active” is what a device has counted, and for the rest of the time an estimate for everyday movement and your sessions. The general food target rests on everyday movement and your usual training of the last four weeks. An activity target counts only what was recorded: it is not shown here while only the estimate reaches it.',
  target: 'Daily target',
  balance: 'Balance',
  balanceSoFar: 'Eaten so far, less the baseline of the whole day.',
  partial: 'Partial log',
  details: 'Details',
} satisfies MessageTree
