/*
 * Supplies the German text for searching and filtering the timeline, grouping older entries and
 * explaining an empty or shortened result. It keeps complete results apart from partial ones.
 */
import type { MessageTree } from '../messageTree'

/**
 * entryCountSoFar gives a lower bound for when the total is not yet known; entryCount states an
 * exact number. noSavedMatch speaks only of the last {count} entries stored on the device, so it
 * does not claim that older ones fail to match.
 */
export const timeline: MessageTree = {
  category: 'Kategorie',
  truncated: 'Das sind die letzten {count}, zurück bis zum {date}.',
  filter: 'Einträge filtern',
  highlights: 'Wichtiges',
  search: 'Chronik durchsuchen',
  searchPlaceholder: 'Einträge suchen',
  filters: 'Filter',
  clear: 'Filter zurücksetzen',
  entryCount: '{count} Eintrag | {count} Einträge',
  entryCountSoFar: 'Mindestens {count}',
  undoOrder: 'Wurde ein Eintrag mehrmals geändert, mach zuerst die letzte Änderung rückgängig.',
  pastWeeks: 'Vergangene Wochen',
  olderMonths: 'Frühere Monate',
  noSavedMatch: 'Von den letzten {count} Einträgen, die auf diesem Gerät gespeichert sind, passt keiner.',
  noMatch: 'Keine passenden Einträge',
  noMatchHint: 'Versuche ein anderes Wort oder setze die Filter zurück.',
}
