/*
 * Turns a tapped notification into a destination for the app's navigation. The kind picks the
 * case: some give a destination of their own kind, others work out a route and open it as a
 * workspace page. Null means that there is nowhere to go, because a needed route or id is missing
 * or the kind is not known here.
 */
import {
  exerciseDetailPath,
  movementSessionPath,
  NotificationDestinationKind,
  socialSessionPath,
} from '@/contract/sync/notificationVocabulary'
import { paths } from '@/contract/sync/paths'
import type { NavigationDestination } from '@/core/navigation/navigationDestination'
import { socialLocationPath } from '@/features/social/routes'
import type { NotificationTap } from './delivery/localNotification'

/** Where a notification leads; nowhere when it names nothing that can be opened. */
export function notificationNavigation({
  notificationId,
  planItemId,
  destination: { kind, id },
}: Omit<NotificationTap, 'action'>): NavigationDestination | null {
  // A missing route gives null here, so the cases below can hand over an id without checking it
  // first.
  const page = (route: string | null): NavigationDestination | null => (route ? { kind: 'workspace', route } : null)
  switch (kind) {
    case NotificationDestinationKind.Route:
      return page(id)
    case NotificationDestinationKind.PlanItem:
      // The destination's own id wins over the notification's plan item. With neither, a
      // destination is still returned, not null.
      return { kind: 'plan-item', planItemId: id ?? planItemId ?? '' }
    case NotificationDestinationKind.Plan:
      return { kind: 'plan', planId: id ?? '' }
    case NotificationDestinationKind.Goal:
      return { kind: 'goal', goalId: id ?? '' }
    case NotificationDestinationKind.WeekReview:
      return { kind: 'week-review' }
    case NotificationDestinationKind.PlanDay:
      return { kind: 'plan-day', day: id ?? '' }
    case NotificationDestinationKind.Assistant:
      return { kind: 'notifications', notificationId, discuss: true }
    case NotificationDestinationKind.SocialInvitation:
      return id ? { kind: 'social-invitation', invitationRef: id } : null
    case NotificationDestinationKind.EnduranceActivity:
      // Without an id, the && hands the missing value straight to page, and no path is built from
      // it.
      return page(id && exerciseDetailPath(id))
    case NotificationDestinationKind.TrainingRecord:
      return page(id && movementSessionPath(id))
    case NotificationDestinationKind.SocialSession:
      return page(id && socialSessionPath(id))
    case NotificationDestinationKind.Cycle:
      return page(paths.cycle)
    case NotificationDestinationKind.SocialFollowers:
      return page(socialLocationPath({ view: 'followers' }))
    default:
      // The phone may hold notifications of a newer version.
      return null
  }
}
