// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { emptyShareScope, type ShareScope } from '@/contract/social/shareScope'
import type { SocialPerson } from '@/contract/social/socialReads'
import { text } from '@/core/locale/textAccess'
import { mountWithApp } from '@tests/support/mountWithApp'
import type { SocialCommandDraft } from '../host/socialCommandDraft'
import { SocialController } from '../host/socialController'
import { SocialPresentation } from '../workspace/socialPresentation'
import SocialSharingPanel from './SocialSharingPanel.vue'

/**
 * The reference equals the handle, so a test can use one name for both.
 */
const profileOf = (handle: string) => ({
  profileRef: handle,
  handle,
  displayName: handle,
  description: null,
  enabled: true,
  revision: 1,
  url: '',
  avatarUrl: null,
})
const nutrition = (history: boolean, targets = false): ShareScope => ({
  ...emptyShareScope(),
  nutrition: { history, targets },
})

/**
 * Mounts the panel on a real controller whose port is a small server held in memory. The state
 * lives inside the call, so each test starts at revision 1 with nothing shared publicly.
 */
async function openPanel(recipientHandle?: string) {
  const sent: SocialCommandDraft[] = []
  let publicScope = emptyShareScope()
  let savedElsewhere = 0
  let isAnswerLost = false
  const controller = new SocialController({
    async read(request) {
      const { op } = request
      if (op === 'catalogue') return { kind: op, categories: [], exercises: [], nextCursor: null }
      // Any command sent so far makes the invitation count as pending, whatever its kind.
      if (op === 'profile')
        return {
          kind: op,
          person: { profile: profileOf('lena'), outgoingInvitationPending: sent.length > 0 } as SocialPerson,
        }
      // The settings come in two pages: the first holds jonas and the cursor '1', the second lena
      // and no cursor. Lena's share is therefore found only by reading on.
      const isFirst = !('cursor' in request && request.cursor)
      const lists = {
        privateShares: [{ recipient: profileOf(isFirst ? 'jonas' : 'lena'), scope: nutrition(true, true) }],
        nextCursor: isFirst ? '1' : null,
        invitations: [],
        blockedProfiles: [],
      }
      // The revision is 1 plus the commands sent plus the saves made elsewhere, so even a command
      // that leaves the scope alone raises it.
      return {
        kind: 'settings',
        profile: profileOf('mara'),
        revision: 1 + sent.length + savedElsewhere,
        publicScope,
        shareRoutes: false,
        ...lists,
      }
    },
    // The idempotency key is taken off, so that tests can compare whole commands with toEqual.
    async command({ idempotencyKey: _key, ...command }) {
      sent.push(command)
      if (command.op === 'sharing' && command.audience === 'public') publicScope = command.scope
      // Thrown after the command was recorded and applied: the server has saved, but the caller
      // sees a failed request.
      if (isAnswerLost) throw new TypeError('Failed to fetch')
      // Only an invitation without a handle is answered with a link.
      const isLink = command.op === 'invitation' && !command.recipientHandle
      return {
        kind: 'receipt',
        operation: command.op,
        status: 'saved',
        replayed: false,
        invitationUrl: isLink ? 'https://link' : undefined,
      }
    },
  })
  await controller.open({ view: 'sharing' })
  const panel = mountWithApp(SocialSharingPanel, {
    props: { controller, presentation: new SocialPresentation('en', text), recipientHandle },
  })
  await flushPromises()
  // Finds the input through the start of its label's text. The cast hides that an unmatched name
  // gives undefined, on which reading `checked` throws.
  const box = (name: string) =>
    panel.findAll('label').find((label) => label.text().startsWith(name))?.element.control as HTMLInputElement
  const button = (name: string) => panel.get<HTMLButtonElement>(`button[aria-label="${name}"]`).element
  // Clicks first, then returns the promise that lets the panel settle, so callers must await it.
  const press = (control: HTMLElement) => (control.click(), flushPromises())
  /** And the person reloads, as they are asked to once a save was refused. */
  const shareElsewhere = async (scope: ShareScope) => {
    // Scope and revision change before the reload, which then fetches both.
    publicScope = scope
    savedElsewhere++
    await controller.reload()
    await flushPromises()
  }
  // Lasts for the rest of the test: later commands are applied and then fail, while reads still
  // answer.
  const loseAnswers = () => (isAnswerLost = true)
  return { panel, controller, sent, box, button, press, shareElsewhere, loseAnswers }
}

