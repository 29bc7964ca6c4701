/*
 * Turns the subject of an assistant discussion into the request that names the evidence to
 * prepare. One switch on `kind` picks the identifying fields, turns ids into numbers and leaves
 * out optional fields that are empty.
 */
import type { AssistantContextRequest } from '@/contract/assistant/context'
import { RecordType } from '@/contract/records/timelineEntity'
import type { AssistantSubject } from './assistantDiscussion'

/**
 * With 45 sessions, only the first 30 ids go into the request, in the subject's own order.
 */
const mostEstimatedSessions = 30

/**
 * Spreading an empty, null or missing `variantCode` adds no key, so the request never carries a
 * blank variant.
 */
const exerciseReference = (exercise: { exerciseCode: string; variantCode?: string | null | undefined }) => ({
  exerciseCode: exercise.exerciseCode,
  ...(exercise.variantCode && { variantCode: exercise.variantCode }),
})

/** What the server is asked to prepare evidence for. */
export function assistantSubjectReference(subject: AssistantSubject): AssistantContextRequest {
  switch (subject.kind) {
    case 'exercise_recording': {
      // An exercise is named only when the recording has exactly one; with none or several, the
      // request holds just the kind.
      const [only, ...others] = subject.exercises
      return { kind: subject.kind, ...(only && others.length === 0 && exerciseReference(only)) }
    }
    case 'exercise_project':
      return { kind: 'exercise', exerciseCode: subject.exerciseCode }
    case 'exercise':
    case 'endurance_programme':
      return { kind: subject.kind, ...exerciseReference(subject) }
    case 'record': {
      const { kind, recordType, recordId, instanceId, exerciseCode } = subject
      const record = { kind, recordType, recordId: Number(recordId) }
      // Instance and exercise go along for training records only, even if another record's subject
      // has them.
      if (recordType !== RecordType.Training) return record
      return {
        ...record,
        ...(Boolean(instanceId) && { instanceId: Number(instanceId) }),
        ...(exerciseCode && { exerciseCode }),
      }
    }
    case 'plan': {
      const { kind, planItemId, planId } = subject
      // An empty `planId` is left out, since `Number('')` would turn it into 0.
      return { kind, planItemId: Number(planItemId), ...(Boolean(planId) && { planId: Number(planId) }) }
    }
    case 'whole_plan':
      return { kind: 'plan', planId: Number(subject.planId) }
    case 'goal':
      return { kind: subject.kind, goalId: Number(subject.goalId) }
    case 'energy_estimates': {
      const recordIds = subject.sessions.slice(0, mostEstimatedSessions).map(({ recordId }) => Number(recordId))
      return { kind: subject.kind, recordIds }
    }
    case 'overview':
      return { kind: subject.kind, domain: subject.domain, from: subject.from, through: subject.through }
    case 'endurance_review':
    case 'endurance_training':
      return { kind: subject.kind, sport: subject.sport }
    case 'target':
      return { kind: subject.kind, metricCode: subject.metricCode }
    default:
      return { kind: subject.kind }
  }
}
