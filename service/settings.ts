/*
 * Turns environment variables into checked settings; a malformed port or switch throws an error
 * that names the variable.
 */
import { resolve } from 'node:path'

export interface Settings {
  port: number
  database: string
  outside: boolean
}

export function readSettings(environment: Record<string, string | undefined>): Settings {
  const { ZORVEL_PORT: givenPort, ZORVEL_DATABASE: database, ZORVEL_OUTSIDE: outside } = environment
  // An empty value must fall back as well: `Number` would turn it into 0, which the range check
  // accepts.
  const port = Number(givenPort || 4180)
  if (!Number.isInteger(port) || port < 0 || port > 65535) {
    throw new Error(`The setting ZORVEL_PORT must be a number from 0 to 65535, not "${givenPort}".`)
  }
  if (outside && outside !== 'on' && outside !== 'off') {
    throw new Error(`The setting ZORVEL_OUTSIDE must be "on" or "off", not "${outside}".`)
  }
  return { port, database: resolve(database || 'data/zorvel.sqlite'), outside: outside !== 'off' }
}
