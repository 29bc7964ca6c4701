/*
 * German text for merging a user's own endurance recording with an import of the same activity, so
 * that it counts once. The full merge keeps the imported activity, adds details found only in the
 * user's recording, lets one route survive and deletes the user's copy. A second, additive case
 * brings heart rate and other readings into the user's recording and removes nothing. Further
 * strings cover automatic merging, failures and the promise that a later sync neither changes the
 * result nor creates another copy.
 */
import type { MessageTree } from '../messageTree'

/**
 * confirm announces a deletion and confirmSensors does not, so swapping them would misstate what
 * the user agrees to. copyRoute and keepRoute are the alternatives for the single surviving route:
 * the import receives the recorded route or retains its own. importedSource is in the dative
 * because each {source} slot follows "von"; it yields "Die Aktivität von deiner verbundenen App
 * bleibt", and a nominative would break that sentence.
 */
export const enduranceMerge: MessageTree = {
  addSensorReadings:
    'Herzfrequenz und weitere Messwerte von {source} kommen zu deiner Aufzeichnung dazu. Nichts wird entfernt.',
  automaticBody:
    'Gehört ein neuer Import eindeutig zu einer deiner Aufzeichnungen, wird daraus ohne Nachfrage eine Aktivität.',
  automaticTitle: 'Doppelte automatisch zusammenführen',
  button: 'Mit Import zusammenführen',
  chooseRecording: 'Welcher Import gehört dazu?',
  chooseRoute: 'Welche Route soll bleiben?',
  confirm: 'Zusammenführen und Kopie von Zorvel Health löschen',
  confirmSensors: 'Messwerte hinzufügen',
  consequence: 'Diese Aufzeichnung von Zorvel Health wird nach dem Zusammenführen gelöscht.',
  copyData: 'Angaben, die nur deine eigene Aufzeichnung hat, kommen dazu.',
  copyRoute: 'Die Aktivität von {source} bleibt und erhält die Route, die Zorvel Health aufgezeichnet hat.',
  failed: 'Die Aufzeichnungen wurden nicht zusammengeführt. Lade neu, prüfe deine Auswahl und versuche es erneut.',
  importedRoute: 'Importierte Route',
  importedSource: 'deiner verbundenen App',
  intro: 'Beide Aufzeichnungen zeigen offenbar dieselbe Aktivität. Führe sie zusammen, damit sie nur einmal zählt.',
  keep: 'Bleibt',
  keepData: 'Zeit, Strecke und Messwerte von {source} bleiben erhalten.',
  keepRoute: 'Die Aktivität von {source} bleibt, samt ihrer eigenen Route.',
  merged: 'Mit Zorvel Health zusammengeführt',
  oneRoute: 'Eine Aktivität kann nur eine Route haben. Die andere wird gelöscht.',
  phoneRoute: 'Von Zorvel Health aufgezeichnete Route',
  preferencesFailed: 'Diese Einstellung konnte nicht geladen oder gespeichert werden. Versuche es erneut.',
  refresh: 'Neu laden',
  remove: 'Wird gelöscht',
  saving: 'Wird zusammengeführt…',
  sync: 'Erneutes Synchronisieren verändert diese Aktivität nicht und erstellt keine weitere Kopie.',
  trimRoute: 'Teile der Route vor oder nach der importierten Aktivität fallen weg.',
  unavailable: 'Es gibt keinen passenden Import mehr.',
}
