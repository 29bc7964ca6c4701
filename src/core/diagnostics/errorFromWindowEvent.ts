/*
 * Turns a window's "error" event into an Error that can be reported. A thrown Error is passed on
 * itself, and anything else gets a substitute; the place and kind of failure are then attached
 * through `tagTransportError`, where `failureDetailsOf` finds them.
 */
import { type FailureDetails, failureDetailsOf, tagTransportError } from './failureDetails'

const resizeObserverLoops: readonly string[] = [
  'ResizeObserver loop completed with undelivered notifications.',
  'ResizeObserver loop limit exceeded',
]

function runtimeKind(message: string): string {
  if (resizeObserverLoops.includes(message)) return 'resize_observer_loop'
  return message === 'Script error.' ? 'opaque_script' : 'script'
}

const position = (value: number): number | undefined => (Number.isInteger(value) && value > 0 ? value : undefined)

/**
 * The stack of an error made here would point at this helper and not at the failure, so it is
 * removed.
 */
function errorWithoutStack(): Error {
  const error = new Error()
  error.name = 'RuntimeError'
  delete error.stack
  return error
}

type WindowErrorEvent = Pick<ErrorEvent, 'error' | 'message' | 'filename' | 'lineno' | 'colno'>

/** The error of a window's "error" event, with the place where it happened. */
export function errorFromWindowEvent(event: WindowErrorEvent): Error {
  const thrown: unknown = event.error
  const error = thrown instanceof Error ? thrown : errorWithoutStack()
  // Tagging replaces earlier details, so they are copied in first; the window's own fields win.
  const details: FailureDetails = {
    ...failureDetailsOf(error),
    runtime: runtimeKind(event.message),
    script: /assets\/[\w.-]{1,160}\.js(?=$|[?#])/.exec(event.filename)?.[0],
    line: position(event.lineno),
    column: position(event.colno),
    thrownType: thrown === null ? 'null' : typeof thrown,
  }
  return tagTransportError(error, details)
}
