import { join } from 'node:path'
import sharp from 'sharp'
import { hangboardBoards } from '../../src/contract/hangboard/boards'
import { drawBoard } from './drawBoard'

/** Draws every board into the folder, under the name and at the size that the catalogue gives. */
export async function main(folder: string): Promise<void> {
  for (const board of hangboardBoards) {
    const { image, width, height } = board
    const picture = sharp(drawBoard(board), { raw: { width, height, channels: 3 } })
    const encoded = image.endsWith('.png')
      ? picture.png({ palette: true, colours: 64, dither: 0, compressionLevel: 9 })
      : picture.jpeg({ quality: 82, mozjpeg: true })
    const { size } = await encoded.toFile(join(folder, image))
    console.log(`${image}: ${Math.round(size / 1000)} kB`)
  }
}
