/**
 * Loads a VP9 video with an alpha channel and proves that this device really shows it as
 * transparent. The file is downloaded whole, put behind an object URL, brought to its first frame
 * and then sampled on a small canvas. A failure after the download releases the element and the
 * URL before the error is passed on; on success that duty goes to the caller through `dispose`.
 */
export interface TransparentVideo {
  readonly video: HTMLVideoElement
  readonly width: number
  readonly height: number
  dispose(): void
}

const firstFrameLimitMs = 15_000
/** A busy device says that the first frame is there some moments before it can be drawn. */
const drawing = { attempts: 40, pauseMs: 50 } as const
const probeSize = 32
const nearlyOpaque = 240

export async function downloadAnimation(url: string, signal: AbortSignal): Promise<Blob> {
  const response = await fetch(url, { signal })
  if (!response.ok) throw new Error('Animation unavailable')
  const file = await response.blob()
  signal.throwIfAborted()
  return file
}

/**
 * Settles on whichever comes first: the first frame, a decoding error, the time limit or an abort.
 */
async function showFirstFrame(video: HTMLVideoElement, source: string, signal: AbortSignal): Promise<void> {
  const waiting = new AbortController()
  let timer: ReturnType<typeof setTimeout> | undefined
  try {
    await new Promise((resolve, reject) => {
      const fail = () => reject(new Error('Video decoding unavailable'))
      const untilSettled = { signal: waiting.signal }
      timer = setTimeout(fail, firstFrameLimitMs)
      video.addEventListener('loadeddata', resolve, untilSettled)
      video.addEventListener('error', fail, untilSettled)
      signal.addEventListener('abort', () => reject(new DOMException('Aborted', 'AbortError')), untilSettled)
      video.src = source
      video.load()
    })
  } finally {
    clearTimeout(timer)
    // Aborting this private controller removes all three listeners at once, so nothing stays
    // attached to the caller's longer-lived signal.
    waiting.abort()
  }
  signal.throwIfAborted()
}

/** Some devices decode the colour and drop the alpha channel, which would put a box around the figure. */
async function requireTransparency(video: HTMLVideoElement, signal: AbortSignal): Promise<void> {
  const canvas = Object.assign(document.createElement('canvas'), { width: probeSize, height: probeSize })
  const context = canvas.getContext('2d', { willReadFrequently: true })
  // The duration has to be finite because the player multiplies it by a phase to find a position.
  if (!context || !video.videoWidth || !Number.isFinite(video.duration)) throw new Error('Invalid video')
  const draw = () => {
    context.drawImage(video, 0, 0, probeSize, probeSize)
    // Pixels come as red, green, blue, alpha, so every fourth byte from index 3 is an alpha value.
    return context.getImageData(0, 0, probeSize, probeSize).data.filter((_, index) => index % 4 === 3)
  }
  let alphas = draw()
  // A fully clear sample means that nothing has been drawn yet. With 40 draws and 39 pauses of 50
  // ms, this gives up after about two seconds.
  for (let attempt = 1; attempt < drawing.attempts && alphas.every((alpha) => alpha === 0); attempt++) {
    await new Promise((resolve) => setTimeout(resolve, drawing.pauseMs))
    signal.throwIfAborted()
    alphas = draw()
  }
  // The top left pixel must be clear and some pixel almost solid. A decoder that drops alpha
  // yields 255 in the corner and fails; a picture that never appeared fails the second part.
  if (alphas[0] !== 0 || !alphas.some((alpha) => alpha > nearlyOpaque)) throw new Error('Transparent video unavailable')
}

export async function loadTransparentVideo(url: string, signal: AbortSignal): Promise<TransparentVideo> {
  const video = document.createElement('video')
  // Asked before the download, so a device without the codec does not fetch the file for nothing.
  if (!video.canPlayType('video/webm; codecs="vp9"')) throw new Error('VP9 unavailable')
  Object.assign(video, { muted: true, playsInline: true, loop: true, preload: 'auto' })

  const source = URL.createObjectURL(await downloadAnimation(url, signal))
  // Dropping the source and calling `load` makes the element let go of the file; only then is the
  // URL revoked.
  function dispose(): void {
    video.pause()
    video.removeAttribute('src')
    video.load()
    URL.revokeObjectURL(source)
  }
  try {
    await showFirstFrame(video, source, signal)
    await requireTransparency(video, signal)
  } catch (error) {
    dispose()
    throw error
  }
  return { video, width: video.videoWidth, height: video.videoHeight, dispose }
}
