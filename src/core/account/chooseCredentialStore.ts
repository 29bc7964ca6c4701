/*
 * Chooses where the device credential is kept: the session store outside a native app, the native
 * plugin's store on Android, secure storage on other native platforms.
 */
import { Capacitor } from '@capacitor/core'
import { isAndroidPlatform } from '@/core/native/platform'
import type { CredentialStore } from './deviceCredential'
import { NativeCredentialStore } from './nativeCredentialStore'
import { SecureCredentialStore } from './secureCredentialStore'
import { SessionCredentialStore } from './sessionCredentialStore'

export function chooseCredentialStore(): CredentialStore {
  if (!Capacitor.isNativePlatform()) return new SessionCredentialStore()
  return isAndroidPlatform() ? new NativeCredentialStore() : new SecureCredentialStore()
}
