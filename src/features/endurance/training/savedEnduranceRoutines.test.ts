/*
 * Checks how saved routines become library entries for running: which exercises are kept, how step
 * ids are made distinct, and which fields survive when exercises are joined.
 */
import { expect, it } from 'vitest'
import type { EndurancePrescription } from '@/contract/endurance/endurancePrescription'
import { savedEnduranceRoutines } from './savedEnduranceRoutines'

const step = { id: 'go', kind: 'work', activity: 'move' } as const
/**
 * The repeat block holds a step of its own, so the tests can see ids change on both levels.
 */
const intervals: EndurancePrescription = {
  purpose: 'easy',
  templateId: 'easy-endurance',
  steps: [{ id: 'block', repeat: 2, steps: [step] }],
}
const exercise = (exerciseCode: string, endurance: EndurancePrescription) => ({
  exerciseCode,
  prescription: { endurance },
})
const entriesOf = (...exercises: ReturnType<typeof exercise>[]) =>
  savedEnduranceRoutines([{ routineId: 7, title: 'Hills', notes: null, exercises }], { exerciseCodes: ['running'] })

it('leaves out a routine of other sports', () => {
  expect(entriesOf(exercise('cycling', intervals))).toEqual([])
})

it('keeps the fields and the template’s group of a single exercise', () => {
  // Cycling is filtered out before positions are given, so the running exercise gets 0. The empty
  // purpose of the entry comes from the missing notes, not from the prescription.
  expect(entriesOf(exercise('cycling', intervals), exercise('running', intervals))).toMatchObject([
    {
      id: 'saved:7',
      purpose: '',
      group: 'endurance',
      prescription: { purpose: 'easy', steps: [{ id: '0:block', steps: [{ id: '0:go' }] }] },
    },
  ])
})

it('joins several exercises into steps with distinct ids, and nothing else', () => {
  const [entry] = entriesOf(exercise('running', { purpose: 'long', steps: [step] }), exercise('running', intervals))
  // The first exercise names no template, so the group falls back to easy although the second one
  // has a template.
  expect(entry?.group).toBe('easy')
  expect(entry?.prescription).toEqual({
    steps: [
      { ...step, id: '0:go' },
      { id: '1:block', repeat: 2, steps: [{ ...step, id: '1:go' }] },
    ],
  })
})
