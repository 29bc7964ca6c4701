import { z } from 'zod'
import type { parseQuickly } from '@/contract/sync/parseQuickly'

/** A refusal that a screen shows in the server's own words. */
export type RefusalClass = { matchesStatus(status: number): boolean } & (
  { new (message: string): Error } | { fromResponse(body: unknown): Error }
)

interface Description<Answer extends z.ZodType, Parameters extends unknown[], Result> {
  answer: Answer
  /**
   * What the parameters of the client's method become: the fields of the address, or the body. An `AbortSignal` as the
   * last one lets the caller give up.
   */
  ask?(...parameters: Parameters): unknown
  /** How the app checks the answer: by the schema itself, by `parseQuickly` where it is large, or not at all. */
  checked?: typeof parseQuickly | false
  /** What the caller gets of the answer; `asked` is the method's first parameter. */
  result?(answer: z.output<Answer>, asked: Parameters[0]): Result
  timeoutMs?: number
  refusal?: RefusalClass
}

/** One thing that the server can be asked. */
export interface Operation<
  Method extends 'GET' | 'POST' = 'GET' | 'POST',
  Request extends z.ZodType = z.ZodType,
  Answer extends z.ZodType = z.ZodType,
  Parameters extends unknown[] = never,
  Result = unknown,
> extends Description<Answer, Parameters, Result> {
  readonly file: string
  readonly method: Method
  /** What the server understands, of an address or of a body. */
  readonly request: Request
}

/** Without `ask`, the method takes no parameters. */
export const reads = <
  Answer extends z.ZodType,
  Query extends z.ZodType = z.ZodObject,
  Parameters extends unknown[] = [],
  Result = z.output<Answer>,
>(
  file: string,
  { query, ...description }: Description<Answer, Parameters, Result> & { query?: Query },
): Operation<'GET', Query, Answer, Parameters, Result> => ({
  file,
  method: 'GET',
  // Without a query, its type is that of the empty one.
  request: query ?? (z.object() as z.ZodType as Query),
  ...description,
})

/** Without `ask`, the method's one parameter is sent as it is. */
export const writes = <
  Request extends z.ZodType,
  Answer extends z.ZodType,
  Parameters extends unknown[] = [request: z.output<Request>],
  Result = z.output<Answer>,
>(
  file: string,
  description: Description<Answer, Parameters, Result> & { request: Request },
): Operation<'POST', Request, Answer, Parameters, Result> => ({ file, method: 'POST', ...description })

/** For a write that is only accepted or refused. */
export const noAnswer = { answer: z.null(), checked: false, result(): void {} } as const
