import type { SnapshotWorkspace } from '@/contract/sync/workspace'
import { compareInstants } from '@/foundation/dates/instants'

interface Alerted {
  readonly alert?: unknown
  readonly alertUntil?: string | undefined
}

/** Without the alerts that have ended since the server told of them: a low sugar is treated at once or never. */
export function withStandingAlerts(workspace: SnapshotWorkspace, now: Date): SnapshotWorkspace {
  const { body, current, observations } = workspace
  const isOver = ({ alertUntil }: Alerted) => alertUntil !== undefined && compareInstants(alertUntil, now) <= 0
  const standing = <Reading extends Alerted>(readings: readonly Reading[]): Reading[] =>
    readings.map((reading) => (isOver(reading) ? { ...reading, alert: undefined, alertUntil: undefined } : reading))
  if (!body.labs.some(isOver)) return workspace
  return {
    ...workspace,
    body: { ...body, labs: standing(body.labs) },
    current: { ...current, bodyContext: standing(current.bodyContext) },
    observations: standing(observations),
  }
}
