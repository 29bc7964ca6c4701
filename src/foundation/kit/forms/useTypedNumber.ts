import { computed, nextTick, ref, shallowRef, type ShallowRef } from 'vue'
import { contentLanguageOf } from '@/contract/exercises/contentLanguage'
import { decimalText } from '@/foundation/numbers/decimalText'
import { isGrouped, type NumberLimits, type NumberReading, readNumber } from '@/foundation/numbers/typedNumber'
import { selectingEntry } from './selectingEntry'

/** What stands in the field of a number, the number that it means, and how a tap or a key enters it. */
export function useTypedNumber(input: Readonly<ShallowRef<HTMLInputElement | null>>, limits: () => NumberLimits) {
  const language = () => contentLanguageOf(document.documentElement.lang)
  const shown = ref('')
  /** What the app filled in means what the app knows, however it is written. */
  const filled = shallowRef<{ shown: string; value: number | null }>({ shown: '', value: null })
  const reading = computed((): NumberReading =>
    shown.value === filled.value.shown ? filled.value : readNumber(shown.value, language(), limits()),
  )

  /** Text is for what is no number, such as "1/2". */
  function fill(value: number | string | null): void {
    const isText = typeof value === 'string'
    shown.value = isText ? value : decimalText(value, language())
    filled.value = { shown: shown.value, value: isText ? null : value }
  }

  /** For when the field is left: shows how the text was understood. */
  function tidy(): void {
    if (isGrouped(shown.value) && reading.value.value !== null) fill(reading.value.value)
  }

  /** Selects what the field holds, so that typing replaces it. */
  const select = () => nextTick(() => document.activeElement === input.value && input.value?.select())

  function focus(): void {
    input.value?.focus()
    void select()
  }

  return { shown, reading, language, fill, tidy, select, focus, entry: selectingEntry() }
}
