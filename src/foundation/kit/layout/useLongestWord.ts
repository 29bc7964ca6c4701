import { onMounted, onUpdated, type Ref } from 'vue'

/**
 * Tells a title's style, as `--letters`, how long its longest word is, so that it can shrink before it would have to
 * split the word: not every browser can hyphenate. Counting needs no layout, unlike measuring.
 */
export function useLongestWord(title: Readonly<Ref<HTMLElement | null | undefined>>): void {
  function count(): void {
    const words = title.value?.textContent?.split(/[\s-]/) ?? []
    title.value?.style.setProperty('--letters', String(Math.max(1, ...words.map(({ length }) => length))))
  }
  onMounted(count)
  onUpdated(count)
}
