/*
 * The shapes in which recorded exercises, sessions and meals are handed to their editors, as plain
 * data without behaviour. A session holds its exercises, and each exercise holds rows of fields
 * that carry their own units, options and rules.
 */
import type { EntryKind } from '@/contract/exercises/exerciseFields'
import type { ScaleFamily } from '@/contract/exercises/exerciseDefinition'
import type { Place } from '@/contract/records/place'
import type { FoodSource } from '@/contract/records/vocabulary'

interface CodeAndLabel {
  code: string
  label: string
}

export interface RecordedEditField {
  fieldCode: string
  value: number | string | null
  unit: string | null
  unitCode?: string | null
  scaleFamilyCode: string | null
  required: boolean
  integer: boolean
  options: CodeAndLabel[]
}

export interface RecordedEditRow {
  /** Null for the values of the exercise itself. */
  entry: number | null
  fields: RecordedEditField[]
  notes?: string | null
  label?: string | null
  externalUrl?: string | null
}

export interface ExerciseEditDraft {
  recordId: number
  /**
   * The session form finds drafts and removals by this id, so it must be unique within a session.
   */
  instanceId: number
  exerciseCode: string
  label: string
  /** What the recorded exercise may be changed to. */
  alternatives?: { exerciseCode: string; label: string }[]
  scales?: ScaleFamily[]
  variants?: CodeAndLabel[]
  entryKind?: EntryKind
  rows: RecordedEditRow[]
  /** The fields of a new entry; without them, those of the first recorded one. */
  entryFields?: RecordedEditField[]
  activeEnergy: { value: number } | null
  variant?: string | null
  description?: string | null
  location?: Place | null
}

/**
 * Compared with the form as plain text, so "9:00" and "09:00" would count as a change.
 */
interface LocalMoment {
  date: string
  time: string
}

export interface SessionEditDraft {
  recordId: number
  occurredAt: LocalMoment
  sessionTitle: string
  sessionNotes?: string | null
  /**
   * The form shows whole minutes: 5400 becomes "90", and null or 0 leaves the field empty.
   */
  durationSeconds?: number | null
  exercises: ExerciseEditDraft[]
  canAddExercises: boolean
}

export interface MealEditDraft {
  recordId: number
  occurredAt: LocalMoment
  title: string
  notes: string
  components: { index: number; name: string; quantity: number; unit: string; provider: FoodSource }[]
  trackedCodes: string[]
}
