/** The reminder prompts put away in this page's life; it holds where nothing can be stored. */
export const dismissedNotificationSetupKeys = new Set<string>()
