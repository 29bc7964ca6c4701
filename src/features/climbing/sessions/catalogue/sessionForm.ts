/*
 * Translates between a stored climbing session and the flat fields of its edit form. Opening fills
 * gaps with defaults, and submitting moves the order and both rests back into the prescription.
 * The result is still unchecked, because emptied numbers pass through as null.
 */
import { ClimbingOrder, type Prescription } from '@/contract/exercises/prescription'
import { ClimbingFocus, type StoredClimbingSession } from '@/contract/programmes/climbingSessions'
import { jsonClone } from '@/foundation/storage/json'

/** An emptied number field holds null. */
export interface SessionForm {
  title: string
  summary: string
  description: string
  gradeHint: string
  focus: ClimbingFocus
  minutes: number | null
  order: ClimbingOrder
  attemptRestSeconds: number | null
  restSeconds: number | null
  prescription: Prescription
}

const usualRestSeconds = 120

/**
 * A new session starts with one climb of one attempt. A stored one without rests opens with 120
 * seconds for each. The prescription is cloned so that editing cannot change the stored session.
 */
export function climbingSessionForm(session?: StoredClimbingSession): SessionForm {
  const prescription: Prescription = session?.prescription ?? {
    entries: [{ values: [{ fieldCode: 'attempts', value: 1 }] }],
  }
  return {
    title: session?.title ?? '',
    summary: session?.summary ?? '',
    description: session?.description ?? '',
    gradeHint: session?.gradeHint ?? '',
    focus: session?.focus ?? ClimbingFocus.Technique,
    minutes: session?.minutes ?? 30,
    order: prescription.climbing?.order ?? ClimbingOrder.ByClimb,
    attemptRestSeconds: prescription.climbing?.attemptRestSeconds ?? usualRestSeconds,
    restSeconds: prescription.restSeconds ?? usualRestSeconds,
    prescription: jsonClone(prescription),
  }
}

/** Still to be validated. */
export function sessionFromForm(form: SessionForm, exerciseCode: string): unknown {
  // These fields are taken out so that the spread does not put them at the top level. A blank
  // grade hint is left out altogether.
  const { gradeHint, order, attemptRestSeconds, restSeconds, prescription, ...plain } = form
  return {
    ...plain,
    exerciseCode,
    ...(gradeHint.trim() && { gradeHint }),
    prescription: { ...prescription, restSeconds, climbing: { attemptRestSeconds, order } },
  }
}
