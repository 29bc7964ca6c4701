import type { MessageTree } from '../messageTree'

export const emptyFeatures: MessageTree = {
  movement: 'Your first session is the start. Record one, or begin a workout now.',
}
