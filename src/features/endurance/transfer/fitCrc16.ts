/** The checksum of FIT files: CRC-16 with the reversed polynomial 8005. */
export function fitCrc16(bytes: Iterable<number>): number {
  let register = 0
  for (const byte of bytes) {
    register ^= byte
    for (let bit = 0; bit < 8; bit++) register = register & 1 ? (register >>> 1) ^ 0xa001 : register >>> 1
  }
  return register
}
