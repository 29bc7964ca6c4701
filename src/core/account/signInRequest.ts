import { tagTransportError } from '@/core/diagnostics/failureDetails'
import { DeviceSignInError } from './signInError'

export interface SignInAnswer {
  ok: boolean
  status: number
  /** Absent when the answer was no JSON. */
  body: unknown
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return undefined // not JSON: the status tells what happened
  }
}

/** Asks the server something on the way to, or out of, an account: as a rule without cookies, and within a time limit. */
export async function signInRequest(
  address: string,
  content: unknown,
  timeoutMs: number,
  headers: Readonly<Record<string, string>> = {},
  credentials: RequestCredentials = 'omit',
): Promise<SignInAnswer> {
  const signal = AbortSignal.timeout(timeoutMs)
  try {
    const response = await fetch(address, {
      method: 'POST',
      headers: { Accept: 'application/json', 'Content-Type': 'application/json', ...headers },
      body: JSON.stringify(content),
      credentials,
      signal,
    })
    return { ok: response.ok, status: response.status, body: parsed(await response.text()) }
  } catch {
    throw tagTransportError(new DeviceSignInError('unreachable'), { transport: signal.aborted ? 'timeout' : 'network' })
  }
}

export const withoutTrailingSlashes = (address: string): string => address.replace(/\/+$/, '')
