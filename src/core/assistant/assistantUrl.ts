import type { Assistant } from '@/contract/assistant/preferences'
import { AssistantProvider, assistantProviders, isValidAssistantTemplate } from '@/contract/assistant/providers'

const placeholders = /\{(prompt|project)\}/g

export const builtInAssistant = (provider: AssistantProvider): Assistant | undefined =>
  assistantProviders.find((builtIn) => builtIn.provider === provider)

/** The query parameter in which a project page on the assistant's own host takes a prompt. */
const projectUrlPromptParameters: Partial<Record<AssistantProvider, string>> = {
  chatgpt: 'prompt',
  claude: 'q',
  mistral: 'q',
}

function hostOf(template: string): string | null {
  try {
    return new URL(template.replace(placeholders, 'value')).host
  } catch {
    return null // still being typed
  }
}

/** A field's length limit can cut an emoji in half, and half a character cannot be encoded. */
const encode = (text: string) => encodeURIComponent(text.replace(/\p{Surrogate}/gu, '\uFFFD'))

export function fillAssistantTemplate(template: string, prompt: string, project = ''): string {
  if (!isValidAssistantTemplate(template)) throw new Error('Invalid assistant URL')
  if (template.includes('{project}') && !project.trim()) throw new Error('Missing assistant project')
  return template.replace(placeholders, (_, name) => encode(name === 'prompt' ? prompt : project))
}

export function projectPromptParameter({ provider, projectUrl }: Assistant) {
  const parameter = projectUrlPromptParameters[provider]
  const host = hostOf(builtInAssistant(provider)?.template ?? '')
  return parameter && host && hostOf(projectUrl) === host ? { host, parameter } : undefined
}

export function assistantUrl(assistant: Assistant, prompt: string): string {
  const { template, projectUrl, project } = assistant
  if (!projectUrl) return fillAssistantTemplate(template, prompt, project)
  const url = new URL(fillAssistantTemplate(projectUrl, prompt, project))
  const query = projectUrl.includes('{prompt}') ? undefined : projectPromptParameter(assistant)
  if (query) url.searchParams.set(query.parameter, prompt)
  return url.href
}

export const assistantSupportsPrompt = (assistant: Assistant): boolean =>
  assistant.template.includes('{prompt}') &&
  (!assistant.projectUrl ||
    assistant.projectUrl.includes('{prompt}') ||
    projectPromptParameter(assistant) !== undefined)

export const isCustomisedAssistant = ({ provider, template, projectUrl }: Assistant): boolean =>
  projectUrl !== '' || template !== builtInAssistant(provider)?.template

/** The prompt is shared with the assistant's app, or travels inside the address. */
export type AssistantRoute = 'share' | 'url'

export type AssistantAvailability =
  | { readonly route: AssistantRoute; readonly reason?: undefined }
  | { readonly route?: undefined; readonly reason: 'geminiApp' | 'geminiWeb' | 'promptParameter' }

/** `targets` are the apps that take a shared prompt; null where nothing can be shared, as in a browser. */
export function assistantAvailability(
  assistant: Assistant,
  targets: readonly AssistantProvider[] | null,
): AssistantAvailability {
  if (targets?.includes(assistant.provider) && !isCustomisedAssistant(assistant)) return { route: 'share' }
  if (assistantSupportsPrompt(assistant)) return { route: 'url' }
  if (assistant.provider === AssistantProvider.Gemini) return { reason: targets ? 'geminiApp' : 'geminiWeb' }
  return { reason: 'promptParameter' }
}
