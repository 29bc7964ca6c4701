import { AssistantContextRequestSchema, AssistantContextSchema } from '@/contract/assistant/context'
import { type Endpoint, write } from '../http/endpoint'
import { readAssistantContext } from './assistantContext'

export const assistantEndpoints: readonly Endpoint[] = [
  {
    file: 'assistant-context.php',
    // Posted for the sake of its body. It changes nothing, so nobody hears of it.
    post: write({
      request: AssistantContextRequestSchema,
      answer: AssistantContextSchema,
      domains: [],
      run: readAssistantContext,
    }),
  },
]
