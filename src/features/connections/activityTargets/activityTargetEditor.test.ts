// @vitest-environment happy-dom
import { expect, it } from 'vitest'
import type { ActivityTargets, ActivityTargetUpdate } from '@/contract/records/activityTargets'
import { manualAnswers } from '@tests/support/manualAnswers'
import { setUpWithApp } from '@tests/support/mountWithApp'
import { ActivityTargetEditor } from './activityTargetEditor'

/**
 * Builds one custom minimum target. Only the amount and the period vary, so a test can compare
 * whole answers by value.
 */
function minutes(value: number, period: 'day' | 'week' = 'day'): ActivityTargets {
  const target = { operator: 'minimum', value, lowerValue: null, upperValue: null, period, unit: 'min' } as const
  const weight = { weightKg: 70, assumedWeight: true, usesWeight: false }
  const automatic = { target, basis: 'general', ...weight, weeklyModerateMinutes: 150, historySessions: 0 } as const
  return [{ metricCode: 'active_minutes', mode: 'custom', target, automatic }]
}

/**
 * Settles the first read before a test starts, so call 0 of `load` is already spent.
 */
async function editorOf(targets: ActivityTargets) {
  const load = manualAnswers<ActivityTargets>()
  const save = manualAnswers<ActivityTargets, [ActivityTargetUpdate]>()
  const { result: editor } = setUpWithApp(() => new ActivityTargetEditor({ load: load.ask, save: save.ask }))
  void editor.load()
  await load.answer(targets)
  return { editor, load, save }
}

// The form starts as a minimum of 30 with no upper bound. An untouched form equals its initial
// draft and cannot be saved. A range from 30 to 20 fails while 30 to 30 passes, and mode `none`
// needs no number because its target is null.
it.each([
  [{}, false],
  [{ lower: null }, false],
  [{ lower: -1 }, false],
  [{ lower: 0 }, true],
  [{ operator: 'range', upper: 20 }, false],
  [{ operator: 'range', upper: 30 }, true],
  [{ mode: 'none', lower: null }, true],
])('30 minutes changed by %j can be saved: %s', async (change, canSave) => {
  const { editor } = await editorOf(minutes(30))
  editor.edit('active_minutes')
  Object.assign(editor.form, change)
  expect(editor.canSave).toBe(canSave)
})

// The entry is found, but its period is not a day, so the form starts empty instead of showing
// 150.
it('does not offer a week’s target as a day’s', async () => {
  const { editor } = await editorOf(minutes(150, 'week'))
  editor.edit('active_minutes')
  expect(editor.form.lower).toBeNull()
})

it('sends a failed change again under the same id', async () => {
  const { editor, save } = await editorOf(minutes(30))
  editor.edit('active_minutes')
  editor.form.lower = 45
  void editor.save()
  await save.fail()
  void editor.save()
  await save.answer(minutes(45))
  // Compares the whole update, request id included.
  expect(save.calls[1]).toEqual(save.calls[0])
  expect(editor.targets.data).toEqual(minutes(45))
})

it('reads anew after an edit, even while the read that it dropped is still under way', async () => {
  const { editor, load } = await editorOf(minutes(30))
  void editor.load()
  editor.edit('active_minutes')
  void editor.load()
  expect(load.calls).toHaveLength(2)

  // Ending the edit starts a third read. An answer without an index goes to the newest call, so 60
  // arrives first and the dropped read, call 1, comes late with 40 and must change nothing.
  void editor.cancel()
  await load.answer(minutes(60))
  await load.answer(minutes(40), 1)
  expect(editor.targets.data).toEqual(minutes(60))
})
