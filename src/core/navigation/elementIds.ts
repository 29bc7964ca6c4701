/** Ids that views give their items, so that a link to one of them can bring it into view. */
export const planItemElementId = (planItemId: string): string => `plan-item-${encodeURIComponent(planItemId)}`

/** Stands in the address after a hash, where a percent sign would be decoded. */
export const notificationElementId = (notificationId: string): string =>
  `notification-${encodeURIComponent(notificationId).replaceAll('%', '-')}`
