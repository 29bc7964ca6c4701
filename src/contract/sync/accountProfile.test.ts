/*
 * Checks that only known refusal codes become an `AccountError`.
 */
import { expect, it } from 'vitest'
import { AccountError } from './accountProfile'

it('recognises a refused account change by its code', () => {
  expect(AccountError.fromResponse({ ok: false, code: 'invalid_password' })).toMatchObject({
    code: 'invalid_password',
    message: 'invalid_password',
  })
  // An unknown code, a missing code, null and a bare string each give null without throwing.
  for (const body of [{ code: 'teapot' }, { ok: false }, null, 'invalid_password']) {
    expect(AccountError.fromResponse(body)).toBeNull()
  }
})
