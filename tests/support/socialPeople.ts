/*
 * Lets tests act as people who share workouts with each other. Each tester creates its account and
 * device token directly in the running service, then sends its reads and commands to the social
 * endpoint with that token. `read` and `act` unwrap the answer and throw on a refusal, while `ask`
 * hands back the raw answer. Workouts skip the endpoint and go straight into the account's
 * workspace.
 */
import { randomUUID } from 'node:crypto'
import { emptyShareScope, type ShareScope } from '@/contract/social/shareScope'
import type { SocialMutationResult } from '@/contract/social/socialCommand'
import type { SocialReadRequest } from '@/contract/social/socialReadRequest'
import type { SocialReadResponse } from '@/contract/social/socialReads'
import type { SocialCommandDraft } from '@/features/social/host/socialCommandDraft'
import { type RecordedExercise, trainings } from '../../service/movement/trainings'
import type { Answer, TestService } from './testService'

export const historyOf = (...categoryCodes: string[]): ShareScope => ({
  ...emptyShareScope(),
  movement: { history: true, targets: false, categoryCodes, exerciseCodes: [] },
})

/**
 * The refusal's text becomes the error's message, which a test can match.
 */
function dataOf({ body }: Answer): unknown {
  if (!body.ok) throw new Error(body.error)
  return body.data
}

/** A new account that talks to the social endpoint. A refusal is thrown with its text. */
export class SocialTester {
  readonly token: string
  private readonly account: number

  constructor(
    private readonly running: TestService,
    readonly handle: string,
  ) {
    const { accounts } = running.service
    const name = { username: handle, firstName: handle, lastName: 'Test', email: null, password: null }
    // The account has no password; the token from `addDevice` is what its requests are sent with.
    this.account = accounts.create({ ...name, locale: 'en', timezone: 'Europe/Zurich', firstRun: false })
    this.token = accounts.addDevice(this.account, 'Test phone').token
  }

  static async withProfile(running: TestService, handle: string): Promise<SocialTester> {
    const person = new SocialTester(running, handle)
    // Revision 0 is expected because the account is new and has no profile yet.
    await person.act({ op: 'profile', handle, displayName: handle, enabled: true, expectedRevision: 0 })
    return person
  }

  get source() {
    return { handle: this.handle }
  }

  get workspace() {
    return this.running.service.workspace(this.account)
  }

  ask(request: SocialReadRequest): Promise<Answer> {
    return this.running.call('social.php', { kind: 'read', request }, this.token)
  }

  async read<Kind extends SocialReadResponse['kind']>(kind: Kind, request: SocialReadRequest) {
    const answer = dataOf(await this.ask(request)) as Extract<SocialReadResponse, { kind: Kind }>
    // The cast above checks nothing at run time, so the kind is compared here before the caller
    // relies on its fields.
    if (answer.kind !== kind) throw new Error(`The answer is no ${kind}`)
    return answer
  }

  /**
   * Each call gets a fresh key; to send the same command as a repeat, a test passes the same key
   * twice.
   */
  async act(command: SocialCommandDraft, idempotencyKey: string = randomUUID()): Promise<SocialMutationResult> {
    const body = { kind: 'command', command: { ...command, idempotencyKey } }
    return dataOf(await this.running.call('social.php', body, this.token)) as SocialMutationResult
  }

  settings() {
    return this.read('settings', { op: 'settings' })
  }

  follow({ source }: SocialTester) {
    return this.act({ op: 'connection', action: 'follow', source })
  }

  /** Changes the public scope, or the share of one person. */
  async share(scope: ShareScope, recipient?: SocialTester) {
    // A recipient needs a profile first, since without a ref the audience falls back to `public`.
    const recipientProfileRef = (await recipient?.settings())?.profile?.profileRef
    const audience = recipientProfileRef ? { recipientProfileRef } : 'public'
    // The revision is read from this person's own settings just before sending, so that it is
    // current.
    return this.act({ op: 'sharing', audience, scope, expectedRevision: (await this.settings()).revision })
  }

  async invite({ handle }: SocialTester, scope: ShareScope): Promise<string> {
    const { invitation } = await this.act({ op: 'invitation', action: 'create', recipientHandle: handle, scope })
    return invitation?.invitationRef ?? ''
  }

  /**
   * The invitation is created first, under this person's token, and then accepted under the
   * recipient's.
   */
  async grant(recipient: SocialTester, scope: ShareScope): Promise<void> {
    await recipient.act({ op: 'invitation', action: 'accept', invitationRef: await this.invite(recipient, scope) })
  }

  /** A workout of an hour ago. */
  train(...exercises: RecordedExercise[]): number {
    return this.trainDaysAgo(0, ...exercises)
  }

  trainDaysAgo(days: number, ...exercises: RecordedExercise[]): number {
    const { workspace } = this
    const data = { title: 'Own title', notes: 'Own notes', durationMinutes: 30, rpe: null, energyKcal: null }
    // The extra hour keeps a workout of 0 days ago in the past; 2 days ago means 49 hours before
    // the workspace's `now`.
    const at = new Date(workspace.now.getTime() - days * 86_400_000 - 3_600_000)
    return trainings.add(workspace, at, { ...data, domain: 'movement', details: { exercises } })
  }
}
