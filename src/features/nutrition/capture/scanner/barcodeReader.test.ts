/*
 * Feeds scripted readings to the confirmation step and checks which code, if any, comes out.
 */
import { expect, it } from 'vitest'
import { confirmedCode } from './barcodeReader'

const [printed, misread] = ['9784872348880', '1920081045006']

it.each([
  ['takes a code that the next look confirms', [printed, printed], printed],
  ['takes a faint code that only the last look confirms', [printed, undefined, printed], printed],
  ['drops a code that is read only once', [misread, undefined, undefined], undefined],
  ['drops a code that the other looks contradict', [misread, printed, undefined], undefined],
])('%s', async (_, readings, code) => {
  // Each look shifts the next reading off the list, so [printed, undefined, printed] is confirmed
  // on the third.
  expect(await confirmedCode(async () => readings.shift())).toBe(code)
})
