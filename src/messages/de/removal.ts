/*
 * Provides the German text for removing, deleting, undoing and restoring entries. One action key,
 * such as purge_create, picks both the question in heading and its consequence in effect, so the
 * two groups carry the same seven keys. The wording separates removals that can be taken back from
 * deletions that are final.
 */
import type { MessageTree } from '../messageTree'

/**
 * Add or rename an action in heading and effect together, or a dialog will lack its question or
 * its explanation. retract takes an entry out of totals and restore_retracted brings it back,
 * while purge_create, purge_correction and delete_plan_item speak of permanent deletion.
 * retract_emptied_session is for a session whose only exercise is removed, so the whole session
 * goes too. The singular of otherRecordings spells out "eine" and has no {count}; the plural uses
 * the number.
 */
export const removal: MessageTree = {
  exerciseRemoved: 'Übung entfernt',
  remove: 'Entfernen',
  delete: 'Löschen',
  deletePlanEntry: 'Planeintrag löschen',
  undo: 'Rückgängig',
  removeEntry: 'Eintrag entfernen',
  undoEntry: 'Eintrag rückgängig machen',
  failed: 'Das hat vielleicht nicht geklappt. Prüfe deine Verbindung und versuche es erneut.',
  bringBack: 'In der Chronik kannst du das rückgängig machen.',
  forGood: 'Das lässt sich nicht rückgängig machen.',
  otherRecordings:
    'Eine andere Aufzeichnung derselben Einheit wird mit entfernt. | {count} andere Aufzeichnungen derselben Einheit werden mit entfernt.',
  showInTimeline: 'Chronik',
  stale: {
    reviews:
      '{count} gespeicherte Auswertung hat diesen Eintrag verwendet und sollte erneut geprüft werden | {count} gespeicherte Auswertungen haben diesen Eintrag verwendet und sollten erneut geprüft werden',
  },
  heading: {
    retract: 'Diesen Eintrag entfernen?',
    remove_exercise: 'Diese Übung entfernen?',
    retract_emptied_session: 'Die ganze Einheit entfernen?',
    purge_create: 'Endgültig löschen?',
    purge_correction: 'Diese Korrektur rückgängig machen?',
    restore_retracted: 'Diesen Eintrag zurückholen?',
    delete_plan_item: 'Diesen Planeintrag löschen?',
  },
  effect: {
    retract: 'Er zählt nicht mehr für Summen und Verlauf.',
    remove_exercise: 'Die übrigen Übungen dieser Einheit bleiben, wie sie sind.',
    retract_emptied_session: 'Das ist ihre einzige Übung, deshalb wird die ganze Einheit mit entfernt.',
    purge_create:
      'Machst du den Eintrag rückgängig, wird er gelöscht, als wäre er nie erfasst worden. Er lässt sich nicht wiederherstellen.',
    purge_correction: 'Die frühere Fassung gilt wieder. Die Korrektur wird endgültig gelöscht.',
    restore_retracted: 'Er zählt wieder, als wäre er nie entfernt worden.',
    delete_plan_item: 'Der Planeintrag wird endgültig gelöscht. Was du dazu erfasst hast, bleibt in deinem Verlauf.',
  },
}
