// @vitest-environment happy-dom
import { DOMWrapper, flushPromises } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import type { EnduranceMergeCandidate } from '@/contract/endurance/mergePreview'
import { englishFormatting as formatting } from '@tests/support/exerciseHistories'
import { manualAnswers } from '@tests/support/manualAnswers'
import { mountWithApp, routerAt } from '@tests/support/mountWithApp'
import EnduranceMerge from './EnduranceMerge.vue'
import EnduranceMergeSettings from './EnduranceMergeSettings.vue'
import { enduranceMerge, type EnduranceMergePort, enduranceMergePreferences } from './mergePorts'

/**
 * The single recording behind both sides of a merge here. Its five route points give source and
 * candidates a route each, so whether the route must be asked for depends on addSensorReadings
 * alone.
 */
const run = {
  title: 'Run',
  startedAt: '2026-03-01T08:00:00Z',
  endedAt: '2026-03-01T09:00:00Z',
  distanceMeters: 9000,
  routePoints: 5,
}
/**
 * The token repeats the id 64 times, so a token in the sent command tells which candidate it came
 * from. Flags passed in `more` overrule the plain candidate.
 */
const candidate = (instanceId: number, more: Partial<EnduranceMergeCandidate> = {}): EnduranceMergeCandidate => ({
  recording: { ...run, instanceId, exerciseCode: 'road_ride', sourceLabel: `Watch ${instanceId}` },
  previewToken: String(instanceId).repeat(64),
  ...more,
})

const page = () => new DOMWrapper(document.body)
/**
 * Searches the whole body, so markup rendered outside the mounted component's own element is found
 * too. Where several texts contain the name, the last in document order wins, and a missing
 * control fails the test at once.
 */
const control = (name: string) =>
  page()
    .findAll('button, label')
    .findLast((each) => each.text().includes(name)) ?? expect.fail(`No ${name}`)
const choose = (name: string) => control(name).get('input').setValue(true)
/**
 * A present attribute counts as disabled even when its value is empty, hence the comparison with
 * undefined.
 */
const canConfirm = () => page().get('[type=submit]').attributes('disabled') === undefined
const confirm = () => page().get('form').trigger('submit').then(flushPromises)

/**
 * Mounts the dialog for recording 1 and waits for the candidates before pressing its button. The
 * candidates are cloned per load, and `place` is a function so that the address is read after a
 * navigation, not before it.
 */
async function opened(merge: EnduranceMergePort['merge'], ...candidates: EnduranceMergeCandidate[]) {
  const port = {
    candidates: vi.fn(async () => ({ source: run, candidates: structuredClone(candidates) })),
    merge: vi.fn(merge),
  }
  const router = await routerAt('/movement')
  const view = mountWithApp(EnduranceMerge, {
    props: { instanceId: 1, formatting },
    provide: { [enduranceMerge as symbol]: port },
    router,
  })
  await flushPromises()
  await control('Merge with import').trigger('click')
  return { view, port, place: () => router.currentRoute.value.fullPath }
}

// Two candidates leave none preselected. Both have a route and neither only adds readings, so the
// route stays open as well. The answer 3 differs from the source 1, which is why the page moves on
// without a `changed` event.
it('waits for the choice of a recording and of a route, and goes on to the merged activity', async () => {
  const { view, port, place } = await opened(
    async () => ({ instanceId: 3 }),
    candidate(2),
    candidate(3, { omittedRoutePoints: true }),
  )
  await choose('Watch 3')
  expect(canConfirm()).toBe(false)
  await choose('Route recorded by')
  expect(page().text()).toContain('Parts of the route before or after')
  await confirm()
  // The strict comparison also rejects an addSensorReadings key that is present but undefined.
  expect(port.merge.mock.calls).toStrictEqual([
    [{ sourceInstanceId: 1, targetInstanceId: 3, previewToken: '3'.repeat(64), route: 'lithmore' }],
  ])
  expect(place()).toBe('/exercises/cycling_session?detail=3&merged=1')
  expect(view.emitted('changed')).toBeUndefined()
})

// A lone candidate is preselected, and added readings settle the route, so the form can be sent at
// once. The merge answers with the source's own id, 1, which makes `changed` fire.
it('lets readings be added although both recordings have a route', async () => {
  const { view, port } = await opened(async () => ({ instanceId: 1 }), candidate(2, { addSensorReadings: true }))
  expect(canConfirm()).toBe(true)
  await confirm()
  expect(port.merge).toHaveBeenCalledWith(expect.objectContaining({ route: 'lithmore', addSensorReadings: true }))
  expect(view.emitted('changed')).toHaveLength(1)
})

it('says that a merge failed, and gets fresh candidates', async () => {
  const { port } = await opened(() => Promise.reject(new Error('Stale')), candidate(2, { addSensorReadings: true }))
  await confirm()
  expect(page().text()).toContain('The recordings were not merged')
  // From here on a load finds nothing. The fresh preview then clears the failed merge's message
  // and leaves no candidate to confirm.
  port.candidates.mockResolvedValue({ source: run, candidates: [] })
  await control('Reload').trigger('click')
  await flushPromises()
  expect(page().text()).not.toContain('The recordings were not merged')
  expect(page().text()).toContain('no matching import')
  expect(canConfirm()).toBe(false)
})

it('drops the answer of a merge when another recording is shown by then', async () => {
  const merge = manualAnswers<{ instanceId: number }>()
  const { view, place } = await opened(merge.ask, candidate(2, { addSensorReadings: true }))
  await confirm()
  // The merge is still pending for recording 1 when recording 7 is shown, so its answer no longer
  // matches and must not navigate.
  await view.setProps({ instanceId: 7 })
  await merge.answer({ instanceId: 1 })
  expect(place()).toBe('/movement')
})

it('offers to load the setting again, and puts the switch back when it was not saved', async () => {
  // The first load fails and later ones succeed, so the switch stays disabled until the retry.
  const load = vi.fn().mockRejectedValueOnce(new Error('Offline')).mockResolvedValue({ enabled: false })
  const saved = manualAnswers()
  const port = { load, save: saved.ask }
  mountWithApp(EnduranceMergeSettings, {
    props: { text: formatting.text },
    provide: { [enduranceMergePreferences as symbol]: port },
  })
  await flushPromises()
  const toggle = page().get<HTMLInputElement>('[role=switch]')
  expect(toggle.element.disabled).toBe(true)
  await control('Try again').trigger('click')
  await flushPromises()
  await toggle.setValue(true)
  // The switch shows the new state while the save is still pending; the failure below then turns
  // it back and leaves it usable.
  expect(toggle.element.checked).toBe(true)
  await saved.fail()
  expect(toggle.element).toMatchObject({ checked: false, disabled: false })
  expect(page().text()).toContain('could not be loaded or saved')
})
