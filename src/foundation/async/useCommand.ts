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
  readonly failure: CommandFailure | null
  /** Forgets the failure and the request id, for a form that starts afresh. Does nothing while busy. */
  reset(): void
}

export interface Command<Input> extends CommandState {
  /** True once the server has confirmed it. False after a failure, for a second tap, and when the view has gone. */
  run(input: Input): Promise<boolean>
}

export interface CommandOptions<Input, Result> {
  /** Not called when the view has gone meanwhile. */
  readonly onSaved?: (result: Result, input: Input) => void
  /** What makes two tries the same write; by default the whole input, compared as JSON. */
  readonly identity?: (input: Input) => unknown
  readonly isRefusal?: (error: unknown) => boolean
}

/** One write at a time. After an unknown outcome the same input is sent with the same id, so it is saved only once. */
export function useCommand<Input = void, Result = unknown>(
  send: (input: Input, requestId: string) => Promise<Result>,
  options: CommandOptions<Input, Result> = {},
): Command<Input> {
  const { identity = (input) => input, isRefusal: refuses = isRefusal } = options
  let isGone = false
  onScopeDispose(() => {
    isGone = true
  })
  const requestIds = new RequestIds()

  async function run(input: Input): Promise<boolean> {
    if (command.busy || isGone) return false
    command.busy = true
    command.failure = null
    let result: Result
    try {
      result = await send(input, requestIds.idFor(identity(input)))
    } catch (error) {
      const refused = refuses(error)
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

  const state: { busy: boolean; failure: CommandFailure | null } = { busy: false, failure: null }
  const command = shallowReactive({ ...state, run, reset })
  return command
}
