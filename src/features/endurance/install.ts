import type { AppContext } from '@/app/startup/appContext'
import { tutorialSportLinks } from '@/core/tutorials/workspaceTutorials'
import { onDemand } from '@/foundation/kit/feedback/onDemand'
import { enduranceMerge, enduranceMergePreferences } from './merging/mergePorts'

export function installEndurance({ client, store, app }: AppContext): void {
  app.provide(enduranceMerge, { candidates: store.loadEnduranceMergeCandidates, merge: store.mergeEndurance })
  app.provide(enduranceMergePreferences, {
    load: () => client.loadEnduranceMergePreferences(),
    save: (preference) => client.saveEnduranceMergePreferences(preference),
  })
  app.provide(
    tutorialSportLinks,
    onDemand(() => import('./training/OutdoorSportLinks.vue')),
  )
}
