import type { MessageTree } from '../messageTree'

export const bodyLabs: MessageTree = {
  empty: 'Noch keine Körper- oder Laborwerte. Erfasse dein Gewicht oder füge einen Laborbefund hinzu.',
  history: 'Frühere Werte',
  noReference: 'Kein Referenzbereich',
  outsideRange: 'Außerhalb des Referenzbereichs',
  recent: 'Letzte Werte',
  results: 'Laborwerte',
  weight: 'Gewicht',
}
