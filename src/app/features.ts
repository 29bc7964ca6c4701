import { installConnections } from '@/features/connections/install'
import { installEndurance } from '@/features/endurance/install'
import { installLibrary } from '@/features/library/install'
import { installSocial } from '@/features/social/install'
import { installToday } from '@/features/today/install'
import { registeredSessionStages } from '@/features/recording/stages/sessionStage'
import { sessionStages } from './sessionStages'
import type { AppContext } from './startup/appContext'

export async function installFeatures(context: AppContext): Promise<void> {
  installToday(context)
  installLibrary(context)
  context.app.provide(registeredSessionStages, sessionStages)
  installEndurance(context)
  const { photoPicker } = await installConnections(context)
  installSocial(context, photoPicker)
}
