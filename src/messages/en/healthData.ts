/*
 * Supplies the English text for the health data view, including the keyboard hint for its chart.
 */
import type { MessageTree } from '../messageTree'

/**
 * The keys under groups are identifiers, so blood_pressure keeps its underscore while its label
 * can be reworded freely.
 */
export const healthData = {
  sleep: 'Sleep',
  noSleepDuration: 'No sleep recorded yet. Connect a watch, ring or sleep app to see your nights.',
  title: 'Health data',
  empty: 'No health data yet.',
  chartExplore: 'Left and right arrows move through the chart. Home and End go to its start and end.',
  groups: {
    sleep: 'Sleep',
    activity: 'Activity',
    stress: 'Stress',
    heart: 'Heart',
    blood_pressure: 'Blood pressure',
    breathing: 'Breathing',
    temperature: 'Temperature',
    glucose: 'Blood glucose',
    other: 'Other',
  },
} satisfies MessageTree
