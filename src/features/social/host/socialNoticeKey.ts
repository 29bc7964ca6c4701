/*
 * Chooses the confirmation for a command that has succeeded, mostly from its op and action.
 * Sharing is the exception, where the receipt decides. An empty string means that nothing is said,
 * as for reactions and comments.
 */
import type { SocialMutationResult } from '@/contract/social/socialCommand'
import type { MessageKey } from '@/messages/messageKey'
import type { SocialCommandDraft } from './socialCommandDraft'

/**
 * 'follow' is missing because its text depends on more than the action; it is handled before this
 * lookup, as is 'create' for invitations.
 */
const connectionKeys = {
  unfollow: 'social.followStopped',
  leave: 'social.accessLeft',
  block: 'social.personBlocked',
  unblock: 'social.personUnblocked',
} as const
const invitationKeys = {
  claim: 'social.requestSent',
  accept: 'social.invitationAccepted',
  approve: 'social.requestApproved',
  decline: 'social.invitationDeclined',
  revoke: 'social.invitationRevoked',
} as const

/** What to say once a command has succeeded; empty where the screen shows it anyway. */
export function socialNoticeKey(command: SocialCommandDraft, receipt: SocialMutationResult): MessageKey | '' {
  switch (command.op) {
    case 'profile':
      return command.enabled ? 'social.profileSaved' : 'social.profileDeactivated'
    case 'sharing':
      // An invitation in the receipt means that the sharing still has to be accepted.
      return receipt.invitation ? 'social.sharingAwaitingAcceptance' : 'social.sharingSaved'
    case 'recording_visibility':
    case 'route_sharing':
      return 'social.sharingSaved'
    case 'delete_comment':
      return 'social.commentDeleted'
    case 'report_comment':
      return 'social.commentReported'
    case 'publish_routine':
      return 'social.routinePublished'
    case 'withdraw_routine':
      return 'social.routineWithdrawn'
    case 'import_routine':
      return 'social.routineImported'
    case 'connection':
      if (command.action !== 'follow') return connectionKeys[command.action]
      // A revision of 3 means a changed selection; 0 or none counts as a new follow.
      return command.expectedSelectionRevision ? 'social.followSelectionSaved' : 'social.followStarted'
    case 'invitation':
      if (command.action !== 'create') return invitationKeys[command.action]
      // Without a recipient's handle the invitation is a link to pass on.
      return command.recipientHandle ? 'social.invitationSent' : 'social.linkReady'
    case 'react':
    case 'comment':
    case 'edit_comment':
    case 'react_comment':
      return ''
  }
}
