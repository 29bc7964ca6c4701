/*
 * Mounts the disclosure of a recorded session with a fake store and fake editors, and checks its
 * removal buttons, its keyboard access to the editor and its kudos requests. The first two tests
 * mount a single card through card; the last mounts sixty under one parent, so that they share one
 * kudos batcher.
 */
import { flushPromises } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { h } from 'vue'
import { MovementSessionSchema } from '@/contract/reads/movement'
import { CompanionStoreKey } from '@/core/store/companionStoreKey'
import { social, type SocialPort } from '@/features/social/host/socialHost'
import { KudosSummaryBatcher } from '@/features/social/kudos/kudosSummaryBatcher'
import { ownKudos } from '@/features/social/kudos/ownKudos'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { mountWithApp } from '@tests/support/mountWithApp'
import { RecordedExerciseEditor, RecordedSessionEditor } from './recordedEditors'
import RecordedSessionDisclosure from './RecordedSessionDisclosure.vue'

// @vitest-environment happy-dom
const exercise = (id: string, exerciseCode: string) => ({
  id,
  exerciseCode,
  label: exerciseCode,
  description: null,
  durationMinutes: null,
  perceivedExertion: null,
  videoUrl: null,
  videoTitle: null,
  variantCode: null,
})
/**
 * Parsed by the contract's schema, so a fixture that no longer fits it throws here and not
 * somewhere in the component. It has two exercises, which the counts below rely on.
 */
const sessionWith = (id: string) =>
  MovementSessionSchema.parse({
    id,
    title: 'Legs',
    description: 'Legs',
    occurredAt: '2026-03-05T18:00:00Z',
    categoryLabel: 'Strength',
    durationMinutes: null,
    activeEnergy: null,
    planItemId: null,
    source: null,
    exercises: [exercise('1', 'back_squat'), exercise('2', 'plank')],
  })

function card(id: string, exerciseCode?: string) {
  // One spy stands for both the exercise editor and the session editor, so a call to either shows
  // up in it.
  const editor = { open: vi.fn() }
  const store = { exercise: () => null, removals: { state: { undoWindow: null } } }
  // The stub for ActionDisclosure renders its slot directly, which puts the buttons inside within
  // reach of findAll.
  const view = mountWithApp(RecordedSessionDisclosure, {
    props: { session: sessionWith(id), exerciseCode, formatting: englishFormatting, timezone: 'UTC', open: true },
    provide: {
      [CompanionStoreKey as symbol]: store,
      [RecordedExerciseEditor as symbol]: editor,
      [RecordedSessionEditor as symbol]: editor,
    },
    global: { stubs: { ActionDisclosure: { template: '<div><slot /></div>', methods: { close() {} } } } },
  })
  // Read right after mounting, before a test presses a key.
  return { view, editor, offered: view.findAll('button').map((button) => button.attributes('aria-label')) }
}

it('offers to remove the whole session only where all of it is shown', () => {
  // A button without an aria-label becomes the string "undefined" and is filtered out.
  const removals = (offered: unknown[]) => offered.filter((label) => String(label).startsWith('Remove'))
  // One for each of the two exercises and one for the session.
  expect(removals(card('7').offered)).toHaveLength(3)
  expect(removals(card('7', 'plank').offered)).toEqual([expect.stringContaining('Plank')])
})

it.each([
  ['7', [[7, '1']]],
  ['local-1', []],
])('opens the editor of session %s by key only if the service has it', async (id, calls) => {
  const { view, editor, offered } = card(id)
  // Shift+F10 is the usual keyboard shortcut for a context menu.
  await view.get('[role=group]').trigger('keydown', { key: 'F10', shiftKey: true })
  expect(editor.open.mock.calls).toEqual(calls)
  // The buttons follow the same rule as the shortcut: the session known only as local-1 offers
  // none.
  expect(offered.length > 0).toBe(calls.length > 0)
})

it('asks for the kudos of sixty cards in two requests, and for nothing else', async () => {
  // Answers with a summary for each record asked for, and with an empty list for a request without
  // record ids.
  const read = vi.fn<SocialPort['read']>(async (request) => ({
    kind: 'kudos_summaries',
    summaries: ('recordIds' in request ? request.recordIds : []).map((recordId) => ({
      recordId,
      nice: { count: recordId, mine: false },
    })),
  }))
  // The ids run from 1 to 60 without repeats, so the number of ids asked for equals the number of
  // cards.
  const cards = Array.from({ length: 60 }, (_, index) => ({
    session: sessionWith(String(index + 1)),
    formatting: englishFormatting,
    timezone: 'UTC',
  }))
  const list = mountWithApp(
    () =>
      h(
        'div',
        cards.map((props) => h(RecordedSessionDisclosure, props)),
      ),
    {
      provide: {
        [CompanionStoreKey as symbol]: { exercise: () => null, removals: { state: { undoWindow: null } } },
        [social as symbol]: { port: { read } },
        [ownKudos as symbol]: new KudosSummaryBatcher({ read }, () => 1),
      },
    },
  )
  await flushPromises()
  // A request of another kind would appear as false in this list, so the comparison also rules out
  // further reads. Sixty ids are split into 50 and 10.
  expect(read.mock.calls.map(([request]) => 'recordIds' in request && request.recordIds.length)).toEqual([50, 10])
  expect(list.findAll('[aria-label^="Kudos, "]')).toHaveLength(60)
})
