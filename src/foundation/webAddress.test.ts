/*
 * Checks that web addresses pass in the parser's normal form and others give undefined.
 */
import { expect, it } from 'vitest'
import { openableAddress } from './webAddress'

// The URL parser drops leading spaces and line breaks, so these still read as javascript.
it.each([
  ['https://a.example/x?y=1', 'https://a.example/x?y=1'],
  ['http://a.example', 'http://a.example/'],
  ['javascript:alert(1)', undefined],
  [' javascript:alert(1)', undefined],
  ['java\nscript:alert(1)', undefined],
  ['data:text/html,x', undefined],
  ['intent://scan/#Intent;end', undefined],
  ['/relative', undefined],
  ['', undefined],
  [null, undefined],
])('opens %j as %s', (text, address) => {
  expect(openableAddress(text)).toBe(address)
})
