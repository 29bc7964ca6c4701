import type { ContentLanguage } from '@/contract/exercises/contentLanguage'

/** Without accents and capitals, and the same for every way to write ä, ö, ü and yoghurt. */
export const folded = (text: string): string =>
  text
    .normalize('NFD')
    .replaceAll(/\p{M}/gu, '')
    .toLowerCase()
    .replaceAll('ß', 'ss')
    .replaceAll(/([aou])e/g, '$1')
    .replaceAll(/[jy]ogh?/g, 'yog')

export const wordsOf = (text: string): string[] => folded(text).match(/[\p{L}\p{N}]+/gu) ?? []

/** Roughly: it only has to be the same for one tomato and for several. */
export const singular = (word: string, language: ContentLanguage): string =>
  language === 'de'
    ? word.replace(/(?<=..)(?:e[nr]?|(?<=[lr])n|(?<=.{4})(?<![ae]i|s)s)$/, '')
    : word.replace(/ies?$/, 'y').replace(/(?<=ch|sh|x|ss)es$|(?<=..[^s])s$/, '')

/** How many letters must be changed, added, left out or swapped until the word is how the other one begins. */
function slips(word: string, other: string): number {
  let beforeLast: number[] = []
  let last = Array.from({ length: other.length + 1 }, (_, index) => index)
  for (let row = 1; row <= word.length; row++) {
    const current = [row]
    for (let column = 1; column <= other.length; column++) {
      const isSame = word[row - 1] === other[column - 1]
      const isSwapped = word[row - 1] === other[column - 2] && word[row - 2] === other[column - 1]
      current[column] = Math.min(
        (last[column - 1] ?? 0) + (isSame ? 0 : 1),
        (last[column] ?? 0) + 1,
        (current[column - 1] ?? 0) + 1,
        isSwapped ? (beforeLast[column - 2] ?? 0) + 1 : Infinity,
      )
    }
    beforeLast = last
    last = current
  }
  return Math.min(...last)
}

const undoubled = (word: string): string => word.replaceAll(/(.)\1/gu, '$1')

/**
 * The known word that a misspelt one most likely means. Letters may be doubled or not, and one more may be wrong, but not
 * the first: with two, margarine is a mandarin. A short word may only have letters doubled or not, as coke is near to cake.
 */
export function nearestWord(word: string, known: Iterable<string>): string | undefined {
  const written = undoubled(word)
  if (word.length < 6) return [...known].find((candidate) => undoubled(candidate) === written)
  let nearest: string | undefined
  let fewest = written.length < 6 ? 1 : 2
  for (const candidate of known) {
    if (candidate[0] !== word[0]) continue
    // Of two words that begin alike, the one of about the same length is meant.
    const distance = slips(written, undoubled(candidate)) + Math.abs(candidate.length - word.length) / 100
    if (distance < fewest) [nearest, fewest] = [candidate, distance]
  }
  return nearest
}
