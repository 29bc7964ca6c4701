import { computed, ref, shallowRef } from 'vue'
import { contentLanguageOf } from '@/contract/exercises/contentLanguage'
import { type CertainReading, decimalMarks, plainNumber } from '@/foundation/numbers/typedNumber'

/** What stands in the field of a number, and the plain text that it means to the readers of numbers. */
export function useTypedNumber(certain: () => CertainReading | undefined) {
  const language = () => contentLanguageOf(document.documentElement.lang)
  const shown = ref('')
  /** What the app filled in means what the app knows, however it is written. */
  const filled = shallowRef({ shown: '', plain: '' })
  const isFilled = computed(() => shown.value === filled.value.shown)
  const plain = computed(() => (isFilled.value ? filled.value.plain : plainNumber(shown.value, language(), certain())))

  function fill(text: string): void {
    const isInDoubt = text.endsWith('?')
    if (isInDoubt) shown.value = text.slice(0, -1)
    else {
      shown.value = /^-?\d*\.\d+$/.test(text) ? text.replace('.', decimalMarks[language()]) : text
      filled.value = { shown: shown.value, plain: text }
    }
  }

  /** For when the field is left: shows how the text was understood. */
  function tidy(): void {
    if (!isFilled.value && !plain.value.endsWith('?')) shown.value = plain.value
  }

  return { shown, plain, language, fill, tidy }
}
