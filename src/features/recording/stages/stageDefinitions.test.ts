/*
 * Checks which questions a bouldering draft raises in each phase, and what their answers write
 * back. `bouldering` wraps a draft as a stage exercise and returns it beside the subject, because
 * applied stages write through to that same draft. `activeSessionStages` then turns the subject
 * into stages whose ids are compared or whose answers are applied.
 */
import { expect, it, vi } from 'vitest'
import { recordingField } from '@tests/support/recordingFields'
import { draftStageExercise, type RecordingDraft } from '../logging/recordingDraft'
import { activeSessionStages, defineSessionStage, type SessionStageSubject } from './sessionStage'
import { activitySetupStage, climbingReviewStage, climbingSetupStage, effortStage } from './stageDefinitions'

/**
 * The order matters, as the expected ids follow it. Nothing is mounted here, so an empty object
 * serves as the component.
 */
const stages = [
  defineSessionStage(activitySetupStage, {}),
  defineSessionStage(climbingSetupStage, {}),
  defineSessionStage(climbingReviewStage, {}),
  defineSessionStage(effortStage, {}),
]
const fields = [
  ...['climbing_setting', 'perceived_exertion'].map((code) => recordingField(code, { scope: 'instance' })),
  ...['boulder_grade', 'ascent_outcome'].map((code) => recordingField(code, { valueKind: 'categorical' })),
]

function bouldering(values: RecordingDraft['values'], change: Partial<SessionStageSubject> = {}) {
  const draft: RecordingDraft = { exerciseCode: 'bouldering', values, entries: [], variant: '', description: '' }
  const exercises = [draftStageExercise({ exerciseCode: 'bouldering', label: 'Bouldering', fields }, draft)]
  // `change` comes last so that a case can override the flow or the domain.
  const subject: SessionStageSubject = { flow: 'live', domain: 'movement', exercises, ...change }
  return { draft, subject }
}

// A known setting silences the start question in a live workout, unless it is revisited; the log
// flow asks regardless. An effort already given, or another domain, drops the effort question.
it.each([
  ['start', {}, {}, ['climbing-setup']],
  ['start', { climbing_setting: 'outdoor' }, {}, []],
  ['start', { climbing_setting: 'outdoor' }, { revisit: true }, ['climbing-setup']],
  ['start', { climbing_setting: 'outdoor' }, { flow: 'log' }, ['climbing-setup']],
  ['start', { climbing_setting: 'outdoor' }, { flow: 'recording' }, ['activity-setup']],
  ['save', {}, {}, ['climbing-review', 'effort']],
  ['save', { perceived_exertion: '7' }, {}, ['climbing-review']],
  ['save', {}, { domain: 'mindfulness' }, ['climbing-review']],
] as const)('at %s, with %j and %j, asks %j', (phase, values, change, asked) => {
  expect(activeSessionStages(stages, phase, bouldering(values, change).subject).map(({ id }) => id)).toEqual(asked)
})

it('writes the answers, and celebrates a sent project once it is saved', () => {
  const celebrate = vi.fn()
  const { draft, subject } = bouldering(
    { climbing_setting: 'unspecified' },
    { flow: 'log', celebrate, afterSave: (callback) => callback(1) },
  )
  draft.entries.push({ id: 0, values: { ascent_outcome: 'flash' }, project: { projectId: 3 } })
  // The phases yield one and two stages, which fills the three names in order. All are activated
  // before any is applied.
  const [setup, review, effort] = [
    ...activeSessionStages(stages, 'start', subject),
    ...activeSessionStages(stages, 'save', subject),
  ]
  // Stands in for the host, which replaces the answer; the other two stages apply their initial
  // ones.
  Object.assign(review ?? {}, { answer: { descriptions: ['Sticky'] } })
  for (const stage of [setup, review, effort]) stage?.apply()
  // The untouched setup answer turned 'unspecified' into 'indoor', and the unanswered effort added
  // no key.
  expect(draft.values).toEqual({ climbing_setting: 'indoor' })
  expect(draft.description).toBe('Sticky')
  expect(celebrate).toHaveBeenCalledOnce()
})
