/*
 * Saves one bouldering session of the person's own, worded in the language of her profile, under a
 * fresh request id.
 */
import { randomUUID } from 'node:crypto'
import { changeClimbingSession } from '../climbing/climbingSessions'
import type { Workspace } from '../storage/workspace'

/**
 * The texts for the person's locale are spread whole into the session, so both languages need the
 * same keys.
 */
const words = {
  en: {
    title: 'Pyramid after work',
    summary: 'Up to one hard problem and back down again, when there is only an hour.',
    description:
      'Start with two problems that you can flash, and climb each of them twice.\n\nThe third is the hard one: four attempts, with a full rest between them.\n\nCome down over two easier problems and climb them as cleanly as you can.',
    gradeHint: 'From two grades below the maximum up to it',
  },
  de: {
    title: 'Pyramide nach Feierabend',
    summary: 'Hinauf zu einem schweren Boulder und wieder hinunter, wenn nur eine Stunde bleibt.',
    description:
      'Beginne mit zwei Bouldern, die du flashen kannst, und klettere jeden zweimal.\n\nDer dritte ist der schwere: vier Versuche mit voller Pause dazwischen.\n\nZum Schluss zwei leichtere Boulder, so sauber wie möglich.',
    gradeHint: 'Von zwei Graden unter dem Maximum bis zum Maximum',
  },
}

export function saveMaraClimbingSession(workspace: Workspace): void {
  // One entry for each boulder, holding its attempts: two boulders climbed twice, the hard one
  // with four attempts, then two easier ones with 2 and 1. The description tells the same pyramid
  // in words, so a change to these numbers also needs new texts in both languages.
  const entries = [2, 2, 4, 2, 1].map((value) => ({ values: [{ fieldCode: 'attempts', value }] }))
  changeClimbingSession(workspace, {
    action: 'save',
    requestId: randomUUID(),
    session: {
      ...words[workspace.person().locale],
      exerciseCode: 'bouldering',
      focus: 'power',
      minutes: 50,
      prescription: { restSeconds: 180, climbing: { attemptRestSeconds: 120, order: 'by_climb' }, entries },
    },
  })
}
