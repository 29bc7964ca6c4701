/*
 * Installs the features into the app's shared context, one after the other. The function is
 * asynchronous because the connections must be awaited: they yield the photo picker that the
 * social feature takes, so that feature has to come after them.
 */
import { installConnections } from '@/features/connections/install'
import { installEndurance } from '@/features/endurance/install'
import { installLibrary } from '@/features/library/install'
import { installNutrients } from '@/features/nutrition/nutrients/install'
import { installMealCapture } from '@/features/nutrition/capture/install'
import { installSocial } from '@/features/social/install'
import { installToday } from '@/features/today/install'
import { registeredSessionStages } from '@/features/recording/stages/sessionStage'
import { sessionStages } from './sessionStages'
import type { AppContext } from './startup/appContext'
import { installInsights } from '@/features/insights/install'
import { installRecordedEntries } from '@/features/recording/recorded/install'

export async function installFeatures(context: AppContext): Promise<void> {
  installToday(context)
  installNutrients(context)
  installMealCapture(context)
  installLibrary(context)
  installRecordedEntries(context)
  installInsights(context)
  // Provided by injection, so code in the recording feature can get the list without importing
  // from the app folder.
  context.app.provide(registeredSessionStages, sessionStages)
  installEndurance(context)
  // If this rejects, the social feature is not installed and the caller gets the error.
  const { photoPicker } = await installConnections(context)
  installSocial(context, photoPicker)
}
