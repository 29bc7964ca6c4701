import { onScopeDispose, shallowReactive } from 'vue'
import { isRefusal, refusalReason } from './refusal'
import { RequestIds } from './requestIds'

export interface CommandFailure {
  /** True: the server said no, and nothing has changed. False: the write may or may not have arrived. */
  readonly refused: boolean
  /** The server's words for a refusal, when it gave any. */
  readonly reason: string | null
  readonly error: unknown
}

/** What a form needs to know of its write. */
export interface CommandState {
  readonly busy: boolean
  /**
   * It is under way, or nobody knows whether it has arrived. The form has to stay as it was sent until then: a corrected
   * one would be saved beside the first, or be refused because of it.
   */
  readonly pending: boolean
  readonly failure: CommandFailure | null
  /** Forgets the failure and the request id, for a form that starts afresh and before another wish. Not while busy. */
  reset(): void
}

export interface Command<Input> extends CommandState {
  /**
   * True once the server has confirmed it. False after a failure, for a second tap, and when the view has gone. While the
   * outcome of one input is unknown, any other is not even sent.
   */
  run(input: Input): Promise<boolean>
}

export interface CommandOptions<Input, Result> {
  /** Not called when the view has gone meanwhile. */
  readonly onSaved?: (result: Result, input: Input) => void
}

/** One write at a time. After an unknown outcome the same input is sent with the same id, so it is saved only once. */
export function useCommand<Input = void, Result = unknown>(
  send: (input: Input, requestId: string) => Promise<Result>,
  options: CommandOptions<Input, Result> = {},
): Command<Input> {
  let isGone = false
  onScopeDispose(() => {
    isGone = true
  })
  const requestIds = new RequestIds()

  async function run(input: Input): Promise<boolean> {
    if (command.busy || isGone || (command.pending && !requestIds.isLast(input))) return false
    command.busy = true
    command.failure = null
    let result: Result
    try {
      result = await send(input, requestIds.idFor(input))
    } catch (error) {
      const refused = isRefusal(error)
      if (refused) requestIds.forget()
      command.failure = { refused, reason: refused ? refusalReason(error) : null, error }
      return false
    } finally {
      command.busy = false
    }
    requestIds.forget()
    if (isGone) return false
    options.onSaved?.(result, input)
    return true
  }

  function reset(): void {
    if (command.busy) return
    command.failure = null
    requestIds.forget()
  }

  const command = shallowReactive({
    busy: false,
    failure: null as CommandFailure | null,
    get pending(): boolean {
      return this.busy || this.failure?.refused === false
    },
    run,
    reset,
  })
  return command
}
