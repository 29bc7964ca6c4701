import { expect, it } from 'vitest'
import { publicBaseUrl } from '@/core/account/serviceAddresses'
import { wrapText } from './renderShareImage'

it.each([
  ['', []],
  ['  ab   cd ef ', ['ab cd', 'ef']],
  ['ab cd ef gh ij', ['ab cd', 'ef g…']],
  ['Langhantel', ['Lang…']],
])('wraps %j into two lines of five letters', (words, lines) => {
  expect(wrapText(words, 2, (line) => line.length <= 5)).toEqual(lines)
})

it.each([
  ['/api', 'https://app.example/'],
  ['https://me:secret@host.example/a/api//?key=1#x', 'https://host.example/a/'],
])('finds the public address of %s', (apiBase, address) => {
  expect(publicBaseUrl(apiBase, 'https://app.example/index.html#/movement')).toBe(address)
})

it('has no public address outside the web', () => {
  expect(() => publicBaseUrl('file:///api', 'https://app.example/')).toThrow('Invalid public URL')
})
