import type { Workspace } from '../storage/workspace'

/** Far longer than a device goes on retrying a command whose answer it missed. */
export const daysRemembered = 90

/** Runs a command once: its id gets the first answer again. A command that throws is not remembered. */
export function answerOnce(workspace: Workspace, endpoint: string, clientId: string, run: () => unknown): unknown {
  const { database, account, now } = workspace
  // Answers from before the second version of the file name no endpoint.
  const sql = "SELECT answer FROM answered WHERE account = ? AND client_id = ? AND endpoint IN (?, '')"
  const first = database.get(sql, account, clientId, endpoint)
  if (first) return JSON.parse(String(first['answer']))
  const answer = run()
  database.run('DELETE FROM answered WHERE at < ?', new Date(now.getTime() - daysRemembered * 86_400_000).toISOString())
  database.run(
    'INSERT INTO answered (account, client_id, endpoint, at, answer) VALUES (?, ?, ?, ?, ?)',
    account,
    clientId,
    endpoint,
    now.toISOString(),
    JSON.stringify(answer ?? null),
  )
  return answer
}
