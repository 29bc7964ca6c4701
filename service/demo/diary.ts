import { addDays, daysBetween, formatZonedDate } from '@/foundation/dates/dayKeys'
import { instantAt } from '@/foundation/dates/wallClock'
import { clamp } from '@/foundation/numbers/statistics'
import type { Service } from '../service'
import { kind, type Workspace } from '../storage/workspace'

/** Something that happened at a time of a day. */
export interface DiaryEvent {
  readonly time: string
  write(at: string): void
}

/** A named piece of a demo person's history. A file that lacks the name gains the whole piece at the next start. */
export interface DemoChapter {
  readonly name: string
  /** What happens on a day; `age` counts the days since the first. It goes on as days go by. */
  eventsOn?(workspace: Workspace, day: string, age: number): readonly DiaryEvent[]
  /** For what is simply there, such as a routine. Runs after the events of all people are written. */
  once?(workspace: Workspace, service: Service): void
}

/** The first day, the instant up to which everything is written, and the chapters that this holds for. */
const writtenKind = kind<{ first: string; through: string; chapters: string[] }>('demo_diary')
const writtenOnceKind = kind<string[]>('demo_written_once')
const allDomains = ['movement', 'nutrition', 'recovery'] as const

/** Writes what happened since the last time, up to this minute. What the person changed since then stays. */
export function writeDiary(workspace: Workspace, daysBack: number, chapters: readonly DemoChapter[]): void {
  const { timezone } = workspace.person()
  const now = workspace.now.toISOString()
  const today = formatZonedDate(now, timezone)
  const written = workspace.setting(writtenKind) ?? { first: addDays(today, -daysBack), through: '', chapters: [] }
  const { first } = written
  const open = chapters.map(({ name, eventsOn }) => {
    const through = written.chapters.includes(name) ? written.through : ''
    return { eventsOn, through, nextDay: through ? formatZonedDate(through, timezone) : first }
  })
  let isNew = false
  for (let day = open.map(({ nextDay }) => nextDay).sort()[0] ?? today; day <= today; day = addDays(day, 1)) {
    const events = open
      .filter(({ nextDay }) => nextDay <= day)
      .flatMap(({ eventsOn, through }) =>
        (eventsOn?.(workspace, day, daysBetween(first, day)) ?? [])
          .map(({ time, write }) => ({ at: instantAt(day, time, timezone), write }))
          .filter(({ at }) => at > through && at <= now),
      )
    for (const { at, write } of events.sort((a, b) => Date.parse(a.at) - Date.parse(b.at))) write(at)
    isNew ||= events.length > 0
  }
  workspace.saveSetting(writtenKind, {
    first,
    // A clock that was set back must not have the same days written again.
    through: now > written.through ? now : written.through,
    chapters: [...new Set([...written.chapters, ...chapters.map(({ name }) => name)])],
  })
  if (isNew) workspace.changed(allDomains)
}

export function writeOnce(workspace: Workspace, service: Service, chapters: readonly DemoChapter[]): void {
  const written = workspace.setting(writtenOnceKind) ?? []
  const missing = chapters.filter(({ name, once }) => once && !written.includes(name))
  if (missing.length === 0) return
  for (const { once } of missing) once?.(workspace, service)
  workspace.saveSetting(writtenOnceKind, [...written, ...missing.map(({ name }) => name)])
  workspace.changed(allDomains)
}

/** Today, and the day on which the diary was last written: the person may have had the app open. */
export function isVisitedDay(workspace: Workspace, day: string): boolean {
  const { timezone } = workspace.person()
  const visits = [workspace.now, workspace.setting(writtenKind)?.through]
  return visits.some((visit) => visit && formatZonedDate(visit, timezone) === day)
}

/** Whether a day has begun since the diary was last written. */
export function isDiaryBehind(workspace: Workspace): boolean {
  const { timezone } = workspace.person()
  const through = workspace.setting(writtenKind)?.through
  return through !== undefined && formatZonedDate(through, timezone) < formatZonedDate(workspace.now, timezone)
}

/** A time of the day, shifted by minutes within it. */
export function shifted(time: string, minutes: number): string {
  const [hour = 0, minute = 0] = time.split(':').map(Number)
  const total = clamp(hour * 60 + minute + Math.round(minutes), 0, 1439)
  return [Math.floor(total / 60), total % 60].map((part) => String(part).padStart(2, '0')).join(':')
}
