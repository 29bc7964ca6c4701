export interface RecordingEvent {
  /** Anything but a start, resume, pause or stop is passed over. */
  readonly kind: string
  /** Epoch milliseconds. */
  readonly at: number
}

/** A stretch during which the recording ran. */
export type ActiveInterval = readonly [start: number, end: number]

export function activeIntervals(events: readonly RecordingEvent[], end: number): ActiveInterval[] {
  const intervals: ActiveInterval[] = []
  let openedAt: number | undefined
  const close = (at: number) => {
    if (openedAt !== undefined) intervals.push([openedAt, Math.max(openedAt, at)])
    openedAt = undefined
  }
  for (const { kind, at } of events) {
    if (kind === 'start' || kind === 'resume') openedAt ??= at
    else if (kind === 'pause' || kind === 'stop') close(at)
  }
  close(end)
  return intervals
}

export function activeMillisecondsUntil(intervals: readonly ActiveInterval[], instant: number): number {
  let total = 0
  for (const [start, end] of intervals) {
    if (start >= instant) break
    total += Math.min(instant, end) - start
  }
  return total
}
