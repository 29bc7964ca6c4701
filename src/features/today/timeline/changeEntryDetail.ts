/*
 * Turns the raw data before and after a change into texts that a timeline entry can show.
 * `changes` walks the watched fields, has `fieldText` word both sides and keeps those whose
 * wording differs; `detailChanges` then drops what the summary already says. Items of a daily
 * intake and the note on confidence are worked out separately from the same entry. Everything is
 * computed on access, and nothing is stored beyond what the constructor receives. Payloads are
 * loosely typed, so each value is checked before it is used.
 */
import type { TimelineEntry } from '@/contract/reads/timeline'
import { goalStatuses } from '@/contract/records/goal'
import { TimelineChangeAction, TimelineEntityType } from '@/contract/records/timelineEntity'
import { Confidence, RecordSourceType } from '@/contract/records/vocabulary'
import { isDayKey } from '@/foundation/dates/instants'
import type { Formatter } from '@/foundation/formatting/formatter'
import { textForCode } from '@/foundation/formatting/textFunction'
import { isPlainObject } from '@/foundation/storage/json'
import { roundForDisplay } from '@/foundation/units/displayPrecision'
import { formatMinutes } from '@/foundation/units/formatMinutes'
import { formatPlainQuantity } from '@/foundation/units/formatNumber'
import { unitLabelKey } from '@/foundation/units/unitLabelKey'
import { keyFromCode } from '@/messages/messageKey'
import { shortDate } from './changeText'
import { codeToWords } from './codeToWords'
import { firstPayloadText, measurementValueText, numericPayloadValue, type Payload } from './payloadTexts'
import { unitLabel } from '@/foundation/units/unitLabel'

export interface FieldChange {
  readonly key: string
  readonly label: string
  /** What it belongs to, if the label names more than that. */
  readonly subject?: string
  /** Absent when the field is new. */
  readonly before?: string
  /**
   * When a value was taken away, this is the text for "not recorded" and not an empty string.
   */
  readonly after: string
}

export interface IntakeItem {
  readonly kind: string
  readonly name: string
  readonly dose: string
  readonly status: 'taken' | 'missed'
  readonly outcome: string
  readonly takenAt: string | null
}

/** Records that such a source has brought may rest on an estimate. */
export const confidenceSourceTypes: ReadonlySet<RecordSourceType> = new Set([
  RecordSourceType.AiInference,
  RecordSourceType.Document,
  RecordSourceType.ManualImport,
])

/** What an entry says anyway; only a correction names it as changed. */
const correctedFields = {
  title: 'name',
  happenedAt: 'time',
  notes: 'notes',
  description: 'description',
  averageHeartRate: 'heartRate',
} as const
/** Too long to be shown twice: the entry has the new text. */
const longTexts: ReadonlySet<string> = new Set(['notes', 'description'])

const watchedFields = {
  ...correctedFields,
  durationMinutes: 'duration',
  rpe: 'effort',
  energyKcal: 'energy',
  value: 'value',
  score: 'rating',
  severity: 'intensity',
  status: 'status',
  chronicity: 'course',
  clinicalStatus: 'currentStatus',
  startedOn: 'started',
  endedOn: 'ended',
  scheduledFor: 'scheduledFor',
  flow: 'flow',
} as const

/** From the highest value that counts as it; what is above the last one has the word after it. */
const effortSteps = [2, 4, 6, 8]
/**
 * One word more than there are steps. An effort of 7 is above 6 but not above 8, so it is `hard`;
 * 9 is above the last step and becomes `veryHard`.
 */
const effortWords = ['easy', 'light', 'moderate', 'hard', 'veryHard'] as const
const intensitySteps = [1, 2, 3, 4]
/**
 * Again one word longer than its steps: 2 gives `mild`, 5 gives `severe`.
 */
const intensityWords = ['veryMild', 'mild', 'moderate', 'strong', 'severe'] as const

/**
 * The steps must ascend, because the first one that isn't below the value wins. A value above them
 * all finds no index and takes the word at `steps.length`. The first word is the fallback if the
 * lists don't fit together.
 */
function step<Word>(steps: readonly number[], words: readonly [Word, ...Word[]], value: number): Word {
  const index = steps.findIndex((highest) => value <= highest)
  return words[index < 0 ? steps.length : index] ?? words[0]
}

type DetailedEntry = Pick<TimelineEntry, 'entityType' | 'action' | 'beforeData' | 'afterData' | 'confidence'> & {
  readonly sourceType: RecordSourceType | undefined
}

