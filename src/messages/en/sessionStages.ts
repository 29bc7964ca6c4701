import type { MessageTree } from '../messageTree'

export const sessionStages: MessageTree = {
  continue: 'Continue',
  skip: 'Skip',
}
