/*
 * An error that carries its kind, which also serves as message.
 */
import type { ExternalSignInErrorKind } from './externalAuthTransport'

export class ExternalSignInError extends Error {
  constructor(readonly kind: ExternalSignInErrorKind) {
    super(kind)
  }
}
