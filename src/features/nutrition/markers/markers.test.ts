// @vitest-environment happy-dom
import { beforeEach, expect, it } from 'vitest'
import { h } from 'vue'
import { flushPromises } from '@vue/test-utils'
import { text } from '@/core/locale/textAccess'
import { mountWithApp } from '@tests/support/mountWithApp'
import { attainmentOf } from '@tests/support/nutritionTargets'
import NutritionMarkerPicker from './NutritionMarkerPicker.vue'
import { NutritionMarkerStore } from './nutritionMarkerStore'
import { NutritionTargetSelection } from './nutritionTargetSelection'

/**
 * Zinc and fiber have no series, so they depend on being proposed. Sodium and sugars are limits,
 * which move apart from the rest.
 */
const targets = [
  attainmentOf({ metricCode: 'iron' }),
  attainmentOf({ metricCode: 'zinc', series: [] }),
  attainmentOf({ metricCode: 'fiber', series: [] }),
  attainmentOf({ metricCode: 'protein' }),
  attainmentOf({ metricCode: 'sodium', operator: 'maximum' }),
  attainmentOf({ metricCode: 'sugars', operator: 'maximum' }),
]
/**
 * In the order that the constructor and refresh take: attainments, overview codes, daily codes,
 * suppressed codes. Zinc is suppressed and has no values, so it drops out; protein is suppressed
 * too but stays for its recorded values.
 */
const offer = [targets, ['protein', 'sodium', 'fiber', 'sugars', 'zinc'], [], new Set(['zinc', 'protein'])] as const
const store = () => NutritionMarkerStore.forBrowser('account')
/**
 * Reads the same storage afresh, as a reload would, so it shows what was really saved.
 */
const selection = () => new NutritionTargetSelection(...offer, store())
const codes = (list: readonly { metricCode: string }[]) => list.map(({ metricCode }) => metricCode).join(' ')

beforeEach(() => localStorage.clear())

it('offers what is recorded or proposed, and stores only what the person changes', () => {
  const chosen = selection()
  // The proposed codes keep their proposed order. Iron is not among them and ranks last.
  expect(codes(chosen.availableTargets)).toBe('protein sodium fiber sugars iron')
  chosen.toggleDaily('protein')
  // Neither toggle takes effect: the first would empty the daily list, and zinc is not available.
  // So nothing is stored yet.
  chosen.toggleDaily('zinc')
  expect([codes(chosen.dailyTargets), store()?.load()]).toEqual(['protein', null])

  chosen.reorderOverview('sugars', 0)
  // The other group holds protein and fiber, so place 2 does not exist and nothing moves. The call
  // before it swapped the limits within their own places, the second and the fourth.
  chosen.reorderOverview('fiber', 2)
  chosen.toggleDaily('iron')
  expect([codes(selection().overviewTargets), codes(selection().dailyTargets)]).toEqual([
    'protein sugars fiber sodium',
    'protein iron',
  ])
})

it('brings a chosen target back that a snapshot lacked', () => {
  const chosen = selection()
  chosen.toggleOverview('iron')
  // An empty snapshot empties what is shown but not the choice, so iron is still there for the
  // next refresh.
  chosen.refresh([], [], [], new Set())
  expect(chosen.overviewTargets).toEqual([])
  chosen.refresh(...offer)
  expect(codes(chosen.overviewTargets)).toBe('protein sodium fiber sugars iron')
})

// Repeated codes are read once. A missing list, a code that is no string or a list of 201 codes
// makes the whole value read as null.
it.each([
  [
    { overview: ['protein', 'protein', 'iron'], daily: [] },
    { overview: ['protein', 'iron'], daily: [] },
  ],
  [{ overview: ['protein'] }, null],
  [{ overview: [1], daily: [] }, null],
  [{ overview: Array.from({ length: 201 }, String), daily: [] }, null],
])('reads stored markers, case %#', (stored, read) => {
  // Written past the store, so the key must match the one that the store builds for the scope
  // 'account'.
  localStorage.setItem('corvane:nutrition-markers:v1:account', JSON.stringify(stored))
  expect(store()?.load()).toEqual(read)
})

it('hands the focus on when a marker is switched off, and keeps the last one on', async () => {
  const chosen = selection()
  const picker = mountWithApp(() =>
    h(NutritionMarkerPicker, {
      title: 'Markers',
      triggerLabel: 'Choose',
      targets: chosen.availableTargets,
      selected: chosen.overviewTargets,
      text,
      reorderable: true,
      groupLimits: true,
      onToggle: (code) => chosen.toggleOverview(code),
    }),
  )
  await picker.get('button').trigger('click')
  // Looks the row up anew on each call, since a toggle renders the list again.
  const box = (label: string) =>
    [...document.querySelectorAll('label')].find((row) => row.textContent?.trim() === label)?.querySelector('input')
  async function press(label: string) {
    box(label)?.click()
    await flushPromises()
  }
  await press('fiber')
  expect(document.activeElement).toBe(box('sodium'))
  await press('sugars')
  await press('sodium')
  // Protein is the last one on and its box is disabled, so it cannot take the focus, which goes to
  // the search field instead.
  expect(box('protein')?.disabled).toBe(true)
  expect(document.activeElement).toHaveProperty('type', 'search')
  expect(document.body.textContent).toContain('sodium removed')
})
