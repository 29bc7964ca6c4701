export type DeviceStorage = Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>

/** What this device keeps between visits; nothing where the person has forbidden it. */
export function deviceStorage(): DeviceStorage | undefined {
  try {
    return globalThis.localStorage
  } catch {
    return undefined
  }
}
