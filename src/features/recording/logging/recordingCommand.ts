/*
 * Builds what is sent for one log from its exercises and the session they belong to. Each draft
 * becomes a record; the first is spread over the top level and the others go into
 * additionalExercises, so order matters. Exercises that join a recorded session carry its id and
 * no title.
 */
import type { ExerciseRecording } from '@/contract/exercises/exerciseRecords'
import type { DateAndTime } from '@/foundation/dates/zonedDateAndTime'
import { clamp } from '@/foundation/numbers/statistics'
import { numberInForm } from '../fields/recordingForm'
import { type RecordingDraft, type RecordingSelection, recordFromDraft } from './recordingDraft'

export interface LoggedExercise {
  /** Keys its section: the same exercise may be logged twice. */
  readonly key: string
  readonly selection: RecordingSelection
  readonly draft: RecordingDraft
}

export type RecordingCommand = Omit<ExerciseRecording, 'requestId'>

interface LoggedSession {
  readonly occurredAt: DateAndTime
  /** Minutes, as typed. */
  readonly duration: string
  readonly sessionTitle?: string
  /** The recorded session that the exercises join. */
  readonly recordId?: number
}

export function recordingCommand(
  exercises: readonly LoggedExercise[],
  { occurredAt, duration, sessionTitle, recordId }: LoggedSession,
): RecordingCommand {
  const [first, ...others] = exercises.map(({ selection, draft }) => recordFromDraft(selection.fields, draft))
  if (!first) throw new Error('A log has at least one exercise.')
  // Empty or zero minutes leave the duration out. Anything above is rounded and kept within a day:
  // 0.4 becomes 1 minute, or 60 s, and 2000 becomes 1440 minutes, or 86400 s.
  const minutes = numberInForm(duration) ?? 0
  return {
    ...first,
    occurredAt: { ...occurredAt },
    ...(minutes > 0 && { durationSeconds: clamp(Math.round(minutes), 1, 1440) * 60 }),
    ...(others.length > 0 && { additionalExercises: others }),
    ...(recordId === undefined ? sessionTitle && { sessionTitle } : { recordId }),
  }
}
