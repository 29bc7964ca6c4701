import { randomUUID } from 'node:crypto'
import type { z } from 'zod'
import { emptyShareScope } from '@/contract/social/shareScope'
import type { SocialProfile } from '@/contract/social/social'
import type { SocialMutationResultSchema, SocialProfileCommand } from '@/contract/social/socialCommand'
import type { SocialReadResponseSchema } from '@/contract/social/socialReads'
import { Refusal } from '../http/refusal'
import { kind, type Workspace } from '../storage/workspace'

type StoredProfile = Omit<SocialProfile, 'url' | 'avatarUrl'>
const profileKind = kind<StoredProfile>('social_profile')

const shown = (profile: StoredProfile): SocialProfile => ({
  ...profile,
  url: `/social.php?profile=${profile.handle}`,
  avatarUrl: null,
})

export function socialSettings(workspace: Workspace): z.input<typeof SocialReadResponseSchema> {
  const profile = workspace.setting(profileKind)
  return {
    kind: 'settings',
    profile: profile ? shown(profile) : null,
    revision: profile?.revision ?? 0,
    publicScope: emptyShareScope(),
    privateShares: [],
    invitations: [],
    blockedProfiles: [],
    shareRoutes: false,
    nextCursor: null,
  }
}

function isTaken({ database, account }: Workspace, handle: string): boolean {
  const sql = `SELECT account FROM setting WHERE name = ? AND account <> ? AND json_extract(body, '$.handle') = ?`
  return database.get(sql, profileKind.name, account, handle) !== undefined
}

/** A handle is chosen once: links to the person carry it. */
export function saveSocialProfile(
  workspace: Workspace,
  command: SocialProfileCommand,
): z.input<typeof SocialMutationResultSchema> {
  const held = workspace.setting(profileKind)
  if ((held?.revision ?? 0) !== command.expectedRevision) {
    throw new Refusal(409, 'Sharing settings changed. Reload before saving.')
  }
  const handle = held?.handle ?? command.handle.toLowerCase()
  if (isTaken(workspace, handle)) throw new Refusal(409, 'This handle is already taken.')
  const profile: StoredProfile = {
    profileRef: held?.profileRef ?? randomUUID(),
    handle,
    displayName: command.displayName,
    description: command.description ?? null,
    enabled: command.enabled,
    revision: command.expectedRevision + 1,
  }
  workspace.saveSetting(profileKind, profile)
  return {
    kind: 'receipt',
    operation: command.op,
    status: 'saved',
    replayed: false,
    profile: shown(profile),
    revision: profile.revision,
  }
}
