/*
 * Keeps the typed identity beside the profile last taken over, tells whether it can be saved and
 * builds the command for it. `synchronize`, `begin` and `cancel` all load a profile with its
 * revision, and that revision goes out again as `expectedRevision`. While editing is on,
 * `synchronize` changes neither the typed fields nor the saved profile.
 */
import { reactive, shallowRef } from 'vue'
import type { SocialProfile } from '@/contract/social/social'
import { type SocialProfileCommand, SocialProfileCommandSchema } from '@/contract/social/socialCommand'

type Identity = Pick<SocialProfile, 'handle' | 'displayName'> & { description?: string | null }

/**
 * Comparison and command share this form: a handle typed as ' Lena ' becomes 'lena', and a blank
 * description becomes null.
 */
export const normalizedSocialIdentity = ({ handle, displayName, description }: Identity) => ({
  handle: handle.trim().toLowerCase(),
  displayName: displayName.trim(),
  description: description?.trim() || null,
})

const SavableSchema = SocialProfileCommandSchema.omit({ idempotencyKey: true })

/** The person's social profile while it is being edited. */
export class SocialIdentityDraft {
  readonly state = reactive({ handle: '', displayName: '', description: '', expectedRevision: 0, editing: false })
  private readonly saved = shallowRef<SocialProfile | null>(null)

  get savedProfile(): SocialProfile | null {
    return this.saved.value
  }

  get canSave(): boolean {
    if (!SavableSchema.safeParse(this.serialize(true)).success) return false
    const { savedProfile } = this
    // Without an enabled profile, saving is a change in itself, so the fields need not differ.
    if (!savedProfile?.enabled) return true
    // The normalized objects have their keys in the same order, so equal strings mean equal
    // identities.
    const identities = [this.state, savedProfile].map((identity) => JSON.stringify(normalizedSocialIdentity(identity)))
    return identities[0] !== identities[1]
  }

  /** Takes over what the server holds, unless the person is typing. */
  synchronize(profile: SocialProfile | null, revision: number): void {
    if (!this.state.editing) this.cancel(profile, revision)
  }

  begin(profile: SocialProfile | null, revision: number): void {
    this.cancel(profile, revision)
    // Must follow `cancel`, which turns editing off.
    this.state.editing = true
  }

  cancel(profile: SocialProfile | null, revision: number): void {
    this.saved.value = profile && { ...profile }
    Object.assign(this.state, {
      handle: profile?.handle ?? '',
      displayName: profile?.displayName ?? '',
      description: profile?.description ?? '',
      expectedRevision: revision,
      editing: false,
    })
  }

  /** Deactivating keeps the saved identity: what was only typed is not sent along. */
  serialize(enabled: boolean): Omit<SocialProfileCommand, 'idempotencyKey'> {
    const identity = enabled ? this.state : (this.savedProfile ?? this.state)
    return {
      op: 'profile',
      ...normalizedSocialIdentity(identity),
      enabled,
      expectedRevision: this.state.expectedRevision,
    }
  }
}
