/*
 * Joins a meal capture, its photo and the assistant handoff into one reactive object. Whether
 * sending is possible, which notices apply and which error counts are derived from those three.
 * `prepare` loads the assistants and the context; `preview` and `send` then both build their text
 * with `compose`. Once a handoff is opened, a watcher keeps it marked so only while that text
 * stays the same.
 */
import { computed, reactive, watch } from 'vue'
import type { AssistantContext } from '@/contract/assistant/context'
import { handoffPrompt } from '@/contract/assistant/handoff'
import { usesProjectPlaceholder } from '@/contract/assistant/providers'
import { subjectName } from '@/core/assistant/subjectName'
import { assistantDiscussionPrompt } from '@/core/assistant/subjectPrompts'
import { assistantSubjectReference } from '@/core/assistant/subjectReference'
import { useAssistantHandoff } from '@/core/assistant/useAssistantHandoff'
import type { AssistantHandoffPort } from '@/core/native/assistantHandoff'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import type { MealCaptureDraft } from './mealCaptureDraft'
import { useMealPhoto } from './useMealPhoto'

interface HandoffSubject {
  readonly text: TextFunction
  readonly preferenceScope?: string
  /** A recorded meal to talk over, in place of a new one. */
  readonly recordId?: number | string
}

const newMeal = { kind: 'meal_recording' } as const

/** Gives a captured meal to the person's assistant. `addition` says what the capture itself doesn't know. */
export function useMealHandoff(
  capture: MealCaptureDraft,
  about: HandoffSubject,
  port: () => AssistantHandoffPort,
  addition: () => string | undefined,
) {
  const photo = useMealPhoto(capture, port)
  const handoff = useAssistantHandoff(() => about.preferenceScope, port)
  const { choice, context, opened, errorKey, unavailable } = handoff

  // Null stands for a new meal. Only undefined counts as no record, so an id of 0 still means a
  // recorded meal.
  const discussed = computed(() =>
    about.recordId === undefined ? null : ({ kind: 'record', recordType: 'meal', recordId: about.recordId } as const),
  )
  const isSettled = computed(() => !capture.hasSelection && !photo.busy)
  // A new meal needs content of its own, whereas a recorded one can be talked over with nothing
  // captured.
  const canSend = computed(
    () =>
      handoff.ready.value &&
      isSettled.value &&
      Boolean(choice.availability.route) &&
      (discussed.value !== null || capture.hasContent),
  )

  // A notice that doesn't apply leaves a falsy value, which the filter drops. The rest keep this
  // order.
  const notices = computed(() => {
    const { text } = about
    return [
      photo.busy && text('common.loading'),
      capture.hasSelection && text('mealAssistant.finishProduct'),
      capture.photo && choice.assistant.projectUrl && text('mealAssistant.photoHandoff'),
      context.loading && text('assistantDiscussion.preparing'),
      context.failed && text('assistantDiscussion.contextUnavailable'),
      unavailable.value.get(choice.assistant.id),
      opened.value &&
        text(capture.photo && !opened.value.photoShared ? 'mealAssistant.attachManually' : 'mealAssistant.opened'),
    ].filter((notice): notice is string => Boolean(notice))
  })
  const error = computed(() => (photo.failed ? 'mealAssistant.photoFailed' : errorKey.value))
  // Matters only when there is a photo: after an opening or an error, or beforehand if the
  // assistant has a project address or a template without '{prompt}'.
  const mayNeedPhotoByHand = computed(() => {
    const { assistant } = choice
    const isOwnLink =
      assistant.projectUrl || usesProjectPlaceholder(assistant) || !assistant.template.includes('{prompt}')
    return Boolean(capture.photo && (opened.value || error.value || isOwnLink))
  })

  // For a recorded meal the evidence goes into the discussion prompt, for a new one into the
  // handoff prompt at the end. Empty parts are dropped before joining, so they leave no blank
  // paragraphs.
  function compose(evidence: AssistantContext | null): string {
    const subject = discussed.value
    return [
      capture.prompt(about.text, subject ? assistantDiscussionPrompt(subject, '', evidence) : undefined),
      addition(),
      !subject && handoffPrompt(evidence, newMeal),
    ]
      .filter(Boolean)
      .join('\n\n')
  }
  // Opening turns the source from null into a text; `sent` is still empty then, so nothing
  // happens. A later change, such as an edited note, gives a text that differs from `sent` and
  // clears `opened`.
  watch(
    () => opened.value && compose(context.data),
    (prompt, sent) => {
      if (sent && prompt !== sent) opened.value = null
    },
  )

  return reactive({
    photo,
    choice,
    context,
    sending: handoff.sending,
    opened,
    unavailable,
    mayChoose: handoff.mayChoose,
    isSettled,
    canSend,
    notices,
    error,
    mayNeedPhotoByHand,
    /** Of the recorded meal that is talked over. */
    subjectName: computed(() => discussed.value && subjectName(discussed.value, context.data, about.text)),
    preview: () => handoff.preview(compose, capture.photo),
    /** Fetches the person's assistants, and what the chosen one should know. */
    prepare(): void {
      // The reset comes before both loads, which then run side by side without being awaited.
      choice.reset()
      void choice.load()
      void context.load(discussed.value ? assistantSubjectReference(discussed.value) : newMeal, about.preferenceScope)
    },
    select(id: string): void {
      // `error` puts a photo failure first, so an old one would hide what the handoff reports
      // next.
      photo.failed = false
      handoff.select(id)
    },
    send(): void {
      photo.failed = false
      void handoff.send(compose, capture.photo)
    },
    cancel(): void {
      handoff.cancel()
      photo.cancel()
    },
  })
}
