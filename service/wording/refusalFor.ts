import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { Refusal } from '../http/refusal'
import type { Workspace } from '../storage/workspace'

/** For a refusal that a person can run into and that the app shows in the service's own words. */
export const refusalFor = (
  workspace: Workspace,
  status: number,
  words: Record<ContentLanguage, string>,
  code?: string,
): Refusal => new Refusal(status, words[workspace.person().locale], code)

/** For a form whose entry was changed elsewhere since it was opened. */
export const changedMeanwhile = (workspace: Workspace): Refusal =>
  refusalFor(workspace, 409, {
    en: 'This entry has been changed in the meantime. Close it and open it again to see how it stands now.',
    de: 'Dieser Eintrag wurde inzwischen geändert. Schließe ihn und öffne ihn erneut, um den aktuellen Stand zu sehen.',
  })
