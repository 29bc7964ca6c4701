import { z } from 'zod'
import { text } from '@/contract/records/textFormats'
import { AssistantProvider, isValidAssistantTemplate, usesProjectPlaceholder } from './providers'

export const AssistantSchema = z
  .object({
    id: text(1, 80),
    provider: z.enum(AssistantProvider),
    name: text(0, 60).refine((name) => name.trim() !== ''),
    template: z.string().refine(isValidAssistantTemplate),
    projectUrl: z.string().refine((url) => url === '' || isValidAssistantTemplate(url)),
    project: text(0, 256).optional(),
  })
  .refine((assistant) => !usesProjectPlaceholder(assistant) || Boolean(assistant.project?.trim()))
export type Assistant = z.infer<typeof AssistantSchema>

export const AssistantPreferencesSchema = z
  .object({ defaultId: z.string(), assistants: z.array(AssistantSchema).min(1).max(12) })
  .refine(({ defaultId, assistants }) => {
    const ids = new Set(assistants.map(({ id }) => id))
    return ids.size === assistants.length && ids.has(defaultId)
  })
export type AssistantPreferences = z.infer<typeof AssistantPreferencesSchema>

export const AssistantPreferencesSaveSchema = z.object({
  preferences: AssistantPreferencesSchema,
  /** As the form was given them, so that what was saved elsewhere since then stays. */
  replaces: AssistantPreferencesSchema.optional(),
  /** Stores the preferences only when the account has none yet. */
  onlyIfAbsent: z.boolean().default(false),
})
export type AssistantPreferencesSave = z.infer<typeof AssistantPreferencesSaveSchema>

export const AssistantPreferencesResponseSchema = z.object({ preferences: AssistantPreferencesSchema.nullable() })
export type AssistantPreferencesResponse = z.infer<typeof AssistantPreferencesResponseSchema>
