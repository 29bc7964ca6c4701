import type { operationSchemas } from './operationSchemas'

export type RequestMethod = 'GET' | 'POST'

/** The one way to the server that every endpoint operation takes. */
export abstract class ServerOperations {
  /**
   * Returns the answer's data as the server sent it. An operation that doesn't validate it declares its shape from
   * `contract`, or `unknown` where nobody reads it.
   */
  abstract request<Answer = unknown>(
    endpoint: string,
    method: RequestMethod,
    body?: unknown,
    timeoutMs?: number,
    signal?: AbortSignal,
  ): Promise<Answer>

  /** Asked for before the request goes out, so that nothing is changed on the server whose answer could not be read. */
  protected abstract schemas(): Promise<typeof operationSchemas>
}

/** An endpoint file with its query, if it has one. */
export function endpointWith(file: string, query: Readonly<Record<string, string>>): string {
  const text = new URLSearchParams(query).toString()
  return text ? `${file}?${text}` : file
}
