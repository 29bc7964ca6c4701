import type { ConnectedService } from '@/contract/records/vocabulary'
import { ConnectedServiceSchema } from '@/contract/sync/integrations'
import { CorvaneHealthConnect } from '@/core/native/corvaneHealthConnect'
import { isAndroidNative } from '@/core/native/platform'

/** The data-source apps found on the phone; none when the phone cannot tell. */
export async function installedHealthProviders(): Promise<ConnectedService[]> {
  if (!isAndroidNative()) return []
  try {
    const found = await CorvaneHealthConnect.installedProviders?.()
    return (found?.services ?? []).flatMap((service) => ConnectedServiceSchema.safeParse(service).data ?? [])
  } catch {
    // An older app has no such question.
    return []
  }
}
