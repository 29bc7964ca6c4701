type Members = Readonly<Record<string, unknown>>

const isRecord = (value: unknown): value is Members => typeof value === 'object' && value !== null
const isSame = (first: unknown, second: unknown) => JSON.stringify(first) === JSON.stringify(second)
const has = (list: readonly unknown[], item: unknown) => list.some((other) => isSame(other, item))
const listOf = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : [])

function merged(stored: unknown, sent: unknown, replaces: unknown, onClash: () => void): unknown {
  if (isSame(sent, replaces)) return stored
  if (isSame(stored, replaces) || isSame(stored, sent)) return sent
  if (Array.isArray(sent)) {
    const [now, before] = [listOf(stored), listOf(replaces)]
    const own = sent.filter((item) => has(now, item) || !has(before, item))
    return [...own, ...now.filter((item) => !has(before, item) && !has(sent, item))]
  }
  if (isRecord(stored) && isRecord(sent) && isRecord(replaces)) {
    const members = new Set([...Object.keys(stored), ...Object.keys(sent)])
    return Object.fromEntries([...members].map((key) => [key, merged(stored[key], sent[key], replaces[key], onClash)]))
  }
  onClash()
  return sent
}

/**
 * What the person changed in a form, on top of what was saved elsewhere since it was opened: of a record member by
 * member, of a list what was added and removed. `replaces` is what the form was given; an older app doesn't tell it, and
 * saves its form as it is. Where both changed the same, the later one stays unless `onClash` refuses it.
 */
export const withOthersChanges = <Value>(
  stored: NoInfer<Value>,
  sent: Value,
  replaces: NoInfer<Value> | undefined,
  onClash: () => void = () => undefined,
): Value => (replaces === undefined ? sent : (merged(stored, sent, replaces, onClash) as Value))
