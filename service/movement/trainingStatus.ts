import {
  type TrainingEnergy,
  TrainingLoadBand,
  type TrainingProgress,
  type TrainingStatus,
  type TrainingStatusEntry,
  TrainingStatusKind,
} from '@/contract/reads/trainingStatus'
import { MuscleLoadStatus, type MuscleLoad } from '@/contract/records/muscleLoad'
import { SubjectiveKind } from '@/contract/records/vocabulary'
import { addDays, dayOf } from '../days'
import { rounded } from '../estimates'
import { checkIns } from '../health/checkIns'
import type { Observation } from '../health/observations'
import type { Workspace } from '../workspace'
import type { SessionContext } from './movementSession'
import { estimatedMaximum, strengthSets } from './strengthSets'
import { type KindSession, sessionsOfKind } from './trainingKinds'
import { sessionLoad } from './trainingLoad'
import type { Training } from './trainings'

const daysInWeek = 7
const weeksToCompare = 4
const progressDays = 14
/** An energy check-in older than these is too old to tell anything. */
const latestCheckIns = 50
const scoreScale = { scaleMin: 1, scaleMax: 5 }

function bandOf(ratio: number): TrainingLoadBand {
  if (ratio < 0.5) return TrainingLoadBand.MuchLess
  if (ratio < 0.8) return TrainingLoadBand.Less
  if (ratio <= 1.2) return TrainingLoadBand.Usual
  return ratio <= 1.5 ? TrainingLoadBand.More : TrainingLoadBand.MuchMore
}

function energyCheckIn(workspace: Workspace): TrainingEnergy | null {
  const latest = checkIns
    .list(workspace, { newestFirst: true, limit: latestCheckIns })
    .find(({ body }) => body.data.kind === SubjectiveKind.Energy && body.data.score !== undefined)
  const value = latest?.body.data.score
  if (!latest || value === undefined) return null
  return {
    on: latest.at,
    recordId: latest.id,
    level: value < 3 ? 'low' : value > 3 ? 'high' : 'normal',
    value,
    ...scoreScale,
    higherIsBetter: true,
  }
}

/** The week's average beside what was usual in the month before. */
function hrvOf(readings: readonly Observation[], today: string, timezone: string): TrainingStatusEntry['hrv'] {
  const valuesBetween = (from: string, before: string) =>
    readings.flatMap(({ at, body }) => {
      const day = dayOf(at, timezone)
      return day >= from && day < before ? [body.data.value] : []
    })
  const weekStart = addDays(today, 1 - daysInWeek)
  const week = valuesBetween(weekStart, addDays(today, 1))
  const before = valuesBetween(addDays(weekStart, -30), weekStart).sort((a, b) => a - b)
  const [low, high] = [0.1, 0.9].map((share) => before[Math.floor(share * (before.length - 1))])
  if (week.length === 0 || low === undefined || high === undefined) return null
  return { average: rounded(week.reduce((sum, value) => sum + value, 0) / week.length), low, high, days: week.length }
}

/** The best of the exercise that was trained most in the last two weeks, against the same span four weeks earlier. */
function strengthProgress(
  sessions: readonly KindSession[],
  today: string,
  timezone: string,
  { exercises }: SessionContext,
): TrainingProgress | null {
  const sets = sessions.flatMap(({ training, exercises: own }) =>
    own.flatMap((exercise) =>
      strengthSets(exercise).map((set) => ({
        code: exercise.exerciseCode,
        on: dayOf(training.at, timezone),
        value: estimatedMaximum(set),
      })),
    ),
  )
  const bestBetween = (code: string, from: string, before: string) =>
    sets
      .filter((set) => set.code === code && set.on >= from && set.on < before)
      .sort((first, second) => second.value - first.value)[0]
  const from = addDays(today, -progressDays)
  const counts = new Map<string, number>()
  for (const { code, on } of sets) if (on >= from && on < today) counts.set(code, (counts.get(code) ?? 0) + 1)
  const [code] = [...counts].sort(([, first], [, second]) => second - first)[0] ?? []
  const best = code === undefined ? undefined : bestBetween(code, from, today)
  if (!best) return null
  const earlier = addDays(from, -weeksToCompare * daysInWeek)
  const previous = bestBetween(best.code, earlier, addDays(earlier, progressDays))
  return {
    exerciseCode: best.code,
    label: exercises.get(best.code)?.label ?? best.code,
    value: rounded(best.value),
    previousValue: previous ? rounded(previous.value) : null,
    unit: 'kg',
    on: best.on,
    previousOn: previous?.on ?? null,
    edgeMm: null,
  }
}

