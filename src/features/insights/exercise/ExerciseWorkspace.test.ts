// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, it } from 'vitest'
import { nextTick, ref, watch } from 'vue'
import { boulderProject, endOfMarch, englishFormatting, historyOf, inMarch } from '@tests/support/exerciseHistories'
import { mountWithApp, routerAt, setUpWithApp } from '@tests/support/mountWithApp'
import ExerciseWorkspace from './ExerciseWorkspace.vue'
import { useRecordedTarget } from './useRecordedTarget'
import type { WorkspaceInputs } from './useWorkspacePresenters'

// This document has no popovers.
HTMLElement.prototype.showPopover = () => undefined

/**
 * One set of 100 kg × 5, the only record that the tests of the records view can find.
 */
const squats = historyOf('back_squat', inMarch(1, [{ weight: 100, repetitions: 5 }]))
const indoors = inMarch(2, [{ attempts: 3, ascent_outcome: 'attempted' }], { climbing_setting: 'indoor' })
/**
 * The same indoor session serves as the exercise's history and as the session of project 7, so the
 * two agree.
 */
const boulders = { input: historyOf('bouldering', indoors), projects: [boulderProject(7, [indoors])] }

/**
 * Mounts the workspace at an address with the given query. `query` and `links` are functions
 * because both change with navigation and must be read afresh after each step.
 */
async function open(query: string, inputs: Partial<WorkspaceInputs> = {}) {
  const router = await routerAt(`/exercises/x?${query}`)
  const props = { input: squats, variants: [], projects: [], now: endOfMarch, formatting: englishFormatting, ...inputs }
  const view = mountWithApp(ExerciseWorkspace, {
    router,
    props,
    slots: { history: 'The history', unavailable: 'Loading' },
  })
  return { view, query: () => router.currentRoute.value.query, links: () => view.findAll('nav a') }
}

it('shows the history for a recorded instance, and forgets that on leaving', async () => {
  // The address names the records view as well, yet the recorded instance takes precedence.
  // Choosing a view must then remove `recorded`, or the history would keep coming back.
  const { view, links, query } = await open('view=records&recorded=42')
  expect(view.text()).toContain('The history')
  expect(links().map((link) => link.text())).toEqual(['Overview', 'Records', 'History'])
  await links()[1]?.trigger('click')
  await flushPromises()
  expect(query()).toEqual({ view: 'records' })
})

it('reads an unknown period as all time, and keeps a chosen one in the address', async () => {
  // `week` is no period that the workspace knows. The record still shows, so it was not taken as a
  // filter.
  const { view, query } = await open('view=records&period=week')
  expect(view.text()).toContain('100 kg × 5')
  await view.get('select').setValue('month')
  await flushPromises()
  expect(query()['period']).toBe('month')
  expect(view.text()).toContain('No records in this period')
})

it('does not claim that there are no records while the evidence is missing', async () => {
  // An empty history alone would look like an exercise without records. 'Loading' is the text of
  // the `unavailable` slot from `open`.
  const { view } = await open('view=records', { input: historyOf('back_squat'), evidenceUnavailable: true })
  expect(view.text()).toContain('Loading')
  expect(view.text()).not.toContain('No records')
})

it('narrows projects by place, but never by outcome', async () => {
  const { view } = await open('view=projects', boulders)
  // The counts come from `indoors`: one session with three attempts. Asking for outdoor then
  // leaves no project.
  expect(view.text()).toContain('1 session · 3 attempts')
  await view.setProps({ filters: { setting: 'outdoor', type: 'all', outcome: 'sent' } })
  expect(view.text()).toContain('No projects here')
})

it('returns to the list when the open project is gone, and links only to the web', async () => {
  // The link's scheme is not one of the web, so the project is shown without 'Open link'.
  const projects = [boulderProject(7, [], { externalUrl: 'javascript:alert(1)' })]
  const { view, query } = await open('view=projects&project=7', { ...boulders, projects })
  expect(view.text()).toContain('No sessions for this project yet')
  expect(view.text()).not.toContain('Open link')
  // Project 7 vanishes while the address still names it; `project` must leave the query, though
  // the view stays.
  await view.setProps({ projects: [] })
  await flushPromises()
  expect(query()).toEqual({ view: 'projects' })
})

it('leaves the form of a project open that is deleted elsewhere meanwhile', async () => {
  const changeProject = async () => ({ projectId: 7 })
  const { view, query } = await open('view=projects&project=7', { ...boulders, changeProject })
  // Finds a control by its accessible name. A name that matches nothing is passed over silently,
  // and the test fails only at the next `get`, which throws when its element is missing.
  const press = async (name: RegExp) => {
    const controls = view.findAll('button, summary')
    await controls.find((control) => name.test(control.attributes('aria-label') ?? ''))?.trigger('click')
    await flushPromises()
  }
  await press(/^More/)
  await press(/^Edit project/)
  await view.get('dialog[open] textarea').setValue('Heel first')
  // The project disappears while its form is open. The typed text has to survive this, and the
  // return to the list waits until the form is cancelled.
  await view.setProps({ projects: [] })
  await flushPromises()
  expect(view.get('dialog[open] textarea').element).toHaveProperty('value', 'Heel first')
  await view.get('dialog[open] textarea').setValue('')
  await press(/^Cancel/)
  expect(query()).toEqual({ view: 'projects' })
})

// The target is '5' from the start, so setting it to '5' again would not trigger a watcher.
// `reveal` therefore has to clear it first and let Vue flush before setting it again; within a
// single flush the watcher would see no change.
it('reveals the instance that is the target already by passing through none', async () => {
  const named = ref('5')
  const { result } = setUpWithApp(() =>
    useRecordedTarget(
      () => named.value,
      () => null,
      () => undefined,
    ),
  )
  const seen: unknown[] = []
  // The watcher is not immediate, so the initial '5' is not recorded in `seen`.
  watch(result.target, (target) => seen.push(target))
  // A record without an `instanceId` offers nothing to reveal and must leave the target alone; it
  // adds nothing to `seen`.
  await result.reveal({ sessionIds: [1], records: [{}] })
  await result.reveal({ sessionIds: [1], records: [{ instanceId: 5 }] })
  await nextTick()
  expect(seen).toEqual([undefined, '5'])
})
