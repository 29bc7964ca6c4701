/*
 * True only inside a native Capacitor app on Android, not in a browser.
 */
import { Capacitor } from '@capacitor/core'
import { isAndroidPlatform } from '@/core/native/platform'

export const isAndroidNative = (): boolean => Capacitor.isNativePlatform() && isAndroidPlatform()
