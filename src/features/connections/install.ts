import { whenever } from '@vueuse/core'
import type { AppContext } from '@/app/startup/appContext'
import { accountProfileService, profileManagement } from '@/core/account/accountProfileService'
import { isAndroidPlatform } from '@/core/native/platform'
import { ProfilePhotoPicker } from './profile/profilePhotoPicker'
import { followRestoredPhoto } from './profile/restoredPhoto'

export async function installConnections(context: AppContext): Promise<{ photoPicker: ProfilePhotoPicker | null }> {
  context.app.provide(profileManagement, accountProfileService(context.account))
  return { photoPicker: isAndroidPlatform() ? await installPhotoPicker(context) : null }
}

async function installPhotoPicker(context: AppContext): Promise<ProfilePhotoPicker> {
  const { router, account, credential, cacheScope, needsSignIn, isActive } = context
  const picker = new ProfilePhotoPicker(credential && cacheScope)
  context.onSessionEnd(() => picker.dispose())
  context.onPageEnd(
    whenever(
      () => account.changing,
      () => picker.invalidate(),
    ),
  )
  context.onPageEnd(await followRestoredPhoto(picker, router, isActive))
  if (!needsSignIn) context.onStarted(() => picker.noticeInterruptedSelection())
  return picker
}
