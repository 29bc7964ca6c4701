import { describe, expect, it } from 'vitest'
import { AssistantContextRequestSchema } from './context'
import { handoffPreamble, handoffPrompt } from './handoff'
import { relevantAssistantTools } from './relevantTools'
import { allAssistantToolNames, assistantToolNames } from './tools'

describe('the tools', () => {
  it('are 66, each table key the name in camel case', () => {
    expect(new Set(allAssistantToolNames).size).toBe(66)
    for (const [key, name] of Object.entries(assistantToolNames)) {
      expect(key.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`)).toBe(name)
    }
  })

  it('are named for a subject once each, in a fixed order', () => {
    const record = { kind: 'record', recordType: 'training', recordId: 4, instanceId: 5 } as const
    expect(relevantAssistantTools({ ...record, exerciseCode: 'hangboard_repeaters' })).toEqual([
      'query_history',
      'correct_record',
      'get_exercises',
      'exercise_hangboarding_get',
    ])
    expect(relevantAssistantTools({ ...record, exerciseCode: 'road_ride' }).at(-1)).toBe('get_endurance_workout')
    expect(relevantAssistantTools({ kind: 'exercise', exerciseCode: 'trail_run' })).toEqual([
      'get_exercises',
      'query_history',
      'get_endurance_training',
      'update_endurance_programme',
      'get_plan',
      'upsert_plan',
      'log_training',
      'correct_record',
    ])
    const training = relevantAssistantTools({ kind: 'endurance_training', sport: 'running' })
    expect(training.filter((name) => name === 'query_history')).toHaveLength(1)
    expect(training.slice(-2)).toEqual(['update_plan_item', 'get_current_time'])
  })
})

describe('the hand-off prompt', () => {
  const tools = 'Relevant tools: get_profile_review, set_profile_facts.'
  const context = { generatedAt: '2026-03-01T08:00:00Z', handoffHints: [], evidence: [] }

  it('says when no evidence could be prepared', () => {
    expect(handoffPrompt(null, { kind: 'profile' }).split('\n\n')).toEqual([
      handoffPreamble,
      tools,
      expect.stringMatching(/^Prepared account evidence is unavailable\./),
    ])
  })

  it('carries hints and evidence where there are any', () => {
    const item = { source: 'get_goals', arguments: {}, status: 'ready', data: [1] } as const
    const full = { ...context, handoffHints: ['Be brief.', 'Ask first.'], evidence: [item] }
    expect(handoffPrompt(context, { kind: 'profile' })).toBe(`${handoffPreamble}\n\n${tools}`)
    expect(handoffPrompt(full, { kind: 'profile' }).split('\n\n').slice(2)).toEqual([
      'Handoff guidance:\nBe brief.\nAsk first.',
      `Prepared evidence (2026-03-01T08:00:00Z):\n${JSON.stringify([item])}`,
    ])
  })
})

it('prepares evidence for up to 30 records and reads ids as text', () => {
  const recordIds = Array.from({ length: 31 }, (_, index) => index + 1)
  expect(AssistantContextRequestSchema.safeParse({ kind: 'energy_estimates', recordIds }).success).toBe(false)
  expect(AssistantContextRequestSchema.parse({ kind: 'goal', goalId: '12' })).toEqual({ kind: 'goal', goalId: 12 })
})
