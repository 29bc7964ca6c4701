/*
 * Checks the byte-level helpers for FIT files with exact expected bytes: number ranges, byte
 * order, base types, text limits and the checksum.
 */
import { expect, it } from 'vitest'
import { fitCrc16 } from './fitCrc16'
import { fitCustomTargetFields, fitIntegerField, fitStringField, isFitUint32, littleEndianBytes } from './fitField'

it('takes whole numbers that an unsigned field can hold', () => {
  // The last value is off a whole number by less than the tolerance of a millionth.
  expect([1, 4294967294, 1000.0000005].map(isFitUint32)).toEqual([true, true, true])
  // Zero and the reserved largest value are refused along with fractions, negatives and non-finite
  // numbers.
  expect([0, 4294967295, 2.5, -3, Number.NaN, Infinity].map(isFitUint32)).not.toContain(true)
})

// 256 in one byte leaves 0, and 4294967301 is 2^32 + 5, so four bytes leave 5. Fractions are
// rounded down.
it.each([
  [0x12345678, 4, [0x78, 0x56, 0x34, 0x12]],
  [21218, 2, [0xe2, 0x52]],
  [256, 1, [0]],
  [3.7, 1, [3]],
  [4294967301, 4, [5, 0, 0, 0]],
  [-1, 2, [255, 255]],
])('stores %d in %d bytes', (value, byteCount, bytes) => {
  expect(littleEndianBytes(value, byteCount)).toEqual(bytes)
})

it('chooses the base type by the size, unless it is given', () => {
  // 60000 is 234 × 256 + 96, and the low byte comes first.
  expect(fitIntegerField(2, 60000, 4)).toEqual({ number: 2, type: 134, bytes: [96, 234, 0, 0] })
  expect(
    [fitIntegerField(4, 1, 1), fitIntegerField(6, 3, 2), fitIntegerField(1, 5, 1, 0)].map(({ type }) => type),
  ).toEqual([2, 132, 0])
  expect(fitCustomTargetFields(3, 1, 240, 260)).toEqual([
    { number: 3, type: 0, bytes: [1] },
    { number: 4, type: 134, bytes: [0, 0, 0, 0] },
    { number: 5, type: 134, bytes: [240, 0, 0, 0] },
    { number: 6, type: 134, bytes: [4, 1, 0, 0] },
  ])
})

it('never shortens a text', () => {
  expect(fitStringField(0, '').bytes).toEqual([0])
  // Each é takes two bytes, so 127 of them fill the 254 bytes, and the closing zero makes 255.
  expect(
    [fitStringField(0, 'a'.repeat(254)), fitStringField(0, 'é'.repeat(127))].map(({ bytes }) => bytes.length),
  ).toEqual([255, 255])
  // Each runner takes four bytes, so 64 of them make 256, although the text has far fewer
  // characters.
  for (const text of ['a'.repeat(255), '🏃'.repeat(64)])
    expect(() => fitStringField(0, text)).toThrow('254 UTF-8 bytes')
  // The text is too long as well, but the null character is checked first.
  expect(() => fitStringField(0, `${'a'.repeat(300)}\0`)).toThrow('null character')
})

it('closes a file with its checksum', () => {
  const digits = [...new TextEncoder().encode('123456789')]
  expect([fitCrc16(digits), fitCrc16([])]).toEqual([0xbb3d, 0])
  // Running the checksum over data followed by its own checksum, low byte first, gives zero.
  expect(fitCrc16([...digits, ...littleEndianBytes(fitCrc16(digits), 2)])).toBe(0)
})
