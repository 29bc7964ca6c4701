/*
 * Drives the built test page in a browser and judges the body from outside, by touches,
 * screenshots and requests. What cannot be seen there is asked of the probes, which run inside the
 * page. One site serves all the tests, while `open` gets a page for each and closes its context
 * when the test ends. Taps, drags and colour checks share `placeOnBody`, which turns metres on the
 * body into points of the window.
 */
import type { BrowserContextOptions, Page } from 'playwright-core'
import sharp from 'sharp'
import { afterAll, beforeAll, describe, expect, it, onTestFinished, vi } from 'vitest'
import { openPhonePage } from '@tests/support/browser'
import { startBodyPage } from './bodyPage'

// Drawing in software is slow, and slower still on a busy machine.
const patience = 120_000
// Twice the patience of one poll, so that a poll that runs out can still report what it saw before
// the test is cut off.
vi.setConfig({ testTimeout: 2 * patience })
/**
 * Reads again every 200 ms until the matcher holds. The result must be awaited, or the check is
 * not part of the test.
 */
const soon = <T>(read: () => T | Promise<T>) => expect.poll(read, { timeout: patience, interval: 200 })

let site: Awaited<ReturnType<typeof startBodyPage>>
beforeAll(async () => {
  site = await startBodyPage()
})
// If the start failed, `site` is still unset when this runs.
afterAll(() => site?.close())

/** The page's complaints, such as those of its security policy or of a shader, are collected in `complaints`. */
async function open(query: string, prepare?: (page: Page) => Promise<unknown>, options?: BrowserContextOptions) {
  const page = await openPhonePage(site.browser, options)
  // Registered at once, so the context is closed even when the page fails to open.
  onTestFinished(() => page.context().close())
  page.setDefaultTimeout(patience)
  const complaints: string[] = []
  page.on('pageerror', (error) => complaints.push(error.message))
  page.on('console', (message) => message.type() === 'error' && complaints.push(message.text()))
  // Before `goto`, so that init scripts and listeners are in place for the very first request.
  await prepare?.(page)
  await page.goto(`${site.address}/?${query}`)
  await page.locator('main').waitFor()
  return { page, complaints }
}

interface Point {
  readonly x: number
  readonly y: number
}

/** Where a place lies in the window, in metres to the right of the standing body's middle and above its soles. */
async function placeOnBody(page: Page, right: number, height: number): Promise<Point> {
  const box = await page.getByRole('img').boundingBox()
  if (!box) throw new Error('The body is not shown.')
  // The picture's height stands for 2.15 metres and its middle lies 0.9 metres above the soles. In
  // a box 430 pixels high a metre is 200 pixels, so a height of 1.38 lies 96 pixels above the
  // middle. This holds for the framing of the standing body before it is moved.
  const pixelsPerMetre = box.height / 2.15
  return {
    x: box.x + box.width / 2 + right * pixelsPerMetre,
    y: box.y + box.height / 2 - (height - 0.9) * pixelsPerMetre,
  }
}

async function isOrange(page: Page, point: Point): Promise<boolean> {
  const picture = await page.screenshot({ clip: { ...point, width: 1, height: 1 } })
  const [red = 0, , blue = 0] = await sharp(picture).raw().toBuffer()
  // In a grey, red and blue are about equal; the margin of 40 keeps such skin and ground from
  // counting as orange.
  return red > blue + 40
}

/** The touches carry their own times, so that a slow machine cannot stretch a double tap. */
async function touch(page: Page, ...strokes: readonly (readonly Point[])[]): Promise<void> {
  const browser = await page.context().newCDPSession(page)
  // In seconds, as the protocol wants it. Each event comes 0.03 later than the one before, so in a
  // double tap the second touch starts 30 ms after the first has ended.
  let timestamp = Date.now() / 1000
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: Point[]) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp: (timestamp += 0.03) })
  for (const stroke of strokes) {
    // The first point of a stroke puts the finger down and further points move it. A stroke of one
    // point is a tap.
    for (const [step, point] of stroke.entries()) await send(step === 0 ? 'touchStart' : 'touchMove', [point])
    await send('touchEnd', [])
  }
}

