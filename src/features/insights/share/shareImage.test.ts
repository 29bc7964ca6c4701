import { expect, it } from 'vitest'
import { publicBaseUrl } from '@/core/account/serviceAddresses'
import { text } from '@/core/locale/textAccess'
import { englishFormatting, historyOf, inMarch } from '@tests/support/exerciseHistories'
import { ExerciseMetrics } from '../exercise/exerciseMetrics'
import { progressShareCard } from './progressShareCard'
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

it('says what is compared, and asks for nothing that only the page can do', () => {
  const squats = [2, 9].map((day) => inMarch(day, [{ weight: 60 + day, repetitions: 5 }]))
  const metrics = new ExerciseMetrics(historyOf('back_squat', ...squats), englishFormatting)
  const setup = metrics.metric('weight')?.comparisonOptions[0]
  const detailsOf = (key?: string) => {
    const metric = metrics.metric('weight', key)
    return metric && progressShareCard('Back squat', metric, text).details
  }
  expect(detailsOf()).toContain('All setups')
  expect(detailsOf()).not.toContain('Choose the same setup to compare workouts.')
  expect(detailsOf(setup?.key)).toContain(setup?.label)
})
