/*
 * Keeps the form for private access: the chosen path, the ticked scope, the recipient, and the
 * share being edited with the revision it was opened at. Choosing a person, or a handle arriving
 * from outside, starts a lookup that fills `recipient`, and `canSubmit` waits for its result.
 * `submit` saves the edited share or creates an invitation, and both go through `controller.act`.
 * New settings start the lookup again, since they may change what the person already has.
 */
import { computed, onScopeDispose, reactive, ref, shallowRef, watch } from 'vue'
import { emptyShareScope, sameShareScope, type ShareScope } from '@/contract/social/shareScope'
import type { SocialProfile } from '@/contract/social/social'
import { Latest } from '@/foundation/async/latest'
import type { SocialController } from '../host/socialController'
import type { SocialPort } from '../host/socialHost'
import { heldScopeOf, type PrivateShare, readPrivateShares } from './privateShares'

export const sharingPaths = ['public', 'handle', 'link'] as const
type SharingPath = (typeof sharingPaths)[number]

/** Whom an invitation is for, whether they have one already, and what they see without it. */
function useRecipient(port: SocialPort) {
  // The blank state, used at the start and again by `choose`, so that nothing of the previous
  // person remains.
  const nobody = {
    profile: null as SocialProfile | null,
    fromRoute: false,
    invited: false,
    heldScope: undefined as ShareScope | undefined,
    loading: false,
    failed: false,
  }
  const recipient = reactive({ ...nobody })
  const lookups = new Latest()
  onScopeDispose(() => lookups.dispose())

  async function lookUp(handle: string, fromRoute: boolean): Promise<void> {
    const ticket = lookups.take()
    // The profile stays in place during the lookup, so a repeated one does not blank the person
    // who is shown.
    Object.assign(recipient, { loading: true, failed: false, invited: false })
    try {
      const [answer, shares] = await Promise.all([
        port.read({ op: 'profile', source: { handle } }, ticket.signal),
        readPrivateShares(port, ticket.signal),
      ])
      // The person's own profile counts as a failed lookup, just like a read that rejects. One
      // failing read of the two is enough.
      if (answer.kind !== 'profile' || answer.person.isSelf) throw new Error('Recipient unavailable')
      const { profile, outgoingInvitationPending: invited = false } = answer.person
      const heldScope = heldScopeOf(shares, profile)
      if (ticket.current) Object.assign(recipient, { profile, invited, heldScope, fromRoute, loading: false })
    } catch {
      if (ticket.current) Object.assign(recipient, { failed: true, loading: false })
    }
  }

  function choose(profile: SocialProfile | null): void {
    // Cancelled before the reset, or a lookup still under way could write the previous person
    // back.
    lookups.cancel()
    Object.assign(recipient, nobody, { profile })
    if (profile) void lookUp(profile.handle, false)
  }

  return { recipient, lookUp, choose }
}

/** The invitation that is being written, or the private share that is being edited. */
export function usePrivateSharing(controller: SocialController, recipientHandle: () => string | undefined) {
  const { state } = controller
  const path = ref<SharingPath>('public')
  const scope = shallowRef(emptyShareScope())
  const query = ref('')
  const editing = shallowRef<(PrivateShare & { revision: number }) | null>(null)
  const { recipient, lookUp, choose } = useRecipient(controller.port)
  const revision = () => state.settings?.revision ?? 0

  const isByHandle = computed(() => path.value === 'handle' && !editing.value)
  // An edit needs a changed scope. By handle, the lookup must have ended well and found no pending
  // invitation. On the other paths only `busy` blocks.
  const canSubmit = computed(() => {
    if (state.busy) return false
    if (editing.value) return !sameShareScope(scope.value, editing.value.scope)
    const { profile, loading, failed, invited } = recipient
    return !isByHandle.value || (profile !== null && !loading && !failed && !invited)
  })
  // After an invitation by link, `submit` empties the scope, so the new link counts as waiting at
  // once. Ticking something while on the `link` path ends that.
  const isLinkWaiting = computed(
    () => state.invitationUrl !== '' && (path.value !== 'link' || sameShareScope(scope.value, emptyShareScope())),
  )

  function dropRecipient(): void {
    choose(null)
    query.value = ''
  }

  /** What one person was given must not stand ticked for the next. */
  function reset(): void {
    editing.value = null
    scope.value = emptyShareScope()
  }

  function choosePath(next: SharingPath): void {
    // Going to `handle` keeps the recipient. The ticks survive a change of path too, unless they
    // belonged to an edited share.
    if (next !== 'handle') dropRecipient()
    if (editing.value) reset()
    path.value = next
    state.invitationUrl = ''
    void controller.searchCatalogue('')
  }

  function edit(share: PrivateShare): void {
    dropRecipient()
    path.value = 'handle'
    // The revision is fixed here and sent as the expected one, even if newer settings arrive
    // during the edit.
    editing.value = { ...share, revision: revision() }
    scope.value = share.scope
  }

  const saveShare = ({ profileRef }: SocialProfile, shared: ShareScope, expectedRevision: number) =>
    controller.act({ op: 'sharing', audience: { recipientProfileRef: profileRef }, scope: shared, expectedRevision })

  async function revoke(person: SocialProfile): Promise<void> {
    // Revoking is saving an empty scope. The form is reset only if it was editing this same
    // person.
    const receipt = await saveShare(person, emptyShareScope(), revision())
    if (receipt && editing.value?.recipient.profileRef === person.profileRef) reset()
  }

  async function submit(): Promise<void> {
    if (!canSubmit.value) return
    // Read before the await, because path and recipient may change while the command runs. It is
    // undefined during an edit, as `isByHandle` is false then.
    const invited = isByHandle.value ? recipient.profile?.handle : undefined
    const receipt = editing.value
      ? await saveShare(editing.value.recipient, scope.value, editing.value.revision)
      : await controller.act({ op: 'invitation', action: 'create', recipientHandle: invited, scope: scope.value })
    if (!receipt) return
    // The recipient and the ticks stay, and `invited` now keeps `canSubmit` false. An edit or an
    // invitation without a handle clears the form instead.
    if (invited) recipient.invited = true
    else {
      reset()
      dropRecipient()
    }
  }

  function lookUpAgain(): void {
    if (recipient.profile && isByHandle.value) void lookUp(recipient.profile.handle, recipient.fromRoute)
  }
  watch(() => state.settings, lookUpAgain)
  // Runs at once as well, so a handle present at the start is looked up without waiting for a
  // change. An empty one only drops the recipient.
  watch(
    recipientHandle,
    (handle) => {
      dropRecipient()
      if (!handle) return
      if (editing.value) reset()
      path.value = 'handle'
      query.value = handle
      void lookUp(handle, true)
    },
    { immediate: true },
  )

  const actions = { choosePath, choose, dropRecipient, lookUpAgain, edit, reset, revoke, submit }
  return reactive({ path, scope, query, editing, recipient, isByHandle, canSubmit, isLinkWaiting, ...actions })
}

export type PrivateSharing = ReturnType<typeof usePrivateSharing>
