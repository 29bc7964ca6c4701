/*
 * Plays the part of an outside identity provider for one demo person. A request starts with
 * `begin`, is proved by `verify`, and then either signs in at once, registers an account or links
 * an existing one by its password. Registering and linking need a verified request, and each way
 * to success ends in `authenticated`, which uses the request up. A setting in the workspace
 * remembers the link, so the next `verify` needs no further step.
 */
import { randomUUID } from 'node:crypto'
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import type { Accounts } from './accounts'
import { demoIdentity, demoIdentityCredential } from '../demo/demoIdentity'
import { Refusal } from '../http/refusal'
import type { Service } from '../service'
import { kind } from '../storage/workspace'

type SignedIn = ReturnType<Accounts['addDevice']>

/**
 * `expires` is set once, in milliseconds, and no step extends it. `verified` turns true in
 * `verify` and never back.
 */
interface SignInRequest {
  nonce: string
  expires: number
  verified: boolean
}

const linkedKind = kind<boolean>('external_sign_in')
const lifetime = 10 * 60_000
const deviceLabel = 'Phone'

const consent = {
  en: {
    consentLabel: 'I agree to the terms of use.',
    consentNotice: 'Your health records are kept in your account and shown to nobody unless you share them.',
  },
  de: {
    consentLabel: 'Ich stimme den Nutzungsbedingungen zu.',
    consentNotice: 'Deine Gesundheitsdaten bleiben in deinem Konto. Niemand sieht sie, solange du sie nicht teilst.',
  },
}

/** Stands in for the sign-in with an account elsewhere: it knows one demo person and refuses everyone else. */
export class ExternalSignIns {
  /**
   * Lives in memory only, so a restart ends the sign-ins under way.
   */
  private readonly requests = new Map<string, SignInRequest>()

  constructor(private readonly service: Service) {}

  begin() {
    const now = this.service.now().getTime()
    // Requests that were given up have no other end than this, as nothing runs on a timer.
    for (const [id, { expires }] of this.requests) if (expires < now) this.requests.delete(id)
    const [request, nonce] = [randomUUID(), randomUUID()]
    this.requests.set(request, { nonce, expires: now + lifetime, verified: false })
    return { request, clientId: 'demo', nonce }
  }

  verify(request: string, credential: string, locale: ContentLanguage) {
    const held = this.held(request)
    // The expected credential is made from this request's own nonce. A wrong one leaves the
    // request in place, to be tried again until it expires.
    if (credential !== demoIdentityCredential(held.nonce)) {
      throw new Refusal(403, 'This service accepts its demo identity only.', 'unavailable')
    }
    // Set before the account is looked up, because `register` and `link` both depend on it in a
    // later call.
    held.verified = true
    const account = this.account()
    if (!account) return { status: 'register', request, ...demoIdentity, ...consent[locale] }
    if (this.service.workspace(account.id).setting(linkedKind)) {
      return this.authenticated(request, this.service.accounts.addDevice(account.id, deviceLabel))
    }
    return { status: 'link', request, email: demoIdentity.email, canLinkWithPassword: true }
  }

  register(request: string, firstName: string, lastName: string, consented: boolean, locale: ContentLanguage) {
    this.heldVerified(request)
    if (!consented || !firstName || !lastName) {
      throw new Refusal(422, 'Enter your name and agree to the terms.', 'incomplete')
    }
    // Asked again although `verify` did so, since an account may have been created between the two
    // steps.
    if (this.account()) throw new Refusal(409, 'This account exists already.', 'restart')
    const account = this.service.accounts.create({
      username: demoIdentity.email,
      // Nobody knows it: the account is entered through the identity, until its owner sets a password.
      password: randomUUID(),
      firstName,
      lastName,
      email: demoIdentity.email,
      locale,
      timezone: Intl.DateTimeFormat().resolvedOptions().timeZone,
      firstRun: true,
    })
    return this.link(request, this.service.accounts.addDevice(account, deviceLabel))
  }

  linkWithPassword(request: string, password: string) {
    this.heldVerified(request)
    const account = this.account()
    if (!account) throw new Refusal(409, 'There is no account to link.', 'restart')
    // `signIn` runs first and throws on a wrong password, so nothing is linked then. Such tries
    // count towards its limit for the name, and the request stays usable.
    return this.link(request, this.service.accounts.signIn(account.username, password, deviceLabel))
  }

  cancel(request: string): void {
    this.requests.delete(request)
  }

  private link(request: string, signedIn: SignedIn) {
    this.service.workspace(signedIn.device.account).saveSetting(linkedKind, true)
    return this.authenticated(request, signedIn)
  }

  private authenticated(request: string, { token, device }: SignedIn) {
    // One request signs in one device: a repeated step no longer finds it and gets the 410 of
    // `held`.
    this.requests.delete(request)
    return { status: 'authenticated', token, deviceId: device.id, label: device.label }
  }

  private account(): { id: number; username: string } | undefined {
    const row = this.service.database.get('SELECT id, username FROM account WHERE email = ?', demoIdentity.email)
    return row && { id: Number(row['id']), username: String(row['username']) }
  }

  private held(request: string): SignInRequest {
    const held = this.requests.get(request)
    // Unknown, cancelled, used and expired requests get the same answer. One begun at 12:00:00
    // still holds at exactly 12:10:00 and is refused after that.
    if (!held || held.expires < this.service.now().getTime()) {
      throw new Refusal(410, 'This sign-in has expired. Start again.', 'expired')
    }
    return held
  }

  private heldVerified(request: string): void {
    if (!this.held(request).verified) throw new Refusal(409, 'This sign-in was not completed. Start again.', 'restart')
  }
}
