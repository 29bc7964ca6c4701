// @vitest-environment happy-dom
import { flushPromises } from '@vue/test-utils'
import { describe, expect, it, vi } from 'vitest'
import type { CloudProvider, IntegrationResult } from '@/contract/sync/integrations'
import { text } from '@/core/locale/textAccess'
import { connectionFixture, connectionsFixture } from '@tests/support/connectionFixture'
import { mountWithApp } from '@tests/support/mountWithApp'
import CloudConnectionPanel from './CloudConnectionPanel.vue'
import type { SendCommand } from './connectionOf'
import { HevyConnection } from './hevyConnection'

describe('a cloud', () => {
  // Connected and at revision 1 by default; the tests override what they need.
  const cloud = connectionFixture({ transport: 'cloud_api' })

  function mountCloud(provider: Partial<CloudProvider>, command: SendCommand) {
    const connections = connectionsFixture({
      cloudProviders: [{ service: 'oura', available: true, authentication: 'oauth', ...provider }],
    })
    const panel = mountWithApp(CloudConnectionPanel, { props: { service: 'oura', connections, command, text } })
    // After the submit event the command's promise still has to settle, and the panel has to
    // render its result.
    const submit = () => panel.get('form').trigger('submit').then(flushPromises)
    return { panel, connections, submit, links: () => panel.findAll('a').map((link) => link.attributes('href')) }
  }

  // The same address serves as the provider's setup page and as the approval page, so neither may
  // become a link.
  it.each(['javascript:alert(1)', 'data:text/html,x', 'intent://x#Intent;end'])('opens no %s', async (address) => {
    const command = async () => ({ connection: { ...cloud, connected: false }, authorizationUrl: address })
    const { panel, submit, links } = mountCloud({ setupUrl: address }, command)
    await submit()
    expect(links()).toEqual([])
    expect(panel.get('[role=alert]').text()).toContain('The provider could not complete this request.')
  })

  it('waits for the approval without a sync, and stops asking for it once it is given', async () => {
    const authorizationUrl = 'https://provider.example/approve'
    // The answer is not connected yet and carries an address, which is the state of waiting for
    // approval.
    const command = vi.fn<SendCommand>(async () => ({ connection: { ...cloud, connected: false }, authorizationUrl }))
    const { panel, connections, submit, links } = mountCloud({}, command)
    await submit()
    expect(links()).toEqual([authorizationUrl])
    // One call means that `connect` did not go on to a sync.
    expect(command).toHaveBeenCalledOnce()
    // A connected entry with a new revision arrives from the server, as it would once access was
    // approved elsewhere.
    await panel.setProps({ connections: { ...connections, services: [{ ...cloud, revision: 2 }] } })
    expect(links()).toEqual([])
  })

  it('empties the key’s field also when it is refused, and syncs once one is taken', async () => {
    // The first call is refused, and all later ones answer with the connected cloud.
    const command = vi.fn<SendCommand>(async () => ({ connection: cloud })).mockRejectedValueOnce(new Error('Refused'))
    const { panel, submit } = mountCloud({ authentication: 'api_key' }, command)
    await panel.get('input').setValue('wrong')
    await submit()
    expect(panel.get('input').element.value).toBe('')
    // The blanks around the key must not reach the command, which is expected to carry `right`.
    await panel.get('input').setValue(' right ')
    await submit()
    // Leaves out the refused call. The sync uses revision 1 from the answer to the accepted key.
    expect(command.mock.calls.slice(1).flat()).toEqual([
      { action: 'cloud_connect', service: 'oura', apiKey: 'right' },
      { action: 'cloud_sync', service: 'oura', revision: 1 },
    ])
  })
})

describe('Hevy', () => {
  // Each page raises the revision, from 4 at page 0 to 7 at page 3, so a command that took a later
  // revision would show.
  const pageOf = (page: number, pending = true): IntegrationResult => ({
    connection: connectionFixture({
      revision: 4 + page,
      cloudSync: { pending, phase: 'workouts', page, preferred: false },
    }),
    checkpoint: `after ${page}`,
  })
  const sync = { action: 'hevy_sync', service: 'hevy' }

  it('asks for page after page with the last checkpoint and the first revision', async () => {
    // The first answer belongs to connecting and the other three to syncs. Page 3 is no longer
    // pending, which ends the loop.
    const answers = [pageOf(0), pageOf(1), pageOf(2), pageOf(3, false)]
    const command = vi.fn<SendCommand>(async () => answers.shift() ?? pageOf(4, false))
    await new HevyConnection(command).connect('key')
    // The first sync has no checkpoint, although the answer to connecting held `after 0`. All
    // three keep revision 4, while the answers move on to 7.
    expect(command.mock.calls.slice(1).flat()).toEqual([
      { ...sync, revision: 4 },
      { ...sync, revision: 4, checkpoint: 'after 1' },
      { ...sync, revision: 4, checkpoint: 'after 2' },
    ])
  })

  it('drops the page that a pause overtakes, and resumes without a checkpoint', async () => {
    // Collects the resolvers, so that the test decides when each command is answered.
    const answers: ((answer: IntegrationResult) => void)[] = []
    const command = vi.fn<SendCommand>(() => new Promise((resolve) => answers.push(resolve)))
    const hevy = new HevyConnection(command)
    hevy.follow(pageOf(1).connection)
    // The command goes out before `sync` returns, so `answers[0]` exists by the time it is used.
    const paused = hevy.sync()
    hevy.pause()
    // Left unanswered on purpose, hence not awaited: this second run must still be busy at the
    // end.
    void hevy.sync()
    answers[0]?.(pageOf(2))
    await paused
    // The late page 2 changes nothing: the connection stays at page 1, and the end of the old run
    // does not clear the `busy` of the new one.
    expect(hevy.state).toMatchObject({ busy: true, connection: { cloudSync: { page: 1 } } })
    expect(command.mock.calls.flat()).toEqual([
      { ...sync, revision: 5 },
      { ...sync, revision: 5 },
    ])
  })
})
