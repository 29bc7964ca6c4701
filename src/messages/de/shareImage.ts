/*
 * Gives the German text for preparing, previewing, sharing and downloading an image, and for
 * copying a link.
 */
import type { MessageTree } from '../messageTree'

/**
 * The plus sign is part of moreExercises, so {count} takes a bare number: 3 gives "+3 weitere
 * Übungen".
 */
export const shareImage: MessageTree = {
  title: 'Bild teilen',
  workout: 'Workout',
  progress: 'Mein Fortschritt',
  moreExercises: '+{count} weitere Übungen',
  preview: 'Vorschau des Bildes zum Teilen',
  preparing: 'Bild wird vorbereitet…',
  failed: 'Das hat nicht geklappt. Bitte versuche es erneut.',
  share: 'Teilen',
  download: 'Bild herunterladen',
  copyLink: 'Link zu Zorvel Health kopieren',
}
