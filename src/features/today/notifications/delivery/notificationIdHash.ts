/** A device takes signed 32-bit numbers as the ids of notifications. */
const largestDeviceId = 2 ** 31 - 1

/** The device id of a reminder; the phone's own scheduler finds the same one. */
export function notificationIdHash(intentId: string): number {
  let hash = 0
  for (const character of intentId) hash = (Math.imul(hash, 31) + character.charCodeAt(0)) | 0
  return Math.min(Math.abs(hash), largestDeviceId) || 1
}
