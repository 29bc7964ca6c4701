/*
 * Supplies the English texts that invite a user to explore training, nutrition, outdoor activities
 * and connections to other apps, as one flat object of titles, short bodies and button labels.
 */
import type { MessageTree } from '../messageTree'

/**
 * {brand} in `welcome` is the only placeholder, which keeps the product name out of the translated
 * text. The endings `Title` and `Body` tell headings from running text.
 */
export const exploration = {
  connectAssistant: 'Connect an assistant',
  connectServices: 'Connect apps and devices',
  connectTitle: 'Bring in data from other apps',
  cycling: 'Cycling',
  exercisesTitle: 'Find exercises',
  gpsTitle: 'Go outdoors with GPS',
  more: 'More to explore',
  movementBody: 'Start a workout, record an outdoor activity or look for a routine that suits you.',
  nutritionBody: 'Record your first meal. A photo or a few words are enough to begin.',
  otherSports: 'Other sports',
  programsTitle: 'Follow a training program',
  recordExercise: 'Record training',
  recordPast: 'Record a past session',
  routinesTitle: 'Discover routines',
  running: 'Running',
  startExercise: 'Start a workout',
  walking: 'Walking',
  welcome: 'Welcome to {brand}! Let’s get started.',
} satisfies MessageTree
