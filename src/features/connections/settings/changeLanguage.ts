import type { CompanionStore } from '@/app/store/companionStore'
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { loadLocaleMessages, setLocale } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'

type AccountStore = Pick<CompanionStore, 'saveLocale'> & {
  readonly state: Pick<CompanionStore['state'], 'bootstrap'>
  readonly messages: Pick<CompanionStore['messages'], 'showError'>
}

/** The account takes the language only once its texts are here, and the app only what the account has taken. */
export async function changeLanguage(store: AccountStore, language: ContentLanguage): Promise<void> {
  try {
    await loadLocaleMessages(language)
  } catch {
    store.messages.showError(text('mobile.feedback.localeFailed'))
    return
  }
  await store.saveLocale(language)
  await setLocale(store.state.bootstrap?.account.locale ?? language)
}
