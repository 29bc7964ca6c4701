/*
 * Builds the mindfulness figures for the last weeks, by day and by session. Sessions are listed
 * from the first Monday on and cut down to their mindfulness exercises, and practiceOf sums up
 * both views, so a day and its sessions are counted by the same rule.
 */
import type { MindfulnessProgress } from '@/contract/reads/mindfulnessProgress'
import { SessionDomain } from '@/contract/records/timelineEntity'
import { formatZonedDate } from '@/foundation/dates/dayKeys'
import { startOfDay } from '@/foundation/dates/wallClock'
import { sumOfKnown } from '@/foundation/numbers/statistics'
import { personExercises } from '../catalogue/personExercises'
import type { Workspace } from '../storage/workspace'
import { firstMonday } from '../endurance/enduranceProgress'
import { exerciseMinutes } from './fieldNumbers'
import { partsOfDomain } from './sessionParts'
import { trainingDays } from './trainingDays'
import { listSessions } from './sessions'
import type { Training } from './trainings'
import { commitmentsOf } from './commitments'

/**
 * Keeps the number of practices apart from the number with known minutes. One practice of 10
 * minutes and one without a time give a count of 2, 1 measured and 10 minutes, which shows that
 * the sum is incomplete.
 */
function practiceOf(sessions: readonly Training[]) {
  const practices = sessions.flatMap(({ body }) => body.data.details.exercises)
  const minutes = practices.flatMap((practice) => exerciseMinutes(practice) ?? [])
  return {
    practiceCount: practices.length,
    measuredPractices: minutes.length,
    minutes: sumOfKnown(minutes),
  }
}

export function mindfulnessProgress(workspace: Workspace, weeks: number): MindfulnessProgress {
  const { timezone } = workspace.person()
  const today = formatZonedDate(workspace.now, timezone)
  const fromOn = firstMonday(today, weeks)
  // Cutting to the domain comes before any counting; otherwise the squats of a mixed workout would
  // count as practices.
  const sessions = partsOfDomain(
    listSessions(workspace, { from: startOfDay(fromOn, timezone) }),
    SessionDomain.Mindfulness,
    personExercises(workspace),
  )
  // The days must be built before the sessions: reverse() turns the array round in place, and
  // trainingDays should get it in the order of the listing.
  return {
    contractVersion: 1,
    generatedAt: workspace.now.toISOString(),
    timezone,
    fromOn,
    throughOn: today,
    commitments: commitmentsOf(workspace, SessionDomain.Mindfulness),
    activity: {
      days: trainingDays(sessions, fromOn, today, timezone).map(({ date, sessions: own }) => ({
        date,
        sessions: own.length,
        ...practiceOf(own),
      })),
      sessions: sessions.reverse().map((session) => ({
        recordId: session.id,
        date: formatZonedDate(session.at, timezone),
        occurredAt: session.at,
        exerciseCodes: session.body.data.details.exercises.map(({ exerciseCode }) => exerciseCode),
        ...practiceOf([session]),
      })),
    },
  }
}
