/*
 * Offers the transfer functions that the platform supports and leaves the others undefined, so a
 * caller can tell from the value whether to show an action. Exporting is there on every platform:
 * it loads the route first and then hands it to the dialog.
 */
import { Capacitor } from '@capacitor/core'
import type { Ref } from 'vue'
import type { RouteImportSource } from '@/contract/endurance/routeImport'
import type { RouteExport } from '@/contract/reads/routeExport'
import { isAndroidNative } from '@/core/native/platform'
import { shareFile } from '@/core/native/shareFile'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { importExerciseRoute } from '@/features/connections/sources/exerciseRoute'

/** What a page hands to its transfer dialog and its analysis panel, as far as this device can do it. */
export function useRouteTransfer(dialog: Readonly<Ref<{ openRoute(route: RouteExport): void } | null>>) {
  const store = useCompanionStore()
  return {
    shareFile: Capacitor.isNativePlatform() ? (file: File) => shareFile(file, file.name) : undefined,
    importRoute: isAndroidNative()
      ? (source: RouteImportSource) => importExerciseRoute(source, store.importExerciseRoute)
      : undefined,
    async exportRoute(instanceId: number): Promise<void> {
      const route = await store.loadRunningRouteExport(instanceId)
      // Looked up after the wait, since the dialog may be unmounted by then; the route is then
      // dropped.
      dialog.value?.openRoute(route)
    },
  }
}
