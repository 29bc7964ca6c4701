/*
 * Adds a state for goals without a review to the contract's assessments, and labels known states
 * as well as unchecked values.
 */
import { GoalAssessment } from '@/contract/records/goal'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { keyFromCode } from '@/messages/messageKey'

export const GoalAssessmentState = { ...GoalAssessment, NotReviewed: 'not_reviewed' } as const
export type GoalAssessmentState = (typeof GoalAssessmentState)[keyof typeof GoalAssessmentState]

/**
 * Typed as unknown so that has accepts a value of any type; a key is built only after that check.
 */
const states: ReadonlySet<unknown> = new Set(Object.values(GoalAssessmentState))

export const assessmentLabel = (state: GoalAssessmentState, text: TextFunction): string =>
  text(`goals.assessment.${state}`)

/** For a value from outside; nothing when it is no assessment. */
export const tryAssessmentLabel = (value: unknown, text: TextFunction): string | undefined =>
  states.has(value) ? text(keyFromCode(`goals.assessment.${String(value)}`)) : undefined
