import { inject, shallowReactive, type InjectionKey } from 'vue'
import {
  normaliseMeasurementPreferences,
  type MeasurementOptions,
  type MeasurementPreferences,
  type MeasurementPreferencesUpdate,
} from '@/contract/exercises/measurementPreferences'
import { Latest } from '@/foundation/async/latest'

export interface MeasurementPreferencesRepository {
  load(): Promise<{ options: MeasurementOptions; preferences: MeasurementPreferences }>
  /** Answers with the complete preferences as saved. */
  save(update: MeasurementPreferencesUpdate): Promise<MeasurementPreferences>
}

interface State {
  preferences: MeasurementPreferences
  options: MeasurementOptions | null
  saving: boolean
  loading: boolean
  failed: boolean
}

/** Keeps the person's units and grade scales in step with the server. Every member can be observed. */
export class MeasurementPreferencesStore {
  private readonly state: State
  private persisted = normaliseMeasurementPreferences()
  private readonly latest = new Latest()
  /** Choices that the server has not answered yet, the oldest first. They are sent one after another. */
  private unanswered: readonly MeasurementPreferencesUpdate[] = []
  private lastSave = Promise.resolve()

  constructor(private readonly repository: MeasurementPreferencesRepository) {
    this.state = shallowReactive<State>({
      preferences: this.persisted,
      options: null,
      saving: false,
      loading: false,
      failed: false,
    })
  }

  get preferences(): Readonly<MeasurementPreferences> {
    return this.state.preferences
  }
  get options(): MeasurementOptions | null {
    return this.state.options
  }
  get saving(): boolean {
    return this.state.saving
  }
  get loading(): boolean {
    return this.state.loading
  }
  get failed(): boolean {
    return this.state.failed
  }

  /** Takes what the server holds; a choice that is still being saved stays on top of it. */
  applyPersisted(preferences: MeasurementPreferencesUpdate): void {
    this.latest.cancel()
    this.persisted = normaliseMeasurementPreferences(preferences)
    this.show()
  }

  async load(): Promise<void> {
    if (this.state.loading) return
    this.state.loading = true
    this.state.failed = false
    const ticket = this.latest.take()
    try {
      const { options, preferences } = await this.repository.load()
      this.state.options = options
      // Whatever was saved or arrived meanwhile is newer than this answer.
      if (ticket.current) this.applyPersisted(preferences)
    } catch {
      this.state.failed = true
    } finally {
      this.state.loading = false
    }
  }

  /** Shows the choice at once; should the server refuse it, it is taken back. Resolves when it is answered. */
  save(update: MeasurementPreferencesUpdate): Promise<void> {
    this.latest.cancel()
    this.unanswered = [...this.unanswered, update]
    this.state.saving = true
    this.state.failed = false
    this.show()
    this.lastSave = this.lastSave.then(() => this.send(update))
    return this.lastSave
  }

  private async send(update: MeasurementPreferencesUpdate): Promise<void> {
    try {
      this.persisted = await this.repository.save(update)
    } catch {
      this.state.failed = true
    }
    this.unanswered = this.unanswered.filter((waiting) => waiting !== update)
    this.state.saving = this.unanswered.length > 0
    this.show()
  }

  private show(): void {
    this.state.preferences = normaliseMeasurementPreferences(Object.assign({}, this.persisted, ...this.unanswered))
  }
}

export const measurementPreferences: InjectionKey<MeasurementPreferencesStore> = Symbol('measurementPreferences')

export function useMeasurementPreferences(): MeasurementPreferencesStore {
  const store = inject(measurementPreferences, undefined)
  if (!store) throw new Error('Measurement preferences require an account provider.')
  return store
}
