import { prepareZXingModule, purgeZXingModule, readBarcodes, type ReaderOptions } from 'zxing-wasm/reader'
import wasmAddress from 'zxing-wasm/reader/zxing_reader.wasm?url'

/** Answers the code in the picture that the video shows now. */
export type FrameReader = (video: HTMLVideoElement) => Promise<string | undefined>

// A code seen on fewer lines is now and then another number with a valid check digit.
const options: ReaderOptions = { formats: ['EAN13', 'EAN8', 'UPCA'], minLineCount: 3, maxNumberOfSymbols: 1 }

// Rarely, so is one seen on three. A code counts once more lines, or another way of telling bars from gaps, agree.
const secondLooks: readonly ReaderOptions[] = [{ minLineCount: 5 }, { binarizer: 'FixedThreshold' }]

/** The code that two readings of one picture agree on. */
export async function confirmedCode(
  read: (options: ReaderOptions) => Promise<string | undefined>,
): Promise<string | undefined> {
  const code = await read(options)
  if (!code) return undefined
  for (const look of secondLooks) if ((await read({ ...options, ...look })) === code) return code
  return undefined
}

// Left alone, the library would fetch its code from another site.
const overrides = { locateFile: () => wasmAddress }

export async function createFrameReader(): Promise<FrameReader> {
  await prepareZXingModule({ overrides, fireImmediately: true }).catch((error: unknown) => {
    // It would keep the failure for every later scan.
    purgeZXingModule()
    throw error
  })
  const canvas = document.createElement('canvas')
  const surface = canvas.getContext('2d', { willReadFrequently: true })
  if (!surface) throw new Error('Camera picture unavailable')
  return async (video) => {
    if (video.videoWidth === 0) return undefined
    canvas.width = video.videoWidth
    canvas.height = video.videoHeight
    surface.drawImage(video, 0, 0)
    const picture = surface.getImageData(0, 0, canvas.width, canvas.height)
    return confirmedCode(async (look) => (await readBarcodes(picture, look))[0]?.text)
  }
}
