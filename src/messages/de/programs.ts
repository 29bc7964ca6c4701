/*
 * Carries the German text for browsing programs, enrolling, choosing a phase, switching and
 * leaving. The wording describes one program at a time, so switching is put as a question and its
 * note says that the current one ends. Goals and recorded data are said to survive both switching
 * and leaving.
 */
import type { MessageTree } from '../messageTree'

/**
 * These texts make promises about behaviour: recorded data stays unchanged on enrolling, and the
 * phase moves on by itself in pregnancy, after a birth and around a competition. Change them when
 * that behaviour changes. saveFailed says only that the choice could not be confirmed, which stays
 * true if the request arrived but its answer was lost.
 */
export const programs: MessageTree = {
  browse: 'Verfügbare Programme',
  changedElsewhere:
    'Deine Einschreibung wurde andernorts geändert. Prüfe das aktuelle Programm und seine Phase, bevor du es erneut versuchst.',
  choosePhase: 'Phase wählen',
  description: 'Begleitung für eine Lebensphase oder einen Trainingsblock',
  effect:
    'Wenn du dich einschreibst, richten sich Zielwerte und Vorschläge nach dem Programm. Was du erfasst hast, bleibt unverändert. In einer Schwangerschaft, nach einer Geburt und rund um einen Wettkampf wechselt die Phase von selbst.',
  effectsHeading: 'Was ein Programm bewirkt',
  enroll: 'Einschreiben',
  enrolled: 'Eingeschrieben',
  goalsLink: 'Deine Ziele',
  introduction:
    'Du kannst immer nur an einem Programm teilnehmen. Es bestimmt, was unter „Aktuell“ im Vordergrund steht; deine Ziele bleiben deine eigenen.',
  leave: 'Programm verlassen',
  left: 'Teilnahme beendet. Deine Ziele und aufgezeichnete Daten bleiben erhalten.',
  loadFailed: 'Die Programme konnten nicht geladen werden. Prüfe deine Verbindung und versuche es erneut.',
  loading: 'Programme werden geladen…',
  manage: 'Programm verwalten',
  none: 'Du bist in keinem Programm eingeschrieben.',
  phase: 'Phase',
  phaseHelp: 'Wähle die Phase, in der du bist. Du kannst sie jederzeit ändern.',
  programsLink: 'Programme',
  saveFailed: 'Deine Auswahl ließ sich nicht bestätigen. Prüfe deine Verbindung und versuche es erneut.',
  saved: 'Programm gespeichert',
  saving: 'Wird gespeichert…',
  switch: 'Programm wechseln?',
  switchNote: 'Dein aktuelles Programm endet. Ziele und aufgezeichnete Daten bleiben erhalten.',
  title: 'Programme',
}
