import { storedText } from '@/foundation/storage/storedValue'

/** Whether this device shows what a notification is about; the person who chose it is gone when the session ends. */
export const notificationDetailsKey = 'corvane-notification-details'

const stored = storedText(notificationDetailsKey)

export const readDeviceShowsDetails = (): boolean => stored.read() === 'true'
export const saveDeviceShowsDetails = (show: boolean): void => void stored.write(String(show))
export const forgetDeviceShowsDetails = (): void => void stored.remove()
