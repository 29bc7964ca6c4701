/*
 * Checks the path from a preset to an editable routine and on to a planned session. The first test
 * covers what the routine schema refuses and where it reports it, the next the copying of presets,
 * and the last two the planned values and entries. They share one base of settings with a single
 * repetition and no rest, which single cases override.
 */
import { expect, it } from 'vitest'
import { PrescriptionSchema } from '@/contract/exercises/prescription'
import { findHangboardPreset, hangboardPresets } from './presets'
import { hangboardPlanSession, hangboardRoutineFromPreset, HangboardRoutineSchema } from './routine'

const settings = { prepare: 10, hang: 10, rest: 0, setRest: 180, repetitions: 1, sets: 3 }

it('refuses a foreign hold at the context and a step outside any programme', () => {
  const programme = {
    runId: '5b7c1e0a-3f53-4c56-9a4c-0a3c5a1f2b11',
    programmeId: 'strength',
    week: 5,
    attempt: 0,
    session: 1,
  }
  // Gives undefined for a routine that passes, and otherwise the path of every issue in the order
  // reported.
  const paths = (routine: object) =>
    HangboardRoutineSchema.safeParse({ settings, context: {}, ...routine }).error?.issues.map((issue) => issue.path)
  expect(paths({ programme })).toBeUndefined()
  // Week 5 and session 1 are the highest allowed, so 6 and 2 are each one step too far, and one
  // parse reports both.
  expect(paths({ programme: { ...programme, week: 6, session: 2 } })).toEqual([
    ['programme', 'week'],
    ['programme', 'session'],
  ])
  expect(paths({ context: { boardId: 'triple_rung', leftHand: { holdId: 'grindstone__edge20__0' } } })).toEqual([
    ['context'],
  ])
})

it('makes an editable routine of a preset and remembers where it came from', () => {
  const easy = findHangboardPreset('easy')
  if (!easy) throw new Error('The preset is missing.')
  const routine = hangboardRoutineFromPreset(easy)
  // Both changes go into the routine's own copies; a shallow copy of the context would let the new
  // edge depth reach the preset.
  routine.settings.sets = 1
  if (routine.context.leftHand) routine.context.leftHand.edgeMm = 30
  expect(easy.settings.sets).toBe(4)
  expect(easy.context.leftHand?.edgeMm).toBe(20)
  // Looks at the keys themselves, because `toEqual` overlooks a key whose value is undefined.
  expect(Object.keys(routine).sort()).toEqual(['context', 'settings', 'templateId'])
  expect(routine.templateId).toBe('easy')
  // A source that names its own template keeps that name, and its own id is not used.
  expect(hangboardRoutineFromPreset({ id: 'saved:4', templateId: 'repeaters', settings })).toEqual({
    settings,
    context: {},
    templateId: 'repeaters',
  })
})

it('plans one entry per set, and a rest only between repetitions', () => {
  const plan = (changes: Partial<typeof settings>) => {
    const routine = { settings: { ...settings, ...changes }, context: { grip: 'open_hand' as const, edgeMm: 20 } }
    return hangboardPlanSession('Hangs', routine).exercises[0]
  }
  const { exerciseCode, prescription } = plan({})
  expect(exerciseCode).toBe('hangboard_repeaters')
  expect(prescription.restSeconds).toBe(180)
  expect(prescription.values).toEqual([
    { fieldCode: 'grip_type', value: 'open_hand' },
    { fieldCode: 'sets', value: 3 },
  ])
  expect(prescription.entries).toHaveLength(3)
  expect(prescription.entries?.[2]?.values).toEqual([
    { fieldCode: 'edge_depth', value: 20 },
    { fieldCode: 'hang_duration', value: 10 },
    { fieldCode: 'repetitions', value: 1 },
  ])
  // The same 3 seconds count with six repetitions and vanish with one, where no pause between
  // repetitions can occur.
  const rest = { fieldCode: 'rest_duration', value: 3 }
  expect(plan({ repetitions: 6, rest: 3 }).prescription.values).toContainEqual(rest)
  expect(plan({ repetitions: 1, rest: 3 }).prescription.values).not.toContainEqual(rest)
})

it('plans every preset as a valid prescription', () => {
  for (const preset of hangboardPresets) {
    const { prescription } = hangboardPlanSession(preset.title, hangboardRoutineFromPreset(preset)).exercises[0]
    // Comparing the parsed result with the input also shows that the schema drops or changes no
    // field of the plan.
    expect(PrescriptionSchema.parse(prescription)).toEqual(prescription)
  }
})
