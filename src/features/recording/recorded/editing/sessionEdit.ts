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
  notes: string
  /** In minutes. */
  duration: string
  /** By the id of the recorded exercise, so that they stay with it when the session is read again. */
  drafts: Record<number, RecordingDraft>
  removed: number[]
  /** The session that the form was made from. An added exercise or another window can change it under the form. */
  readonly saved: SessionEditDraft
}

const minutesInDay = 1440

const minutesText = ({ durationSeconds }: SessionEditDraft) =>
  durationSeconds ? String(Math.round(durationSeconds / 60)) : ''

const textsOf = (saved: SessionEditDraft) => ({
  ...saved.occurredAt,
  title: saved.sessionTitle,
  notes: saved.sessionNotes ?? '',
  duration: minutesText(saved),
})

function changedDraft({ saved, drafts }: SessionForm, instanceId: number): RecordingDraft | undefined {
  const exercise = saved.exercises.find((one) => one.instanceId === instanceId)
  const draft = drafts[instanceId]
  return exercise && draft && hasExerciseEditChanges(exerciseEditFromDraft(exercise, draft)) ? draft : undefined
}

/** What was typed before the session was read again is kept; what was not touched follows the session. */
export function sessionForm(saved: SessionEditDraft, text: TextFunction, typed?: SessionForm | null): SessionForm {
  const texts = textsOf(saved)
  const before = typed && textsOf(typed.saved)
  const textOf = (name: keyof typeof texts) => (typed && typed[name] !== before?.[name] ? typed : texts)[name]
  const drafts = saved.exercises.map((exercise) => [
    exercise.instanceId,
    (typed && changedDraft(typed, exercise.instanceId)) ?? exerciseEditDraft(exercise, text),
  ])
  return {
    date: textOf('date'),
    time: textOf('time'),
    title: textOf('title'),
    notes: textOf('notes'),
    duration: textOf('duration'),
    drafts: Object.fromEntries(drafts),
    removed: typed?.removed ?? [],
    saved,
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
