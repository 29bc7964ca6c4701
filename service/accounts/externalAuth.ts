/*
 * Takes the steps of a sign-in with an outside identity through one POST address, told apart by
 * `action`. The `begin` step hands out a request id, and the other steps name it to carry on. What
 * a request has reached is held between calls by one `ExternalSignIns` for each service.
 */
import { z } from 'zod'
import type { ContentLanguage } from '@/contract/exercises/contentLanguage'
import { type Endpoint, open } from '../http/endpoint'
import { ExternalSignIns } from './externalSignIns'
import type { Service } from '../service'

const request = z.string().max(80)
/**
 * Blank names and a refused consent pass here, since `register` answers them with its own
 * 'incomplete'.
 */
const StepSchema = z.discriminatedUnion('action', [
  z.object({ action: z.literal('begin'), provider: z.literal('google') }),
  z.object({ action: z.literal('verify'), request, credential: z.string().max(10_000) }),
  z.object({
    action: z.literal('register'),
    request,
    firstName: z.string().trim().max(50),
    lastName: z.string().trim().max(50),
    consented: z.boolean(),
  }),
  z.object({ action: z.literal('link'), request, password: z.string().max(1000) }),
  z.object({ action: z.literal('cancel'), request }),
])

/**
 * Separate services don't see each other's requests, and an entry doesn't keep its service alive.
 */
const runningSignIns = new WeakMap<Service, ExternalSignIns>()

function signInsOf(service: Service): ExternalSignIns {
  const running = runningSignIns.get(service) ?? new ExternalSignIns(service)
  runningSignIns.set(service, running)
  return running
}

function take(step: z.output<typeof StepSchema>, signIns: ExternalSignIns, locale: ContentLanguage): object {
  switch (step.action) {
    case 'begin':
      return signIns.begin()
    case 'verify':
      return signIns.verify(step.request, step.credential, locale)
    case 'register':
      return signIns.register(step.request, step.firstName, step.lastName, step.consented, locale)
    case 'link':
      return signIns.linkWithPassword(step.request, step.password)
    case 'cancel':
      signIns.cancel(step.request)
      return {}
  }
}

export const externalAuth: Endpoint = {
  file: 'external_auth.php',
  // The handler is built anew for each call because the steps get no query, and so the language
  // has to be captured.
  post: (call) => {
    const locale = call.query['lang'] === 'de' ? 'de' : 'en'
    return open(StepSchema, (step, service) => take(step, signInsOf(service), locale))(call)
  },
}
