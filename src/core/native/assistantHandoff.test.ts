/*
 * Checks the assistant handoff away from Android: which actions it offers, and which failures
 * become reports. The reports live in a shared store, which the last test expects to start empty.
 */
import { expect, it } from 'vitest'
import { appBetaErrorReports } from '@/core/diagnostics/betaErrorReports'
import { tagTransportError } from '@/core/diagnostics/failureDetails'
import { createAssistantHandoff, openClaudeSetup } from './assistantHandoff'

const handoff = createAssistantHandoff({
  openPage: async () => ({ photoShared: false }),
  capturePhoto: async () => null,
})

it('offers outside Android only what a browser can do', () => {
  expect([Object.keys(handoff), openClaudeSetup]).toEqual([['open', 'reportFailure'], undefined])
})

it('reports a failure by its stage, but not that the person refused the camera or is offline', () => {
  handoff.reportFailure?.('photo', new DOMException('No', 'NotAllowedError'))
  handoff.reportFailure?.('meal-recording', tagTransportError(new Error('offline'), { transport: 'network' }))
  expect(appBetaErrorReports.reports).toEqual([])
  // A thrown string is not an `Error`, so `reportFailure` puts a general one in its place; the
  // stage becomes the code.
  handoff.reportFailure?.('handoff', 'Mara weighs 60 kg')
  const [report] = appBetaErrorReports.reports
  expect(report?.operation).toBe('meal assistant: handoff')
  expect(JSON.parse(report?.details ?? '')).toMatchObject({ exception: 'Error', code: 'handoff' })
})
