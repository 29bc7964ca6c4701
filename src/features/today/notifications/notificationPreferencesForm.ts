import { reactive, shallowReactive, watch } from 'vue'
import { type NotificationPreferences, NotificationPreferencesSchema } from '@/contract/sync/notifications'

const onUnlessSwitchedOff = [
  'factsNutrition',
  'factsMovement',
  'factsSleep',
  'reactions',
  'comments',
  'commentReplies',
  'followers',
  'followedActivity',
] as const

export function withNotificationDefaults(preferences: NotificationPreferences): NotificationPreferences {
  const completed = { ...preferences }
  for (const field of onUnlessSwitchedOff) completed[field] ??= true
  return completed
}

const fields = NotificationPreferencesSchema.keyof().options

const isEqual = (a: NotificationPreferences, b: NotificationPreferences): boolean =>
  fields.every((field) => a[field] === b[field])

/** Saves each change as it is made; what changes while a save is under way goes out with the next one. */
export class NotificationPreferencesForm {
  /** What the controls are bound to; empty until there are preferences. */
  readonly form: Partial<NotificationPreferences>
  private readonly flags = shallowReactive({ saving: false, failed: false, saved: false })
  /** As the server has them. */
  private confirmed: NotificationPreferences | null
  private pending: NotificationPreferences | null = null
  private applying = false

  constructor(
    initial: NotificationPreferences | null,
    /** Is also told what the form was given, because other switches may have been turned elsewhere since. */
    private readonly persist: (
      preferences: NotificationPreferences,
      replaces: NotificationPreferences | undefined,
    ) => Promise<boolean>,
  ) {
    this.confirmed = initial && withNotificationDefaults(initial)
    this.form = reactive({ ...this.confirmed })
    watch(this.form, () => void this.save(), { flush: 'sync' })
  }

  get saving(): boolean {
    return this.flags.saving
  }

  get failed(): boolean {
    return this.flags.failed
  }

  get saved(): boolean {
    return this.flags.saved
  }

  /** Takes preferences that came from elsewhere, unless the person's own are not safe yet. */
  applyPersisted(preferences: NotificationPreferences): void {
    if (this.saving || this.failed) return
    this.applying = true
    this.confirmed = withNotificationDefaults(preferences)
    Object.assign(this.form, this.confirmed)
    this.applying = false
  }

  /** A field that is being typed can be empty; the next valid state is saved. */
  async save(): Promise<void> {
    if (this.applying) return
    const { data } = NotificationPreferencesSchema.safeParse(this.form)
    if (!data) return
    this.pending = data
    if (this.saving) return
    Object.assign(this.flags, { saving: true, failed: false, saved: false })
    try {
      while (this.pending) await this.write(this.pending)
    } catch {
      this.pending = null
      Object.assign(this.flags, { failed: true, saved: false })
    } finally {
      this.flags.saving = false
    }
  }

  private async write(preferences: NotificationPreferences): Promise<void> {
    this.pending = null
    if (this.confirmed && isEqual(this.confirmed, preferences)) return
    if (!(await this.persist(preferences, this.confirmed ?? undefined)))
      throw new Error('Notification preferences were not saved')
    this.confirmed = preferences
    this.flags.saved = true
  }
}
