/*
 * Connects the readiness overview to the store and the account, and provides the one instance to
 * the components below. It has to be called during a component's setup, as provide works only
 * there.
 */
import { type InjectionKey, provide } from 'vue'
import { PlanReadDomain } from '@/contract/records/vocabulary'
import { useAccountScope } from '@/core/account/useAccountScope'
import { appBetaErrorReports } from '@/core/diagnostics/betaErrorReports'
import { useCompanionStore } from '@/core/store/companionStoreKey'
import { firstPaint } from '@/foundation/timing/firstPaint'
import { type ReadinessOverview, useReadinessOverview } from './useReadinessOverview'

export const currentReadiness: InjectionKey<ReadinessOverview> = Symbol('currentReadiness')

/** For the home screen, which has to know of a score before it shows the card that tells it. */
export function provideCurrentReadiness(): ReadinessOverview {
  const store = useCompanionStore()
  const scope = useAccountScope()
  const readiness = useReadinessOverview({
    // Account and version are passed as functions, so they can be read again later instead of
    // being fixed at setup.
    accountKey: () => scope.value,
    refreshKey: () => store.readVersion(PlanReadDomain.Recovery),
    // Only sleep waits for the first paint here; the other two loaders are handed over as they
    // are.
    loadSleep: () => firstPaint().then(store.loadSleepOverview),
    loadMuscles: store.loadMuscleRecovery,
    loadHistory: store.loadEnergyHistory,
    // Reads the bootstrap anew on each call. Before it has loaded, the time is empty, the zone UTC
    // and the histories undefined.
    evidence() {
      const { serverTime = '', timezone = 'UTC', workspace } = store.state.bootstrap ?? {}
      const historyOf = (metric: string) => workspace?.body.labs.find(({ code }) => code === metric)?.heartHistory
      return {
        asOf: serverTime,
        timezone,
        heart: {
          heart_rate_variability: historyOf('heart_rate_variability') ?? undefined,
          resting_heart_rate: historyOf('resting_heart_rate') ?? undefined,
        },
        training: workspace?.current.trainingStatus,
      }
    },
    onError: (error) => appBetaErrorReports.report('recovery.overview', error),
  })
  // Also returned, because a component can't inject what it provides itself.
  provide(currentReadiness, readiness)
  return readiness
}
