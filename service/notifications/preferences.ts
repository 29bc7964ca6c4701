/*
 * Keeps the notification preferences of a workspace as one setting and checks their clock times
 * before saving.
 */
import type { NotificationPreferences } from '@/contract/sync/notifications'
import { Refusal } from '../http/refusal'
import { kind, type Workspace } from '../storage/workspace'

const preferencesKind = kind<NotificationPreferences>('notification_preferences')

const defaultPreferences: NotificationPreferences = {
  enabled: true,
  food: true,
  movement: true,
  care: true,
  quietHoursStart: '22:00',
  quietHoursEnd: '07:00',
  weekReviewWeekday: 1,
  weekReviewTime: '08:00',
  checkIn: true,
}

export function notificationPreferences(workspace: Workspace): NotificationPreferences {
  // The defaults stand in only while nothing is saved; they are not merged into saved preferences.
  return workspace.setting(preferencesKind) ?? defaultPreferences
}

/**
 * Two digits are required, since `quietHours` compares times as strings; 7:30 and 24:00 fail.
 */
const clockTime = /^([01]\d|2[0-3]):[0-5]\d$/

export function saveNotificationPreferences(workspace: Workspace, preferences: NotificationPreferences): void {
  const { quietHoursStart, quietHoursEnd, weekReviewTime } = preferences
  // Stops at the first wrong time, so nothing is saved.
  const wrong = [quietHoursStart, quietHoursEnd, weekReviewTime].find((time) => !clockTime.test(time))
  if (wrong !== undefined) throw new Refusal(422, `There is no time ${wrong}: choose one from 00:00 to 23:59.`)
  workspace.saveSetting(preferencesKind, preferences)
}
