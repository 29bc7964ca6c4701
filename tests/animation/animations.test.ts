/*
 * Checks in a real browser how exercise animations are loaded, drawn and released. Vite bundles
 * the module into one script in memory, which is added to the page after each reload, and every
 * request of the page is answered from the `files` map. Code inside `page.evaluate` runs in the
 * page and shares no variables with the tests, so values go in as arguments and come back as plain
 * data. A counter installed before the page's own scripts shows whether object addresses and
 * bitmaps have been let go.
 */
import type { Browser, Page } from 'playwright-core'
import sharp from 'sharp'
import { build } from 'vite'
import { afterAll, beforeAll, beforeEach, expect, it } from 'vitest'
import type { AnimationView } from '@/contract/exercises/visualization'
import type * as exerciseAnimations from '@/features/library/guide/animation/exerciseAnimations'
import { openBrowser } from '@tests/support/browser'
import { madeUpWebp } from '@tests/support/madeUpWebp'
import { madeUpWebm } from './madeUpWebm'

/**
 * Only a type for the compiler: the bundle creates this global in the page, and it does not exist
 * in the test process.
 */
declare const animations: typeof exerciseAnimations
/** The object addresses and decoded images that the page has not released. */
declare const held: Set<unknown>

/**
 * Keyed by the path of the address. It is read at each request, so files added after the page has
 * opened are served as well.
 */
const files = new Map<string, Buffer>()
let browser: Browser
let page: Page
let script: string

const video = (name: string, fallbackUrl?: string): AnimationView => ({
  url: `/${name}.webm`,
  label: null,
  format: 'webm',
  fallbackUrl,
})

/**
 * Sent to the page as source text, so it must not use anything from outside its own body. It wraps
 * the calls that create and release, and keeps in `held` what has been created and not yet
 * released.
 */
function watchWhatIsHeld(): void {
  const things = new Set<unknown>()
  const { createObjectURL, revokeObjectURL } = URL
  const { close } = ImageBitmap.prototype
  const decode = createImageBitmap.bind(window)
  const hold = <Thing>(thing: Thing) => (things.add(thing), thing)
  URL.createObjectURL = (file) => hold(createObjectURL(file))
  URL.revokeObjectURL = (url) => (things.delete(url), revokeObjectURL(url))
  // Has to be a `function` and not an arrow, because `this` is the bitmap being closed.
  ImageBitmap.prototype.close = function () {
    things.delete(this)
    close.call(this)
  }
  Object.assign(window, { held: things, createImageBitmap: async (file: Blob) => hold(await decode(file)) })
}

beforeAll(async () => {
  const entry = 'src/features/library/guide/animation/exerciseAnimations.ts'
  // Nothing is written to disk. The `iife` format with the name `animations` is what makes the
  // exports reachable as a global in the page.
  const built = await build({
    configFile: false,
    logLevel: 'error',
    define: { 'process.env.NODE_ENV': '"production"' },
    build: { write: false, lib: { entry, name: 'animations', formats: ['iife'] } },
  })
  // `build` may return one result or a list, and its type also allows a watcher without `output`;
  // all of these are reduced to one string of code.
  script = [built]
    .flat()
    .flatMap((bundle) => ('output' in bundle ? bundle.output[0].code : []))
    .join('')
  browser = await openBrowser()
  page = await browser.newPage()
  // Runs anew for every document, before its scripts, so each reload starts with an empty set.
  await page.addInitScript(watchWhatIsHeld)
  // No server listens at the address used below. An unknown path gets a 404 with a little HTML,
  // which is also what the page itself is made of.
  await page.route('**/*', (route) => {
    const body = files.get(new URL(route.request().url()).pathname)
    return route.fulfill(body ? { body } : { status: 404, contentType: 'text/html', body: '<p>Nothing' })
  })
  // Has to come before the videos are made, since `madeUpWebm` works with the open page.
  await page.goto('http://localhost/')
  files.set('/clear.webm', await madeUpWebm(page, { transparent: true }))
  files.set('/boxed.webm', await madeUpWebm(page, { transparent: false }))
  files.set('/broken.webm', Buffer.from('no video'))
  files.set(
    '/clip.webp',
    await madeUpWebp(16, [
      { size: 12, colour: 'red' },
      { x: 4, y: 4, colour: 'rgba(0, 0, 255, 0.5)', dispose: true },
      { x: 8, y: 8, colour: 'green' },
      { x: 2, y: 6, colour: 'rgba(255, 255, 0, 0.5)', blend: false },
    ]),
  )
})
beforeEach(async () => {
  // A new document also undoes the changes that tests make to prototypes, such as a replaced
  // `drawImage` or `load`.
  await page.reload()
  await page.addScriptTag({ content: script })
})
afterAll(() => browser?.close())

const heldCount = () => page.evaluate(() => held.size)

/** Plays the views and gives the first pictures drawn, each as RGBA. */
const firstPictures = (views: AnimationView[], wanted: number) =>
  page.evaluate(
    async ([shown, count]) => {
      const loaded = await animations.loadExerciseAnimations(shown, new AbortController().signal, reportError)
      const canvas = document.createElement('canvas')
      const context = canvas.getContext('2d', { willReadFrequently: true })
      if (!context) throw new Error('There is no canvas.')
      const pictures: number[][] = []
      let enough: () => void
      const clear = context.clearRect.bind(context)
      // Clearing marks the start of a new picture. The microtask runs once the current drawing
      // code has finished, so the pixels read are those of the complete picture and not of the
      // empty canvas.
      context.clearRect = (...area) => {
        clear(...area)
        queueMicrotask(() => {
          // `push` returns the new length, so this ends the wait at exactly the wanted number.
          if (pictures.push([...context.getImageData(...area).data]) === count) enough()
        })
      }
      const player = animations.createAnimationPlayer(canvas, loaded, reportError)
      player.setPlaying(true)
      // Even a picture drawn inside `setPlaying` can't come too early: its microtask waits until
      // this code pauses, and by then `enough` has been set.
      await new Promise<void>((resolve) => (enough = resolve))
      player.dispose()
      animations.disposeVideoAnimations(loaded)
      // More pictures may have been drawn before the player was disposed of, so the surplus is cut
      // off.
      return pictures.slice(0, count)
    },
    [views, wanted] as const,
  )

