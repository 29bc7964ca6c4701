/*
 * Supplies the English wording for setting daily targets for active calories and activity time,
 * and for explaining where a suggested target comes from. Alongside the form labels and errors
 * stand guidance texts for different situations and notes on how energy was estimated. Nothing is
 * computed here; numbers that vary arrive through placeholders in braces.
 */
import type { MessageTree } from '../messageTree'

/**
 * The `guidance…` variants state different amounts: 150 moderate minutes a week in general, 120 in
 * the year after a birth, 200 to keep weight off, and 60 a day up to the age of 17. `guidanceRest`
 * sets no target, so it lacks the closing caveat about intensity that the others share. `{weight}`
 * and `{count}` must match the names supplied by the code that fills them. `invalid` permits a
 * minimum of zero and a maximum equal to the minimum.
 */
export const activityTargets = {
  automatic: 'Automatic',
  custom: 'Custom',
  kind: 'Target type',
  guidance:
    '150 moderate-intensity minutes a week, or 75 vigorous minutes. Spread activity across the week as suits you. Recorded minutes do not yet distinguish intensity or establish guideline attainment.',
  guidanceYoung:
    'Up to the age of 17, an average of 60 minutes a day that make you breathe faster. On three days a week, some of it vigorous, and something for muscles and bones. Recorded minutes do not yet distinguish intensity or establish guideline attainment.',
  guidanceRest:
    'Your program sets no activity target for these weeks: your body is healing. Rest, and walk as far as it feels good.',
  guidanceAfterBirth:
    'In the year after a birth, 120 moderate-intensity minutes a week, reached step by step. Recorded minutes do not yet distinguish intensity or establish guideline attainment.',
  guidanceToKeepWeight:
    '200 moderate-intensity minutes a week make it likelier that a weight stays where it is after losing some. Recorded minutes do not yet distinguish intensity or establish guideline attainment.',
  energyEstimate:
    'Estimated from activity type, duration and {weight} kg, excluding resting energy. Moderate walking is assumed when activity type is unknown.',
  assumedWeight: 'This weight is an assumption. Record yours for a better estimate.',
  history: 'Calibrated from {count} sessions with both time and active calories.',
  energySource: 'Source of the energy values',
  title: 'Activity targets',
  energy: 'Active calories',
  minutes: 'Activity time',
  minimum: 'Minimum',
  maximum: 'Maximum',
  range: 'Range',
  unset: 'No target',
  kcalPerDay: 'kcal per day',
  minutesPerDay: 'minutes per day',
  loadFailed: 'Could not load activity targets.',
  saveFailed: 'Could not save. Your changes are still here.',
  invalid: 'Enter a minimum of zero or more. The maximum must be at least the minimum.',
  basis: {
    general: 'General guide',
    program: 'Program recommendation',
    plan: "Today's plan",
    history: 'Recorded activity',
  },
} satisfies MessageTree
