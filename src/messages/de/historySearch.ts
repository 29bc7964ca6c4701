/*
 * Contains the German text for searching and filtering past entries, including the messages for no
 * matches, a wrong date range and a failed load.
 */
import type { MessageTree } from '../messageTree'

/**
 * The count text holds singular and plural separated by a pipe, in that order: 1 reads "1
 * passender Eintrag", 5 reads "5 passende Einträge". The 100 in searchRecent is fixed text,
 * whereas noRecentMatches takes its number through {count}, so a changed limit must be edited in
 * the former. The invalidDates wording allows the end date to equal the start date.
 */
export const historySearch: MessageTree = {
  activity: 'Aktivität',
  apply: 'Filter anwenden',
  close: 'Suche schließen',
  count: '{count} passender Eintrag | {count} passende Einträge',
  failed: 'Deine Einträge konnten nicht geladen werden. Prüfe deine Verbindung und versuche es erneut.',
  from: 'Von',
  includeOlder: 'Ältere Einträge einbeziehen',
  invalidDates: 'Das Enddatum muss am oder nach dem Startdatum liegen.',
  more: 'Mehr anzeigen',
  noRecentMatches: 'Nichts unter den letzten {count} Einträgen',
  noMatches: 'Keine passenden Einträge',
  reset: 'Filter zurücksetzen',
  search: 'Alle Einträge durchsuchen',
  searchRecent: 'Letzte 100 Einträge durchsuchen',
  through: 'Bis',
}
