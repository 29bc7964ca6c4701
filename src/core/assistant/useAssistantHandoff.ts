import { computed, inject, onScopeDispose, reactive, ref, shallowRef } from 'vue'
import type { AssistantContext, AssistantContextRequest } from '@/contract/assistant/context'
import { Latest } from '@/foundation/async/latest'
import { Loader } from '@/foundation/async/loader'
import type { MessageKey } from '@/messages/messageKey'
import { text } from '../locale/textAccess'
import type { AssistantHandoffPort } from '../native/assistantHandoff'
import { assistantContext, type AssistantContextPort } from './assistantPorts'
import { AssistantPromptTooLongError, buildAssistantHandoff, type ComposePrompt } from './buildAssistantHandoff'
import { defaultAssistantHandoff } from './defaultAssistantHandoff'
import { useAssistantPreferences } from './useAssistantPreferences'
import { assistantUnavailableReasons } from './useAssistantShareTargets'

/** The evidence that the server prepares for one subject at a time. Its fields are observable. */
export class AssistantContextLoader {
  private ask: () => Promise<AssistantContext> | null = () => null
  private readonly loader = new Loader(() => this.ask())

  constructor(private readonly port: AssistantContextPort | undefined) {}

  get data(): AssistantContext | null {
    return this.loader.data ?? null
  }

  get loading(): boolean {
    return this.loader.loading
  }

  get failed(): boolean {
    return this.loader.failed
  }

  /** Never fails. */
  async load(reference: AssistantContextRequest, scope: string | undefined): Promise<void> {
    this.cancel()
    const { port } = this
    if (!scope || !port) return
    this.ask = () => port.load(reference)
    await this.loader.reload()
  }

  cancel(): void {
    this.loader.set(null)
  }
}

/**
 * All that a screen needs to send a prompt. The owner calls `choice.load()` and `context.load(…)` beforehand, because
 * `send` has to open its window inside the click.
 */
export function useAssistantHandoff(scope: () => string | undefined, handoff: () => AssistantHandoffPort | undefined) {
  const choice = reactive(useAssistantPreferences(scope, handoff))
  const context = new AssistantContextLoader(inject(assistantContext, undefined))
  const latest = new Latest()
  const sending = ref(false)
  /** What the last hand-off answered. */
  const opened = shallowRef<{ photoShared: boolean } | null>(null)
  const errorKey = ref<MessageKey | null>(null)

  const mayChoose = computed(() => !sending.value && !choice.loading && !choice.failed)
  const ready = computed(() => mayChoose.value && !context.loading)
  const unavailable = computed(() => assistantUnavailableReasons(choice.availabilities, text))

  function forgetOutcome(): void {
    opened.value = null
    errorKey.value = null
  }

  function select(id: string): void {
    choice.selectedId = id
    forgetOutcome()
  }

  /** The text that `send` would hand over now, and the evidence that is in it; all there is when it could not. */
  function preview(compose: ComposePrompt, photo?: File | null) {
    const { assistant, availability } = choice
    let shared = context.data
    const remember: ComposePrompt = (evidence) => compose((shared = evidence))
    try {
      const { route = 'url' } = availability
      const { prompt } = buildAssistantHandoff({ assistant, compose: remember, context: context.data, route, photo })
      return { prompt, context: shared }
    } catch {
      return { prompt: compose(context.data), context: context.data } // sending says why
    }
  }

  async function send(compose: ComposePrompt, photo?: File | null): Promise<void> {
    const { assistant, availability } = choice
    if (!ready.value || !availability.route) return
    const service = handoff() ?? defaultAssistantHandoff
    const ticket = latest.join()
    sending.value = true
    forgetOutcome()
    try {
      const request = buildAssistantHandoff({
        assistant,
        compose,
        context: context.data,
        route: availability.route,
        photo,
      })
      const answer = await service.open(request)
      if (ticket.current) opened.value = answer
    } catch (error) {
      if (!ticket.current) return
      const isTooLong = error instanceof AssistantPromptTooLongError
      if (!isTooLong) service.reportFailure?.('handoff', error)
      errorKey.value = isTooLong ? 'mealAssistant.promptTooLong' : 'mealAssistant.openFailed'
    } finally {
      if (ticket.current) sending.value = false
    }
  }

  /** Drops the evidence, the outcome and every answer that is still to come. */
  function cancel(): void {
    latest.cancel()
    context.cancel()
    choice.cancel()
    sending.value = false
    forgetOutcome()
  }
  onScopeDispose(cancel)

  return { choice, context, sending, opened, errorKey, mayChoose, ready, unavailable, select, preview, send, cancel }
}
