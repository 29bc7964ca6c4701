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
