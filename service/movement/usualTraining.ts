import { addDays, daysBetween } from '@/foundation/dates/dayKeys'
import { spanOfDays } from '@/foundation/dates/wallClock'
import { groupBy } from '@/foundation/numbers/groupBy'
import { clamp, sum } from '@/foundation/numbers/statistics'
import { personExercises } from '../catalogue/personExercises'
import type { Workspace } from '../storage/workspace'
import { sessionEnergy } from './sessionEnergy'
import { listSessions } from './sessions'
import type { Training } from './trainings'

/** So many days tell what is usual: of whoever has recorded for a shorter time, those since the first session. */
const days = { most: 28, least: 14 }

/** The active energy of the last weeks' training for each day, in kilocalories. Today is not over yet. */
export function usualTrainingEnergy(workspace: Workspace, weight: number | null): number {
  const { timezone, locale } = workspace.person()
  const today = workspace.dayOf()
  const span = spanOfDays(addDays(today, -days.most), today, timezone)
  const sessions = listSessions(workspace, span)
  const [first] = sessions
  if (!first) return 0
  const context = { locale, exercises: personExercises(workspace), weight }
  const usedIn = (session: Training) => sessionEnergy(session, context).energy?.value ?? 0
  const used = [...groupBy(sessions, ({ at }) => workspace.dayOf(at)).values()].map((own) => sum(own.map(usedIn)))
  // A race is not usual, and an entry may be a slip: the day with the most counts like the next one.
  const [most = 0, next = 0] = used.toSorted((a, b) => b - a)
  return (sum(used) - most + next) / clamp(daysBetween(workspace.dayOf(first.at), today), days.least, days.most)
}
