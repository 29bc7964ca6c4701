export const AssistantProvider = {
  Chatgpt: 'chatgpt',
  Claude: 'claude',
  Gemini: 'gemini',
  Mistral: 'mistral',
  Custom: 'custom',
} as const
export type AssistantProvider = (typeof AssistantProvider)[keyof typeof AssistantProvider]

const builtIn = (provider: AssistantProvider, name: string, template: string) =>
  Object.freeze({ id: provider, provider, name, template, projectUrl: '' })

const chatgpt = builtIn(AssistantProvider.Chatgpt, 'ChatGPT', 'https://chatgpt.com/?prompt={prompt}')

/** The assistants that can be chosen without any set-up. */
export const assistantProviders = Object.freeze([
  chatgpt,
  builtIn(AssistantProvider.Claude, 'Claude', 'https://claude.ai/new?q={prompt}'),
  builtIn(AssistantProvider.Gemini, 'Gemini', 'https://gemini.google.com/app'),
  builtIn(AssistantProvider.Mistral, 'Mistral', 'https://chat.mistral.ai/chat?q={prompt}'),
] as const)

/** A new value on every call: the person edits it. */
export const defaultAssistantPreferences = () => ({ defaultId: chatgpt.id, assistants: [{ ...chatgpt }] })

const placeholders = /\{(?:prompt|project)\}/g

/** The address that a template becomes, or null when it is no https address without credentials. */
function filledAddress(template: string, value: string): URL | null {
  try {
    const url = new URL(template.replace(placeholders, value))
    return url.protocol === 'https:' && url.hostname && !url.username && !url.password ? url : null
  } catch {
    return null // not an address at all
  }
}

export function isValidAssistantTemplate(template: string): boolean {
  if (template.length > 2048 || !/^https:\/\//i.test(template) || template.includes('\\')) return false
  if (/[{}]/.test(template.replace(placeholders, ''))) return false
  // Two values that lead to two hosts: the prompt would choose where the person's data goes.
  const host = filledAddress(template, 'first')?.host
  return host !== undefined && host === filledAddress(template, 'second')?.host
}

export const usesProjectPlaceholder = (assistant: { template: string; projectUrl: string }): boolean =>
  assistant.template.includes('{project}') || assistant.projectUrl.includes('{project}')
