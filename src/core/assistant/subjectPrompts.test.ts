/*
 * Pins down what the assistant is told about a subject: the reference used to ask for evidence,
 * the instruction, the JSON beneath it and the order of the paragraphs. Most cases compare the
 * JSON as text, so the order of the keys counts as well as their values. The last group covers the
 * summary of a week, where parts without records are left out and a long list of planned items is
 * shortened.
 */
import { describe, expect, it } from 'vitest'
import type { WeekReview } from '@/contract/reads/weekReview'
import type { AssistantSubject } from './assistantDiscussion'
import { assistantDiscussionPrompt, assistantSubjectPrompt } from './subjectPrompts'
import { assistantSubjectReference } from './subjectReference'
import { weekReviewPrompt, weekReviewSummary } from './weekReviewPrompt'

const squat = { exerciseCode: 'back_squat', label: 'Squat', variantCode: 'paused' }
/**
 * The id is a string here, and the references below expect it as a number.
 */
const run = { kind: 'record', recordType: 'training', recordId: '7', exerciseCode: 'easy_run' } as const
/**
 * The null date shows how an exercise without a known last occurrence is written.
 */
const counted = (exerciseCode: string, instanceCount: number) => ({ exerciseCode, instanceCount, lastOccurredAt: null })

// One exercise is named in the reference, but with two only the kind remains. A meal loses the
// exercise code that a training record keeps. Of 45 sessions the first 30 ids are asked for, and
// equal ids are not merged. toEqual ignores keys that are undefined, so these cases do not tell a
// missing key from an undefined one.
it.each<[AssistantSubject, object]>([
  [
    { kind: 'exercise_recording', domain: 'movement', exercises: [squat] },
    { kind: 'exercise_recording', exerciseCode: 'back_squat', variantCode: 'paused' },
  ],
  [{ kind: 'exercise_recording', domain: 'movement', exercises: [squat, squat] }, { kind: 'exercise_recording' }],
  [
    { kind: 'exercise_project', exerciseCode: 'bouldering', project: {} },
    { kind: 'exercise', exerciseCode: 'bouldering' },
  ],
  [
    { kind: 'whole_plan', planId: '4', note: 'x' },
    { kind: 'plan', planId: 4 },
  ],
  [
    { kind: 'plan', itemKind: 'meal', planItemId: '9', planId: null },
    { kind: 'plan', planItemId: 9 },
  ],
  [
    { ...run, instanceId: '7001' },
    { ...run, recordId: 7, instanceId: 7001 },
  ],
  [
    { ...run, recordType: 'meal' },
    { kind: 'record', recordType: 'meal', recordId: 7 },
  ],
  [
    { kind: 'energy_estimates', sessions: Array.from({ length: 45 }, () => ({ recordId: '3' })) },
    { kind: 'energy_estimates', recordIds: Array.from({ length: 30 }, () => 3) },
  ],
])('asks for the evidence of %j', (subject, reference) => expect(assistantSubjectReference(subject)).toEqual(reference))

// The text is a single space, which trims to nothing, so the recording case falls back to its
// prepared question. Splitting at blank lines and dropping the first part leaves out the
// instruction. Undefined values vanish from the JSON, hence '{}' for programs, while null stays
// for exercises. In the catalogue "dip" is dropped for its count of 0 and "body_scan" for its
// domain. The project's own code 'b' replaces 'a', and stateVersion 0 is kept although planId null
// is not.
it.each<[AssistantSubject, string[]]>([
  [
    { kind: 'exercise_recording', domain: 'mindfulness', exercises: [] },
    ['{"domain":"mindfulness","exercises":[]}', 'Ask briefly what I did; use recent context for routine details.'],
  ],
  [{ kind: 'profile', needs: [] }, []],
  [{ kind: 'profile', needs: ['age', 'sex'] }, ['Nutrition references still need: age, sex.']],
  [{ kind: 'programs' }, ['{}']],
  [{ kind: 'exercises' }, ['{"exercises":null}']],
  [
    {
      kind: 'exercises',
      catalogue: [
        { domainCode: 'movement', exercises: [counted('plank', 2), counted('dip', 0)] },
        { domainCode: 'mindfulness', exercises: [counted('body_scan', 1)] },
      ],
    },
    ['{"exercises":{"plank":[2,null]}}'],
  ],
  [
    { kind: 'overview', domain: 'nutrition', section: 'today', through: '2026-03-05' },
    ['{"domain":"nutrition","date":"2026-03-05"}'],
  ],
  [{ kind: 'overview', domain: 'nutrition', section: 'energy' }, ['{"domain":"nutrition","section":"energy"}']],
  [
    { kind: 'exercise_project', exerciseCode: 'a', project: { name: 'Roof', exerciseCode: 'b' } },
    ['{"exerciseCode":"b","name":"Roof"}'],
  ],
  [
    { kind: 'plan', itemKind: 'meal', planItemId: '9', planId: null, stateVersion: 0 },
    ['{"itemKind":"meal","planItemId":"9","stateVersion":0}'],
  ],
  [
    { ...run, instanceId: 7001, domain: 'movement' },
    [
      '{"recordType":"training","recordId":"7","exerciseInstanceId":7001,"exerciseDomain":"movement","exerciseCode":"easy_run"}',
    ],
  ],
])('follows the instruction for %j with its data', (subject, paragraphs) =>
  expect(assistantSubjectPrompt(subject, ' ').split('\n\n').slice(1)).toEqual(paragraphs),
)

