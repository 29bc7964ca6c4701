/*
 * Keeps one account's tutorial progress in reactive state and passes changes to the server through
 * a port. Setting an account resets everything and loads; loads and saves then end in either
 * accept(), which replaces the progress, or fail(), which stores the operation for retry(). Each
 * request takes a ticket first and touches the state afterwards only if that ticket is still
 * current, so a change of account silences whatever is under way.
 */
import { shallowReactive } from 'vue'
import { type TutorialId, type TutorialProgress, type Tutorials, TutorialStatus } from '@/contract/records/tutorials'
import { Latest } from '@/foundation/async/latest'
import {
  type TutorialSection,
  type WorkspaceTutorial,
  workspaceTutorialCatalogue,
  type WorkspaceTutorials,
} from './workspaceTutorials'

export interface TutorialsPort {
  load: () => Promise<Tutorials>
  /** Answers the whole progress after the change. */
  save: (progress: TutorialProgress) => Promise<Tutorials>
}

/**
 * Strips readonly from the fields that views see, so that the store can write to the same state
 * without a second list of them.
 */
type State = { -readonly [Field in keyof WorkspaceTutorials['state']]: WorkspaceTutorials['state'][Field] }

const untouched = (): State => ({
  progress: [],
  ready: false,
  busy: false,
  error: false,
  active: null,
  catalog: null,
})

/** How far the account is with the tutorials, and which of them is open. */
export class WorkspaceTutorialsStore implements WorkspaceTutorials {
  /**
   * Reactive at the top level only: progress has to be replaced as a whole, since a change inside
   * the array would go unnoticed.
   */
  readonly state = shallowReactive(untouched())
  private account: string | null = null
  /** Answers for an account that has been left are dropped. */
  private readonly latest = new Latest()
  private reading: Promise<void> | null = null
  private failed: (() => Promise<unknown>) | null = null

  constructor(private readonly port: TutorialsPort) {}

  /**
   * The same account again changes nothing. Otherwise the tickets are cancelled before the reset,
   * so that an old answer can't write into the new account's state.
   */
  async forAccount(account: string | null): Promise<void> {
    if (account === this.account) return
    this.account = account
    this.latest.cancel()
    this.reading = null
    this.failed = null
    Object.assign(this.state, untouched())
    if (account !== null) await this.load()
  }

  /** Never fails. */
  load(): Promise<void> {
    // Callers that come while a read is under way share its promise. read() clears the field when
    // it ends, so a later call asks the server again.
    this.reading ??= this.read()
    return this.reading
  }

  /** What the person has done meanwhile is offered no longer. */
  async refresh(): Promise<void> {
    // Also true before the first load has succeeded, because pending() is empty until the store is
    // ready.
    if (this.pending('today').length === 0) return
    const ticket = this.latest.join()
    try {
      const { tutorials } = await this.port.load()
      if (ticket.current) this.state.progress = tutorials
    } catch {
      // What was offered stays until the next refresh.
    }
  }

  progress(id: TutorialId): TutorialProgress | undefined {
    return this.state.progress.find((each) => each.id === id)
  }

  /**
   * Empty until the progress is known, so that a finished topic isn't offered for a moment. A
   * topic that was merely started still counts as pending.
   */
  pending(section: TutorialSection): readonly WorkspaceTutorial[] {
    if (!this.state.ready) return []
    return workspaceTutorialCatalogue.filter((tutorial) => {
      const status = this.progress(tutorial.id)?.status
      return tutorial.section === section && status !== TutorialStatus.Completed && status !== TutorialStatus.Skipped
    })
  }

  start(id: TutorialId): void {
    this.state.catalog = null
    this.state.active = id
  }

  complete(id: TutorialId): Promise<boolean> {
    this.state.active = null
    return this.save({ id, step: 0, status: TutorialStatus.Completed })
  }

  skip(id: TutorialId): Promise<boolean> {
    return this.save({ id, step: 0, status: TutorialStatus.Skipped })
  }

  /** Tells whether the server has it; refused while another save is under way. */
  async save(progress: TutorialProgress): Promise<boolean> {
    const { state } = this
    const ticket = this.latest.join()
    // There is no await between this check and the next line, so two calls can't both get past it.
    if (state.busy) return false
    state.busy = true
    state.error = false
    try {
      const { tutorials } = await this.port.save(progress)
      if (!ticket.current) return false
      this.accept(tutorials)
      // Closes the guide if it is the one just skipped or completed; another that was opened
      // meanwhile stays open.
      if (progress.status !== TutorialStatus.Started && state.active === progress.id) state.active = null
      return true
    } catch {
      // Keeps the very same entry for retry(), which goes through save() again and so respects
      // busy as well.
      if (ticket.current) this.fail(() => this.save(progress))
      return false
    } finally {
      // After a change of account, busy belongs to the new account and must not be cleared from
      // here.
      if (ticket.current) state.busy = false
    }
  }

  async retry(): Promise<void> {
    await this.failed?.()
  }

  overview(section: TutorialSection | 'all' = 'all'): void {
    this.state.active = null
    this.state.catalog = section
    if (!this.state.ready) void this.load()
  }

  close(): void {
    this.state.active = null
    this.state.catalog = null
  }

  private async read(): Promise<void> {
    const ticket = this.latest.join()
    this.state.error = false
    try {
      const { tutorials } = await this.port.load()
      if (ticket.current) this.accept(tutorials)
    } catch {
      if (ticket.current) this.fail(() => this.load())
    } finally {
      // With an outdated ticket the field may already hold the new account's read, so it is left
      // alone.
      if (ticket.current) this.reading = null
    }
  }

  private accept(progress: readonly TutorialProgress[]): void {
    this.state.progress = progress
    this.state.ready = true
    this.failed = null
  }

  private fail(operation: () => Promise<unknown>): void {
    this.state.error = true
    this.failed = operation
  }
}
