import type { MessageTree } from '../messageTree'

export const bodyLabs: MessageTree = {
  empty:
    'Noch keine Körper- oder Laborwerte. Verbinde eine Waage oder gib deinem Assistenten dein Gewicht oder einen Laborbefund.',
  history: 'Frühere Werte',
  missingRanges:
    'Wo hier ein Referenzbereich fehlt, findest du den richtigen auf deinem Laborbefund oder in deiner Praxis.',
  noReference: 'Kein Referenzbereich',
  outsideInPregnancy:
    'Ruf wegen dieses Werts in den nächsten Tagen in deiner Praxis oder bei deiner Hebamme an, und sofort, wenn es dir nicht gut geht.',
  outsideNextStep:
    'Besprich diesen Wert in deiner Arztpraxis, und sofort, wenn es dir nicht gut geht. Der Bereich auf deinem Laborbefund geht vor.',
  outsideRange: 'Außerhalb des Referenzbereichs',
  recent: 'Letzte Werte',
  results: 'Laborwerte',
  weight: 'Gewicht',
  basis: {
    adults: 'Erwachsene',
    changed_by_pregnancy: 'Kein Referenzbereich: Schwangerschaft verändert diesen Wert',
    men: 'Männer',
    minor: 'Kein Referenzbereich: Unter 18 hängt er vom Alter ab',
    pregnancy: 'Schwangerschaft',
    second_trimester: 'Schwangerschaft, 2.\u00a0Drittel',
    unknown_sex:
      'Kein Referenzbereich: Er ist bei Frauen und Männern verschieden, und in deinem Profil steht keins von beiden',
    women: 'Frauen',
  },
}
