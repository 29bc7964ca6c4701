/*
 * Runs the service's workout endpoint inside the test, over a database in memory, so that
 * recording code meets the service's real answers without a network. In `WorkoutServer`, reads and
 * commands both pass through `call`, which copies answers and translates refusals, and `port`
 * offers the same two as promises. `startedWorkout` keeps one such server for the whole module and
 * clears it after each sample.
 */
import type { WorkoutStartSource } from '@/contract/workouts/workoutCommand'
import type { WorkoutAnswer, WorkoutSession } from '@/contract/workouts/workoutSession'
import { WorkoutSessionError } from '@/contract/workouts/workoutSessionError'
import type { WorkoutPort } from '@/features/recording/workout/session/workoutSessionController'
import type { DeviceStorage } from '@/foundation/storage/deviceStorage'
import { jsonClone } from '@/foundation/storage/json'
import { personExercises } from '../../service/catalogue/personExercises'
import type { Call, Handler } from '../../service/http/endpoint'
import { Refusal } from '../../service/http/refusal'
import { trainings } from '../../service/movement/trainings'
import { Service } from '../../service/service'
import { workoutCommand, workoutRead } from '../../service/workouts/live/workoutSession'

export function memoryStorage(): DeviceStorage {
  const entries = new Map<string, string>()
  return {
    // A missing key gives null, while a stored empty string comes back as it is.
    getItem: (key) => entries.get(key) ?? null,
    setItem: (key, text) => void entries.set(key, text),
    removeItem: (key) => void entries.delete(key),
  }
}

export const fieldValues = (told: Record<string, string | number>) =>
  Object.entries(told).map(([fieldCode, value]) => ({ fieldCode, value }))

/** These exercises, each planned with sets of 5 × 60 kg. */
export const gymSource = (codes: readonly string[], sets = 3): WorkoutStartSource => ({
  kind: 'exercises',
  title: 'Gym',
  exercises: codes.map((exerciseCode) => ({
    exerciseCode,
    prescription: {
      entries: Array.from({ length: sets }, () => ({ values: fieldValues({ repetitions: 5, weight: 60 }) })),
    },
  })),
})

/** The service's own workout endpoint for one new account, called without a network. */
export class WorkoutServer {
  readonly service: Service
  readonly account: number

  /**
   * The clock is handed to the service, so a test can move time by changing what `now` returns.
   */
  constructor(now: () => Date = () => new Date()) {
    this.service = new Service({ database: ':memory:', checkAnswers: true, now })
    this.account = this.service.accounts.create({
      username: 'ada',
      password: 'unused',
      firstName: 'Ada',
      lastName: 'Lift',
      email: null,
      locale: 'en',
      timezone: 'UTC',
      firstRun: false,
    })
  }

  get workspace() {
    return this.service.workspace(this.account)
  }

  read(sessionId?: string): WorkoutSession | null {
    // Without an id the query stays empty, so the key `sessionId` is absent and not merely
    // undefined.
    const query: Call['query'] = sessionId ? { sessionId } : {}
    return this.call<{ session: WorkoutSession | null }>(workoutRead.get, undefined, query).session
  }

  execute(command: unknown): WorkoutAnswer {
    // The command is copied first, so the service never shares an object that the test may change
    // afterwards.
    return this.call(workoutCommand.post, jsonClone(command), {})
  }

  record(recordId: number | undefined) {
    // A missing id is looked up as 0, and a record that is not found gives undefined.
    return trainings.find(this.workspace, recordId ?? 0)?.body.data
  }

  /** A connection that never fails. */
  port(): WorkoutPort {
    // Being async, these functions turn an error thrown by `call` into a rejected promise, which
    // is how a caller of the port meets a refusal.
    return {
      read: async (sessionId) => this.read(sessionId),
      execute: async (command) => this.execute(command),
      // The exercises are those of this account, read anew at each call. One without a schema gets
      // an empty `schemaCode`.
      loadCatalogue: async () => ({
        schemas: [],
        exercises: [...personExercises(this.workspace).values()].map(({ code, label, domain, schema, entryKind }) => ({
          exerciseCode: code,
          label,
          domainCode: domain,
          schemaCode: schema?.code ?? '',
          entryKind,
          variants: [],
        })),
      }),
    }
  }

  private call<Answer>(handler: Handler | undefined, body: unknown, query: Call['query']): Answer {
    // Only the account is filled in; the cast hides that a handler reading anything else of the
    // device would find undefined.
    const device = { account: this.account } as Call['device']
    try {
      const { file } = workoutCommand
      return jsonClone(handler?.({ service: this.service, origin: '', file, query, body, device })) as Answer
    } catch (error) {
      // A refusal becomes the error type of the workout contract, with its code and message kept.
      // Anything else passes unchanged, so a fault in the service is not mistaken for a refusal.
      throw error instanceof Refusal
        ? new WorkoutSessionError(error.code as WorkoutSessionError['code'], error.message)
        : error
    }
  }
}

let samples: WorkoutServer | undefined

/** A workout as the service starts it, for a test to change as it likes. */
export function startedWorkout(source: WorkoutStartSource): WorkoutSession {
  // The server is made at the first call and reused, which spares later samples a new database and
  // account.
  samples ??= new WorkoutServer()
  const { sessionId } = samples.execute({
    action: 'start',
    requestId: crypto.randomUUID(),
    sessionId: crypto.randomUUID(),
    source,
  })
  // This has to come between start and discard, since it asks for the current workout without
  // naming an id.
  const session = samples.read()
  // Discarding leaves the shared account without a running workout for the next sample. The
  // expected version is 1 because nothing has changed the session since its start.
  samples.execute({ action: 'discard', requestId: crypto.randomUUID(), sessionId, expectedVersion: 1 })
  if (!session) throw new Error('The workout did not start.')
  return session
}

/** The entry at a position that the test knows to be there. */
export function at<Entry>(list: readonly Entry[], position = 0): Entry {
  // A negative position, or one past the end, gives undefined and so throws below.
  const entry = list[position]
  if (entry === undefined) throw new Error(`There is no entry ${position}.`)
  return entry
}
