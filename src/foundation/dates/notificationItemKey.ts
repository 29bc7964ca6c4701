export const notificationItemKey = {
  /** A week review belongs to the Monday after the reviewed week. */
  week: (weekStartDayKey: string): string => `week:${weekStartDayKey}`,
} as const
