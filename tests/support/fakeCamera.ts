import { writeFile } from 'node:fs/promises'
import { toBuffer } from 'bwip-js/node'
import sharp from 'sharp'

/** Writes a picture of the barcode, and answers the flags with which Chromium takes it for its camera. */
export async function cameraShowing(ean13: string, file: `${string}.mjpeg`): Promise<string[]> {
  const barcode = await toBuffer({ bcid: 'ean13', text: ean13, scale: 4, backgroundcolor: 'ffffff', padding: 12 })
  await writeFile(
    file,
    await sharp(barcode).resize(640, 480, { fit: 'contain', background: 'white' }).jpeg().toBuffer(),
  )
  return ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${file}`]
}
