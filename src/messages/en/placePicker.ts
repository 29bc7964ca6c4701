/*
 * Supplies the English text for picking a place by map, search or current position, and for naming
 * it.
 */
import type { MessageTree } from '../messageTree'

/**
 * The failure texts each point to another way forward, so losing the map does not block entering a
 * name. The text in unnamed covers a spot without a known name, which is not a failed search.
 */
export const placePicker = {
  change: 'Change place on the map',
  choose: 'Choose place on the map',
  clear: 'Clear place',
  current: 'Go to my position',
  locating: 'Finding your position…',
  locationFailed: 'Your position could not be found. Move the map or search for the place.',
  map: 'Map',
  mapFailed: 'The map could not be loaded. You can still enter a place name.',
  name: 'Name of the place',
  naming: 'Looking up the name…',
  noResults: 'No place found',
  placeName: 'Name of the place',
  search: 'Search place',
  searchFailed: 'The search did not work. Check your connection and try again.',
  selected: 'Place on the map',
  title: 'Choose place',
  unnamed: 'No name found for this spot. Give it one yourself.',
  use: 'Use this place',
  view: 'Show on map',
} satisfies MessageTree
