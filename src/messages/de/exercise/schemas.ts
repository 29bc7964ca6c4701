/*
 * Gives the German wording for the kinds of exercise entry, as two parallel maps: a short name and
 * a one-sentence description. Both are keyed by the same schema identifiers, so one identifier
 * finds both texts.
 */
import type { MessageTree } from '../../messageTree'

/**
 * Keys are identifiers and stay untranslated; only the values are German. A key added or renamed
 * here needs the same change in schemaDescriptions, because nothing in the two declarations ties
 * their key sets together.
 */
export const schemaNames: MessageTree = {
  bodyweight_set: 'Wiederholungen mit Körpergewicht',
  bouldering_session: 'Bouldern',
  endurance: 'Ausdauer',
  hangboard_maximum: 'Hangboard-Maximum',
  hangboard_repeater_set: 'Hangboard-Repeaters',
  imported_workout_set: 'Importierte Trainingssätze',
  interval_activity: 'Intervalle',
  loaded_distance: 'Distanz mit Last',
  mindfulness_practice: 'Achtsamkeitsübung',
  route_climbing_session: 'Routenklettern',
  stair_climbing: 'Treppensteigen',
  strength_set: 'Wiederholungen mit Last',
  timed_activity: 'Zeitbasierte Aktivität',
  timed_hold: 'Zeitbasierte Halteübung',
}

/**
 * Addresses the user informally with "du", so new entries should keep that form.
 */
export const schemaDescriptions: MessageTree = {
  bodyweight_set: 'Sätze mit Wiederholungen am eigenen Gewicht, mit Last oder Hilfe.',
  bouldering_session: 'Boulder mit Grad, Versuchen und Ergebnis.',
  endurance: 'Zeit, Strecke und Anstrengung einer Ausdaueraktivität.',
  hangboard_maximum: 'Einzelne schwere Hänge mit Leiste, Griff und Last.',
  hangboard_repeater_set: 'Sätze aus kurzen Hängen mit ihren Pausen.',
  imported_workout_set: 'Sätze, wie eine andere App sie aufgezeichnet hat.',
  interval_activity: 'Harte Abschnitte mit Zeit, Strecke und Anstrengung.',
  loaded_distance: 'Wie weit du welches Gewicht getragen, geschoben oder gezogen hast.',
  mindfulness_practice: 'Wie lange du geübt hast.',
  route_climbing_session: 'Routen mit Grad, Stil, Versuchen und Ergebnis.',
  stair_climbing: 'Stockwerke oder Stufen, mit Zeit und Anstrengung.',
  strength_set: 'Sätze mit Wiederholungen, Gewicht und Anstrengung.',
  timed_activity: 'Wie lange es dauerte und wie anstrengend es war.',
  timed_hold: 'Wie lange du eine Position gehalten hast, mit oder ohne Last.',
}
