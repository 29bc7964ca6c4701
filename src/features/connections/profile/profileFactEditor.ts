/*
 * Holds the drafts of one or more profile facts and turns them into updates for the server.
 * Starting fills each field from the recorded value; from then on the drafts are read back,
 * compared with how they read at the start, and the differences are checked and sent through the
 * port. Saving and removing share one sending path, which allows a single request at a time and
 * reports its outcome in the reactive state. Weights are kept in kilograms and converted only
 * between draft and value. A request without an answer is remembered, since it decides which value
 * the next update claims to replace.
 */
import { shallowReactive, reactive } from 'vue'
import { type WeightUnit } from '@/contract/exercises/measurementPreferences'
import {
  type ProfileFactCode,
  type ProfileFactsUpdate,
  ProfileFactsUpdateSchema,
  type ProfileFactValue,
  ProfileFactValueKind,
  type WorkspaceProfile,
} from '@/contract/records/profileFacts'
import { isPlausibleProfileFact, profileFactRanges } from '@/contract/records/profileFactLimits'
import { isRefusal, refusalReason } from '@/foundation/async/refusal'
import { RequestIds } from '@/foundation/async/requestIds'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import type { UsualRange } from '@/foundation/numbers/slipNotice'
import { jsonEqual } from '@/foundation/storage/json'
import { unitTable } from '@/foundation/units/unit'

export type ProfileFactDefinition = WorkspaceProfile['editable'][number]
/**
 * Asked again whenever an update is built, so it should return the current record and not a copy
 * from the start of the editing.
 */
export type RecordedValue = (code: ProfileFactCode) => ProfileFactValue | null

export interface ProfileFactPort {
  /**
   * A rejected promise is what marks a failed save; the resolved value is ignored.
   */
  save(update: ProfileFactsUpdate): Promise<unknown>
  measurements(): { readonly weightUnit: WeightUnit }
}

export interface ProfileFactField {
  readonly definition: ProfileFactDefinition
  draft: string | string[]
  /** Whether there was a value when the editing began. */
  readonly recorded: boolean
  /**
   * JSON of the draft as it was first read back, not of the recorded value, so that rounding for
   * display does not look like an edit.
   */
  readonly initialValue: string
  readonly replaces: ProfileFactValue | null
}

const FactsSchema = ProfileFactsUpdateSchema.shape.facts
type Facts = ProfileFactsUpdate['facts']

/** Stands for an entry that cannot be saved. */
const invalid = Symbol('invalid')

/** Edits one or more facts about the person. A fact is removed only on purpose, never by emptying its field. */
export class ProfileFactEditor {
  /**
   * Shallow, so the list of fields is replaced as a whole; start makes each field reactive by
   * itself, which is what lets edits of a draft be noticed.
   */
  readonly state = shallowReactive<{
    fields: ProfileFactField[]
    saving: boolean
    errorCode: 'invalid' | 'implausible' | 'save' | null
    /** The server's own words for a save that it refused. */
    refusal: string | null
  }>({ fields: [], saving: false, errorCode: null, refusal: null })
  private readonly requestIds = new RequestIds()
  private recordedValue: RecordedValue = () => null
  /** What was sent and never answered; it may have arrived. */
  private unanswered: Facts = []

  constructor(private readonly port: ProfileFactPort) {}

  unit({ unit }: ProfileFactDefinition): string | null {
    return unit === 'kg' ? this.port.measurements().weightUnit : unit
  }

  /** What a person can measure, in the unit that is typed. */
  usual(definition: ProfileFactDefinition): UsualRange | undefined {
    const range = profileFactRanges[definition.code]
    // The ranges are in the stored unit, so both limits are converted when weights are typed in
    // pounds.
    const typed = (limit: number) =>
      this.isShownInPounds(definition) ? unitTable.kg.convert(limit, unitTable.lb) : limit
    return range && { least: typed(range.min), most: typed(range.max) }
  }

  /**
   * Throws away the drafts and the memory of earlier requests. Without a second argument it goes
   * on with the source of recorded values from the previous start.
   */
  start(definitions: readonly ProfileFactDefinition[], recordedValue = this.recordedValue): void {
    this.requestIds.forget()
    this.unanswered = []
    this.recordedValue = recordedValue
    this.state.errorCode = null
    this.state.fields = definitions.map((definition) => {
      const value = recordedValue(definition.code)
      const field = {
        definition,
        draft: this.draft(definition, value),
        recorded: value !== null,
        initialValue: '',
        replaces: value,
      }
      // The field must exist before it can be read, hence the empty initialValue above. With
      // pounds, 80 kg becomes the draft '176.4', which reads back as about 80.0137 kg; comparing
      // with 80 would report a change nobody made.
      return reactive({ ...field, initialValue: JSON.stringify(this.read(field)) })
    })
  }

  /** What has changed, or null while an entry cannot be saved. */
  get changes(): Facts | null {
    const changes: Facts = []
    for (const field of this.state.fields) {
      const value = this.read(field)
      if (value === invalid) return null
      // A blank entry reads as null and is skipped, so emptying a field neither removes the fact
      // nor blocks the others.
      if (value !== null && JSON.stringify(value) !== field.initialValue) {
        changes.push({ factCode: field.definition.code, value, replaces: this.replacedValue(field) })
      }
    }
    return changes
  }