function mostLoaded({ muscles }: MuscleLoad): TrainingStatusEntry['muscle'] {
  const [first] = muscles
    .filter(({ remainingLoad, status }) => remainingLoad !== null && status !== MuscleLoadStatus.Unknown)
    .sort((a, b) => (b.remainingLoad ?? 0) - (a.remainingLoad ?? 0))
  return first ? { code: first.muscleCode, label: first.label, status: first.status, lowInHours: null } : null
}

export interface TrainingEvidence {
  /** Oldest first. */
  readonly trainings: readonly Training[]
  readonly heartRateVariability: readonly Observation[]
  readonly muscleLoad: MuscleLoad
}

/** Each kind of training: the last seven completed days against the weeks before them. */
export function trainingStatus(
  workspace: Workspace,
  { trainings, heartRateVariability, muscleLoad }: TrainingEvidence,
  context: SessionContext,
): TrainingStatus {
  const { timezone } = workspace.person()
  const today = dayOf(workspace.now, timezone)
  const fromOn = addDays(today, -daysInWeek)
  const throughOn = addDays(today, -1)

  const entryOf = (kind: TrainingStatusKind): TrainingStatusEntry => {
    const sessions = sessionsOfKind(trainings, kind, context)
    const between = (from: string, before: string) =>
      sessions
        .filter(({ training }) => {
          const day = dayOf(training.at, timezone)
          return day >= from && day < before
        })
        .map((session) => ({ session, ...sessionLoad(session, kind, context.weight) }))
    const sum = (loads: ReturnType<typeof between>) => loads.reduce((total, { load }) => total + (load ?? 0), 0)
    const recentSessions = between(fromOn, today)
    const weeks = Array.from({ length: weeksToCompare }, (_, index) =>
      between(addDays(fromOn, -(index + 1) * daysInWeek), addDays(fromOn, -index * daysInWeek)),
    ).filter((week) => week.some(({ load }) => load !== null))
    const baseline = weeks.flat()
    const recent = recentSessions.some(({ load }) => load === null) ? null : rounded(sum(recentSessions))
    const usual = weeks.length > 0 ? rounded(sum(baseline) / weeks.length) : null
    const ratio = recent !== null && usual ? rounded(recent / usual) : null
    const quantified = (loads: ReturnType<typeof between>) => loads.filter(({ load }) => load !== null).length
    const assumed = (loads: ReturnType<typeof between>) => loads.filter(({ effortAssumed }) => effortAssumed).length

    const activityFrom = addDays(today, 1 - daysInWeek)
    const active = between(activityFrom, addDays(today, 1)).map(({ session }) => session.training.body.data)
    const timed = active.filter(({ durationMinutes }) => durationMinutes !== null)
    const isEndurance = kind === TrainingStatusKind.Endurance
    return {
      kind,
      fromOn,
      throughOn,
      recent,
      usual,
      ratio,
      band: ratio === null ? null : bandOf(ratio),
      activity: {
        fromOn: activityFrom,
        throughOn: today,
        sessions: active.length,
        duration:
          timed.length > 0
            ? {
                dailyMinutes: rounded(
                  timed.reduce((total, { durationMinutes }) => total + (durationMinutes ?? 0), 0) / daysInWeek,
                ),
                completeSessions: timed.length,
              }
            : null,
      },
      coverage: {
        sessions: recentSessions.length,
        quantifiedSessions: quantified(recentSessions),
        estimatedSessions: assumed(recentSessions),
        baselineWeeks: weeks.length,
        baselineSessions: baseline.length,
        baselineQuantifiedSessions: quantified(baseline),
        baselineEstimatedSessions: assumed(baseline),
        missingEntries: 0,
        loggingCompleteness: 'unknown',
      },
      hrv: isEndurance ? hrvOf(heartRateVariability, today, timezone) : null,
      muscle: kind === TrainingStatusKind.Strength ? mostLoaded(muscleLoad) : null,
      discomfort: null,
      progress: kind === TrainingStatusKind.Strength ? strengthProgress(sessions, today, timezone, context) : null,
    }
  }
  return {
    asOf: workspace.now.toISOString(),
    timezone,
    energy: energyCheckIn(workspace),
    statuses: Object.values(TrainingStatusKind).map(entryOf),
  }
}
