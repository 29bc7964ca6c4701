/*
 * Follows a social profile from creation through editing to its end, with two people on one
 * running service. A `SocialController` loads the settings and sends commands, while a
 * `SocialIdentityDraft` holds the edited fields and decides whether they can be saved. A draft
 * copies profile and revision when it begins, so it has to be made after the controller has
 * opened, and made again to see later changes.
 */
import { afterAll, beforeAll, describe, expect, it } from 'vitest'
import { CompanionRepository } from '@/core/client/companionRepository'
import { SocialController } from '@/features/social/host/socialController'
import { SocialIdentityDraft } from '@/features/social/people/socialIdentityDraft'
import { SocialTester } from '../support/socialPeople'
import { TestService } from '../support/testService'

describe('the social profile', () => {
  let running: TestService
  beforeAll(async () => {
    running = await TestService.start()
  })
  afterAll(() => running.close())

  async function controllerOf(username: string): Promise<SocialController> {
    const { token } = new SocialTester(running, username)
    const client = new CompanionRepository({ apiBase: `${running.address}/api`, token: async () => token })
    // The methods are passed on as plain functions and would lose their `this` without `bind`.
    const port = { read: client.socialRead.bind(client), command: client.socialCommand.bind(client) }
    const controller = new SocialController(port, { identityOnly: true })
    // Has to finish before `draftOf` is called, which reads the settings from the controller's
    // state.
    await controller.open({ view: 'sharing' })
    return controller
  }

  function draftOf({ state }: SocialController): SocialIdentityDraft {
    const draft = new SocialIdentityDraft()
    // Somebody without a profile starts from null and revision 0.
    draft.begin(state.settings?.profile ?? null, state.settings?.revision ?? 0)
    return draft
  }

  it('is created, edited and disabled, and its handle belongs to one person', async () => {
    const mara = await controllerOf('first')
    const first = draftOf(mara)
    expect(first.canSave).toBe(false)
    // A name is there now, so it is the handle starting with a digit that keeps the draft from
    // being saved.
    Object.assign(first.state, { handle: '1mara', displayName: 'Mara' })
    expect(first.canSave).toBe(false)
    // Spaces around the handle and capitals are allowed while typing; ` Mara_K ` is stored as
    // `mara_k`.
    first.state.handle = ' Mara_K '
    expect(first.canSave).toBe(true)
    expect(await mara.act(first.serialize(true))).toMatchObject({ profile: { handle: 'mara_k', enabled: true } })
    expect(mara.state).toMatchObject({ notice: 'social.profileSaved', settings: { profile: { handle: 'mara_k' } } })

    const jonas = await controllerOf('second')
    const taken = draftOf(jonas)
    // Differs from the stored handle in its capitals only and still counts as taken.
    Object.assign(taken.state, { handle: 'MARA_K', displayName: 'Jonas' })
    // A refused command resolves to null instead of rejecting, and the reason is found in the
    // controller's state.
    expect(await jonas.act(taken.serialize(true))).toBeNull()
    expect(jonas.state).toMatchObject({ error: true, errorKey: 'social.errors.handleTaken', busy: false })

    const later = draftOf(mara)
    // Other capitals alone are no change, so there is nothing to save yet.
    later.state.handle = 'MARA_K'
    expect(later.canSave).toBe(false)
    later.state.displayName = 'Not saved'
    expect(later.canSave).toBe(true)
    // Disabling carries the stored name "Mara" and drops the unsaved edit "Not saved".
    const disabled = later.serialize(false)
    expect(disabled).toMatchObject({ displayName: 'Mara', enabled: false })
    await mara.act(disabled)
    expect(mara.state.notice).toBe('social.profileDeactivated')
    // The very same command is sent a second time. The profile has changed since the draft began,
    // and the outcome is an error message instead of another success.
    await mara.act(disabled)
    expect(mara.state.errorKey).toBe('social.errors.scopeChanged')
  })
})
