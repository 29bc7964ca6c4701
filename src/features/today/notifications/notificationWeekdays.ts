import type { MessageKey } from '@/messages/messageKey'

/** The days that the week review can come on, as the preferences number them. */
export const notificationWeekdays: readonly { readonly value: number; readonly key: MessageKey }[] = Object.freeze(
  (['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'] as const).map((day, index) => ({
    value: index + 1,
    key: `notificationCenter.weekdays.${day}` as const,
  })),
)
