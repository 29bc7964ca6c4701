/*
 * Labels the German profile details: conditions, medication and supplements, personal targets and
 * earlier entries. Status and kind are looked up by key in their own groups.
 */
import type { MessageTree } from '../messageTree'

/**
 * historyRange needs both ends, while historyOpen serves an entry that has no end yet. The
 * lowercase since is for use inside a line. Counts follow a middle dot, so "Frühere Einträge · 1"
 * needs no plural form.
 */
export const profileDetails: MessageTree = {
  sources: 'Quellen',
  started: 'Begonnen',
  conditions: 'Erkrankungen',
  since: 'seit {date}',
  regimen: 'Medikamente und Supplemente',
  tailoringParameters: 'Worauf das beruht',
  history: 'Frühere Einträge · {count}',
  historyRange: '{from} bis {until}',
  historyOpen: 'Seit {from}',
  targets: 'Persönliche Zielwerte · {count}',
  empty: 'Dein Profil ist noch leer. Ergänze ein paar Angaben, damit Zielwerte und Vorschläge zu dir passen.',
  changePhoto: 'Foto ändern',
  conditionStatus: {
    active: 'Aktiv',
    recurrence: 'Erneut aufgetreten',
    relapse: 'Rückfall',
    inactive: 'Nicht aktiv',
    remission: 'In Remission',
    resolved: 'Abgeklungen',
  },
  regimenKinds: {
    medication: 'Medikament',
    supplement: 'Supplement',
  },
}
