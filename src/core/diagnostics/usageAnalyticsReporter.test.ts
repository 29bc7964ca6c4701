import { expect, it, vi } from 'vitest'
import { BetaErrorReports } from './betaErrorReports'
import { mobileErrorProperties } from './mobileErrorProperties'
import { UsageAnalyticsReporter } from './usageAnalyticsReporter'

const nothing = {
  stage: 'runtime',
  exception: 'unknown',
  transport: 'none',
  request_phase: 'none',
  http_status: 'none',
  android_code: 'none',
  validation_field: 'none',
  validation_code: 'none',
}

it.each<[string, string | object, object]>([
  [
    'api.loadTimeline',
    { exception: 'CompanionRepositoryError', httpStatus: 503, transport: 'timeout', requestPhase: 'body' },
    {
      stage: 'api',
      exception: 'CompanionRepositoryError',
      http_status: '503',
      transport: 'timeout',
      request_phase: 'body',
    },
  ],
  ['Health Connect aggregate', 'HTTP status: 418', { stage: 'sync_aggregate', http_status: 'other' }],
  [
    'health api',
    'Exception: android.os.RemoteException\nAndroid error code: 15',
    { stage: 'sync_upload', exception: 'RemoteException', android_code: '15' },
  ],
  ['health connect', 'Exception: Errors\nAndroid error code: 16', { stage: 'sync_read' }],
  [
    'connections.load',
    'records.3.startedAt: too_big',
    { stage: 'sync_start', validation_field: 'startedAt', validation_code: 'too_big' },
  ],
  [
    'credentials.load',
    { validation: [{ path: ['segments', 0], code: 'invalid_type' }] },
    { stage: 'credentials', validation_field: 'other', validation_code: 'invalid_type' },
  ],
  ['account.signIn', { transport: 'pigeon', httpStatus: 'many', exception: 'Mara weighs 60 kg' }, { stage: 'sign_in' }],
  ['Mara weighs 60 kg', '[1]', {}],
])('reduces a report of %s to words from closed lists', (operation, details, expected) => {
  const text = typeof details === 'string' ? details : JSON.stringify(details)
  expect(mobileErrorProperties({ operation, details: text })).toEqual({ ...nothing, ...expected })
})

function reporterWith(answer: () => Promise<Response>) {
  const http = vi.fn<typeof fetch>(answer)
  const reports = new BetaErrorReports(undefined)
  const credential = { apiBase: 'https://health.example/api/', token: 'secret' }
  const reporter = new UsageAnalyticsReporter(credential, reports, http)
  const posted = () => http.mock.calls.filter(([, init]) => init?.method === 'POST')
  return { reporter, reports, http, posted }
}
const consent = (given: boolean) => async () => Response.json({ ok: true, data: { available: true, consent: given } })

it('sends one event for each report once the person’s consent is known', async () => {
  const { reporter, reports, http, posted } = reporterWith(consent(true))
  reporter.start()
  reports.report('api.load', new Error('early'))
  await expect.poll(() => posted()).toHaveLength(1)
  expect(http.mock.calls[0]?.[0]).toBe('https://health.example/api/usage_analytics.php')
  expect(JSON.parse(String(posted()[0]?.[1]?.body))).toEqual({
    event: 'mobile_error',
    properties: { ...nothing, stage: 'api', exception: 'Error' },
  })
  reporter.stop()
  reports.report('api.load', new Error('late'))
  await new Promise((resolve) => setTimeout(resolve))
  expect(posted()).toHaveLength(1)
})

it.each([
  ['refused', consent(false)],
  ['unknown', () => Promise.reject(new TypeError('offline'))],
])('sends nothing while consent is %s', async (_name, answer) => {
  const { reporter, reports, http } = reporterWith(answer)
  reporter.start()
  reports.report('api.load', new Error('x'))
  await new Promise((resolve) => setTimeout(resolve))
  expect(http).toHaveBeenCalledOnce()
  reporter.stop()
})

it('gives up a call after three seconds', async () => {
  vi.useFakeTimers()
  const signals: (AbortSignal | null | undefined)[] = []
  const http: typeof fetch = (_url, init) => {
    signals.push(init?.signal)
    return new Promise(() => {})
  }
  new UsageAnalyticsReporter({ apiBase: 'a', token: 'b' }, { subscribe: () => () => {} }, http).start()
  await vi.advanceTimersByTimeAsync(3_000)
  expect(signals.map((signal) => signal?.aborted)).toEqual([true])
  vi.useRealTimers()
})
