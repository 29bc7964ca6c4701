import { demoUsername } from '../../service/demo/people'
import { timelineInSnapshot } from '../../service/timeline/timelinePage'
import type { Cost } from '../cost'
import { firstRenderTime } from '../firstRender'

/** Without the service, because only then the page shows all that it has saved. */
export default async function (): Promise<Cost> {
  let entries = 0
  const value = await firstRenderTime('/timeline', '.timeline-entry', (running) => {
    const { accounts } = running.service
    entries = timelineInSnapshot(running.service.workspace(accounts.idOf(demoUsername) ?? 0)).length
    running.fault = (file) => (file === 'companion_timeline.php' ? { kind: 'refuse', status: 503 } : undefined)
  })
  return { what: `First render of a timeline with ${entries} entries`, value, unit: 'ms', aim: 50 }
}
