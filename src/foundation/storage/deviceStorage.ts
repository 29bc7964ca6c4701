export type DeviceStorage = Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>

/** Asked anew at every access, so that a storage that is out of reach fails only that access. */
export type StorageSource = () => DeviceStorage | undefined

function reach(name: 'localStorage' | 'sessionStorage'): DeviceStorage | undefined {
  try {
    return globalThis[name]
  } catch {
    // A browser that forbids storage throws on the mere look at it.
    return undefined
  }
}

/** What this device keeps between visits; nothing where the person has forbidden it. */
export const deviceStorage: StorageSource = () => reach('localStorage')

/** What this tab keeps across a reload, and no longer. */
export const tabStorage: StorageSource = () => reach('sessionStorage')
