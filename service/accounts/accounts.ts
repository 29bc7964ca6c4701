/*
 * Keeps accounts, signs devices in by password or one-time code, and recognises them by token
 * afterwards. Both ways in end in `addDevice`, which gives the token out once and stores only its
 * hash, so each later lookup hashes the token it is given. Codes are kept the same way. Failed
 * passwords are counted in memory, and a revoked device keeps its row, marked with a time. The
 * clock is passed in, so expiry and the attempt window follow it.
 */
import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto'
import type { Database, Row } from '../storage/database'
import { Refusal } from '../http/refusal'
import { sha256 } from '../storage/sha256'
import type { Person } from '../storage/workspace'

export interface NewAccount extends Omit<Person, 'id'> {
  /** Nobody can sign in to an account without one. */
  password: string | null
}

export interface Device {
  id: number
  account: number
  label: string
}

/**
 * Times are in milliseconds: 8 failures within 60 seconds close a name, and a code lasts 600
 * seconds.
 */
const attemptWindow = 60_000
const attemptLimit = 8
const codeLifetime = 10 * 60_000

/**
 * Gives `salt:hash` in hex. The salt is new on each call, so equal passwords are stored
 * differently and can't be compared as text.
 */
function hashPassword(password: string): string {
  const salt = randomBytes(16)
  return `${salt.toString('hex')}:${scryptSync(password, salt, 32).toString('hex')}`
}

/**
 * Hashes the password again with the stored salt. `timingSafeEqual` throws on unequal lengths, so
 * `stored` must carry a 32-byte hash like those of `hashPassword`.
 */
function passwordMatches(password: string, stored: string): boolean {
  const [salt = '', hash = ''] = stored.split(':')
  return timingSafeEqual(scryptSync(password, Buffer.from(salt, 'hex'), 32), Buffer.from(hash, 'hex'))
}

const toDevice = (row: Row): Device => ({
  id: Number(row['id']),
  account: Number(row['account']),
  label: String(row['label']),
})

// Compared against when the name is unknown, so that the answer takes as long as for a known one.
const nobody = hashPassword(randomBytes(16).toString('hex'))

/** Who may use the service: accounts, their devices and the one-time codes that sign a device in. */
export class Accounts {
  /**
   * Times of the failed attempts by trimmed, lower-case name, whether or not such an account
   * exists. They belong to this instance and are gone after a restart.
   */
  private readonly failures = new Map<string, number[]>()

  constructor(
    private readonly database: Database,
    private readonly now: () => Date,
    private readonly onRevoked: (account: number, device: number, byAnother: boolean) => void,
  ) {}

  create(account: NewAccount): number {
    // A null password stores `nobody`, the hash of random bytes that are kept nowhere. The column
    // thus holds a well-formed hash for `passwordMatches`, but no password that anyone knows.
    return this.database.run(
      `INSERT INTO account (username, password, first_name, last_name, email, locale, timezone, first_run)
       VALUES (?, ?, ?, ?, ?, ?, ?, ?)`,
      account.username,
      account.password === null ? nobody : hashPassword(account.password),
      account.firstName,
      account.lastName,
      account.email,
      account.locale,
      account.timezone,
      account.firstRun ? 1 : 0,
    )
  }

  idOf(username: string): number | undefined {
    const row = this.database.get('SELECT id FROM account WHERE username = ?', username)
    return row && Number(row['id'])
  }

