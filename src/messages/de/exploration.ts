/*
 * Provides the German wording for a welcome and discovery screen that points to workouts,
 * routines, programmes, meals and connected apps.
 */
import type { MessageTree } from '../messageTree'

/**
 * {brand} in welcome is a placeholder, so its name must survive any rewording exactly as spelled.
 */
export const exploration: MessageTree = {
  connectAssistant: 'Assistent verbinden',
  connectServices: 'Apps und Geräte verbinden',
  connectTitle: 'Daten aus anderen Apps übernehmen',
  cycling: 'Radfahren',
  exercisesTitle: 'Übungen finden',
  gpsTitle: 'Draußen mit GPS aufzeichnen',
  more: 'Mehr entdecken',
  movementBody: 'Beginne ein Workout, zeichne eine Aktivität im Freien auf oder such dir eine passende Routine.',
  nutritionBody: 'Erfasse deine erste Mahlzeit. Ein Foto oder ein paar Worte genügen für den Anfang.',
  otherSports: 'Andere Sportarten',
  programsTitle: 'Einem Trainingsprogramm folgen',
  recordExercise: 'Training erfassen',
  recordPast: 'Einheit nachtragen',
  routinesTitle: 'Routinen entdecken',
  running: 'Laufen',
  startExercise: 'Workout starten',
  walking: 'Gehen',
  welcome: 'Willkommen bei {brand}! Legen wir los.',
}
