import { onMounted, onUpdated, type Ref } from 'vue'

export const longestWordOf = (title: string): number =>
  Math.max(1, ...title.split(/[\s\u00ad-]/).map(({ length }) => length))

/**
 * Tells a title's style, as `--letters`, how long its longest word is, so that it can shrink before it would have to
 * split the word: not every browser can hyphenate. Counting needs no layout, unlike measuring.
 */
export function useLongestWord(title: Readonly<Ref<HTMLElement | null | undefined>>): void {
  function count(): void {
    title.value?.style.setProperty('--letters', String(longestWordOf(title.value.textContent)))
  }
  onMounted(count)
  onUpdated(count)
}
