// @vitest-environment happy-dom
import { SleepStage } from '@/contract/reads/sleepVocabulary'
import { flushPromises } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import type { SleepModel, SleepTimeline } from '@/contract/reads/sleep'
import { text } from '@/core/locale/textAccess'
import { manualAnswers } from '@tests/support/manualAnswers'
import { mountWithApp } from '@tests/support/mountWithApp'
import { nightOn, nightsOf, overviewOf, recordingOf, thisMorning } from '@tests/support/recoveryEvidence'
import SleepOverviewPanel from './SleepOverviewPanel.vue'
import SleepSummaryCard from './SleepSummaryCard.vue'

/**
 * Fixed locale and time zone, so that the dates expected below do not depend on the machine.
 */
const shared = { locale: 'en-GB', timezone: 'UTC', text }

/**
 * Mounts the panel and answers the overview, but leaves the request for recordings open, so a test
 * can look at the panel before and after it. The history resolves at once, with nothing in it.
 */
async function panelWith(first: SleepModel) {
  const overview = manualAnswers<SleepModel>()
  const recordings = manualAnswers<SleepTimeline, [number[]]>()
  const loadHistory = vi.fn(async () => ({ items: [], total: 0, next: null }))
  const props = { ...shared, loadOverview: overview.ask, loadRecordings: recordings.ask, loadHistory }
  const panel = mountWithApp(SleepOverviewPanel, { props })
  await overview.answer(first)
  return { panel, overview, recordings, loadHistory }
}

/**
 * The record id decides whether a course can be drawn: it has to be that of the night on show.
 */
const timelineOf = (recordId: number): SleepTimeline => ({
  intervalMinutes: 5,
  sessions: [
    {
      recordId,
      durationMinutes: 60,
      durationKind: 'session',
      service: 'polar',
      session: recordingOf(0, 60, [SleepStage.Deep, 0, 60]),
    },
  ],
})
/**
 * Matches only the beginning of the label, whatever follows it.
 */
const course = '[aria-label^="Course of the night"]'

it('keeps the chosen night and its course through a refresh, also a failed one', async () => {
  const { panel, overview, recordings } = await panelWith(overviewOf(nightsOf(450, 400)))
  await recordings.answer(timelineOf(20260310))
  await panel.get('[aria-label="Previous night"]').trigger('click')
  // The other night's recording has not arrived yet, and the course of the night before must not
  // linger in its place.
  expect(panel.find(course).exists()).toBe(false)
  await recordings.answer(timelineOf(20260309))

  await panel.setProps({ refreshKey: 1 })
  // A newer night now stands in front, so the chosen one has moved along the list. The heading
  // below must still show 9 March, which fails if the choice is kept by position.
  await overview.answer(overviewOf([nightOn('2026-03-11'), ...nightsOf(450, 400)]))
  await panel.setProps({ refreshKey: 2 })
  await overview.fail()
  // The comma is optional because locale data differ in whether they put one after the weekday.
  expect(panel.get('h2').text()).toMatch(/^Mon,? 9 March$/)
  expect(panel.find(course).exists()).toBe(true)
  expect(panel.text()).toContain(text('sleep.failed'))
  expect(panel.emitted('error')).toHaveLength(1)
})

it('draws no course of a night of which a recording is missing', async () => {
  const { panel, recordings } = await panelWith(overviewOf(nightsOf(450)))
  // This recording belongs to another record, so the request succeeds while the night's own
  // recording is absent. That is why the failure text appears but no error event is emitted.
  await recordings.answer(timelineOf(1))
  expect(panel.find(course).exists()).toBe(false)
  expect(panel.text()).toContain(text('sleep.failed'))
  expect(panel.emitted('error')).toBeUndefined()
})

it('lists bare durations, and reads the recordings only once they are asked for', async () => {
  const legacyReadings = [{ recordId: 1, observedAt: thisMorning, durationMinutes: 400 }]
  const { panel, loadHistory } = await panelWith(overviewOf([], { legacyReadings }))
  expect(panel.text()).toContain(text('sleep.overview.legacyHint'))
  expect(panel.text()).toContain('Earlier durations (1)')
  expect(panel.find('select').exists()).toBe(false)
  // The section is still closed, so nothing may have been read for it.
  expect(loadHistory).not.toHaveBeenCalled()

  const history = panel.get('details')
  // Sets the state and sends the toggle event by hand, once for opening and once for closing. Only
  // the opening may load, hence the single call expected afterwards.
  for (const open of [true, false]) {
    history.element.open = open
    await history.trigger('toggle')
    await flushPromises()
  }
  expect(loadHistory).toHaveBeenCalledOnce()
  expect(panel.text()).toContain('No sleep recordings yet')
})

it('shows the latest reading on the card unless a night is as new', async () => {
  const overview = manualAnswers<SleepModel>()
  const fallback = { value: '6 h', observedAt: thisMorning }
  const card = mountWithApp(SleepSummaryCard, { props: { ...shared, loadOverview: overview.ask, fallback } })
  await overview.fail()
  // With the overview failed, the given reading fills the card, and the failure is told beside it.
  expect(card.text()).toMatch(/10 Mar 2026.*6 h\s*No score\s*Your sleep could not be loaded/)
  expect(card.emitted('error')).toHaveLength(1)

  await card.setProps({ refreshKey: 1 })
  // Without its first night the overview holds only an older one, so the reading from this morning
  // stays. The failure text has to go, as this request succeeded.
  await overview.answer(overviewOf(nightsOf(450, 400).slice(1)))
  expect(card.text()).toMatch(/6 h\s*No score/)
  expect(card.text()).not.toContain('could not be loaded')
  await card.setProps({ refreshKey: 2 })
  // Now a night is as new as the reading and takes its place: 450 minutes are shown as 7 h 30 min,
  // with a score.
  await overview.answer(overviewOf(nightsOf(450, 400)))
  expect(card.text()).toMatch(/7 h 30 min\s*Sleep score 80 \/ 100/)
})
