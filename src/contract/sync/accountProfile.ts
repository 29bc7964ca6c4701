import { z } from 'zod'

export const AccountProfileSchema = z.object({
  firstName: z.string(),
  lastName: z.string(),
  displayName: z.string(),
  email: z.string().nullable(),
})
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

const refusal = z.object({ code: z.enum(AccountErrorCode) })

/** A change of the account that the server refused for a reason the person can mend. */
export class AccountError extends Error {
  override readonly name = 'AccountError'
  readonly refused = true

  constructor(readonly code: AccountErrorCode) {
    super(code)
  }

  static fromResponse(body: unknown): AccountError | null {
    const parsed = refusal.safeParse(body)
    return parsed.success ? new AccountError(parsed.data.code) : null
  }
}
