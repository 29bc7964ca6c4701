/*
 * Calls quickReturn directly, without a server, on small pages that differ in the version within
 * their script names. The tag from the first call is handed back as the kept one in the later
 * calls, so no hash has to be written down here.
 */
import type { IncomingHttpHeaders, IncomingMessage } from 'node:http'
import { expect, it } from 'vitest'
import { quickReturn } from './quickReturn'

const page = (version: string) =>
  Buffer.from(`<head>
    <link rel="modulepreload" crossorigin href="./assets/index-${version}.js">
    <link rel="modulepreload" crossorigin href="./assets/appStartup-${version}.js">
    <link rel="stylesheet" crossorigin href="./assets/index-${version}.css">`)

const headersOf = (content: Buffer, kept?: string, brands = '"Chromium";v="140"') => {
  const headers: IncomingHttpHeaders = { 'if-none-match': kept, 'sec-ch-ua': brands }
  return quickReturn({ headers } as IncomingMessage, content)
}

it('names the scripts ahead of the page to a Chromium that has kept this very page', () => {
  const { ETag: kept, ...others } = headersOf(page('a'))
  // With nothing kept, the tag is the sole header, so a first visit gets no Link.
  expect(others).toEqual({})
  expect(headersOf(page('a'), String(kept)).Link).toBe(
    '<./assets/index-a.js>; rel=preload; as=script; crossorigin, ' +
      '<./assets/appStartup-a.js>; rel=preload; as=script; crossorigin',
  )
  // Another page hashes to another tag, so the kept one no longer matches; in the next line it
  // matches, but the empty brands stop the Link.
  expect(headersOf(page('b'), String(kept))).not.toHaveProperty('Link')
  expect(headersOf(page('a'), String(kept), '')).not.toHaveProperty('Link')
})
