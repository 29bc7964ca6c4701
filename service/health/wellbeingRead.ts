/*
 * Sums up a person's ratings, one entry per score kind. The check-ins are read once, newest first,
 * and each kind filters that same list for its own scores. From these come the latest score, the
 * average and the series, so a rating beyond the newest 300 check-ins counts in none of them.
 */
import type { WellbeingScore } from '@/contract/reads/workspaceReads'
import { ScoreDirection, WellbeingScoreKind } from '@/contract/records/vocabulary'
import { addDays, formatZonedDate } from '@/foundation/dates/dayKeys'
import { startOfDay, withZoneOffset } from '@/foundation/dates/wallClock'
import { meanOfKnown } from '@/foundation/numbers/statistics'
import { rounded } from '../snapshot/workspaceValue'
import { textOf } from '../wording/texts'
import type { Workspace } from '../storage/workspace'
import { checkIns } from './checkIns'

const daysInAverage = 7
const mostInSeries = 60
/** Some are notes, or about something else. */
const latestCheckIns = 300

const directions: Readonly<Record<WellbeingScoreKind, ScoreDirection>> = {
  sleep: ScoreDirection.Higher,
  stress: ScoreDirection.Lower,
}

/** How the person rated their sleep and their stress. A rating is shown on the date that its time states. */
export function wellbeingRead(workspace: Workspace): WellbeingScore[] {
  const { timezone, locale } = workspace.person()
  const today = formatZonedDate(workspace.now, timezone)
  // Today is one of the seven days, hence the 1: on 4 March 2026 the week begins on 26 February at
  // midnight in the person's timezone.
  const week = startOfDay(addDays(today, 1 - daysInAverage), timezone)
  const tomorrow = startOfDay(addDays(today, 1), timezone)
  const all = checkIns.list(workspace, { before: tomorrow, newestFirst: true, limit: latestCheckIns })
  return Object.values(WellbeingScoreKind).map((code) => {
    const scores = all.flatMap(({ at, body: { data } }) =>
      data.kind === code && data.score !== undefined ? [{ at, score: data.score, notes: data.notes ?? null }] : [],
    )
    const recent = scores.filter(({ at }) => at >= week)
    // A falsy average, such as 0, passes through unrounded.
    const average = meanOfKnown(recent.map(({ score }) => score))
    // Scores are still newest first, so the first is the latest, even if older than the week. The
    // series cuts before it reverses for the same reason: it keeps the newest 60, then shows them
    // oldest first.
    const [latest] = scores
    return {
      code,
      label: textOf(locale, `wellbeing.markers.${code}`),
      direction: directions[code],
      latest: latest
        ? { score: latest.score, recordedAt: withZoneOffset(latest.at, timezone), notes: latest.notes }
        : null,
      average7d: average && rounded(average),
      daysWithData7d: new Set(recent.map(({ at }) => formatZonedDate(at, timezone))).size,
      series: scores
        .slice(0, mostInSeries)
        .reverse()
        .map(({ at, score }) => ({ recordedAt: withZoneOffset(at, timezone), score })),
    }
  })
}
