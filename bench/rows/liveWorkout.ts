/*
 * Measures ticking sets in a running workout: the time from a tap to the drawn tick, and the size
 * of what is stored after 50 of them. The workout is started through the service first, so the
 * page finds it when it opens. Only then are requests made to fail and the processor slowed, which
 * keeps both from disturbing the loading.
 */
import { resolve } from 'node:path'
import type { Page } from 'playwright-core'
import { openBrowser, openPhonePage } from '@tests/support/browser'
import { gymSource } from '@tests/support/liveWorkout'
import { TestService } from '@tests/support/testService'
import { type Cost, median } from '../cost'

/**
 * Three entries for each of four exercises make 12; with 5 sets each that is 60, so 50 ticks do
 * not run out of open sets.
 */
const exerciseCodes = ['back_squat', 'bench_press', 'deadlift', 'romanian_deadlift'].flatMap((code) => [
  code,
  code,
  code,
])

/** Milliseconds from a tap on the first open set to the frame that shows its tick. */
async function timeToTick(page: Page): Promise<number> {
  const time = await page.evaluate(async () => {
    const tick = document.querySelector<HTMLElement>('[aria-label="Complete set"]')
    const start = performance.now()
    tick?.click()
    // The frame's callback runs before painting and the timeout after it, so the drawing is part
    // of the time.
    await new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn)))
    // A button that has left the document cannot be asked for its state and passes; one that is
    // still there must be pressed.
    if (tick?.isConnected && tick.ariaPressed !== 'true') throw new Error('The set was not ticked.')
    return performance.now() - start
  })
  // The rest that follows a set is ended before the next tap, outside the measured time.
  await page.getByRole('button', { name: 'End rest' }).click()
  return time
}

export default async function (): Promise<readonly Cost[]> {
  const running = await TestService.start({ pages: resolve('dist', 'app'), checkAnswers: false })
  const start = {
    action: 'start',
    requestId: crypto.randomUUID(),
    sessionId: crypto.randomUUID(),
    source: gymSource(exerciseCodes, 5),
  }
  await running.call('workout-session.php', start, await running.signIn())
  const browser = await openBrowser()
  const page = await openPhonePage(browser)
  await page.goto(`${running.address}/#/workout`)
  // Without a graphics card, drawing the 3D body would be all that is measured.
  await page.getByRole('button', { name: 'Hide movement' }).click()

  // Without signal every tap also stores the growing queue, which is the slower case.
  running.fault = () => ({ kind: 'lose-request' })
  const devtools = await page.context().newCDPSession(page)
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  const times: number[] = []
  for (let set = 0; set < 50; set++) times.push(await timeToTick(page))
  const [origin] = (await page.context().storageState()).origins
  // The length counts characters, taken as a byte each. If nothing is stored under such a key, the
  // row shows NaN rather than a small size.
  const stored = origin?.localStorage.find(({ name }) => name.startsWith('workout:mobile:'))?.value

  await browser.close()
  await running.close()
  return [
    {
      what: 'From a tap on a set to its tick, 12 × 5 sets, processor slowed four times',
      value: median(times),
      unit: 'ms',
      aim: 100,
    },
    {
      what: 'The stored workout after 50 sets without signal',
      value: (stored?.length ?? Number.NaN) / 1000,
      unit: 'kB',
      aim: 500,
    },
  ]
}
