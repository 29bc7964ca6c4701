import { registerPlugin } from '@capacitor/core'
import type { AssistantProvider } from '@/contract/assistant/providers'

export interface NativeHandoffRequest {
  prompt: string
  url: string
  preserveUrl: boolean
  imageBase64?: string
}

/** The assistant apps on the phone. */
export interface AssistantPlugin {
  openClaudeSetup(options: { url: string }): Promise<void>
  installed(): Promise<{ providers: AssistantProvider[] }>
  open(request: NativeHandoffRequest): Promise<{ photoShared: boolean }>
  /** The assistants whose apps take a shared prompt. */
  shareTargets(): Promise<{ providers: AssistantProvider[] }>
}

export const CorvaneAssistant = registerPlugin<AssistantPlugin>('CorvaneAssistant')
