/*
 * English texts for self-rated sleep and stress: scores out of five, averages and the words for
 * the five steps.
 */
import type { MessageTree } from '../messageTree'

/**
 * In `average` the whole sentence stands in both plural forms, because ` | ` splits the entire
 * message and not just the word "day".
 */
export const wellbeing = {
  score: '{score} of 5',
  noRecentValues: 'No values recorded in the last 7 days',
  noSource: 'No entries yet',
  average: '7-day average {average}/5 · {count} day | 7-day average {average}/5 · {count} days',
  trendPoint: '{date}: {value}',
  markers: {
    sleep: 'Sleep quality',
    stress: 'Stress',
  },
  sleep: {
    veryRestless: 'Very restless',
    restless: 'Restless',
    mixed: 'Mixed',
    restful: 'Restful',
    veryRestful: 'Very restful',
  },
  stress: {
    veryLow: 'Very low',
    low: 'Low',
    moderate: 'Moderate',
    high: 'High',
    veryHigh: 'Very high',
  },
} satisfies MessageTree
