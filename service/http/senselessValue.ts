import type { ContentLanguage } from '@/contract/exercises/contentLanguage'

type Words = Record<ContentLanguage, string>

const halfCharacter: Words = {
  en: 'A text holds half a character, such as a cut emoji. Delete it and try again.',
  de: 'Ein Text enthält ein halbes Zeichen, etwa ein zerschnittenes Emoji. Lösche es und versuche es noch einmal.',
}
const nearlyNothing: Words = {
  en: 'A number is too close to zero to mean anything. Enter 0 or a larger one.',
  de: 'Eine Zahl liegt zu nah bei null, um etwas zu bedeuten. Gib 0 oder eine größere ein.',
}

/** Far below what rounding leaves of a measured figure; what is divided by less may become infinite. */
const smallestNumber = 1e-100

/**
 * What JSON can say and no person can mean. The forms of the contract can't refuse it, since they also read what was
 * stored before. Returns what to tell the person.
 */
export function senselessValue(value: unknown): Words | undefined {
  if (typeof value === 'string') return /\p{Surrogate}/u.test(value) ? halfCharacter : undefined
  if (typeof value === 'number') return value !== 0 && Math.abs(value) < smallestNumber ? nearlyNothing : undefined
  if (typeof value !== 'object' || value === null) return undefined
  for (const part of Array.isArray(value) ? value : Object.entries(value).flat()) {
    const words = senselessValue(part)
    if (words) return words
  }
  return undefined
}
