/*
 * Supplies German wording for exercise and session forms as plain constant objects, grouped by the
 * part of the form that shows it. Values are either finished strings or one further level of keyed
 * strings, so a text is reached by a path such as recording, effort, title. Names in braces, such
 * as {number}, are slots that nothing here fills; they have to survive translation unchanged. The
 * module holds no logic or mutable state, and its one import is type-only, so it is gone at run
 * time.
 */
import type { MessageTree } from '../../messageTree'

/**
 * The keys under fields are the same five that recording.fieldHelp explains, so a renamed key has
 * to change in both places. The limit of 100 in tooManySets is plain text, not a slot, and does
 * not follow a limit changed elsewhere.
 */
export const edit: MessageTree = {
  sessionTitle: 'Einheit bearbeiten',
  rename: 'Umbenennen',
  sessionLoading: 'Einheit wird geladen…',
  tooManySets: 'Diese Übung hat mehr als 100 Sätze und lässt sich nicht bearbeiten.',
  sessionLoadFailed: 'Diese Einheit konnte nicht geladen werden. Schließe den Dialog und versuche es erneut.',
  sessionSaved: 'Einheit gespeichert',
  title: 'Übung bearbeiten',
  loading: 'Übung wird geladen…',
  loadFailed: 'Diese Übung konnte nicht geladen werden. Schließen und erneut versuchen.',
  saved: 'Übung gespeichert',
  details: 'Details',
  link: 'Link',
  failed:
    'Speichern fehlgeschlagen. Prüfe die Verbindung. Falls sich die Einheit geändert hat, öffne die Bearbeitung erneut.',
  save: 'Speichern',
  cancel: 'Abbrechen',
  undo: 'Rückgängig',
  undoFailed: 'Die Änderung konnte nicht rückgängig gemacht werden.',
  notes: 'Notizen',
  unspecified: 'Nicht angegeben',
  session: 'Einheit',
  importedFrom: 'Importiert aus {source}',
  saving: 'Wird gespeichert…',
  fields: {
    repetitions: 'Wdh.',
    weight: 'Gewicht',
    added_load: 'Zusatzgewicht',
    assistance_load: 'Unterstützung',
    set_role: 'Typ',
  },
  types: {
    working: 'Normal',
    warmup: 'Aufwärmen',
    technique: 'Technik',
  },
}

/**
 * The marks in typeMarks are repeated by hand inside fieldHelp.set_role, where each line break
 * starts the explanation of one mark. Changing drop from D to another letter therefore means
 * editing the line that begins with D as well, or the help would describe a mark that typeMarks no
 * longer contains.
 */
export const recording: MessageTree = {
  add: 'Erfassen',
  record: 'Erfassen',
  save: 'Speichern',
  saved: 'Gespeichert',
  failed: 'Speichern fehlgeschlagen. Erneut versuchen.',
  remove: 'Entfernen',
  optional: 'Weitere Angaben',
  separateSides: 'Seiten getrennt',
  setOptions: 'Satzoptionen',
  exerciseRemoved: 'Übung entfernt',
  entryRemoved: 'Eintrag entfernt',
  date: 'Datum',
  time: 'Uhrzeit',
  totalDuration: 'Dauer des ganzen Trainings (Minuten)',
  entryOptions: 'Eintragsoptionen',
  entry: 'Eintrag {number}',
  addEntry: 'Eintrag hinzufügen',
  removeEntry: 'Eintrag {number} entfernen',
  fieldHelp: {
    repetitions: 'Zähle jede ganze Bewegung; halbe zählen nicht.',
    weight: 'Das ganze bewegte Gewicht samt Stange; bei zwei Kurzhanteln das Gewicht einer Hantel.',
    added_load: 'Nur, was du anhängst oder hältst; dein Körpergewicht gehört nicht dazu.',
    assistance_load: 'Wie viel dir Band oder Gerät abnimmt; weniger Hilfe heißt mehr Arbeit für dich.',
    set_role:
      'N · Normal: ein Arbeitssatz, der zählt\nW · Aufwärmen: ein leichter Satz zur Vorbereitung\nT · Technik: wenig Gewicht, saubere Bewegung\nD · Dropsatz: ohne Pause mit weniger Gewicht weiter\nV · Versagen: bis keine saubere Wiederholung mehr geht',
  },
  typeMarks: {
    working: 'N',
    warmup: 'W',
    technique: 'T',
    drop: 'D',
    failure: 'V',
  },
  effort: {
    title: 'Anstrengung',
    question: 'Wie anstrengend war das Training?',
    explanation:
      'Bewerte das ganze Training, auch die leichteren Teile. Es zählt, wie es sich heute angefühlt hat, nicht der härteste Moment.',
    perExercise:
      'Eine einzelne Übung kann ihre eigene Anstrengung haben. Trag sie beim Erfassen unter den Details ein oder bearbeite die Übung später.',
    skip: 'Überspringen',
    appliesTo: 'Gilt für',
  },
}

