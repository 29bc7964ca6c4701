/*
 * Labels the two ways to move on from a stage.
 */
import type { MessageTree } from '../messageTree'

export const sessionStages = {
  continue: 'Continue',
  skip: 'Skip',
} satisfies MessageTree
