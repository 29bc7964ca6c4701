/*
 * Each reading is a one-letter deadline followed by the seconds left, fed to a single cue object.
 * Repeats such as "a3 a3" and "a0 a0" must sound once.
 */
import { expect, it } from 'vitest'
import { RestCountdownCue } from './restCountdown'

it.each([
  ['watched to its end', 'a5 a4 a3 a3 a2 a1 a0 a0', 'tick tick tick restOver'],
  ['run out while the app was away', 'a40 a0', ''],
  ['shortened to its last seconds', 'a33 b3 b2', 'tick'],
])('sounds a rest that is %s', (_name, readings, cues) => {
  const played: string[] = []
  const countdown = new RestCountdownCue((cue) => played.push(cue))
  for (const reading of readings.split(' ')) countdown.update(reading.charAt(0), Number(reading.slice(1)))
  expect(played.join(' ')).toBe(cues)
})
