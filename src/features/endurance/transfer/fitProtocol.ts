/*
 * Assembles a FIT file from plain lists of byte values. fitMessage turns fields into records, and
 * fitFile puts a header before the joined records and a checksum after them.
 */
import { fitCrc16 } from './fitCrc16'
import { type FitField, littleEndianBytes } from './fitField'

const headerSize = 14
const protocolVersion = 0x20
const profileVersion = 21_218
const definitionFlag = 0x40

/** A definition record, and the one data record that it describes. */
export const fitMessage = (localNumber: number, globalNumber: number, fields: readonly FitField[]): number[] => [
  definitionFlag + localNumber,
  0,
  0,
  ...littleEndianBytes(globalNumber, 2),
  fields.length,
  ...fields.flatMap(({ number, bytes, type }) => [number, bytes.length, type]),
  localNumber,
  ...fields.flatMap(({ bytes }) => bytes),
]

const withCrc = (bytes: readonly number[]) => [...bytes, ...littleEndianBytes(fitCrc16(bytes), 2)]

export function fitFile(records: readonly number[]): Uint8Array<ArrayBuffer> {
  // These parts take 1 + 1 + 2 + 4 + 4 = 12 bytes, and the CRC makes them 14.
  const header = withCrc([
    headerSize,
    protocolVersion,
    ...littleEndianBytes(profileVersion, 2),
    ...littleEndianBytes(records.length, 4),
    ...new TextEncoder().encode('.FIT'),
  ])
  // The last CRC also covers the header with its own CRC, so it is computed last.
  return Uint8Array.from(withCrc([...header, ...records]))
}
