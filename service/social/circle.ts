import { randomUUID } from 'node:crypto'
import { emptyShareScope, type FollowSelection, type ShareScope } from '@/contract/social/shareScope'
import type { SocialProfile, SocialSource } from '@/contract/social/social'
import type { SocialCommand, SocialMutationResult } from '@/contract/social/socialCommand'
import type { SocialReadRequest } from '@/contract/social/socialReadRequest'
import type { SocialReadResponse } from '@/contract/social/socialReads'
import { Refusal } from '../http/refusal'
import type { Database, Value } from '../storage/database'
import { kind, type Workspace } from '../storage/workspace'
import { sharedLinkPath } from './sharedLinkPage'
import type { SocialNotification } from './socialNotifications'

export type Asked<Op extends SocialReadRequest['op']> = Extract<SocialReadRequest, { op: Op }>
export type Answer<Kind extends SocialReadResponse['kind']> = Extract<SocialReadResponse, { kind: Kind }>
export type Command<Op extends SocialCommand['op']> = Extract<SocialCommand, { op: Op }>
export type Receipt = Omit<SocialMutationResult, 'kind' | 'operation' | 'status' | 'replayed'>

interface StoredProfile extends Omit<SocialProfile, 'url' | 'avatarUrl'> {
  publicScope?: ShareScope
  shareRoutes?: boolean
}
export const profileKind = kind<StoredProfile>('social_profile')
export const photoKind = kind<{ type: string; base64: string } | null>('social_photo')
/** A page loads a photo without its token, so the address is the right to see it. Null without a photo. */
export const photoKeyKind = kind<string | null>('social_photo_key')

/** Ends the address that the photo had. */
export const renewPhotoKey = (workspace: Workspace): void =>
  workspace.saveSetting(photoKeyKind, workspace.setting(photoKind) ? randomUUID() : null)

/** An account with a social profile. */
export interface Member {
  readonly account: number
  readonly profile: Required<StoredProfile>
}

export interface Follow {
  readonly ref: string
  /** Null follows whatever is shared, also later. */
  readonly selection: FollowSelection | null
  readonly revision: number
}

/** What doesn't exist and what may not be seen get the same answer. */
export const unavailable = (): Refusal => new Refusal(404, 'This is not available.')
export const sharingChanged = () => new Refusal(409, 'Sharing settings changed. Reload before saving.')

export const parsed = <Body>(json: Value | undefined): Body | null => (json ? (JSON.parse(String(json)) as Body) : null)

/** The other people as one account stands to them, for the length of one request. */
export class Circle {
  readonly account: number
  readonly database: Database
  readonly members: ReadonlyMap<number, Member>
  /** Whose open pages a command concerns, and what they are to be notified of. */
  readonly news = new Map<number, SocialNotification[]>()
  /** Whose own records it concerns, or the kudos and comments on them. */
  readonly outdated = new Set<number>()

  constructor(
    readonly workspace: Workspace,
    private readonly origin = '',
  ) {
    this.account = workspace.account
    this.database = workspace.database
    const rows = this.database.all('SELECT account, body FROM setting WHERE name = ?', profileKind.name)
    const members = rows.map((row): Member => {
      const stored = JSON.parse(String(row['body'])) as StoredProfile
      return {
        account: Number(row['account']),
        profile: { publicScope: emptyShareScope(), shareRoutes: false, ...stored },
      }
    })
    members.sort((a, b) => a.profile.displayName.localeCompare(b.profile.displayName) || a.account - b.account)
    this.members = new Map(members.map((member) => [member.account, member]))
  }

  get me(): Member | undefined {
    return this.members.get(this.account)
  }

  /** For whatever shows the person to others. */
  enabledMe(): Member {
    if (!this.me?.profile.enabled) throw new Refusal(409, 'Create or enable your social profile first.')
    return this.me
  }

  /** Those whose profile is enabled, unless they or one of the given accounts have blocked the other. */
  visible(...alsoTo: number[]): Member[] {
    const sql = `SELECT blocked AS other FROM social_block WHERE blocker = ?1
      UNION SELECT blocker FROM social_block WHERE blocked = ?1`
    const hidden = [this.account, ...alsoTo].flatMap((account) => this.accounts(sql, account))
    return [...this.members.values()].filter(({ account, profile }) => profile.enabled && !hidden.includes(account))
  }

  /** Anyone at all; `member` is for showing something of them. */
  find(source: SocialSource): Member | undefined {
    if ('connectionRef' in source) {
      const sql = 'SELECT owner FROM social_follow WHERE ref = ? AND follower = ?'
      return this.members.get(this.accounts(sql, source.connectionRef, this.account)[0] ?? 0)
    }
    return [...this.members.values()].find(({ profile }) =>
      'handle' in source ? profile.handle === source.handle.toLowerCase() : profile.profileRef === source.profileRef,
    )
  }

  member(source: SocialSource): Member {
    const member = this.find(source)
    if (!member || !this.visible().includes(member)) throw unavailable()
    return member
  }

  follow(follower: number, owner: number): Follow | undefined {
    const row = this.database.get('SELECT * FROM social_follow WHERE follower = ? AND owner = ?', follower, owner)
    return row && { ref: String(row['ref']), selection: parsed(row['selection']), revision: Number(row['revision']) }
  }

  privateShare(owner: number, viewer: number): ShareScope | null {
    const sql = 'SELECT scope FROM social_share WHERE owner = ? AND viewer = ?'
    return parsed(this.database.get(sql, owner, viewer)?.['scope'])
  }

  /** The first column of a query. */
  accounts(sql: string, ...values: Value[]): number[] {
    return this.database.all(sql, ...values).map((row) => Number(Object.values(row)[0]))
  }

  /** An address for other people to open, in the app or in a browser. */
  link(to: 'profile' | 'routine' | 'invitation', name: string): string {
    return `${this.origin}${sharedLinkPath}?${to}=${name}`
  }

  shown({ account, profile: { publicScope: _scope, shareRoutes: _routes, ...profile } }: Member): SocialProfile {
    const photoKey = this.workspace.of(account).setting(photoKeyKind)
    const isPhotoShown = photoKey && this.visible().some((one) => one.account === account)
    return {
      ...profile,
      // It counts every change of the private shares too.
      revision: account === this.account ? profile.revision : 1,
      url: this.link('profile', profile.handle),
      avatarUrl: isPhotoShown ? `${this.origin}/api/social-photo.php?key=${photoKey}` : null,
    }
  }

  tell(account: number, ...notifications: SocialNotification[]): void {
    if (account !== this.account) this.news.set(account, [...(this.news.get(account) ?? []), ...notifications])
  }

  /** Everyone who follows the owner or has private access. */
  audienceOf(owner: number): number[] {
    const sql = `SELECT follower FROM social_follow WHERE owner = ?1 UNION SELECT viewer FROM social_share WHERE owner = ?1`
    return this.accounts(sql, owner)
  }

  tellAudience(): void {
    for (const account of this.audienceOf(this.account)) this.tell(account)
  }
}
