/*
 * Labels the German actions that change a goal's state or mark something as not done.
 */
import type { MessageTree } from '../messageTree'

/**
 * goalComplete and goalRetire are separate actions: one completes the goal, the other just ends
 * it. failed says the change could not be confirmed, not that it did not happen.
 */
export const workspaceActions: MessageTree = {
  skip: 'Als nicht erledigt markieren',
  failed: 'Das ließ sich nicht bestätigen. Prüfe deine Verbindung und versuche es erneut.',
  goalComplete: 'Ziel abschließen',
  goalPause: 'Ziel pausieren',
  goalReopen: 'Ziel wieder öffnen',
  goalResume: 'Ziel fortsetzen',
  goalRetire: 'Ziel beenden',
}
