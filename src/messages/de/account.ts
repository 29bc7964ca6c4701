/*
 * Holds the German text for managing an account: changing the name and password, disconnecting
 * assistants, and deleting the account. The tree is flat, so related messages are tied together
 * only by key prefixes such as `delete`, `stop` and `password`. Two confirmations must stay
 * clearly apart: `deleteBody` announces a permanent loss of all data, while `stopBody` promises
 * that the recorded data remains.
 */
import type { MessageTree } from '../messageTree'

/**
 * The limits in these sentences are plain text and enforce nothing. The minimum of 8 characters
 * appears in both `passwordHelp` and `invalidPassword`, so a new minimum has to be written in
 * both, while the name limit of 255 appears only in `invalidName` and applies to first and last
 * name separately. `deleteWrongAccount` covers the case where the website is signed in to a
 * different account, and it tells the person to switch accounts there before deleting.
 */
export const account: MessageTree = {
  title: 'Konto',
  cancel: 'Abbrechen',
  changePassword: 'Passwort ändern',
  confirmPassword: 'Neues Passwort wiederholen',
  delete: 'Konto löschen',
  deleteBody:
    'Dein Konto bei Zorvel Health wird mit allem, was du erfasst hast, endgültig gelöscht. Das lässt sich nicht rückgängig machen.',
  deleteConfirm: 'Endgültig löschen',
  deleteOnWebsite: 'Konto auf der Website löschen',
  deleteTitle: 'Konto und Daten löschen',
  deleteWrongAccount:
    'Auf der Website ist ein anderes Konto angemeldet. Melde dich dort mit diesem Konto an und lösche es dann.',
  editName: 'Namen ändern',
  failed: 'Die Änderung konnte nicht abgeschlossen werden. Bitte versuche es erneut.',
  firstName: 'Vorname',
  invalidName: 'Gib deinen Vor- und Nachnamen ein, jeweils mit höchstens 255 Zeichen.',
  invalidPassword:
    'Dieses Passwort erfüllt die Anforderungen des Kontos nicht. Verwende mindestens 8 Zeichen aus Buchstaben, Zahlen oder den unterstützten Sonderzeichen.',
  lastName: 'Nachname',
  loadFailed: 'Deine Kontodaten konnten nicht geladen werden. Versuche es erneut.',
  nameHelp: 'So wird dein Name in der App angezeigt.',
  newPassword: 'Neues Passwort',
  passwordChanged: 'Dein Passwort wurde geändert.',
  passwordHelp: 'Mindestens 8 Zeichen',
  passwordMismatch: 'Die Passwörter stimmen nicht überein.',
  passwordTitle: 'Passwort',
  reconnect: 'Erneut verbinden',
  retry: 'Erneut versuchen',
  socialTitle: 'Soziales Profil',
  stop: 'Assistenten trennen',
  stopBody:
    'Deine Assistenten können deine Daten erst wieder lesen oder ändern, wenn du sie neu verbindest. Alles, was du erfasst hast, bleibt erhalten.',
  stopConfirm: 'Trennen',
  stopTitle: 'Alle Assistenten trennen?',
  stopped: 'Deine Assistenten sind getrennt.',
  working: 'Einen Moment…',
}