const dragUp = (page: Page, { x, y }: Point) =>
  touch(
    page,
    [0, 30, 60, 90].map((rise) => ({ x, y: y - rise })),
  )
const chosen = (page: Page) => page.getByTestId('chosen').textContent()

describe('the standing body', () => {
  it('is fetched when it comes into sight, and a tap picks and paints the muscle under it', async () => {
    const fetched: string[] = []
    const { page, complaints } = await open('show=selector&below', async (opening) =>
      opening.on('request', (request) => fetched.push(request.url())),
    )
    const ofTheBody = () => fetched.filter((url) => /body3d(Scene|Assets)|Brotli|three|\.(bin|wasm)$/i.test(url))
    // Without this wait the empty list could just mean that the requests had not been made yet.
    await page.waitForLoadState('networkidle')
    expect(ofTheBody()).toEqual([])
    // Scrolled to and not tapped, as a tap would also turn the body.
    await page.getByRole('button', { name: 'Turn the body round' }).evaluate((button) => button.scrollIntoView())
    const chest = await placeOnBody(page, 0.09, 1.38)
    expect(ofTheBody().filter((url) => url.endsWith('.bin'))).toHaveLength(1)

    const thigh = await placeOnBody(page, 0.12, 0.68)
    // The thigh is painted from the start. Waiting for it shows that the body is drawn, so that
    // the unpainted chest below means something.
    await soon(() => isOrange(page, thigh)).toBe(true)
    expect(await isOrange(page, chest)).toBe(false)
    await touch(page, [chest])
    await soon(() => chosen(page)).toBe('pectoralis_major')

    await page.getByRole('button', { name: 'Turn the body round' }).tap()
    // The thigh again, now from behind, where the hamstrings lie.
    await touch(page, [await placeOnBody(page, 0.11, 0.68)])
    await soon(() => chosen(page)).toBe('hamstrings')
    expect(complaints).toEqual([])
  })

  it('paints what is picked for a filter, and a double tap reaches a deep muscle', async () => {
    const { page } = await open('show=filter')
    await page.getByRole('button', { name: 'Muscles' }).tap()
    const chest = await placeOnBody(page, -0.09, 1.38)
    await touch(page, [chest])
    await soon(() => isOrange(page, chest)).toBe(true)

    // With the clock stopped, the first tap's wait cannot run out before the second arrives.
    const belly = await placeOnBody(page, 0, 1.15)
    await page.clock.install({ time: 0 })
    // The clock can only be paused at a time still ahead of it, and an hour after zero surely is.
    await page.clock.pauseAt(3_600_000)
    await touch(page, [belly], [belly])
    await page.clock.resume()
    // The deep view must have come on by the double tap, since nothing here presses its button.
    await page.getByRole('button', { name: 'Deep muscles', pressed: true }).waitFor()
    await page.getByRole('button', { name: 'Apply' }).tap()
    // The chest picked before stays chosen, and the belly adds the deep muscle.
    expect(await chosen(page)).toBe('pectoralis_major,transversus_abdominis')
  })

  it('has every projected muscle on both sides', async () => {
    const { page } = await open('')
    const { regions } = await page.evaluate(async () => (await window.loadProbes()).projectedRegions())
    expect(regions).toHaveLength(15)
    // The smaller side needs at least 80% of the larger one's vertices: 50 and 38 would be listed,
    // as 38 is below 40. The 10 stops an empty region from passing as even, because 0 is below 8.
    expect(regions.filter(({ left, right }) => Math.min(left, right) < 0.8 * Math.max(left, right, 10))).toEqual([])
  })

  it('gives thumbnails with a clear ground at the pixel ratio of the device, up to 1.75', async () => {
    const { page, complaints } = await open('', undefined, { deviceScaleFactor: 3 })
    const [front, back] = await page.evaluate(async () => {
      const { bodySnapshotUrl, describePicture } = await window.loadProbes()
      const urls = (['front', 'back'] as const).map((view) => bodySnapshotUrl({ pectoralis_major: 1 }, view))
      return Promise.all(urls.map(async (url) => describePicture(await (await fetch((await url) ?? '')).blob())))
    })
    // 630 by 787 is 360 by 450 at a ratio of 1.75, rounded down; the device's own 3 would give
    // 1080 by 1350. The covered share may be off by 0.05.
    expect(front).toMatchObject({ width: 630, height: 787, covered: expect.closeTo(0.17, 1) })
    expect(front?.orange).toBeGreaterThan(0.04)
    // The painted chest must not show from behind, so next to nothing may be orange there.
    expect(back?.orange).toBeLessThan(0.002)
    expect(complaints).toEqual([])
  })
})

