/*
 * Picks the message for a caught error by looking up its text in a fixed table. SocialSession
 * stores the result as its errorKey, and for a read that ended in not_found it replaces the
 * general key with a more exact one. Several sentences may lead to the same key.
 */
import type { MessageKey } from '@/messages/messageKey'

/** The server's words for what went wrong, and the app's own. */
const socialErrorMessageKeys: ReadonlyMap<string, MessageKey> = new Map([
  ["This recording's audience changed. Reload before saving.", 'recordingVisibility.conflict'],
  ['Create or enable your social profile before making a recording public.', 'recordingVisibility.profileRequired'],
  ['This handle is already taken.', 'social.errors.handleTaken'],
  ['Choose a handle of 3–30 letters, numbers or underscores, starting with a letter.', 'social.errors.handleInvalid'],
  ['Sharing settings changed. Reload before saving.', 'social.errors.scopeChanged'],
  ['Following preferences changed. Reload before saving.', 'social.errors.followingChanged'],
  ['This handle or relationship changed while saving. Reload and try again.', 'social.errors.scopeChanged'],
  ['Select at least one group or exercise for shared activity.', 'social.errors.chooseGroup'],
  ['Choose at least one shared component for this invitation.', 'social.errors.chooseComponent'],
  ['Choose what this invitation shares.', 'social.errors.chooseComponent'],
  ['A selected activity group is unavailable.', 'social.errors.selectionUnavailable'],
  ['A selected exercise is unavailable.', 'social.errors.selectionUnavailable'],
  ['This invitation has expired or has already been answered.', 'social.errors.invitationChanged'],
])

/**
 * The whole text must match: 'This handle is already taken.' gives 'social.errors.handleTaken',
 * but without the full stop it gives 'social.error'. A thrown value that isn't an Error gets the
 * general key too.
 */
export const socialErrorKey = (error: unknown): MessageKey =>
  (error instanceof Error && socialErrorMessageKeys.get(error.message)) || 'social.error'
