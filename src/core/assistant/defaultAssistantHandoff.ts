import { openableAddress } from '@/foundation/webAddress'
import { thrownName } from '../diagnostics/thrownName'
import type { AssistantHandoffPort } from '../native/assistantHandoff'

/** Opens the assistant's page in a new window. Browsers allow that only inside the click, so await nothing before. */
export const defaultAssistantHandoff: AssistantHandoffPort = {
  async open({ url }) {
    const address = openableAddress(url)
    if (!address) throw new Error('Invalid assistant URL')
    // With "noopener" a blocked window could not be told from an opened one.
    const page = window.open('about:blank', '_blank')
    if (!page) throw new Error('Popup blocked')
    page.opener = null
    page.location.replace(address)
    return { photoShared: false }
  },
  // The message could quote the prompt.
  reportFailure: (stage, error) =>
    console.warn('Assistant handoff', { stage, exception: thrownName(error) || 'NonError' }),
}
