import { registerPlugin } from '@capacitor/core'
import type { RouteImportSource } from '@/contract/endurance/routeImport'
import type { HealthConnectCategory } from '@/contract/sync/healthImport'

/** The phone's health records. Every answer is checked by who asks. */
export interface HealthConnectPlugin {
  /** Missing in older apps. */
  installationId?(): Promise<unknown>
  getStatus(): Promise<unknown>
  requestHealthPermissions(options?: { categories: readonly HealthConnectCategory[] }): Promise<unknown>
  readRecent(options: { windowDays: number }): Promise<unknown>
  openHealthConnect(): Promise<void>
  /** Missing in older apps. */
  installedProviders?(): Promise<{ services: unknown[] }>
  getExerciseRouteStatus(request: RouteImportSource): Promise<unknown>
  requestExerciseRoute(request: RouteImportSource): Promise<unknown>
}

export const CorvaneHealthConnect = registerPlugin<HealthConnectPlugin>('CorvaneHealthConnect')
