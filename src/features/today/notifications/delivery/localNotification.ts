/*
 * Turns a delivery intent into a notification for the phone, and a tap on that notification back
 * into what the person chose. The two directions meet in `extra`: the first writes the ids there,
 * the second reads them field by field and checks each. The choice to show details affects only
 * title and body, since `extra` holds ids and no content. The plan item, the actions and the kind
 * decide on the buttons, and the kind alone decides on the channel.
 */
import {
  NotificationAction,
  type NotificationDestinationKind,
  NotificationKind,
} from '@/contract/sync/notificationVocabulary'
import type { LocalNotificationSchema } from '@capacitor/local-notifications'
import type { DeliveryIntent } from '@/contract/sync/notifications'
import {
  checkInChannelId,
  discussActionId,
  discussActionType,
  factsChannelId,
  guidedActionType,
  planStepActionType,
  remindersChannelId,
} from './notificationIdentifiers'
import { notificationIdHash } from './notificationIdHash'
import { redactedNotificationCopy } from './redactedNotificationCopy'

/** Comes back with the tap on a notification. */
interface NotificationPayload {
  notificationId: string
  planItemId: string | null
  destinationKind: NotificationDestinationKind
  destinationId: string | null
  /**
   * Lets the gateway tell from a pending notification whether it offers a start, without the
   * intent at hand.
   */
  canStart: boolean
}

/** What the person did with a notification. */
export interface NotificationTap {
  /**
   * 'open' also covers a tap on the notification itself and any action id not known here.
   */
  readonly action: 'start' | 'complete' | 'discuss' | 'open'
  readonly notificationId: string
  readonly planItemId: string | null
  readonly destination: { readonly kind: string; readonly id: string | null }
}

/**
 * These kinds get a discuss button even without a plan item; others without one get no buttons.
 */
const discussedKinds: readonly NotificationKind[] = [
  NotificationKind.Fact,
  NotificationKind.CheckIn,
  NotificationKind.GoalReviewDue,
  NotificationKind.WeekReview,
]

/**
 * The plan item is looked at first, then 'start' before 'complete': an intent with both gets the
 * guided buttons, whose set has no 'complete'.
 */
function actionTypeOf({ planItemId, actions, kind }: DeliveryIntent): string | undefined {
  if (planItemId !== null) {
    if (actions.includes(NotificationAction.Start)) return guidedActionType
    return actions.includes(NotificationAction.Complete) ? planStepActionType : discussActionType
  }
  return discussedKinds.includes(kind) ? discussActionType : undefined
}

function channelOf(kind: NotificationKind): string {
  if (kind === NotificationKind.Fact) return factsChannelId
  return kind === NotificationKind.CheckIn ? checkInChannelId : remindersChannelId
}

export function localNotificationFromIntent(
  intent: DeliveryIntent,
  { showDetails }: { showDetails: boolean },
): LocalNotificationSchema {
  const { id, kind, planItemId, actions, destination } = intent
  // The redacted copy is made from the kind and the fact's topic alone; the intent's own title and
  // body are not read for it.
  const { title, body } = showDetails ? intent : redactedNotificationCopy(kind, intent.fact?.topic)
  const actionTypeId = actionTypeOf(intent)
  const extra: NotificationPayload = {
    notificationId: id,
    planItemId,
    destinationKind: destination.kind,
    destinationId: destination.id,
    canStart: actions.includes(NotificationAction.Start),
  }
  // The id must come from the intent id alone, because cancelling works it out again by the same
  // hash. The action type is left out entirely when there is none. `allowWhileIdle` lets the
  // reminder fire while Android is dozing.
  return {
    id: notificationIdHash(id),
    title,
    body,
    schedule: { at: new Date(intent.scheduledFor), allowWhileIdle: true },
    ...(actionTypeId && { actionTypeId }),
    channelId: channelOf(kind),
    extra,
  }
}

/** Reads a field of what the phone hands back, which need not be what the app once gave it. */
export function payloadField(notification: Pick<LocalNotificationSchema, 'extra'>, field: string): unknown {
  const extra: unknown = notification.extra
  // `typeof null` is 'object' too, and `Reflect.get` throws on anything but an object, so both
  // checks are needed.
  return typeof extra === 'object' && extra !== null ? Reflect.get(extra, field) : undefined
}

/** Null for a notification that belongs to no reminder. */
export function notificationActionFromLocal({
  actionId,
  notification,
}: {
  actionId: string
  notification: Pick<LocalNotificationSchema, 'extra'>
}): NotificationTap | null {
  // Turns a missing field or one of another type into null, so no unchecked value reaches the tap.
  const textOf = (field: string) => {
    const value = payloadField(notification, field)
    return typeof value === 'string' ? value : null
  }
  const notificationId = textOf('notificationId')
  const kind = textOf('destinationKind')
  // Without either of these the tap could not be matched to a reminder or lead anywhere; empty
  // text counts as missing.
  if (!notificationId || !kind) return null
  return {
    action: actionId === 'start' || actionId === 'complete' || actionId === discussActionId ? actionId : 'open',
    notificationId,
    planItemId: textOf('planItemId'),
    destination: { kind, id: textOf('destinationId') },
  }
}
