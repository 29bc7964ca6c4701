/*
 * Turns one changed record into the title, detail and meta text that the timeline shows for it.
 * presentChange merges the data from before and after the change, picks a presenter by entity type
 * from a table, and adds the date that the record stands for. The presenters share one signature
 * and read loosely typed payload fields by name, trying them in order of preference and ending
 * with a localised word or the caller's title. They keep no state between calls, so the result
 * rests on the entry and the formatter alone.
 */
import { LabAlert } from '@/contract/reads/labReference'
import type { TimelineEntry } from '@/contract/reads/timeline'
import { RecordType, type TimelineEntityType } from '@/contract/records/timelineEntity'
import { keyedLabel } from '@/core/locale/keyedLabel'
import { isPlainObject } from '@/foundation/storage/json'
import { tryAssessmentLabel } from '@/features/today/goals/goalAssessment'
import { ValueRangeLabel } from '@/foundation/formatting/valueRangeLabel'
import { compareInstants, parseInstant } from '@/foundation/dates/instants'
import type { Formatter } from '@/foundation/formatting/formatter'
import { formatMinutes } from '@/foundation/units/formatMinutes'
import { profileFactLabelKeys } from '@/messages/codes/profileFactKeys'
import { codeToWords } from './codeToWords'
import { firstPayloadText, measurementValueText, numericPayloadValue, type Payload } from './payloadTexts'

export interface ChangeText {
  readonly title: string
  readonly detail?: string | undefined
  readonly meta?: string | undefined
}

/**
 * Only recordChangeText and checkInChangeText, which builds on it, use fallbackTitle; the other
 * presenters bring a last resort of their own.
 */
export type ChangePresenter = (formatting: Formatter, payload: Payload, fallbackTitle: string) => ChangeText

export const shortDate: Intl.DateTimeFormatOptions = { day: 'numeric', month: 'short', year: 'numeric' }

/**
 * Gives undefined rather than an empty string when no name is left, so a meal without named
 * components has no detail and an intake without names takes its outcome as the title. Parts that
 * are no object or have no name yield an empty list and vanish in flatMap. The Set drops repeats:
 * Zinc, Iron, Zinc becomes "Zinc, Iron".
 */
function namesIn(formatting: Formatter, parts: unknown): string | undefined {
  if (!Array.isArray(parts)) return undefined
  const names = parts.flatMap(
    (part: unknown) => (isPlainObject(part) && firstPayloadText(formatting, part, 'name')?.trim()) || [],
  )
  return [...new Set(names)].join(', ') || undefined
}

const profileFactChangeText: ChangePresenter = (formatting, payload) => {
  const { text } = formatting
  const code = firstPayloadText(formatting, payload, 'factCode')
  // Without a label the code itself is put into words, so sleep_goal reads "Sleep goal"; the
  // general word for a profile is left for a payload with neither.
  const label = firstPayloadText(formatting, payload, 'label') ?? (code ? codeToWords(code) : text('common.profile'))
  return {
    title: code ? keyedLabel(text, profileFactLabelKeys, code, label) : label,
    detail: measurementValueText(formatting, payload['value'], payload['unit'], code),
  }
}

const mealChangeText: ChangePresenter = (formatting, payload) => {
  const energy = numericPayloadValue(payload['energyKcal'])
  // A missing bound is passed on as null, while missing energy leaves out meta altogether. An
  // energy of 0 is a value and is still written.
  const bound = (field: string) => numericPayloadValue(payload[field]) ?? null
  return {
    title: firstPayloadText(formatting, payload, 'title') ?? formatting.text('activities.detail.meal'),
    detail: firstPayloadText(formatting, payload, 'description') ?? namesIn(formatting, payload['components']),
    meta:
      energy === undefined
        ? undefined
        : new ValueRangeLabel(
            formatting,
            energy,
            bound('energyKcalLower'),
            bound('energyKcalUpper'),
            'kcal',
          ).intervalDescription(),
  }
}

const dailyIntakeChangeText: ChangePresenter = (formatting, payload) => {
  const items: readonly unknown[] = Array.isArray(payload['items']) ? payload['items'] : []
  // Whatever isn't marked as missed counts as taken, even an item without a status. Three items
  // with one missed give taken 2 and missed 1; a payload without a list gives a taken count of 0.
  const taken = items.filter((item) => isPlainObject(item) && item['status'] !== 'missed').length
  const missed = items.length - taken
  const outcome =
    missed > 0
      ? formatting.text('activities.detail.intakeOutcomeCount', { taken, missed })
      : formatting.text('activities.detail.takenCount', { count: taken })
  const names = namesIn(formatting, items)
  const detail = firstPayloadText(formatting, payload, 'note')
  // The outcome moves to meta when there are names, and has to be the title when there are none.
  return names ? { title: names, detail, meta: outcome } : { title: outcome, detail }
}

const trainingChangeText: ChangePresenter = (formatting, payload) => {
  const minutes = numericPayloadValue(payload['durationMinutes'])
  return {
    title:
      firstPayloadText(formatting, payload, 'sessionTitle', 'session_title', 'title') ??
      formatting.text('common.movement'),
    detail: firstPayloadText(formatting, payload, 'notes', 'details', 'description'),
    meta: minutes === undefined ? undefined : formatMinutes(minutes),
  }
}

