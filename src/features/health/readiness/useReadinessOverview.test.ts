// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { nextTick, reactive } from 'vue'
import type { EnergyHistory } from '@/contract/reads/energyHistory'
import type { SleepModel } from '@/contract/reads/sleep'
import type { MuscleLoad } from '@/contract/records/muscleLoad'
import { manualAnswers } from '@tests/support/manualAnswers'
import { inBerlin } from '@tests/support/healthMetrics'
import { mountWithApp, setUpWithApp } from '@tests/support/mountWithApp'
import { energyOf, evidenceOf, musclesOf, nightsOf, overviewOf, today } from '@tests/support/recoveryEvidence'
import RecoveryOverviewCard from './RecoveryOverviewCard.vue'
import { useReadinessOverview } from './useReadinessOverview'

// The phone's clock is behind the service's.
beforeEach(
  () =>
    void vi.useFakeTimers({ now: new Date(`${today}T08:00:00Z`), toFake: ['Date', 'setInterval', 'clearInterval'] }),
)
// Puts the real clock back, so that faked dates and intervals do not reach the next test.
afterEach(() => void vi.useRealTimers())

/**
 * Generated at 09:30 while the faked clock stands at 08:00. The scores expected below show that an
 * answer from the phone's future still counts.
 */
const lastNight = overviewOf(nightsOf(450), { generatedAt: `${today}T09:30:00.000Z` })

/**
 * Starts the composable with three requests that stay open until a test answers or fails them,
 * which lets each test choose the order of events.
 */
function start() {
  // Reactive, so that changing the account or raising the refresh counter reaches the loaders as a
  // change of props would.
  const keys = reactive({ account: 'mara', refresh: 0 })
  const sleep = manualAnswers<SleepModel>()
  const muscles = manualAnswers<MuscleLoad>()
  const history = manualAnswers<EnergyHistory>()
  const onError = vi.fn()
  const { result: readiness } = setUpWithApp(() =>
    useReadinessOverview({
      accountKey: () => keys.account,
      refreshKey: () => keys.refresh,
      loadSleep: sleep.ask,
      loadMuscles: muscles.ask,
      loadHistory: history.ask,
      evidence: () => evidenceOf({ energy: energyOf(5) }),
      onError,
    }),
  )
  return { readiness, keys, sleep, muscles, history, onError }
}

it('reads muscles and saved days once there is a score, and keeps all through a failed refresh', async () => {
  const { readiness, keys, sleep, muscles, history, onError } = start()
  // Muscles have not even been asked for at this point, so only sleep is pending.
  expect([readiness.pending.value, muscles.calls]).toEqual([['sleep'], []])
  await sleep.answer(lastNight)
  // Last night and the energy rating are enough for a score, and that score is what sets off the
  // request for muscles.
  expect([readiness.view.value.estimate.score, readiness.pending.value]).toEqual([80, ['muscles']])
  await muscles.answer(musclesOf({ Lats: 'high' }))
  await history.fail()
  // The muscles' answer changes the view on which their own request depends. One call shows that
  // this does not start a second read.
  expect([muscles.calls.length, readiness.historyFailed.value]).toEqual([1, true])
  const card = mountWithApp(RecoveryOverviewCard, {
    props: { recovery: readiness, illness: null, formatting: inBerlin },
  })
  // A failed history must be told apart from one that was read and holds no days.
  expect(card.html()).toContain('Earlier days could not be loaded')
  expect(card.html()).not.toContain('no saved estimate')

  keys.refresh++
  await nextTick()
  await sleep.fail()
  await muscles.fail()
  // Both refreshes failed, yet nothing counts as failed, because the earlier answers are still
  // there to show. The three errors are the history's first one and these two.
  expect([readiness.available.value, readiness.failed.value]).toEqual([true, []])
  expect(readiness.view.value.recommendation).toBe('alternate')
  expect(onError).toHaveBeenCalledTimes(3)
})

it('asks for nothing more without a score, and drops what comes for another account', async () => {
  const { readiness, keys, sleep, muscles, history, onError } = start()
  keys.account = 'jonas'
  await nextTick()
  // Answers the first request, made for the previous account, after the switch. The failure that
  // follows belongs to the new account's request and is the only thing that may show.
  await sleep.answer(lastNight, 0)
  await sleep.fail()
  expect([readiness.available.value, readiness.failed.value]).toEqual([false, ['sleep']])

  keys.refresh++
  await nextTick()
  await sleep.answer(overviewOf([]))
  // Sleep has now answered, but without a night there is no score, so neither muscles nor history
  // is requested. The single error is the earlier failure.
  expect([muscles.calls, history.calls, onError.mock.calls.length]).toEqual([[], [], 1])
})

it('shows the score of the morning’s rating until the day ends, comparable with the days before', async () => {
  const { readiness, sleep } = start()
  await sleep.answer(lastNight)
  const { score, comparisonKey } = readiness.view.value.estimate
  expect(score).toBe(80)
  // Setting the time fires no timers; the interval has to be advanced for the composable to
  // notice. One minute leads to 23:59, still the same day, and two more to 00:01, when the score
  // is gone.
  vi.setSystemTime(`${today}T23:58:00Z`)
  vi.advanceTimersByTime(60_000)
  expect(readiness.view.value.estimate).toMatchObject({ date: today, score, comparisonKey })
  vi.advanceTimersByTime(120_000)
  expect(readiness.available.value).toBe(false)
})
