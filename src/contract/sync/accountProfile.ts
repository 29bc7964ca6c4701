import type { z } from 'zod'
import type { AccountProfileSchema } from './accountProfileSchema'

export type AccountProfile = z.infer<typeof AccountProfileSchema>

/** What a change of the account changes: its `action`. */
export const AccountField = { Name: 'name', Password: 'password' } as const
export type AccountField = (typeof AccountField)[keyof typeof AccountField]

export const AccountErrorCode = {
  InvalidName: 'invalid_name',
  InvalidPassword: 'invalid_password',
  PasswordMismatch: 'password_mismatch',
} as const
export type AccountErrorCode = (typeof AccountErrorCode)[keyof typeof AccountErrorCode]

/** A change of the account that the server refused for a reason the person can mend. */
export class AccountError extends Error {
  override readonly name = 'AccountError'
  readonly refused = true

  constructor(readonly code: AccountErrorCode) {
    super(code)
  }

  static fromResponse(body: unknown): AccountError | null {
    const { code }: { code?: unknown } = Object(body)
    const known = Object.values(AccountErrorCode).find((each) => each === code)
    return known ? new AccountError(known) : null
  }
}