it('draws each frame of a WebP clip as an image library composes it, also when the loop starts again', async () => {
  // All frames of the clip one below the other as raw bytes, which is the same order as the drawn
  // pictures joined together.
  const expected = await sharp(files.get('/clip.webp'), { animated: true }).raw().toBuffer()
  const drawn = (await firstPictures([{ url: '/clip.webp', label: null }], 8)).flat()
  // The clip has four frames and eight pictures were drawn. The remainder leads the second round
  // back to the same expected bytes, so picture five is compared with frame one.
  const errors = drawn.map((value, index) => Math.abs(value - (expected[index % expected.length] ?? 0)))
  expect(drawn).toHaveLength(2 * expected.length)
  // Blending may round differently in the two implementations, so a channel may be off by up to 3
  // of 255.
  expect(Math.max(...errors)).toBeLessThanOrEqual(3)
  // Polled, because the last release may come a moment after the pictures have been returned.
  await expect.poll(heldCount).toBe(0)
})

it('plays two transparent videos side by side on the page’s own background', async () => {
  const pictures = await firstPictures([video('clear'), video('clear')], 10)
  // Takes row 32 of a canvas 128 pixels wide, which is bytes 16384 to 16896 at four bytes a pixel,
  // and keeps every fourth byte. What remains are 128 alpha values, one for each x.
  const middleRows = pictures.map((picture) =>
    picture.slice(32 * 128 * 4, 33 * 128 * 4).filter((_, index) => index % 4 === 3),
  )
  const [first = []] = middleRows
  // The second video starts at x 64, so 84 is the same spot in it as 20 in the first. Both spots
  // are opaque, while the left edges at 0 and 64 let the page show through.
  expect([0, 20, 64, 84].map((x) => first[x])).toEqual([0, 255, 0, 255])
  // The first opaque pixel must not stay at one x in all ten pictures, which shows that the video
  // moves.
  expect(new Set(middleRows.map((row) => row.indexOf(255))).size).toBeGreaterThan(1)
  expect(await heldCount()).toBe(0)
})

// Each row gives the views, the kinds they are expected to load as and the addresses expected to
// be reported. A WebP copy replaces both videos of a pair or neither.
it.each([
  [
    'a video that loses its transparency turns the pair into WebP',
    [video('clear', '/clip.webp'), video('boxed', '/clip.webp')],
    ['webp', 'webp'],
    [],
  ],
  [
    'without a copy of both, the good video stays',
    [video('clear', '/clip.webp'), video('broken')],
    ['video'],
    ['/broken.webm'],
  ],
  ['a view whose copy is missing too is reported', [video('boxed', '/gone.webp')], [], ['/boxed.webm']],
])('%s', async (_, views, kinds, unavailable) => {
  const result = await page.evaluate(async (shown) => {
    const reported: string[] = []
    const loaded = await animations.loadExerciseAnimations(shown, new AbortController().signal, (url) =>
      reported.push(url),
    )
    // Comes before `held.size` is read, so that whatever still counts afterwards was left behind
    // by the loading.
    animations.disposeVideoAnimations(loaded)
    return { kinds: loaded.map(({ kind }) => kind), unavailable: reported, held: held.size }
  }, views)
  expect(result).toEqual({ kinds, unavailable, held: 0 })
})

it('waits where a busy device can’t draw the first picture yet', async () => {
  const kinds = await page.evaluate(
    async (views) => {
      const { drawImage } = CanvasRenderingContext2D.prototype
      // The first call draws nothing and puts the real method back, so only a later attempt gives
      // a picture. Giving up at once would show as the kind `webp`, since the view has a copy.
      CanvasRenderingContext2D.prototype.drawImage = function () {
        CanvasRenderingContext2D.prototype.drawImage = drawImage
      }
      const loaded = await animations.loadExerciseAnimations(views, new AbortController().signal, reportError)
      animations.disposeVideoAnimations(loaded)
      return loaded.map(({ kind }) => kind)
    },
    [video('clear', '/clip.webp')],
  )
  expect(kinds).toEqual(['video'])
})

it.each(['loadstart', 'loadeddata'])('releases everything and reports nothing when aborted at %s', async (moment) => {
  const result = await page.evaluate(
    async ([views, event]) => {
      const loading = new AbortController()
      const { load } = HTMLMediaElement.prototype
      let seen = 0
      HTMLMediaElement.prototype.load = function () {
        // Both videos count into `seen`, and the abort comes when the second reaches the event. At
        // that moment the first has got at least as far, so there are two started videos to
        // release.
        this.addEventListener(event, () => ++seen === 2 && loading.abort(), { once: true, capture: true })
        load.call(this)
      }
      const reported: string[] = []
      const loaded = await animations.loadExerciseAnimations(views, loading.signal, (url) => reported.push(url))
      return { loaded: loaded.length, reported, held: held.size }
    },
    [[video('clear'), video('clear')], moment] as const,
  )
  // An abort is no failure of a file: the result is empty, and no address may be reported as
  // unavailable.
  expect(result).toEqual({ loaded: 0, reported: [], held: 0 })
})
