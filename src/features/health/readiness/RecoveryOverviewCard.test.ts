// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import { computed } from 'vue'
import { recoveryCheck } from '@/foundation/health/recoveryCheck'
import { englishFormatting as formatting } from '@tests/support/exerciseHistories'
import { mountWithApp } from '@tests/support/mountWithApp'
import { energyOf, evidenceOf } from '@tests/support/recoveryEvidence'
import RecoveryOverviewCard from './RecoveryOverviewCard.vue'
import type { ReadinessOverview } from './useReadinessOverview'

/**
 * The view is a real check on the default evidence of the helpers, while history, pending and
 * failed are empty, so that only what a case changes can alter the card.
 */
const recovery: ReadinessOverview = {
  view: computed(() => recoveryCheck(evidenceOf())),
  available: computed(() => true),
  history: computed(() => ({ days: [] })),
  historyFailed: computed(() => false),
  pending: computed(() => []),
  failed: computed(() => []),
}

it.each([
  [null, true],
  ['Entered: Influenza, 39.4 °C. Rest.', false],
])('suggests a session only to who isn’t ill: %s', async (illness, suggests) => {
  const card = mountWithApp(RecoveryOverviewCard, { props: { recovery, illness, formatting } })
  await card.get('summary, button[aria-expanded]').trigger('click')
  // Shown in both cases, which proves that the details are open: a missing suggestion is then due
  // to the illness, not to a folded card.
  expect(card.text()).toContain('Recorded time asleep')
  expect(card.text().includes('Warm up and see how it goes')).toBe(suggests)
})

// High pressure withholds only the praise: with an energy of 5 the good verdict disappears, while
// the mixed verdict at 3 stays.
it.each([
  [5, false, 'Good signs today', true],
  [5, true, 'Good signs today', false],
  [3, true, 'Mixed signs today', true],
])('with an energy of %i and a high blood pressure (%s) says “%s”: %s', (energy, isPressureHigh, verdict, says) => {
  // Replaces the view alone, calculated anew with the energy of the case.
  const felt = { ...recovery, view: computed(() => recoveryCheck(evidenceOf({ energy: energyOf(energy) }))) }
  const card = mountWithApp(RecoveryOverviewCard, {
    props: { recovery: felt, illness: null, isPressureHigh, formatting },
  })
  expect(card.text().includes(verdict)).toBe(says)
})
