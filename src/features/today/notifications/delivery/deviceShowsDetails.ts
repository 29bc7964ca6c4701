/** Whether this device shows what a notification is about; the person who chose it is gone when the session ends. */
export const notificationDetailsKey = 'corvane-notification-details'

export function readDeviceShowsDetails(): boolean {
  try {
    return localStorage.getItem(notificationDetailsKey) === 'true'
  } catch {
    return false
  }
}

export function saveDeviceShowsDetails(show: boolean): void {
  try {
    localStorage.setItem(notificationDetailsKey, String(show))
  } catch {
    // The choice then holds until the page is closed.
  }
}

export function forgetDeviceShowsDetails(): void {
  try {
    localStorage.removeItem(notificationDetailsKey)
  } catch {
    // What cannot be written was not kept either.
  }
}
