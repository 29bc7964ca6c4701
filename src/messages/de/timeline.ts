import type { MessageTree } from '../messageTree'

export const timeline: MessageTree = {
  category: 'Kategorie',
  truncated:
    'Ältere Einträge werden nicht angezeigt. Grenze die Suche ein oder wähle eine Kategorie, um sie zu finden.',
  filter: 'Einträge filtern',
  highlights: 'Wichtiges',
  search: 'Chronik durchsuchen',
  searchPlaceholder: 'Einträge suchen',
  filters: 'Filter',
  clear: 'Filter zurücksetzen',
  entryCount: '{count} Eintrag | {count} Einträge',
  pastWeeks: 'Vergangene Wochen',
  olderMonths: 'Frühere Monate',
  noMatch: 'Keine passenden Einträge',
  noMatchHint: 'Versuche ein anderes Wort oder setze die Filter zurück.',
}
