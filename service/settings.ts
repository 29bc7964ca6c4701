import { resolve } from 'node:path'

export interface Settings {
  port: number
  database: string
}

export function readSettings(environment: Record<string, string | undefined>): Settings {
  const port = Number(environment['ZORVEL_PORT'] ?? 4180)
  if (!Number.isInteger(port) || port < 0 || port > 65535) {
    throw new Error(`The setting ZORVEL_PORT must be a number from 0 to 65535, not "${environment['ZORVEL_PORT']}".`)
  }
  return { port, database: resolve(environment['ZORVEL_DATABASE'] ?? 'data/zorvel.sqlite') }
}
