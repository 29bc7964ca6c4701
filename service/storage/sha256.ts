import { createHash } from 'node:crypto'

/** In hexadecimal digits. For tokens and fingerprints; a password needs a slow hash. */
export const sha256 = (text: string): string => createHash('sha256').update(text).digest('hex')
