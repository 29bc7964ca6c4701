import type { SessionEditCommand } from '@/contract/exercises/exerciseRecords'
import type { SessionEditDraft } from '@/contract/reads/recordedEdits'
import { numberInForm } from '@/features/recording/fields/recordingForm'
import type { RecordingDraft } from '@/features/recording/logging/recordingDraft'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { clamp } from '@/foundation/numbers/statistics'
import { changedText, exerciseEditDraft, exerciseEditFromDraft, hasExerciseEditChanges } from './exerciseEdit'

/** What the person has typed about a recorded session. */
export interface SessionForm {
  date: string
  time: string
  title: string
  /** The title that the form began with. One that only names the exercises follows an added one. */
  recordedTitle: string
  notes: string
  /** In minutes. */
  duration: string
  /** The minutes that the form began with. An added exercise can lengthen the session under it. */
  recordedDuration: string
  /** By the id of the recorded exercise, so that they stay with it when the session is read again. */
  drafts: Record<number, RecordingDraft>
  removed: number[]
}

const minutesInDay = 1440

const minutesText = ({ durationSeconds }: SessionEditDraft) =>
  durationSeconds ? String(Math.round(durationSeconds / 60)) : ''

/** What was typed before the session was read again is kept. */
export function sessionForm(saved: SessionEditDraft, text: TextFunction, typed?: SessionForm | null): SessionForm {
  const drafts = saved.exercises.map((exercise) => [
    exercise.instanceId,
    typed?.drafts[exercise.instanceId] ?? exerciseEditDraft(exercise, text),
  ])
  return {
    ...saved.occurredAt,
    notes: saved.sessionNotes ?? '',
    removed: [],
    ...typed,
    title: typed && typed.title !== typed.recordedTitle ? typed.title : saved.sessionTitle,
    recordedTitle: saved.sessionTitle,
    duration: typed && typed.duration !== typed.recordedDuration ? typed.duration : minutesText(saved),
    recordedDuration: minutesText(saved),
    drafts: Object.fromEntries(drafts),
  }
}

/** Only what the person changed. */
export function sessionEditFromForm(saved: SessionEditDraft, form: SessionForm): SessionEditCommand['edit'] {
  const { date, time, removed } = form
  const sessionTitle = form.title.trim()
  const minutes = numberInForm(form.duration)
  const removeInstanceIds = saved.exercises.map(({ instanceId }) => instanceId).filter((id) => removed.includes(id))
  const exercises = saved.exercises
    .flatMap((exercise) => {
      const draft = form.drafts[exercise.instanceId]
      return draft && !removed.includes(exercise.instanceId) ? exerciseEditFromDraft(exercise, draft) : []
    })
    .filter(hasExerciseEditChanges)
  return {
    ...((date !== saved.occurredAt.date || time !== saved.occurredAt.time) && { occurredAt: { date, time } }),
    ...(sessionTitle !== saved.sessionTitle && { sessionTitle }),
    ...changedText('sessionNotes', form.notes, saved.sessionNotes),
    ...(form.duration.trim() !== minutesText(saved) && {
      durationSeconds: minutes === null ? null : clamp(Math.round(minutes), 1, minutesInDay) * 60,
    }),
    ...(exercises.length > 0 && { exercises }),
    ...(removeInstanceIds.length > 0 && { removeInstanceIds }),
  }
}
