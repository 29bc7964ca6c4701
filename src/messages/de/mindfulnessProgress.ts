/*
 * Supplies the German text for mindfulness targets and recorded practice over time, including
 * empty, loading and failure states.
 */
import type { MessageTree } from '../messageTree'

/**
 * The partial text explains a plus sign that none of these strings contains; it marks a total that
 * is too low because some practices lack a duration. With practices of 10 and 15 minutes and a
 * third without a duration, the known sum is 25 and the plus says there is more. The planBasis
 * text tells the reader that the figure is counted from plan entries, so it fits only totals
 * obtained that way.
 */
export const mindfulnessProgress: MessageTree = {
  targets: 'Achtsamkeitsziele',
  emptyTargets: 'Noch keine Achtsamkeitsziele',
  recorded: 'Erfasste Übungen',
  lastSevenDays: 'Letzte 7 Tage',
  weeklyHistory: 'Übungen nach Wochen',
  days: 'Tage',
  sessions: 'Einheiten',
  minutes: 'Minuten',
  practiced: 'Geübt',
  practice: 'Achtsamkeitsübung',
  notRecorded: 'Nichts erfasst',
  emptyActivity: 'Noch keine Übung erfasst',
  chartHelp: 'Wähle eine Woche, um ihre Übungen zu sehen.',
  partial: 'Ein Pluszeichen kennzeichnet eine unvollständige Summe, weil bei einigen Übungen die Dauer fehlt.',
  loading: 'Deine Übungen werden geladen…',
  failed: 'Deine Übungen konnten nicht geladen werden. Es ist nichts verloren. Versuche es erneut.',
  planBasis: 'Gezählt aus den Einträgen deines Plans.',
  planSource: 'Aus deinem Plan',
}
