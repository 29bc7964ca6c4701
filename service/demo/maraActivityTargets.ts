/*
 * Gives the demo person three activity targets, each on the one day whose age is its key in the
 * table. The rules are written in the schema's input form and parsed before they are stored.
 */
import type { z } from 'zod'
import { ActivityTargetRuleSchema } from '@/contract/records/activityTargets'
import { activityTargetKind } from '../movement/activityRules'
import type { Workspace } from '../storage/workspace'
import type { DiaryEvent } from './diary'

/**
 * Turns codes into the selectors a rule expects: 'easy_run' becomes { exerciseCode: 'easy_run' }.
 */
const selecting = (...codes: string[]) => codes.map((exerciseCode) => ({ exerciseCode }))

/** By days since the first. */
const targets: Readonly<Record<number, { label: string; rule: z.input<typeof ActivityTargetRuleSchema> }>> = {
  13: {
    label: 'Strength sessions',
    rule: {
      evidence: { measure: 'sessions', exercises: selecting('back_squat', 'dumbbell_bench_press') },
      threshold: { value: 2 },
    },
  },
  61: {
    label: 'Running distance',
    rule: {
      evidence: {
        measure: 'sum',
        fieldCode: 'distance',
        exercises: selecting('running_session', 'easy_run', 'tempo_run', 'long_run_session'),
      },
      threshold: { value: 14_000 },
    },
  },
  90: {
    label: 'Boulder pyramid',
    rule: {
      evidence: { measure: 'grade_pyramid', fieldCode: 'boulder_grade', completedOnly: true },
      period: 'month',
      threshold: { value: 7 },
      buckets: [
        { grade: { scaleCode: 'font_boulder', label: '6A' }, requiredCount: 1 },
        { grade: { scaleCode: 'font_boulder', label: '5+' }, requiredCount: 2 },
        { grade: { scaleCode: 'font_boulder', label: '5' }, requiredCount: 4 },
      ],
    },
  },
}

export function maraActivityTargetEvents(workspace: Workspace, _day: string, age: number): DiaryEvent[] {
  // The age must match exactly, so a day between the keys, such as 14, adds nothing.
  const target = targets[age]
  if (!target) return []
  // Parsed while the day is planned, so a rule that breaks the schema throws before any event of
  // that day is written.
  const rule = ActivityTargetRuleSchema.parse(target.rule)
  return [{ time: '20:40', write: (at) => workspace.add(activityTargetKind, at, { label: target.label, rule }) }]
}
