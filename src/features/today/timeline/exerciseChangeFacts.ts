/*
 * Turns the exercise changes stored in an entry's later data into labelled before and after texts.
 * The list is validated first; then each change is mapped on its own to a key, a label, the
 * exercise's name and its values written for the current locale. Field labels come from a small
 * table first and from ExerciseLabels for the rest.
 */
import { z } from 'zod'
import { type ExerciseChange, ExerciseChangeSchema, exerciseChangesField } from '@/contract/reads/exerciseChange'
import type { TimelineEntry } from '@/contract/reads/timeline'
import { ExerciseLabels } from '@/features/library/exercises/exerciseLabels'
import { recordedValueText } from '@/features/library/exercises/exerciseOccurrences'
import { dotted } from '@/foundation/formatting/dotted'
import type { Formatter } from '@/foundation/formatting/formatter'
import type { MessageKey } from '@/messages/messageKey'
import type { FieldChange } from './changeEntryDetail'

/**
 * The list is checked as a whole: a single item that doesn't fit leaves safeParse without data,
 * and the function then returns an empty list instead of throwing.
 */
const changesSchema = z.array(ExerciseChangeSchema)

/** What is no field of the exercise's form. */
const otherFields: Readonly<Record<string, MessageKey>> = {
  exercise: 'activities.detail.field.exercise',
  variant: 'activities.detail.field.variant',
  label: 'activities.detail.field.name',
  location: 'activities.detail.field.location',
  notes: 'activities.detail.field.notes',
  link: 'activities.detail.field.link',
}

/** What a correction has changed in the exercises of a session, in the person's words and units. */
export function exerciseChangeFacts(
  { afterData }: Pick<TimelineEntry, 'afterData'>,
  formatting: Formatter,
): FieldChange[] {
  const changes = afterData?.[exerciseChangesField]
  if (changes === undefined) return []
  const { text } = formatting
  const labels = new ExerciseLabels(text)
  // When a change carries no label for its field, the field's own name is handed on in its place.
  const fieldLabel = (field: string, label = field) => {
    const key = otherFields[field]
    return key ? text(key) : labels.field(field, label)
  }
  return (changesSchema.safeParse(changes).data ?? []).map((changed: ExerciseChange) => {
    const { exerciseCode, schemaCode, label, entry, field, change, before, after } = changed
    const valueText = (value: typeof before) =>
      value && recordedValueText(value, formatting.locale(), { code: exerciseCode, schema: { code: schemaCode } })
    // An absent value stays absent here. If only the old one exists, after says that nothing is
    // recorded; if neither does, after names the kind of change instead.
    const [old, now] = [valueText(before), valueText(after)]
    const subject = labels.name(exerciseCode, label)
    return {
      key: dotted(exerciseCode, entry?.number, field),
      label: dotted(
        subject,
        entry && text(`exercise.entries.${entry.kind}.entry`, { number: entry.number }),
        field && fieldLabel(field, (after ?? before)?.label),
      ),
      subject,
      ...(old && { before: old }),
      after: now ?? text(old ? 'common.notRecorded' : `activities.detail.${change}`),
    }
  })
}
