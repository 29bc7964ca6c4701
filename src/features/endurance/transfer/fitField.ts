/** One field of a data message in a FIT file. */
export interface FitField {
  readonly number: number
  /** Number of the base type. */
  readonly type: number
  readonly bytes: readonly number[]
}

export const fitBaseType = { enum: 0, uint8: 2, string: 7, uint16: 132, uint32: 134, uint32z: 140 } as const
/** Reserved for "no value". */
export const fitInvalidUint32 = 0xffffffff
/** The closing zero needs the last of the 255 bytes that a field can have. */
const longestText = 254

export function isFitUint32(value: number): boolean {
  return value > 0 && value < fitInvalidUint32 && Math.abs(value - Math.round(value)) < 0.000001
}

/** Least significant byte first; what does not fit is cut off. */
export function littleEndianBytes(value: number, byteCount: number): number[] {
  return Array.from({ length: byteCount }, (_, index) => Math.floor(value / 256 ** index) & 255)
}

function defaultBaseType(byteCount: number): number {
  if (byteCount === 1) return fitBaseType.uint8
  return byteCount === 2 ? fitBaseType.uint16 : fitBaseType.uint32
}

export function fitIntegerField(
  number: number,
  value: number,
  byteCount: number,
  type = defaultBaseType(byteCount),
): FitField {
  return { number, type, bytes: littleEndianBytes(value, byteCount) }
}

export const fitEnumField = (number: number, value: number): FitField =>
  fitIntegerField(number, value, 1, fitBaseType.enum)

export function fitStringField(number: number, text: string): FitField {
  if (text.includes('\0')) throw new RangeError('Workout text cannot contain a null character.')
  const bytes = new TextEncoder().encode(text)
  if (bytes.length > longestText) throw new RangeError('Workout text must fit within 254 UTF-8 bytes.')
  return { number, type: fitBaseType.string, bytes: [...bytes, 0] }
}

/** The four fields of a target with a range of its own; the value 0 selects that range. */
export function fitCustomTargetFields(firstNumber: number, targetType: number, low: number, high: number): FitField[] {
  return [
    fitEnumField(firstNumber, targetType),
    fitIntegerField(firstNumber + 1, 0, 4),
    fitIntegerField(firstNumber + 2, low, 4),
    fitIntegerField(firstNumber + 3, high, 4),
  ]
}
