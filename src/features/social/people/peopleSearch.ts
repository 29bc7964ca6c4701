/*
 * Turns typing and focus in a people field into delayed searches, and keeps the suggestions, the
 * highlight and the choice in one reactive state. Typing, focusing and retrying lead to
 * `schedule`, which opens the list for a focused field with at least two characters and starts
 * `search` after 250 ms. Changing the text or closing the list first drops the waiting timer, the
 * running request and the previous answer, so a late reply no longer counts.
 */
import { shallowReactive } from 'vue'
import type { SocialProfile } from '@/contract/social/social'
import { Debouncer } from '@/foundation/async/debouncer'
import { Latest } from '@/foundation/async/latest'
import type { SocialPort } from '../host/socialHost'
import { isAnswer } from '../host/socialSession'

const noAnswer = () => ({
  loading: false,
  error: false,
  /** An answer has come for the current text. */
  queried: false,
  /** Index of the highlighted suggestion. */
  active: -1,
  profiles: [] as readonly SocialProfile[],
})

/** Suggests people while a name or handle is typed. */
export class PeopleSearch {
  readonly state = shallowReactive({ ...noAnswer(), query: '', open: false, selected: null as SocialProfile | null })
  private readonly debounce = new Debouncer(250)
  private readonly searches = new Latest()
  private focused = false
  private composing = false

  constructor(private readonly port: Pick<SocialPort, 'read'>) {}

  /**
   * While an input method is still composing, the text is kept but nothing is searched; a later
   * call without `composing` starts the search.
   */
  change(query: string, composing = false): void {
    this.cancel()
    Object.assign(this.state, { query, selected: null })
    this.composing = composing
    this.schedule()
  }

  focus(): void {
    this.focused = true
    // A chosen person stays chosen until the text changes, so coming back to the field does not
    // reopen the list.
    if (!this.state.selected) this.schedule()
  }

  close(): void {
    this.cancel()
    this.state.open = false
  }

  blur(): void {
    this.focused = false
    this.close()
  }

  dispose(): void {
    this.blur()
    Object.assign(this.state, { query: '', selected: null })
  }

  retry(): void {
    if (!this.focused || this.composing) return
    this.cancel()
    this.schedule()
  }

  move(step: 1 | -1): void {
    const { open, active, profiles } = this.state
    if (this.composing) return
    // With three suggestions and none highlighted, down goes to 0 and up to 2. Without the
    // `Math.max`, up would start from -1 and land on 1.
    if (!open) this.focus()
    else if (profiles.length > 0)
      this.state.active = ((step < 0 ? Math.max(active, 0) : active) + step + profiles.length) % profiles.length
  }

  select(index = this.state.active): SocialProfile | null {
    const profile = this.state.profiles[index]
    if (this.composing || !this.state.open || !profile) return null
    // Closing empties the suggestions, so the profile has to be picked out before.
    this.close()
    Object.assign(this.state, { query: `@${profile.handle}`, selected: profile })
    return profile
  }

  private cancel(): void {
    this.searches.cancel()
    this.debounce.cancel()
    Object.assign(this.state, noAnswer())
  }

  private schedule(): void {
    const term = this.state.query.trim().replace(/^@/, '')
    this.state.open = this.focused && !this.composing && term.length >= 2
    if (this.state.open) this.debounce.schedule(() => void this.search(term))
  }

  private async search(query: string): Promise<void> {
    const ticket = this.searches.take()
    this.state.loading = true
    try {
      const answer = await this.port.read({ op: 'people_search', query, limit: 8 }, ticket.signal)
      // Thrown inside the `try`, so an answer of another kind shows as an error as well.
      if (!isAnswer(answer, 'people_search')) throw new Error('Unexpected people search response')
      if (ticket.current) Object.assign(this.state, { profiles: answer.profiles, queried: true, loading: false })
    } catch {
      if (ticket.current) Object.assign(this.state, { error: true, loading: false })
    }
  }
}
