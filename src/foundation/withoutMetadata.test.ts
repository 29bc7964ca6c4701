/*
 * Checks that metadata chunks vanish from a PNG while the others keep their bytes and order.
 */
import { expect, it } from 'vitest'
import { withoutMetadata } from './withoutMetadata'

/**
 * Each chunk declares four bytes of data, "home"; "-crc" fills the checksum's place.
 */
const png = (...chunks: string[]) =>
  Uint8Array.from(
    Buffer.from(`\x89PNG\r\n\x1a\n${chunks.map((name) => `\0\0\0\x04${name}home-crc`).join('')}`, 'latin1'),
  )

it('leaves of a PNG what is seen of it, whatever else was written into it', () => {
  const [before, after] = [
    ['IHDR', 'gAMA'],
    ['IDAT', 'IEND'],
  ] as const
  const told = ['eXIf', 'tEXt', 'zTXt', 'iTXt', 'tIME', 'caBX']
  expect(withoutMetadata(png(...before, ...told, ...after))).toEqual(png(...before, ...after))
})
