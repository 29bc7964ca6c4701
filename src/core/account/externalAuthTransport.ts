/*
 * Carries out the server's side of an external sign-in as a series of posts to one endpoint, told
 * apart by their action. Begin gives a request id that the later calls pass on; verify, register
 * and link each lead to a credential or to a further step for the person. All of them go through
 * ask, which checks the envelope, then the data, and turns anything else into an
 * ExternalSignInError.
 */
import { z } from 'zod'
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { tagTransportError } from '@/core/diagnostics/failureDetails'
import type { DeviceCredential } from './deviceCredential'
import { ExternalSignInError } from './externalSignInError'
import { signInRequest, withoutTrailingSlashes } from './signInRequest'

/**
 * Only some kinds arise in this transport; cancelled, for one, comes from the provider on the
 * phone.
 */
export const ExternalSignInErrorKind = {
  Failed: 'failed',
  Unreachable: 'unreachable',
  TooManyAttempts: 'too_many_attempts',
  WrongCredentials: 'wrong_credentials',
  Expired: 'expired',
  Restart: 'restart',
  Incomplete: 'incomplete',
  Unavailable: 'unavailable',
  Cancelled: 'cancelled',
} as const
export type ExternalSignInErrorKind = (typeof ExternalSignInErrorKind)[keyof typeof ExternalSignInErrorKind]

/**
 * The object is loose so that the fields of data survive this first check for the schema that
 * reads them next.
 */
const EnvelopeSchema = z.object({ ok: z.literal(true), data: z.looseObject({}) })
/**
 * Refusals whose code is passed on as the error's kind; a body with any other code ends as failed.
 */
const RefusalSchema = z.object({ code: z.enum(['expired', 'restart', 'incomplete', 'unavailable']) })
const BeginningSchema = z.object({ request: z.string(), clientId: z.string(), nonce: z.string() })
/**
 * The status decides which fields are required, so an answer with an unknown status does not
 * parse.
 */
const StepSchema = z.discriminatedUnion('status', [
  z.object({ status: z.literal('authenticated'), token: z.string(), deviceId: z.number(), label: z.string() }),
  z.object({
    status: z.literal('link'),
    request: z.string(),
    email: z.string(),
    canLinkWithPassword: z.boolean(),
  }),
  z.object({
    status: z.literal('register'),
    request: z.string(),
    email: z.string(),
    firstName: z.string(),
    lastName: z.string(),
    consentLabel: z.string(),
    consentNotice: z.string(),
  }),
])

type Step = z.infer<typeof StepSchema>
/** What the server asks of the person before it signs the device in. */
export type PendingSignIn = Exclude<Step, { status: 'authenticated' }>
export type ExternalSignInResult = { status: 'authenticated'; credential: DeviceCredential } | PendingSignIn

const timeoutMs = 20_000

/** The server's part of a sign-in with an account elsewhere. */
export class ExternalAuthTransport {
  private readonly apiBase: string

  constructor(
    apiBase: string,
    private readonly locale: () => ContentLanguage,
  ) {
    this.apiBase = withoutTrailingSlashes(apiBase)
  }

  begin(provider: string): Promise<z.infer<typeof BeginningSchema>> {
    return this.ask(BeginningSchema, { action: 'begin', provider })
  }

  verify(request: string, credential: string): Promise<ExternalSignInResult> {
    return this.step({ action: 'verify', request, credential })
  }

  register(request: string, firstName: string, lastName: string, consented: boolean): Promise<ExternalSignInResult> {
    return this.step({ action: 'register', request, firstName, lastName, consented })
  }

  link(request: string, password: string): Promise<ExternalSignInResult> {
    return this.step({ action: 'link', request, password })
  }

  async cancel(request: string): Promise<void> {
    // Any content of data will do, but the envelope must still be right, or this rejects like the
    // other calls.
    await this.ask(z.unknown(), { action: 'cancel', request })
  }

  private async step(content: object): Promise<ExternalSignInResult> {
    const result = await this.ask(StepSchema, content)
    if (result.status !== 'authenticated') return result
    // What remains after taking out status is token, deviceId and label, as the schema drops
    // unknown fields. With apiBase added they make a credential, which has no cacheScopeVersion.
    const { status, ...device } = result
    return { status, credential: { apiBase: this.apiBase, ...device } }
  }

  private async ask<Answer>(schema: z.ZodType<Answer>, content: object): Promise<Answer> {
    const address = `${this.apiBase}/external_auth.php?lang=${this.locale()}`
    const { ok, status, body } = await signInRequest(address, content, timeoutMs)
    const envelope = ok ? EnvelopeSchema.safeParse(body).data : undefined
    // A valid envelope with unexpected data is neither an answer nor a refusal: a 200 with ok true
    // and an unknown status skips the checks below and throws failed, tagged with 200.
    const answer = envelope && schema.safeParse(envelope.data)
    if (answer?.success) return answer.data
    // The status is judged before the body's code, so a 429 that also says expired is still
    // reported as too_many_attempts.
    if (!envelope && status === 429) throw new ExternalSignInError('too_many_attempts')
    if (!envelope && status === 401) throw new ExternalSignInError('wrong_credentials')
    const refusal = envelope ? undefined : RefusalSchema.safeParse(body).data
    throw refusal
      ? new ExternalSignInError(refusal.code)
      : tagTransportError(new ExternalSignInError('failed'), { httpStatus: status })
  }
}
