/*
 * Holds the German labels for moving on from a session stage or skipping it.
 */
import type { MessageTree } from '../messageTree'

/**
 * continue is a reserved word, fine as a property but not as a variable name.
 */
export const sessionStages: MessageTree = {
  continue: 'Weiter',
  skip: 'Überspringen',
}