/** What of a record has changed, beyond the line that sums the change up. */
export class ChangeEntryDetail {
  constructor(
    private readonly entry: DetailedEntry,
    private readonly formatting: Formatter,
    private readonly summary: string,
    private readonly summaryDetail: string | undefined,
  ) {}

  get isRemoval(): boolean {
    return this.entry.action === TimelineChangeAction.Retract
  }

  get changes(): FieldChange[] {
    const before = this.entry.beforeData ?? {}
    const after = this.entry.afterData ?? {}
    // Uses the same reading as `fieldText`, so a blank text or null counts as no value, while 0 is
    // one.
    const hasValue = (data: Payload, key: string) => firstPayloadText(this.formatting, data, key) !== undefined
    const isCorrection = this.entry.action === TimelineChangeAction.Correct
    // The result follows the order of `watchedFields`, not that of the payload.
    return Object.entries(watchedFields).flatMap(([key, name]) => {
      const hadValue = hasValue(before, key)
      if (!hadValue && !hasValue(after, key)) return []
      // Outside a correction these fields would only repeat the entry itself.
      if (key in correctedFields && !isCorrection) return []
      // Has to come before `fieldText`, which has no case for long texts and would treat them as
      // codes.
      if (longTexts.has(key)) return this.textChange(key, before[key], after[key])
      const newText = this.fieldText(key, after)
      const oldText = hadValue ? this.fieldText(key, before) : undefined
      // Compares the wording, not the values: an effort that goes from 7 to 8 is `hard` both times
      // and isn't listed.
      if (oldText === newText) return []
      // The value of a profile fact is labelled with the summary, because the general word for the
      // field wouldn't tell which fact it is.
      const isFact = key === 'value' && this.entry.entityType === TimelineEntityType.ProfileFact
      const label = isFact ? this.summary : this.formatting.text(`activities.detail.field.${name}`)
      // `before` is left out altogether when there was no value, and `detailChanges` relies on
      // that to recognise a new field.
      return [{ key, label, ...(oldText === undefined ? {} : { before: oldText }), after: newText }]
    })
  }

  /**
   * A removal always changes the status, so that line is dropped. A new value is dropped if the
   * summary detail has the same text; one with an earlier value stays, since the summary doesn't
   * show the comparison.
   */
  get detailChanges(): FieldChange[] {
    return this.changes.filter(({ key, before, after }) => {
      if (this.isRemoval && key === 'status') return false
      return before !== undefined || after !== this.summaryDetail
    })
  }

  get intakeItems(): IntakeItem[] {
    const items = this.entry.afterData?.['items']
    if (this.entry.entityType !== TimelineEntityType.DailyIntake || !Array.isArray(items)) return []
    // Entries that are no objects, or whose name is missing or blank, disappear from the list
    // without an error.
    return items.flatMap((item: unknown) => {
      const name = isPlainObject(item) && typeof item['name'] === 'string' ? item['name'].trim() : ''
      return isPlainObject(item) && name ? [this.intakeItem(item, name)] : []
    })
  }

  /**
   * Meals and observations count as estimates whatever their source. Other types depend on the
   * source, and without a known one the answer is no.
   */
  get hasEstimatedDetails(): boolean {
    const { entityType, sourceType } = this.entry
    if (entityType === TimelineEntityType.Meal || entityType === TimelineEntityType.Observation) return true
    return sourceType !== undefined && confidenceSourceTypes.has(sourceType)
  }

  /**
   * Null means that there is nothing to explain: no confidence is given, it is high, or the record
   * isn't of a kind that rests on estimates.
   */
  get confidenceExplanation(): string | null {
    const { confidence } = this.entry
    if (!confidence || confidence === Confidence.High || !this.hasEstimatedDetails) return null
    const { text } = this.formatting
    return text('activities.detail.confidence', { level: text(`common.confidence.${confidence}`) })
  }

  /**
   * Compares the raw values and reports only that the text was added, changed or removed. The
   * caller has made sure that at least one side has a value, so an empty `before` means added. The
   * key itself serves as the label name, which fits because both long fields are named like their
   * keys.
   */
  private textChange(key: string, before: unknown, after: unknown): FieldChange[] {
    if (before === after) return []
    const { text } = this.formatting
    const change = before ? (after ? 'changed' : 'removed') : 'added'
    return [
      { key, label: text(keyFromCode(`activities.detail.field.${key}`)), after: text(`activities.detail.${change}`) },
    ]
  }

