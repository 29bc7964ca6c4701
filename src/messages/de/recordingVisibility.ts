/*
 * Provides the German text for choosing who can see one recording. The choices are following the
 * general sharing settings, only the owner, selected people or everyone; an explicit choice
 * applies to this session alone. Separate lines tell whether the route is shown.
 */
import type { MessageTree } from '../messageTree'

/**
 * {audience} takes a finished label, so "Nur du" gives "Derzeit: Nur du". Both route texts end
 * with the same promise that notes and other private data are never shared; keep the two in step.
 * conflict asks for a reload before saving, so that a change made meanwhile is not overwritten
 * unseen.
 */
export const recordingVisibility: MessageTree = {
  apply: 'Übernehmen',
  conflict: 'Die Sichtbarkeit dieser Aufzeichnung wurde geändert. Lade sie vor dem Speichern neu.',
  currentDefault: 'Derzeit: {audience}',
  inherit: 'Wie in deinen Freigabe-Einstellungen',
  inheritHelp: 'Richtet sich nach deinen Einstellungen, auch wenn du sie später änderst.',
  menuLabel: 'Wer das sehen kann',
  onlyThis: 'Gilt nur für diese Einheit.',
  private: 'Nur du',
  privateHelp: 'Niemand sonst kann diese Aufzeichnung sehen.',
  profileRequired: 'Richte dein soziales Profil ein oder aktiviere es, um diese Aufzeichnung öffentlich zu teilen.',
  public: 'Alle',
  publicHelp: 'Alle können diese Aufzeichnung in deinem Profil sehen.',
  reload: 'Neu laden',
  routePrivate: 'Deine Route wird nicht angezeigt. Notizen und andere private Daten werden nie geteilt.',
  routeShared: 'Deine Route wird auf einer Karte gezeigt. Notizen und andere private Daten werden nie geteilt.',
  save: 'Speichern',
  selected: 'Ausgewählte Personen',
  summary: 'Wer das sehen kann: {audience}',
  title: 'Wer kann diese Aufzeichnung sehen?',
}
