/*
 * Runs small recorded sessions through the summary and compares the finished line and its layout.
 * The helpers build exercises from plain numbers and add the units, so that a row states just what
 * matters to it. A second test covers estimated energy and its explanation.
 */
import { expect, it } from 'vitest'
import { text } from '@/core/locale/textAccess'
import { ExplanationTopic } from '@/foundation/kit/explanations/explanationTopics'
import { englishFormatting } from '@tests/support/exerciseHistories'
import { MovementSessionSummary, type SessionSummaryInput } from './movementSessionSummary'

import '@tests/support/mountWithApp'

const units: Record<string, string> = {
  weight: 'kg',
  repetitions: 'rep',
  attempts: 'count',
  duration: 's',
  distance: 'm',
}
/**
 * Grades have no unit in the table above and carry a display instead, in which the value 7 reads
 * `7A`.
 */
const told = (values: Record<string, number>) => ({
  values: Object.entries(values).map(([code, value]) => ({
    code,
    value,
    unit: units[code],
    ...(code === 'boulder_grade' && {
      gradeDisplay: {
        familyCode: code,
        defaultScaleCode: 'font',
        overrideScaleCode: null,
        labels: { font: `${value}A` },
      },
    }),
  })),
})
/**
 * Each record after the code becomes one entry, that is, one set or one climb; the exercise's own
 * values stay empty.
 */
const exercise = (schemaCode: string, ...entries: Record<string, number>[]) => ({
  exerciseCode: schemaCode,
  schemaCode,
  values: [],
  entries: entries.map(told),
  energy: null,
})
const kcal = (value: number, unit = 'kcal') => ({ value, lower: null, upper: null, unit })

// Some rows rest on a fallback. Without a weight, the strength line tells repetitions. With a
// weight in one of two sets, it says `recorded`. Energies in kcal and kJ aren't added up, so the
// session's own 260 kcal is used. The endurance row has no elapsed minutes, so its 4500 s give 1 h
// 15 min.
it.each<[Partial<SessionSummaryInput>, string, string]>([
  [{}, '', 'inline'],
  [
    { exercises: [exercise('strength_set', { weight: 60, repetitions: 5 }, { weight: 80, repetitions: 3 })] },
    '2 sets · 60 to 80 kg',
    'below',
  ],
  [{ exercises: [exercise('bodyweight_set', { repetitions: 8 })] }, '1 set · 8 rep', 'inline'],
  [
    { exercises: [exercise('strength_set', { weight: 60, repetitions: 5 }, { repetitions: 3 })] },
    '2 sets · 60 kg recorded',
    'inline',
  ],
  [
    {
      exercises: [exercise('bouldering_session', { boulder_grade: 7, attempts: 3 }, { boulder_grade: 6, attempts: 1 })],
    },
    'Boulders 6A to 7A · 4 attempts',
    'below',
  ],
  [{ exercises: [exercise('endurance', { distance: 5200, duration: 4500 })] }, '1 h 15 min · 5.2 km', 'inline'],
  [
    {
      exercises: [
        { ...exercise('strength_set'), energy: kcal(100) },
        { ...exercise('timed_hold'), energy: kcal(400, 'kJ') },
      ],
      elapsedMinutes: 45,
      energy: kcal(260),
    },
    '45 min · 260 kcal · 2 exercises',
    'below',
  ],
])('sums up session %#', (input, line, layout) => {
  const { summary } = new MovementSessionSummary(
    { exercises: [], metrics: [], energy: null, ...input },
    englishFormatting,
  )
  expect(summary).toEqual({ text: line, layout })
})

// The input sets no `estimated` flag, so the mark has to come out of `preferRecordedEnergy`. The
// topic is given by both the session and its energy, yet one link is expected.
it('marks a derived energy as an estimate, and links its explanation once', () => {
  const explanations = [ExplanationTopic.ActiveCalories]
  const energy = { ...kcal(260), recordingMethod: 'derived', uncertaintyKind: 'unknown' as const, explanations }
  const { summary } = new MovementSessionSummary(
    { exercises: [], metrics: [], energy, explanations },
    englishFormatting,
  )
  expect(summary).toMatchObject({
    text: text('movement.summary.estimatedEnergy', { value: '260 kcal' }),
    explanations: [{ topic: 'active-calories' }],
  })
})
