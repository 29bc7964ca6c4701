/** What a test can make of the next requests: slow, lost on the way there or back, refused, signed out or broken. */
export type Fault =
  | { kind: 'delay'; until: Promise<unknown> }
  | { kind: 'lose-request' }
  | { kind: 'lose-answer' }
  | { kind: 'refuse'; status: number; error?: string }
  | { kind: 'end-session' }
  | { kind: 'break-body' }

/** Asked for every API request; the running service has none. */
export type Faults = (file: string, method: string) => Fault | undefined
