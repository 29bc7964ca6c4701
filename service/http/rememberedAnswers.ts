import type { PlanReadDomain } from '@/contract/records/vocabulary'
import { dayMilliseconds } from '@/foundation/dates/instants'
import { sha256 } from '../storage/sha256'
import type { Workspace } from '../storage/workspace'

/** Far longer than a device goes on retrying a command whose answer it missed. */
export const daysRemembered = 90
/** Long enough for a browser to send a request again by itself, and for a person to try again. */
export const repeatMilliseconds = 30_000

const ago = ({ now }: Workspace, milliseconds: number) => new Date(now.getTime() - milliseconds).toISOString()

function recall({ database, account }: Workspace, endpoint: string, id: string, since = '') {
  // Answers from before the second version of the file name no endpoint.
  const sql = "SELECT answer FROM answered WHERE account = ? AND client_id = ? AND endpoint IN (?, '') AND at >= ?"
  const first = database.get(sql, account, id, endpoint, since)
  return first && { answer: JSON.parse(String(first['answer'])) as unknown }
}

function remember(workspace: Workspace, endpoint: string, id: string, answer: unknown): void {
  const { database, account, now } = workspace
  database.run('DELETE FROM answered WHERE at < ?', ago(workspace, daysRemembered * dayMilliseconds))
  database.run(
    'INSERT INTO answered (account, client_id, endpoint, at, answer) VALUES (?, ?, ?, ?, ?)',
    account,
    id,
    endpoint,
    now.toISOString(),
    JSON.stringify(answer ?? null),
  )
}

/** Runs a command once: its id gets the first answer again. A command that throws is not remembered. */
export function answerOnce(workspace: Workspace, endpoint: string, clientId: string, run: () => unknown): unknown {
  const first = recall(workspace, endpoint, clientId)
  if (first) return first.answer
  const answer = run()
  remember(workspace, endpoint, clientId, answer)
  return answer
}

/**
 * A command without an id is known by what it says and by the versions in which it left its domains: whatever changes
 * them afterwards, such as a removal or an undo, makes the same words a new command.
 */
export function answerUnlessRepeated(
  workspace: Workspace,
  endpoint: string,
  { request, domains }: { readonly request: unknown; readonly domains: readonly PlanReadDomain[] },
  run: () => unknown,
): unknown {
  if (domains.length === 0) return run()
  const words = sha256(JSON.stringify(request))
  const currentId = () => {
    const versions = workspace.versions()
    return [words, ...domains.map((domain) => versions[domain])].join(' ')
  }
  const before = currentId()
  const first = recall(workspace, endpoint, before, ago(workspace, repeatMilliseconds))
  if (first) return first.answer
  const answer = run()
  const after = currentId()
  if (after !== before) remember(workspace, endpoint, after, answer)
  return answer
}
