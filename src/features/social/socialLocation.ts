import type { ScopeMode } from '@/contract/social/social'

/** What the social area shows. */
export type SocialLocation =
  | { view: 'feed' | 'following' | 'followers' | 'invitations' }
  | { view: 'session'; profileRef: string; occurrenceRef: string }
  | { view: 'routines'; routineId?: number; publisherHandle?: string }
  | { view: 'routine'; publicationRef: string }
  | { view: 'profile'; handle: string; domain?: string; scopeMode?: Extract<ScopeMode, 'available'> }
  | { view: 'sharing'; recipientHandle?: string }
  | { view: 'invitation'; invitationRef: string; token?: string }