describe('dragging', () => {
  it.each(['body', 'barbellBackSquat'])(
    'turns the %s from its skin and scrolls the page from beside it',
    async (mode) => {
      const { page } = await open(`show=${mode}`, undefined, { reducedMotion: 'reduce' })
      const reset = page.getByRole('button', { name: 'Reset view' })
      const scrolled = () => page.evaluate(() => scrollY)
      await dragUp(page, await placeOnBody(page, 0, 1.15))
      // The tap waits for the button, which proves that the drag has turned the body. It also puts
      // the view back for the second half.
      await reset.tap()
      expect(await scrolled()).toBe(0)

      await dragUp(page, await placeOnBody(page, -0.8, 0.3))
      await soon(scrolled).toBeGreaterThan(0)
      // Checked after the scrolling has been seen, when a turn by the same drag would have shown
      // the button.
      expect(await reset.count()).toBe(0)
    },
  )
})

describe('a motion', () => {
  const withoutFloatTargets = (page: Page) =>
    page.addInitScript(() => {
      // Kept from before the replacement, so that every other extension is still answered by the
      // browser, with the right `this`.
      const { getExtension } = WebGL2RenderingContext.prototype
      Object.assign(WebGL2RenderingContext.prototype, {
        getExtension(this: WebGL2RenderingContext, name: string) {
          return name === 'EXT_color_buffer_float' ? null : Reflect.apply(getExtension, this, [name])
        },
      })
    })

  it.each([
    ['on the GPU', undefined],
    ['on a device without float targets', withoutFloatTargets],
  ])('plays and can be scrubbed %s', async (_, prepare) => {
    const { page, complaints } = await open('show=barbellBackSquat', prepare, { reducedMotion: 'reduce' })
    const position = page.getByRole('slider')
    const head = await placeOnBody(page, 0, 1.6)
    const seen = () => page.screenshot({ clip: { x: head.x - 20, y: head.y - 20, width: 40, height: 40 } })
    // A channel whose minimum is 255 is at its brightest everywhere, so the patch is empty when it
    // is pure white.
    const isEmpty = async () => (await sharp(await seen()).stats()).channels.every(({ min }) => min === 255)
    // The head must be seen here first; otherwise the empty patch later could be a body that was
    // not drawn yet.
    await soon(isEmpty).toBe(false)
    await position.fill('2')
    // Two seconds in, the squat has taken the head out of the patch.
    await soon(isEmpty).toBe(true)

    await page.getByRole('button', { name: 'Play movement' }).tap()
    await soon(() => position.inputValue()).not.toBe('2')
    expect(complaints).toEqual([])
  })

  it('has the same shape on the GPU and on the processor', async () => {
    const { page } = await open('')
    // One shipped motion by its key, then the made-up clip in versions 1 and 2.
    for (const motion of ['dumbbellCurl', 1, 2]) {
      const { position, normal } = await page.evaluate(
        async (key) => (await window.loadProbes()).gpuAgainstCpu(key),
        motion,
      )
      expect(position, `positions of ${motion}`).toBeLessThan(1e-5)
      expect(normal, `normals of ${motion}`).toBeLessThan(0.02)
    }
  })

  it('is shaped by a local deformation in the shader', async () => {
    const { page } = await open('')
    const { heights, errors } = await page.evaluate(async () => (await window.loadProbes()).liftByLocalDeformation())
    expect(errors).toEqual([])
    // Half a metre in a picture of six and a half.
    expect(heights).toEqual([expect.closeTo(0.5, 1), expect.closeTo(0.58, 1)])
  })

  it('keeps its time with its framing through a reload, and shows nothing once it is disposed', async () => {
    const { page } = await open('')
    // Five steps but four times: the load that disposes the scene reports none.
    expect(await page.evaluate(async () => (await window.loadProbes()).timesOfReloads())).toEqual([0, 1, 0.5, 0])
  })
})

