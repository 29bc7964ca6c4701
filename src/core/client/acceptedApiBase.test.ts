import { expect, it } from 'vitest'
import { acceptedApiBase } from './acceptedApiBase'

it.each([
  ['/api/', 'https://health.example/api'],
  ['https://health.example/other', 'https://health.example/other'],
  ['http://127.0.0.1:4180/api', 'http://127.0.0.1:4180/api'],
  ['http://localhost:4180/api?x=1', 'http://localhost:4180/api'],
  ['https://stranger.example/api', undefined],
  ['//stranger.example/api', undefined],
  ['http://localhost.stranger.example/api', undefined],
  ['http://localhost@stranger.example/api', undefined],
  ['http://person:secret@localhost/api', undefined],
  ['javascript:alert(1)', undefined],
  ['http://', undefined],
  [null, undefined],
])('reads the page option %s as %s', (option, base) => {
  expect(acceptedApiBase(option, 'https://health.example/?a=1#/current')).toBe(base)
})
