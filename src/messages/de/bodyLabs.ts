import type { MessageTree } from '../messageTree'

export const bodyLabs: MessageTree = {
  empty:
    'Noch keine Körper- oder Laborwerte. Verbinde eine Waage oder gib deinem Assistenten dein Gewicht oder einen Laborbefund.',
  history: 'Frühere Werte',
  noReference: 'Kein Referenzbereich',
  outsideRange: 'Außerhalb des Referenzbereichs',
  recent: 'Letzte Werte',
  results: 'Laborwerte',
  weight: 'Gewicht',
}
