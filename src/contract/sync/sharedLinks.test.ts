import { describe, expect, it } from 'vitest'
import { resolveSharedLink, sanitiseAppRoute } from './sharedLinks'

describe('a route from outside', () => {
  it.each([
    '/nutrition',
    '/social/profile/anna',
    '/movement?section=sessions&session=42',
    '/timeline?from=2026-03-02T08:00:00%2B01:00',
  ])('%s may be opened', (route) => {
    expect(sanitiseAppRoute(route)).toBe(route)
    expect(sanitiseAppRoute(`#${route}`)).toBe(route)
  })

  it.each([
    '/cycle',
    '/exercises/a/b/c',
    '/exercises/../cycle',
    '//evil.example',
    'nutrition',
    '',
    '/current?',
    '/current?a=1?b=2',
    '/current?1a=2',
    '/current?a=<b>',
    '/nutrition\n',
    `/current?a=${'x'.repeat(990)}`,
    42,
    null,
  ])('%j may not', (route) => {
    expect(sanitiseAppRoute(route)).toBeNull()
  })
})

describe('a shared link', () => {
  const site = 'https://health.example/app'
  const routine = '3F0d7c1e-6a52-4c0e-9d0b-0d3b6a1f2c11'
  const token = 'abcdefgh_1234567'

  it.each([
    [`${site}/social.php?routine=${routine}`, `/social/routine/${routine}`],
    [`${site}/social.php?routine=${routine.slice(1)}`, null],
    [`${site}/social.php?routine=${routine}#x`, null],
    [`${site}/social.php?routine=x&profile=anna`, '/social/profile/anna'],
    [`${site}/social.php?profile=anna&domain=movement`, '/social/profile/anna?domain=movement'],
    [`${site}/social.php?profile=anna&domain=sleep`, '/social/profile/anna'],
    [`${site}/social.php?invitation=inv-1#token=${token}`, `/social/invitation/inv-1?token=${token}`],
    [`${site}/social.php?invitation=inv-1#token=${token.slice(1)}`, null],
    [`https://anna:secret@health.example/app/social.php?profile=anna`, null],
    [`${site}/open.php?route=/goals`, '/goals'],
    [`${site}/open.php?route=%23/movement?section=sessions`, '/movement?section=sessions'],
    [`${site}/open.php?route=/goals#x`, null],
    [`https://anna@health.example/app/open.php?route=/goals`, null],
    ['https://other.example/app/open.php?route=/goals', null],
    ['http://health.example/app/open.php?route=/goals', null],
    ['corvane://open?route=/goals', '/goals'],
    ['corvane://open?route=/settings', null],
    ['corvane://open', null],
    ['corvane://open/x?route=/goals', null],
    ['corvane://open?route=/goals#x', null],
    ['corvane://anna@open?route=/goals', null],
    ['javascript:alert(1)', null],
    ['not a link', null],
  ])('%s opens %j', (link, route) => {
    expect(resolveSharedLink(link, `${site}/api`)).toBe(route)
    expect(resolveSharedLink(link, `${site}/api/`)).toBe(route)
  })

  it('counts a relative API base from the page', () => {
    const link = `${site}/open.php?route=/goals`
    expect(resolveSharedLink(link, 'api', `${site}/index.html#/today`)).toBe('/goals')
    expect(resolveSharedLink(link, '/api', `${site}/index.html`)).toBeNull()
    expect(resolveSharedLink(link, '/api', undefined)).toBeNull()
  })
})
