/*
 * German wording for a calorie overview that sets food eaten against energy used and explains
 * daily targets, ranges and gaps in the estimates. Incomplete data is labelled instead of being
 * passed off as a full total: sums and ranges cover just the estimates that exist, and a balance
 * or total can be reported as unavailable.
 */
import type { MessageTree } from '../messageTree'

/**
 * balanceSoFar subtracts the whole day's baseline from what has been eaten so far, so early values
 * look low: 800 eaten against a baseline of 1700 gives -900. activeExplanation separates recorded
 * from estimated movement: with a goal of 400, a recorded 300 plus an estimated 150 shows 450
 * active, yet the goal stays unlisted because only the estimate reaches it. The asterisk in
 * unestimatedTitle ties the note to marked sessions, so keep it.
 */
export const energyOverview: MessageTree = {
  unestimatedTitle: '* Einheiten mit unvollständiger Energieschätzung',
  unestimatedExplanation:
    'Bei diesen Einheiten fehlen aktive Kalorien. Die Summe enthält nur, was geschätzt werden konnte.',
  partialFoodExplanation:
    'Für einen Teil des erfassten Essens gibt es keine Kalorienschätzung. Summen und Bilanz enthalten nur die vorhandenen Schätzungen.',
  moreUnestimated: 'Übrige Einheiten anzeigen ({count})',
  refineWithAssistant: 'Mit Assistent verfeinern',
  yourTargets: 'Deine Zielwerte',
  totalBurned: 'Tagesgrundbedarf + Bewegungsziel',
  rangeUnavailable: 'Spanne nicht verfügbar',
  partialUncertainty: 'Die Spanne umfasst nur die vorhandenen Schätzungen.',
  balanceUnavailable: 'Bilanz nicht verfügbar · Energieangaben fehlen oder sind unvollständig',
  totalUnavailable: 'Summe nicht verfügbar',
  title: 'Kalorien',
  food: 'Ernährung',
  used: 'Verbrauchte Energie',
  baseline: 'Tagesgrundbedarf',
  baselineExplanation: 'Was dein Körper am Tag ohne erfasste Aktivität verbraucht.',
  active: 'Aktiv',
  activeExplanation:
    '„Aktiv“ ist, was ein Gerät gezählt hat, und für die übrige Zeit eine Schätzung für Alltagsbewegung und deine Einheiten. Der allgemeine Zielwert fürs Essen beruht auf Alltagsbewegung und deinem üblichen Training der letzten vier Wochen. Für ein Bewegungsziel zählt nur, was erfasst wurde: Es steht hier nicht, solange nur die Schätzung es erreicht.',
  target: 'Tagesziel',
  balance: 'Bilanz',
  balanceSoFar: 'Bisher Gegessenes minus Grundbedarf des ganzen Tages.',
  partial: 'Unvollständig erfasst',
  details: 'Details',
}
