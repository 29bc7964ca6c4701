import { shallowReactive } from 'vue'
import { cutText } from '@/contract/records/cutText'
import { type MealItem, type MealLog, MealLogSchema } from '@/contract/records/nutritionLog'
import { Latest } from '@/foundation/async/latest'
import { isRefusal, refusalReason } from '@/foundation/async/refusal'
import type { DateValue } from '@/foundation/dates/instants'
import { zonedDateAndTime } from '@/foundation/dates/zonedDateAndTime'
import type { TextFunction } from '@/foundation/formatting/textFunction'
import { type CapturedItem, capturedItemLines, mealItemsFromCapture } from '../mealItems'

export interface RecordedMeal {
  readonly recordId: number
}
export type SaveMeal = (meal: MealLog) => Promise<RecordedMeal>

/** A captured meal on its way into the record. The fields are observable. */
export class MealReviewDraft {
  title = ''
  notes = ''
  date = ''
  time = ''
  items: readonly MealItem[] = []
  initialized = false
  saving = false
  failed = false
  /** Why the server refused the meal, in its own words. */
  rejection: string | null = null

  private generatedTitle = ''
  private generatedNotes = ''
  /**
   * Sent, and neither confirmed nor refused. The server answers a known id with its first record, so the meal goes out
   * again exactly as it was: a correction would be lost and reported as saved.
   */
  private attempt: MealLog | null = null
  private readonly saves = new Latest()

  constructor() {
    return shallowReactive(this)
  }

  get hasAttempt(): boolean {
    return this.attempt !== null
  }

  /** Title and notes follow the foods until the person has written their own. */
  prepare(
    captured: readonly CapturedItem[],
    tracked: readonly string[],
    text: TextFunction,
    now: DateValue,
    timeZone: string,
  ): void {
    if (this.hasAttempt) return
    this.items = mealItemsFromCapture(captured, tracked)
    const names = this.items.map(({ name }) => name)
    const title = cutText(names.join(', '), 180)
    const notes = cutText(capturedItemLines(captured, text), 5000)
    if (!this.initialized || this.title === this.generatedTitle) this.title = title
    if (!this.initialized || this.notes === this.generatedNotes) this.notes = notes
    this.generatedTitle = title
    this.generatedNotes = notes
    if (!this.initialized) Object.assign(this, zonedDateAndTime(now, timeZone))
    this.initialized = true
  }

  /**
   * Title and notes hold the names of looked-up products, which others wrote: as JSON these can't end their quotes and
   * pass for the person's orders. Empty until the meal was prepared.
   */
  forAssistant(text: TextFunction, timezone: string): string {
    const { initialized, title, notes, date, time } = this
    const written = { title: JSON.stringify(title), notes: JSON.stringify(notes) }
    return initialized ? text('mealAssistant.direct.assistantContext', { ...written, date, time, timezone }) : ''
  }

  /** Null unless the meal was saved. */
  async save(send: SaveMeal, reportFailure?: (error: unknown) => void): Promise<RecordedMeal | null> {
    if (this.saving) return null
    const ticket = this.saves.join()
    this.saving = true
    this.failed = false
    this.rejection = null
    try {
      this.attempt ??= this.request()
      const answer = await send(this.attempt)
      if (!ticket.current) return null
      this.attempt = null
      return answer
    } catch (error) {
      if (!ticket.current) return null
      this.failed = true
      if (isRefusal(error)) {
        this.attempt = null
        this.rejection = refusalReason(error)
      }
      reportFailure?.(error)
      return null
    } finally {
      if (ticket.current) this.saving = false
    }
  }

  /** False while it saves. */
  reset(): boolean {
    if (this.saving) return false
    Object.assign(this, new MealReviewDraft())
    return true
  }

  /** Goes on with a meal that was sent from another page, or before a reload. */
  resume(attempt: MealLog): void {
    const { requestId: _, occurredAt, ...written } = attempt
    Object.assign(this, written, occurredAt, { attempt, initialized: true, failed: true })
  }

  dispose(): void {
    this.saves.cancel()
    this.saving = false
  }

  private request(): MealLog {
    const { date, time } = this
    return MealLogSchema.parse({ ...this, requestId: crypto.randomUUID(), occurredAt: { date, time } })
  }
}
