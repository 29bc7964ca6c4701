/*
 * Provides the German text for picking a place on a map, from searching and locating to naming and
 * confirming it. The failure texts each point to another way on, such as moving the map or typing
 * a name.
 */
import type { MessageTree } from '../messageTree'

/**
 * mapFailed says a place name can still be typed, so the name field has to work without a loaded
 * map. unnamed covers a spot that was found but has no name.
 */
export const placePicker: MessageTree = {
  change: 'Ort auf der Karte ändern',
  choose: 'Ort auf der Karte wählen',
  clear: 'Ort löschen',
  current: 'Zu meinem Standort',
  locating: 'Dein Standort wird gesucht…',
  locationFailed: 'Dein Standort wurde nicht gefunden. Verschiebe die Karte oder suche den Ort.',
  map: 'Karte',
  mapFailed: 'Die Karte konnte nicht geladen werden. Du kannst weiterhin einen Ortsnamen eingeben.',
  name: 'Name des Ortes',
  naming: 'Name wird gesucht…',
  noResults: 'Kein Ort gefunden',
  placeName: 'Name des Ortes',
  search: 'Ort suchen',
  searchFailed: 'Die Suche hat nicht geklappt. Prüfe deine Verbindung und versuche es erneut.',
  selected: 'Ort auf der Karte',
  title: 'Ort wählen',
  unnamed: 'Für diese Stelle gibt es keinen Namen. Gib ihr selbst einen.',
  use: 'Diesen Ort übernehmen',
  view: 'Auf der Karte zeigen',
}
