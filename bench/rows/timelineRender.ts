/*
 * Times the first display of a timeline that holds 1000 entries. The page's own timeline requests
 * are cut off, and the snapshot's answer is rewritten on its way to the page, so that the entries
 * come from there.
 */
import type { CompanionSnapshot } from '@/contract/sync/snapshot'
import type { Cost } from '../cost'
import { firstRenderTime } from '../firstRender'
import { filled } from '../fullSnapshot'

const entries = 1000

/** Without the service, because only then the page shows all that it has saved. */
export default async function (): Promise<Cost> {
  const value = await firstRenderTime('/timeline', '.timeline-entry', async (context) => {
    await context.route('**/companion_timeline.php*', (route) => route.abort())
    await context.route('**/companion.php*', async (route) => {
      // The real answer is fetched and only its timeline is replaced; its status and headers are
      // passed on.
      const response = await route.fetch()
      const json: { data: Pick<CompanionSnapshot, 'workspace'> } = await response.json()
      const { workspace } = json.data
      if (workspace) workspace.timeline = filled(workspace.timeline, entries)
      await route.fulfill({ response, json })
    })
  })
  return { what: `First render of a timeline with ${entries.toLocaleString('en')} entries`, value, unit: 'ms', aim: 50 }
}
