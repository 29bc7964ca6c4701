/*
 * German invitation shown while no movement is recorded yet, offering to log a session or start a
 * workout.
 */
import type { MessageTree } from '../messageTree'

export const emptyFeatures: MessageTree = {
  movement: 'Mit der ersten Einheit geht es los. Erfasse eine oder beginne jetzt ein Workout.',
}