test('unsaved ticks outlast the new revision of another command, and are saved against it', async () => {
  const { panel, sent, box, button, press } = await openPanel()
  await press(box('Daily totals'))
  await press(box('Share route maps'))
  expect(box('Daily totals').checked).toBe(true)
  expect(panel.text()).toContain('Not saved yet')
  await press(button('Save sharing'))
  // The route maps switch sent the first command and raised the revision from 1 to 2, so the save,
  // which is the second, must expect 2.
  expect(sent[1]).toEqual({ op: 'sharing', audience: 'public', scope: nutrition(true), expectedRevision: 2 })
  expect(panel.text()).not.toContain('Not saved yet')
})

// The server did keep the scope, so after the reload the tick comes from the saved state and there
// is nothing left to save.
test('a save whose answer was lost is not said to be hidden from others still', async () => {
  const { panel, controller, box, button, press, loseAnswers } = await openPanel()
  await press(box('Daily totals'))
  loseAnswers()
  await press(button('Save sharing'))
  expect(panel.text()).not.toContain('Not saved yet')
  await controller.reload()
  await flushPromises()
  expect([box('Daily totals').checked, button('Save sharing').disabled]).toEqual([true, true])
})

// The tick adds history while the other device adds targets. The save must carry both, since
// sending only the ticks made here would take the targets back.
test('unsaved ticks are saved beside what another device has shared since', async () => {
  const { sent, box, button, press, shareElsewhere } = await openPanel()
  await press(box('Daily totals'))
  await shareElsewhere(nutrition(false, true))
  await press(button('Save sharing'))
  expect(sent[0]).toMatchObject({ scope: nutrition(true, true) })
})

test('a share is edited and ended, and what it held is not offered to the next person', async () => {
  const { sent, box, button, press } = await openPanel()
  await press(button('Edit sharing: jonas'))
  // Nothing has been changed yet, so there is nothing to save.
  expect(button('Save changes').disabled).toBe(true)
  await press(box('Targets'))
  await press(button('Save changes'))
  // The server here never stores private scopes, so jonas is offered with history and targets
  // again, and an empty link form shows that his ticks were not carried over.
  await press(button('Edit sharing: jonas'))
  await press(button('Invite by link'))
  expect(box('Daily totals').checked).toBe(false)
  await press(button('End sharing: jonas'))
  const audience = { recipientProfileRef: 'jonas' }
  // Ending a share is a sharing command with an empty scope. It expects revision 2 because the
  // edit before it was sent at 1.
  expect(sent).toEqual([
    { op: 'sharing', audience, scope: nutrition(true), expectedRevision: 1 },
    { op: 'sharing', audience, scope: emptyShareScope(), expectedRevision: 2 },
  ])
})

test('an invitation by handle keeps its ticks; a link empties them and goes with its path', async () => {
  const { panel, sent, box, button, press } = await openPanel('lena')
  // Lena stands only on the second settings page, so this text also shows that all pages were
  // read.
  expect(panel.text()).toContain('You already share with this person: Nutrition')
  await press(box('Daily totals'))
  await press(button('Send invitation'))
  expect(sent).toEqual([{ op: 'invitation', action: 'create', recipientHandle: 'lena', scope: nutrition(true) }])
  expect([button('Invited').disabled, box('Daily totals').checked]).toEqual([true, true])
  await press(button('Invite by link'))
  expect(panel.text()).toContain('If you already share with the person who uses this link, it takes the place of that.')
  await press(button('Create invitation link'))
  // Once the link exists the ticks are cleared, unlike after an invitation by handle.
  expect([box('Link').value, box('Daily totals').checked]).toEqual(['https://link', false])
  // Leaving for the public audience and coming back must drop the finished link.
  await press(button('Public'))
  await press(button('Invite by link'))
  expect(panel.text()).not.toContain('link is ready')
})
