/*
 * Sets up the social host and the kudos batcher that reads through its port, and provides both to
 * the app. The host is disposed at session end as well as at page end.
 */
import { whenever } from '@vueuse/core'
import type { AppContext } from '@/app/startup/appContext'
import type { ProfilePhotoPicker } from '@/features/connections/profile/profilePhotoPicker'
import { createSocialHostPort, social } from './host/socialHost'
import { KudosSummaryBatcher } from './kudos/kudosSummaryBatcher'
import { ownKudos } from './kudos/ownKudos'

export function installSocial(context: AppContext, photoPicker: ProfilePhotoPicker | null): void {
  const { app, store, account, createClient, needsSignIn } = context
  const host = createSocialHostPort(account.guardSocial(createClient()), photoPicker?.port)
  app.provide(social, host).provide(ownKudos, new KudosSummaryBatcher(host.port, () => store.snapshotVersion))
  if (!needsSignIn) {
    // Not awaited, so installing finishes without the photo, which is fetched only when no sign-in
    // is due.
    host.photo.load().catch(() => {
      // The initials stand in for the photo.
    })
  }
  context.onSessionEnd(() => host.dispose())
  context.onPageEnd(() => host.dispose())
  // `whenever` returns its stop handle, which page end then calls.
  context.onPageEnd(
    whenever(
      () => account.changing,
      () => host.invalidatePendingPhoto(),
    ),
  )
}
