import { addDays, dayOf, daysBetween, instantAt } from '../days'
import { kind, type Workspace } from '../storage/workspace'

/** Something that happened at a time of a day. */
export interface DiaryEvent {
  readonly time: string
  write(at: string): void
}

/** The first day, and the instant up to which everything is written. */
const writtenKind = kind<{ first: string; through: string }>('demo_diary')

/** Writes what happened since the last time, up to this minute. What the person changed since then stays. */
export function writeDiary(
  workspace: Workspace,
  daysBack: number,
  eventsOn: (day: string, age: number) => readonly DiaryEvent[],
): void {
  const { timezone } = workspace.person()
  const now = workspace.now.toISOString()
  const today = dayOf(now, timezone)
  const written = workspace.setting(writtenKind)
  const first = written?.first ?? addDays(today, -daysBack)
  const through = written?.through ?? ''
  let isNew = false
  for (let day = through ? dayOf(through, timezone) : first; day <= today; day = addDays(day, 1)) {
    const events = eventsOn(day, daysBetween(first, day)).map(({ time, write }) => ({
      at: instantAt(day, time, timezone),
      write,
    }))
    for (const { at, write } of events.sort((a, b) => Date.parse(a.at) - Date.parse(b.at))) {
      if (at <= through || at > now) continue
      write(at)
      isNew = true
    }
  }
  workspace.saveSetting(writtenKind, { first, through: now })
  if (isNew) workspace.changed(['movement', 'nutrition', 'recovery'])
}

/** Whether a day has begun since the diary was last written. */
export function isDiaryBehind(workspace: Workspace): boolean {
  const { timezone } = workspace.person()
  const through = workspace.setting(writtenKind)?.through
  return through !== undefined && dayOf(through, timezone) < dayOf(workspace.now, timezone)
}

export const minutesAfter = (instant: string, minutes: number): string =>
  new Date(Date.parse(instant) + minutes * 60_000).toISOString()

/** A time of the day, shifted by minutes within it. */
export function shifted(time: string, minutes: number): string {
  const [hour = 0, minute = 0] = time.split(':').map(Number)
  const total = Math.min(1439, Math.max(0, hour * 60 + minute + Math.round(minutes)))
  return [Math.floor(total / 60), total % 60].map((part) => String(part).padStart(2, '0')).join(':')
}
