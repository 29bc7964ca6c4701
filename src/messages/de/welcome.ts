/*
 * Gives the German text for the first steps after joining: basic details, then a social profile
 * with an optional handle. Going on without a handle is confirmed first, with a note on what stays
 * off.
 */
import type { MessageTree } from '../messageTree'

/**
 * finishFailed tells the person their input is still there, so a failed save must not clear the
 * form. {fields} takes a ready-made list, as the text adds the colon before it and the full stop
 * after it.
 */
export const welcome: MessageTree = {
  basics: 'Ein paar Angaben',
  basicsNeeded: 'Ergänze für persönliche Empfehlungen: {fields}.',
  chooseHandle: 'Handle wählen',
  continue: 'Weiter',
  finishFailed: 'Dieser Schritt konnte nicht gespeichert werden. Deine Angaben sind noch da. Versuche es erneut.',
  later: 'Deine Angaben sind gespeichert. Weitere kannst du jetzt oder jederzeit in deinem Profil ergänzen.',
  moreDetails: 'Weitere Angaben ergänzen',
  skip: 'Ohne Handle fortfahren',
  skipTitle: 'Ohne Handle fortfahren?',
  skipWarning:
    'Teilen, Folgen und Kudos bleiben aus, bis du einen Handle wählst. Das kannst du später in deinem Profil nachholen.',
  social: 'Dein soziales Profil',
  start: 'Zorvel Health nutzen',
  title: 'Willkommen',
  toSocial: 'Weiter',
}
