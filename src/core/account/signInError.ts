/*
 * Sorts whatever goes wrong during a sign-in into a closed set of kinds, each with a message to
 * show. Code that knows the cause throws a `DeviceSignInError`; the catcher passes any error to
 * `signInErrorKind` and looks up the message by the result.
 */
import { isTransportFailure } from '@/core/diagnostics/failureDetails'
import type { MessageKey } from '@/messages/messageKey'

export const SignInErrorKind = {
  InvalidLink: 'invalid_link',
  Failed: 'failed',
  WrongCredentials: 'wrong_credentials',
  TooManyAttempts: 'too_many_attempts',
  Unreachable: 'unreachable',
  PendingChanges: 'pending_changes',
} as const
export type SignInErrorKind = (typeof SignInErrorKind)[keyof typeof SignInErrorKind]

/**
 * The `Record` type makes a new kind without a message a compile error.
 */
export const signInErrorKeys: Readonly<Record<SignInErrorKind, MessageKey>> = {
  invalid_link: 'mobile.signIn.errors.invalidLink',
  failed: 'mobile.signIn.errors.failed',
  wrong_credentials: 'mobile.signIn.errors.wrongCredentials',
  too_many_attempts: 'mobile.signIn.errors.tooManyAttempts',
  unreachable: 'mobile.signIn.errors.unreachable',
  pending_changes: 'mobile.signIn.errors.pendingChanges',
}

export class DeviceSignInError extends Error {
  override readonly name = 'DeviceSignInError'

  constructor(readonly kind: SignInErrorKind) {
    super(kind)
  }
}

/**
 * A kind given by the thrower wins. A `SyntaxError` from a damaged list, for example, ends as
 * `failed`.
 */
export function signInErrorKind(error: unknown): SignInErrorKind {
  if (error instanceof DeviceSignInError) return error.kind
  return isTransportFailure(error) ? SignInErrorKind.Unreachable : SignInErrorKind.Failed
}
