/*
 * Turns any caught value into the key of the message to show, with one general key for whatever is
 * not an `AccountError`.
 */
import { AccountError, type AccountErrorCode } from '@/contract/sync/accountProfile'
import type { MessageKey } from '@/messages/messageKey'

const keys: Readonly<Record<AccountErrorCode, MessageKey>> = {
  invalid_name: 'account.invalidName',
  invalid_password: 'account.invalidPassword',
  password_mismatch: 'account.passwordMismatch',
}

export const accountErrorKey = (error: unknown): MessageKey =>
  error instanceof AccountError ? keys[error.code] : 'account.failed'
