/*
 * Reads and saves an account's assistant preferences through a port and mirrors them in the
 * device's storage. `load` asks the server first and offers it what older versions left on the
 * device if it has nothing. `load` with a scope and `save` both end in `remember`, which writes
 * the copy and drops older entries once the server has the preferences. `cached` answers at once
 * from the device alone.
 */
import { type AssistantPreferences, AssistantPreferencesSchema } from '@/contract/assistant/preferences'
import { defaultAssistantPreferences, isValidAssistantTemplate } from '@/contract/assistant/providers'
import { storedText, storedValue } from '@/foundation/storage/storedValue'
import type { AssistantPreferencesPort } from './assistantPorts'

/**
 * Makes a new error for each throw, so its stack trace starts near the failed call.
 */
const unavailable = () => new Error('Assistant settings unavailable')

/** An account's assistants: kept by the server, with a copy on the device. */
export class AssistantPreferencesStore {
  readonly cacheKey: string | undefined
  /** Earlier versions kept the preferences on the device alone, and before that a single template. */
  readonly legacyKey: string | undefined
  readonly previousKey: string | undefined

  constructor(
    private readonly scope: string | undefined,
    private readonly port: AssistantPreferencesPort | undefined,
  ) {
    // The scope keeps accounts apart: 'mara' gives `corvane:assistants:v3:mara`. Without a scope
    // all three keys are undefined.
    this.cacheKey = scope && `corvane:assistants:v3:${scope}`
    this.legacyKey = scope && `corvane:assistants:v2:${scope}`
    this.previousKey = scope && `corvane:assistant-url:v1:${scope}`
  }

  /**
   * Goes from the newest form to the oldest, then to the defaults.
   */
  cached(): AssistantPreferences {
    return this.read(this.cacheKey) ?? this.legacy() ?? defaultAssistantPreferences()
  }

  async load(): Promise<AssistantPreferences> {
    // Without an account reading gives the defaults, whereas `save` throws.
    if (!this.scope) return defaultAssistantPreferences()
    if (!this.port) throw unavailable()
    let held = await this.port.load()
    // Older entries matter only while the server has none, so they cannot override its answer.
    const legacy = held ? null : this.legacy()
    // If this throws, `remember` is not reached and the older entries survive for another try.
    if (legacy) held = await this.port.save(legacy, true)
    return this.remember(AssistantPreferencesSchema.parse(held ?? defaultAssistantPreferences()), held !== null)
  }

  async save(preferences: AssistantPreferences, replaces?: AssistantPreferences): Promise<AssistantPreferences> {
    if (!this.scope || !this.port) throw unavailable()
    // Checked before sending and again on return, so neither side can bring invalid preferences
    // into the copy.
    const held = await this.port.save(AssistantPreferencesSchema.parse(preferences), false, replaces)
    return this.remember(AssistantPreferencesSchema.parse(held), true)
  }

  private read(key: string | undefined): AssistantPreferences | null {
    return storedValue(key, AssistantPreferencesSchema).read() ?? null
  }

  private legacy(): AssistantPreferences | null {
    const preferences = this.read(this.legacyKey)
    if (preferences) return preferences
    const template = storedText(this.previousKey).read()
    if (!template || !isValidAssistantTemplate(template)) return null
    const { defaultId, assistants } = defaultAssistantPreferences()
    // A template that asks for a project could never be saved, and would fail every load.
    const migrated = { defaultId, assistants: assistants.map((assistant) => ({ ...assistant, template })) }
    // A failed check yields null, as if there were nothing to migrate.
    return AssistantPreferencesSchema.safeParse(migrated).data ?? null
  }

  private remember(preferences: AssistantPreferences, serverHasCopy: boolean): AssistantPreferences {
    storedValue(this.cacheKey, AssistantPreferencesSchema).write(preferences)
    // Defaults used for want of a server copy are cached too, but leave the older entries in
    // place.
    if (serverHasCopy) for (const key of [this.legacyKey, this.previousKey]) storedText(key).remove()
    return preferences
  }
}