  /** The value as the editing began, or what this editor itself has put in its place since. */
  private replacedValue({ definition: { code }, replaces }: ProfileFactField): ProfileFactValue | null {
    const recorded = this.recordedValue(code)
    // If the record now equals something sent without an answer, that request did arrive. With any
    // other record the value from the start is kept, so a change made elsewhere stays visible to
    // the server.
    const isOwn = this.unanswered.some(({ factCode, value }) => factCode === code && jsonEqual(value, recorded))
    return isOwn ? recorded : replaces
  }

  /** An entry that cannot be saved counts too. */
  get isChanged(): boolean {
    // With an invalid entry changes is null, the length is undefined, and the comparison yields
    // true.
    return this.changes?.length !== 0
  }

  get canSave(): boolean {
    return !this.state.saving && FactsSchema.safeParse(this.changes).success
  }

  get today(): string {
    // Uses the device's time zone, because the UTC date can be a day off around midnight.
    return formatZonedDate(new Date(), Intl.DateTimeFormat().resolvedOptions().timeZone)
  }

  /** A new value that no person has, such as a height in metres. */
  isImplausible(field: ProfileFactField): boolean {
    const value = this.read(field)
    // An untouched value is not questioned, even if it lies outside the plausible range.
    if (value === null || JSON.stringify(value) === field.initialValue) return false
    return value === invalid || !isPlausibleProfileFact(field.definition.code, value, this.today)
  }

  async save(): Promise<boolean> {
    const { changes } = this
    // Plausibility is judged only once all entries can be read; otherwise the error is 'invalid'.
    // With no changes at all the result is false and no error is set.
    if (changes && this.state.fields.some((field) => this.isImplausible(field))) {
      this.state.errorCode = 'implausible'
      return false
    }
    if (!changes) this.state.errorCode = 'invalid'
    return changes !== null && changes.length > 0 && this.send(changes)
  }

  remove(field: ProfileFactField): Promise<boolean> {
    // Goes past the drafts and the plausibility check; other edited fields are not sent along.
    return this.send([{ factCode: field.definition.code, value: null, replaces: this.replacedValue(field) }])
  }

  private async send(facts: Facts): Promise<boolean> {
    const { state } = this
    if (state.saving) return false
    // Built from codes and values without replaces, so a retry keeps its id even if the value it
    // replaces has changed in between.
    const requestId = this.requestIds.idFor(facts.map(({ factCode, value }) => [factCode, value]))
    const update = ProfileFactsUpdateSchema.safeParse({ requestId, facts })
    if (!update.success) {
      state.errorCode = 'invalid'
      return false
    }
    state.saving = true
    state.errorCode = null
    try {
      await this.port.save(update.data)
      // After a success the same value may be sent again later as a new request, so its id must
      // not be reused.
      this.requestIds.forget()
      return true
    } catch (error) {
      const isRefused = isRefusal(error)
      state.refusal = isRefused ? refusalReason(error) : null
      // A refusal is an answer, so that change was not recorded. Any other error leaves open
      // whether it arrived.
      if (!isRefused) this.unanswered.push(...facts)
      state.errorCode = 'save'
      return false
    } finally {
      state.saving = false
    }
  }

  private isShownInPounds({ unit }: ProfileFactDefinition): boolean {
    return unit === 'kg' && this.port.measurements().weightUnit === 'lb'
  }

  private draft(definition: ProfileFactDefinition, value: ProfileFactValue | null): string | string[] {
    // Copied, so that editing the draft does not alter the recorded list.
    if (definition.valueType === ProfileFactValueKind.TextList) return Array.isArray(value) ? [...value] : []
    if (typeof value !== 'number') return String(value ?? '')
    if (!this.isShownInPounds(definition)) return String(value)
    return String(Math.round(unitTable.kg.convert(value, unitTable.lb) * 10) / 10)
  }

  private read({ definition, draft, recorded }: ProfileFactField): ProfileFactValue | null | typeof invalid {
    if (typeof draft !== 'string') {
      // Trimmed before duplicates are dropped: ' nuts' and 'nuts' become one item, and blank items
      // disappear.
      const items = [...new Set(draft.map((item) => item.trim()).filter(Boolean))]
      // An empty list is a change where something was recorded, and null, meaning no entry, where
      // nothing was.
      return items.length > 0 || recorded ? items : null
    }
    const text = draft.trim()
    // Dates and plain texts pass through trimmed; only numbers are parsed.
    if (!text || definition.valueType !== ProfileFactValueKind.Number) return text || null
    const number = Number(text.replace(',', '.'))
    // Zero, negative numbers, infinity and NaN are all turned away here.
    if (!(Number.isFinite(number) && number > 0)) return invalid
    return this.isShownInPounds(definition) ? unitTable.lb.convert(number, unitTable.kg) : number
  }
}
