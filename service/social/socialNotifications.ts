import { randomUUID } from 'node:crypto'
import { NotificationAction } from '@/contract/sync/notificationVocabulary'
import type { DeliveryIntent, NotificationPreferences } from '@/contract/sync/notifications'
import { sendNotification } from '../notifications/deliveryIntents'
import { notificationPreferences } from '../notifications/preferences'
import { sha256 } from '../storage/sha256'
import type { Workspace } from '../storage/workspace'
import { clip } from '../wording/texts'

export interface SocialNotification extends Pick<DeliveryIntent, 'kind' | 'destination'> {
  body?: string
  /** The reference of a comment, in place of a body. */
  comment?: string
  /** Names what it is about, where taking that back and doing it again is no news. */
  once?: string
}

const switches: Partial<Record<DeliveryIntent['kind'], keyof NotificationPreferences>> = {
  social_reaction: 'reactions',
  social_comment_reaction: 'reactions',
  social_comment: 'comments',
  social_reply: 'commentReplies',
  social_follower: 'followers',
  social_activity: 'followedActivity',
}

/** Under the name of the person whom it comes from. */
export function notify(recipient: Workspace, sender: string, { once, ...notification }: SocialNotification): void {
  const preferences = notificationPreferences(recipient)
  if (!preferences.enabled || preferences[switches[notification.kind] ?? 'enabled'] === false) return
  sendNotification(recipient, {
    ...notification,
    id: `social-${once ? sha256(once) : randomUUID()}`,
    planItemId: null,
    scheduledFor: recipient.now.toISOString(),
    title: sender,
    body: clip(notification.body ?? '', 240),
    privacy: 'redacted_default',
    actions: [NotificationAction.Open],
  })
}
