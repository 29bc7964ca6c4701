/*
 * Checks how a draft comes about and is written to: a plan's target goes into the prescription,
 * the prescription and last time's sets fill the draft, and a session stage then writes into it.
 * The last test covers the route to a live exercise, which needs no draft.
 */
import { expect, it } from 'vitest'
import { fieldValues, recordingField, strengthFields } from '@tests/support/recordingFields'
import { exerciseStartRoute } from './exerciseStartRoute'
import { draftFromSelection, draftStageExercise, mergePlanTarget } from './recordingDraft'

const squat = { exerciseCode: 'back_squat', label: 'Back squat', entryKind: 'set', fields: strengthFields } as const

it('puts a plan’s target into its field, and never over a planned value', () => {
  const halfHour = { kind: 'duration', value: 30, unit: 'min' }
  const timed = (unitCode: string | null) => [recordingField('practice_duration', { scope: 'instance', unitCode })]
  // 30 minutes are 1800 s or 0.5 h. A field without a unit can't take the target, so the
  // prescription stays undefined.
  expect(['s', 'h', null].map((unit) => mergePlanTarget(timed(unit), undefined, halfHour)?.values?.[0]?.value)).toEqual(
    [1800, 0.5, undefined],
  )

  const twelve = { kind: 'repetitions', value: 12, unit: 'rep' }
  expect(mergePlanTarget(strengthFields, undefined, twelve)).toEqual({
    entries: [{ values: fieldValues({ repetitions: 12 }) }],
  })
  // One set that has its repetitions is enough to leave the empty one alone too, and the very same
  // object comes back.
  const planned = { entries: [{ values: [] }, { values: fieldValues({ repetitions: 10 }) }] }
  expect(mergePlanTarget(strengthFields, planned, twelve)).toBe(planned)
})

it('starts from the plan and fills its gaps from last time', async () => {
  const prescription = {
    entries: [
      { values: [], ranges: [{ fieldCode: 'repetitions', lower: 8, upper: 12 }] },
      { values: fieldValues({ weight: 70 }) },
    ],
  }
  const draft = await draftFromSelection({ ...squat, prescription }, async () => [
    { values: fieldValues({ repetitions: 5, weight: 60 }) },
  ])
  // The range from 8 to 12 gives its middle, 10. The single set from last time fills the gaps of
  // both planned sets.
  expect(draft.entries.map(({ values }) => values)).toEqual([
    { repetitions: '10', weight: '60' },
    { repetitions: '5', weight: '70' },
  ])
  // Without a plan, a row is only made up for a required entry field, and there is none here.
  expect((await draftFromSelection({ ...squat, fields: [recordingField('attempts')] })).entries).toEqual([])
})

it('lets a stage write only into entries that hold something', async () => {
  const draft = await draftFromSelection(squat)
  draft.entries.push({ id: 1, values: { set_role: 'warmup' } }, { id: 2, values: { repetitions: '5' } })
  draftStageExercise(squat, draft).write('perceived_exertion', '7')
  // Of three entries, one is empty and one has just a role. Neither counts as filled, so only the
  // third gets the exertion.
  expect(draft.entries.map(({ values }) => values.perceived_exertion)).toEqual([undefined, undefined, '7'])
})

it('starts an exercise where it is done live', () => {
  const planned = { planItemId: 4, stateVersion: 0, plannedExerciseInstanceId: 9 }
  expect(exerciseStartRoute('max_hang', 'hangboard_maximum', 'Hang')).toBeNull()
  expect(exerciseStartRoute('box_breathing', null, 'Box')).toMatchObject({ path: '/workout', query: { guided: '1' } })
  expect(exerciseStartRoute('hangboard_repeaters', null, 'Hangs', null, planned)).toMatchObject({
    path: '/exercises/hangboard_repeaters',
    query: { start: '1', planItemId: '4', stateVersion: '0', plannedExerciseInstanceId: '9' },
  })
})
