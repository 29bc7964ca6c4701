/*
 * Loads sleep, muscles and saved days for an account and derives today's recovery check from them
 * and the caller's evidence. Loading has two stages: sleep is read once there is an account key,
 * the other two only after sleep has answered and the check has a score. The muscles then flow
 * back into the same check. The view follows the answers, the evidence and the clock, and a
 * refresh that is running or has failed leaves earlier answers on show.
 */
import { computed, type ComputedRef } from 'vue'
import type { EnergyHistory } from '@/contract/reads/energyHistory'
import type { SleepModel } from '@/contract/reads/sleep'
import type { MuscleLoad } from '@/contract/records/muscleLoad'
import type { Loadable } from '@/foundation/async/loader'
import { useLoader } from '@/foundation/async/useLoader'
import { keepingTodaysCheckIn, type RecoveryEvidence } from '@/foundation/health/readinessFromEvidence'
import { type RecoveryCheck, recoveryCheck } from '@/foundation/health/recoveryCheck'
import { useNow } from '@/foundation/timing/clock'

export interface ReadinessOptions {
  readonly accountKey: () => string | null | undefined
  readonly refreshKey: () => unknown
  readonly loadSleep: () => Promise<SleepModel>
  readonly loadMuscles: () => Promise<MuscleLoad>
  readonly loadHistory: () => Promise<EnergyHistory>
  /**
   * Sleep and muscles are left out of the type because the composable fills them in from its own
   * loaders.
   */
  readonly evidence: () => Omit<RecoveryEvidence, 'sleep' | 'muscles'>
  readonly onError?: (error: unknown) => void
}

type LoadedSignal = 'sleep' | 'muscles'

export interface ReadinessOverview {
  readonly view: ComputedRef<RecoveryCheck>
  /** There is a score for today. */
  readonly available: ComputedRef<boolean>
  readonly history: ComputedRef<EnergyHistory>
  readonly historyFailed: ComputedRef<boolean>
  /** Of these two, only what has no earlier answer to show. */
  readonly pending: ComputedRef<LoadedSignal[]>
  readonly failed: ComputedRef<LoadedSignal[]>
}

/** Today's recovery check. The muscles and the saved days are read only once there is a score to show them with. */
export function useReadinessOverview(options: ReadinessOptions): ReadinessOverview {
  const { accountKey, refreshKey, onError } = options
  const now = useNow()
  // The three loaders share account key, refresh version and error handler; they differ only in
  // what they load and when they are enabled.
  const loaded = <Data>(load: () => Promise<Data>, enabled: () => boolean): Loadable<Data> =>
    useLoader(() => load(), { key: accountKey, version: refreshKey, enabled, onError })

  const view = computed((): RecoveryCheck => {
    const evidence = options.evidence()
    // On a phone whose clock is behind, the service's answers would lie in the future and not count.
    const answered = [evidence.asOf, sleep.data?.generatedAt, muscles.data?.asOf].map((time) => Date.parse(time ?? ''))
    // Missing or unreadable times parse to NaN and must be filtered out, or Math.max would return
    // NaN and toISOString would throw. With the clock at 08:00 and sleep generated at 09:30, the
    // check is made as of 09:30.
    const asOf = new Date(Math.max(now.value, ...answered.filter(Number.isFinite))).toISOString()
    const known = { ...evidence, asOf, sleep: sleep.data ?? null, muscles: muscles.data ?? null }
    return recoveryCheck(keepingTodaysCheckIn(known))
  })
  const sleep = loaded(options.loadSleep, () => Boolean(accountKey()))
  // The order of the two tests matters: until sleep has answered, view is not evaluated, and view
  // reads muscles, which is declared only on the next line.
  const available = computed(() => sleep.data !== undefined && view.value.estimate.score !== null)
  const muscles = loaded(options.loadMuscles, () => available.value)
  const history = loaded(options.loadHistory, () => available.value)

  const signals = { sleep, muscles }
  const withoutAnswer = (state: 'loading' | 'failed') =>
    computed(() => (['sleep', 'muscles'] as const).filter((code) => signals[code][state] && !signals[code].data))
  // The history counts as failed even if an earlier answer exists, as long as that answer held no
  // days. Pending and failed, in contrast, ask only whether there was an answer.
  return {
    view,
    available,
    history: computed(() => history.data ?? { days: [] }),
    historyFailed: computed(() => history.failed && !history.data?.days.length),
    pending: withoutAnswer('loading'),
    failed: withoutAnswer('failed'),
  }
}
