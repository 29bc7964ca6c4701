/*
 * Answers a person's profile and changes either the name or the password, never both in one
 * request. The `action` in the body picks the branch, and both branches end in `profileOf`, so a
 * change answers with the same shape as a read. Names go to the workspace, while passwords go to
 * the accounts, which also sign other devices out.
 */
import { z } from 'zod'
import { AccountErrorCode, type AccountProfile } from '@/contract/sync/accountProfile'
import { AccountProfileSchema } from '@/contract/sync/accountProfileSchema'
import { type Endpoint, read, write } from '../http/endpoint'
import { Refusal } from '../http/refusal'
import type { Workspace } from '../storage/workspace'

const ChangeSchema = z.discriminatedUnion('action', [
  z.object({ action: z.literal('name'), firstName: z.string().trim(), lastName: z.string().trim() }),
  z.object({ action: z.literal('password'), password: z.string(), passwordCheck: z.string() }),
])

/**
 * Names arrive trimmed by `ChangeSchema`, so one of three spaces has length 0 here and is refused.
 */
const isName = (name: string) => name.length >= 1 && name.length <= 255
const isPassword = (password: string) => /^[\x20-\x7e]{8,200}$/.test(password)

function profileOf(workspace: Workspace): AccountProfile {
  const { firstName, lastName, email } = workspace.person()
  return { firstName, lastName, displayName: `${firstName} ${lastName}`, email }
}

export const accountProfile: Endpoint = {
  file: 'account-profile.php',
  get: read({ answer: AccountProfileSchema, run: profileOf }),
  post: write({
    request: ChangeSchema,
    answer: AccountProfileSchema,
    domains: [],
    run: (workspace, change, service, _alsoChanges, device) => {
      if (change.action === 'name') {
        const { firstName, lastName } = change
        if (!isName(firstName) || !isName(lastName)) {
          throw new Refusal(422, 'Enter a first and a last name.', AccountErrorCode.InvalidName)
        }
        workspace.savePerson({ firstName, lastName })
      } else {
        // Compared first: two different passwords of three characters are told apart as a
        // mismatch, not as unusable.
        if (change.password !== change.passwordCheck) {
          throw new Refusal(422, 'The passwords do not match.', AccountErrorCode.PasswordMismatch)
        }
        if (!isPassword(change.password)) {
          throw new Refusal(422, 'This password cannot be used.', AccountErrorCode.InvalidPassword)
        }
        service.accounts.changePassword(device, change.password)
      }
      // Read after the change, so the answer shows what the workspace now holds.
      return profileOf(workspace)
    },
  }),
}
