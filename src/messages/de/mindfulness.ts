/*
 * Holds the German text for mindfulness practices: actions at the top level, with section names
 * and the practice library each in a nested level of their own. Because of the nesting, the same
 * word can serve as a key in different places without clashing.
 */
import type { MessageTree } from '../messageTree'

/**
 * In library.instances the pipe separates singular from plural, so 1 reads "1 Einheit" and 3 reads
 * "3 Einheiten"; both halves need their own {count}. The noMatches text wraps {query} in German
 * quotation marks, so the search text should be passed in without quotes.
 */
export const mindfulness: MessageTree = {
  start: 'Übung beginnen',
  recordPast: 'Übung nachtragen',
  choosePractice: 'Übung wählen',
  openLibrary: 'Übungsbibliothek öffnen',
  backToLibrary: 'Zurück zu den Übungen',
  sessions: 'Einheiten',
  planned: 'Geplant',
  history: 'Verlauf deiner Übungen',
  yourPractices: 'Deine Übungen',
  openPractice: 'Übung öffnen',
  browseAll: 'Alle Übungen ansehen',
  sections: {
    label: 'Bereiche unter Achtsamkeit',
    meditations: 'Meditationen',
    breathwork: 'Atemübungen',
    practices: 'Übungen',
  },
  library: {
    title: 'Achtsamkeitsübungen',
    caption: 'Durchstöbere {count} Meditationen und Atemübungen.',
    search: 'Übungen suchen',
    placeholder: 'Name oder Wirkung',
    noMatches: 'Keine Übung passt zu „{query}“.',
    myPractices: 'Meine Übungen',
    openCategory: 'Kategorie öffnen',
    instances: '{count} Einheit | {count} Einheiten',
  },
}
