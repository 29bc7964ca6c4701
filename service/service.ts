import type { z } from 'zod'
import { Accounts } from './accounts/accounts'
import { renewMeasures } from './endurance/activity/activitySeries'
import { ChangeFeed } from './http/changeFeed'
import { joinEarlierRecordings } from './movement/earlierRecordings'
import { arrangeAnew, sessionsByRecording } from './movement/sessions'
import { watchWorkouts } from './social/followers'
import { Database } from './storage/database'
import { buildIndexes } from './storage/recordIndex'
import { Workspace } from './storage/workspace'

export interface ServiceOptions {
  database: string
  now?: () => Date
  /** Tests check every answer against its schema; the app does so itself when it runs. */
  checkAnswers?: boolean
  /** Whether a browser may be sent on to services on the internet. Unless it is true, nothing leaves this machine. */
  outside?: boolean
}

/** What the endpoints share: the database, the accounts and the feed of changes. */
export class Service {
  readonly now: () => Date
  readonly database: Database
  readonly accounts: Accounts
  readonly feed: ChangeFeed
  /** Brings an account's data up to date before the app reads it whole. */
  prepareRead: ((workspace: Workspace) => void) | undefined
  /** Lets a person's followers hear of a write, whichever endpoint it came through. */
  readonly watchWrite = watchWorkouts
  readonly checkAnswers: boolean
  readonly outside: boolean

  constructor(options: ServiceOptions) {
    this.now = options.now ?? (() => new Date())
    this.checkAnswers = options.checkAnswers ?? false
    this.outside = options.outside ?? false
    this.database = Database.open(options.database, this.now())
    this.database.transaction(() => {
      const built = buildIndexes(this.database)
      if (built.includes(sessionsByRecording.name)) joinEarlierRecordings(this.database, this.now())
      for (const { id } of this.database.all('SELECT id FROM account')) arrangeAnew(this.workspace(Number(id)))
    })
    renewMeasures(this.database, this.now())
    this.feed = new ChangeFeed(this.now)
    this.accounts = new Accounts(this.database, this.now, (...revoked) => this.feed.end(...revoked))
  }

  workspace(account: number): Workspace {
    return new Workspace(this.database, account, this.now())
  }

  checked<Answer extends z.ZodType>(schema: Answer, answer: z.input<Answer>): unknown {
    if (this.checkAnswers) schema.parse(answer)
    return answer
  }

  close(): void {
    this.feed.close()
    this.database.close()
  }
}
