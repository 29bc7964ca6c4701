/*
 * Checks the texts of timeline entries in English, from single payload values up to whole entries.
 * The first group calls the small helpers directly. The later ones mostly go through `view`, which
 * completes a partial entry with the fixture and runs it through `timelineEntryView`, so they
 * cover how the parts work together. The messages must be loaded before any test runs, because the
 * expected texts are real English ones.
 */
import { beforeAll, describe, expect, it } from 'vitest'
import type { TimelineEntry } from '@/contract/reads/timeline'
import { RecordType } from '@/contract/records/timelineEntity'
import { loadLocaleMessages } from '@/core/locale/localisation'
import { text } from '@/core/locale/textAccess'
import { Formatter } from '@/foundation/formatting/formatter'
import { changeActionLabelKey } from './timelineEntryView'
import { codeToWords } from './codeToWords'
import { firstPayloadText, measurementValueText, numericPayloadValue, payloadValueText } from './payloadTexts'
import { timelineEntry } from '@tests/support/timelineEntryFixture'
import { timelineEntryView } from './timelineEntryView'
import { unitLabel } from '@/foundation/units/unitLabel'

beforeAll(() => loadLocaleMessages('en'))
/**
 * Knows a name for just one code and returns the fallback for others, so tests can tell the two
 * apart. The zone is fixed to UTC, which keeps expected times independent of the machine.
 */
const formatting = new Formatter(
  () => 'en',
  text,
  (code, fallback) => (code === 'ferritin' ? 'Ferritin' : fallback),
  undefined,
  undefined,
  () => 'UTC',
)

const view = (fields: Partial<TimelineEntry>) => timelineEntryView(timelineEntry(fields), formatting)
const fromAssistant = { type: 'ai_inference', label: 'Assistant', quote: null, reason: null } as const

describe('a value of a changed record', () => {
  it('is none when it is blank, and never 0', () => {
    // `true` must not turn into 1, nor `12 kg` into 12: a value is taken as a number entirely or
    // not at all.
    expect(['', '   ', null, undefined, true, '12 kg', [3]].map(numericPayloadValue)).toEqual(Array(7).fill(undefined))
    expect([0, ' 12.5 '].map(numericPayloadValue)).toEqual([0, 12.5])
    expect(['  ', null].map((value) => payloadValueText(formatting, value))).toEqual([undefined, undefined])
    expect(measurementValueText(formatting, '   ', 'kg')).toBeUndefined()
  })

  it('that is a list reads as the names in it', () => {
    // Names come from `name`, `title` or the text itself. The last two records have none, and
    // together they add a single "missing" to the line.
    const records = [{ name: 'Oats' }, { title: 'Milk', amount: 200 }, 'salt', null, { amount: 3 }]
    expect(payloadValueText(formatting, records)).toBe(`Oats, Milk, salt, ${text('common.missing')}`)
    expect(payloadValueText(formatting, [])).toBe(text('common.notRecorded'))
  })

  it('is written with its unit', () => {
    expect(measurementValueText(formatting, 37, 'ug_l', 'ferritin')).toBe('37 µg/L')
    expect(measurementValueText(formatting, 'negative', 'g_dl')).toBe('negative g/dL')
    // The same number runs through ten units to show where they differ: steps are written without
    // a unit, and kilocalories per day are rounded to 40.
    expect(
      ['celsius', 'percent', 'mm_hg', 'breaths_min', 'ml_kg_min', 'nmol_l', 'mg_dl', 'steps', 'kcal_day', 'ms'].map(
        (unit) => measurementValueText(formatting, 39.4, unit),
      ),
    ).toEqual([
      '39.4 °C',
      '39.4 %',
      '39.4 mmHg',
      '39.4 breaths/min',
      '39.4 ml/kg/min',
      '39.4 nmol/L',
      '39.4 mg/dL',
      '39.4',
      '40 kcal/day',
      '39.4 ms',
    ])
    // An unknown unit is returned as it is. `constructor` is also a property that every plain
    // object inherits, so the lookup mustn't mistake that for a label.
    expect([unitLabel('kcal_day'), unitLabel('mmHg'), unitLabel('constructor')]).toEqual([
      'kcal/day',
      'mmHg',
      'constructor',
    ])
  })

  it('is found in the first field that has one', () => {
    // `toString` is inherited and not a field of the data, the title is blank, and 0 counts as a
    // value, so the third key wins.
    expect(firstPayloadText(formatting, { title: ' ', name: 0 }, 'toString', 'title', 'name')).toBe('0')
  })
})

