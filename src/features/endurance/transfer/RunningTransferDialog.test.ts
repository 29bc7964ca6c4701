// @vitest-environment happy-dom
import { DOMWrapper, flushPromises } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { mountWithApp } from '@tests/support/mountWithApp'
import RunningTransferDialog from './RunningTransferDialog.vue'

/**
 * Two segments stand for a recording with a gap; the last step of the test sets one segment to see
 * the notice go.
 */
const route = { filename: 'run.gpx', content: '<gpx/>', pointCount: 9, segmentCount: 2, containsTimestamps: true }
/**
 * Queries start at the document body, so they also find dialog content outside the mounted
 * element.
 */
const page = () => new DOMWrapper(document.body)
const share = () => page().get('button[aria-label="Share file"]').trigger('click').then(flushPromises)

it('shares on the phone, tells a failure from a change of mind, and keeps the destination', async () => {
  // The first call fails as a cancelled share does, and all later calls fail with a real error.
  const shareFile = vi
    .fn()
    .mockRejectedValueOnce(new DOMException('', 'AbortError'))
    .mockRejectedValue(new Error('No app'))
  const { vm } = mountWithApp(RunningTransferDialog, { props: { text: englishFormatting.text, shareFile } })
  vm.openRoute(route)
  await flushPromises()
  expect(page().text()).toContain('The recording has gaps')
  expect(page().text()).not.toContain('Save file')
  await page().get('select').setValue('garmin')
  await share()
  expect(shareFile.mock.calls[0]).toMatchObject([{ name: 'run.gpx', type: 'application/gpx+xml' }])
  // A cancelled share is a change of mind and shows no alert; the second attempt does.
  expect(page().find('[role=alert]').exists()).toBe(false)
  await share()
  expect(page().get('[role=alert]').text()).toContain('choose an app that accepts')

  // Opening another file must clear the old alert but keep the destination selected above, which
  // the texts for both file kinds confirm.
  vm.openWorkout(new File([], 'Easy.fit'))
  await flushPromises()
  expect(page().text()).toContain('Garmin watch by USB')
  expect(page().find('[role=alert]').exists()).toBe(false)
  vm.openRoute({ ...route, segmentCount: 1 })
  await flushPromises()
  expect(page().text()).toContain('Garmin Connect course')
  expect(page().text()).not.toContain('The recording has gaps')
})
