import { Latest } from '@/foundation/async/latest'
import { isPlainObject } from '@/foundation/storage/json'

/** JSON in which equal values have equal texts, whatever the order of their keys. */
const canonicalJson = (value: unknown): string =>
  JSON.stringify(value, (_key, entry: unknown) =>
    isPlainObject(entry)
      ? Object.fromEntries(Object.entries(entry).sort(([left], [right]) => left.localeCompare(right)))
      : entry,
  )

/** Shares one read among all who ask the same, and forgets everything when the version of the data changes. */
export class VersionedCache<Parameters extends readonly unknown[], Result> {
  private readonly entries = new Map<string, Promise<Result>>()
  private readonly latest = new Latest()
  private seen: unknown

  constructor(
    private readonly read: (...parameters: Parameters) => Result | Promise<Result>,
    private readonly version: () => unknown = () => undefined,
    private readonly limit = 100,
  ) {
    this.seen = version()
  }

  load(...parameters: Parameters): Promise<Result> {
    if (this.version() !== this.seen) this.invalidate()
    const key = canonicalJson(parameters)
    const held = this.entries.get(key)
    if (held) return held

    const promise = this.readCurrent(parameters).catch((error: unknown) => {
      if (this.entries.get(key) === promise) this.entries.delete(key)
      throw error
    })
    this.entries.set(key, promise)
    const [oldest] = this.entries.keys()
    if (this.entries.size > this.limit && oldest !== undefined) this.entries.delete(oldest)
    return promise
  }

  invalidate(): void {
    this.latest.cancel()
    this.entries.clear()
    this.seen = this.version()
  }

  private async readCurrent(parameters: Parameters): Promise<Result> {
    const ticket = this.latest.join()
    await Promise.resolve()
    const result = await this.read(...parameters)
    // The answer belongs to data that has changed since.
    if (!ticket.current || this.version() !== this.seen) return this.load(...parameters)
    return result
  }
}
