/*
 * Turns a composed prompt into the request that opens an assistant, and keeps the whole encoded
 * address within the limit. The prompt is composed from the context, put into the address and
 * measured. If that is too long, a shared handoff keeps the full prompt and only empties it from
 * the address; otherwise one piece of evidence gives way to a note and everything is composed
 * again.
 */
import { type AssistantContext, EvidenceStatus } from '@/contract/assistant/context'
import type { Assistant } from '@/contract/assistant/preferences'
import { assistantToolNames } from '@/contract/assistant/tools'
import type { AssistantHandoffRequest } from '../native/assistantHandoff'
import { type AssistantRoute, assistantUrl, isCustomisedAssistant } from './assistantUrl'

/** Of the whole address, as it is encoded. */
const longestUrl = 12_000

export class AssistantPromptTooLongError extends Error {
  override readonly name = 'AssistantPromptTooLongError'

  constructor() {
    super('Assistant prompt too long')
  }
}

export type ComposePrompt = (context: AssistantContext | null) => string

/** Puts a note on where to find it in place of the last evidence with data; null when none is left. */
export function omitLastEvidence(context: AssistantContext): AssistantContext | null {
  // Items omitted earlier have no data, so a repeated call moves on to the one before them.
  const last = context.evidence.findLast(({ data }) => data !== undefined)
  if (!last) return null
  // Sources under workspace/ are not tool names, so their note points to the history tool instead.
  const tool = last.source.startsWith('workspace/') ? assistantToolNames.queryHistory : last.source
  const omitted = {
    source: last.source,
    arguments: last.arguments,
    status: EvidenceStatus.Omitted,
    note: `Omitted for length; retrieve with ${tool}.`,
  }
  // The evidence is copied, so the caller's context stays as it was, and the note takes the same
  // position in the list.
  return { ...context, evidence: context.evidence.with(context.evidence.lastIndexOf(last), omitted) }
}

interface Handoff {
  readonly assistant: Assistant
  readonly compose: ComposePrompt
  readonly context: AssistantContext | null
  readonly route: AssistantRoute
  readonly photo?: File | null | undefined
}

/**
 * Calls itself with less context until the address fits. Each round takes the data from one item,
 * so it must end, at the latest with AssistantPromptTooLongError once no data is left or there was
 * no context.
 */
export function buildAssistantHandoff(handoff: Handoff): AssistantHandoffRequest {
  const { compose, context, route, photo = null } = handoff
  // A photo can only be attached to a new conversation.
  const assistant = photo ? { ...handoff.assistant, projectUrl: '' } : handoff.assistant
  const prompt = compose(context)
  const request = { prompt, url: assistantUrl(assistant, prompt), preserveUrl: isCustomisedAssistant(assistant), photo }
  if (request.url.length <= longestUrl) return request
  if (route === 'share') return { ...request, url: assistantUrl(assistant, '') }
  const reduced = context && omitLastEvidence(context)
  if (!reduced) throw new AssistantPromptTooLongError()
  return buildAssistantHandoff({ ...handoff, context: reduced })
}
