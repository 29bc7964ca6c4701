import type { MessageTree } from '../messageTree'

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
    'Zählt kein Gerät deine aktiven Kalorien, enthält „Aktiv“ eine Schätzung für Alltagsbewegung, genau wie dein Zielwert fürs Essen.',
  target: 'Tagesziel',
  balance: 'Bilanz',
  partial: 'Unvollständig erfasst',
  details: 'Details',
}
