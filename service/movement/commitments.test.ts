import { afterEach, beforeEach, expect, it } from 'vitest'
import type { z } from 'zod'
import { type ActivityEvidenceSchema, ActivityTargetRuleSchema } from '@/contract/records/activityTargets'
import type { Workspace } from '../storage/workspace'
import { recordSession } from '../workouts/recordSession'
import { activityTargetKind, commitmentsOf } from './commitments'
import { demoPeople } from '../demo/people'
import { Service } from '../service'

let service: Service
let workspace: Workspace
beforeEach(() => {
  service = new Service({ database: ':memory:', now: () => new Date('2024-03-13T12:00:00Z') })
  const person = demoPeople[0] ?? expect.fail('There is nobody to train.')
  workspace = service.workspace(service.accounts.create({ ...person, timezone: 'Europe/Zurich' }))
})
afterEach(() => service.close())

const told = (values: Record<string, number | string>) => ({
  values: Object.entries(values).map(([fieldCode, value]) => ({ fieldCode, value })),
})

function done(day: string, exerciseCode: string, ...entries: Record<string, number | string>[]): void {
  recordSession(workspace, {
    startedAt: `${day}T10:00:00Z`,
    exercises: [{ exerciseCode, values: [], entries: entries.map(told) }],
  })
}

function committed(rule: z.input<typeof ActivityTargetRuleSchema>, since = '2024-03-11') {
  workspace.add(activityTargetKind, `${since}T10:00:00Z`, {
    label: 'Target',
    rule: ActivityTargetRuleSchema.parse(rule),
  })
  return commitmentsOf(workspace, 'movement')[0]
}

it('judges each past week, and leaves the one in which it was set uncounted', () => {
  for (const day of ['2024-02-22', '2024-02-26', '2024-03-03', '2024-03-05', '2024-03-12'])
    done(day, 'back_squat', { repetitions: 5 })
  done('2024-03-06', 'push_up', { repetitions: 5 })
  const commitment = committed(
    { evidence: { measure: 'sessions', exercises: [{ exerciseCode: 'back_squat' }] }, threshold: { value: 2 } },
    '2024-02-21',
  )
  expect(
    commitment?.history?.map(({ startOn, value, evaluation, applicability }) => [
      startOn,
      value,
      evaluation,
      applicability,
    ]),
  ).toEqual([
    ['2024-02-19', 1, 'not_met', 'partial'],
    ['2024-02-26', 2, 'met', 'full'],
    ['2024-03-04', 1, 'not_met', 'full'],
  ])
  expect(commitment?.movement).toMatchObject({ value: 1, evaluation: 'in_progress', daysRemaining: 4 })
  expect(commitmentsOf(workspace, 'mindfulness')).toEqual([])
})

it.each<[z.input<typeof ActivityEvidenceSchema>, object]>([
  [{ measure: 'entries' }, { value: 4 }],
  [
    { measure: 'sum', fieldCode: 'weight' },
    { value: 200, unitCode: 'kg', issues: [{ code: 'missing_field', count: 1 }] },
  ],
  [
    {
      measure: 'best',
      fieldCode: 'repetitions',
      numericQualifiers: [{ fieldCode: 'weight', comparison: { value: 70 } }],
    },
    { value: 5 },
  ],
  [{ measure: 'active_days', fieldCode: 'repetitions', minimumDailyQuantity: 15 }, { value: 1 }],
])('measures %j', (evidence, expected) => {
  done('2024-03-11', 'back_squat', { weight: 50, repetitions: 12 }, { weight: 70, repetitions: 5 })
  done('2024-03-12', 'back_squat', { weight: 80, repetitions: 3 }, { repetitions: 10 })
  expect(committed({ evidence, threshold: { value: 1 } })?.movement).toMatchObject(expected)
})

it('fills a pyramid with sends alone, and no grade beyond its places', () => {
  const climb = (grade: string, ascent_outcome: string) => ({ boulder_grade: `font_boulder:${grade}`, ascent_outcome })
  done('2024-03-12', 'bouldering', climb('6A', 'flash'), climb('6A', 'completed'), climb('6B', 'attempted'))
  const commitment = committed({
    evidence: { measure: 'grade_pyramid', fieldCode: 'boulder_grade', completedOnly: true },
    threshold: { value: 2 },
    buckets: ['6A', '6B'].map((label) => ({ grade: { scaleCode: 'font_boulder', label }, requiredCount: 1 })),
  })
  expect(commitment?.movement).toMatchObject({
    value: 1,
    evaluation: 'in_progress',
    buckets: [{ count: 2 }, { count: 0 }],
  })
})
