/*
 * Provides the app with the exercise projects, read and changed through the store, and with what
 * sharing an image needs.
 */
import { Capacitor } from '@capacitor/core'
import type { AppContext } from '@/app/startup/appContext'
import { publicBaseUrl } from '@/core/account/serviceAddresses'
import { exerciseProjects } from './projects/projectService'
import { shareImage } from './share/shareImagePort'
import { shareFileRecord } from '@/core/native/shareFile'

export function installInsights({ app, account, store }: AppContext): void {
  app.provide(exerciseProjects, {
    change: (command) => store.changeExerciseProject(command),
    async read(exerciseCode) {
      // The history module is loaded on first use, side by side with the evidence, so neither
      // waits for the other.
      const [{ exerciseHistory }, { occurrences, projects }] = await Promise.all([
        import('@/features/library/exercises/exerciseOccurrences'),
        store.loadExerciseEvidence(exerciseCode),
      ])
      // An exercise that the store does not know ends in an error, not in an empty history.
      const exercise = store.exercise(exerciseCode)
      const input = exercise && exerciseHistory(exercise, [], store.state.bootstrap?.timezone ?? 'UTC', occurrences)
      if (!input) throw new Error('Exercise unavailable')
      return { input, projects }
    },
  })
  // In a browser the share key is absent altogether.
  app.provide(shareImage, {
    url: publicBaseUrl(account.credential?.apiBase ?? account.apiBase(), location.href),
    ...(Capacitor.isNativePlatform() && { share: shareFileRecord }),
  })
}