/**
 * Each kind of entry carries the same four keys, so code can pick the kind first and then read
 * entry, add, remove or removeLast without special cases. With number 3, set.entry reads "Satz 3"
 * and set.remove reads "Satz 3 entfernen", while removeLast has no slot and needs no number. A new
 * kind needs all four keys to keep that pattern.
 */
export const entries: MessageTree = {
  set: {
    entry: 'Satz {number}',
    add: 'Satz hinzufügen',
    remove: 'Satz {number} entfernen',
    removeLast: 'Satz entfernen',
  },
  interval: {
    entry: 'Intervall {number}',
    add: 'Intervall hinzufügen',
    remove: 'Intervall {number} entfernen',
    removeLast: 'Intervall entfernen',
  },
  segment: {
    entry: 'Abschnitt {number}',
    add: 'Abschnitt hinzufügen',
    remove: 'Abschnitt {number} entfernen',
    removeLast: 'Abschnitt entfernen',
  },
  route: {
    entry: 'Route {number}',
    add: 'Route hinzufügen',
    remove: 'Route {number} entfernen',
    removeLast: 'Route entfernen',
  },
  problem: {
    entry: 'Boulder {number}',
    add: 'Boulder hinzufügen',
    remove: 'Boulder {number} entfernen',
    removeLast: 'Boulder entfernen',
  },
  observation: {
    entry: 'Eintrag {number}',
    add: 'Eintrag hinzufügen',
    remove: 'Eintrag {number} entfernen',
    removeLast: 'Eintrag entfernen',
  },
}

/**
 * positiveDuration tells the user that zero is not accepted as a duration.
 */
export const input: MessageTree = {
  positiveDuration: 'Gib eine Dauer größer als null ein.',
  increase: 'Erhöhen',
  decrease: 'Verringern',
  hours: 'Stunden',
  minutes: 'Minuten',
  seconds: 'Sekunden',
}

/**
 * The slots {options} and {scales} stand after a colon, so a joined list fits there without
 * changing the sentence around it.
 */
export const schema: MessageTree = {
  sessionFields: 'Für die ganze Einheit',
  whatIsTracked: 'Was erfasst wird',
  entryFields: 'Für jeden Eintrag',
  optional: 'optional',
  oneOf: 'Eines davon: {options}',
  inScales: 'In diesen Skalen: {scales}',
}

/**
 * {muscle} comes last in muscleRole but first in removeMuscle, because German puts the verb at the
 * end; building these labels by appending a name to a fixed prefix would break the second one.
 */
export const create: MessageTree = {
  title: 'Neue Übung',
  name: 'Name',
  description: 'Beschreibung',
  category: 'Kategorie',
  recording: 'Was möchtest du erfassen?',
  muscles: 'Muskeln',
  chooseMuscles: 'Muskeln wählen',
  primary: 'Hauptmuskel',
  supporting: 'Unterstützend',
  muscleRole: 'Rolle: {muscle}',
  removeMuscle: '{muscle} entfernen',
  loadFailed: 'Laden fehlgeschlagen. Erneut versuchen.',
}
