import type { MessageTree } from '../messageTree'

export const workspaceActions: MessageTree = {
  skip: 'Als nicht erledigt markieren',
  failed: 'Das konnte nicht gespeichert werden. Es bleibt alles, wie es war. Versuche es erneut.',
  goalComplete: 'Ziel abschließen',
  goalPause: 'Ziel pausieren',
  goalReopen: 'Ziel wieder öffnen',
  goalResume: 'Ziel fortsetzen',
  goalRetire: 'Ziel beenden',
}
