/*
 * Provides the English text that explains a sleep score part by part. Most parts have a label with
 * its weight, an observation for the night and a sentence on how it is judged. Separate estimated
 * texts exist for nights with missing sleep stages.
 */
import type { MessageTree } from '../messageTree'

/**
 * Weights and thresholds are written into the strings, so they must match the calculation they
 * describe. The three parts add up to 100%: 45 for duration, 45 for asleep share and 10 for
 * timing; the heart-rate adjustment then takes off up to 10 points. By the text for short nights,
 * 3.5 hours against the 7-hour reference lets asleep share and timing count half. One hour without
 * stages counts as 54 minutes of sleep under the 90% rule.
 */
export const sleepScore = {
  estimatedNotice: 'Part of this score is estimated because some sleep stages are missing.',
  estimatedDurationObservation: 'This night: about {duration} asleep.',
  estimatedContinuityObservation: 'Estimated asleep share: {percent}%.',
  estimatedContinuity: 'Estimated asleep share · 45%',
  estimatedDurationBasis: 'Time without sleep stages counts as 90% sleep. 9 hours earns full points.',
  estimatedContinuityBasis: 'The estimated sleep as a share of the recorded time.',
  title: 'Sleep score',
  breakdown: 'How this score adds up',
  duration: 'Duration · 45%',
  continuity: 'Recorded asleep share · 45%',
  regularity: 'Timing consistency · 10%',
  shortNight: 'Short night',
  average: 'Recent average',
  heartRate: 'Heart rate overnight',
  heartRateRange: 'Lowest to highest',
  coverage: 'Share of the night measured',
  baseline: 'Your usual level',
  nightsUnit: 'nights',
  adjustment: 'Heart-rate adjustment',
  points: '{count} points',
  durationObservation: 'This night: {duration} recorded asleep.',
  continuityObservation: 'Recorded asleep share: {percent}%.',
  timingObservation: 'Average difference in sleep and wake times: {duration}.',
  durationBasis: "Uses this night's recorded asleep time. 9 hours earns full points.",
  continuityBasis: 'Time asleep as a share of the recorded night.',
  regularityBasis: 'Compares your sleep and wake times over 7 days. A difference of 2 hours or more earns no points.',
  shortNightBasis:
    "Asleep share and timing count only in proportion to this night's duration against the 7-hour reference.",
  heartRateBasis:
    'Compared with your earlier nights. A clearly higher heart rate takes off up to 10 points, a lower one none.',
  heartRateDetails: 'Heart rate in detail',
  totalBasis: 'These parts are added up, any heart-rate adjustment is taken off and the result is rounded.',
  noHeartRate: 'No heart rate recorded for this night, so nothing is taken off.',
  reasons: {
    unsupported_age: 'This model uses adult sleep needs. No score for under-18s.',
  },
  heartRateStatus: {
    sparse: 'Too little of this night’s heart rate was measured to adjust the score.',
    building_baseline: 'Heart-rate adjustment needs 7 well-covered earlier nights.',
  },
} satisfies MessageTree
