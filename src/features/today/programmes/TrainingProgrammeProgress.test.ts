// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import type { TrainingProgrammePlans, TrainingProgrammeReview } from '@/contract/programmes/trainingProgrammes'
import { CompanionStoreKey, createCompanionStoreState } from '@/core/store/companionStoreKey'
import { measurementPreferences } from '@/foundation/formatting/measurementPreferencesStore'
import { mountWithApp } from '@tests/support/mountWithApp'
import TrainingProgrammeProgress from './TrainingProgrammeProgress.vue'

const session = { planItemId: 1, title: 'Limit boulders', hasRecording: true, substituted: false }
const block: TrainingProgrammePlans[number] = {
  planId: 7,
  revision: 1,
  title: 'Bouldering',
  templateId: 'bouldering',
  version: 1,
  sessions: [{ ...session, status: 'completed', scheduledAt: '2026-03-02T17:00:00Z' }],
}

it('offers no next block to whoever reports discomfort, also after an earlier review', async () => {
  // The mock store counts revisions as a server would: each saved review raises the number, and a
  // review that expects an older one is refused.
  let revision = block.revision
  const reviewTrainingProgramme = vi.fn(async ({ expectedRevision, response }: TrainingProgrammeReview) => {
    if (expectedRevision !== revision) throw new Error('This plan was changed elsewhere.')
    return { revision: ++revision, review: { response, reviewedAt: '2026-03-10T12:00:00Z' } }
  })
  const store = {
    state: createCompanionStoreState(),
    // Loading gives revision 1 every time, so the second review passes only if the page carries on
    // with the revision that the first review returned.
    loadTrainingProgrammes: async () => [block],
    reviewTrainingProgramme,
    routines: { loadRoutines: vi.fn() },
    removeExerciseSessionPlan: vi.fn(),
    guidedSessionInstant: () => '2026-03-10T12:00:00Z',
    sessionPlanner: { opening: null },
  }
  const provide = { [CompanionStoreKey as symbol]: store, [measurementPreferences as symbol]: { preferences: {} } }
  const page = mountWithApp(TrainingProgrammeProgress, { props: { exerciseCode: 'bouldering' }, provide })
  await flushPromises()
  const button = (label: string) => page.findAll('button').find((each) => each.text() === label)
  // Waiting for the promises lets one review finish before the next begins. A button that is not
  // found is simply not clicked, which the number of calls checked at the end would reveal.
  const review = async (response: string) => {
    await page.get('select').setValue(response)
    await button('Save review')?.trigger('click')
    await flushPromises()
  }

  await button('Review block')?.trigger('click')
  await review('comfortable')
  // Scheduling has to be on offer after the comfortable answer, or its absence later would prove
  // nothing about discomfort.
  expect(button('Schedule program')).toBeDefined()
  await review('discomfort')
  expect(reviewTrainingProgramme).toHaveBeenCalledTimes(2)
  // The missing alert shows that the second review was accepted, so the button is gone because of
  // the answer and not because of a failed save.
  expect([page.find('[role=alert]').exists(), button('Schedule program')]).toEqual([false, undefined])
})
