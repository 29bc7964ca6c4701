import { type DeviceStorage, deviceStorage, type StorageSource } from './deviceStorage'

/** One entry of a storage. Nothing is cached, since another window may write it too, and nothing throws. */
export interface StoredValue<Value> {
  /** Undefined when the entry is missing, out of reach or not of its shape. */
  read(): Value | undefined
  /** False when the value was not kept: the storage is full or forbidden. */
  write(value: Value): boolean
  remove(): boolean
}

/** Without a key, as before the account is known, nothing is read or kept. */
type Key = string | null | undefined

/** Makes a value of what was stored, or throws: a schema, or a few lines where none should be made. */
export interface Shape<Value> {
  parse(stored: unknown): Value
}

/** A value kept as JSON. */
export function storedValue<Value>(
  key: Key,
  shape: Shape<Value>,
  source: StorageSource = deviceStorage,
): StoredValue<Value> {
  return storedEntry(key, source, (text) => shape.parse(JSON.parse(text)), JSON.stringify)
}

/** A text kept as it is, without the quotes of JSON. */
export function storedText(key: Key, source: StorageSource = deviceStorage): StoredValue<string> {
  return storedEntry(key, source, String, String)
}

function storedEntry<Value>(
  key: Key,
  source: StorageSource,
  decode: (text: string) => Value,
  encode: (value: Value) => string,
): StoredValue<Value> {
  function attempt<Result>(access: (storage: DeviceStorage, key: string) => Result): { result: Result } | undefined {
    try {
      const storage = source()
      return storage && key ? { result: access(storage, key) } : undefined
    } catch {
      // The caller learns of it by the result. An unreadable entry stays: a newer version may understand it.
      return undefined
    }
  }

  return {
    read: () =>
      attempt((storage, name) => {
        const text = storage.getItem(name)
        return text === null ? undefined : decode(text)
      })?.result,
    write: (value) => attempt((storage, name) => storage.setItem(name, encode(value))) !== undefined,
    remove: () => attempt((storage, name) => storage.removeItem(name)) !== undefined,
  }
}
