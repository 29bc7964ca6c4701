export const FitBaseType = { Enum: 0, Uint8: 2, String: 7, Uint16: 0x84, Uint32: 0x86, Uint32z: 0x8c } as const
export type FitBaseType = (typeof FitBaseType)[keyof typeof FitBaseType]

export interface FitField {
  readonly number: number
  readonly baseType: FitBaseType
  readonly bytes: readonly number[]
}

/** The highest value of 32 bits, which the protocol reads as "no value". */
export const fitInvalidUint32 = 0xffff_ffff

const headerSize = 14
const protocolVersion = 0x20
const profileVersion = 21_218
const definitionFlag = 0x40
const longestText = 254
const unsignedTypes = { 1: FitBaseType.Uint8, 2: FitBaseType.Uint16, 4: FitBaseType.Uint32 } as const

const utf8 = (text: string) => [...new TextEncoder().encode(text)]

export const littleEndianBytes = (value: number, count: number): number[] =>
  Array.from({ length: count }, (_, index) => Math.floor(value / 256 ** index) % 256)

export const isFitUint32 = (value: number): boolean =>
  value > 0 && value < fitInvalidUint32 && Math.abs(value - Math.round(value)) <= 0.000001

/** CRC-16/ARC. */
export function fitCrc16(bytes: Iterable<number>): number {
  let crc = 0
  for (const byte of bytes) {
    crc ^= byte
    for (let bit = 0; bit < 8; bit++) crc = crc & 1 ? (crc >>> 1) ^ 0xa001 : crc >>> 1
  }
  return crc
}

export const fitIntegerField = (
  number: number,
  value: number,
  size: keyof typeof unsignedTypes,
  baseType: FitBaseType = unsignedTypes[size],
): FitField => ({ number, baseType, bytes: littleEndianBytes(value, size) })

export const fitEnumField = (number: number, value: number): FitField =>
  fitIntegerField(number, value, 1, FitBaseType.Enum)

export function fitStringField(number: number, text: string): FitField {
  if (text.includes('\0')) throw new RangeError('Workout text cannot contain a null character.')
  const bytes = utf8(text)
  if (bytes.length > longestText) throw new RangeError('Workout text must fit within 254 UTF-8 bytes.')
  return { number, baseType: FitBaseType.String, bytes: [...bytes, 0] }
}

/** A definition record, and the one data record that it describes. */
export const fitMessage = (localNumber: number, globalNumber: number, fields: readonly FitField[]): number[] => [
  definitionFlag + localNumber,
  0,
  0,
  ...littleEndianBytes(globalNumber, 2),
  fields.length,
  ...fields.flatMap(({ number, bytes, baseType }) => [number, bytes.length, baseType]),
  localNumber,
  ...fields.flatMap(({ bytes }) => bytes),
]

const withCrc = (bytes: readonly number[]) => [...bytes, ...littleEndianBytes(fitCrc16(bytes), 2)]

export function fitFile(records: readonly number[]): Uint8Array<ArrayBuffer> {
  const header = withCrc([
    headerSize,
    protocolVersion,
    ...littleEndianBytes(profileVersion, 2),
    ...littleEndianBytes(records.length, 4),
    ...utf8('.FIT'),
  ])
  return Uint8Array.from(withCrc([...header, ...records]))
}
