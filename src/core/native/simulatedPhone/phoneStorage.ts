import { z } from 'zod'
import { storedValue } from '@/foundation/storage/storedValue'

/** What the phone keeps outside the page, kept here beside the page's own storage. */
const entry = (name: string) => storedValue(`simulated-phone:${name}`, z.unknown())

export const readFromPhone = (name: string): unknown => entry(name).read()

/** Fails as a plugin does, so that nothing is taken for saved that is not. */
export function writeToPhone(name: string, value: unknown): void {
  if (!entry(name).write(value)) throw new Error('The phone could not store this.')
}

export function removeFromPhone(name: string): void {
  if (!entry(name).remove()) throw new Error('The phone could not remove this.')
}