// A running exercise gets the workout detail only when an instance id is there too. The wish to
// complete a recording changes the instruction for training records alone: the meal with the same
// intent still gets the discussion text.
it.each<[AssistantSubject, string]>([
  [run, 'exercise record. The exact record is prepared below. Any'],
  [{ ...run, instanceId: 7001 }, 'exercise record. Use the supplied workout detail'],
  [{ ...run, domain: 'mindfulness' }, 'Zorvel Health mindfulness practice record.'],
  [{ ...run, intent: 'complete_recording' }, 'Help me complete this existing'],
  [
    { ...run, recordType: 'meal', intent: 'complete_recording' },
    "I'd like to discuss this existing Zorvel Health meal",
  ],
  [{ kind: 'goal', goalId: 1, title: 'Run', status: 'active' }, 'statuses=["active","paused","achieved","retired"] '],
])('tells the assistant what %j is', (subject, words) => expect(assistantSubjectPrompt(subject)).toContain(words))

it('puts the person’s words between the subject and the evidence', () => {
  // The typed words lose their outer spaces and come second, as this subject has no data of its
  // own. The null context still yields three closing paragraphs, the last of which says that no
  // evidence was prepared.
  expect(assistantDiscussionPrompt({ kind: 'muscle_load' }, ' Sore legs ', null).split('\n\n')).toEqual([
    'Discuss my Zorvel Health muscle load using the prepared get_recovery summary. Ask about soreness when relevant.',
    'Sore legs',
    expect.stringMatching(/^Use prepared evidence;/),
    expect.stringMatching(/^Relevant tools: get_recovery,/),
    expect.stringMatching(/^Prepared account evidence is unavailable/),
  ])
})

describe('a week', () => {
  // Each list is empty and each optional part null, so a case needs to fill in only what it is
  // about.
  const empty: WeekReview = {
    from: '2026-03-02',
    to: '2026-03-08',
    days: [],
    stepsAverage: null,
    stepsRecordedDays: 0,
    activities: [],
    milestones: [],
    planned: [],
    mealDays: [],
    sleep: null,
    goals: [],
    assistant: null,
    next: { plansAhead: false, activeGoal: true },
  }
  // These two parts stay even in an empty week, and so frame each expected summary.
  const week = '"week":{"from":"2026-03-02","through":"2026-03-08"}'
  const next = '"next":{"stepsPlannedAhead":false,"activeGoal":true}'
  // Only the second item is pending, and only the first is recorded. With 13 items that makes 12
  // completed and 1 pending, the latter with planItemId 2.
  const planned = (length: number): WeekReview['planned'] =>
    Array.from({ length }, (_, index) => ({
      planItemId: index + 1,
      date: '2026-03-02',
      title: 'Run',
      kind: 'workout',
      planType: null,
      status: index === 1 ? 'pending' : 'completed',
      recorded: index === 0,
    }))

  it('leaves out what has no records', () => {
    // Compared as text, because a key left out and a key set to undefined must both be absent from
    // what is sent.
    expect(JSON.stringify(weekReviewSummary(empty))).toBe(`{${week},${next}}`)
    expect(weekReviewPrompt(empty)).toContain('toDate="2026-03-08"; get_movement_progress')
  })

  it('rounds and counts what has', () => {
    // The average of 8000.5 steps becomes 8001 and 430.4 minutes become 430. A night of 0 minutes
    // counts as recorded and one of null does not, which gives 1. Of the changes only goals are
    // listed, since the others are 0. Unknown minutes stay null instead of being left out.
    const summary = weekReviewSummary({
      ...empty,
      stepsAverage: { value: 8000.5, lower: null, upper: null },
      stepsRecordedDays: 6,
      activities: [
        { code: 'a', label: 'Yoga', domain: 'movement', days: [{ date: '2026-03-02', minutes: null }], minutes: null },
      ],
      mealDays: ['2026-03-02'],
      sleep: {
        nights: [
          { date: '2026-03-02', minutes: 0 },
          { date: '2026-03-03', minutes: null },
        ],
        averageMinutes: 430.4,
        previousAverageMinutes: null,
      },
      assistant: {
        clients: [{ name: 'Claude', days: ['2026-03-02'] }],
        changes: { plans: 0, goals: 2, targets: 0, sources: 0 },
      },
    })
    expect(JSON.stringify(summary)).toBe(
      `{${week},"steps":{"dailyAverage":8001,"recordedDays":6},"activities":[{"label":"Yoga","domain":"movement","days":1,"minutes":null}],"mealDays":1,"sleep":{"averageMinutes":430,"previousWeekAverageMinutes":null,"recordedNights":1},"assistantUse":{"days":{"Claude":1},"changed":{"goals":2}},${next}}`,
    )
  })

  it('lists twelve planned items, and of more only the pending ones', () => {
    // Twelve is the edge: the items are still listed in full, and one more turns the list into
    // counts by status with the pending items beside them.
    expect(weekReviewSummary({ ...empty, planned: planned(12) })).toHaveProperty('planned.length', 12)
    expect(weekReviewSummary({ ...empty, planned: planned(13) })).toHaveProperty('planned', {
      statuses: { completed: 12, pending: 1 },
      pending: [{ planItemId: 2, date: '2026-03-02', title: 'Run', status: 'pending' }],
    })
  })
})
