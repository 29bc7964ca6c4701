import { createHash } from 'node:crypto'
import type { IncomingMessage, OutgoingHttpHeaders } from 'node:http'

/**
 * A browser that still has the page of its last visit also has what it compiled of the scripts. Chromium gives that only to a
 * module that was asked for as a plain script, and asks so if it is told ahead of the page. Any other start is quicker as the
 * page itself asks: its modules are compiled while the page goes on. Only Chromium names its brands; another browser might
 * fetch the scripts twice.
 */
export function quickReturn({ headers }: IncomingMessage, page: Buffer): OutgoingHttpHeaders {
  const version = `"${createHash('sha256').update(page).digest('base64url')}"`
  if (headers['if-none-match'] !== version || !headers['sec-ch-ua']) return { ETag: version }
  const scripts = page.toString().matchAll(/<link rel="modulepreload"[^>]* href="([^"]+)"/g)
  const link = Array.from(scripts, ([, address]) => `<${address}>; rel=preload; as=script; crossorigin`).join(', ')
  return { ETag: version, ...(link ? { Link: link } : {}) }
}
