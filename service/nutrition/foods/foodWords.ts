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

/** Many write e for ä. */
const soundsAlike = (letter = '', other = ''): boolean => /ae|ea/.test(letter + other)
/** Of two words that are as near, the one with the same letters or the same sound is meant. */
const likelySlip = 0.95

/** How many letters must be added, left out, swapped or changed, which may count more, until both words are the same. */
function slips(word: string, other: string, changed: number): number {
  let beforeLast: number[] = []
  let last = Array.from({ length: other.length + 1 }, (_, index) => index)
  for (let row = 1; row <= word.length; row++) {
    const current = [row]
    for (let column = 1; column <= other.length; column++) {
      const [letter, otherLetter] = [word[row - 1], other[column - 1]]
      const isSwapped = letter === other[column - 2] && word[row - 2] === otherLetter
      const change = letter === otherLetter ? 0 : soundsAlike(letter, otherLetter) ? likelySlip : changed
      current[column] = Math.min(
        (last[column - 1] ?? 0) + change,
        (last[column] ?? 0) + 1,
        (current[column - 1] ?? 0) + 1,
        isSwapped ? (beforeLast[column - 2] ?? 0) + likelySlip : Infinity,
      )
    }
    beforeLast = last
    last = current
  }
  return last[other.length] ?? 0
}

const undoubled = (word: string): string => word.replaceAll(/(.)\1/gu, '$1')

/**
 * The word that a misspelt one must mean, if there is only one; `known` leads there from each of its forms. Letters may be
 * doubled or not, and one more may be wrong, but not the first: with two, margarine is a mandarin. In a short word it may
 * be missing, too many or swapped, but no other one: coke is near to cake.
 */
export function nearestWord(word: string, known: ReadonlyMap<string, string>): string | undefined {
  const written = undoubled(word)
  const changed = written.length < 6 ? 2 : 1
  let nearest = new Set<string>()
  let fewest = word.length < 4 ? 0.5 : 1.5
  for (const [form, meant] of known) {
    if (form[0] !== word[0] || Math.abs(form.length - word.length) > 2) continue
    // Of two words that are as near, the one with the same doubled letters is meant.
    const exact = slips(word, form, changed)
    const distance = Math.min(exact, slips(written, undoubled(form), changed)) + exact / 10
    if (distance > fewest) continue
    if (distance < fewest) nearest = new Set()
    nearest.add(meant)
    fewest = distance
  }
  return nearest.size === 1 ? [...nearest][0] : undefined
}

/** Foods that no table has, though their names are near to one that it has: no slip, and no part of another word. */
const missingFoods = {
  en: 'ale, bass, boar, cannelloni, chai, chop, crepe, curd, groats, ling, macaron, macaroon, pate, roe, sage, tonic, whiting',
  de: 'Brasse, Chai, Gebäck, Hefe, Korn, Mate, Mett, Rosé, Strudel, Teff',
}

export const isMissingFood = (words: readonly string[], language: ContentLanguage): boolean =>
  wordsOf(missingFoods[language]).some((word) => singular(word, language) === singular(words.join(''), language))
