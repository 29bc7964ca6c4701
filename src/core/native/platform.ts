/*
 * Asks Capacitor whether the app runs on Android, and whether natively.
 */
import { Capacitor } from '@capacitor/core'

export const isAndroidPlatform = (): boolean => Capacitor.getPlatform() === 'android'

export const isAndroidNative = (): boolean => Capacitor.isNativePlatform() && isAndroidPlatform()