  signIn(username: string, password: string, label: string): { token: string; device: Device } {
    const name = username.trim().toLowerCase()
    const since = this.now().getTime() - attemptWindow
    // Names whose failures have all left the window are dropped, or the map would grow with each
    // name ever tried.
    for (const [tried, times] of this.failures) if (times.every((at) => at <= since)) this.failures.delete(tried)
    const recent = (this.failures.get(name) ?? []).filter((at) => at > since)
    // With failures at seconds 0 to 7, a try at second 59 still finds 8 and is refused, even with
    // the right password. At second 60 the first one no longer counts, 7 remain and the password
    // is checked. Refused tries aren't recorded, so they don't prolong the wait.
    if (recent.length >= attemptLimit) throw new Refusal(429, 'Too many attempts. Wait a minute and try again.')
    const row = this.database.get('SELECT id, password FROM account WHERE username = ?', name)
    const correct = passwordMatches(password, row ? String(row['password']) : nobody)
    // An unknown name and a wrong password count and answer alike, so the reply doesn't tell which
    // names exist.
    if (!row || !correct) {
      this.failures.set(name, [...recent, this.now().getTime()])
      throw new Refusal(401, 'The name or the password is wrong.')
    }
    this.failures.delete(name)
    return this.addDevice(Number(row['id']), label)
  }

  /** Whoever got in before has to know the new one: only the device that changes it stays signed in. */
  changePassword({ account, id }: Device, password: string): void {
    this.database.run('UPDATE account SET password = ? WHERE id = ?', hashPassword(password), account)
    // A code made before the change would otherwise still sign a device in without the new
    // password.
    this.database.run('DELETE FROM sign_in_code WHERE account = ?', account)
    for (const device of this.devices(account)) if (device.id !== id) this.revoke(account, device.id, true)
  }

  createSignInCode(account: number): string {
    const code = randomBytes(32).toString('hex')
    this.database.run(
      'INSERT INTO sign_in_code (code, account, expires_at) VALUES (?, ?, ?)',
      sha256(code),
      account,
      new Date(this.now().getTime() + codeLifetime).toISOString(),
    )
    // The plain code leaves here once; the table holds only its hash.
    return code
  }

  /** A code signs in one device, once. */
  exchangeCode(code: string, label: string): { token: string; device: Device } {
    // Lookup, deletion and the new device belong to one transaction, so a code isn't used up
    // without a device to show for it.
    return this.database.transaction(() => {
      const row = this.database.get('SELECT account, expires_at FROM sign_in_code WHERE code = ?', sha256(code))
      // Both sides come from `toISOString`, whose fixed UTC form sorts as text in the order of
      // time.
      if (!row || String(row['expires_at']) < this.now().toISOString()) {
        throw new Refusal(401, 'This sign-in link has expired or was already used.')
      }
      this.database.run('DELETE FROM sign_in_code WHERE code = ?', sha256(code))
      return this.addDevice(Number(row['account']), label)
    })
  }

  addDevice(account: number, label: string): { token: string; device: Device } {
    const token = randomBytes(32).toString('base64url')
    const id = this.database.run(
      'INSERT INTO device (account, label, token, created_at) VALUES (?, ?, ?, ?)',
      account,
      label,
      sha256(token),
      this.now().toISOString(),
    )
    return { token, device: { id, account, label } }
  }

  deviceOf(token: string): Device | undefined {
    const sql = 'SELECT id, account, label FROM device WHERE token = ? AND revoked_at IS NULL'
    const row = this.database.get(sql, sha256(token))
    return row && toDevice(row)
  }

  /** Whether the token is one of ours, revoked or not. */
  hasIssued(token: string): boolean {
    return this.database.get('SELECT id FROM device WHERE token = ?', sha256(token)) !== undefined
  }

  devices(account: number): Device[] {
    const sql = 'SELECT id, account, label FROM device WHERE account = ? AND revoked_at IS NULL'
    return this.database.all(sql, account).map(toDevice)
  }

  /** A device that signs itself out tells its windows; of another's doing they know nothing. */
  revoke(account: number, device: number, byAnother = false): void {
    // The account in the condition keeps the id of another account's device from matching. The row
    // stays, which is how `hasIssued` still knows the token when `deviceOf` no longer does.
    this.database.run(
      'UPDATE device SET revoked_at = ? WHERE id = ? AND account = ?',
      this.now().toISOString(),
      device,
      account,
    )
    this.onRevoked(account, device, byAnother)
  }
}
