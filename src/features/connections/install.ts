/*
 * Wires the services behind the connections pages into the app at startup. Profile management and
 * the assistant's ports are handed over through `provide`, where components find them by key. The
 * photo picker is returned to the caller instead, and is null on platforms other than Android.
 */
import { whenever } from '@vueuse/core'
import type { AppContext } from '@/app/startup/appContext'
import { accountProfileService, profileManagement } from '@/core/account/accountProfileService'
import { useAccountScope } from '@/core/account/useAccountScope'
import { assistantDiscussion, createAssistantDiscussion } from '@/core/assistant/assistantDiscussion'
import { assistantContext, assistantPreferences } from '@/core/assistant/assistantPorts'
import { defaultAssistantHandoff } from '@/core/assistant/defaultAssistantHandoff'
import { text } from '@/core/locale/textAccess'
import { createAssistantHandoff } from '@/core/native/assistantHandoff'
import { isAndroidPlatform } from '@/core/native/platform'
import { captureMealPhoto } from './profile/photoCapture'
import { ProfilePhotoPicker } from './profile/profilePhotoPicker'
import { followRestoredPhoto } from './profile/restoredPhoto'

export async function installConnections(context: AppContext): Promise<{ photoPicker: ProfilePhotoPicker | null }> {
  context.app.provide(profileManagement, accountProfileService(context.account))
  installAssistant(context)
  return { photoPicker: isAndroidPlatform() ? await installPhotoPicker(context) : null }
}

function installAssistant({ app, client }: AppContext): void {
  const handoff = createAssistantHandoff({ openPage: defaultAssistantHandoff.open, capturePhoto: captureMealPhoto })
  // No component is being set up here, so `runWithContext` is what lets `useAccountScope` inject
  // from the app.
  app
    .provide(
      assistantDiscussion,
      createAssistantDiscussion({ text, scope: app.runWithContext(useAccountScope), handoff }),
    )
    .provide(assistantContext, { load: (reference) => client.loadAssistantContext(reference) })
    .provide(assistantPreferences, {
      load: () => client.loadAssistantPreferences(),
      // The separate arguments become the fields of one request. Unless the caller asks for it,
      // the save is not limited to the case where nothing is stored yet.
      save: (preferences, onlyIfAbsent = false, replaces) =>
        client.saveAssistantPreferences({ preferences, onlyIfAbsent, replaces }),
    })
}

async function installPhotoPicker(context: AppContext): Promise<ProfilePhotoPicker> {
  const { router, account, credential, cacheScope, needsSignIn, isActive } = context
  // Without a credential, the picker is given that missing value and not the cache scope.
  const picker = new ProfilePhotoPicker(credential && cacheScope)
  context.onSessionEnd(() => picker.dispose())
  // `whenever` returns the function that stops it, which is what `onPageEnd` takes. Until then the
  // picker is invalidated each time the account starts to change.
  context.onPageEnd(
    whenever(
      () => account.changing,
      () => picker.invalidate(),
    ),
  )
  // Awaited, because what `onPageEnd` needs is the function that the promise resolves to.
  context.onPageEnd(await followRestoredPhoto(picker, router, isActive))
  // Left until the app has started, and left out altogether while the person still has to sign in.
  if (!needsSignIn) context.onStarted(() => picker.noticeInterruptedSelection())
  return picker
}
