import { operations } from '@/contract/operations/operations'
import { answering, type Endpoint } from '../http/endpoint'
import { readAssistantContext } from './assistantContext'

export const assistantEndpoints: readonly Endpoint[] = [
  // Posted for the sake of its body. It changes nothing, so nobody hears of it.
  answering(operations.loadAssistantContext, { domains: [], run: readAssistantContext }),
]
