/*
 * Supplies the English text for mindfulness targets and weekly practice totals, including the
 * loading, empty and failed states.
 */
import type { MessageTree } from '../messageTree'

/**
 * The text in partial explains a plus sign beside a total: practices of 10 and 15 minutes plus one
 * without a duration would show as 25+, meaning at least 25.
 */
export const mindfulnessProgress = {
  targets: 'Mindfulness targets',
  emptyTargets: 'No mindfulness targets yet',
  recorded: 'Recorded practice',
  lastSevenDays: 'Last 7 days',
  weeklyHistory: 'Practice by week',
  days: 'Days',
  sessions: 'Sessions',
  minutes: 'Minutes',
  practiced: 'Practised',
  practice: 'Mindfulness practice',
  notRecorded: 'Nothing recorded',
  emptyActivity: 'No practice recorded yet',
  chartHelp: 'Choose a week to see its practices.',
  partial: 'A plus sign marks a total that is incomplete because some practices have no duration.',
  loading: 'Loading your practices…',
  failed: 'Your practices could not be loaded. Nothing is lost. Try again.',
  planBasis: 'Counted from the entries of your plan.',
  planSource: 'From your plan',
} satisfies MessageTree
