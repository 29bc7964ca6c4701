import type { CompanionStoreDependencies } from '@/app/store/companionStore'

const nothing = async () => undefined
const noPhone = () => Promise.reject(new Error('no phone'))

/** For tests of the store: a phone that shows no notifications and has no health data. */
export const phoneStandIns = {
  notifications: {
    permissionState: async () => 'denied',
    requestPermission: async () => 'denied',
    prepare: nothing,
    pending: async () => [],
    schedule: nothing,
    cancel: nothing,
    listenForActions: () => () => undefined,
  },
  health: { getStatus: noPhone, requestPermissions: noPhone, readRecent: noPhone, openSettings: noPhone },
} as const satisfies Partial<CompanionStoreDependencies>