  private intakeItem(item: Payload, name: string): IntakeItem {
    const { formatting } = this
    const { text } = formatting
    // Whatever isn't marked as missed counts as taken, also when the status is absent. In the same
    // way, whatever isn't a medication is shown as a supplement below.
    const status = item['status'] === 'missed' ? 'missed' : 'taken'
    const value = numericPayloadValue(item['doseValue'])
    // A number is formatted for the locale. A dose in words is kept as it is, and a missing one
    // becomes empty.
    const dose =
      value === undefined
        ? (firstPayloadText(formatting, item, 'doseValue') ?? '')
        : formatPlainQuantity(formatting.locale(), value)
    const unit = firstPayloadText(formatting, item, 'doseUnitCode')
    // The number goes along, so the label can depend on the amount. If there is no message for the
    // unit, its plain label is used; `trim` then removes the space that remains when the dose or
    // the unit is missing.
    const unitKey = unitLabelKey(unit, value)
    const takenAt = firstPayloadText(formatting, item, 'takenAt')
    return {
      kind: text(item['kind'] === 'medication' ? 'activities.detail.medication' : 'activities.detail.supplement'),
      name,
      dose: `${dose} ${unitKey ? text(unitKey) : unit ? unitLabel(unit) : ''}`.trim(),
      status,
      outcome: text(`activities.${status}`),
      takenAt: takenAt ? formatting.time(takenAt) : null,
    }
  }

  /**
   * Words one side of a change. `number` is undefined when the value can't be read as a number,
   * and most numeric cases then show the text as recorded. Codes go through the messages first and
   * are spelled out as words if none fits.
   */
  private fieldText(key: string, data: Payload): string {
    const { formatting } = this
    const { text } = formatting
    const shown = firstPayloadText(formatting, data, key)
    if (shown === undefined) return text('common.notRecorded')
    const number = numericPayloadValue(data[key])
    const isGoal = this.entry.entityType === TimelineEntityType.Goal
    switch (key) {
      case 'durationMinutes':
        return number === undefined ? codeToWords(shown) : formatMinutes(number)
      case 'energyKcal':
        return number === undefined
          ? shown
          : text('activities.detail.aboutEnergy', { value: formatting.number(roundForDisplay(number, 'kcal', null)) })
      case 'rpe':
        // A numeric text gets its word too: both 7 and "7" read as `hard`.
        return number === undefined ? shown : text(`activities.detail.effort.${step(effortSteps, effortWords, number)}`)
      case 'score':
        return number === undefined ? shown : text('activities.detail.score', { score: number })
      case 'severity':
        return number === undefined
          ? shown
          : text(`activities.detail.intensity.${step(intensitySteps, intensityWords, number)}`)
      case 'scheduledFor':
        return formatting.date(shown, shortDate)
      case 'happenedAt':
        return formatting.date(shown, { dateStyle: 'medium', timeStyle: 'short' })
      case 'averageHeartRate':
        return `${formatting.number(number ?? 0, { maximumFractionDigits: 0 })} bpm`
      case 'title':
        // Returned untouched, as the default would treat a title as a code and could alter the
        // person's own words.
        return shown
      case 'flow':
        return textForCode(text, `cycle.flowValue.${shown}`) ?? codeToWords(shown)
      case 'clinicalStatus':
        return textForCode(text, `profileDetails.conditionStatus.${shown}`) ?? codeToWords(shown)
      case 'value': {
        // A measurement is named by `metricCode` and a profile fact by `factCode`; the first that
        // has text is used. The raw value is passed on, not `shown`, so that it can be formatted
        // together with its unit.
        const code = firstPayloadText(formatting, data, 'metricCode', 'factCode')
        return measurementValueText(formatting, data[key], data['unit'], code) ?? text('common.notRecorded')
      }
      case 'status':
        // The goal messages apply to goals only. Another record may use the same status word, and
        // it is then spelled out from the code.
        return goalStatuses.some((status) => status === shown) && isGoal
          ? text(keyFromCode(`activities.goalStatus.${shown}`))
          : codeToWords(shown)
      default:
        // Covers the fields without a case of their own: `endedOn` holds a day such as 2026-03-01
        // and reads as a date, while `chronicity` holds a code and reads as words.
        return isDayKey(shown) ? formatting.date(shown, shortDate) : codeToWords(shown)
    }
  }
}
