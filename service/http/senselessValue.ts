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
  // No recursion: JSON can be nested more deeply than calls can.
  for (const open = [value]; open.length > 0;) {
    const part = open.pop()
    if (typeof part === 'string' && /\p{Surrogate}/u.test(part)) return halfCharacter
    if (typeof part === 'number' && part !== 0 && Math.abs(part) < smallestNumber) return nearlyNothing
    if (typeof part !== 'object' || part === null) continue
    if (!Array.isArray(part)) for (const name of Object.keys(part)) open.push(name)
    for (const inner of Object.values(part)) open.push(inner)
  }
  return undefined
}
