import { ref } from 'vue'
import { type AssistantDiscussion, createAssistantDiscussion } from '@/core/assistant/assistantDiscussion'
import { text } from '@/core/locale/textAccess'
import type { AssistantHandoffPort } from '@/core/native/assistantHandoff'

/** What the buttons of a test open their subjects in. */
export const testDiscussion = (
  handoff: AssistantHandoffPort = { open: async () => ({ photoShared: false }) },
): AssistantDiscussion => createAssistantDiscussion({ text, scope: ref('account'), handoff })