describe('without a usable GPU', () => {
  it('the muscles are chosen from the list', async () => {
    // Every canvas of the page is refused a context, whatever kind is asked for.
    const { page } = await open('show=selector', (opening) =>
      opening.addInitScript(() => Object.assign(HTMLCanvasElement.prototype, { getContext: () => null })),
    )
    await page.locator('canvas').waitFor({ state: 'detached' })
    await page.getByRole('button', { name: 'Choose from a list' }).tap()
    await page.getByRole('button', { name: 'Neck' }).tap()
    expect(await chosen(page)).toBe('neck')
  })

  it('a view whose context is lost gives way to its fallback', async () => {
    const { page, complaints } = await open('show=body')
    await page.getByRole('img').evaluate((canvas: HTMLCanvasElement) => {
      // Asking again for `webgl2` gives the context the view already draws with, so it is that one
      // which is lost.
      canvas.getContext('webgl2')?.getExtension('WEBGL_lose_context')?.loseContext()
    })
    await page.getByText('Unavailable').waitFor()
    // The fallback's text is not enough: the workers of the view have to end as well.
    await soon(() => page.workers()).toEqual([])
    expect(complaints).toEqual([])
  })
})

it('leaves no context, worker or buffer behind after 50 views', { timeout: 5 * patience }, async () => {
  const { page, complaints } = await open('')
  const browser = await page.context().newCDPSession(page)
  const contexts = await page.evaluateHandle(() => {
    // Weak references, as the list lives through the whole test and would otherwise keep alive the
    // very contexts it watches.
    const made: WeakRef<WebGL2RenderingContext>[] = []
    const { getContext } = HTMLCanvasElement.prototype
    Object.assign(HTMLCanvasElement.prototype, {
      getContext(this: HTMLCanvasElement, ...details: unknown[]) {
        const context: unknown = Reflect.apply(getContext, this, details)
        if (context instanceof WebGL2RenderingContext) made.push(new WeakRef(context))
        return context
      },
    })
    return made
  })
  async function leftOver() {
    // A weak reference stays filled until a collection has run, so one is forced before counting.
    await browser.send('HeapProfiler.collectGarbage')
    // The backing storage is the memory of array buffers, which lies outside the ordinary script
    // heap.
    const { backingStorageSize } = await browser.send('Runtime.getHeapUsage')
    return {
      contexts: await contexts.evaluate((made) => made.filter((context) => context.deref()).length),
      workers: page.workers().length,
      // One decoded body alone has more.
      holdsBuffers: backingStorageSize > 3_500_000,
    }
  }

  for (let view = 0; view < 50; view++) {
    const mode = view % 2 === 0 ? 'body' : 'pushUp'
    // Views 0, 5, 10 and so on are drawn, ten in all and five of each mode. The other forty are
    // removed while they load.
    const until = view % 5 === 0 ? 'drawn' : 'loading'
    await page.evaluate(async (how) => (await window.loadProbes()).openAndClose(how.mode, how.until), {
      mode,
      until,
    } as const)
  }
  // One context for each view. This also shows that the replaced `getContext` saw them, without
  // which the checks below would pass on an empty list.
  expect(await contexts.evaluate((made) => made.length)).toBe(50)
  // A context may be collected already, which gives undefined here, or still be there but lost.
  // One that is alive and usable fails the test.
  expect(await contexts.evaluate((made) => made.some((context) => context.deref()?.isContextLost() === false))).toBe(
    false,
  )
  // Polled, because workers end and memory is freed some time after the last view is gone.
  await soon(leftOver).toEqual({ contexts: 0, workers: 0, holdsBuffers: false })
  expect(complaints).toEqual([])
})