it('speaks codes as words', () => {
  expect(['resting_heart_rate', 'startedOn'].map(codeToWords)).toEqual(['Resting heart rate', 'Started On'])
})

describe('an entry', () => {
  // The table is built while tests are collected, before the messages load, so it holds literal
  // texts instead of calls to `text`. In the third row no item has a name, and the title falls
  // back to counts.
  it.each<[Partial<TimelineEntry>, string]>([
    [{ afterData: { metricCode: 'ferritin', value: 37, unit: 'ug_l' } }, 'Ferritin · 37 µg/L'],
    [{}, 'Measurement · not recorded'],
    [{ entityType: 'daily_intake', afterData: { items: [{}, { status: 'missed' }, 3] } }, '1 taken · 2 missed'],
    [
      { entityType: 'daily_intake', afterData: { items: [{ name: 'Iron' }, { name: 'Vitamin D' }] } },
      'Iron, Vitamin D',
    ],
    [{ entityType: 'user_program', afterData: { programCode: 'muscle_gain' } }, 'Muscle gain'],
    [{ entityType: 'profile_fact', afterData: { factCode: 'height', value: 168, unit: 'cm' } }, 'Height'],
    [{ entityType: 'training', category: 'movement', afterData: { session_title: 'Legs' } }, 'Legs'],
    [{ entityType: 'source_material', category: 'other' }, 'Other'],
  ])('is titled by what it is about (%#)', (fields, title) => {
    expect(view(fields).title).toBe(title)
  })

  it('of a meal names its parts and its energy', () => {
    // The component that is no object is left out of the summary. With both bounds given, the
    // range is shown in place of 610.
    const components = [{ name: 'Rice' }, 'nothing', { name: 'Beans' }]
    const afterData = { title: 'Lunch', components, energyKcal: 610, energyKcalLower: 500, energyKcalUpper: 700 }
    expect(view({ entityType: 'meal', afterData })).toMatchObject({
      title: 'Lunch',
      summary: 'Rice, Beans',
      summaryMeta: '500 to 700 kcal',
    })
  })

  it('of a check-in says its rating, and what it was before a correction', () => {
    // The rating stays in the details although the summary has it too, because there is an earlier
    // value to compare it with. The list must match in length, so the title mustn't appear in it.
    const afterData = { title: 'Stress today', score: 2 }
    expect(view({ entityType: RecordType.Subjective, beforeData: { score: 4 }, afterData })).toMatchObject({
      title: 'Stress today',
      summaryMeta: '2 of 5',
      details: [{ label: 'Your rating', before: '4 of 5', after: '2 of 5' }],
    })
  })

  it('says when it is for another time', () => {
    expect(view({ recordOccurredAt: '2026-02-27T10:00:00Z' }).summaryMeta).toBe('for 27 Feb 2026')
    // A time that can't be parsed gives no text at all, rather than an invalid date.
    expect(view({ recordOccurredAt: 'soon' }).summaryMeta).toBeUndefined()
  })

  it('lists what changed, and not what the summary says already', () => {
    // Reduces each change to label, before and after. `condition` is the default type, so the
    // special handling of goals and profile facts stays out unless a case asks for it.
    const changes = (fields: Partial<TimelineEntry>) =>
      view({ entityType: 'condition', ...fields }).details.map(({ label, before, after }) => [label, before, after])
    // An effort of 3 falls under the key `light`, whose English text is "Easy"; 7 falls under
    // `hard`. The flow is equal on both sides and isn't listed.
    expect(
      changes({ action: 'correct', beforeData: { rpe: 3, flow: 'light' }, afterData: { rpe: 7, flow: 'light' } }),
    ).toEqual([['Effort', 'Easy', 'Hard']])
    // The status did change, but a removal already says so.
    expect(
      changes({ action: 'retract', beforeData: { status: 'active' }, afterData: { status: 'retracted' } }),
    ).toEqual([])
    // The current status comes first although the payload has it second, because the order is that
    // of the watched fields.
    expect(
      changes({ afterData: { flow: 'moderate', clinicalStatus: 'recurrence' } }),
      'in the words of the forms',
    ).toEqual([
      ['Current status', undefined, 'Recurred'],
      ['Flow', undefined, 'Medium'],
    ])
    // `rpe` is null now and had no value before, so it doesn't show up as "not recorded".
    expect(changes({ afterData: { durationMinutes: 75, endedOn: '2026-03-01', rpe: null } })).toEqual([
      ['Duration', undefined, '1 h 15 min'],
      ['Ended', undefined, '1 Mar 2026'],
    ])
    // The entry already shows the 41 beside the name of the fact, so no detail is left.
    expect(changes({ entityType: 'profile_fact', afterData: { label: 'Shoe size', value: '41' } })).toEqual([])
  })

  it('of an intake lists what has a name, with its dose', () => {
    // The first item lacks a kind and a status and becomes a supplement that was taken; its name
    // is trimmed. The third has only a blank name and is dropped.
    const items = [
      { name: ' Iron ', doseValue: 1, doseUnitCode: 'tablet', takenAt: '2026-03-02T07:30:00Z' },
      { name: 'Ibuprofen', kind: 'medication', doseValue: 400, doseUnitCode: 'mg', status: 'missed' },
      { name: ' ' },
    ]
    expect(view({ entityType: 'daily_intake', afterData: { items } }).intakeItems).toMatchObject([
      { name: 'Iron', kind: 'Supplement', dose: '1 tablet', outcome: 'Taken', takenAt: '07:30' },
      { name: 'Ibuprofen', kind: 'Medication', dose: '400 mg', outcome: 'Missed', takenAt: null },
    ])
  })

  it('says how sure an estimate is, and nothing of what was measured', () => {
    const explanation = (fields: Partial<TimelineEntry>) => view(fields).confidenceExplanation
    expect(explanation({ entityType: 'meal', confidence: 'moderate' })).toBe('Confidence: Moderate')
    expect(explanation({ entityType: 'meal', confidence: 'high' })).toBeNull()
    // Training from an ordinary source isn't an estimate, so even low confidence stays
    // unmentioned. The next line differs only in its source, which makes the same record one.
    expect(explanation({ entityType: 'training', confidence: 'low' })).toBeNull()
    expect(explanation({ entityType: 'training', confidence: 'low', source: fromAssistant })).toBe('Confidence: Low')
  })
})

it('names a goal’s change of status by the new status, and a merge as such', () => {
  // `gone` is no known status of a goal, so it must end in the general key for the action, just
  // like a missing status.
  const keyOf = (status?: string) =>
    changeActionLabelKey({ entityType: 'goal', action: 'goal_status_change', afterData: { status } })
  expect([keyOf('paused'), keyOf('gone'), keyOf()]).toEqual([
    'activities.goalStatus.paused',
    'activities.action.goal_status_change',
    'activities.action.goal_status_change',
  ])
  expect(changeActionLabelKey({ entityType: 'endurance_merge', action: 'correct', afterData: {} })).toBe(
    'enduranceMerge.merged',
  )
})