const observationChangeText: ChangePresenter = (formatting, payload) => {
  const code = firstPayloadText(formatting, payload, 'metricCode') ?? formatting.text('activities.detail.measurement')
  const value =
    measurementValueText(formatting, payload['value'], payload['unit'], code) ??
    formatting.text('common.notRecorded').toLocaleLowerCase(formatting.localeTag)
  // The value becomes part of two message keys, so only a known alert may pass; any other leaves
  // both detail and meta undefined.
  const alert = Object.values(LabAlert).find((known) => known === payload['alert'])
  return {
    title: `${formatting.metricLabel(code, codeToWords(code))} · ${value}`,
    detail: alert && formatting.text(`bodyLabs.alertStep.${alert}`),
    meta: alert && formatting.text(`bodyLabs.alert.${alert}`),
  }
}

const medicalEventChangeText: ChangePresenter = (formatting, payload) => {
  const scheduledFor = firstPayloadText(formatting, payload, 'scheduledFor')
  return {
    title: firstPayloadText(formatting, payload, 'title') ?? formatting.text('activities.detail.careEvent'),
    detail: firstPayloadText(formatting, payload, 'notes', 'provider'),
    meta: scheduledFor && formatting.date(scheduledFor, shortDate),
  }
}

/**
 * Four entity types in the table below share this presenter, so a change here shows in all of
 * them. The detail prefers the statement, then the label of the assessment, and only then the
 * recommended action or the notes.
 */
const goalChangeText: ChangePresenter = (formatting, payload) => ({
  title: firstPayloadText(formatting, payload, 'goalTitle', 'title') ?? formatting.text('activities.detail.goal'),
  detail:
    firstPayloadText(formatting, payload, 'statement') ??
    tryAssessmentLabel(payload['assessment'], formatting.text) ??
    firstPayloadText(formatting, payload, 'recommendedAction', 'notes'),
})

export const programChangeText: ChangePresenter = (formatting, payload) => {
  // The text found may be a bare code, which is why it goes through codeToWords below:
  // base_building becomes "Base building".
  const title = firstPayloadText(formatting, payload, 'title', 'label', 'programCode')
  const phase = firstPayloadText(formatting, payload, 'phaseLabel', 'phaseCode')
  return { title: codeToWords(title ?? formatting.text('common.profile')), detail: phase && codeToWords(phase) }
}

/** For every sort of record without a text of its own. */
export const recordChangeText: ChangePresenter = (formatting, payload, fallbackTitle) => ({
  title: firstPayloadText(formatting, payload, 'title', 'name', 'filename', 'label') ?? fallbackTitle,
  detail: firstPayloadText(formatting, payload, 'description', 'summary', 'statement', 'notes', 'question', 'note'),
})

/**
 * Keeps the general title and detail and adds the score. Only an unreadable or absent score leaves
 * meta out; a score of 0 is written.
 */
const checkInChangeText: ChangePresenter = (formatting, payload, fallbackTitle) => {
  const score = numericPayloadValue(payload['score'])
  return {
    ...recordChangeText(formatting, payload, fallbackTitle),
    meta: score === undefined ? undefined : formatting.text('activities.detail.score', { score }),
  }
}

/**
 * An entity type that isn't listed gets recordChangeText in presentChange, so a new type needs a
 * line only when the general fields don't describe it.
 */
const presenters: Readonly<Partial<Record<TimelineEntityType, ChangePresenter>>> = {
  profile_fact: profileFactChangeText,
  meal: mealChangeText,
  daily_intake: dailyIntakeChangeText,
  training: trainingChangeText,
  observation: observationChangeText,
  medical_event: medicalEventChangeText,
  goal: goalChangeText,
  goal_check_in: goalChangeText,
  goal_indicator_record: goalChangeText,
  goal_review: goalChangeText,
  user_program: programChangeText,
  [RecordType.Subjective]: checkInChangeText,
}

type ChangedEntry = Pick<TimelineEntry, 'entityType' | 'beforeData' | 'afterData' | 'recordOccurredAt'>

export function presentChange(formatting: Formatter, entry: ChangedEntry, fallbackTitle: string): ChangeText {
  // The later data wins field by field, and a field that only the earlier data has stays readable.
  // Spreading null or undefined adds nothing, so an entry with just one of the two works as well.
  const payload = { ...entry.beforeData, ...entry.afterData }
  const present = presenters[entry.entityType] ?? recordChangeText
  const change = present(formatting, payload, fallbackTitle)
  const recordedFor = entry.recordOccurredAt ?? payload['occurredAt']
  // The payload's occurredAt can be of any type, and a string need not be a date. Either way the
  // change is returned undated instead of passing an unusable value to the formatter.
  if (typeof recordedFor !== 'string' || Number.isNaN(parseInstant(recordedFor).getTime())) return change
  // An appointment's own date says it already.
  const { scheduledFor } = payload
  // A change without meta shows no date yet, so it gets one below even when both instants are
  // equal.
  if (change.meta && typeof scheduledFor === 'string' && compareInstants(scheduledFor, recordedFor) === 0) return change
  const date = formatting.text('activities.recordedFor', { date: formatting.date(recordedFor) })
  return { ...change, meta: change.meta ? `${change.meta} · ${date}` : date }
}
