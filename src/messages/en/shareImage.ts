/*
 * Supplies the English text for previewing, sharing and downloading an image of a workout or of
 * progress.
 */
import type { MessageTree } from '../messageTree'

/**
 * With 3 as {count}, moreExercises reads "+3 more exercises".
 */
export const shareImage = {
  title: 'Share image',
  workout: 'Workout',
  progress: 'My progress',
  moreExercises: '+{count} more exercises',
  preview: 'Preview of the image to share',
  preparing: 'Preparing image…',
  failed: "Couldn't complete this action. Please try again.",
  share: 'Share',
  download: 'Download image',
  copyLink: 'Copy Zorvel Health link',
} satisfies MessageTree
