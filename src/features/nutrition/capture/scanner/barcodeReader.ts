import { prepareZXingModule, purgeZXingModule, readBarcodes, type ReaderOptions } from 'zxing-wasm/reader'
import wasmAddress from 'zxing-wasm/reader/zxing_reader.wasm?url'

/** Answers the code in the picture that the video shows now. */
export type FrameReader = (video: HTMLVideoElement) => Promise<string | undefined>

// A code seen on fewer lines is now and then another number with a valid check digit.
const options: ReaderOptions = { formats: ['EAN13', 'EAN8', 'UPCA'], minLineCount: 3, maxNumberOfSymbols: 1 }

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
    const [code] = await readBarcodes(surface.getImageData(0, 0, canvas.width, canvas.height), options)
    return code?.text
  }
}
