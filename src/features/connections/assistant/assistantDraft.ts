/*
 * Works out what may be added to the list of assistants, what a removal leaves, and whether an
 * entry can be saved. The functions return their results and leave their arguments unchanged.
 * `tidyAssistant` has to run before `assistantProblem`, which does not trim: a project of one
 * space would count as given.
 */
import type { Assistant, AssistantPreferences } from '@/contract/assistant/preferences'
import {
  AssistantProvider,
  assistantProviders,
  isValidAssistantTemplate,
  usesProjectPlaceholder,
} from '@/contract/assistant/providers'
import { assistantSupportsPrompt, builtInAssistant } from '@/core/assistant/assistantUrl'

/**
 * With 11 listed, one more is still offered; with 12, none.
 */
const mostAssistants = 12

/** The built-in assistants that are not listed yet, and one of the person's own; none once the list is full. */
export function addableAssistants({ assistants }: AssistantPreferences, customName: string): Assistant[] {
  if (assistants.length >= mostAssistants) return []
  const { Custom } = AssistantProvider
  return [
    ...assistantProviders.filter(({ provider }) => !assistants.some((listed) => listed.provider === provider)),
    { id: Custom, provider: Custom, name: customName, template: '', projectUrl: '' },
  ]
}

/**
 * Several custom assistants may be listed, so each gets an id of its own. A built-in one is
 * offered only while its provider is not listed, so it keeps its fixed id.
 */
export const newAssistant = (option: Assistant): Assistant => ({
  ...option,
  id: option.provider === AssistantProvider.Custom ? crypto.randomUUID() : option.id,
})

/**
 * Removing the default passes that role to the first one left: without ChatGPT, a list of ChatGPT
 * and Claude has Claude as its default.
 */
export function withoutAssistant(preferences: AssistantPreferences, id: string): AssistantPreferences {
  const assistants = preferences.assistants.filter((assistant) => assistant.id !== id)
  const [first] = assistants
  // The last assistant stays, since `defaultId` would otherwise point at nothing.
  if (!first) return preferences
  return { defaultId: preferences.defaultId === id ? first.id : preferences.defaultId, assistants }
}

/**
 * Built field by field, which also drops `project`. A provider without a built-in template keeps
 * the one it has.
 */
export function withBuiltInLinks({ id, provider, name, template }: Assistant): Assistant {
  return { id, provider, name, template: builtInAssistant(provider)?.template ?? template, projectUrl: '' }
}

/** As it is saved: trimmed, and Gemini with the only link that it has. */
export function tidyAssistant(assistant: Assistant): Assistant {
  const { name, template, projectUrl, project } = assistant
  const trimmed = {
    ...assistant,
    name: name.trim(),
    template: template.trim(),
    projectUrl: projectUrl.trim(),
    ...(project !== undefined && { project: project.trim() }),
  }
  return assistant.provider === AssistantProvider.Gemini ? withBuiltInLinks(trimmed) : trimmed
}

export type AssistantProblem = 'projectRequired' | 'promptRequired' | 'invalid'

/**
 * Gives the first problem found, so the order decides which one the person sees. Gemini passes at
 * once, as `tidyAssistant` has already set its links.
 */
export function assistantProblem(assistant: Assistant): AssistantProblem | null {
  const { provider, name, template, projectUrl, project } = assistant
  if (provider === AssistantProvider.Gemini) return null
  if (usesProjectPlaceholder(assistant) && !project) return 'projectRequired'
  if (!assistantSupportsPrompt(assistant)) return 'promptRequired'
  // The project link may be empty, but the name and the template may not.
  const isValid = name && isValidAssistantTemplate(template) && (!projectUrl || isValidAssistantTemplate(projectUrl))
  return isValid ? null : 'invalid'
}
