/*
 * Asks a person to share a cloud's data and acts on the answer. Asking stores the hash of a fresh
 * ticket on the connection and returns a link that carries the ticket itself. The page behind that
 * link finds the workspace and the connection again from the ticket alone, shows what would be
 * shared, and posts the answer back with the same ticket. Allowing syncs the cloud at once, and
 * refusing just withdraws the request.
 */
import { randomBytes } from 'node:crypto'
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { ConnectedService } from '@/contract/records/vocabulary'
import { connectedServiceLabel } from '@/contract/sync/connectedServices'
import { Binary } from '../http/apiServer'
import type { Call, Endpoint } from '../http/endpoint'
import { sha256 } from '../storage/sha256'
import type { Workspace } from '../storage/workspace'
import { textOf } from '../wording/texts'
import { cloudOf, cloudRoute, syncCloud } from './cloudImports'
import { findConnection, renewed, saveConnection, type StoredConnection, storedConnections } from './storedConnections'

const file = 'consent.php'
/**
 * In milliseconds: 15 * 60,000 = 900,000, a quarter of an hour.
 */
const ticketLifetime = 15 * 60_000

const texts = {
  en: {
    question: (source: string) => `Share your ${source} data?`,
    note: 'This page stands in for the provider’s own. The records that it shares are made up.',
    allow: 'Allow',
    deny: 'Don’t allow',
    allowed: 'Access approved',
    denied: 'Nothing was shared',
    expired: 'This request has ended',
    back: 'You can close this page and go back to the app.',
  },
  de: {
    question: (source: string) => `Deine Daten von ${source} teilen?`,
    note: 'Diese Seite ersetzt die des Anbieters. Die Einträge, die sie teilt, sind erfunden.',
    allow: 'Erlauben',
    deny: 'Nicht erlauben',
    allowed: 'Zugriff erlaubt',
    denied: 'Es wurde nichts geteilt',
    expired: 'Diese Anfrage ist beendet',
    back: 'Du kannst diese Seite schließen und zur App zurückgehen.',
  },
}

/** A connection that exists stays as it is until the person has answered. */
export function askForConsent(workspace: Workspace, service: ConnectedService, origin: string) {
  const route = cloudRoute(service)
  // The account number stands in front in plain sight because the page has no session to tell it
  // which workspace to open. The random part after the dot makes the ticket impossible to guess.
  const ticket = `${workspace.account}.${randomBytes(24).toString('base64url')}`
  const expiresAt = new Date(workspace.now.getTime() + ticketLifetime).toISOString()
  // Only the hash is stored, so the ticket can't be read back from the connection and must go out
  // in the link now. A connection holds one consent at a time: asking again replaces the hash, and
  // an earlier link stops working. A service without a connection gets one that is marked as not
  // connected.
  const connection = saveConnection(workspace, {
    ...(findConnection(workspace, route) ?? {
      ...renewed(workspace, route, cloudOf(service).categories),
      connected: false,
    }),
    consent: { ticketHash: sha256(ticket), expiresAt },
  })
  const query = new URLSearchParams({ ticket, lang: workspace.person().locale })
  return { connection, authorizationUrl: `${origin}/api/${file}?${query}` }
}

/** The page opens outside the app, where nobody is signed in: the ticket alone says whose it is, once. */
function askedBy({ service, query }: Call): { workspace: Workspace; connection: StoredConnection } | undefined {
  const ticket = query['ticket'] ?? ''
  // Takes one to nine digits before the first dot, so "42.abc" gives account 42, while "abc" or an
  // empty ticket gives nothing and no workspace is opened.
  const account = /^(\d{1,9})\./.exec(ticket)?.[1]
  if (!account) return undefined
  const workspace = service.workspace(Number(account))
  // The number in front is only a claim until the hash of the whole ticket matches, so changing it
  // leads to a workspace where no hash fits. The time must lie strictly before the expiry: at that
  // very moment the request has already ended.
  const connection = storedConnections(workspace).find(
    ({ consent }) => consent?.ticketHash === sha256(ticket) && Date.parse(consent.expiresAt) > workspace.now.getTime(),
  )
  return connection && { workspace, connection }
}

/**
 * Anything but "de", a missing value included, falls back to English, so the result can index the
 * texts directly.
 */
const languageOf = ({ query }: Call): ContentLanguage => (query['lang'] === 'de' ? 'de' : 'en')

// Without the referrer's rule a form says that it comes from nowhere, and is refused.
function page(language: ContentLanguage, title: string, body: string): Binary {
  const html = `<!doctype html><html lang="${language}"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><meta name="referrer" content="same-origin">
<meta name="color-scheme" content="light dark"><title>${title}</title>
<style>body { max-width: 30em; margin: 2em auto; padding: 0 1em; font: 1em/1.5 system-ui } h1 { line-height: 1.2 }
button { min-height: 48px; margin: 0 .5em .5em 0; padding: 0 1.5em; font: inherit }</style>
<main><h1>${title}</h1>${body}</main>`
  return new Binary('text/html; charset=utf-8', Buffer.from(html))
}

function lastPage(language: ContentLanguage, outcome: 'allowed' | 'denied' | 'expired'): Binary {
  return page(language, texts[language][outcome], `<p>${texts[language].back}</p>`)
}

export const consent: Endpoint = {
  file,
  // Showing the page saves nothing, so it can be reloaded until the request is answered or runs
  // out. An unknown ticket and an expired one lead to the same last page.
  get(call) {
    const language = languageOf(call)
    const service = askedBy(call)?.connection.service
    if (!service) return lastPage(language, 'expired')
    const words = texts[language]
    const shared = cloudOf(service).categories.map(
      (code) => `<li>${textOf(language, `connections.categories.${code}`)}`,
    )
    // The form has no fields. Each button carries the ticket, the language and its answer in its
    // own address, which is why the post handler reads them from the query and not from a body. An
    // address that starts with "?" stays on the same page.
    const button = (answer: 'allow' | 'deny') => {
      const query = new URLSearchParams({ ticket: call.query['ticket'] ?? '', lang: language, answer })
      return `<button formaction="?${query}">${words[answer]}</button>`
    }
    const form = `<form method="post">${button('allow')}${button('deny')}</form>`
    const question = words.question(connectedServiceLabel(service))
    return page(language, question, `<ul>${shared.join('')}</ul><p>${words.note}</p>${form}`)
  },
  post(call) {
    const asked = askedBy(call)
    if (!asked) return lastPage(languageOf(call), 'expired')
    const { workspace, connection } = asked
    // Only an explicit "allow" shares anything; a missing or unknown answer counts as a refusal.
    // Clearing the consent uses up the ticket, while the rest of the connection stays as it was.
    if (call.query['answer'] !== 'allow') {
      saveConnection(workspace, { ...connection, consent: undefined })
      return lastPage(languageOf(call), 'denied')
    }
    // The imported records and the note of which domains changed are committed together or not at
    // all.
    workspace.database.transaction(() => {
      syncCloud(workspace, renewed(workspace, connection, cloudOf(connection.service).categories))
      workspace.changed(['movement', 'nutrition', 'recovery'])
    })
    // Announced after the transaction, so that whoever reloads on it finds the committed records.
    // If the sync throws, this is not reached.
    call.service.feed.announce(workspace.account, { workspace: true, social: false })
    return lastPage(languageOf(call), 'allowed')
  },
}
